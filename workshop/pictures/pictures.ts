import type { Picture } from "./kit/press.ts";
import { roseCross } from "./rose-cross.ts";
import { ARCHANGELS } from "./seals/names.ts";
import { archangelSeal } from "./seals/seal.ts";
import { treeOfLife } from "./tree/tree.ts";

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
  tree: { width: 736, height: 1472, draw: treeOfLife, addresses: ["/assets/images/tree-of-life-anatomy-gold.webp"] },
  "tree-open": {
    width: 736,
    height: 1472,
    draw: () => treeOfLife({ open: true }),
    addresses: ["/engine/assets/images/tree-of-life-anatomy-gold.webp"],
  },
};
