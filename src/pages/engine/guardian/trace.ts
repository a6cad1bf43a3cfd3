/** One line through the letters of the name, in the order in which they are written. */
import type { GuardianAngelRecord } from "../../../contract/chart.ts";
import { createDrawingTrace, type DrawingTrace, tracePath } from "../../../core/sigil/trace.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { polyline } from "./polyline.ts";

/** The sigil before its line is drawn. */
export interface SigilPlate {
  /**
   * Holds glyphs, ids and coordinates, read together by index.
   */
  trace: DrawingTrace;
  /**
   * Measured from the same coordinates, for moving the cursor along the line.
   */
  line: ReturnType<typeof polyline>;
  canvas: Markup;
  sequence: Markup;
}

export const EMPTY_CANVAS = html`<path id="sigilPathShadow"/><path id="sigilPath"/><g id="sigilMarkers"></g><circle id="sigilCursor" cx="500" cy="500" r="8"/>`;
export const DRAWING = "正在按字母次序绘制…";

/**
 * Rebuilds the trace from the source text and prepares the outline, the markers and the letter
 * sequence. It touches no page, so it serves both the animation and sections written as strings.
 */
export function sigilPlate(sigil: GuardianAngelRecord["sigil"]): SigilPlate {
  const trace = createDrawingTrace(sigil.sourceText, (...parts) => console.debug(...parts));
  // The stored sigil must agree with the rebuilt trace in length and text; otherwise the line
  // would not belong to the name shown.
  if (trace.ids.length !== sigil.traceGlyphs.length || trace.traceText !== sigil.traceText) {
    throw new Error("符印字符、编号与反转次序不一致");
  }
  const line = polyline(trace.coordinates);
  // Distance 0 is the first point, where the cursor waits.
  const [x, y] = line.pointAt(0);
  const length = Number(line.length.toFixed(2));
  // Dash and offset are equal, so the path starts out invisible. Shadow and line share one course
  // and differ only by id.
  const path = (id: string) =>
    html`<path id="${id}" d="${tracePath(trace.coordinates)}" style="stroke-dasharray: ${length}; stroke-dashoffset: ${length};"></path>`;
  return {
    trace,
    line,
    canvas: html`${path("sigilPathShadow")}${path("sigilPath")}<g id="sigilMarkers">${markers(trace)}</g><circle id="sigilCursor" cx="${x}" cy="${y}" r="8"></circle>`,
    sequence: html`${sequence(trace)}`,
  };
}

/** One marker a place, in the order of the first visit; a place that is visited again gets a larger one. */
function markers({ ids, coordinates }: DrawingTrace): Markup[] {
  // A Set keeps the order of first insertion. For ids 3, 7, 3 it yields 3 and 7: place 3 gets
  // radius 24, place 7 gets 18.
  return [...new Set(ids)].map((id) => {
    const [x, y] = coordinates[ids.indexOf(id)]!;
    const radius = ids.indexOf(id) === ids.lastIndexOf(id) ? 18 : 24;
    return html`<circle class="sigil-marker" cx="${x}" cy="${y}" r="${radius}"></circle><text x="${x}" y="${y}">${id}</text>`;
  });
}

function sequence({ glyphs, ids }: DrawingTrace): Markup[] {
  // Repeated places stay here, unlike in the markers: every letter has its own step, numbered from
  // "01".
  return glyphs.map((glyph, index) => {
    const id = ids[index];
    const arrow = index > 0 && html`<span class="sigil-sequence-arrow">←</span>`;
    return html`${arrow}<div class="sigil-sequence-step" data-sigil-id="${id}" data-rose-number="${id}"><small>${String(index + 1).padStart(2, "0")}</small><b lang="he">${glyph}</b><span>${id}</span></div>`;
  });
}
