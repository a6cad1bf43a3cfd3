/*
 * Plays the canvas part of the intro, where points of light spiral in from around the screen,
 * circle as a ring, widen and fade out. `spawn` fixes the random traits of each light once, and
 * the draw callback then computes its place from the elapsed seconds alone, so a dropped frame
 * does not slow the motion. Only the previous position is carried from frame to frame, for the
 * trails. The id of the newest frame goes into the shared `guardianIntro.raf`.
 */
import { between } from "../../../platform/chance.ts";
import { animate, clamp, easeInOut, easeOut, glowSprite, isNarrow, sizedContext } from "./light.ts";
import { guardianIntro } from "./state.ts";

const TURN = 2 * Math.PI;

/** One light on its way from beyond the screen to its place on the ring. */
type Particle = {
  /** where it starts */
  sx: number;
  sy: number;
  /** its place on the ring: angle, radius, and how flat its path lies */
  ta: number;
  tr: number;
  ty: number;
  size: number;
  delay: number;
  swirl: number;
  twinkle: number;
  phase: number;
  trail: number;
  /** where it was in the frame before */
  px: number;
  py: number;
};

/** Lets golden lights fly in and gather into a slowly turning ring. */
export function startGuardianIntroParticles(canvas: HTMLCanvasElement | null, overlay: HTMLElement): void {
  const sheet = sizedContext(canvas);
  if (!sheet) return;
  const { pen, width, height } = sheet;
  // The centre sits a little above the middle; `spawn` uses the same 0.48, and both must change
  // together.
  const [cx, cy] = [width / 2, 0.48 * height];
  const gold = [227, 197, 131] as const;
  const sprite = glowSprite([255, 240, 205], gold, 0.85, 0.35, gold);
  const particles = Array.from({ length: isNarrow() ? 96 : 210 }, (_, index) => spawn(index, width, height));
  let first = true;
  pen.strokeStyle = "rgb(227 197 131 / .72)";
  pen.lineCap = "round";

  animate(
    overlay,
    (t) => {
      // Three overlapping spans in seconds: gathering from 0 to 2.2, widening from 3.6 to 5.3,
      // fading from 4.9 to 6.2. The fade ends before `animate` stops at 6.4, so the last frames
      // leave the canvas empty.
      const converge = clamp(t / 2.2);
      const burst = easeOut(clamp((t - 3.6) / 1.7));
      const fade = clamp((t - 4.9) / 1.3);
      pen.clearRect(0, 0, width, height);
      for (const light of particles) {
        const { delay, swirl, phase, px, py } = light;
        // A late light starts later but arrives with the rest: with a delay of 0.5 it waits until
        // `converge` is 0.2, at 0.44 s, and still reaches 1 at 2.2 s.
        const k = easeInOut(clamp((converge - 0.4 * delay) / (1 - 0.4 * delay)));
        const angle = light.ta + 2 * (1 - k) * swirl + t * (0.07 + 0.045 * swirl);
        const radius = light.tr * (1 + 0.05 * Math.sin(1.3 * t + phase)) * (1 + 0.5 * burst);
        // The sideways drift is zero at both ends of the flight and greatest halfway, so it bends
        // the path without moving its start or its goal.
        const drift = 34 * swirl * Math.sin(k * Math.PI);
        const x = light.sx + (cx + radius * Math.cos(angle) - light.sx) * k - drift * Math.sin(angle);
        const y = light.sy + (cy + radius * light.ty * Math.sin(angle) - light.sy) * k + drift * Math.cos(angle);
        // The old position was already copied into `px` and `py` above. Storing the new one before
        // the alpha test keeps it current for skipped lights too, so no long streak appears when
        // one shows again.
        light.px = x;
        light.py = y;
        const alpha = (0.18 + 0.82 * k) * light.twinkle * (0.78 + 0.22 * Math.sin(2.2 * t + phase)) * (1 - fade);
        if (alpha <= 0.012) continue;
        const size = light.size * (1 + 0.9 * burst);
        const [dx, dy] = [x - px, y - py];
        // Trails belong to lights in flight that moved more than about 1.1 units since the last
        // frame; the first frame has no earlier one to draw from.
        if (!first && k > 0.02 && k < 0.995 && dx * dx + dy * dy > 1.2) {
          pen.globalAlpha = Math.min(0.6, alpha / 2);
          pen.lineWidth = Math.max(0.6, 0.55 * size);
          pen.beginPath();
          pen.moveTo(px - dx * light.trail, py - dy * light.trail);
          pen.lineTo(x, y);
          pen.stroke();
        }
        pen.globalAlpha = Math.min(1, alpha);
        pen.drawImage(sprite, x - 3 * size, y - 3 * size, 6 * size, 6 * size);
      }
      first = false;
    },
    (frame) => {
      guardianIntro.raf = frame;
    },
  );
}

function spawn(index: number, width: number, height: number): Particle {
  const longer = Math.max(width, height);
  const direction = between(0, TURN);
  // Every fourth light starts nearer the centre, so that some are in view early while the others
  // come from further out.
  const distance = (index % 4 ? between(0.74, 1.3) : between(0.34, 0.56)) * longer;
  const sx = width / 2 + distance * Math.cos(direction);
  const sy = 0.48 * height + 0.62 * distance * Math.sin(direction);
  return {
    sx,
    sy,
    ta: between(0, TURN),
    tr: between(0.15, 0.33) * Math.min(width, height) * (index % 6 ? 1 : 1.32),
    ty: between(0.78, 1.12),
    size: index % 9 ? between(0.8, 2) : between(2.2, 3.4),
    delay: between(0, 0.5),
    swirl: between(-1, 1),
    twinkle: between(0.55, 1.35),
    phase: between(0, TURN),
    trail: between(0.55, 1.35),
    px: sx,
    py: sy,
  };
}
