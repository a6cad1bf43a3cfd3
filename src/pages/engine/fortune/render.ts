import type { DashboardUpdateDetail } from "../../../contract/sky.ts";
import { buildAiContext } from "../../../core/fortune/ai-context.ts";
import { type FortuneDay, fortuneDay } from "../../../core/fortune/day.ts";
import { fortuneTexts } from "../../../core/fortune/texts.ts";
import { formatZoned } from "../../../core/sky/civil-day.ts";
import { byId, setText } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";
import { assistant, handOver, invalidateZevaved } from "./assistant.ts";
import { type AiField, applyAiFields, type DayReading, FIELD_LABELS, readAiFields } from "./fields.ts";
import { renderColors, renderFigure, renderMetrics } from "./lists.ts";
import { observeDay } from "./sky.ts";

/** Fills the panel from a sky that the dashboard announced. Everything is computed before the first word is written. */
export function render(detail: Partial<DashboardUpdateDetail>): void {
  const { record, location, snapshot, personalEvents = [], now = new Date() } = detail ?? {};
  if (!record || !location || !snapshot) {
    invalidateZevaved();
    assistant.aiKey = "";
    return;
  }
  const source = { record, location, now, personalEvents };
  const day = fortuneDay(record, location, now, (dailyKey, reference) => observeDay(source, dailyKey, reference));
  const recordKey = `${record.id ?? ""}|${day.dailyKey}`;
  if (recordKey !== assistant.aiKey) invalidateZevaved();
  assistant.aiKey = recordKey;

  for (const [id, text] of Object.entries(fortuneTexts(day, snapshot.moon.phase))) setText(id, text);
  renderFigure(day.figure.figure.pattern);
  renderMetrics(day.scores);
  renderColors(day.colors);
  const reading = readAiFields();
  if (handOver(reading, [record.user.name, location.label], contextOf(day))) {
    applyAiFields(assistant.aiPolishedReading!);
  }
  showOriginal(reading);
  showDay(day);
  assistant.profilePending = false;
}

function contextOf(day: FortuneDay) {
  const { record, dateKey, figure, scores, events, colors, timeWindow } = day;
  return buildAiContext(record, dateKey, figure.figure, scores, events, colors, timeWindow);
}

/** The computed texts stay readable when a service has rewritten those above. */
function showOriginal(reading: DayReading): void {
  const paragraphs = Object.entries(reading).map(([key, text]) =>
    createTextElement("p", "", `${FIELD_LABELS[key as AiField]}：${text}`),
  );
  byId("fortuneOriginalReading").replaceChildren(...paragraphs);
}

/** The panel says whose day it shows: the digest hands over no other. */
function showDay({ record, location, dateKey, sky }: FortuneDay): void {
  const clock = formatZoned(sky.reference, location.timezoneOffsetMinutes, false);
  setText(
    "dailyFortuneStatus",
    `${record.user.name} · ${location.label} · ${dateKey} 当地日结果已固定（参考 ${clock}）`,
  );
  byId("dailyFortuneRepair").hidden = true;
  const content = byId("dailyFortuneContent");
  Object.assign(content.dataset, {
    fortuneDate: dateKey,
    fortuneProfile: record.id ?? "",
    fortunePlace: location.id ?? "",
  });
  content.hidden = false;
}
