import type { Picture } from "./kit/press.ts";
import { roseCross } from "./rose-cross.ts";

export const pictures: Record<string, Picture> = {
  rose: { width: 1200, height: 1200, draw: roseCross, addresses: ["/assets/guardian/rose-cross-numbered-gold.png"] },
};
