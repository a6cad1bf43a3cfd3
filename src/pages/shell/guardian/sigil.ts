import { $, $$ } from "../frame/dom.ts";
import { motionAllowed } from "../frame/state.ts";

/** The newest drawing of each stage; an older one stops when it finds another in its place. */
const drawings = new WeakMap<Element, object>();

/** Draws the trace once more, letter by letter; where nothing may move it stands there whole. */
export function replayGuardianSigil(root: ParentNode): void {
  const stage = $("#sigilStage", root);
  const path = $<SVGPathElement>("#sigilPath", root);
  if (!stage || !path) return;
  const paths = [path, $<SVGPathElement>("#sigilPathShadow", root)].filter((one) => one !== null);
  const cursor = $("#sigilCursor", root);
  const status = $("#sigilStatus", root);
  const steps = $$("#sigilSequence .sigil-sequence-step", root).length;
  const landings = $$("#sigilMarkers circle.sigil-marker", root).length;
  const length = lengthOf(path);

  const drawing = {};
  drawings.set(stage, drawing);
  const say = (text: string) => {
    if (status) status.textContent = text;
  };
  const finish = () => {
    stage.classList.remove("is-drawing");
    stage.classList.add("is-complete");
    say(`轨迹完成 · ${steps} 个编号节点 · ${landings} 个落点`);
  };
  const dash = (pattern: string, offset: string) => {
    for (const { style } of paths) Object.assign(style, { strokeDasharray: pattern, strokeDashoffset: offset });
  };

  stage.classList.remove("is-complete", "is-drawing");
  if (length < 1 || !motionAllowed()) {
    dash("", "");
    finish();
    return;
  }
  dash(String(length), String(length));
  moveTo(cursor, { x: 500, y: 500 });
  stage.classList.add("is-drawing");
  say("正在按字母次序绘制…");

  const duration = Math.max(1800, steps * 360);
  const startedAt = performance.now();
  const step = (now: number) => {
    if (!stage.isConnected || drawings.get(stage) !== drawing) return;
    // A frame may carry a time just before the start.
    const progress = Math.min(1, Math.max(0, now - startedAt) / duration);
    const drawn = length * (1 - (1 - progress) ** 3);
    dash(String(length), String(length - drawn));
    moveTo(cursor, path.getPointAtLength(drawn));
    if (progress < 1) requestAnimationFrame(step);
    else finish();
  };
  requestAnimationFrame(step);
}

function lengthOf(path: SVGPathElement): number {
  try {
    return path.getTotalLength();
  } catch {
    return 0; // it is not laid out
  }
}

function moveTo(cursor: Element | null, { x, y }: { x: number; y: number }) {
  cursor?.setAttribute("cx", String(x));
  cursor?.setAttribute("cy", String(y));
}
