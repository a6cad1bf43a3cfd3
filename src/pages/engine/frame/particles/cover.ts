/*
 * Draws the dust of the entry cover through `openField`, frame after frame until the cover is
 * hidden.
 */
import { byId } from "../elements.ts";
import { prefersReducedMotion } from "../page.ts";
import { dot, openField } from "./field.ts";

/** The dust behind the cover; it settles for good when someone enters. */
export function startParticles(): void {
  const still = prefersReducedMotion();
  const cover = byId("entryCover");
  const nextFrame = openField(
    {
      canvas: byId<HTMLCanvasElement>("particleCanvas"),
      maxScale: 2,
      margin: 3,
      count: coverCount,
      mote: (x, y) => ({
        x,
        y,
        radius: 0.35 + Math.random() * 1.25,
        speed: 0.05 + Math.random() * 0.18,
        alpha: 0.16 + Math.random() * 0.5,
      }),
      draw: (context, mote) => dot(context, mote, `rgba(226, 179, 72, ${mote.alpha})`),
    },
    still,
  );
  // With reduced motion the field has already painted itself once, so no loop is started.
  if (!nextFrame || still) return;
  const run = () => {
    if (cover.hidden) return;
    nextFrame();
    requestAnimationFrame(run);
  };
  run();
}

function coverCount(width: number, height: number): number {
  // One mote per 11,000 square pixels, at most 120: 1200 × 800 gives 87.
  return Math.min(120, Math.floor((width * height) / 11_000));
}
