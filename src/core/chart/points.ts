import { ZODIAC } from "../../../content/chart/zodiac.ts";
import type { BodyKey, ChartPoint, MovingPoint } from "../../contract/chart.ts";
import { mod, normalize180, normalize360 } from "../angles.ts";
import { eclipticLongitude } from "../astronomy.ts";

const HOUR_MS = 3_600_000;

/** A longitude with its sign, degree and minute, rounded to the nearest minute and carried over. */
export function pointFromLongitude(degrees: number): ChartPoint {
  const longitude = normalize360(degrees);
  let signIndex = Math.floor(longitude / 30);
  const withinSign = longitude - signIndex * 30;
  let degree = Math.floor(withinSign);
  let minute = Math.round((withinSign - degree) * 60);
  if (minute === 60) {
    minute = 0;
    degree += 1;
  }
  if (degree === 30) {
    degree = 0;
    signIndex = mod(signIndex + 1, 12);
  }
  return { longitude, signIndex, degree, minute };
}

export function planetLongitude(key: BodyKey, instant: Date | number): number {
  return eclipticLongitude(key, instant);
}

/** A body's place with its daily motion, measured over the hour that follows. */
export function planetPoint(key: BodyKey, instant: Date | number): MovingPoint {
  const now = eclipticLongitude(key, instant);
  const later = eclipticLongitude(key, Number(instant) + HOUR_MS);
  return { ...pointFromLongitude(now), speed: normalize180(later - now) * 24 };
}

/** 白羊座 5°07′, or a dash where there is no point. */
export function formatPoint(point: ChartPoint | null | undefined): string {
  if (!point) return "—";
  return `${ZODIAC[point.signIndex]} ${point.degree}°${String(point.minute).padStart(2, "0")}′`;
}
