/*
 * Checks that finished text lines can be taken apart into fields again, that bar values stay
 * within their limits, and that stars on a ring keep their distance. The line tests use whole
 * sentences as samples, since the parsers depend on the exact wording and separators. The star
 * tests go from longitudes through `spread`, which settles the angles, to `placeStars`, which
 * turns them into coordinates.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { guideRatio, mansionPercent } from "../../src/core/guidance/bars.ts";
import { guideEventParts, guideFactParts, guidePlanetStatus } from "../../src/core/guidance/lines.ts";
import { guidePolygonPoints, placeStars, spread } from "../../src/core/guidance/star-chart.ts";

// Lines as the engine wrote them on 25 December 2026.
const jupiter =
  "木星狮子座 26°46′ · 接近留为什么：地心黄经 146.781°；前后各 6 小时差分速度 -0.040°/日，速度为负判作逆行，接近零标记为“接近留”。";
/**
 * Value and next label run together without a separator, as in “31分精确时刻”, so the label words
 * themselves have to serve as borders.
 */
const felt =
  "行运水星 × 本命金星 · 合相出相 · 影响窗口内精确后 5小时31分精确时刻：12月25日 08:17；影响窗口：12月24日 01:42 至 12月26日 14:46。为什么：程序逐时计算两点黄经差。";
const ahead =
  "月亮 × 土星 · 三分相下一次精确相位距精确 1天4小时精确时刻：12月26日 18:15；影响窗口：12月26日 13:25 至 12月26日 23:07。为什么：程序逐时计算。";

test("the engine's lines come apart again", () => {
  assert.deepEqual(guidePlanetStatus(jupiter), {
    name: "木星",
    sign: "狮子座",
    degree: "26°46′",
    state: "接近留",
    longitude: 146.781,
  });
  // The longitude is taken from the explanation after “为什么”. Without that part the rest is still
  // read and the longitude is null.
  assert.equal(guidePlanetStatus("木星狮子座 26°46′ · 逆行")?.longitude, null);
  // One space between planet and sign is enough to break the expected form, and the whole line is
  // then given up as null, not half read.
  assert.equal(guidePlanetStatus("木星 狮子座 26°46′ · 逆行"), null);

  // Some labels touch their value and others are followed by a dot. In the wind line just the
  // first dot divides, so “东南 · 三级” stays together.
  const facts: [line: string, label: string, value: string][] = [
    ["月相与月亮满月 · 亮面 97.9%为什么：月相角为 196.84°。", "月相", "满月 · 亮面 97.9%"],
    ["日出 / 日落升 06:53 · 落 17:05为什么：按坐标计算。", "日出 · 日落", "升 06:53 · 落 17:05"],
    ["当地行星时水星时 · 第9时", "当地行星时", "水星时 · 第9时"],
    ["风 · 东南 · 三级", "风", "东南 · 三级"],
    ["", "今日天象", "—"],
  ];
  for (const [line, label, value] of facts) assert.deepEqual(guideFactParts(line), { label, value });

  assert.deepEqual(guideEventParts(felt), {
    title: "行运水星 × 本命金星",
    aspect: "合相",
    phase: "出相",
    timing: "精确后 5小时31分",
    exact: "12月25日 08:17",
    window: "12月24日 01:42 至 12月26日 14:46",
    why: "程序逐时计算两点黄经差。",
  });
  // This line has no phase, which gives an empty string, and its timing starts at “距精确”, without
  // the words before it.
  const { title, aspect, phase, timing, exact, window } = guideEventParts(ahead);
  assert.deepEqual(
    [title, aspect, phase, timing, exact, window],
    ["月亮 × 土星", "三分相", "", "距精确 1天4小时", "12月26日 18:15", "12月26日 13:25 至 12月26日 23:07"],
  );
  // A sentence that is no event becomes the title as a whole, and the other six fields stay empty.
  const nothing = "未来 45 天内未检出符合阈值的七曜主相位。";
  assert.deepEqual(Object.values(guideEventParts(nothing)), [nothing, "", "", "", "", "", ""]);
});

test("bars stay visible and full bars end", () => {
  // 64 becomes 0.640 and 120 is cut to 1.000, while a missing value or dashes get 0.32. As `map`
  // also passes the index, an optional second parameter would receive it.
  assert.deepEqual([undefined, "--", "", "64", "120"].map(guideRatio), ["0.32", "0.32", "0.060", "0.640", "1.000"]);
  assert.deepEqual(["", "—", "120"].map(mansionPercent), [6, 50, 100]);
});

test("stars stand at their longitudes, counter-clockwise from the top", () => {
  // Seen from the centre at 200, 204 the stars stand at 10°, 40° and 70°: those at 15° and 20°
  // were pushed on to keep 30° apart.
  const centres = placeStars([10, 15, 20], 400, 408).map(({ x, y }) => [x.toFixed(1), y.toFixed(1)].join(" "));
  assert.deepEqual(centres, ["179.2 85.8", "117.7 105.9", "72.2 157.5"]);
  // The corners start at the top, 200 − 174 = 26, and go clockwise, against the direction of the
  // stars.
  assert.equal(guidePolygonPoints(200, 200, 174, 4, 1), "200.0,26.0 374.0,200.0 200.0,374.0 26.0,200.0");
});

test("no two stars lie on each other, on either side of 0° neither", () => {
  const skies: (number | null)[][] = [
    [359, 1, 2, 100, 140, 180, 220],
    [273, 110, 269, 227, 159, 147, 8],
    [0, 90, 180, 270, 270, 270, 270],
    [5, 5, 5, 5, 5, 5, 5],
    [null, null, null, null, null, null, null],
  ];
  for (const sky of skies) {
    const angles = spread(sky).map(({ angle }) => angle);
    // The angles come in ascending order and may pass 360°. The last gap is therefore measured to
    // the first star one turn later.
    const apart = angles.map((angle, place) => (angles[place + 1] ?? angles[0] + 360) - angle);
    // Seven stars need 210° of the circle, so 30° can be kept even when they share one longitude.
    // The tiny allowance is for floating-point error.
    assert.ok(Math.min(...apart) > 30 - 1e-9, `${sky}: ${apart}`);
  }
  // Mercury before 0° keeps its place, the Sun behind it gives way.
  assert.deepEqual(
    spread([1, 359, 100]).map(({ index, angle }) => [index, angle]),
    [
      [1, 359],
      [0, 389],
      [2, 460],
    ],
  );
});
