/*
 * Publishes two seed functions, then binds the geomancy form, the squares course and the journal.
 * Each binding goes through its own isolated call, under its own label.
 */
import { geomancySeed, profileFingerprint } from "../../src/core/geomancy/seed.ts";
import { isolated } from "../../src/pages/engine/frame/page.ts";
import { bindGeomancy } from "../../src/pages/engine/geomancy/form.ts";
import { bindJournal } from "../../src/pages/engine/journal/start.ts";
import { bindCourse } from "../../src/pages/engine/squares/form.ts";
import { publish } from "../../src/platform/publish.ts";

publish("VesperPracticeTools", { geomancySeed, profileFingerprint });
isolated("地占", bindGeomancy);
isolated("幻方", bindCourse);
isolated("日记", bindJournal);
