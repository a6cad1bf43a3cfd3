/*
 * Runs the workbench form: it reads the inputs, has the squares module compute the chosen method,
 * shows the result and offers it as a JSON download. bindCourse wires the controls and brings the
 * visible fields into line with the method. A submit goes through courseResultData and
 * renderCourseResult, and say reports success or failure and marks the inputs. The last shown
 * result is kept in the module for the download.
 */
import type { CourseMethod, CourseMethodResult, SquaresModule } from "../../../contract/squares.ts";
import { saveText } from "../../../platform/save-file.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { byId, find, on } from "../frame/elements.ts";
import { moduleOf } from "../frame/interface/module.ts";
import { METHOD_FIELDS } from "./fields.ts";
import { renderCourseResult, resultJSON } from "./view.ts";

let lastCourseResult: CourseMethodResult | undefined;

/** A page without the workbench goes without it. */
export function bindCourse(): void {
  on("planetaryCourseForm", "submit", generateCourse);
  on("planetaryCourseMethod", "change", updateCourseFields);
  on("downloadPlanetaryCourseJson", "click", () => {
    if (!lastCourseResult) return;
    const name = `planetary-course-${lastCourseResult.method}-${Date.now()}.json`;
    saveText(name, resultJSON(lastCourseResult), "application/json");
  });
  updateCourseFields();
}

/** A browser that comes back to the page may bring another method than the markup has chosen. */
function updateCourseFields(): void {
  if (!find("planetaryCourseMethod")) return;
  // An unknown method yields an empty list, which hides all the groups.
  const shown = METHOD_FIELDS[entered("planetaryCourseMethod") as CourseMethod] ?? [];
  for (const group of document.querySelectorAll<HTMLElement>("[data-course-fields]")) {
    group.hidden = !(shown as readonly string[]).includes(group.dataset.courseFields!);
  }
  // The result on view belongs to the former choice of method, so it goes, and its download button
  // with it.
  byId("planetaryCourseResult").hidden = true;
}

function generateCourse(event: Event): void {
  event.preventDefault();
  try {
    // Fetching the module stands inside the try as well, so a failure there is reported like a
    // failed calculation.
    const core = moduleOf<SquaresModule>("PlanetaryIntentionCore", "幻方");
    const result = courseResultData(core);
    const { label } = core.COURSE_CATALOG.find(({ id }) => id === result.method)!;
    renderCourseResult(result, label);
    // Remembered only after it has been shown, so a result that fails on the way to the page never
    // becomes the download.
    lastCourseResult = result;
    say(`文献方法运行完成 · ${result.algorithmVersion} · 结果可下载复核`, "is-success");
  } catch (fault) {
    byId("planetaryCourseResult").hidden = true;
    say(sentenceOf(fault, "文献方法运行失败"), "is-error");
  }
}

function courseResultData(core: SquaresModule): CourseMethodResult {
  const planet = entered("planetaryCoursePlanet");
  const operation = entered("planetaryCourseOperation");
  switch (entered("planetaryCourseMethod")) {
    case "numeric-square":
      return core.squareData(planet, operation, entered("planetaryCourseNotation"));
    case "square-construction":
      // Passed on as the text of the input; an empty one asks for the complete data.
      return core.constructionData(planet, entered("planetaryCourseStep"));
    case "hebrew-name-sigil": {
      const letters = entered("planetaryCourseHebrew").trim();
      // A Chinese keyboard writes a wide comma, and perhaps wide digits.
      const values = entered("planetaryCourseValues").normalize("NFKC").trim();
      if (letters && values) throw new Error("希伯来拼写与数值序列只能填写一种");
      // One of the two is null: with no letters and "1,3,10" as values the call receives null and
      // "1,3,10". If both are empty, the values arrive as an empty string.
      return core.nameSigilData(planet, letters || null, letters ? null : values, operation);
    }
    case "sator-fixed-comparison":
      return core.satorData(entered("planetaryCourseSatorMode"));
    case "five-letter-talisman":
      return core.letterTalismanData(
        entered("planetaryCourseWordOne"),
        entered("planetaryCourseWordTwo"),
        entered("planetaryCourseFillers"),
      );
    default:
      throw new Error("这个方法已下架，请重新选择");
  }
}

const entered = (id: string) => byId<HTMLInputElement | HTMLSelectElement>(id).value;

function say(sentence: string, state: "is-success" | "is-error"): void {
  const status = byId("planetaryCourseStatus");
  status.className = `practice-status ${state}`;
  status.textContent = sentence;
  // Inputs in hidden groups are left out, since the current method doesn't read them.
  const fields = [...document.querySelectorAll<HTMLInputElement>("[data-course-fields]:not([hidden]) input")];
  // To blame are those that break their own rules, or else whatever was filled in.
  const suspects = [fields.filter((field) => !field.checkValidity()), fields.filter(({ value }) => value), fields];
  // The first list that isn't empty takes the blame. If letters and values are both filled in and
  // break no rule of their own, the second list marks both. A success blames nobody, which clears
  // earlier marks.
  const blamed = state === "is-error" ? suspects.find(({ length }) => length) : [];
  for (const field of fields) field.setAttribute("aria-invalid", String(Boolean(blamed?.includes(field))));
}
