/*
 * Checks how typed birth dates and times become canonical text, how local times become instants,
 * and how instants turn back into local dates. The normalizers are run over tables in which one
 * column holds either the result or the refusal. The zone tests go both ways, from local time to
 * instant and back, with hours that occur twice or not at all. The last tests cover the change of
 * date and the summers in which clocks ran ahead.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { runInNewContext } from "node:vm";
import { normalizeBirthDate, normalizeBirthTime, parseBirthInstant } from "../../src/core/time/birth.ts";
import { millisecondsUntilNextDay, zonedDateKey } from "../../src/core/time/calendar.ts";
import { clockRanAhead } from "../../src/core/time/summer-clock.ts";
import { offsetAt, parseLocal, partsAt } from "../../src/core/time/zones.ts";

/** Each row: what was typed, and the canonical text or the sentence that refuses it. */
function check(normalize: (value: unknown) => string, rows: [unknown, string][]) {
  for (const [typed, expected] of rows) {
    // Canonical dates and times begin with an ASCII digit and the refusals do not, so the first
    // character decides which kind of row this is.
    if (/^\d/.test(expected)) assert.equal(normalize(typed), expected, `${typed}`);
    else assert.throws(() => normalize(typed), { message: expected }, `${typed}`);
  }
}

test("birth dates are read in the ways people write them", () => {
  // Full-width digits are accepted, but full-width hyphens are not. Years start at 1000: 0999 has
  // the right form but is invalid, while five digits already fail on form. 1900 was no leap year,
  // since it divides by 100 but not by 400; 2000 was.
  check(normalizeBirthDate, [
    ["2000/1-2", "2000-01-02"],
    [" 2000 年 1 月 2 日 ", "2000-01-02"],
    ["２０００.１.２", "2000-01-02"],
    ["20000229", "2000-02-29"],
    ["1000-01-01", "1000-01-01"],
    ["", "请选择出生日期"],
    [null, "请选择出生日期"],
    ["２０００－０１－０２", "出生日期格式无效，请重新选择"],
    ["10000-01-01", "出生日期格式无效，请重新选择"],
    ["1900-02-29", "出生日期无效，请重新选择"],
    ["2000-00-10", "出生日期无效，请重新选择"],
    ["0999-12-31", "出生日期无效，请重新选择"],
  ]);
});

test("birth times are read on both kinds of clock", () => {
  // Twelve o'clock is the odd case: 上午12:30 is 00:30 and 下午12:00 stays 12:00, while hour 0 or 13
  // beside such a word is refused. Seconds are dropped unchecked, so even `:99` passes.
  check(normalizeBirthTime, [
    ["9:5", "09:05"],
    ["上午12:30", "00:30"],
    ["下午 1：30", "13:30"],
    ["下午12:00", "12:00"],
    ["9时30分15", "09:30"],
    ["12:30:99", "12:30"],
    ["", "请选择出生时间"],
    ["0930", "出生时间格式无效，请重新选择"],
    ["上午0:30", "出生时间无效，请重新选择"],
    ["下午13:00", "出生时间无效，请重新选择"],
    ["24:00", "出生时间无效，请重新选择"],
    ["12:60", "出生时间无效，请重新选择"],
  ]);
});

test("a local birth time becomes the instant at which its place showed it", () => {
  // The offset of 0 is wrong for these places on purpose of contrast: the expected -240 and 120
  // can only come from the named zone.
  const abroad = (timeZone: string) => ({ countryCode: "US", timeZone, timezoneOffsetMinutes: 0 });
  const china = { countryCode: "CN", timeZone: "Asia/Shanghai", timezoneOffsetMinutes: 480 };
  // A place may also be a bare offset in minutes: at -300, 20:00 is 01:00 UTC on the next day. In
  // New York 01:30 came twice that night; the earlier one, at -240, is taken and marked as
  // ambiguous.
  const cases = [
    // Both had summer time then; births there are read in standard time all the same.
    { place: china, local: "1988-07-01 12:00", utc: "1988-07-01T04:00" },
    { place: { ...china, timeZone: "Asia/Hong_Kong" }, local: "1975-07-01 12:00", utc: "1975-07-01T04:00" },
    { place: -300, local: "2000-01-01 20:00", utc: "2000-01-02T01:00" },
    { place: abroad("America/New_York"), local: "2021-11-07 01:30", utc: "2021-11-07T05:30", zone: [-240, true] },
    { place: abroad("Europe/Berlin"), local: "2021-07-01 12:00", utc: "2021-07-01T10:00", zone: [120, false] },
  ];
  // Rows without `zone` expect both properties to be undefined on the instant.
  for (const { place, local, utc, zone = [undefined, undefined] } of cases) {
    const [date, time] = local.split(" ");
    const instant = parseBirthInstant(date, time, place);
    assert.equal(instant.toISOString(), `${utc}:00.000Z`, local);
    assert.deepEqual([instant.timezoneOffsetMinutes, instant.dstAmbiguous], zone, local);
  }
  const gap = { message: "该当地时间处于夏令时跳时区间并不存在，请改选有效时间" };
  // Clocks went from 02:00 straight to 03:00 that night, so 02:30 was never shown.
  assert.throws(() => parseBirthInstant("2021-03-14", "02:30", abroad("America/New_York")), gap);
  assert.throws(() => parseLocal("2011-12-30", "12:00", "Pacific/Apia"), gap, "Samoa skipped this whole day");
  assert.throws(() => parseBirthInstant("2000-01-01", "12:00", { countryCode: "CN" }), { message: "出生时间无效" });
});

test("zones answer for midnight, for old local times and for dates of another frame", () => {
  // A `Date` made in another context fails `instanceof Date` here, yet has to be accepted. Eight
  // hours ahead it is 00:00:59 on 1 July, which also shows that midnight is hour 0, not 24.
  const midnight = runInNewContext("new Date('2021-06-30T16:00:59Z')");
  assert.deepEqual(partsAt(midnight, "Asia/Shanghai"), {
    year: 2021,
    month: 7,
    day: 1,
    hour: 0,
    minute: 0,
    second: 59,
  });
  assert.equal(offsetAt(midnight, "Asia/Kolkata"), 330);
  // New York kept its own mean time, 4:56:02 behind, until the railways agreed on zones.
  const old = parseLocal("1880-05-01", "12:00", "America/New_York");
  // Reading the instant back in the same zone has to return the day, hour and minute that went in;
  // seconds are not compared.
  const shown = partsAt(old.instant, "America/New_York");
  assert.deepEqual([shown.day, shown.hour, shown.minute], [1, 12, 0]);
});

test("the date changes at the place's own midnight", () => {
  // At 16:30 UTC and +480 it is 00:30, which leaves 23.5 hours, or 84,600,000 ms. Exactly at
  // midnight a full day remains, not 0, so a timer set from it does not fire at once.
  const rows: [string, number, string, number][] = [
    ["2026-12-31T16:30:00Z", 480, "2027-01-01", 84_600_000],
    ["2027-01-01T03:00:00Z", -300, "2026-12-31", 7_200_000],
    ["2026-03-05T16:00:00Z", 480, "2026-03-06", 86_400_000],
    ["2026-03-05T15:59:59.999Z", 480, "2026-03-05", 1],
  ];
  for (const [utc, offset, key, left] of rows) {
    assert.equal(zonedDateKey(new Date(utc), offset), key);
    assert.equal(millisecondsUntilNextDay(new Date(utc), offset), left);
  }
});

test("clocks on the mainland ran ahead in six summers, from the first hour to the last", () => {
  // The end is exclusive: 01:59 still ran ahead, 02:00 did not. An empty place counts as ahead
  // here, while `8101` does not even in July 1988. An empty time is accepted.
  for (const [date, time, place, ahead] of [
    ["1986-05-04", "01:59", "3301", false],
    ["1986-05-04", "03:00", "3301", true],
    ["1991-09-15", "01:59", "", true],
    ["1991-09-15", "02:00", "", false],
    ["1988-07-01", "", "8101", false],
    ["1946-07-01", "", "3101", false],
  ] as const) {
    assert.equal(clockRanAhead(date, time, place), ahead, `${date} ${time} ${place}`);
  }
});
