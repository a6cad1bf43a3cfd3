import type { Picture } from "./kit/press.ts";
import { roseCross } from "./rose-cross.ts";
import { ARCHANGELS } from "./seals/names.ts";
import { archangelSeal } from "./seals/seal.ts";

const seals = ARCHANGELS.map((angel): [string, Picture] => [
  `seal-${angel.id}`,
  {
    width: 640,
    height: 640,
    draw: () => archangelSeal(angel),
    addresses: [`/assets/guardian/archangel-${angel.id}.png`],
  },
]);

export const pictures: Record<string, Picture> = {
  rose: { width: 1200, height: 1200, draw: roseCross, addresses: ["/assets/guardian/rose-cross-numbered-gold.png"] },
  ...Object.fromEntries(seals),
};
