import type { Distance } from "./forms.ts";

/** What an eye sees of a body: for each pixel how far forward the surface lies, or nothing. */
export interface Relief {
  width: number;
  height: number;
  /** Metres towards the viewer; NaN beside the body. */
  depth: Float32Array;
  /** The engraver's measure of the place; see `grain`. */
  grain: Float32Array;
  /** How much candlelight falls there, 0 to 1. */
  light: Float32Array;
}

export interface View {
  width: number;
  height: number;
  /** Pixels for a metre, and the pixel of the point between the feet. */
  scale: number;
  foot: readonly [x: number, y: number];
  /** How much lower a point stands for each metre it lies in front. */
  stoop: number;
}

const FRONT = 0.26;
const BACK = -0.18;

export function look(body: Distance, grain: Distance, { width, height, scale, foot, stoop }: View): Relief {
  const size = width * height;
  const relief: Relief = {
    width,
    height,
    depth: new Float32Array(size).fill(Number.NaN),
    grain: new Float32Array(size),
    light: new Float32Array(size),
  };
  const slope = Math.hypot(1, stoop);
  for (let row = 0; row < height; row += 1) {
    for (let column = 0; column < width; column += 1) {
      const x = (column - foot[0]) / scale;
      const base = (foot[1] - row) / scale;
      let z = FRONT;
      while (z > BACK) {
        const d = body(x, base + stoop * z, z);
        if (d < 0.0004) break;
        z -= Math.max(d * 0.82, 0.0004) / slope;
      }
      if (z <= BACK) continue;
      const y = base + stoop * z;
      const e = 0.0012;
      const nx = body(x + e, y, z) - body(x - e, y, z);
      const ny = body(x, y + e, z) - body(x, y - e, z);
      const nz = body(x, y, z + e) - body(x, y, z - e);
      const length = Math.hypot(nx, ny, nz) || 1;
      const at = row * width + column;
      relief.depth[at] = z;
      relief.grain[at] = grain(x, y, z);
      // The candle stands at the upper left, a little in front.
      relief.light[at] = Math.max(0, (-0.52 * nx + 0.5 * ny + 0.69 * nz) / length);
    }
  }
  return relief;
}
