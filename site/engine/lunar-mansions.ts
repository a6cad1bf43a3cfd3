/*
 * Publishes the mansion records, their provenance, the calculation and the renderer as the frozen
 * LunarMansionMagic. The two functions go out under the shorter keys calculate and render, so
 * their names in the source can change without touching callers.
 */
import { COMMON_SOURCES } from "../../content/mansions/common.ts";
import { SOURCE, SOURCE_FILES } from "../../content/mansions/provenance.ts";
import { freezeDeep } from "../../src/core/freeze.ts";
import { calculateMansion, SPAN } from "../../src/core/mansions/election.ts";
import { MANSIONS } from "../../src/core/mansions/records.ts";
import { renderMansion } from "../../src/pages/engine/mansions/render.ts";
import { publish } from "../../src/platform/publish.ts";

publish(
  "LunarMansionMagic",
  freezeDeep({
    SOURCE,
    SOURCE_FILES,
    COMMON_SOURCES,
    SPAN,
    MANSIONS,
    calculate: calculateMansion,
    render: renderMansion,
  }),
);
