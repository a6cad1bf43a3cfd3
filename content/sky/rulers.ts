import type { PlanetKey } from "../../src/contract/chart.ts";

/** Who rules each day of the week, Sunday first. */
export const WEEKDAY_RULERS: readonly PlanetKey[] = ["sun", "moon", "mars", "mercury", "jupiter", "venus", "saturn"];

/** From the slowest planet to the swiftest: the order in which the hours pass from one to the next. */
export const CHALDEAN_ORDER: readonly PlanetKey[] = ["saturn", "jupiter", "mars", "sun", "venus", "mercury", "moon"];
