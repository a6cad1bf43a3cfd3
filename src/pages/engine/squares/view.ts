/*
 * Writes a result into the workbench panel. courseDisplay cuts it into blocks, and both the
 * drawing and the transcript are made from these, so the figure and the text follow the same
 * order. The panel is uncovered last, when everything in it has been written.
 */
import type { CourseMethodResult } from "../../../contract/squares.ts";
import { courseDisplay } from "../../../core/squares/display.ts";
import { fill, html } from "../../../ui/html.ts";
import { byId, setText } from "../frame/elements.ts";
import { drawing } from "./drawing.ts";
import { transcript } from "./transcript.ts";

export function renderCourseResult(result: CourseMethodResult, label: string): void {
  const { sourceMode, algorithmVersion, userNotes } = result;
  const blocks = courseDisplay(result);
  // Not every method has a planet; without one the label stands alone.
  setText("planetaryCourseResultTitle", "planetZh" in result ? `${label} · ${result.planetZh}` : label);
  fill(byId("planetaryCourseFigure"), html`${blocks.map((block) => drawing(result, block))}`);
  setText("planetaryCourseResultSummary", `来源模式：${sourceMode} · ${algorithmVersion}${checked(result)}`);
  fill(byId("planetaryCourseMatrix"), transcript(blocks));
  setText("planetaryCoursePurpose", userNotes.purpose);
  setText("planetaryCoursePrinciple", userNotes.principle);
  setText("planetaryCourseBoundary", userNotes.boundary);
  setText("planetaryCourseAudit", resultJSON(result));
  byId("planetaryCourseResult").hidden = false;
}

/** The whole record as it is shown and saved. */
export function resultJSON(result: CourseMethodResult): string {
  // Indented by two spaces, since people read this text in the audit fold as well as in the saved
  // file.
  return JSON.stringify(result, null, 2);
}

function checked(result: CourseMethodResult): string {
  // A result that carries no validation adds nothing to the summary, which is different from one
  // that failed it.
  if (!("validation" in result)) return "";
  const { valid, magicConstant, grandTotal } = result.validation;
  return valid ? ` · 校验通过（幻和值 ${magicConstant}，总和 ${grandTotal}）` : " · 校验未通过";
}
