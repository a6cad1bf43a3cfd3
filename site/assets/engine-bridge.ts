/*
 * Creates one bridge on loading and publishes it.
 */
import { createBridge } from "../../src/pages/shell/frame/engine-bridge.ts";
import { publish } from "../../src/platform/publish.ts";

publish("VPL_ENGINE_BRIDGE", createBridge());
