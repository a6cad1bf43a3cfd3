import { PLANET_KEYS } from "../../../content/chart/planets.ts";
import { ZODIAC } from "../../../content/chart/zodiac.ts";
import type { PlanetKey } from "../../contract/chart.ts";
import type { MotionState, PlanetState, SkyPoint } from "../../contract/sky.ts";
import { normalize180, normalize360 } from "../angles.ts";
import { eclipticLongitude } from "../astronomy.ts";

const SIX_HOURS_MS = 21_600_000;
/** Degrees per day below which a planet stands still for the eye. */
const STATION_SPEED = 0.05;

/** Degrees and minutes are cut: a planet stays in its sign until it has left it. */
export function zodiacPoint(value: number): SkyPoint {
  const longitude = normalize360(value);
  const signIndex = Math.floor(longitude / 30);
  const degree = longitude - signIndex * 30;
  const minute = Math.floor((longitude % 1) * 60);
  return { longitude, signIndex, degree, label: `${ZODIAC[signIndex]} ${twoDigits(degree)}°${twoDigits(minute)}′` };
}

/** How a planet moves, from six hours before to six hours after. Sun and Moon never turn back. */
export function motionState(key: PlanetKey, instant: Date | number): MotionState {
  const at = Number(instant);
  const speed = 2 * normalize180(eclipticLongitude(key, at + SIX_HOURS_MS) - eclipticLongitude(key, at - SIX_HOURS_MS));
  if (key === "sun" || key === "moon") return { label: "顺行", speed };
  if (Math.abs(speed) < STATION_SPEED) return { label: "接近留", speed };
  return { label: speed < 0 ? "逆行" : "顺行", speed };
}

/** The seven planets as they stand. */
export function planetStates(instant: Date | number): PlanetState[] {
  return PLANET_KEYS.map((key) => ({
    key,
    point: zodiacPoint(eclipticLongitude(key, instant)),
    motion: motionState(key, instant),
  }));
}

function twoDigits(value: number): string {
  return String(Math.floor(value)).padStart(2, "0");
}
