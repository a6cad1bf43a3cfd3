/** The day's figure: the noon sky and the person's own chart, read as odd and even sectors of five degrees. */
import { ZODIAC } from "../../../content/chart/zodiac.ts";
import { FIGURES } from "../../../content/fortune/figures.ts";
import type { ProfileRecord } from "../../contract/chart.ts";
import type { FigureChoice, LocalDay, NoonSky } from "../../contract/fortune.ts";
import type { PlanetaryHour } from "../../contract/sky.ts";
import { eclipticLongitude } from "../astronomy.ts";
import { localWeekday } from "../sky/civil-day.ts";
import { zonedParts } from "../time/calendar.ts";
import { chartLongitude } from "./natal.ts";

const SECTOR = 5;
const MINUTE_MS = 60_000;
const UNKNOWN = "天文引擎无可用结果";

export function localDay(instant: Date | number, offsetMinutes: number): LocalDay {
  const { year, month, day } = zonedParts(instant, offsetMinutes);
  return { year, month, day, weekday: localWeekday(instant, offsetMinutes) };
}

/**
 * Noon is first written as if it were UTC, then moved by the offset: at +480 minutes it becomes
 * 04:00 UTC. `Date.UTC` counts months from 0, hence the subtraction.
 */
function localNoon({ year, month, day }: LocalDay, offsetMinutes: number): Date {
  return new Date(Date.UTC(year, month - 1, day, 12) - offsetMinutes * MINUTE_MS);
}

/**
 * Gives a complete sky or throws; one longitude that is not finite is enough to fail.
 */
export function stableSky(parts: LocalDay, offsetMinutes: number): NoonSky {
  const reference = localNoon(parts, offsetMinutes);
  try {
    const [sun, moon, jupiter] = (["sun", "moon", "jupiter"] as const).map((key) => eclipticLongitude(key, reference));
    if (![sun, moon, jupiter].every(Number.isFinite)) throw new Error(UNKNOWN);
    // Each sign spans 30°, so a Moon at 95.2° takes index 3.
    return { reference, sun, moon, jupiter, moonSign: ZODIAC[Math.floor(moon / 30)] };
  } catch (fault) {
    // A plain `Error` keeps its message, while a `TypeError` or other named kind shows the general
    // text. The original stays attached as the cause.
    const cause = (fault as Error).name === "Error" ? (fault as Error).message : UNKNOWN;
    throw new Error(`无法计算当地正午天象：${cause}`, { cause: fault });
  }
}

/** The first argument, the sky of the moment, has no say: the figure must last the whole day. */
export function astronomicalFigure(
  _snapshot: unknown,
  hour: Pick<PlanetaryHour, "number"> | null | undefined,
  { record, sky }: { record: ProfileRecord; sky: NoonSky },
): FigureChoice {
  const { sun, moon, jupiter } = sky;
  const natal = ["sun", "moon", "ascendant"].reduce((sum, key) => sum + chartLongitude(record, key), 0) / 3;
  // Each hour number moves the last value by one sector and so flips its parity; without an hour,
  // number 1 is used. The sum may pass 360°, which does no harm to the parity, as a full circle
  // holds 72 sectors, an even number.
  const values = [sun, moon, jupiter, natal + SECTOR * (hour?.number ?? 1)];
  // Odd sectors write 1 and even ones 2: 17° lies in sector 3 and gives 1, 12° in sector 2 and
  // gives 2.
  const pattern = values.map((value) => (Math.floor(value / SECTOR) % 2 ? "1" : "2")).join("");
  return { figure: FIGURES.find((figure) => figure.pattern === pattern) ?? FIGURES[0], values };
}
