/*
 * Hands the rooms to startShell as soon as the script loads.
 */
import { startShell } from "../../src/pages/shell/frame/entry/boot.ts";
import { rooms } from "../../src/pages/shell/rooms.ts";

startShell(rooms);
