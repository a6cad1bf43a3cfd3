// The whole deck in its order.
import type { Card } from "../../scene.ts";
import { COINS } from "./coins.ts";
import { CUPS } from "./cups.ts";
import { MAJORS } from "./majors.ts";
import { SWORDS } from "./swords.ts";
import { WANDS } from "./wands.ts";

export const WOODCUT: Card[] = [...MAJORS, ...WANDS, ...CUPS, ...SWORDS, ...COINS];
