/*
 * Compares invented people, first row by row in the matrix and then as a whole. The fixture puts a
 * chart's points at one longitude unless a test names them, so a single distance decides most rows
 * and the expected figures can be worked out by hand. The matrix tests pin orbs, tones and gaps in
 * the data; the later ones check percentages, categories and the opening words of the texts.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { PLANET_KEYS } from "../../content/chart/planets.ts";
import type { ChartPoint, PlanetKey } from "../../src/contract/chart.ts";
import { pointFromLongitude as at } from "../../src/core/chart/points.ts";
import { buildRelationshipMatrix } from "../../src/core/compare/matrix.ts";
import { type Compared, comparePeople } from "../../src/core/compare/synastry.ts";

type Points = Partial<Record<PlanetKey | "ascendant" | "midheaven", number>>;

/** A person whose points all stand at one longitude, but for those named. */
function person(all: number, named: Points = {}, letters = "ABCDE"): Compared {
  // A named longitude of 0 has to count, so the fallback is ?? and not ||.
  const place = (key: keyof Points) => at(named[key] ?? all);
  const planets = Object.fromEntries(PLANET_KEYS.map((key) => [key, place(key)])) as Record<PlanetKey, ChartPoint>;
  return { chart: { planets, ascendant: place("ascendant"), midheaven: place("midheaven") }, letters };
}

test("a chart against itself is in conjunction wherever a point meets itself", () => {
  // The named points stand at least 13 degrees apart and none is nearer than 27 to 222, so a named
  // point can be exactly conjunct only with itself.
  const spread = { sun: 0, moon: 13, mercury: 26, venus: 45, mars: 76, jupiter: 102, saturn: 150, ascendant: 195 };
  const self = person(222, spread);
  const rows = buildRelationshipMatrix(self, self);
  assert.equal(rows.length, 24);
  const exact = rows.flatMap(({ aspect, orb }, row) => (aspect === "合相" && orb === 0 ? [row + 1] : []));
  assert.deepEqual(exact, [1, 6, 11, 13, 18, 24]);
  assert.deepEqual(rows[0], {
    a: "sun",
    b: "sun",
    label: "太阳 × 太阳",
    topic: "核心认同",
    aspect: "合相",
    orb: 0,
    score: 0.8,
    tone: "harmony",
    firstPoint: "白羊座 0°00′",
    secondPoint: "白羊座 0°00′",
  });
});

test("the matrix reads within eight degrees and does without a point or a chart", () => {
  // 97.996 − 90 = 7.996 lies inside the eight degrees and is reported rounded, as 8. In the next
  // case 98.01 is 8.01 off and leaves no aspect, a null orb and a score of 0.
  const [square] = buildRelationshipMatrix(person(0), person(97.996));
  assert.deepEqual([square!.aspect, square!.orb, square!.tone], ["四分相", 8, "growth"]);
  const [nothing] = buildRelationshipMatrix(person(0), person(98.01));
  assert.deepEqual([nothing!.aspect, nothing!.orb, nothing!.score, nothing!.tone], ["无主相位", null, 0, "neutral"]);
  const partial = { chart: { ...person(0).chart, midheaven: null } };
  const row = buildRelationshipMatrix(person(0), partial)[3]!;
  assert.deepEqual([row.aspect, row.secondPoint], ["无主相位", "—"]);
  assert.deepEqual(buildRelationshipMatrix(person(0), {}), []);
});

test("two people in step", () => {
  const one = person(0);
  const result = comparePeople(one, one);
  // 118 parts at 0.8 and 18 at 0.78, of 136.
  assert.equal(result.percent, 93);
  assert.equal(result.guardianType, "同频守望型");
  // At 0.8 throughout, a category comes to 52 + 48 × 0.8 = 90.4, shown as 90.
  assert.deepEqual(
    result.categories.map(({ percent }) => percent),
    [90, 90, 90, 90, 90, 90, 90],
  );
  assert.match(result.plainTalk, /尤其是核心认同/);
  assert.match(result.practical, /^日常相处是目前/);
  assert.equal(result.harmonyText.split("、").length, 3);
  assert.match(result.growthText, /^没有看到/);
  assert.equal(result.details.length, 9);
});

test("two people without a single aspect, fire and earth", () => {
  // 40 degrees is 20 short of a sextile and 40 from a conjunction, so no detail is listed and the
  // result stays at the middle value of 52.
  const { percent, harmonyText, growthText, guardianType, details } = comparePeople(person(0), person(40, {}, "VWXYZ"));
  assert.deepEqual([percent, guardianType, details], [52, "磨合成长型", []]);
  assert.match(harmonyText, /^盘面没有/);
  assert.match(growthText, /^没有看到/);
});

test("a chart with missing points is compared by those that are there", () => {
  const { percent, details } = comparePeople(person(0), { chart: { planets: { sun: at(0) } }, letters: "" });
  assert.deepEqual(
    details.map(({ pair }) => pair),
    ["太阳 × 太阳", "月亮 × 太阳", "木星 × 太阳", "土星 × 太阳"],
  );
  // 10 + 8 + 5 + 6 parts at 0.8, 8 at 0.78 for the Suns and 10 at 0.05 for an unknown Moon, of 136.
  assert.equal(percent, 63);
});

test("Venus opposite Mars attracts only from the first to the second", () => {
  // Venus at 110 and Mars at 290 are 180 apart. The other distances between the two charts are 40
  // or 70 degrees, at least 10 from a major aspect, so this opposition is the only detail in
  // either direction.
  const [venus, mars] = [person(0, { venus: 110 }), person(40, { mars: 290 })];
  const [there, back] = [comparePeople(venus, mars), comparePeople(mars, venus)];
  const read = ({ details }: typeof there) => details.map(({ pair, score, tone }) => [pair, score, tone]);
  assert.deepEqual(read(there), [["金星 × 火星", 0.42, "harmony"]]);
  assert.deepEqual(read(back), [["火星 × 金星", -0.5, "growth"]]);
  assert.ok(there.percent > back.percent);
  const intimacy = ({ categories }: typeof there) => categories.find(({ key }) => key === "intimacy")!.percent;
  // 48 × 0.42 × 8 ÷ 24 and 48 × −0.5 × 8 ÷ 24, around 52
  assert.deepEqual([intimacy(there), intimacy(back)], [59, 44]);
});
