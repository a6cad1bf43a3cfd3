/*
 * Writes the favoured planet of a sky result into its card and then reveals the card. Elements are
 * looked up by id, and one that is absent is skipped.
 */
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import type { BestPlanetResult } from "../../../contract/sky.ts";
import { find } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";

/** The card of the planet that the day favours. */
export function renderBestPlanet({ best, dayRuler, hourRuler }: BestPlanetResult): void {
  const card = find("bestPlanetToday");
  if (!card || !best) return;
  // Without an hour ruler the line names the day's ruler alone.
  const hour = hourRuler ? ` · 当前行星时 ${PLANET_LABELS[hourRuler]}` : "";
  const texts: Record<string, string> = {
    bestPlanetName: best.name,
    bestPlanetScore: String(best.score),
    bestPlanetState: `${best.point.label} · ${best.motion}`,
    bestPlanetReasons: best.reasons.join("；"),
    bestPlanetRulers: `今日主星 ${PLANET_LABELS[dayRuler]}${hour}`,
  };
  // Strings given to replaceChildren become text nodes, so nothing in them is read as markup.
  for (const [id, text] of Object.entries(texts)) find(id)?.replaceChildren(text);
  find("bestPlanetRituals")?.replaceChildren(...best.uses.map((use) => createTextElement("li", "", use)));
  card.hidden = false;
}
