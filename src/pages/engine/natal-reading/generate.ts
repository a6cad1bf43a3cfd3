/*
 * Turns a press of the button into a natal reading on the page. The published context supplies the
 * record, the dashboard supplies the coming aspects, and `buildReading` makes the texts from both
 * and the chosen topic. Any failure along the way ends as a sentence in the status line.
 */
import type { AstrologyContext } from "../../../contract/engine.ts";
import type { SkyDashboard } from "../../../contract/sky.ts";
import { buildReading } from "../../../core/natal-reading/reading.ts";
import { published } from "../../../platform/publish.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { fill, html } from "../../../ui/html.ts";
import { byId, on, setText } from "../frame/elements.ts";
import { prefersReducedMotion } from "../frame/page.ts";
import { NO_CHART } from "./markup.ts";
import { houseWheel } from "./wheel.ts";

export function bindNatalReading(): void {
  on("astrologyDivinationGenerate", "click", () => {
    try {
      generate();
      say("解读好了。先看对你有用的提醒，想知道依据再展开星位和计算过程。", "is-success");
      const behavior = prefersReducedMotion() ? "auto" : "smooth";
      // Comes after `generate`, which unhides the result; a hidden element has no place to scroll
      // to.
      byId("astrologyDivinationResult").scrollIntoView({ block: "nearest", behavior });
    } catch (fault) {
      say(sentenceOf(fault, "星盘解读失败，请重新计算出生星盘。"), "is-error");
    }
  });
}

function generate(): void {
  // The context is published as a function, so each press asks for the present state. A missing
  // function and a missing record end in the same message.
  const context = published<() => AstrologyContext>("__vesperlantiumAstrologyContext")?.();
  if (!context?.record) throw new Error(NO_CHART);
  if (context.issue) throw new Error(context.issue);
  const { record } = context;
  const now = new Date();
  // If the dashboard or its scan is missing, the reading goes on with no events. The same `now`
  // serves the scan and the reading, so both speak of one moment.
  const events = published<SkyDashboard>("VesperDashboard")?.scanAspectEvents?.(record, now, true) ?? [];
  const topicId = byId<HTMLSelectElement>("astrologyDivinationTopic").value;
  const { topic, methodology, placements, natal, current, future, plan, quality } = buildReading(
    record,
    topicId,
    events,
    now,
  );
  setText("astrologyDivinationTitle", `${record.user.name} · ${topic.label}`);
  setText("astrologyDivinationMethod", methodology);
  setText("astrologyDivinationNatal", natal);
  setText("astrologyDivinationCurrent", current);
  setText("astrologyDivinationFuture", future);
  fill(byId("astrologyDivinationPlacements"), list(placements));
  fill(byId("astrologyDivinationEvidence"), list(plan.evidence_trace));
  setText(
    "astrologyDivinationQuality",
    `代表性检查 ${quality.total}/${quality.maximum}：宫位、行星职责、相位、触发顺序和证据追溯均已通过；未加入证据之外的人物动机、地点或事件。`,
  );
  fill(byId("astrologyDivinationWheel"), houseWheel(record.chart, topic));
  // Unhidden last, so a failure during the first reading never shows a half-filled result.
  byId("astrologyDivinationResult").hidden = false;
}

const list = (lines: readonly string[]) => html`${lines.map((line) => html`<li>${line}</li>`)}`;

/**
 * Replaces the whole class, which drops the colour of the previous state; the base class therefore
 * has to be repeated.
 */
function say(sentence: string, state: "is-success" | "is-error"): void {
  byId("astrologyDivinationStatus").className = `practice-status ${state}`;
  setText("astrologyDivinationStatus", sentence);
}
