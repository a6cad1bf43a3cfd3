import { watchCardPictures } from "../../../ui/cards.ts";
import type { Feature } from "../frame/room.ts";
import { openTarotDraw } from "./draw.ts";
import { openTarotLearning } from "./learning.ts";

/** Two dialogs over the engine's deck: a draw in one step, and all 78 cards. */
export const tarot: Feature = {
  start: () => watchCardPictures(document),
  actions: {
    "tarot-draw": openTarotDraw,
    "tarot-learn": openTarotLearning,
  },
};
