/*
 * Reads the sky of one chart for 52 successive weeks and times each whole reading as well as its
 * single steps. A reading is an iterator that works in pieces, so its longest piece shows how long
 * the thread is held without a break. Twenty aspect scans are timed apart and averaged.
 */
import type { ProfileRecord } from "../../src/contract/chart.ts";
import { calculateChart } from "../../src/core/chart/cast.ts";
import { calculateMansion } from "../../src/core/mansions/election.ts";
import { scanAspectEvents } from "../../src/core/sky/aspect-scan.ts";
import { readSky } from "../../src/core/sky/reading.ts";
import { beijing } from "../core/kit.ts";

const DAY_MS = 86_400_000;
const START = Date.UTC(2026, 0, 1);
const person = { chart: calculateChart(new Date("1990-05-17T03:20Z"), beijing) } as ProfileRecord;

export async function run(): Promise<Record<string, string>> {
  const skies: number[] = [];
  let longestStep = 0;
  for (let week = 0; week < 52; week += 1) {
    const start = performance.now();
    const steps = readSky(person, beijing, new Date(START + week * 7 * DAY_MS), calculateMansion);
    // The last call, which reports done, is timed too, since work after the final pause also holds
    // the thread.
    for (let done: boolean | undefined = false; !done; ) {
      const stepStart = performance.now();
      done = steps.next().done;
      longestStep = Math.max(longestStep, performance.now() - stepStart);
    }
    skies.push(performance.now() - start);
  }
  const scanStart = performance.now();
  for (let week = 0; week < 20; week += 1) scanAspectEvents(person, START + week * 7 * DAY_MS, true);
  const scan = (performance.now() - scanStart) / 20;
  // The first sky stands alone and also takes part in the maximum.
  return {
    "a whole sky, the first one": `${skies[0].toFixed(0)} ms`,
    "a whole sky, the slowest of a year's weeks": `${Math.max(...skies).toFixed(0)} ms`,
    "its longest step without a pause": `${longestStep.toFixed(1)} ms`,
    "one aspect scan": `${scan.toFixed(0)} ms`,
  };
}
