/*
 * Turns a computed sky into the visible fortune panel. It derives the day and its texts, stores
 * them in the shared fortune record, writes them into the page, and then lays the assistant's
 * wording over them if there is one for this reading. The assistant's state is shared as well, and
 * is invalidated when the person or the day changes.
 */
import { DAY_PARAGRAPHS } from "../../../../content/fortune/paragraphs.ts";
import type { DashboardUpdateDetail } from "../../../contract/sky.ts";
import { buildAiContext } from "../../../core/fortune/ai-context.ts";
import { type FortuneDay, fortuneDay } from "../../../core/fortune/day.ts";
import { fortuneTexts } from "../../../core/fortune/texts.ts";
import { formatZoned } from "../../../core/sky/civil-day.ts";
import { fill, html } from "../../../ui/html.ts";
import { assistant, handOver, invalidateZevaved } from "../assistant/state.ts";
import { byId, setText } from "../frame/elements.ts";
import { dayKey } from "../sky/record.ts";
import { type AiField, aiFieldsOf, applyAiFields, type DayReading } from "./fields.ts";
import { colorsMarkup, figureMarkup, metricsMarkup } from "./lists.ts";
import { FORTUNE_IDS, fortuneRecord, type ToldDay } from "./record.ts";
import { observeDay } from "./sky.ts";

/** Fills the panel from a sky that the dashboard announced. Everything is computed before the first word is written. */
export function render(detail: Partial<DashboardUpdateDetail>): void {
  const { record, location, snapshot, personalEvents = [], now = new Date() } = detail ?? {};
  // With no person, place or sky to work from, the assistant's state is reset and the panel keeps
  // what it last showed.
  if (!record || !location || !snapshot) {
    invalidateZevaved();
    assistant.aiKey = "";
    return;
  }
  const source = { record, location, now, personalEvents };
  // The day calculation supplies the key and reference instant; observeDay caches by that key, so
  // a redraw of the same day reuses its hours and aspects.
  const day = fortuneDay(record, location, now, (dailyKey, reference) => observeDay(source, dailyKey, reference));
  const recordKey = `${record.id ?? ""}|${day.dailyKey}`;
  // Compare before storing the new key. Record "a" on day "d" gives "a|d", and a redraw with that
  // same key leaves the assistant's state alone.
  if (recordKey !== assistant.aiKey) invalidateZevaved();
  assistant.aiKey = recordKey;

  const texts = fortuneTexts(day, snapshot.moon.phase);
  const reading = aiFieldsOf(texts);
  const { overall, scores, colors, figure } = day;
  const told = { texts, overall, scores, colors, pattern: figure.figure.pattern, original: originalOf(reading) };
  const clock = formatZoned(day.sky.reference, location.timezoneOffsetMinutes, false);
  // Must precede write, which reads the status line from this record.
  Object.assign(fortuneRecord, {
    status: `${record.user.name} · ${location.label} · ${day.dateKey} 当地日结果已固定（参考 ${clock}）`,
    key: dayKey(record, location, now),
    day: told,
  });
  write(told);
  // Comes after write, which would otherwise put the computed texts back over the assistant's
  // wording.
  if (handOver(reading, contextOf(day))) {
    applyAiFields(assistant.aiPolishedReading!);
  }
  byId("dailyFortuneRepair").hidden = true;
  const content = byId("dailyFortuneContent");
  content.dataset.fortuneDate = day.dateKey;
  content.hidden = false;
  assistant.profilePending = false;
}

/**
 * Each id must exist in the markup, since setText and byId throw on a missing element; the carry
 * text, for instance, goes to fortuneCarryItem.
 */
function write({ texts, overall, scores, colors, pattern, original }: ToldDay): void {
  for (const [field, id] of Object.entries(FORTUNE_IDS)) setText(id, texts[field as keyof typeof texts]);
  setText("fortuneOverallScore", overall);
  fill(byId("fortuneFigure"), figureMarkup(pattern));
  fill(byId("fortuneMetrics"), metricsMarkup(scores));
  fill(byId("fortuneColorSwatches"), colorsMarkup(colors));
  fill(byId("fortuneOriginalReading"), html`${original.map((text) => html`<p>${text}</p>`)}`);
  setText("dailyFortuneStatus", fortuneRecord.status);
}

function contextOf(day: FortuneDay) {
  const { record, dateKey, figure, scores, events, colors, timeWindow } = day;
  return buildAiContext(record, dateKey, figure.figure, scores, events, colors, timeWindow);
}

/** The computed texts stay readable when a service has put those above in other words. */
function originalOf(reading: DayReading): string[] {
  return Object.entries(reading).map(([field, text]) => `${DAY_PARAGRAPHS[field as AiField]}：${text}`);
}
