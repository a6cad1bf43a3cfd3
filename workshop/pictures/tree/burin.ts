import sharp from "sharp";
import type { Relief } from "./relief.ts";

/** Metres between two cuts. */
const PITCH = 0.0086;

interface Cut {
  relief: Relief;
  /** Pixels of the relief for one of the finished picture. */
  fineness: number;
}

/**
 * Engraves a relief: lines run where the grain stays the same and swell with the light, as a burin pressed deeper.
 * Edges of the body, and of one limb before another, are drawn with an even line. The result is a mask, white where gold lies.
 */
export async function engrave({ relief, fineness }: Cut): Promise<Buffer> {
  const { width, height, depth, grain, light } = relief;
  const solid = (i: number) => !Number.isNaN(depth[i]!);
  const slope = (i: number, step: number) => {
    if (solid(i + step) && solid(i - step)) return (grain[i + step]! - grain[i - step]!) / 2;
    if (solid(i + step)) return grain[i + step]! - grain[i]!;
    return solid(i - step) ? grain[i]! - grain[i - step]! : 0;
  };
  const edge = (i: number) => {
    for (const step of [1, -1, width, -width, width + 1, width - 1, -width + 1, -width - 1]) {
      if (solid(i) !== solid(i + step)) return true;
      if (solid(i) && Math.abs(depth[i]! - depth[i + step]!) > 0.012 / fineness) return true;
    }
    return false;
  };
  const gold = new Uint8Array(width * height);
  for (let row = 1; row < height - 1; row += 1) {
    for (let column = 1; column < width - 1; column += 1) {
      const i = row * width + column;
      let cover = edge(i) ? 0.8 : 0;
      if (solid(i)) {
        const cuts = grain[i]! / PITCH;
        const period = PITCH / (Math.hypot(slope(i, 1), slope(i, width)) || 1e-9);
        const away = Math.abs(cuts - Math.round(cuts)) * period;
        const shine = light[i]!;
        const breadth = Math.min(period * 0.64, 3.9 * fineness) * shine ** 1.7 + 0.35 * fineness;
        const ink = Math.min(1, Math.max(0, breadth / 2 - away + 0.5)) * (0.5 + 0.5 * shine);
        // A breath of tone between the cuts keeps small faces calm.
        cover = Math.max(cover, ink, 0.26 * shine ** 2);
      }
      gold[i] = Math.round(cover * 255);
    }
  }
  return sharp(gold, { raw: { width, height, channels: 1 } })
    .resize(Math.round(width / fineness), Math.round(height / fineness), { kernel: "lanczos3" })
    .png()
    .toBuffer();
}
