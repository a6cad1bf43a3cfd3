/*
 * Writes a place's coordinates, its UTC offset and its one-line description as text for display.
 */
import type { LocationRecord } from "../../contract/places.ts";

export function coordinatesText({ latitude, longitude }: LocationRecord): string {
  return `${latitude.toFixed(4)}°, ${longitude.toFixed(4)}°`;
}

/** "UTC+05:45" */
export function offsetText(minutes: number): string {
  // The sign is split off first, since flooring -330 / 60 would give -6; this way -330 becomes
  // UTC-05:30.
  const distance = Math.abs(minutes);
  const two = (value: number) => String(value).padStart(2, "0");
  return `UTC${minutes < 0 ? "-" : "+"}${two(Math.floor(distance / 60))}:${two(distance % 60)}`;
}

export function placeDetailText({ label, timeZone, timezoneOffsetMinutes }: LocationRecord): string {
  return [label, timeZone, offsetText(timezoneOffsetMinutes)].join(" · ");
}
