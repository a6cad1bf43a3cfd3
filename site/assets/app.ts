import { startShell } from "../../src/pages/shell/entry/boot.ts";

startShell();
