/*
 * Checks the sky calculations against almanac moments, small worked tables and their own
 * consistency. Sunrise and sunset bound the planetary hours; the hour's ruler, the planets' states
 * and the aspects in force then feed the score that picks the planet of the day. readSky works
 * through a reading in steps, and skySnapshot turns its result into plain data. One natal chart,
 * cast once below, serves the personal cases, which copy it before altering anything.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { PlanetKey, ProfileRecord } from "../../src/contract/chart.ts";
import type { AspectEvent, MotionLabel } from "../../src/contract/sky.ts";
import { eclipticLongitude } from "../../src/core/astronomy.ts";
import { calculateChart } from "../../src/core/chart/cast.ts";
import { scanAspectEvents } from "../../src/core/sky/aspect-scan.ts";
import { bestPlanetForDay } from "../../src/core/sky/best-planet.ts";
import { formatZoned, offsetLabel } from "../../src/core/sky/civil-day.ts";
import { formatCountdown } from "../../src/core/sky/countdown.ts";
import { moonPhase, phaseName } from "../../src/core/sky/moon.ts";
import { natalIntegrityIssue } from "../../src/core/sky/natal-targets.ts";
import { planetaryHours } from "../../src/core/sky/planetary-hours.ts";
import { motionState, zodiacPoint } from "../../src/core/sky/points.ts";
import { readSky } from "../../src/core/sky/reading.ts";
import { dayRiseSet } from "../../src/core/sky/rise-set.ts";
import { skySnapshot } from "../../src/core/sky/snapshot.ts";
import { beijing, fairbanks } from "./kit.ts";

/**
 * This far north the Sun stays up throughout 21 June, the date both uses ask about, so there is no
 * sunset to divide the day by.
 */
const tromso = { latitude: 69.65, longitude: 18.96, timezoneOffsetMinutes: 120 };

const minutesApart = (a: Date, b: string) => Math.abs(Number(a) - Date.parse(b)) / 60_000;

const person = {
  id: "p1",
  user: { name: "林" },
  chart: calculateChart(new Date("1990-05-17T03:20Z"), beijing),
} as ProfileRecord;

test("the Moon's phase and the day's risings agree with published tables", () => {
  // Full Moon and first quarter of the almanac; rise and set of the Beijing almanac for 21 June 2026.
  const full = moonPhase(new Date("2026-05-31T08:45Z"));
  // The Moon gains about half a degree an hour on the Sun, so 0.05 degrees allows some six minutes
  // of error.
  assert.ok(Math.abs(full.angle - 180) < 0.05 && full.fraction > 0.9999 && full.name === "满月", String(full.angle));
  const quarter = moonPhase(new Date("2026-06-21T21:55Z"));
  assert.ok(Math.abs(quarter.angle - 90) < 0.05 && quarter.waxing && quarter.name === "上弦月", String(quarter.angle));
  // A border belongs to the phase that starts there: 22.5 is already the crescent and 337.5
  // already the new moon, whose span runs through 0.
  const borders: [number, string][] = [
    [22.4999, "新月"],
    [22.5, "娥眉月"],
    [337.5, "新月"],
    [337.4, "残月"],
  ];
  for (const [angle, name] of borders) assert.equal(phaseName(angle), name, String(angle));

  const sun = dayRiseSet("sun", new Date("2026-06-21T04:00Z"), beijing);
  assert.ok(minutesApart(sun.rise!, "2026-06-21T04:46+08:00") < 2, String(sun.rise));
  assert.ok(minutesApart(sun.set!, "2026-06-21T19:46+08:00") < 2, String(sun.set));
  // Once in each month a civil day passes without a moonset.
  const days = Array.from({ length: 30 }, (_, day) => dayRiseSet("moon", Date.UTC(2026, 5, 1 + day, 4), beijing));
  // The Moon sets roughly fifty minutes later from day to day, so its setting at some point slips
  // over midnight and skips a date.
  assert.equal(days.filter((day) => !day.set).length, 1);
});

test("the planetary hour follows the Sun over the place, also where it sets after midnight", () => {
  // On 21 June Beijing has 15 hours of daylight, so a day hour lasts 75 minutes and the sixth
  // starts at 04:46 + 5 × 75 minutes = 11:01. The night's 9 hours give 45 minutes each, and hour
  // 22, the tenth of the night, starts at 19:46 + 9 × 45 minutes = 02:31. Rulers repeat after
  // seven, so hour 22 has the ruler of hour 1.
  const rows: [string, typeof fairbanks, string][] = [
    ["2026-06-21T12:00+08:00", beijing, "6 jupiter 11:01–12:16"],
    ["2026-06-22T03:00+08:00", beijing, "22 sun 02:31–03:16"], // Monday's small hours belong to Sunday
    ["2026-06-21T13:00-08:00", fairbanks, "6 jupiter 12:03–13:52"],
    ["2026-06-21T00:30-08:00", fairbanks, "12 venus 22:58–00:47"], // still Saturday's daylight
    ["2026-06-21T01:00-08:00", fairbanks, "14 moon 00:58–01:09"],
  ];
  for (const [at, place, expected] of rows) {
    const hour = planetaryHours(new Date(at), place)!;
    const [start, end] = [hour.start, hour.end].map((date) => formatZoned(date, place.timezoneOffsetMinutes, false));
    assert.equal(`${hour.number} ${hour.ruler} ${start}–${end}`, expected, at);
  }
  assert.equal(planetaryHours(new Date("2026-06-21T12:00+02:00"), tromso), null);
});

test("each hour begins where the last one ended and its ruler follows in order, at every season", () => {
  for (const place of [beijing, fairbanks]) {
    // In Fairbanks sunsets move past midnight at the end of May and back in the middle of July.
    for (const day of [Date.UTC(2026, 4, 28), Date.UTC(2026, 6, 13), Date.UTC(2026, 11, 20)]) {
      let hour = planetaryHours(day, place)!;
      // Six days of 24 hours are walked from each start, which takes the chain over several
      // sunrises and sunsets.
      for (let step = 0; step < 24 * 6; step += 1) {
        // One second past the end lands inside the next hour, whatever the rounding at the border.
        const next = planetaryHours(Number(hour.end) + 1000, place)!;
        const what = `${hour.end.toISOString()} at ${place.latitude}`;
        assert.ok(Math.abs(Number(next.start) - Number(hour.end)) < 1000, what);
        // After hour 24 the number returns to 1 while the rulers run on without a break.
        assert.deepEqual([next.ruler, next.number], [hour.nextRuler, (hour.number % 24) + 1], what);
        hour = next;
      }
    }
  }
});

test("exact aspects are found at their published moments", () => {
  // Great conjunction of 2020, new moon of the eclipse of August 2026.
  const rows: [string, string, string][] = [
    ["2020-12-21T12:00Z", "jupiter saturn 合相", "2020-12-21T18:20Z"],
    ["2026-08-12T15:00Z", "sun moon 合相", "2026-08-12T17:37Z"],
  ];
  for (const [now, expected, exact] of rows) {
    // Without a person the events lie between two moving planets, and the threshold is 3 degrees.
    const [event] = scanAspectEvents(null, new Date(now), false);
    assert.equal(`${event.first} ${event.second} ${event.aspect.name}`, expected);
    // Jupiter gains only about a tenth of a degree a day on Saturn, so ten minutes demands
    // positions good to less than a thousandth of a degree.
    assert.ok(minutesApart(event.exact, exact) < 10, event.exact.toISOString());
    assert.deepEqual([event.active, event.phase, event.threshold], [true, "入相", 3]);
  }
});

test("the scan lists what is in force before what comes, within its window of influence", () => {
  const now = Date.parse("2026-12-25T12:00Z");
  const events = scanAspectEvents(person, now, true);
  assert.equal(events.length, 4);
  for (const { first, natalLongitude, windowStart, windowEnd, exact, aspect, orbAt } of events) {
    // Adding 540 before the remainder keeps the number positive and folds the difference into −180
    // to 180: a planet at 10 and a natal point at 350 give −340 + 540 = 200, then 20 degrees.
    const separation = Math.abs(((eclipticLongitude(first, exact) - natalLongitude! + 540) % 360) - 180);
    assert.ok(Math.abs(separation - aspect.angle) < 0.001);
    // The window opens and closes where the orb to the natal point is exactly 2 degrees.
    for (const edge of [windowStart, windowEnd]) assert.ok(Math.abs(orbAt(Number(edge)) - 2) < 0.001);
  }
  // Active events are keyed by their distance from now, coming ones by their full timestamp. A
  // timestamp is far larger than such a distance, so one ascending list proves both the order of
  // the groups and the order within each.
  const order = events.map(({ active, exact }) => (active ? Math.abs(Number(exact) - now) : Number(exact)));
  assert.deepEqual(
    order,
    [...order].sort((a, b) => a - b),
  );
});

test("planets are shown without rounding into the next sign", () => {
  // Minutes are cut off, not rounded: 3.456 degrees into the sign gives 27.36 and shows 27, and
  // 359.99999 stays at 29°59′ instead of reaching a thirtieth degree. Negative longitudes wrap, so
  // −10 is read as 350.
  const rows: [number, string][] = [
    [123.456, "狮子座 03°27′"],
    [359.99999, "双鱼座 29°59′"],
    [-10, "双鱼座 20°00′"],
  ];
  for (const [longitude, label] of rows) assert.equal(zodiacPoint(longitude).label, label);
  // Mercury turned back on 5 August 2024 and forward again on the 28th.
  const motions: [string, MotionLabel][] = [
    ["2024-08-05T05:00Z", "接近留"],
    ["2024-08-15T00:00Z", "逆行"],
    ["2024-09-05T00:00Z", "顺行"],
  ];
  for (const [at, label] of motions) assert.equal(motionState("mercury", new Date(at)).label, label, at);
});

test("the best planet of the day has the most reasons on its side", () => {
  const state = (key: PlanetKey, longitude: number, label: MotionLabel = "顺行") => ({
    key,
    point: zodiacPoint(longitude),
    motion: { label, speed: 1 },
  });
  const event = { first: "jupiter", second: "saturn", aspect: { angle: 180, name: "对冲" }, active: true };
  const states = [
    state("sun", 75),
    state("moon", 75),
    state("mercury", 155),
    state("venus", 75, "逆行"),
    state("mars", 75, "接近留"),
    state("jupiter", 95),
    state("saturn", 335),
  ];
  const sunday = Date.UTC(2026, 5, 21, 4);
  // Scores start from 50: Jupiter gets 50 + 12 + 4 − 4 = 62. The Moon stays at 50 although its
  // motion is direct, so that bonus is not given to it.
  const result = bestPlanetForDay(states, [event as AspectEvent], null, sunday, 480);
  assert.deepEqual(
    result.ranked.map(({ key, score }) => `${key} ${score}`),
    ["mercury 70", "jupiter 62", "sun 58", "moon 50", "saturn 50", "mars 46", "venus 44"],
  );
  assert.deepEqual([result.dayRuler, result.hourRuler], ["sun", null]);
  assert.deepEqual(result.ranked[1].reasons, ["擢升 +12", "顺行 +4", "对冲土星 -4"]);

  const hour = planetaryHours(sunday, beijing);
  // With no opposition and the current hour on its side, Jupiter reaches 50 + 12 + 4 + 10 = 76 and
  // passes Mercury's 70.
  const withHour = bestPlanetForDay(states, [], hour, sunday, 480);
  assert.deepEqual(withHour.best.reasons, ["擢升 +12", "顺行 +4", "当前行星时主星 +10"]);
});

test("moments, offsets and countdowns are written for the reader", () => {
  assert.equal(formatZoned(new Date("2026-01-01T16:30Z"), 480), "1月2日 00:30");
  assert.equal(formatZoned(new Date("2026-01-01T16:30Z"), 480, false), "00:30");
  for (const nothing of [null, undefined, new Date(Number.NaN)]) assert.equal(formatZoned(nothing, 480), "—");
  // −210 tests the sign: rounding down before splitting off the minutes would give −4 hours
  // instead of −3:30.
  assert.deepEqual([480, -180, 0, 330, -210].map(offsetLabel), ["UTC+8", "UTC-3", "UTC+0", "UTC+5:30", "UTC-3:30"]);
  // Minutes are rounded first, so 89.6 becomes 90. From one day upwards the minutes are left out:
  // 51 hours 10 minutes reads 2 days 3 hours. The exact moment itself still counts as ahead.
  const countdowns: [number, string][] = [
    [89.6, "距精确 1小时30分"],
    [-(51 * 60 + 10), "精确后 2天3小时"],
    [0, "距精确 0分钟"],
    [24 * 60, "距精确 1天0小时"],
  ];
  for (const [minutes, text] of countdowns) assert.equal(formatCountdown(minutes * 60_000, 0), text);
});

test("a snapshot is plain data, complete also under a Sun that never sets", () => {
  const steps = readSky(person, { ...beijing, ...tromso }, new Date("2026-06-21T10:00Z"));
  let step = steps.next();
  // The reading is the generator's return value, which a for...of loop would discard, so the steps
  // are drawn by hand.
  while (!step.done) step = steps.next();
  const snapshot = skySnapshot(step.value);
  // The strict comparison fails if a Date, an undefined field or NaN is left in the snapshot,
  // because JSON would change or drop it.
  assert.deepEqual(JSON.parse(JSON.stringify(snapshot)), snapshot);
  assert.deepEqual([snapshot.planetaryHour, snapshot.lunarMansion, snapshot.sun.rise], [null, null, null]);
  assert.deepEqual([snapshot.planetStates.length, snapshot.personalAspects.length], [7, 4]);
  assert.equal(snapshot.capturedAt, "2026-06-21T10:00:00.000Z");
});

test("an incomplete chart or place is refused by name", () => {
  const chart = { ...person.chart, planets: { ...person.chart.planets, mars: undefined } };
  // An empty string means that nothing is wrong.
  assert.equal(natalIntegrityIssue(person, beijing), "");
  assert.equal(natalIntegrityIssue({ ...person, chart } as never, beijing), "本命太阳、月亮、上升或七曜数据不完整");
  // NaN has the type number, so checking the type alone would let this latitude through.
  assert.equal(natalIntegrityIssue(person, { ...beijing, latitude: Number.NaN }), "观测地点坐标或时区不完整");
});
