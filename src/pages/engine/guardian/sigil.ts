/** The sigil draws itself. */
import type { GuardianAngelRecord } from "../../../contract/chart.ts";
import { fill } from "../../../ui/html.ts";
import { byId, setText } from "../frame/elements.ts";
import { prefersReducedMotion } from "../frame/page.ts";
import { DRAWING, sigilPlate } from "./trace.ts";

/**
 * The handle of the latest requested frame, shared between calls so that a new drawing can cancel
 * the old one.
 */
let frame = 0;

/** Begins anew from an empty outline; a drawing that still runs stops. */
export function animateSigil(sigil: GuardianAngelRecord["sigil"]): void {
  // Comes first, or the old loop would go on changing the status and classes of the new drawing.
  cancelAnimationFrame(frame);
  const { trace, line, canvas, sequence } = sigilPlate(sigil);
  const landings = new Set(trace.ids).size;
  // Filling replaces the paths and the cursor, so they must be looked up afterwards; earlier
  // references would point at removed elements.
  fill(byId("sigilCanvas"), canvas);
  fill(byId("sigilSequence"), sequence);

  const stage = byId("sigilStage");
  const cursor = byId("sigilCursor");
  const paths = [byId("sigilPathShadow"), byId("sigilPath")];
  const draw = (share: number) => {
    // The dash is as long as the line: an offset of the full length hides it, and 0 shows it
    // whole.
    for (const path of paths) path.style.strokeDashoffset = String(line.length * (1 - share));
    const [x, y] = line.pointAt(line.length * share);
    cursor.setAttribute("cx", String(x));
    cursor.setAttribute("cy", String(y));
  };
  stage.classList.remove("is-complete");
  stage.classList.add("is-drawing");
  setText("sigilStatus", DRAWING);

  // Each point adds 360 ms, with a floor of 1800: 4 points take 1800 ms, 8 take 2880. With reduced
  // motion the first frame already finishes.
  const duration = Math.max(1800, 360 * trace.coordinates.length);
  const still = prefersReducedMotion();
  const startedAt = performance.now();
  const step = (now: number) => {
    // A frame may carry a time just before the start.
    const progress = still ? 1 : Math.min(1, Math.max(0, now - startedAt) / duration);
    // Fast at first, then slowing: at half the time 1 - 0.5³ = 0.875 of the line is drawn.
    draw(1 - (1 - progress) ** 3);
    if (progress < 1) {
      frame = requestAnimationFrame(step);
      return;
    }
    stage.classList.replace("is-drawing", "is-complete");
    setText("sigilStatus", `轨迹完成 · ${trace.glyphs.length} 个编号节点 · ${landings} 个落点`);
  };
  frame = requestAnimationFrame(step);
}
