// All things by name. Each kind has a file of its own.
import { FURNITURE } from "./furniture.ts";
import { HELD } from "./held.ts";
import { LAID } from "./laid.ts";
import { SEATS } from "./seats.ts";
import type { Things } from "./shapes.ts";
import { SUITS } from "./suits.ts";
import { TOOLS } from "./tools.ts";
import { WORN } from "./worn.ts";

export const THINGS: Things = { ...HELD, ...SUITS, ...TOOLS, ...FURNITURE, ...WORN, ...SEATS, ...LAID };
