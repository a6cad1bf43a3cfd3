// All things by name. Each kind has a file of its own.
import { HELD } from "./held.ts";
import { LAID } from "./laid.ts";
import { SEATS } from "./seats.ts";
import type { Things } from "./shapes.ts";
import { WORN } from "./worn.ts";

export const THINGS: Things = { ...HELD, ...WORN, ...SEATS, ...LAID };
