/*
 * Turns a submitted question into a shield chart and its reading, or into a help text when the
 * question gets no score. The submit handler checks the length, gathers person, place and local
 * date, makes a seed of them, has the published core cast and interpret, and hands the outcome to
 * the view. Every fault on that path ends in the status line.
 */
import type { AppContext } from "../../../contract/engine.ts";
import type { GeomancyModule } from "../../../contract/geomancy.ts";
import { geomancySeed } from "../../../core/geomancy/seed.ts";
import { plainQuestion } from "../../../core/geomancy/spelling.ts";
import { zonedDateKey } from "../../../core/time/calendar.ts";
import { published } from "../../../platform/publish.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { byId, find, on } from "../frame/elements.ts";
import { prefersReducedMotion } from "../frame/page.ts";
import { renderGeomancy, renderHelp } from "./view.ts";

const FAILED = "盾盘生成失败";

export function bindGeomancy(): void {
  // The form must be in the page before this runs, as the listeners are bound by element id.
  on("geomancyForm", "submit", generateGeomancy);
  // A cast is laid down once: a fold that opens again shows it at rest.
  on("geomancyFold", "toggle", ({ target }) => {
    if (!(target as HTMLDetailsElement).open) byId("geomancyShield").classList.remove("is-cast");
  });
}

/** The same question, person, place and local date always lead to the same chart. */
function generateGeomancy(event: Event): void {
  // Without this the browser would submit the form itself and load a new page.
  event.preventDefault();
  const question = byId<HTMLTextAreaElement>("geomancyQuestion").value;
  try {
    // Spreading counts code points, not UTF-16 units, so a rare character stored as a surrogate
    // pair counts as one.
    const length = [...plainQuestion(question)].length;
    if (length < 2 || length > 180) throw new Error("请填写 2 至 180 字的具体问题。");
    const core = published<GeomancyModule>("GeomancyCore");
    if (!core) throw new Error("地占模块未载入");
    // The context may be absent or incomplete; a missing record or place goes on as undefined and
    // does not stop the cast.
    const context = published<Partial<AppContext>>("VesperAppContext");
    const record = context?.getCurrentRecord?.();
    const place = context?.getObservationLocation?.();
    // getTimezoneOffset counts minutes behind UTC, so the sign is turned: at UTC+8 it gives -480,
    // which becomes 480. With ??, a place at offset 0 keeps its own zone.
    const dateKey = zonedDateKey(Date.now(), place?.timezoneOffsetMinutes ?? -new Date().getTimezoneOffset());
    const chart = core.createSeededShieldChart(geomancySeed(question, record, place, dateKey));
    const reading = core.interpretChart(chart, question, {
      profileName: record?.user?.name,
      locationLabel: place?.label,
      dateKey,
    });
    // A score of 0 ends here with the help text, before the chart is drawn.
    if (!reading.qualityScore) {
      renderHelp(reading.text);
      say("这件事先不排盘，请看下面。");
      bringIntoView("geomancyHelp");
      return;
    }
    renderGeomancy(chart, reading);
    say(`盾盘生成完成 · 问题归入“${reading.domain.label}” · 档案、地点与当地日期已固定为可复核种子`, "is-success");
    bringIntoView("geomancyResult");
  } catch (fault) {
    say(sentenceOf(fault, FAILED), "is-error");
  }
}

/** The answer begins below the question, which on a phone is below the window's edge. */
function bringIntoView(answer: string): void {
  // Call this after the answer is unhidden, since a hidden element has no box to scroll to.
  // "nearest" moves nothing when the answer is already in full view.
  byId(answer).scrollIntoView({ block: "nearest", behavior: prefersReducedMotion() ? "auto" : "smooth" });
}

function say(sentence: string, state = ""): void {
  const status = find("geomancyStatus");
  if (!status) return;
  // Replacing the whole class drops the state of the message before; trim removes the space left
  // by an empty state.
  status.className = `practice-status ${state}`.trim();
  status.textContent = sentence;
  // Only an error marks the question invalid, so the next message of another kind clears the mark.
  byId("geomancyQuestion").setAttribute("aria-invalid", String(state === "is-error"));
}
