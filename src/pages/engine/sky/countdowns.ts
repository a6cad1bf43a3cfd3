/*
 * Rewrites the countdowns from the times stored in their data attributes, so no list of them is
 * kept.
 */
import { formatCountdown } from "../../../core/sky/countdown.ts";
import { timeLeft } from "../../../core/sky/texts.ts";

/** Brings every countdown on the page up to the present moment. */
export function updateCountdowns(): void {
  // One reading of the clock serves the whole pass, so the countdowns agree with each other.
  const now = Date.now();
  for (const element of document.querySelectorAll<HTMLElement>("[data-exact-time]")) {
    element.textContent = formatCountdown(Number(element.dataset.exactTime), now);
  }
  for (const element of document.querySelectorAll<HTMLElement>("[data-next-planetary-hour]")) {
    element.textContent = timeLeft(Number(element.dataset.nextPlanetaryHour), now);
  }
}
