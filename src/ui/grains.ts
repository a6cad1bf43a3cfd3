import { between } from "../platform/chance.ts";

/** One grain of the gold dust that rises through a drawing. */
export interface Grain {
  x: number;
  y: number;
  radius: number;
  opacity: number;
  twinkle: number;
  twinkleStep: number;
  vx: number;
  vy: number;
  /** Nearer grains follow the pointer further. */
  depth: number;
}

const PICTURE = 48;
const GLOW: readonly (readonly [at: number, colour: string])[] = [
  [0, "rgb(255 246 222)"],
  [0.18, "rgb(244 228 186 / .87)"],
  [0.5, "rgb(196 158 86 / .31)"],
  [1, "rgb(196 158 86 / 0)"],
];

/** A grain that leaves the drawing comes in again on the other side, once it has gone `margin` beyond. */
export function drift(grain: Grain, width: number, height: number, margin: number): void {
  grain.x += grain.vx;
  grain.y += grain.vy;
  grain.twinkle += grain.twinkleStep;
  if (grain.y < -margin) [grain.x, grain.y] = [between(0, width), height + margin];
  if (grain.x < -margin) grain.x = width + margin;
  else if (grain.x > width + margin) grain.x = -margin;
}

/** The one picture of which every grain is a copy. */
export function grainPicture(): HTMLCanvasElement {
  const picture = document.createElement("canvas");
  picture.width = picture.height = PICTURE;
  const context = picture.getContext("2d");
  if (!context) return picture;
  const half = PICTURE / 2;
  const glow = context.createRadialGradient(half, half, 0, half, half, half);
  for (const [at, colour] of GLOW) glow.addColorStop(at, colour);
  context.fillStyle = glow;
  context.fillRect(0, 0, PICTURE, PICTURE);
  return picture;
}
