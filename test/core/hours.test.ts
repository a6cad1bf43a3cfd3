/*
 * Checks how sunrise and sunset are divided into 24 unequal hours, each with a ruler, and how the
 * right day is found for a given moment. The first test builds days by hand, so lengths and rulers
 * can be worked out on paper. The second uses real places and compares the schedule with
 * `planetaryHours`, which must agree on the ruler.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { HourAngelRow } from "../../src/contract/hours.ts";
import type { PlanetaryHour } from "../../src/contract/sky.ts";
import { buildSchedule, scheduleAround } from "../../src/core/hours/schedule.ts";
import { planetaryHours } from "../../src/core/sky/planetary-hours.ts";
import { beijing, fairbanks } from "./kit.ts";

const MINUTE_MS = 60_000;

/**
 * Just the two times are filled in, hence the cast. A schedule that read another field of the hour
 * would find it undefined here.
 */
const sunDay = (sunrise: string, sunset: string) =>
  ({ sunrise: new Date(sunrise), sunset: new Date(sunset) }) as PlanetaryHour;
/**
 * Picks the first two hours, the last of the day and the first of the night, where the sequence
 * must run on across sunset.
 */
const rulers = (rows: HourAngelRow[]) => [0, 1, 11, 12].map((index) => rows[index].ruler);

test("the 24 hours share day and night and are ruled from the sunrise's weekday at the place", () => {
  const sunday = sunDay("2026-06-21T05:00+08:00", "2026-06-21T19:00+08:00");
  const monday = sunDay("2026-06-22T05:00+08:00", "2026-06-22T19:00+08:00");
  const rows = buildSchedule(sunday, monday, beijing);
  // The rulers repeat after seven hours. From the Sun, index 11 is the fifth in the row, Saturn,
  // and index 12 the sixth, Jupiter.
  assert.deepEqual(rulers(rows), ["sun", "venus", "saturn", "jupiter"]);
  assert.deepEqual(rulers(buildSchedule(monday, null, beijing)).slice(0, 1), ["moon"]);
  // Fourteen hours of daylight are 840 minutes, or 70 for each of twelve. The ten hours of night
  // leave 50.
  const lengths = rows.map(({ start, end }) => (Number(end) - Number(start)) / MINUTE_MS);
  assert.deepEqual(new Set(lengths.slice(0, 12)), new Set([70]));
  assert.deepEqual(new Set(lengths.slice(12)), new Set([50]));
  assert.deepEqual(buildSchedule(sunday, null, beijing), rows, "a night of unknown end closes the 24 hours");
  assert.deepEqual([rows[0].angel, rows[0].spirit, rows[23].angel], [["Yayn", "Yain"], ["Ornich"], ["Salam"]]);

  // Sunrise at 21:00 UTC on a Saturday is a Sunday's in Tokyo.
  const tokyo = sunDay("2026-06-20T21:00Z", "2026-06-21T10:00Z");
  assert.equal(buildSchedule(tokyo, null, { timezoneOffsetMinutes: 540 })[0].ruler, "sun");
  // The last of these has its sunset before its sunrise. Such a day gives an empty list, not hours
  // of negative length.
  for (const broken of [null, undefined, sunDay("2026-06-21T19:00Z", "2026-06-21T05:00Z")]) {
    assert.deepEqual(buildSchedule(broken, null, beijing), []);
  }
});

test("the schedule around a moment holds it, before sunrise too, and names the same ruler as the hour", () => {
  // 03:00 in Beijing still belongs to the night of the day before. In Fairbanks 00:30 is still
  // daytime, so a change of date mustn't be taken for a change of day.
  for (const [at, where, expected] of [
    ["2026-06-22T03:00+08:00", beijing, "夜 10"],
    ["2026-06-22T12:00+08:00", beijing, "昼 6"],
    ["2026-06-22T23:00+08:00", beijing, "夜 5"],
    ["2026-06-21T00:30-08:00", fairbanks, "昼 12"],
    ["2026-06-21T02:00-08:00", fairbanks, "夜 7"],
  ] as const) {
    const now = new Date(at);
    const hoursAt = (instant: Date) => planetaryHours(instant, where);
    // The start belongs to an hour and the end doesn't, so a moment on a border fits one row, not
    // two.
    const row = scheduleAround(now, where, hoursAt).find(({ start, end }) => start <= now && now < end)!;
    assert.equal(`${row.period} ${row.number}`, expected, at);
    assert.equal(row.ruler, hoursAt(now)!.ruler, at);
  }
});
