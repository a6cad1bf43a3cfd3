/*
 * Checks the percentages given to the ten spheres from three sources: planet scores with sign
 * indices, the letters of a name, and a chart. The expected numbers are whole percents worked out
 * in advance, so a change of any weight they touch shows here. Charts are built from bare
 * longitudes, with only the parts that the calculation needs.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { PublicRecord } from "../../src/contract/engine.ts";
import { pointFromLongitude as at } from "../../src/core/chart/points.ts";
import { calculateSephirothResonance } from "../../src/core/tree/sephiroth.ts";
import { treeValuesFromChart, treeValuesFromName } from "../../src/core/tree/values.ts";

test("the spheres weigh planets and elements, and the lower number wins a tie", () => {
  const bare = calculateSephirothResonance();
  assert.deepEqual(
    bare.map(({ percent }) => percent),
    [58, 57, 58, 58, 58, 58, 58, 58, 58, 54],
  );
  // Two spheres are marked strong and two weak. Eight share 58, so the first two of them, keter
  // and binah, are the strong ones; malkuth at 54 and chokmah at 57 are the lowest.
  assert.deepEqual(
    bare.filter(({ role }) => role !== "balanced").map(({ id, role }) => `${id} ${role}`),
    ["keter strong", "chokmah weak", "binah strong", "malkuth weak"],
  );
  // The gaps in the pattern skip spheres, leaving the second and the tenth. The sums in the note
  // below come to 33.77 and 72.54 before rounding.
  const [, chokmah, , , , , , , , malkuth] = calculateSephirothResonance({
    planetScores: { saturn: 20, jupiter: -20 },
    keySignIndices: { sun: 0, moon: 2, prenatal: 3, ascendant: 1, fortune: 5 },
  });
  // Fire 1 of 7, earth 4 of 7: 18 × 0.55 + 58 × 0.25 + 46.86 × 0.2, and 42 + 25.14 + 45 × 0.12.
  assert.deepEqual([chokmah.percent, malkuth.percent], [34, 73]);
});

test("a name has ten values of its own, with or without vowel points", () => {
  const percents = (name: string) => treeValuesFromName(name).map(({ percent }) => percent);
  assert.deepEqual(percents("מיכאל"), [50, 45, 38, 64, 52, 58, 65, 67, 78, 37]);
  // The vowel points are combining marks of their own in the string, and must not add to the
  // count.
  assert.deepEqual(percents("מִיכָאֵל"), percents("מיכאל"));
  // Latin letters count by their numbers, and an empty name counts 1.
  assert.match(treeValuesFromName("Zevaved")[0]!.basis, /总数 725 与源质名字母数值 620 /);
  assert.match(treeValuesFromName("")[0]!.basis, /总数 1 /);
});

test("a planet counts by its sign, the angles and the two lights, not by its motion", () => {
  const point = (longitude: number) => ({ ...at(longitude), sign: "", label: "" });
  // The comparison with `undefined` keeps an ascendant at 0 degrees valid; a test for truth would
  // turn it into null.
  const chart = (longitudes: Record<string, number>, ascendant?: number) =>
    ({
      planets: Object.fromEntries(Object.entries(longitudes).map(([key, longitude]) => [key, point(longitude)])),
      ascendant: ascendant === undefined ? null : point(ascendant),
    }) as PublicRecord["chart"];
  // Mars at 285 and the sun at 45 are 240 degrees apart, which is 120 the short way round. For the
  // ascendant the limit is inclusive: 5 degrees lift saturn from 58 to 69, 5.1 do nothing. Without
  // planets binah and keter rest at 50, but malkuth at 53.
  const rows: [sephirah: string, percent: number, chart: PublicRecord["chart"]][] = [
    ["geburah", 84, chart({ mars: 285, sun: 45 })], // exalted, in trine with the sun
    ["netzach", 30, chart({ venus: 15, moon: 105 })], // in detriment, square the moon
    ["hod", 95, chart({ mercury: 160 })],
    ["hod", 18, chart({ mercury: 340 })],
    ["binah", 69, chart({ saturn: 65 }, 70)], // five degrees from the ascendant
    ["binah", 58, chart({ saturn: 65 }, 70.1)],
    ["binah", 50, chart({})],
    ["keter", 50, chart({})],
    ["malkuth", 53, chart({})],
  ];
  for (const [sephirah, percent, given] of rows) {
    assert.equal(treeValuesFromChart(given).find(({ id }) => id === sephirah)!.percent, percent, sephirah);
  }
});
