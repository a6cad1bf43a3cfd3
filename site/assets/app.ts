import { startShell } from "../../src/pages/shell/entry/boot.ts";
import { startFrames } from "../../src/pages/shell/frames/start.ts";

startFrames();
startShell();
