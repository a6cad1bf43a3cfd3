/*
 * Checks how written fields become a journal entry, which input is refused, and how entries are
 * sorted, fall due and are summed up. The entries come from `createEntry` with a fixed id and
 * moment, so equal input gives equal output. Due times depend on the time zone set before the
 * tests run.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { checkWritten, createEntry } from "../../src/core/journal/entry.ts";
import { isDue, newestFirst, snapshotSummary } from "../../src/core/journal/reading.ts";

// A date with a time but no zone is read as local time, so the expected instants hold for UTC+8:
// 09:30 becomes 01:30Z. A bare date is read as UTC midnight and doesn't shift.
process.env.TZ = "Asia/Shanghai";
const circumstances = { id: "journal-1", now: new Date("2026-12-25T14:00:00Z"), profile: null, sky: null };
/**
 * What a case writes comes last and overrides the two defaults, even with undefined.
 */
const entryOf = (written: object) => createEntry({ title: "题", interpretation: "文", ...written }, circumstances);

test("an entry is made of what was written, whatever the commas, dates and keys", () => {
  // Tags are split at Chinese and Latin commas, trimmed, and cut after twelve. “constructor” is a
  // name that plain objects inherit and mustn't pass as a template. The moon emoji takes two code
  // units, so a cut at 80 would halve it; it is dropped whole.
  const cases: [written: object, expected: object][] = [
    [{ tags: "月相, 梦，,  塔罗" }, { tags: ["月相", "梦", "塔罗"] }],
    [
      { tags: "一,二,三,四,五,六,七,八,九,十,十一,十二,十三" },
      { tags: "一二三四五六七八九十".split("").concat("十一", "十二") },
    ],
    [{ template: "dream" }, { template: "dream" }],
    [{ template: "constructor" }, { template: "astrology" }],
    [{ reviewAt: "2026-03-01" }, { reviewAt: "2026-03-01T00:00:00.000Z" }],
    [{ reviewAt: "2026-03-01T09:30" }, { reviewAt: "2026-03-01T01:30:00.000Z" }],
    [{ title: `${"长".repeat(79)}🌙` }, { title: "长".repeat(79) }],
    [{ outcome: undefined }, { outcome: "", tags: [], reviewAt: null, profileId: null, skySnapshot: null }],
  ];
  for (const [written, expected] of cases) {
    const entry = entryOf(written);
    // Laying the expected fields over the entry changes nothing if they match, so a case needs to
    // name just the fields it is about.
    assert.deepEqual({ ...entry, ...expected }, entry);
  }
});

test("what can't become an entry is refused with the field that is to blame", () => {
  // The first case lacks the interpretation too, yet the title is blamed: one field is reported at
  // a time, in this order.
  const cases: [written: object, refusal: { message: RegExp; field: string }][] = [
    [{ title: "  " }, { message: /请填写日志标题/, field: "title" }],
    [
      { title: "题", interpretation: "\n" },
      { message: /请填写观察、解释或过程/, field: "interpretation" },
    ],
    [
      { title: "题", interpretation: "文", reviewAt: "改天" },
      { message: /日期/, field: "reviewAt" },
    ],
  ];
  for (const [written, refusal] of cases) assert.throws(() => checkWritten(written), refusal);
});

test("entries are told newest first, due from their moment on, and with the sky they have", () => {
  const at = (id: string, createdAt: string) => ({ ...entryOf({}), id, createdAt });
  // b and c share a moment and keep the order in which they were given.
  const sorted = newestFirst([at("a", "2026-01-01"), at("b", "2026-02-01"), at("c", "2026-02-01")]);
  assert.deepEqual(
    sorted.map(({ id }) => id),
    ["b", "c", "a"],
  );

  const reminded = entryOf({ reviewAt: "2026-12-25T22:00" });
  // 22:00 in Shanghai is 14:00Z. One millisecond earlier the entry isn't due; at the moment itself
  // it is.
  const moment = Date.parse("2026-12-25T14:00:00Z");
  assert.deepEqual(
    [moment - 1, moment].map((now) => isDue(reminded, now)),
    [false, true],
  );
  // Once reviewed, an entry is no longer due, even though its time has come.
  assert.equal(isDue({ ...reminded, reviewedAt: "2026-12-25T14:00:00.000Z" }, moment), false);

  const sky = {
    location: { label: "杭州" },
    moon: { phase: "满月", illuminationPercent: 97.7, sign: "巨蟹座" },
    planetaryHour: null,
  };
  assert.equal(snapshotSummary(sky as never), "杭州 · 满月（亮面 97.7%） · 巨蟹座 · 行星时未知");
});
