import type { PublicPoint } from "../../../contract/engine.ts";

/** The twelve signs by their index. */
export const ZODIAC_SIGNS = [
  "白羊座",
  "金牛座",
  "双子座",
  "巨蟹座",
  "狮子座",
  "处女座",
  "天秤座",
  "天蝎座",
  "射手座",
  "摩羯座",
  "水瓶座",
  "双鱼座",
] as const;

/** Where a point of the chart stands; older records know a part of it only. */
export function pointText(point?: Partial<PublicPoint> | null): string {
  if (!point) return "—";
  const { sign, signIndex, degree, minute } = point;
  const name = sign || ZODIAC_SIGNS[signIndex ?? -1];
  const place = `${degree ?? ""}${minute === undefined ? "" : `°${minute}′`}`;
  return name ? `${name} ${place}` : place;
}
