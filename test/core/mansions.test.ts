import assert from "node:assert/strict";
import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import { test } from "node:test";
import { DIGESTS } from "../../content/mansions/digests.ts";
import type { MansionSky } from "../../src/contract/mansions.ts";
import { shortDegree } from "../../src/core/mansions/degree.ts";
import { calculateMansion, SPAN } from "../../src/core/mansions/election.ts";
import { MANSIONS } from "../../src/core/mansions/records.ts";

/** Moon at 30° in a growth mansion, nothing near her, no help, waxing. */
const calm: MansionSky = {
  moonLongitude: 30,
  sunLongitude: 330,
  marsLongitude: 75,
  saturnLongitude: 75,
  venusLongitude: 75,
  jupiterLongitude: 75,
  phaseAngle: 60,
};

test("the Moon's longitude finds its mansion, also at the borders", () => {
  const rows: [longitude: number, number: number, range: string][] = [
    [0, 1, "白羊 0°00′–白羊 12°51′"],
    [360, 1, "白羊 0°00′–白羊 12°51′"],
    [SPAN * 3 - 1e-12, 4, "金牛 8°34′–金牛 21°25′"],
    [270, 22, "摩羯 0°00′–摩羯 12°51′"],
    [359.99, 28, "双鱼 17°08′–白羊 0°00′"],
    [360 - 1e-11, 28, "双鱼 17°08′–白羊 0°00′"],
  ];
  for (const [moonLongitude, number, range] of rows) {
    const reading = calculateMansion({ ...calm, moonLongitude });
    assert.deepEqual([reading.number, `${shortDegree(reading.start)}–${shortDegree(reading.end)}`], [number, range]);
  }
});

test("the rules of election give points, grade and reasons", () => {
  const best = { venusLongitude: 90 };
  const rows: [what: string, sky: Partial<MansionSky>, score: number, grade: string, reason: string][] = [
    ["all well", best, 88, "很强", "盈月与增长用途同向 +8"],
    [
      "neutral mansion",
      { ...best, moonLongitude: 275, sunLongitude: 200, venusLongitude: 335 },
      83,
      "很强",
      "本宿安全用途不限定盈亏月 +3",
    ],
    ["new moon is not waxing", { phaseAngle: 0 }, 65, "适合", "亏月与增长用途反向 -5"],
    ["full moon is not waxing", { phaseAngle: 180 }, 65, "适合", "亏月与增长用途反向 -5"],
    ["at the border of burning", { sunLongitude: 38.5 }, 33, "不建议", "距太阳 8.5°，按 8.5° 阈值记为燃烧 -30"],
    ["just outside it", { sunLongitude: 38.51 }, 78, "适合", "距太阳 8.5°，未落入燃烧阈值 +15"],
    ["Mars within its orb", { marsLongitude: 126 }, 66, "适合", "月亮与火星硬相位容许度 6.0° -12"],
    ["Mars outside it", { marsLongitude: 126.1 }, 78, "适合", "月亮未落入火星 6° 硬相位 0"],
    [
      "the nearer benefic is named",
      { venusLongitude: 96, jupiterLongitude: 146 },
      88,
      "很强",
      "月亮与木星成 6° 内六分/三分相 +10",
    ],
    [
      "Venus wins a tie",
      { venusLongitude: 95, jupiterLongitude: 145 },
      88,
      "很强",
      "月亮与金星成 6° 内六分/三分相 +10",
    ],
    [
      "all ill",
      { sunLongitude: 30, marsLongitude: 120, saturnLongitude: 210, phaseAngle: 300 },
      0,
      "不建议",
      "月亮与土星硬相位容许度 0.0° -12",
    ],
  ];
  for (const [what, sky, score, grade, reason] of rows) {
    const reading = calculateMansion({ ...calm, ...sky });
    assert.deepEqual([reading.score, reading.grade], [score, grade], what);
    assert.equal(reading.reasons.length, 5, what);
    assert.ok(reading.reasons.includes(reason), `${what}: ${reading.reasons.join("；")}`);
  }
});

test("every mansion has its texts, and only the lost one lacks its image", () => {
  assert.equal(MANSIONS.length, 28);
  const numbers = (holds: (mansion: (typeof MANSIONS)[number]) => boolean) =>
    MANSIONS.flatMap((mansion, index) => (holds(mansion) ? [index + 1] : []));
  const fixedElection = MANSIONS[0]!.ritual!.election;
  assert.deepEqual(
    numbers(({ ritual }) => ritual === null),
    [22],
  );
  assert.deepEqual(
    numbers(({ missingText }) => missingText),
    [22],
  );
  assert.deepEqual(
    numbers(({ missingFigure }) => missingFigure),
    [2, 3],
  );
  assert.deepEqual(
    numbers(({ ritual }) => ritual !== null && ritual.election !== fixedElection),
    [21, 23, 24, 25, 26, 27, 28],
  );

  const steps = MANSIONS.flatMap(({ ritual }) => (ritual ? Object.values(ritual) : []));
  const texts = MANSIONS.flatMap(({ practice, latin, historical }) => [practice, latin, historical]);
  assert.ok([...steps, ...texts].every((text) => text.trim()));
  assert.equal(MANSIONS.flatMap(({ uses }) => uses).length, 168);
  assert.equal(new Set(texts).size, texts.length, "no mansion repeats another");
});

test("published digests are those of the files in the repository", () => {
  for (const [path, digest] of Object.entries(DIGESTS)) {
    const found = createHash("sha256").update(readFileSync(path)).digest("hex").toUpperCase();
    assert.equal(digest, found, `${path} has changed: node --import tsx workshop/digests/mansions.ts`);
  }
});
