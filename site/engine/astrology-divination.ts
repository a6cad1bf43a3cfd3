/*
 * Publishes the natal reading's tables and calculations as one frozen module, then binds the form
 * where there is a page.
 */
import { HOUSES, PLANETS, SIGNS } from "../../content/natal-reading/meanings.ts";
import { TOPICS } from "../../content/natal-reading/topics.ts";
import type { AstrologyModule } from "../../src/contract/natal-reading.ts";
import { freezeDeep } from "../../src/core/freeze.ts";
import { natalAspects } from "../../src/core/natal-reading/aspects.ts";
import { houseOf } from "../../src/core/natal-reading/placements.ts";
import { buildReading } from "../../src/core/natal-reading/reading.ts";
import { bindNatalReading } from "../../src/pages/engine/natal-reading/generate.ts";
import { publish } from "../../src/platform/publish.ts";

publish<AstrologyModule>(
  "AstrologyDivination",
  freezeDeep({
    PLANETS,
    SIGNS,
    HOUSES,
    TOPICS,
    houseOf,
    natalAspects,
    // Fills in what a caller leaves out: the general topic, no events and the present moment, read
    // anew at each call. The inner call reaches the import, not this property.
    buildReading: (record, topicId = "general", events = [], now = Date.now()) =>
      buildReading(record, topicId, events, now),
  }),
);
// Without a document the calculations above can still be loaded.
if (typeof document !== "undefined") bindNatalReading();
