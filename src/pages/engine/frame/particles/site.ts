/*
 * Draws the dust of the page's own canvas, some motes with a small cross of light. `openField`
 * fits and moves the field with the functions given here, while the loop in `startSiteParticles`
 * asks for frames and pauses when the document is hidden.
 */
import { find } from "../elements.ts";
import { prefersReducedMotion } from "../page.ts";
import { dot, type Mote, openField } from "./field.ts";

interface SiteMote extends Mote {
  glint: boolean;
  /** Angle of its sideways sway. */
  drift: number;
}

const GLINT_PX = 2.4;

/** The dust behind the panels; it rests while nobody looks at the page. */
export function startSiteParticles(): void {
  const canvas = find<HTMLCanvasElement>("siteParticleCanvas");
  if (!canvas) return;
  const still = prefersReducedMotion();
  const nextFrame = openField<SiteMote>(
    { canvas, maxScale: 1.5, margin: 4, count: siteCount, mote, draw, drift },
    still,
  );
  if (!nextFrame || still) return;
  // The id of the frame asked for, or 0 when none is; it keeps a return to the page from starting
  // a second loop beside the first.
  let pending = 0;
  const run = () => {
    pending = 0;
    nextFrame();
    if (!document.hidden) pending = requestAnimationFrame(run);
  };
  document.addEventListener("visibilitychange", () => {
    if (!document.hidden && !pending) pending = requestAnimationFrame(run);
  });
  run();
}

function siteCount(width: number, height: number): number {
  // One mote per 26,000 square pixels, never below 18, with a cap by width: 1920 × 1080 would give
  // 79 and is cut to 58.
  return Math.max(18, Math.min(width < 700 ? 34 : 58, Math.floor((width * height) / 26_000)));
}

/**
 * About one mote in seven gets a glint, and the random starting angle keeps them from swaying in
 * step.
 */
function mote(x: number, y: number): SiteMote {
  return {
    x,
    y,
    radius: 0.25 + Math.random() * 0.8,
    speed: 0.025 + Math.random() * 0.075,
    alpha: 0.08 + Math.random() * 0.22,
    glint: Math.random() > 0.86,
    drift: Math.random() * 2 * Math.PI,
  };
}

function drift(mote: SiteMote): void {
  mote.drift += 0.003;
  // The sway is at most 0.018 pixels per frame to either side.
  mote.x += Math.sin(mote.drift) * 0.018;
}

function draw(context: CanvasRenderingContext2D, mote: SiteMote): void {
  const { x, y, alpha, glint } = mote;
  context.globalCompositeOperation = "screen";
  dot(context, mote, `rgba(229, 190, 96, ${alpha})`);
  if (glint) {
    context.strokeStyle = `rgba(238, 210, 137, ${alpha * 0.58})`;
    context.lineWidth = 0.45;
    context.beginPath();
    context.moveTo(x - GLINT_PX, y);
    context.lineTo(x + GLINT_PX, y);
    context.moveTo(x, y - GLINT_PX);
    context.lineTo(x, y + GLINT_PX);
    context.stroke();
  }
  // The blend mode stays on the context between calls, so it is put back after each mote.
  context.globalCompositeOperation = "source-over";
}
