// The whole deck in its order.
import type { Card } from "../../scene.ts";
import { COINS } from "./coins.ts";
import { CUPS } from "./cups.ts";
import { MAJORS } from "./majors.ts";
import { SWORDS } from "./swords.ts";
import { WANDS } from "./wands.ts";

/** Each suit has an air of its own, unless a card says otherwise. */
const under = (sky: string, cards: Card[]): Card[] => cards.map((card) => ({ sky, ...card }));

export const ENGRAVING: Card[] = [
  ...MAJORS,
  ...under("warm", WANDS),
  ...under("clear", CUPS),
  ...under("windy", SWORDS),
  ...under("mild", COINS),
];
