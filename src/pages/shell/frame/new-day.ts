import { millisecondsUntilNextDay } from "../../../core/time/calendar.ts";

/** Clocks are not quite exact: a moment after midnight the new date is certain. */
const AFTER_MIDNIGHT_MS = 1200;

/**
 * Calls `renew` when the device's date has changed under an open page: at midnight, or, where a sleeping phone slept
 * through it, when somebody comes back. The result ends it.
 */
export function onNewDay(renew: () => void): () => void {
  let day = new Date().toDateString();
  let timer: ReturnType<typeof setTimeout>;
  const look = () => {
    const now = new Date();
    clearTimeout(timer);
    timer = setTimeout(look, millisecondsUntilNextDay(now, -now.getTimezoneOffset()) + AFTER_MIDNIGHT_MS);
    if (now.toDateString() === day) return;
    day = now.toDateString();
    renew();
  };
  look();
  document.addEventListener("visibilitychange", look);
  return () => {
    clearTimeout(timer);
    document.removeEventListener("visibilitychange", look);
  };
}
