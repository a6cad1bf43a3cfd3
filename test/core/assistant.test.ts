/*
 * Checks what the assistant may send and which passages it picks. One group replaces names, birth
 * data, places, contacts and long numbers with neutral words; a second makes the page's figures
 * coarser; the last ranks passages against a question, cuts long ones and keeps them within
 * limits.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { byRelevance, piecesOf, withinLimits } from "../../src/core/assistant/choose.ts";
import { coarse, hider } from "../../src/core/assistant/hide.ts";

test("a text that leaves the page doesn't tell whose it is", () => {
  const somebody = (name: string, birthDate = "", ...places: string[]) => ({ name, birthDate, places });
  // The names overlap on purpose: 林听澜 must go before 听澜, or its first character would be left
  // standing. The second list holds further strings to hide, here an hour and a town.
  const hide = hider(
    [
      somebody("林听澜", "2000-01-24", "浙江省 · 杭州市中心"),
      somebody("听澜"),
      somebody("An", "1988-11-02"),
      somebody("安"),
      somebody("C++ (小陈)"),
    ],
    ["04:40", "杭州市"],
  );
  // Latin names match in either case but as whole words, so AN goes while Analysis and Joan stay.
  // The one-character name 安 is left alone, or 安心 would be broken. A birth date is found in
  // several spellings, yet 2000年1月2日 is not mistaken for the start of 2000年1月24日.
  for (const [said, sent] of [
    ["林听澜的电话是13812345678。", "当前档案的电话是[私人信息已隐藏]。"],
    ["听澜和 AN 在杭州市，安心就好", "当前档案和 当前档案 在当前档案，安心就好"],
    ["C++ (小陈)的 Analysis 与 Joan", "当前档案的 Analysis 与 Joan"],
    ["按浙江省 · 杭州市中心地理坐标", "按当前档案地理坐标"],
    ["生于2000年1月24日 04:40，不是2000年1月2日", "生于当前档案 当前档案，不是2000年1月2日"],
    ["2000/01/24、2000.1.24号、20000124、1988-11-02", "当前档案、当前档案、[私人信息已隐藏]、当前档案"],
    ["写信到 ting.lan+a@mail.example.com，或 an@an-lin.cn", "写信到 [联系方式已隐藏]，或 [联系方式已隐藏]"],
    [
      "+86 138-1234-5678，8613812345678，１３８１２３４５６７８",
      "[私人信息已隐藏]，[私人信息已隐藏]，[私人信息已隐藏]",
    ],
    ["0571-88886666，+1 (415) 555-2671", "[私人信息已隐藏]，[私人信息已隐藏]"],
    ["证件33010220000124123X，330102 20000124 1234", "证件[私人信息已隐藏]，[私人信息已隐藏]"],
    ["按 30.2741°, 120.1551° 的坐标，儒略日 2451567.36111", "按 [私人信息已隐藏] 的坐标，儒略日 [私人信息已隐藏]"],
    ["太阳 水瓶座 3°12′51″，Leo12°א", "太阳 水瓶座，Leoא"],
    // What names nobody stays as it is.
    [
      "2026-12-25 20:00 至 2026-12-26 08:00，偏差 1.04°，UTC+08:00",
      "2026-12-25 20:00 至 2026-12-26 08:00，偏差 1.04°，UTC+08:00",
    ],
  ]) {
    assert.equal(hide(said!), sent);
  }
});

test("the page's figures lead neither to a town nor to an hour of birth", () => {
  // Figures are rounded to whole degrees, -20.53 to -21, and a clock time after a date is dropped
  // with the date kept.
  for (const [said, sent] of [
    ["方位角 300.85°、高度 -20.53°，位于地平线下", "方位角 301°、高度 -21°，位于地平线下"],
    ["2026年12月25日 06:53 · 2026年12月25日 17:05", "2026年12月25日 · 2026年12月25日"],
    [
      "行运水星合相本命金星（当前偏差 0.44°；计算精确点 12/25 08:17）",
      "行运水星合相本命金星（当前偏差 0°；计算精确点 12/25）",
    ],
  ]) {
    assert.equal(coarse(said!), sent);
  }
});

test("a question takes the passages that speak of it, within its limits", () => {
  const passage = (title: string, text: string, editable = false) => ({ title, text, editable });
  const page = [
    passage("占卜区 · 逆位怎么读", "迟迟不动"),
    passage("每日运势 · 日期", "星期五 Venus ales"),
    passage("每日运势 · 今日解析", "先做一件小事", true),
    passage("星图 · 月宿", "这一宿讲的是休息"),
    passage("每日运势 · 关系沟通", "说清楚"),
    passage("魔法图书馆 · 长文", "𠮷".repeat(2000)),
  ];
  // The passages on 关系 and 休息 lead. The editable one then passes two that stand earlier on the
  // page; sharing just 怎么 with the question gives no lead. The rest keep page order.
  const titles = byRelevance(page, "关系里怎么休息？vale").map(({ title }) => title);
  assert.deepEqual(titles, [
    "每日运势 · 关系沟通",
    "星图 · 月宿",
    "每日运势 · 今日解析",
    "占卜区 · 逆位怎么读",
    "每日运势 · 日期",
    "魔法图书馆 · 长文（片段1）",
    "魔法图书馆 · 长文（片段2）",
  ]);
  // This character takes two UTF-16 units, so counting by code points proves that the cut at 1600
  // splits no pair.
  assert.deepEqual(
    piecesOf("𠮷".repeat(2000)).map((piece) => [...piece].length),
    [1600, 400],
  );

  const lengths = (kind: "page" | "question", ...given: number[]) => {
    const { taken, left } = withinLimits(
      given.map((length) => passage("", "字".repeat(length))),
      kind,
    );
    return [taken.map(({ text }) => text.length), left];
  };
  // 1801 is too long by itself. 1800 and 1700 make 3500; 101 would pass 3600 and is skipped, while
  // the later 100 still fits.
  assert.deepEqual(lengths("question", 1801, 1800, 1700, 101, 100), [[1800, 1700, 100], 2]);
  // Here the number of passages is the limit: twelve are taken and two left.
  assert.deepEqual(lengths("question", ...Array(14).fill(10)), [Array(12).fill(10), 2]);
});
