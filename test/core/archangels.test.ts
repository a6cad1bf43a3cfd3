/*
 * Checks how two points are matched to an aspect and how planets are scored and ranked from a
 * chart. The scoring tests share a helper that builds a minimal chart from quiet default places,
 * so a score comes from what the case moves. Scores are compared exactly, and so are the reasons
 * with their order.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { PLANET_KEYS } from "../../content/chart/planets.ts";
import type { ChartRecord, PlanetKey } from "../../src/contract/chart.ts";
import { closestAspect } from "../../src/core/archangels/aspects.ts";
import { scoreArchangels } from "../../src/core/archangels/score.ts";
import { pointFromLongitude as at } from "../../src/core/chart/points.ts";

test("an aspect is the nearest one, up to and with its orb", () => {
  const rows: [number, number, number | undefined, string | undefined, number | undefined][] = [
    [100, 107, undefined, "合相", 7],
    [100, 107.01, undefined, undefined, undefined],
    [0, 185, undefined, "对冲", 5],
    [358, 63, 5, "六分相", 5],
    [10, 96, 4, "四分相", 4],
    [10, 95, 4, undefined, undefined],
  ];
  // The separation is taken the short way round: 0 and 185 are 175° apart, 5 short of an
  // opposition; 358 and 63 are 65° apart, 5 past a sextile. The limit itself still counts: 86°
  // misses a square by 4 and passes, 85° misses it by 5 and fails.
  for (const [first, second, orbLimit, name, orb] of rows) {
    const found = closestAspect(at(first), at(second), orbLimit);
    assert.deepEqual([found?.name, found?.orb], [name, orb], `${first} / ${second}`);
  }
});

/** Every planet stands in a sign without dignity and aspects nothing; what a case names goes elsewhere. */
function scored(places: Partial<Record<PlanetKey | "ascendant" | "midheaven", number>>, retrograde: PlanetKey[] = []) {
  // Jupiter at 28 is 5° from the Sun at 33, which leaves its score alone because a conjunction
  // with a luminary counts nothing.
  const idle = { sun: 33, moon: 140, mercury: 11, venus: 77, mars: 72, jupiter: 28, saturn: 165 };
  // Only the sign of the speed is set here: negative means retrograde.
  const planets = Object.fromEntries(
    PLANET_KEYS.map((key) => [key, { ...at(places[key] ?? idle[key]), speed: retrograde.includes(key) ? -1 : 1 }]),
  );
  const { ascendant = 250, midheaven = 255 } = places;
  return scoreArchangels({ planets, ascendant: at(ascendant), midheaven: at(midheaven) } as unknown as ChartRecord);
}

test("a planet is scored by dignity, angles, luminaries and motion", () => {
  const rows: [PlanetKey, Parameters<typeof scored>, number, string[]][] = [
    ["mercury", [{ mercury: 165, ascendant: 169 }], 12.65, ["入庙", "擢升", "合上升", "顺行"]],
    ["mercury", [{ mercury: 345, midheaven: 341 }, ["mercury"]], -7.25, ["失势", "落陷", "合天顶", "逆行"]],
    ["sun", [{ sun: 130 }], 6, ["入庙"]],
    ["moon", [{}], 0, ["本位平稳"]],
    // A square takes away without a word, a trine speaks, a conjunction with a luminary counts nothing.
    ["mars", [{ mars: 50 }], -5.15, ["失势", "顺行"]],
    ["jupiter", [{ jupiter: 20 }], 1.7, ["三分相月亮", "顺行"]],
    ["saturn", [{ saturn: 36 }], 0.45, ["顺行"]],
  ];
  // Direct motion alone is worth 0.45, as Saturn shows. Jupiter at 20 is 120° from the Moon at
  // 140, so its trine brings the other 1.25. Sun and Moon get no word or points for motion.
  for (const [key, setting, score, reasons] of rows) {
    const found = scored(...setting).find((entry) => entry.key === key);
    assert.deepEqual(found, { key, score, reasons });
  }
});

test("the best planet leads, equals keep their order", () => {
  // Venus at 50 stands in its own sign, Taurus.
  const ranking = scored({ venus: 50 });
  assert.equal(ranking[0]!.key, "venus");
  assert.deepEqual(
    ranking.filter(({ score }) => score === 0.45).map(({ key }) => key),
    ["mercury", "mars", "jupiter", "saturn"],
  );
});
