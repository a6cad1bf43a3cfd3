/*
 * Covers the way from a question to its answer: a seed lays the chart, the chart is checked
 * against its own mothers, the question picks a subject, and subject and judge give the tone of
 * the text. Questions that speak of danger leave this path and get a message about help instead.
 * Several tests share the chart of the seed "abc" and depend on its figures staying the same.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { ProfileRecord } from "../../src/contract/chart.ts";
import type { CastFigure, ShieldChart } from "../../src/contract/geomancy.ts";
import { addFigures, figureFromLines } from "../../src/core/geomancy/figures.ts";
import { readingParagraphs } from "../../src/core/geomancy/paragraphs.ts";
import { classifyQuestion, urgentHelp } from "../../src/core/geomancy/question.ts";
import { interpretChart } from "../../src/core/geomancy/reading.ts";
import { geomancySeed } from "../../src/core/geomancy/seed.ts";
import { createSeededShieldChart, createShieldChart, validateShieldChart } from "../../src/core/geomancy/shield.ts";

const names = (figures: readonly CastFigure[]) => figures.map(({ name }) => name).join(", ");
const figure = (pattern: string) => figureFromLines([...pattern]);

test("a seed lays down the whole chart, the same at every call", () => {
  const chart = createSeededShieldChart("abc");
  // Each row follows from earlier ones. The first lines of the mothers, 1, 1, 2, 2, make the first
  // daughter, Fortuna Minor; neighbouring figures add up to the nieces, those to the witnesses and
  // those to the judge. The reconciler is the judge plus the first mother.
  assert.deepEqual(
    [chart.mothers, chart.daughters, chart.nieces, chart.witnesses, [chart.judge, chart.reconciler]].map(names),
    [
      "Laetitia, Laetitia, Conjunctio, Populus",
      "Fortuna Minor, Albus, Albus, Populus",
      "Populus, Conjunctio, Cauda Draconis, Albus",
      "Conjunctio, Fortuna Minor",
      "Amissio, Albus",
    ],
  );
  assert.deepEqual(createSeededShieldChart("abc"), chart);
  const plain = createSeededShieldChart("");
  assert.equal(
    names([...plain.mothers, plain.judge]),
    "Tristitia, Cauda Draconis, Caput Draconis, Rubeus, Fortuna Major",
  );
});

test("figures are added row by row", () => {
  // Here just a 1 makes a single point; 0, 2 and 7 all become 2, so the figure is 1222.
  assert.equal(figureFromLines(["1", 0, 2, 7]).name, "Laetitia");
  // Equal lines add up to 2 and different ones to 1, so 1121 plus 1111 is 2212.
  assert.equal(addFigures(figure("1121"), [1, 1, 1, 1]).name, "Albus");
  assert.throws(() => figureFromLines([1, 2, 1]), { message: "地占图形必须包含四行" });
});

test("a chart from elsewhere must follow from its mothers", () => {
  const chart = createSeededShieldChart("abc");
  // Adding does not depend on order, so swapped witnesses still give the right judge and only
  // their own check can notice. The last row alters the judge's lines but nothing else in it; 1 +
  // 2 + 2 + 2 = 7 is odd, whereas a judge that follows from four mothers has an even count.
  const changed: [Partial<ShieldChart>, string][] = [
    [{ daughters: chart.mothers, nieces: chart.mothers }, "子形推导校验失败"],
    [{ nieces: chart.daughters }, "侄形推导校验失败"],
    [{ witnesses: [...chart.witnesses].reverse() }, "证人推导校验失败"],
    [{ judge: chart.reconciler }, "裁判推导校验失败"],
    [{ judge: { ...chart.judge, lines: [1, 2, 2, 2] } }, "裁判点数奇偶校验失败"],
  ];
  for (const [change, message] of changed)
    assert.throws(() => validateShieldChart({ ...chart, ...change }), { message });
  // The reconciler is not held against the mothers, so another figure in its place passes.
  assert.ok(validateShieldChart({ ...chart, reconciler: chart.judge }));
});

test("a question leads to its house", () => {
  const questions: [question: string, domain: string, score: number, house?: number][] = [
    ["", "general", 0, 1],
    ["东西丢了找不到钥匙", "lost-property", 18, 2],
    ["孩子走失了怎么办", "safety", 22, 7],
    ["换工作还是搬家", "ambiguous", 7],
    ["最近压力大还是该换个公司", "ambiguous", 5],
    ["工作还是考研", "study", 9, 9],
    ["投资的消息", "money", 8, 2],
    ["他什么时候回复我", "communication", 17, 3],
  ];
  // An ambiguous question has no house; the missing entry in its row compares as undefined.
  for (const [question, ...expected] of questions) {
    const { id, score, house } = classifyQuestion(question);
    assert.deepEqual([id, score, house], [expected[0], expected[1], expected[2]], question);
  }
});

test("subject and judge decide the tone together", () => {
  // For "1211 2222" the right witness is 1211 and the left 1222, and their sum 2211 is 大吉, the
  // judge.
  const charts: [mothers: string, tone: string, contrast: string][] = [
    ["1211 2222", "偏支持", "裁判位置的大吉（偏支持）"],
    ["1211 1121", "仍在变化", "裁判位置的失去（需要谨慎）"],
    ["1121 2121", "需要谨慎", "裁判位置的群众（仍在变化）"],
    ["1212 2122", "需要谨慎", "左证人位置的龙尾（需要谨慎）"],
    ["1212 2222", "需要谨慎", "右证人位置的群众（仍在变化）"],
  ];
  for (const [mothers, tone, contrast] of charts) {
    // Two more mothers without a single point leave the rest to these two.
    const bits = [...`${mothers}22222222`.replace(" ", "")].map((digit) => (digit === "1" ? 7 : 0));
    // Sixteen draws are taken in order, four for each mother; 7 counts as a single point and 0 as
    // two.
    const { toneLabel, readingPlan } = interpretChart(createShieldChart(() => bits.shift()!));
    assert.deepEqual([toneLabel, readingPlan.why_not_nearest_symbol.split("不能替代")[0]], [tone, contrast]);
  }
});

test("a reading answers, names its grounds and keeps its text in order", () => {
  const chart = createSeededShieldChart("abc");
  const reading = interpretChart(chart, "什么时候\u3000 能升职", { dateKey: "2026-01-05" });
  // Counted through mothers, daughters and nieces, the second niece is the tenth figure, the place
  // from which this question is read.
  assert.equal(reading.subjectFigure.name, names([chart.nieces[1]]));
  assert.equal(reading.toneLabel, "需要谨慎");
  assert.equal(reading.qualityScore, 12);
  const paragraphs = readingParagraphs(reading.text);
  // Splitting may neither drop nor add a character, so the paragraphs must join to the very same
  // text.
  assert.equal(paragraphs.join(""), reading.text);
  assert.deepEqual(
    paragraphs.map((paragraph) => paragraph.slice(0, 6)),
    ["你问的是：“", "先说结论：眼", "白话说，当前", "这次与你问题", "问问自己：哪", "本次可复核种", "想了解为什么"],
  );
  assert.match(paragraphs[2], /具体哪天/);
  assert.match(paragraphs[5], /2026-01-05、当前观测地点；/);
  assert.doesNotMatch(interpretChart(chart, "升职").text, /可复核种子|具体哪天/);
  assert.ok(interpretChart(chart, "问".repeat(65)).text.startsWith(`你问的是：“${"问".repeat(64)}…”`));
  // For an illness the words of tone are barred from everything before the closing explanation,
  // and from the label too.
  const ill = interpretChart(chart, "检查结果不好，我的病能恢复吗");
  assert.doesNotMatch(ill.text.split("想了解为什么")[0]! + ill.toneLabel, /支持|谨慎|阻力|推进/);
  assert.equal(readingParagraphs(ill.text).join(""), ill.text);
  assert.throws(() => interpretChart(chart, "换工作还是搬家"), {
    message: "问题同时涉及“家宅、房屋与居住安排”和“事业、职位与公众发展”。请只保留一个主题后再排盘。",
  });
});

test("somebody in danger is told whom to call, and nothing else", () => {
  // Several rows with null hold an alarming phrase inside a harmless one: 会不会死 in 会不会死机, 轻生 in
  // 年轻生孩子, 自伤 in 独自伤心. They must remain ordinary questions.
  const questions: [question: string, help: RegExp | null][] = [
    ["孩子走失了怎么办", /找人.*110/],
    ["要不要结束自己的生命", /12356.*120 或 110/],
    ["不想活了，离职还是分手", /12356/],
    ["我想去死", /12356/],
    ["老人走丢了怎么办", /找人.*110/],
    ["我家狗走失了能找到吗", /宠物医院/],
    ["老公又动手打我，该不该离婚", /马上离开.*110/],
    ["我想杀了他", /12356/],
    ["手术以后妈妈会不会死", /主治医生/],
    ["妈妈走了以后我该怎么过", /有人离开了/],
    ["爷爷去世，遗产怎么分", null],
    ["我是不是很没用", /不看盘.*12356/],
    ["我失败的项目还能重来吗", null],
    ["猫会不会死", null],
    ["手机会不会死机", null],
    ["老板会不会砍我的预算", null],
    ["孕晚期能不能出国", null],
    ["想死你了，什么时候见面", null],
    ["年轻生孩子好吗", null],
    ["独自伤心，怎么走出来", null],
    ["他会不会打我电话", null],
    ["要不要结束自己的单身生活", null],
    ["剧本杀人不够怎么办", null],
  ];
  const chart = createSeededShieldChart("abc");
  for (const [question, help] of questions) {
    const text = urgentHelp(question);
    assert.ok(help ? help.test(text) : text === "", `${question} ${text}`);
    if (!help) continue;
    // Help takes precedence over sorting by topic, so a question that names both a job and a
    // parting is answered here instead of being refused as ambiguous.
    const reading = interpretChart(chart, question);
    assert.equal(reading.text, text);
    assert.doesNotMatch(JSON.stringify(reading.readingPlan) + reading.toneLabel, /结论|支持|谨慎/);
  }
});

test("the seed holds question, person, place and day", () => {
  // A missing text leaves an empty field and a missing number a zero, so each value keeps its
  // place between the bars.
  const none = "问题||||0.000000|0.000000|0.000000|0.000000|0.000000|0.000000|0.000000|0.000000||0.000000|0.000000|0";
  assert.equal(geomancySeed(" 问题\t", null, null, "2026-01-05"), `${none}|2026-01-05|shield-chart-v2`);
  const record = {
    user: { birthDate: "2000-01-24", birthTime: "04:40", cityId: "3301" },
    chart: { sun: { longitude: 303.5 }, ascendant: { longitude: 0.25 }, planets: { venus: { longitude: 264 } } },
  } as unknown as ProfileRecord;
  const place = { id: "1101", latitude: 39.9, longitude: 116.4, timezoneOffsetMinutes: 480 };
  // The full-width Ａ is folded to a plain A, and degrees are written with six decimals, so that
  // equal input spells the same seed.
  assert.equal(
    geomancySeed("Ａ 问", record, place, "2026-01-05"),
    "A 问|2000-01-24|04:40|3301|303.500000|0.000000|0.250000|0.000000|264.000000|0.000000|0.000000|0.000000|1101|39.900000|116.400000|480|2026-01-05|shield-chart-v2",
  );
});
