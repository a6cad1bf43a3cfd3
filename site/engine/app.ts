/*
 * Starts the engine page by handing its sections and interface to the loader.
 */
import { loadApplication } from "../../src/pages/engine/frame/start/load.ts";
import { engine } from "../../src/pages/engine/interface.ts";
import { SECTIONS } from "../../src/pages/engine/sections.ts";

loadApplication(SECTIONS, engine);
