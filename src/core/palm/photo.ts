import type { PalmFeature } from "../../../content/palm/talents.ts";
import { clamp } from "../clamp.ts";
import { type Box, grayscale, type PalmRegionStats, type Pixels, regionStats } from "./pixels.ts";

export type Hand = "left" | "right";

/** Where the parts of a palm lie in a photo with the fingers up, whichever hand it is. */
const MIDDLE = {
  all: [0, 0, 1, 1],
  center: [0.34, 0.42, 0.66, 0.72],
  /** the band down through the middle */
  fate: [0.44, 0.34, 0.56, 0.79],
  /** the band across */
  head: [0.23, 0.42, 0.77, 0.6],
  /** below the middle finger */
  saturn: [0.42, 0.2, 0.58, 0.42],
} as const satisfies Record<string, Box>;

/** On the little finger's side: a left palm has it at the right, a right one at the left. */
const OUTER = {
  left: { moon: [0.65, 0.58, 0.88, 0.86], mercury: [0.68, 0.27, 0.88, 0.5] },
  right: { moon: [0.12, 0.58, 0.35, 0.86], mercury: [0.12, 0.27, 0.32, 0.5] },
} as const satisfies Record<Hand, Record<string, Box>>;

type Region = keyof typeof MIDDLE | keyof (typeof OUTER)[Hand];

export interface PalmSample extends Record<Region, PalmRegionStats> {
  /** how well the photo can be read, 12 to 96 */
  quality: number;
  /** what the palm seems to show; people check it */
  suggestions: Record<PalmFeature, boolean>;
}

export function analyzePixels(pixels: Pixels, hand: Hand): PalmSample {
  const gray = grayscale(pixels);
  const regions = Object.fromEntries(
    Object.entries({ ...MIDDLE, ...OUTER[hand] }).map(([region, box]) => [
      region,
      regionStats(gray, pixels.width, pixels.height, box),
    ]),
  ) as Record<Region, PalmRegionStats>;
  const { mean, contrast, edgeDensity } = regions.all;
  const quality = clamp(42 + 0.8 * contrast + 170 * edgeDensity - 0.18 * Math.abs(mean - 135), 12, 96);

  const baseline = Math.max(0.035, edgeDensity);
  /** Whether a region is drawn more finely than the whole picture, by this factor. */
  const exceeds = (region: Region, factor: number) => regions[region].edgeDensity > factor * baseline;
  return {
    ...regions,
    quality,
    suggestions: {
      centerCross: exceeds("center", 1.13),
      fateLine: exceeds("fate", 1.08),
      curvedHead: exceeds("head", 1.11),
      moonLines: exceeds("moon", 1.16),
      mercuryLines: exceeds("mercury", 1.16),
      saturnMarks: exceeds("saturn", 1.14),
      intuitionArc: exceeds("moon", 1.24) && exceeds("mercury", 1.14),
      fineTexture: edgeDensity > 0.17,
    },
  };
}
