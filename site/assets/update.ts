/*
 * Builds one update checker from the shell's surroundings and publishes it as VPL_UPDATE.
 */
import { createUpdateChecker } from "../../src/core/updates/checker.ts";
import { surroundings } from "../../src/pages/shell/updates/surroundings.ts";
import { publish } from "../../src/platform/publish.ts";

publish("VPL_UPDATE", createUpdateChecker(surroundings));
