import { engine } from "../../src/pages/engine/interface/engine.ts";
import { SECTIONS } from "../../src/pages/engine/sections.ts";
import { loadApplication } from "../../src/pages/engine/start/load.ts";

loadApplication(SECTIONS, engine);
