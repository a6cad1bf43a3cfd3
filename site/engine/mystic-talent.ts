/*
 * Starts the palm test as soon as the script runs.
 */
import { initMysticTalent } from "../../src/pages/engine/palm/test.ts";

initMysticTalent();
