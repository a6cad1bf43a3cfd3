/*
 * Starts the map and publishes its two entry points if that succeeds.
 */
import type { AstroMap } from "../../src/contract/cycles.ts";
import { prepare, show, startMap } from "../../src/pages/engine/astro-map/map.ts";
import { publish } from "../../src/platform/publish.ts";

if (startMap()) publish<AstroMap>("VesperAstroMap", { prepare, show });
