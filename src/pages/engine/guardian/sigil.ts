/** The sigil draws itself: one line through the letters of the name, in the order in which they are written. */
import type { GuardianAngelRecord, RosePoint } from "../../../contract/chart.ts";
import { createDrawingTrace, type DrawingTrace, tracePath } from "../../../core/sigil/trace.ts";
import { byId, setText } from "../frame/elements.ts";
import { createTextElement, prefersReducedMotion } from "../frame/page.ts";
import { state } from "../frame/state.ts";
import { polyline } from "./polyline.ts";

const SVG = "http://www.w3.org/2000/svg";

/** Begins anew from an empty outline; a drawing that still runs stops. */
export function animateSigil(sigil: GuardianAngelRecord["sigil"]): void {
  cancelAnimationFrame(state.sigilAnimationFrame);
  const trace = createDrawingTrace(sigil.sourceText, (...parts) => console.debug(...parts));
  if (trace.ids.length !== sigil.traceGlyphs.length || trace.traceText !== sigil.traceText) {
    throw new Error("符印字符、编号与反转次序不一致");
  }
  const landings = new Set(trace.ids).size;
  byId("sigilMarkers").replaceChildren(...markers(trace));
  byId("sigilSequence").replaceChildren(...sequence(trace));

  const stage = byId("sigilStage");
  const cursor = byId("sigilCursor");
  const paths = [byId("sigilPathShadow"), byId("sigilPath")];
  const line = polyline(trace.coordinates);
  const draw = (share: number) => {
    for (const path of paths) path.style.strokeDashoffset = String(line.length * (1 - share));
    const [x, y] = line.pointAt(line.length * share);
    cursor.setAttribute("cx", String(x));
    cursor.setAttribute("cy", String(y));
  };
  for (const path of paths) {
    path.setAttribute("d", tracePath(trace.coordinates));
    path.style.strokeDasharray = String(line.length);
  }
  draw(0);
  stage.classList.remove("is-complete");
  stage.classList.add("is-drawing");
  setText("sigilStatus", "正在按字母次序绘制…");

  const duration = Math.max(1800, 360 * trace.coordinates.length);
  const still = prefersReducedMotion();
  const startedAt = performance.now();
  const step = (now: number) => {
    // A frame may carry a time just before the start.
    const progress = still ? 1 : Math.min(1, Math.max(0, now - startedAt) / duration);
    draw(1 - (1 - progress) ** 3);
    if (progress < 1) {
      state.sigilAnimationFrame = requestAnimationFrame(step);
      return;
    }
    stage.classList.replace("is-drawing", "is-complete");
    setText("sigilStatus", `轨迹完成 · ${trace.glyphs.length} 个编号节点 · ${landings} 个落点`);
  };
  state.sigilAnimationFrame = requestAnimationFrame(step);
}

/** One marker a place, in the order of the first visit; a place that is visited again gets a larger one. */
function markers({ ids, coordinates }: DrawingTrace): SVGElement[] {
  return [...new Set(ids)].flatMap((id) => {
    const [x, y] = coordinates[ids.indexOf(id)] as RosePoint;
    const radius = ids.indexOf(id) === ids.lastIndexOf(id) ? 18 : 24;
    const circle = svgElement("circle", { class: "sigil-marker", cx: x, cy: y, r: radius });
    const number = svgElement("text", { x, y });
    number.textContent = String(id);
    return [circle, number];
  });
}

function sequence({ glyphs, ids }: DrawingTrace): HTMLElement[] {
  return glyphs.flatMap((glyph, index) => {
    const step = createTextElement("div", "sigil-sequence-step", "");
    step.dataset.sigilId = String(ids[index]);
    step.dataset.roseNumber = String(ids[index]);
    const letter = createTextElement("b", "", glyph);
    letter.lang = "he";
    step.append(
      createTextElement("small", "", String(index + 1).padStart(2, "0")),
      letter,
      createTextElement("span", "", ids[index]),
    );
    return index ? [createTextElement("span", "sigil-sequence-arrow", "←"), step] : [step];
  });
}

function svgElement(name: string, attributes: Record<string, string | number>): SVGElement {
  const element = document.createElementNS(SVG, name);
  for (const [key, value] of Object.entries(attributes)) element.setAttribute(key, String(value));
  return element;
}
