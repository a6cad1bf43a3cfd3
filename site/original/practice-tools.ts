import { geomancySeed, profileFingerprint } from "../../src/core/geomancy/seed.ts";
import { bindGeomancy } from "../../src/pages/engine/geomancy/form.ts";
import { bindJournal } from "../../src/pages/engine/journal/start.ts";
import { bindCourse } from "../../src/pages/engine/squares/form.ts";
import { publish } from "../../src/platform/publish.ts";

publish("VesperPracticeTools", { geomancySeed, profileFingerprint });
bindGeomancy();
bindCourse();
bindJournal();
