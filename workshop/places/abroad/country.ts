import type { Point } from "../sources.ts";

/** A place before it has its zone and its full id. */
export interface Place extends Point {
  /** Source tag and key, for example "fips:01003"; the same from one edition to the next. */
  key: string;
  name: string;
  timeZone?: string;
}

export interface Division {
  key: string;
  name: string;
  places: Place[];
}

const collator = new Intl.Collator("en");

/** Puts names that are looked up in a long list into the order of the alphabet. */
export function byName<T extends { name: string }>(items: T[]): T[] {
  return items.sort((one, other) => collator.compare(one.name, other.name));
}

/** "Saint-Jérôme" becomes "saint-jerome". */
export function plainKey(name: string): string {
  return name
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");
}
