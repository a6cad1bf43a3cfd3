import type { ChartPoint } from "../../contract/chart.ts";
import { mod, normalize360 } from "../angles.ts";

type Longitude = Pick<ChartPoint, "longitude"> | null | undefined;

/** The whole-sign house of a point, 1–12, or null where either has no longitude. */
export function houseOf(point: Longitude, ascendant: Longitude): number | null {
  if (!Number.isFinite(point?.longitude) || !Number.isFinite(ascendant?.longitude)) return null;
  return mod(signAt(point!.longitude) - signAt(ascendant!.longitude), 12) + 1;
}

export function signAt(longitude: number): number {
  return Math.floor(normalize360(longitude) / 30);
}
