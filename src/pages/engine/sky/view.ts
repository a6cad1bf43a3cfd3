/** Writes the dashboard from its record. */
import type { DashboardDigest } from "../../../contract/sky.ts";
import { NO_PERSONAL_EVENT, NO_PUBLIC_EVENT, type SkyReminder, type SkyTexts } from "../../../core/sky/texts.ts";
import { find } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";
import { renderEventList } from "./events.ts";
import { factItem, replaceItems } from "./items.ts";

/** The texts of the planet that the day favours, by their elements. */
const BEST_IDS = {
  name: "bestPlanetName",
  score: "bestPlanetScore",
  state: "bestPlanetState",
  rulers: "bestPlanetRulers",
  reasons: "bestPlanetReasons",
} as const;

/**
 * The lists and texts are replaced whole, so a second call leaves nothing of the first behind. For
 * an empty list of events the last argument brings the sentence to use.
 */
export function showSky(texts: SkyTexts): void {
  find("todayDashboardTime")?.replaceChildren(texts.time);
  replaceItems(find("todayDashboardFacts"), texts.facts.map(factItem));
  showReminder(texts.reminder);
  replaceItems(find("planetaryStateList"), texts.planets.map(factItem));
  showBestPlanet(texts.best);
  renderEventList(find("publicAspectEvents"), texts.publicEvents, NO_PUBLIC_EVENT);
  renderEventList(find("personalAspectEvents"), texts.personalEvents, NO_PERSONAL_EVENT);
}

function showReminder({ text, until }: SkyReminder): void {
  const countdown = createTextElement("span", "", "");
  // The end of the hour travels as milliseconds in a data attribute, on a span that starts out
  // empty. Without an end the attribute would read "undefined", but then the span isn't put into
  // the page.
  countdown.dataset.nextPlanetaryHour = String(until?.getTime());
  find("planetaryHourReminder")?.replaceChildren(text, ...(until ? [countdown] : []));
}

function showBestPlanet(best: DashboardDigest["best"]): void {
  const card = find("bestPlanetToday");
  if (!card) return;
  // The keys of BEST_IDS double as field names of the digest, so a new text needs the same key in
  // both.
  for (const [field, id] of Object.entries(BEST_IDS)) find(id)?.replaceChildren(best[field as keyof typeof BEST_IDS]);
  find("bestPlanetRituals")?.replaceChildren(...best.rituals.map((use) => createTextElement("li", "", use)));
  // Uncovered last, once its texts are in place.
  card.hidden = false;
}
