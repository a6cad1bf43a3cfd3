import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import type { AspectEvent } from "../../../contract/sky.ts";
import { formatZoned } from "../../../core/sky/civil-day.ts";
import { formatCountdown } from "../../../core/sky/countdown.ts";
import { createTextElement } from "../frame/page.ts";
import { replaceItems, unfolding } from "./items.ts";

/** Another page reads the card's text back, so its wording and order are fixed. */
function eventCard(event: AspectEvent, offsetMinutes: number): HTMLDetailsElement {
  const { aspect, exact, phase, active, threshold } = event;
  const first = PLANET_LABELS[event.first];
  const pair = event.personal ? `行运${first} × 本命${event.secondName}` : `${first} × ${event.secondName}`;
  const countdown = createTextElement("time", "", formatCountdown(exact, Date.now()));
  countdown.dateTime = exact.toISOString();
  countdown.dataset.exactTime = String(exact.getTime());

  const [at, from, to] = [exact, event.windowStart, event.windowEnd].map((date) => formatZoned(date, offsetMinutes));
  const why = `为什么：程序逐时计算两点黄经差，并在${aspect.angle}°附近数值求精；当前偏差 ${event.currentOrb.toFixed(2)}°，以 ${threshold.toFixed(0)}° 容许度界定窗口，当前为${phase}。`;
  return unfolding(
    active ? "aspect-event is-active" : "aspect-event",
    [
      createTextElement("b", "", `${pair} · ${aspect.name}`),
      createTextElement("small", "", active ? `${phase} · 影响窗口内` : "下一次精确相位"),
      countdown,
    ],
    [
      createTextElement("p", "", `精确时刻：${at}；影响窗口：${from} 至 ${to}。`),
      createTextElement("p", "aspect-why", why),
    ],
  );
}

export function renderEventList(
  container: Element | null,
  events: readonly AspectEvent[],
  offsetMinutes: number,
  emptyText: string,
): void {
  const cards = events.map((event) => eventCard(event, offsetMinutes));
  replaceItems(container, cards.length ? cards : [createTextElement("p", "dashboard-empty", emptyText)]);
}
