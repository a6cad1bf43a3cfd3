/** Gold dust that drifts upwards through the star chart: one picture of a grain, copied. */
import { between } from "../../../platform/chance.ts";

interface Grain {
  x: number;
  y: number;
  radius: number;
  opacity: number;
  twinkle: number;
  twinkleSpeed: number;
  vx: number;
  vy: number;
  depth: number;
}

const SPRITE = 48;
const PAINT_EVERY_MS = 33;
const PIXELS_PER_GRAIN = 9000;
const GLOW: readonly (readonly [at: number, colour: string])[] = [
  [0, "rgb(255 246 222)"],
  [0.18, "rgb(244 228 186 / .85)"],
  [0.5, "rgb(196 158 86 / .3)"],
  [1, "rgb(196 158 86 / 0)"],
];

export interface GuideDust {
  /** Fits the canvas to the chart and draws one still picture. */
  fit(width: number, height: number): void;
  /** Moves every grain on; `lean` is how far the chart follows the pointer. */
  step(now: number, lean: Lean): void;
  still(): void;
}

export interface Lean {
  x: number;
  y: number;
}

export function createGuideDust(canvas: HTMLCanvasElement | null): GuideDust | null {
  const context = canvas?.getContext("2d");
  const sprite = context && grainPicture();
  if (!canvas || !context || !sprite) return null;
  let grains: Grain[] = [];
  let [width, height, paintedAt] = [0, 0, 0];

  function draw(lean: Lean, isStill: boolean) {
    context!.clearRect(0, 0, width, height);
    for (const { x, y, radius, opacity, twinkle, depth } of grains) {
      const light = opacity * (isStill ? 0.8 : 0.55 + 0.45 * Math.sin(twinkle));
      context!.globalAlpha = Math.min(1, Math.max(0, light));
      const half = 4 * radius;
      context!.drawImage(sprite!, x + lean.x * 5 * depth - half, y + lean.y * 4 * depth - half, 2 * half, 2 * half);
    }
    context!.globalAlpha = 1;
  }
  const still = () => draw({ x: 0, y: 0 }, true);

  return {
    still,
    fit(newWidth, newHeight) {
      const hasChanged = Math.abs(newWidth - width) > 2 || Math.abs(newHeight - height) > 2;
      [width, height] = [newWidth, newHeight];
      const density = Math.min(devicePixelRatio || 1, 2);
      canvas.width = Math.round(width * density);
      canvas.height = Math.round(height * density);
      context.setTransform(density, 0, 0, density, 0, 0);
      if (hasChanged || !grains.length) grains = scatter(width, height);
      still();
    },
    step(now, lean) {
      for (const grain of grains) drift(grain, width, height);
      if (now - paintedAt <= PAINT_EVERY_MS) return;
      paintedAt = now;
      draw(lean, false);
    },
  };
}

function scatter(width: number, height: number): Grain[] {
  const count = Math.min(44, Math.max(20, Math.round((width * height) / PIXELS_PER_GRAIN)));
  return Array.from({ length: count }, () => ({
    x: between(0, width),
    y: between(0, height),
    radius: between(0.5, 2),
    opacity: between(0.2, 0.8),
    twinkle: between(0, 2 * Math.PI),
    twinkleSpeed: between(0.008, 0.028),
    vx: between(-0.03, 0.03),
    vy: between(-0.16, -0.04),
    depth: between(0.4, 2),
  }));
}

/** A grain that leaves the chart comes in again on the other side. */
function drift(grain: Grain, width: number, height: number): void {
  grain.x += grain.vx;
  grain.y += grain.vy;
  grain.twinkle += grain.twinkleSpeed;
  if (grain.y < -6) {
    grain.y = height + 6;
    grain.x = Math.random() * width;
  }
  if (grain.x < -6) grain.x = width + 6;
  else if (grain.x > width + 6) grain.x = -6;
}

function grainPicture(): HTMLCanvasElement | null {
  const picture = document.createElement("canvas");
  picture.width = SPRITE;
  picture.height = SPRITE;
  const context = picture.getContext("2d");
  if (!context) return null;
  const half = SPRITE / 2;
  const glow = context.createRadialGradient(half, half, 0, half, half, half);
  for (const [at, colour] of GLOW) glow.addColorStop(at, colour);
  context.fillStyle = glow;
  context.fillRect(0, 0, SPRITE, SPRITE);
  return picture;
}
