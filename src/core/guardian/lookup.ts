/** The genius letter that a point of the chart falls on. */
import { SIGN_NAMES } from "../../../content/chart/zodiac.ts";
import { GENIUS_LETTERS } from "../../../content/guardian/letters.ts";
import type { ChartPoint, GuardianDegreeLookup, GuardianLetter } from "../../contract/chart.ts";
import { mod, normalize360 } from "../angles.ts";

/** Counts whole degrees of the exact longitude: 29°59.8′ of Aries is still the thirtieth degree of Aries. */
export function lookupGuardianPoint(
  point: Pick<ChartPoint, "longitude"> | null | undefined,
  label: string,
): GuardianDegreeLookup {
  if (!point || !Number.isFinite(point.longitude)) throw new Error(`${label}缺少有效黄经`);
  const longitude = normalize360(point.longitude);
  const circleIndex = Math.min(359, Math.floor(longitude));
  const signIndex = Math.floor(circleIndex / 30);
  const degree = circleIndex % 30;
  return {
    key: `${SIGN_NAMES[signIndex]}${degree}°`,
    longitude,
    circleDegrees: circleIndex + 1,
    signIndex,
    sign: SIGN_NAMES[signIndex],
    degree,
    genius: letterAt(circleIndex),
    demon: letterAt(3 - circleIndex),
  };
}

function letterAt(index: number): GuardianLetter {
  const { code, name, glyph, value } = GENIUS_LETTERS[mod(index, GENIUS_LETTERS.length)];
  return { code, name, glyph, value };
}
