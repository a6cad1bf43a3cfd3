/*
 * Checks the chart calculation against published astronomy and against its own geometry.
 * Longitudes, equinoxes and lunations are compared with known values within stated tolerances;
 * angles are tested by how they meet the Sun at sunrise and noon. The last tests cover whole
 * charts: how points depend on day or night, which offset a birth gets, and how a stored chart is
 * found defective, recast or refused.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { runInNewContext } from "node:vm";
import type { BodyKey, GuardianAngelRecord, ProfileRecord } from "../../src/contract/chart.ts";
import type { LocationRecord } from "../../src/contract/places.ts";
import { circularDistance, normalize180 } from "../../src/core/angles.ts";
import { type AstronomyLibrary, eclipticLongitude, equatorialPosition } from "../../src/core/astronomy.ts";
import { calculateChart } from "../../src/core/chart/cast.ts";
import { meanLunarNodeLongitude } from "../../src/core/chart/epoch.ts";
import { calculateAngles, calculateSolarAltitude } from "../../src/core/chart/horizon.ts";
import { chartIntegrityIssue, repairRecordChart } from "../../src/core/chart/integrity.ts";
import { findPrenatalLunation } from "../../src/core/chart/lunation.ts";
import { formatPoint, planetLongitude, planetPoint, pointFromLongitude } from "../../src/core/chart/points.ts";
import { parseBirthInstant } from "../../src/core/time/birth.ts";
import { beijing } from "./kit.ts";

test("longitudes are those of the date", () => {
  // Worked examples of Meeus, Astronomical Algorithms (25.b, 47.a, 33.a; dynamical time, 59 s ahead),
  // the published equinox and solstice, and the great conjunction. J2000 longitudes miss them by up to 0.37°.
  const rows: [BodyKey, string, number, number][] = [
    ["sun", "1992-10-12T23:59:01Z", 199.90606, 0.0005],
    ["moon", "1992-04-11T23:59:01Z", 133.16727, 0.001],
    ["venus", "1992-12-19T23:59:01Z", 313.081, 0.001],
    ["sun", "2000-03-20T07:35:00Z", 0, 0.001],
    ["sun", "2024-06-20T20:51:00Z", 90, 0.001],
    ["jupiter", "2020-12-21T18:20:00Z", 300.49, 0.005],
    ["saturn", "2020-12-21T18:20:00Z", 300.49, 0.005],
  ];
  for (const [key, utc, longitude, tolerance] of rows) {
    const found = planetLongitude(key, new Date(utc));
    // Distance on the circle matters for the equinox row: a result of 359.9995 is 0.0005 from 0,
    // while plain subtraction would give nearly 360.
    assert.ok(circularDistance(found, longitude) < tolerance, `${key} ${utc}: ${found}`);
  }
  const venus = equatorialPosition("venus", new Date("1992-12-19T23:59:01Z"));
  assert.ok(Math.abs(venus.ra - 316.1729) < 0.001 && Math.abs(venus.dec + 18.888) < 0.001);
  const instant = Date.parse("2020-12-21T18:20:00Z");
  // A date made in another context has a different Date constructor, so instanceof fails on it. It
  // must give the same longitude as the plain number of milliseconds.
  assert.equal(planetLongitude("mars", runInNewContext(`new Date(${instant})`)), planetLongitude("mars", instant));
  // A library without its body definitions is reported by the body's name.
  assert.throws(() => eclipticLongitude("sun", instant, {} as AstronomyLibrary), { message: "缺少太阳天文体定义" });
});

test("a point is shown to the nearest minute and keeps its exact longitude", () => {
  const rows: [number, string, number][] = [
    [29.9917, "金牛座 0°00′", 29.9917],
    [359.9999, "白羊座 0°00′", 359.9999],
    [-30, "双鱼座 0°00′", 330],
    [720.5, "白羊座 0°30′", 0.5],
  ];
  // 29.9917° is 29°59.5′, which rounds to 60′ and has to carry into the next sign, not show as
  // 29°60′. 359.9999 carries past the last sign to the first. The stored longitude is brought into
  // the circle, -30 to 330, but not rounded.
  for (const [degrees, shown, longitude] of rows) {
    const point = pointFromLongitude(degrees);
    assert.deepEqual([formatPoint(point), point.longitude], [shown, longitude]);
  }
});

test("the ascendant meets the Sun at sunrise and the midheaven meets it at noon", () => {
  for (const [latitude, longitude] of [
    [39.9, 116.4],
    [-33.9, 151.2],
    [51.5, -0.1],
  ]) {
    // One sample for each minute of a UTC day; the index in this array links times and altitudes
    // below.
    const minutes = Array.from({ length: 1440 }, (_, minute) => Date.UTC(2024, 3, 10) + minute * 60_000);
    const altitudes = minutes.map((at) => calculateSolarAltitude(at, latitude, longitude));
    // Sunrise is the first sample at or above the horizon whose predecessor was below. At index 0
    // there is no predecessor, and comparing undefined with 0 is false, so a day that begins in
    // daylight is not taken for a sunrise.
    const rise = minutes[altitudes.findIndex((altitude, at) => altitude >= 0 && altitudes[at - 1] < 0)];
    const noon = minutes[altitudes.indexOf(Math.max(...altitudes))];
    // The signed difference within half a circle tells whether the angle is behind or ahead of the
    // Sun, also when one of them has just passed 0°.
    const ahead = (at: number, angle: "ascendant" | "midheaven") =>
      normalize180(calculateAngles(at, latitude, longitude)[angle].longitude - planetLongitude("sun", at));
    // A minute before sunrise the ascendant is still behind the Sun; at the sample it has reached
    // it, give or take 0.01°.
    assert.ok(ahead(rise - 60_000, "ascendant") < 0 && ahead(rise, "ascendant") > -0.01, `sunrise at ${latitude}`);
    // The highest sample gives noon only to the minute, hence the margin of 90 seconds on either
    // side.
    assert.ok(ahead(noon - 90_000, "midheaven") < 0 && ahead(noon + 90_000, "midheaven") > 0, `noon at ${latitude}`);
  }
});

test("the lunation before a birth is marked by the Sun", () => {
  // Published phases: full on 2000-01-21 at 04:40 UTC, new on 2000-02-05 at 13:03 UTC.
  const rows: [string, "new" | "full", string][] = [
    ["2000-01-21T05:40:00Z", "full", "2000-01-21T04:40"],
    ["2000-02-05T12:00:00Z", "full", "2000-01-21T04:40"],
    ["2000-02-05T14:00:00Z", "new", "2000-02-05T13:03"],
  ];
  for (const [birth, type, at] of rows) {
    const lunation = findPrenatalLunation(new Date(birth));
    assert.equal(lunation.type, type);
    // The published times are whole minutes, so 90 seconds are allowed.
    assert.ok(Math.abs(lunation.date.getTime() - Date.parse(`${at}Z`)) < 90_000, lunation.date.toISOString());
    // A full moon is also marked by the Sun's longitude, not by the Moon's, which would be the
    // opposite point.
    assert.equal(lunation.position.longitude, planetLongitude("sun", lunation.date));
  }
  // The search is strictly before the birth: born at the computed instant of new moon, one gets
  // the full moon before it.
  const exact = findPrenatalLunation(new Date("2000-02-05T14:00:00Z")).date;
  assert.equal(findPrenatalLunation(exact).type, "full", "a lunation at the very instant of birth is not before it");
});

test("a chart joins its points for day and night", () => {
  const day = calculateChart(parseBirthInstant("2000-01-01", "12:00", beijing), beijing);
  const night = calculateChart(parseBirthInstant("2000-01-01", "23:00", beijing), beijing);
  // Noon in Beijing is 04:00 UTC, eight hours before the epoch 2451545, so the Julian day is
  // 2451545 - 8/24.
  assert.deepEqual([day.utc, day.julianDay, day.dayNight], ["2000-01-01T04:00:00.000Z", 2451544.6666666665, "day"]);
  assert.equal(night.dayNight, "night");
  // By day fortune lies as far from the ascendant as the Moon from the Sun; by night the same arc
  // runs the other way, hence the sign.
  for (const [chart, sign] of [
    [day, 1],
    [night, -1],
  ] as const) {
    const fromAscendant = normalize180(chart.fortune.longitude - chart.ascendant.longitude);
    const fromSunToMoon = normalize180(chart.moon.longitude - chart.sun.longitude);
    // The difference is normalized once more because two equal arcs near 180° may come out with
    // opposite signs.
    assert.ok(Math.abs(normalize180(fromAscendant - sign * fromSunToMoon)) < 1e-9);
  }
  assert.equal(circularDistance(day.guardianPoints.earth.longitude, day.sun.longitude), 180);
  // 2451545 is the epoch J2000, where the terms that grow with time vanish and the constant is
  // left.
  assert.ok(Math.abs(meanLunarNodeLongitude(2451545) - 125.04452) < 1e-9);
  assert.ok(planetPoint("mercury", new Date("2020-06-25T00:00:00Z")).speed < 0, "Mercury ran backwards that week");

  const newYork = {
    ...beijing,
    id: "intl:x",
    countryCode: "US",
    timeZone: "America/New_York",
    timezoneOffsetMinutes: -300,
  };
  // The place carries the winter offset of -300, but a July birth falls in daylight time, so the
  // named zone must override it.
  const summer = calculateChart(parseBirthInstant("2021-07-01", "12:00", newYork), newYork);
  assert.equal(summer.location.timezoneOffsetMinutes, -240, "the offset of the birth, not of today");
});

test("a defective chart is named, recast where its birth data allow it, and otherwise left alone", () => {
  const chart = calculateChart(parseBirthInstant("2000-01-01", "12:00", beijing), beijing);
  // Moves the place north by a given number of degrees. A shift of 0.04 still counts as the same
  // place, 0.06 doesn't.
  const moved = (degrees: number) => ({ ...beijing, label: "新名", latitude: beijing.latitude + degrees });
  // 179.98 and -179.99 are 0.03° apart across the date line and have to be accepted as the same
  // place.
  const at = (longitude: number) => ({ ...chart, location: { ...chart.location, longitude } });
  const rows: [unknown, LocationRecord | null, string][] = [
    [chart, beijing, ""],
    [chart, moved(0.04), ""],
    [at(179.98), { ...beijing, longitude: -179.99 }, ""],
    [null, beijing, "缺少星盘计算结果"],
    [{ ...chart, utc: null }, beijing, "出生时刻的 UTC 换算缺失"],
    [{ ...chart, ascendant: undefined }, beijing, "上升位置数据不完整"],
    [{ ...chart, planets: { ...chart.planets, mars: { longitude: 1, signIndex: 12 } } }, null, "火星位置数据不完整"],
    [{ ...chart, location: undefined }, null, "出生地点坐标缺失"],
    [{ ...chart, location: { ...chart.location, timezoneOffsetMinutes: null } }, beijing, "出生地点时区数据缺失"],
    [chart, moved(0.06), "出生地点坐标与地区索引不一致"],
    [{ ...chart, location: undefined }, beijing, "出生地点时区数据缺失"],
  ];
  // An empty string means a sound chart. Mars fails on a sign index of 12, since twelve signs run
  // from 0 to 11. A chart without a location is judged differently with and without a known place:
  // coordinates are missing when there is none, the time zone when there is one.
  for (const [value, place, issue] of rows) assert.equal(chartIntegrityIssue(value, place), issue);

  // Builds a new record at each call, so a repaired one can be compared with an untouched twin.
  const profile = (cityId: string) =>
    ({
      user: { cityId, cityLabel: "旧名", birthDate: "2000-01-01", birthTime: "12:00" },
      chart: { ...chart, sun: undefined },
      guardianAngel: { vocalizedName: "KEPTEL" },
    }) as unknown as ProfileRecord;
  // Just one id is known, and its place lies 0.06° from the stored coordinates, so the recast
  // chart must take over the new ones.
  const places = (id: string) => (id === "1101" ? moved(0.06) : null);
  // The stub returns the name it is given, which shows that the stored name is handed on to the
  // new calculation.
  const name = (_: unknown, vocalizedName: string) => ({ vocalizedName }) as GuardianAngelRecord;
  const repaired = profile("1101");
  // The record is changed in place and true reports it. The second call returns false because the
  // chart now agrees with its place.
  assert.equal(repairRecordChart(repaired, places, name), true);
  assert.deepEqual([repaired.user.cityLabel, repaired.guardianAngel.vocalizedName], ["新名", "KEPTEL"]);
  assert.equal(repairRecordChart(repaired, places, name), false);
  const lost = profile("gone");
  assert.throws(() => repairRecordChart(lost, places, name), {
    message: "太阳位置数据不完整，且旧档案缺少可重算的出生资料",
  });
  // The refusal comes before the first write: after the error the record still equals a fresh one.
  assert.deepEqual(lost, profile("gone"));
});
