/*
 * Draws a figure of glowing points on a canvas, frame by frame. The points and the sprite are made
 * once; each frame then derives the figure's scale and brightness from `t`, and each point adds
 * its own drift and twinkle.
 */
import { animate, clamp, easeOut, glowSprite, isNarrow, sizedContext } from "./light.ts";
import { FIGURE_RATIO, guardianAngelSamplePoints } from "./sample.ts";
import { guardianIntro } from "./state.ts";

function guardianIntroGoldSprite(): HTMLCanvasElement {
  return glowSprite([255, 244, 216], [227, 197, 131], 0.9, 0.34, [196, 158, 86]);
}

/** Lets the figure come out of the dark, twinkle and breathe. */
export function startGuardianIntroAngel(canvas: HTMLCanvasElement | null, overlay: HTMLElement): void {
  const sheet = sizedContext(canvas);
  if (!sheet) return;
  const { pen, width, height } = sheet;
  // Overlapping sprites add up their light instead of covering each other.
  pen.globalCompositeOperation = "lighter";
  const sprite = guardianIntroGoldSprite();
  const points = guardianAngelSamplePoints(isNarrow());
  const [cx, cy] = [width / 2, 0.475 * height];
  const tall = 0.975 * height;
  const wide = tall * FIGURE_RATIO;
  // From a height of 280 upwards the factor stays 3; at 140 it is 1.5.
  const dot = 3 * Math.min(1, height / 280); // on a phone held sideways she is small, and her lights would run together

  animate(
    overlay,
    (t) => {
      pen.clearRect(0, 0, width, height);
      // Starts at 2.05 and is full at 3.2; at 2.625 it is 0.5.
      const appear = clamp((t - 2.05) / 1.15);
      if (appear <= 0.01) return;
      const swell = 1 + 0.16 * easeOut(clamp((t - 3.6) / 1.6));
      const scale = (0.93 + 0.07 * appear) * (1 + 0.018 * Math.sin(1.45 * t));
      // The last factor dims the figure again from 4.95, down to nothing at 6.25.
      const light = appear * (0.78 + 0.22 * Math.sin(2.6 * t)) * (1 - clamp((t - 4.95) / 1.3));
      for (const { x, y, phase, speed, size, alpha } of points) {
        // The twinkle moves between 0.45 and 1, so it alone never puts a point out.
        const shine = alpha * light * (0.45 + 0.55 * (0.5 + 0.5 * Math.sin(t * speed + phase)));
        if (shine < 0.015) continue;
        const left = cx + x * wide * scale + 0.7 * Math.sin(0.55 * t + phase);
        const top = cy + (y - 0.5) * tall * scale + 0.5 * Math.cos(0.8 * t + phase);
        const radius = dot * size * swell;
        pen.globalAlpha = Math.min(1, shine);
        pen.drawImage(sprite, left - radius, top - radius, 2 * radius, 2 * radius);
      }
    },
    (frame) => {
      guardianIntro.angelRaf = frame;
    },
  );
}
