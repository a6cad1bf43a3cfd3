/*
 * Calls openGate once, as soon as the script loads.
 */
import { openGate } from "../../src/pages/shell/frame/entry/gate.ts";

openGate();
