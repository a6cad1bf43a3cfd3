/*
 * Pins the calculations for the cycles of a life and the reading that joins them. Most tests are
 * tables with rows on either side of a border, their results joined into one string so that a
 * failing row shows everything at once. The target instant is fixed, so the outcome does not hang
 * on the day of the run. The test of the whole reading feeds real charts and real aspect scans
 * through readCycles and then checks the wording.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import * as Astronomy from "astronomy-engine";
import type { ProfileRecord } from "../../src/contract/chart.ts";
import { calculateChart } from "../../src/core/chart/cast.ts";
import { pointFromLongitude as at } from "../../src/core/chart/points.ts";
import { closestMajorAspect } from "../../src/core/cycles/aspects.ts";
import { firdariaAt, firdariaNarrative } from "../../src/core/cycles/firdaria.ts";
import { formatDateTime, formatDegrees } from "../../src/core/cycles/format.ts";
import { houseOf } from "../../src/core/cycles/houses.ts";
import { annualProfection, profectionNarrative } from "../../src/core/cycles/profection.ts";
import { secondaryProgression } from "../../src/core/cycles/progression.ts";
import type { CyclesAsked } from "../../src/core/cycles/reading/asked.ts";
import { readCycles } from "../../src/core/cycles/reading.ts";
import { coreRelocation } from "../../src/core/cycles/relocation.ts";
import { lunarReturn, searchLongitudeReturn, solarReturn } from "../../src/core/cycles/returns.ts";
import { cycleSummary } from "../../src/core/cycles/summary.ts";
import { cycleWindow } from "../../src/core/cycles/window.ts";
import { YEAR_MS } from "../../src/core/cycles/years.ts";
import { scanAspectEvents } from "../../src/core/sky/aspect-scan.ts";
import { beijing } from "./kit.ts";

const born = (birthDate: string, chart: object = {}) => ({ user: { birthDate }, chart }) as ProfileRecord;
/**
 * Cuts off the fraction of a second without rounding, so a millisecond before noon still shows as
 * 11:59:59.
 */
const iso = (date?: Date | null) => date?.toISOString().replace(/\.\d+Z/, "Z");
const target = new Date("2026-03-10T12:00Z");

test("each birthday hands the year to the next sign, also for those born on 29 February", () => {
  // 125° is 5° Leo and 350° is 20° Pisces. Counted in whole signs from Leo as 1, Pisces is 8, the
  // house named for the Moon below.
  const leo = { ascendant: at(125), planets: { moon: at(350) } };
  // The house is age mod 12 plus 1: 35 gives 11 + 1 = 12, and the twelfth sign from Leo is Cancer,
  // ruled by the Moon; 36 starts again at 1. A year includes its first instant but not its last,
  // and an instant before birth counts as age 0. A birthday on 29 February moves to the 28th in
  // ordinary years.
  const rows: [string, string, string][] = [
    ["1990-06-15", "2026-03-10T12:00Z", "35 12 巨蟹座 月亮 2025-06-15T12:00:00Z 2026-06-15T12:00:00Z"],
    ["1990-06-15", "2026-06-15T12:00Z", "36 1 狮子座 太阳 2026-06-15T12:00:00Z 2027-06-15T12:00:00Z"],
    ["1990-06-15", "2026-06-15T11:59:59.999Z", "35 12 巨蟹座 月亮 2025-06-15T12:00:00Z 2026-06-15T12:00:00Z"],
    ["1990-06-15", "1980-01-01T12:00Z", "0 1 狮子座 太阳 1979-06-15T12:00:00Z 1980-06-15T12:00:00Z"],
    ["2000-02-29", "2024-01-10T12:00Z", "23 12 巨蟹座 月亮 2023-02-28T12:00:00Z 2024-02-29T12:00:00Z"],
    ["2000-02-29", "2025-01-10T12:00Z", "24 1 狮子座 太阳 2024-02-29T12:00:00Z 2025-02-28T12:00:00Z leap"],
  ];
  for (const [birthDate, instant, expected] of rows) {
    const { age, house, sign, ruler, start, end, leapDayNote } = annualProfection(
      born(birthDate, leo),
      new Date(instant),
    );
    const found = [age, house, sign, ruler, iso(start), iso(end), ...(leapDayNote ? ["leap"] : [])].join(" ");
    assert.equal(found, expected, `${birthDate} at ${instant}`);
  }
  const person = born("1990-06-15", leo);
  assert.match(profectionNarrative(person, annualProfection(person, target)).evidence, /主星是月亮，它在本命盘第 8 宫/);
  // Whole signs count, not distance: 355° is only 7° before the ascendant, yet one sign back,
  // hence house 12.
  assert.equal(houseOf(at(355), at(2)), 12);
  assert.equal(houseOf(at(2), undefined), null);
});

test("the stages of life follow the birth by day or night, and begin anew after 75 years", () => {
  const day = born("1990-06-15", { utc: "1990-06-15T00:30:00.000Z", dayNight: "day" });
  // Years have one fixed length, YEAR_MS, so stages drift off the birthday: the Moon's begins 31
  // such years after birth, on 14 June and not on the 15th. Its nine years fall into seven equal
  // parts, and Mars has the fourth, 3 × 9 ÷ 7 ≈ 3.86 years in.
  const now = firdariaAt(day, target)!;
  assert.deepEqual(
    [now.major, iso(now.majorStart), iso(now.majorEnd), now.minor, iso(now.minorStart)],
    ["moon", "2021-06-14T12:41:48Z", "2030-06-14T17:00:43Z", "mars", "2025-04-23T07:41:20Z"],
  );
  assert.match(firdariaNarrative(now)!.summary, /更像“安顿生活”.*眼前先处理“主动突破”/);
  const birthMs = Date.parse("1990-06-15T00:30Z");
  // Age 100 is 25 years into the second round, whose Mercury stage began at 75 + 18 = 93. An
  // instant before birth is taken as birth. The node's stage is not divided, so major and minor
  // are the same there.
  const rows: [dayNight: string, years: number, expected: string][] = [
    ["day", -1, "1 sun sun 0"],
    ["day", 12, "1 venus mercury 10"],
    ["night", 20.5, "1 jupiter jupiter 20"],
    ["night", 22, "1 jupiter mars 20"],
    ["day", 72, "1 northNode northNode 70"],
    ["day", 75, "2 sun sun 75"],
    ["day", 100, "2 mercury jupiter 93"],
  ];
  for (const [dayNight, years, expected] of rows) {
    const person = born("1990-06-15", { ...day.chart, dayNight });
    const { cycleNumber, major, minor, segments } = firdariaAt(person, birthMs + years * YEAR_MS)!;
    const start = segments.find(({ active }) => active)!.startAge;
    assert.equal([cycleNumber, major, minor, start].join(" "), expected, `${dayNight} ${years}`);
  }
  // With neither a birth instant nor day or night there is nothing to count from.
  assert.equal(firdariaAt(born("1990-06-15"), target), null);
});

test("Sun and Moon come back to their longitudes", () => {
  const { chart } = born("1990-06-15", calculateChart(new Date("1990-06-15T00:30Z"), beijing));
  // In March the birthday is still to come, so the return in force is last year's; by July it is
  // this year's. Casting a chart for the found moment proves that the Sun stands there.
  for (const [instant, year] of [
    ["2024-03-01", 2023],
    ["2024-07-01", 2024],
  ] as const) {
    const found = solarReturn(Astronomy, chart.sun.longitude, "1990-06-15", new Date(instant))!;
    assert.equal(found.year, year);
    const { sun } = calculateChart(found.date, beijing);
    assert.ok(Math.abs(sun.longitude - chart.sun.longitude) < 0.0001, String(sun.longitude));
  }
  // The Moon needs about 27.3 days for a round, so the nearest return is at most about 14 days
  // away; 16 leaves some room.
  const moon = lunarReturn(Astronomy, chart.moon.longitude, target)!;
  assert.ok(moon.orb < 0.0001 && Math.abs(Number(moon.date) - Number(target)) <= 16 * 86_400_000, String(moon.orb));
  // A body that stands still never returns: the first sample is as good as any.
  assert.deepEqual(
    searchLongitudeReturn(() => 30, 10, 0, 1),
    { date: new Date(-86_400_000), orb: 20 },
  );
  assert.equal(
    searchLongitudeReturn(() => Number.NaN, 10, 0),
    null,
  );
  assert.equal(lunarReturn(undefined, 10, target), null);
});

test("progression and relocation cast the birth chart for another day and another place", () => {
  // On the equator a move along the latitude runs due east, bearing 90, and 30 degrees of
  // longitude turn the ascendant by roughly 30. It does not move evenly, so a range is allowed.
  const quito = { ...beijing, id: "q", latitude: 0, longitude: -78.5 };
  const person = born("1990-06-15", calculateChart(new Date("1990-06-15T00:30Z"), quito));
  const birthMs = Date.parse("1990-06-15T00:30Z");
  // A day after birth stands for a year of life, so 30 years lead to the chart of 30 days later.
  const progression = secondaryProgression(person, birthMs + 30 * YEAR_MS, calculateChart)!;
  assert.equal(iso(progression.progressedDate), "1990-07-15T00:30:00Z");
  assert.ok(progression.contacts.length <= 5 && progression.contacts.every(({ orb }) => orb <= 2));

  const east = coreRelocation(person, { ...quito, longitude: -48.5 }, calculateChart)!;
  assert.deepEqual([east.direction, east.bearing], ["东", 90]);
  assert.ok(east.ascShift > 25 && east.ascShift < 35, String(east.ascShift));
  assert.deepEqual(
    east.planets.map(({ distance }) => distance),
    east.planets.map(({ distance }) => distance).sort((a, b) => a - b),
  );
  const home = coreRelocation(person, quito, calculateChart)!;
  assert.deepEqual(
    [home.ascShift, home.mcShift, home.direction, home.houseChanges.some(({ changed }) => changed)],
    [0, 0, "北", false],
  );
});

test("aspects, longitudes and moments at their borders", () => {
  // The last column reads name, orb and limit. From 10 to 75 is 65, five past a sextile and just
  // allowed; 76 is six past and needs the wider limit passed in. From 350 to 5 is 15 across zero,
  // not 345.
  const aspects: [number, number, number | undefined, string | undefined][] = [
    [10, 75, undefined, "六分相 5 5"],
    [10, 76, undefined, undefined],
    [10, 76, 8, "六分相 6 8"],
    [350, 5, undefined, undefined],
    [0, 180, undefined, "对冲 0 7"],
  ];
  for (const [first, second, orb, expected] of aspects) {
    const match = closestMajorAspect(first, second, orb);
    assert.equal(
      match ? `${match.name} ${match.orb} ${match.limit}` : undefined,
      expected,
      `${first} ${second} ${orb}`,
    );
  }
  // −30 wraps to 330°, the start of Pisces. 29.999 is rounded for display but keeps the sign it
  // lies in, hence 30.00° of Aries.
  assert.deepEqual([0, -30, 29.999, ""].map(formatDegrees), [
    "白羊座 0.00°",
    "双鱼座 0.00°",
    "白羊座 30.00°",
    "位置未确定",
  ]);
  // A zone the platform does not know must not throw; the moment is then written in UTC.
  assert.equal(formatDateTime(target, "Asia/Tokyo"), "2026年3月10日 21:00");
  assert.equal(formatDateTime(target, "Nowhere/Land"), "2026-03-10 12:00");
});

test("a whole reading says everything, and says it once", () => {
  const record = born("1990-06-15", calculateChart(new Date("1990-06-15T00:30Z"), beijing));
  record.user.name = "林";
  const tokyo = {
    ...beijing,
    id: "t",
    label: "日本 · Tokyo",
    latitude: 35.68,
    longitude: 139.69,
    timeZone: "Asia/Tokyo",
  };
  // The changes are spread last, so a test can take away the library, the caster or the events
  // after the scan has run.
  const asked = (date: string, changes: Partial<CyclesAsked> = {}, days = "7"): CyclesAsked => {
    const window = cycleWindow(date, days, "", target);
    const events = scanAspectEvents(record, window.start, true);
    const [observation, castChart] = [beijing, calculateChart];
    return { record, observation, target: tokyo, window, events, library: Astronomy, castChart, ...changes };
  };
  // Years, months and places enough that every house and every first step has its turn.
  for (let year = 2015; year < 2027; year += 1) {
    const reading = readCycles(asked(`${year}-0${(year % 9) + 1}-10`));
    const said = JSON.stringify(reading);
    // Serialising the whole reading brings out a gap left in any sentence, as well as words and
    // full stops doubled where fragments meet.
    assert.doesNotMatch(said, /undefined|null|NaN|先先|。。/, String(year));
    const lines = cycleSummary(asked(`${year}-03-10`), reading).split("\r\n");
    assert.deepEqual([lines.length, lines.filter((line) => !line).length], [32, 8]);
  }
  // An aspect that is felt today may be exact on another day.
  const today = readCycles(asked("2026-03-10", {}, "today"));
  assert.equal(today.texts.cycleCurrentResult, "相处方式和个人状态：现在比较好推进");
  assert.deepEqual(
    today.events.map(({ title }) => title),
    ["相处方式和个人状态更容易推进"],
  );
  const { texts, shifts, diagram } = readCycles(asked("2026-03-10", { target: beijing }));
  assert.equal(texts.cyclePlaceDirection, "北 · 初始方位 0°");
  assert.equal(texts.cyclePlaceShift, "上升 +0.00° · 中天 +0.00°");
  assert.equal(shifts[0]!.title, "生活重心没有发生整宫切换");
  assert.equal(diagram!.caption, "北 · 0° · 0 km");
  // With no library, caster or events the reading must still come out, with words in place of the
  // missing results.
  const without = readCycles(asked("2026-03-10", { library: undefined, castChart: undefined, events: [] }));
  assert.match(without.texts.cycleSolarReturnResult!, /没有找到/);
  assert.equal(without.texts.cycleCurrentResult, "这段时间适合稳稳推进原计划");
});

test("a window runs from noon to noon, or to the last second of the day somebody chose", () => {
  // Counted windows keep noon UTC at both ends: 45 days from 10 March is noon on 24 April. A
  // chosen end day counts to its last second, an end before the start falls back to the start, and
  // without a start the day of the given instant is used.
  const rows: [start: string, mode: string, end: string, expected: string][] = [
    ["2026-03-10", "today", "", "2026-03-10T12:00:00Z 2026-03-10T12:00:00Z"],
    ["2026-03-10", "45", "", "2026-03-10T12:00:00Z 2026-04-24T12:00:00Z"],
    ["2026-03-10", "custom", "2026-03-12", "2026-03-10T12:00:00Z 2026-03-12T23:59:59Z"],
    ["2026-03-10", "custom", "2026-03-01", "2026-03-10T12:00:00Z 2026-03-10T12:00:00Z"],
    ["", "7", "", "2026-03-10T12:00:00Z 2026-03-17T12:00:00Z"],
  ];
  for (const [start, mode, end, expected] of rows) {
    const window = cycleWindow(start, mode, end, target);
    assert.equal(`${iso(window.start)} ${iso(window.end)}`, expected, `${start} ${mode} ${end}`);
  }
});
