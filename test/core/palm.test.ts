/*
 * Checks the way from a palm photo to a report: pixels give a quality and suggested features,
 * confirmed features give scores, and scores give the text. The photos are drawn in memory, so
 * that brightness and the place of the lines are known exactly. Scoring and report are tested with
 * feature lists of their own and don't depend on what the photo tests find.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { PalmFeature } from "../../content/palm/talents.ts";
import { analyzePixels, type Hand } from "../../src/core/palm/photo.ts";
import type { Box } from "../../src/core/palm/pixels.ts";
import { palmReport, scoreTalents } from "../../src/core/palm/report.ts";

const [WIDTH, HEIGHT] = [480, 640];

/** A photo that is grey all over, but for fine upright lines inside a box. */
function photo(grey: number, [left, top, right, bottom]: Box = [0, 0, 0, 0]) {
  // The grey is written to the alpha channel as well. The stripes below change just the three
  // colour channels.
  const data = new Uint8ClampedArray(WIDTH * HEIGHT * 4).fill(grey);
  // Two of four columns are darkened, which makes upright stripes two pixels wide. The default box
  // is empty, so these loops then do nothing.
  for (let y = top; y < bottom; y += 1) {
    for (let x = left; x < right; x += 1) if (x % 4 < 2) data.fill(20, (y * WIDTH + x) * 4, (y * WIDTH + x) * 4 + 3);
  }
  return { data, width: WIDTH, height: HEIGHT };
}

const seen = (sample: ReturnType<typeof analyzePixels>) =>
  Object.entries(sample.suggestions).flatMap(([feature, isSeen]) => (isSeen ? [feature] : []));

test("a photo of one grey shows nothing", () => {
  // Quality falls with the light even where there is nothing to see: 42 at medium grey, 24 at 35,
  // and 17.7 at black, not zero.
  for (const [grey, quality] of [
    [135, 42],
    [35, 24],
    [0, 17.7],
  ] as const) {
    const sample = analyzePixels(photo(grey), "left");
    assert.ok(Math.abs(sample.quality - quality) < 0.01, `${grey}: ${sample.quality}`);
    assert.ok(Math.abs(sample.all.mean - grey) < 0.01 && sample.all.contrast < 0.1);
    assert.deepEqual(seen(sample), []);
  }
});

test("lines below the little finger are found at the right of a left palm and at the left of a right one", () => {
  // The boxes mirror each other in the width of 480: 480 − 420 = 60 and 480 − 320 = 160.
  const edge: Record<Hand, Box> = { left: [320, 380, 420, 540], right: [60, 380, 160, 540] };
  for (const hand of ["left", "right"] as const) {
    const other = hand === "left" ? "right" : "left";
    assert.ok(seen(analyzePixels(photo(150, edge[hand]), hand)).includes("moonLines"));
    // The same picture read as the other hand must not show the feature, which proves that the
    // side is taken into account.
    assert.ok(!seen(analyzePixels(photo(150, edge[hand]), other)).includes("moonLines"));
  }
  // The stripes cover the area of `moonLines` too, but lines that are everywhere count as texture
  // and not as a mark of one place.
  const fine = analyzePixels(photo(150, [0, 0, WIDTH, HEIGHT]), "left");
  assert.deepEqual(seen(fine), ["fineTexture"]);
  assert.equal(fine.quality, 96);
});

test("confirmed features rank the talents", () => {
  const all = "centerCross fateLine curvedHead moonLines mercuryLines saturnMarks intuitionArc fineTexture".split(" ");
  // Fine texture alone lifts dreams from 43 to 51 and communication from 44 to 51. In that tie
  // dreams comes first, although it is last when nothing is confirmed.
  const cases: [features: string[], ranking: string][] = [
    [[], "symbols 48, divination 46, ritual 45, communication 44, dreams 43"],
    [all, "dreams 88, divination 86, symbols 78, ritual 75, communication 67"],
    [["fineTexture"], "dreams 51, communication 51, symbols 48, divination 46, ritual 45"],
  ];
  for (const [features, ranking] of cases) {
    const ranked = scoreTalents(features as PalmFeature[]);
    assert.equal(ranked.map(({ id, score }) => `${id} ${score}`).join(", "), ranking);
  }
});

test("the report names what was confirmed and how well the photo could be read", () => {
  // The features are given in the opposite order to the one the text uses, so the report has an
  // order of its own. 44.6 is rounded to 45 in the closing line.
  const { sections, length, meta } = palmReport(["fateLine", "centerCross"], 44.6);
  const [conclusion, photoText] = sections.map(([, text]) => text);
  assert.match(conclusion!, /“符号与体系学习”.*“仪式结构与执行”/);
  assert.match(photoText!, /可读度偏低.*掌心交叉纹、较清楚的纵向主线。/);
  assert.equal(meta, `约 ${length} 字 · 图片只在本机内存处理 · 可读度 45/100`);
  // Braces or “undefined” would mean that a gap in a text template was left unfilled.
  assert.doesNotMatch(JSON.stringify(sections), /[{}]|undefined/);
  assert.match(palmReport([], 68).sections[1]![1], /读得清楚.*没有确认/);
});
