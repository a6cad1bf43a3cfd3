/*
 * Checks the calendar's daily figures: the angel of a day and the time it changes, a passing
 * planet's dignity, the strength of the day's ruler and the list of transits. Natal points are
 * mostly placed relative to a transiting planet's computed longitude, so the aspect angles are
 * known in advance and don't depend on where that planet stands. Expected times come from the
 * almanac, shifted to the offset of the place.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { PlanetKey, ProfileRecord } from "../../src/contract/chart.ts";
import { calculateDayEnergy, transitDignity } from "../../src/core/calendar/day-energy.ts";
import { addZonedDays, calendarDayData, formatZodiacFiveDegrees } from "../../src/core/calendar/days.ts";
import { transitAspects } from "../../src/core/calendar/transits.ts";
import { calculateChart } from "../../src/core/chart/cast.ts";
import { planetLongitude, pointFromLongitude } from "../../src/core/chart/points.ts";

const hangzhou = { id: "3301", label: "杭州市", latitude: 30.27, longitude: 120.15, timezoneOffsetMinutes: 480 };
const person = { chart: calculateChart(new Date("2000-01-23T20:40Z"), hangzhou) } as ProfileRecord;

test("the angel changes when the Sun crosses its border, at the place's own clock", () => {
  // Equinox and solstice of the almanac: 23 September 00:05 and 21 December 20:50 UTC.
  const days: [month: number, day: number, offset: number, range: string, change: string][] = [
    [9, 22, -300, "处女座 25°–30°", "换值约 19:05：Menadel → Aniel"],
    [9, 23, -300, "天秤座 0°–5°", ""],
    [12, 22, 480, "摩羯座 0°–5°", "换值约 04:50：Nithael → Mebahiah"],
  ];
  // 00:05 UTC at -300 minutes is 19:05 on the day before, and 20:50 UTC at +480 is 04:50 on the
  // day after. A day with an evening change shows the old angel, one with an early change the new
  // one, so its angel is read at an hour in between.
  for (const [month, day, offset, range, change] of days) {
    const { energy, switchText } = calendarDayData(person, { year: 2026, month, day }, offset);
    assert.deepEqual([formatZodiacFiveDegrees(energy.angel), switchText], [range, change]);
  }
  // Adding a day carries over both month and year.
  assert.deepEqual(addZonedDays({ year: 2026, month: 12, day: 31 }, 1), { year: 2027, month: 1, day: 1 });
});

test("a planet's dignity in passing", () => {
  const cases: [PlanetKey, signIndex: number, speed: number, adjustment: number, label: string][] = [
    ["mercury", 5, 1, 12, "擢升 · 顺行"],
    ["mercury", 5, -1, 10, "擢升 · 逆行"],
    ["mercury", 11, 1, -11, "落陷 · 顺行"],
    ["sun", 4, 1, 7, "入庙"],
    ["mars", 2, -0.1, -2, "常态 · 逆行"],
  ];
  // Retrograde motion takes 2 points: Mercury falls from 12 to 10, Mars in an ordinary sign gets
  // -2. Mercury both rules and is exalted in Virgo, yet one dignity is named. The Sun's label has
  // no word for motion.
  for (const [key, signIndex, speed, adjustment, label] of cases) {
    assert.deepEqual(transitDignity(key, { signIndex, speed }), { adjustment, label });
  }
});

test("the day's ruler speaks through its aspects to the chart", () => {
  const date = new Date("2026-07-25T04:00Z");
  // The Sun in the first decan of Leo, which is Saturn's.
  const energy = (...natal: number[]) => {
    const saturn = planetLongitude("saturn", date);
    // The angles are given in the order Sun, Moon, ascendant, fortune, counted from transiting
    // Saturn.
    const [sun, moon, ascendant, fortune] = natal.map((angle) => pointFromLongitude(saturn + angle));
    const chart = { sun, moon, ascendant, fortune } as unknown as ProfileRecord["chart"];
    return calculateDayEnergy({ chart }, date, { longitude: 122 }, { longitude: 302 });
  };
  const none = energy(20, 40, 200, 0);
  assert.equal(none.ruler.key, "saturn");
  const cases: [natal: number[], difference: number, note: string][] = [
    [[20, 40, 200, 0], 0, "本命辅助：未见容许度 4° 内主相位"],
    [[60, 90, 20, 40], 0, "本命辅助：和谐 1 / 紧张 1"],
    [[90, 180, -90, 20], -6, "本命辅助：和谐 0 / 紧张 3"],
    [[63.9, 20, 40, 64.1], 3, "本命辅助：和谐 1 / 紧张 0"],
  ];
  // Subtracting the day without aspects leaves their share alone. One harmonious aspect adds 3 and
  // one of each kind cancels out, so a tense one takes 3; three of them take 6, not 9. At 63.9 a
  // sextile is 3.9 off and counts, at 64.1 it is 4.1 off and doesn't.
  for (const [natal, difference, note] of cases) {
    const day = energy(...natal);
    assert.deepEqual([day.strength - none.strength, day.aspectNote], [difference, note]);
  }
});

test("transits are listed closest first", () => {
  const date = new Date("2026-07-25T04:00Z");
  const sun = planetLongitude("sun", date);
  const chart = {
    sun: pointFromLongitude(sun + 17),
    moon: pointFromLongitude(sun + 93.9),
    ascendant: pointFromLongitude(sun + 120.5),
    fortune: pointFromLongitude(sun + 44),
  };
  const { aspects, transits } = transitAspects(chart, date);
  // The trine is 0.5° off and precedes the square at 3.9° although the Moon comes first in the
  // chart. 17° and 44° make no aspect.
  assert.deepEqual(
    aspects.filter(({ transit }) => transit === "sun").map(({ natal, name }) => `${natal} ${name}`),
    ["ascendant 三分相", "moon 四分相"],
  );
  // Both sides are fresh arrays from map, so sorting one can't reorder the list under test.
  assert.deepEqual(
    aspects.map(({ orb }) => orb),
    aspects.map(({ orb }) => orb).sort((a, b) => a - b),
  );
  assert.ok(Math.abs(transits.sun.speed - 0.955) < 0.01, "degrees a day, in July");
});
