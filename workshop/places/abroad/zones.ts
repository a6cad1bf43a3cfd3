import { find } from "geo-tz/all";
import type { Place } from "./country.ts";

const ONE_ZONE: Record<string, string> = {
  GB: "Europe/London",
  JP: "Asia/Tokyo",
  KR: "Asia/Seoul",
  SG: "Asia/Singapore",
  DE: "Europe/Berlin",
  NP: "Asia/Kathmandu",
  BT: "Asia/Thimphu",
  LK: "Asia/Colombo",
  MV: "Indian/Maldives",
  MU: "Indian/Mauritius",
};

/** The gazetteer's zone, else the country's only one, else the one whose borders hold the point. */
export function zoneOf(country: string, place: Place): string {
  const zone = place.timeZone ?? ONE_ZONE[country] ?? find(place.latitude, place.longitude)[0];
  // "Etc" zones are those of the open sea.
  if (!zone || zone.startsWith("Etc/")) throw new Error(`${country} ${place.name} has no zone`);
  return zone;
}
