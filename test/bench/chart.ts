/*
 * Measures the mean cost of casting a chart with its guardian name, and the total cost of 20,000
 * bare planet longitudes. Both go through one synchronous stopwatch and come back as labelled
 * strings.
 */
import { PLANET_KEYS } from "../../content/chart/planets.ts";
import { calculateChart } from "../../src/core/chart/cast.ts";
import { planetLongitude } from "../../src/core/chart/points.ts";
import { calculateGuardianAngel } from "../../src/core/guardian/name.ts";
import { beijing } from "../core/kit.ts";

const BIRTH = Date.UTC(1990, 4, 17, 3, 20);
const HOUR_MS = 3_600_000;

export async function run(): Promise<Record<string, string>> {
  const charts = 200;
  // 97 hours are four days and one hour, so successive births differ in date and in hour of day.
  const cast = (index: number) =>
    calculateGuardianAngel(calculateChart(new Date(BIRTH + index * 97 * HOUR_MS), beijing), "", () => 0);
  // Twenty untimed casts keep first-call costs out of the mean.
  for (let index = 0; index < 20; index += 1) cast(index);
  const perChart = timed(() => Array.from({ length: charts }, (_, index) => cast(index))) / charts;
  const longitudes = timed(() => {
    for (let index = 0; index < 20_000; index += 1) {
      planetLongitude(PLANET_KEYS[index % PLANET_KEYS.length], BIRTH + index * HOUR_MS);
    }
  });
  return {
    "one chart with its guardian name": `${perChart.toFixed(2)} ms`,
    "20,000 longitudes": `${Math.round(longitudes)} ms`,
  };
}

function timed(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}
