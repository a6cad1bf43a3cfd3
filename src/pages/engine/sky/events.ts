/*
 * Turns event texts into unfolding cards and puts them into a list, or a single paragraph when
 * there are none. Each countdown is right when drawn and kept current by updateCountdowns.
 */
import { formatCountdown } from "../../../core/sky/countdown.ts";
import type { SkyEventTexts } from "../../../core/sky/texts.ts";
import { createTextElement } from "../frame/page.ts";
import { replaceItems, unfolding } from "./items.ts";

function eventCard({ title, phase, exact, window, reason, active }: SkyEventTexts): HTMLDetailsElement {
  const countdown = createTextElement("time", "", formatCountdown(exact, Date.now()));
  countdown.dateTime = exact.toISOString();
  // Stored as milliseconds, since updateCountdowns finds the element by this attribute and reads
  // it with Number.
  countdown.dataset.exactTime = String(exact.getTime());
  return unfolding(
    active ? "aspect-event is-active" : "aspect-event",
    [createTextElement("b", "", title), createTextElement("small", "", phase), countdown],
    [createTextElement("p", "", window), createTextElement("p", "aspect-why", reason)],
  );
}

export function renderEventList(container: Element | null, events: readonly SkyEventTexts[], emptyText: string): void {
  const cards = events.map(eventCard);
  replaceItems(container, cards.length ? cards : [createTextElement("p", "dashboard-empty", emptyText)]);
}
