import { durationText, formatCountdown } from "../../../core/sky/countdown.ts";

/** Brings every countdown on the page up to the present moment. */
export function updateCountdowns(): void {
  const now = Date.now();
  for (const element of document.querySelectorAll<HTMLElement>("[data-exact-time]")) {
    element.textContent = formatCountdown(Number(element.dataset.exactTime), now);
  }
  for (const element of document.querySelectorAll<HTMLElement>("[data-next-planetary-hour]")) {
    const leftMs = Number(element.dataset.nextPlanetaryHour) - now;
    // The next calculation, at most a few minutes away, names the hour after.
    element.textContent = leftMs < 0 ? "已经开始" : `还有 ${durationText(leftMs)}`;
  }
}
