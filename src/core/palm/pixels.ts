/** What a photo of a palm shows in simple numbers: how bright, how contrasted and how finely drawn each region is. */

export interface PalmRegionStats {
  /** grey level, 0 to 255 */
  mean: number;
  /** the grey levels' standard deviation */
  contrast: number;
  /** the share of pixels that lie on an edge */
  edgeDensity: number;
}

/** Left, top, right and bottom as fractions of the picture. */
export type Box = readonly [left: number, top: number, right: number, bottom: number];

/** As much of a canvas's pixels as is read here. */
export interface Pixels {
  readonly data: Uint8ClampedArray;
  readonly width: number;
  readonly height: number;
}

const EDGE = 29;

/** One grey value per pixel, as bright as the eye takes its colour. */
export function grayscale({ data, width, height }: Pixels): Float32Array {
  const gray = new Float32Array(width * height);
  for (let pixel = 0, at = 0; pixel < gray.length; pixel += 1, at += 4) {
    gray[pixel] = 0.2126 * data[at]! + 0.7152 * data[at + 1]! + 0.0722 * data[at + 2]!;
  }
  return gray;
}

/** The outermost pixels are left out: every pixel that counts has four neighbours. */
export function regionStats(gray: Float32Array, width: number, height: number, box: Box): PalmRegionStats {
  const [left, top] = [box[0] * width, box[1] * height].map((edge) => Math.max(1, Math.floor(edge)));
  const [right, bottom] = [
    Math.min(width - 1, Math.ceil(box[2] * width)),
    Math.min(height - 1, Math.ceil(box[3] * height)),
  ];
  let [count, sum, squares, edges] = [0, 0, 0, 0];
  for (let y = top!; y < bottom; y += 1) {
    for (let x = left!; x < right; x += 1) {
      const at = y * width + x;
      const value = gray[at]!;
      count += 1;
      sum += value;
      squares += value * value;
      if (Math.hypot(gray[at + 1]! - gray[at - 1]!, gray[at + width]! - gray[at - width]!) > EDGE) edges += 1;
    }
  }
  if (!count) return { mean: 0, contrast: 0, edgeDensity: 0 };
  const mean = sum / count;
  return { mean, contrast: Math.sqrt(Math.max(0, squares / count - mean ** 2)), edgeDensity: edges / count };
}
