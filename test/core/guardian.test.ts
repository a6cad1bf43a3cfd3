/*
 * Pins down three results that start from plain longitudes: a spelled name, the table entry of a
 * degree, and scored planet anchors with advice. Points are made from bare numbers by `at`, so a
 * wanted house or aspect is set by choosing degrees. The tests share no changing state, and the
 * random choice is handed in as a function, which keeps the expected strings fixed.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { GUARDIAN_PLANET_PROFILES } from "../../content/guardian/planets.ts";
import type { ChartRecord } from "../../src/contract/chart.ts";
import { pointFromLongitude as at } from "../../src/core/chart/points.ts";
import { lookupGuardianPoint } from "../../src/core/guardian/lookup.ts";
import { calculateGuardianAngel } from "../../src/core/guardian/name.ts";
import { calculateGuardianResonance } from "../../src/core/guardian/resonance.ts";
import { englishTableToHebrew, randomIndexFrom } from "../../src/core/guardian/vocalize.ts";

/**
 * A fixed draw in place of a random one, so that the vocalized name comes out the same on each
 * run.
 */
const drawE = () => 1;

test("five degrees of the chart spell the name, in another order by night", () => {
  // The points stand at 0° to 4° so that each one gives another letter and a wrong order shows in
  // the spelling. The cast is needed because the other fields of a chart are left out.
  const chart = {
    dayNight: "day",
    prenatalLunation: { position: at(0) },
    fortune: at(1),
    ascendant: at(2),
    moon: at(3),
    sun: at(4),
  } as ChartRecord;
  const day = calculateGuardianAngel(chart, "", drawE);
  assert.deepEqual(
    [day.sheet, day.k11, day.k12, day.english, day.tableHebrewLetters, day.traditionalHebrewLetters],
    ["DayTime", "abgdh", 15, "ABGDHEL", "אבזדח", "אבגדה"],
  );
  // E is put between neighbouring consonants of ABGDHEL: B-E-G, G-E-D, D-E-H. The E already
  // standing before L isn't doubled.
  assert.equal(day.vocalizedName, "ABEGEDEHEL");
  // The line runs through the table letters as written, then aleph and lamed.
  assert.deepEqual(day.sigil.roseNumbers, [1, 2, 7, 4, 8, 1, 12]);
  // By night the last two letters change places: the Sun's h from 4° comes before the Moon's d
  // from 3°. A name handed in, here KEPTEL, comes back as it is instead of being vocalized again.
  const night = calculateGuardianAngel({ ...chart, dayNight: "night" }, "KEPTEL", drawE);
  assert.deepEqual([night.sheet, night.k11, night.vocalizedName], ["NightTime", "abghd", "KEPTEL"]);
  assert.throws(() => calculateGuardianAngel({ ...chart, fortune: at(Number.NaN) }, "", drawE), {
    message: "fortune缺少有效黄经",
  });
});

test("a degree is looked up by its exact longitude", () => {
  // A degree is cut, not rounded: 29°59.8′ stays Aries 29° and doesn't slip into Taurus. The
  // circle degree counts from 1, so 0° gives 1 and 359.99° gives 360.
  const rows: [number, string, number, string, string][] = [
    [0, "Aries0°", 1, "Aleph", "Daleth"],
    [4, "Aries4°", 5, "He", "Tav"],
    [29 + 59.8 / 60, "Aries29°", 30, "Heth", "Qoph"],
    [359.99, "Pisces29°", 360, "Heth", "Qoph"],
  ];
  for (const [longitude, key, circleDegrees, genius, demon] of rows) {
    const found = lookupGuardianPoint({ longitude }, "sun");
    assert.deepEqual(
      [found.key, found.circleDegrees, found.genius.name, found.demon.name],
      [key, circleDegrees, genius, demon],
    );
  }
  assert.throws(() => englishTableToHebrew("AB1"), { message: "无法转换英文字母 1" });
  // 0.99 × 5 = 4.95 is cut to 4, the last index of five, so a high draw doesn't run past the end.
  assert.equal(randomIndexFrom(undefined, () => 0.99)(5), 4);
});

test("anchors follow the rising sign and gather their points", () => {
  // Mercury at 160° is 1° from the ascendant at 161° and exactly 120° from the Moon at 40°, which
  // yields the two reasons checked below.
  const mercury = { ...at(160), speed: 1 };
  const virgo = { ascendant: at(161), midheaven: at(70), planets: { sun: at(159), moon: at(40), mercury } };
  const strong = calculateGuardianResonance(virgo);
  assert.deepEqual(strong.anchors[0].components, { base: 52, dignity: 24, house: 9, angles: 6, aspects: 9, motion: 2 });
  // The components above add up to 102, yet the strength is 95: the sum isn't passed on as it
  // stands.
  assert.deepEqual([strong.strength, strong.strengthLabel], [95, "高亮稳定"]);
  assert.ok(
    strong.anchors[0].reasons.includes("靠近上升 1.0°") && strong.anchors[0].reasons.includes("三分相月亮 0.0°"),
  );

  const far = { sun: at(10), moon: at(20) };
  const scorpio = calculateGuardianResonance({
    ascendant: at(215),
    planets: far,
    guardianPoints: { uranus: { ...at(55), speed: -1 }, pluto: { ...at(275), speed: 1 } },
  });
  // Counted from Scorpio as the first sign, 55° in Taurus is the seventh and 275° in Capricorn the
  // third.
  assert.deepEqual(
    scorpio.anchors.map(({ house, score }) => [house, score]),
    [
      [7, 59],
      [3, 51],
    ],
  );
  // With two anchors the strength is their mean: (59 + 51) / 2 = 55.
  assert.deepEqual([scorpio.strength, scorpio.strengthLabel], [55, "温和稳定"]);
  assert.match(scorpio.advice, /^这次的象征线索比较清楚/);
  const { uranus, pluto } = GUARDIAN_PLANET_PROFILES;
  // The actions take turns: the first of each anchor, then the second of the leading one.
  assert.deepEqual(scorpio.syncActions, [uranus.sync[0], pluto.sync[0], uranus.sync[1]]);

  const gemini = { ascendant: at(65), planets: { ...far, mars: at(100) }, guardianPoints: { northNode: at(5) } };
  const limited = calculateGuardianResonance(gemini);
  assert.deepEqual([limited.coverage, limited.anchors[0].origin], ["limited", "平均北交点位于白羊座"]);
  // Both points lead to the same anchor, so there is one entry whose origin names the two, Chiron
  // first although the node is given first.
  const merged = calculateGuardianResonance({ ...gemini, guardianPoints: { northNode: at(5), chiron: at(215) } });
  assert.deepEqual(
    merged.anchors.map(({ origin }) => origin),
    ["凯龙星位于天蝎座、平均北交点位于白羊座"],
  );

  assert.throws(() => calculateGuardianResonance({ ascendant: at(Number.NaN) }), { message: "缺少有效上升点" });
  // A usable ascendant isn't enough. Leo rising without planets finds no anchor at all, while
  // Scorpio rising below knows which planet it needs and names it.
  assert.throws(() => calculateGuardianResonance({ ascendant: at(130) }), { message: "守护线索缺少可复算的行星锚点" });
  assert.throws(() => calculateGuardianResonance({ ascendant: at(215) }), { message: "缺少uranus位置" });
});

test("no two planets say the same", () => {
  const texts = Object.values(GUARDIAN_PLANET_PROFILES).flatMap(({ trait, sync, strengthen }) => [
    trait,
    ...sync,
    ...strengthen,
  ]);
  // The size checks two things at once: a repeated text would make the set smaller, an added one
  // would make it larger.
  assert.equal(new Set(texts).size, 70);
});
