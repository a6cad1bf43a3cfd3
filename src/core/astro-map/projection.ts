/** The map is a flat plate, 1000 wide and 500 high, with Greenwich and the equator in its middle. */
import type { MapPoint } from "../../contract/astro-map.ts";
import { normalize360, signedDifference } from "../angles.ts";
import { clamp } from "../clamp.ts";

const MAP_WIDTH = 1000;
const MAP_HEIGHT = 500;

export function mapLongitude(longitude: number): number {
  return ((signedDifference(longitude, 0) + 180) / 360) * MAP_WIDTH;
}

export function mapLatitude(latitude: number): number {
  return ((90 - clamp(latitude, -90, 90)) / 180) * MAP_HEIGHT;
}

export function mapPoint(latitude: number, longitude: number): MapPoint {
  return { latitude, longitude: normalize360(longitude), x: mapLongitude(longitude), y: mapLatitude(latitude) };
}

/** A line through points, taken up anew where it leaves the map at one side and comes in at the other. */
export function mapPath(points: readonly MapPoint[]): string {
  const parts: MapPoint[][] = [];
  for (const point of points) {
    const part = parts.at(-1);
    if (part && Math.abs(point.x - part.at(-1)!.x) <= MAP_WIDTH / 2) part.push(point);
    else parts.push([point]);
  }
  return parts
    .filter((part) => part.length > 1)
    .map((part) => `M${part.map(({ x, y }) => `${x.toFixed(2)},${y.toFixed(2)}`).join(" L")}`)
    .join(" ");
}
