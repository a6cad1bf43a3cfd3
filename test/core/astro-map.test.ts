/*
 * Checks the map of planetary lines from geometry to advice. Lines are computed for a birth and
 * measured against places, then projected onto a 1000 by 500 plate; cities are ranked by their
 * distance to such lines, and the top one is turned into a reading with scores and text. The
 * ranking tests use hand-made vertical lines and places on the equator, where one degree of
 * longitude is about 111 km and the expected order can be worked out by hand.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import * as Astronomy from "astronomy-engine";
import type { AstroMapLine, RankingPlace } from "../../src/contract/astro-map.ts";
import type { ProfileRecord } from "../../src/contract/chart.ts";
import { fusionProfile } from "../../src/core/astro-map/fusion.ts";
import { astroMapLines, distanceToLineKm, lineLongitudeAtLatitude } from "../../src/core/astro-map/lines.ts";
import { mapLatitude, mapLongitude, mapPath, mapPoint } from "../../src/core/astro-map/projection.ts";
import { rankCities, rankCitiesWithProfile } from "../../src/core/astro-map/ranking.ts";
import { tarotProfile } from "../../src/core/astro-map/tarot.ts";
import { pointFromLongitude as at } from "../../src/core/chart/points.ts";
import { bearingBetween, directionFromBearing, haversineKm } from "../../src/core/places/between.ts";

const near = (found: number, expected: number, tolerance: number) =>
  assert.ok(Math.abs(found - expected) <= tolerance, `${found} is not ${expected}`);

test("28 lines run where the planets stood at a birth", () => {
  const lines = astroMapLines(Astronomy, new Date("2000-01-01T12:00Z"));
  // Seven planets with four angles each. The later checks rely on the order: the Sun's MC comes
  // first, Saturn's DSC last.
  assert.equal(lines.length, 28);
  const [sun] = lines;
  // The equation of time moves the Sun's noon off Greenwich; its declination is the almanac's.
  near(sun.baseLongitude, 0.8, 0.1);
  near(sun.declination, -23.03, 0.02);
  assert.deepEqual([sun.label, sun.title, lines[27]!.id], ["太阳 MC", "事业", "saturn-dsc"]);
  // The right edge is excluded because it is the same meridian as the left one, while both poles
  // belong to the plate.
  assert.ok(lines.every(({ points }) => points.every(({ x, y }) => x >= 0 && x < 1000 && y >= 0 && y <= 500)));
  // An invalid date, or a string in place of a date, yields no lines and no exception.
  for (const instant of [new Date(Number.NaN), "2000-01-01T12:00Z" as unknown as Date]) {
    assert.deepEqual(astroMapLines(Astronomy, instant), []);
  }

  const rising = { angle: "ASC", baseLongitude: 100, declination: 20 } as const;
  // On the horizon cos H = -tan 40° · tan 20° = -0.305, so H is 107.78°. A rising line lies that
  // far west of the base: 100 - 107.78 = -7.78, or 352.22.
  near(lineLongitudeAtLatitude(rising, 40)!, 352.22, 0.01);
  // The place is 7.78° from the line along its own parallel, which makes 662.7 km on a great
  // circle.
  near(distanceToLineKm(rising, { latitude: 40, longitude: 0 }), 662.7, 0.1);
  // At 75° the product of the tangents is 1.36, above 1: a body at declination 20 doesn't rise
  // there, the line has no point at that latitude, and infinity keeps such a place behind those
  // with a real distance.
  assert.equal(distanceToLineKm(rising, { latitude: 75, longitude: 0 }), Number.POSITIVE_INFINITY);
});

test("the plate of the map and the ways on the globe", () => {
  // Longitudes wrap, so 270 equals -90 and 180 falls on the left edge with -180. Latitudes are
  // clamped instead: 120 is drawn at the pole.
  assert.deepEqual([0, 90, 270, -90, 180, -180].map(mapLongitude), [500, 750, 250, 250, 0, 0]);
  assert.deepEqual([90, 0, 120].map(mapLatitude), [0, 250, 0]);
  const across = [170, 178, 186, 194].map((longitude) => mapPoint(0, longitude));
  // 186 wraps to the left side, so the path starts anew with M there; a plain L would draw a
  // stroke across the whole map.
  assert.equal(mapPath(across), "M972.22,250.00 L994.44,250.00 M16.67,250.00 L38.89,250.00");
  near(haversineKm({ latitude: 0, longitude: 179.5 }, { latitude: 0, longitude: -179.5 }), 111.195, 0.001);
  assert.equal(bearingBetween({ latitude: 0, longitude: 10 }, { latitude: 0, longitude: 20 }), 90);
  // Eight sectors of 45° are centred on their directions. A border belongs to the next one: 22.5
  // is already northeast, 337.5 already north.
  assert.deepEqual([22.5, 337.5, 360, -45].map(directionFromBearing), ["东北", "北", "北", "西北"]);
});

/** A line due north and south through a longitude. */
const meridian = (key: string, theme: string, baseLongitude: number) =>
  ({ key, theme, angle: "MC", baseLongitude, declination: 0, label: `${key} MC` }) as AstroMapLine;
/**
 * The changes are spread last, so a case can also erase the derived province code by passing
 * undefined.
 */
const city = (id: string, longitude: number, changes: object = {}): RankingPlace => ({
  ...{ id, label: id, latitude: 0, longitude, countryCode: "CN", level: "city", provinceCode: id.slice(0, 2) },
  ...changes,
});
const ids = (ranked: { location: RankingPlace }[]) => ranked.map(({ location }) => location.id).join(" ");

test("the nearest cities win, and one recommendation is not two neighbours", () => {
  const lines = [meridian("moon", "home", 10), meridian("saturn", "trials", 40)];
  const places = [
    city("1102", 10.1),
    city("1103", 10.3), // 22 km farther on: a neighbour of the same kind
    city("11", 10.2, { level: "province" }),
    city("4403", 13),
    city("5001", 39),
    city("", 10),
    city("9901", Number.NaN),
  ];
  // Without a theme the nearest line of either kind counts: 5001 is 1° from Saturn's, 4403 is 3°
  // from the Moon's. 1103 drops out beside 1102, but 11 stays although it is just as near, being a
  // province. An empty id or a longitude that is no number removes a place, even one right on the
  // line.
  assert.equal(ids(rankCities(lines, places)), "1102 11 5001 4403");
  // With home just the Moon's line counts, so 5001 is now 29° away and falls behind.
  assert.equal(ids(rankCities(lines, places, "home")), "1102 11 4403 5001");
  // The last argument is the least distance between results; at 0 the neighbour 1103 comes back.
  assert.equal(ids(rankCities(lines, places, "home", 5, 0)), "1102 11 1103 4403 5001");
  // A negative limit still gives one place.
  assert.equal(ids(rankCities(lines, places, "home", -3)), "1102");
  assert.equal(ids(rankCitiesWithProfile(lines, places, "home")), "1102 11 4403 5001");
  assert.deepEqual(rankCities(lines, places, "glory"), []);
});

test("career looks at capitals and great cities, love at one place of each kind", () => {
  const abroad = { countryCode: "JP", level: "recommendation-city", provinceCode: undefined };
  const sun = [meridian("sun", "glory", 10), { ...meridian("sun", "glory", 20), angle: "IC" as const }];
  const places = [
    city("4401", 14),
    city("4402", 10),
    city("osaka", 13, { ...abroad, population: 500_000 }),
    city("nara", 10, { ...abroad, population: 499_999 }),
    city("mongolia", 50, { countryCode: "MN", level: "country", provinceCode: undefined }),
  ];
  // 4402 and nara lie on the line and still drop out: one is no provincial capital, the other is
  // one inhabitant short of 500,000. Osaka, 3° from the MC line, beats 4401 at 4°.
  assert.equal(ids(rankCitiesWithProfile(sun, places, "glory")), "osaka 4401 mongolia");

  const love = [
    ...places,
    city("4428", 11, { label: "甲地区" }),
    city("5328", 30, { label: "乙自治州" }),
    city("62", 40, { level: "province" }),
  ];
  const venus = [meridian("venus", "romance", 10)];
  // Distance alone doesn't decide here: 4401 at 14 leads 4402, which stands on the line.
  assert.equal(ids(rankCitiesWithProfile(venus, love, "romance")), "4401 5328 4402 mongolia 62");
  assert.equal(ids(rankCitiesWithProfile(venus, love, "romance", 2)), "4401 5328");
});

test("the first city's reading adds up its layers", () => {
  // With Aries rising the Sun alone holds the thread.
  const record = {
    guardianAngel: { english: "ABGDHEL" },
    chart: { ascendant: at(5), planets: { sun: at(0), moon: at(50) }, guardianPoints: {} },
  } as unknown as ProfileRecord;
  const home = { latitude: 0, longitude: 0 };
  const line = { ...meridian("sun", "glory", 10), title: "事业" };
  // The city lies on the line, so its own distance would be 0; 600 km is put in to test the
  // distance's share in the score.
  const item = { ...rankCities([line], [city("1101", 10, { label: "北京市" })])[0]!, distanceKm: 600 };
  const golden = fusionProfile(item, "glory", record, home);
  // The layers add up to the total: 49 + 8 + 8 + 10 = 75.
  assert.deepEqual(golden.breakdown, { core: 49, guardian: 8, enoch: 8, kabbalah: 10 });
  assert.deepEqual([golden.total, golden.alignment.label], [75, "主线与方位互相呼应"]);
  assert.equal(golden.fusionChain, "ABGDHEL · 太阳 → 东 · Air → 东 · Air → Tiphareth · 美");
  assert.equal(golden.resultSummary, "北京市放在事业主题里，重点落在事业、名声和公开发展：更容易被看见和认可。");
  assert.equal(golden.tarot.note, "韦特牌图暂未载入。");
  const plain = fusionProfile(item, "glory", record, home, "enochiana");
  // This mode leaves the enoch layer out and doesn't spread its points over the others: 75 - 8 =
  // 67.
  assert.deepEqual([plain.total, plain.enoch, plain.alignment.directionMatch], [67, null, true]);
  // Without a home there is no bearing, and the text has to say so instead of naming a direction.
  const nowhere = fusionProfile(item, "glory", record, null);
  assert.match(nowhere.plainDirection, /方位层暂不下结论/);

  const splits = [0, 1000, 2500].map((distanceKm) => Object.values(tarotProfile({ distanceKm }, "glory").percentages));
  // Each row sums to 100. With distance, weight moves from the first two shares to the last two.
  assert.deepEqual(splits, [
    [23, 54, 19, 4],
    [20, 45, 25, 10],
    [12, 28, 38, 22],
  ]);
});
