import { ZODIAC } from "../../../../content/chart/zodiac.ts";
import type { PublicPoint } from "../../../contract/engine.ts";

/** Where a point of the chart stands; older records know a part of it only. */
export function pointText(point?: Partial<PublicPoint> | null): string {
  if (!point) return "—";
  const { sign, signIndex, degree, minute } = point;
  const name = sign || ZODIAC[signIndex ?? -1];
  const place = `${degree ?? ""}${minute === undefined ? "" : `°${minute}′`}`;
  return name ? `${name} ${place}` : place;
}
