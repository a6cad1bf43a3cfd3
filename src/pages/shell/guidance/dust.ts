/** Gold dust that drifts upwards through the star chart: one picture of a grain, copied. */
import { between } from "../../../platform/chance.ts";
import { drift, type Grain, grainPicture } from "../../../ui/grains.ts";

/**
 * Frames at 60 Hz come about 16.7 ms apart, so roughly every second one is painted.
 */
const PAINT_EVERY_MS = 33;
const PIXELS_PER_GRAIN = 9000;
/** How far beyond the chart a grain turns back. */
const MARGIN = 6;

/**
 * fit() has to come first: until then the size is 0 and there are no grains to draw.
 */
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

/**
 * Gives null when the canvas or its 2D context is missing; the chart then runs without dust.
 */
export function createGuideDust(canvas: HTMLCanvasElement | null): GuideDust | null {
  const context = canvas?.getContext("2d");
  if (!canvas || !context) return null;
  const sprite = grainPicture();
  let grains: Grain[] = [];
  let [width, height, paintedAt] = [0, 0, 0];

  function draw(lean: Lean, isStill: boolean) {
    context!.clearRect(0, 0, width, height);
    for (const { x, y, radius, opacity, twinkle, depth } of grains) {
      // While moving, a grain shines between 0.1 and 1 times its own opacity; a still picture uses
      // a fixed 0.8 so that it does not depend on the twinkle.
      const light = opacity * (isStill ? 0.8 : 0.55 + 0.45 * Math.sin(twinkle));
      context!.globalAlpha = Math.min(1, Math.max(0, light));
      // The picture is drawn eight radii wide around the grain's centre: a radius of 2 gives a
      // square of 16 pixels.
      const half = 4 * radius;
      // Deeper grains shift further: a lean of 1 at depth 2 moves one by 10 pixels across, or 8
      // down.
      context!.drawImage(sprite, x + lean.x * 5 * depth - half, y + lean.y * 4 * depth - half, 2 * half, 2 * half);
    }
    context!.globalAlpha = 1;
  }
  const still = () => draw({ x: 0, y: 0 }, true);

  return {
    still,
    fit(newWidth, newHeight) {
      // Changes of up to 2 pixels keep the present grains, so a small resize does not make the
      // dust jump.
      const hasChanged = Math.abs(newWidth - width) > 2 || Math.abs(newHeight - height) > 2;
      [width, height] = [newWidth, newHeight];
      const density = Math.min(devicePixelRatio || 1, 2);
      // Setting the size wipes the canvas and its transform. The scale must therefore be set after
      // it, and the picture drawn again.
      canvas.width = Math.round(width * density);
      canvas.height = Math.round(height * density);
      context.setTransform(density, 0, 0, density, 0, 0);
      if (hasChanged || !grains.length) grains = scatter(width, height);
      still();
    },
    step(now, lean) {
      // Grains move on in each frame, even one that is not painted, so the painting limit does not
      // slow them.
      for (const grain of grains) drift(grain, width, height, MARGIN);
      if (now - paintedAt <= PAINT_EVERY_MS) return;
      paintedAt = now;
      draw(lean, false);
    },
  };
}

function scatter(width: number, height: number): Grain[] {
  // One grain for each 9000 square pixels, held between 20 and 44: 600 by 600 gives 40, while 300
  // by 300 would give 10 and is raised to 20.
  const count = Math.min(44, Math.max(20, Math.round((width * height) / PIXELS_PER_GRAIN)));
  return Array.from({ length: count }, () => ({
    x: between(0, width),
    y: between(0, height),
    radius: between(0.5, 2),
    opacity: between(0.2, 0.8),
    twinkle: between(0, 2 * Math.PI),
    twinkleStep: between(0.008, 0.028),
    vx: between(-0.03, 0.03),
    vy: between(-0.16, -0.04),
    depth: between(0.4, 2),
  }));
}
