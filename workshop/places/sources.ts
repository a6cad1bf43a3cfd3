import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const packages = fileURLToPath(new URL("./node_modules/", import.meta.url));

/** The address of a file inside one of the source packages. */
export function sourcePath(path: string): string {
  return packages + path;
}

export function readSource<T>(path: string): T {
  return JSON.parse(readFileSync(sourcePath(path), "utf8")) as T;
}

/** At most five decimals: about a metre. */
export function round5(degrees: number): number {
  return Math.round(degrees * 1e5) / 1e5;
}

export interface Point {
  latitude: number;
  longitude: number;
}

/** Reads "name:latitude,longitude" pairs, the form in which points were collected by hand. */
export function readPoints(text: string): Map<string, Point> {
  return new Map(
    text
      .trim()
      .split(/\s+/)
      .map((entry) => {
        const [key, latitude, longitude] = entry.split(/[:,]/);
        return [key!, { latitude: Number(latitude), longitude: Number(longitude) }];
      }),
  );
}

export function groupBy<T>(items: Iterable<T>, keyOf: (item: T) => string): Map<string, T[]> {
  const groups = new Map<string, T[]>();
  for (const item of items) {
    const group = groups.get(keyOf(item));
    if (group) group.push(item);
    else groups.set(keyOf(item), [item]);
  }
  return groups;
}
