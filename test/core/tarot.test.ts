/*
 * Exercises the tarot code from the deck's data up to the finished reading. Chance comes from a
 * counting source and cards from short strings of names, so results can be compared exactly. The
 * first tests check the deck, the shuffle and the text cutting; the later ones pass drawn cards, a
 * topic and a spread to `interpretation` and look for phrases in the text it returns. The expected
 * phrases are literal, so a change of wording or of card order shows up here.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { CARDS, cardImage, validateDeck } from "../../src/core/tarot/deck.ts";
import { interpretation } from "../../src/core/tarot/interpretation.ts";
import { clipChars, takeSentences } from "../../src/core/tarot/length.ts";
import { secureRandomInt, shuffleDeck } from "../../src/core/tarot/shuffle.ts";

/** A source that yields `values[0]`, `values[1]`, … and then the place itself. */
function counting(values: number[] = []) {
  // Shared by both returned functions, so a test can ask afterwards how many random numbers were
  // used.
  let drawn = 0;
  const getRandomValues = (list: Uint32Array) => {
    // Only the first element is filled, so the source suits callers that ask for one number at a
    // time. With `[7]` it yields 7, then 1, then 2.
    list[0] = values[drawn] ?? drawn;
    drawn++;
    return list;
  };
  return { getRandomValues, drawn: () => drawn } as unknown as Crypto & { drawn(): number };
}

/** `major-00`, or `-major-00` for a reversed card. */
const cards = (names: string) =>
  names.split(" ").map((name) => ({ id: name.replace(/^-/, ""), reversed: name.startsWith("-") }));

test("the deck is whole, and every card has a picture in both decks", () => {
  assert.deepEqual(validateDeck(), { valid: true, count: 78, majors: 22, minors: 56 });
  assert.equal(cardImage("major-00"), "./assets/divination/cards/major-00.webp?v=20260913.120");
  // This pins the order of `CARDS` as well: the entry at index 46 has to be the page of cups.
  assert.equal(cardImage(CARDS[46]!, "waite"), "./assets/divination/cards-waite/cups-page.webp?v=20260913.120");
  assert.throws(() => cardImage("major-22"), { message: "未知塔罗牌：major-22" });
  assert.throws(() => cardImage(""), { message: "未知塔罗牌：空值" });
});

test("no theme is told twice, and every step fits a reading", () => {
  // Major cards contribute their upright and reversed themes, minor cards only the upright ones.
  const themes = CARDS.flatMap(({ arcana, upright, reversed }) =>
    `${upright}${arcana === "major" ? `、${reversed}` : ""}`.split("、"),
  );
  // `indexOf` finds the first occurrence, so a repeated theme survives the filter and is named in
  // the failure.
  assert.deepEqual(
    themes.filter((theme, index) => themes.indexOf(theme) !== index),
    [],
  );
  // `clipChars` returns a text that fits unchanged, so any difference means a step longer than 24
  // characters.
  assert.deepEqual(
    CARDS.filter(({ move }) => clipChars(move, 24) !== move),
    [],
  );
});

test("a shuffle is the same for the same chance, and leans to no card", () => {
  const deck = shuffleDeck({ useReversals: true, cryptoSource: counting() });
  const ids = deck.map(({ card }) => card.id);
  assert.deepEqual(ids.slice(0, 5), ["coins-07", "cups-06", "coins-09", "swords-09", "cups-king"]);
  assert.deepEqual(ids.slice(-3), ["major-02", "major-01", "major-00"]);
  // The counter alternates between even and odd, and so do the orientations, beginning with a
  // reversed card at place 0.
  assert.ok(deck.every(({ reversed }, place) => reversed === (place % 2 === 0)));
  // 2 ** 32 leaves a remainder of 1 when divided by 3, so the highest number would favour the
  // result 0. It has to be thrown away: the second draw, 5, gives 5 % 3 = 2 after two draws.
  const late = counting([2 ** 32 - 1, 5]);
  assert.deepEqual([secureRandomInt(3, late), late.drawn()], [2, 2]);
  for (const wrong of [0, 1.5, 2 ** 32 + 1, "3" as unknown as number]) {
    assert.throws(() => secureRandomInt(wrong, counting()), /随机上限/);
  }
  // Node has a global `crypto`, yet options without a source are refused: callers must pass one.
  assert.throws(() => shuffleDeck({}), { message: "当前浏览器不支持安全随机数" });
});

test("texts are cut at their own punctuation", () => {
  // Six characters exceed the limit of 5, so the text ends at its comma, which becomes a full
  // stop.
  assert.equal(clipChars("一二三，五六", 5), "一二三。");
  // The sentences have 3, 5 and 2 characters. The second would make 8, over the limit of 7, and
  // the third is not pulled forward although it would fit.
  assert.equal(takeSentences("一二。三四五六。七。", 7), "一二。");
  // Not even the first sentence fits, so it is clipped to three characters and a stop.
  assert.equal(takeSentences("一二三四五六。", 4), "一二三。");
});

test("one reading, word for word", () => {
  const reading = interpretation(cards("major-00 -cups-02 coins-03"), "love", "three", "girlfriend");
  // The advice is three paragraphs parted by blank lines. The cast only informs the type checker;
  // a missing paragraph fails at `assert.match`.
  const [story, relation, action] = reading.advice.split("\n\n") as [string, string, string];
  assert.match(
    story,
    /^宝，你听我捋一下，三张不能拆开念：现状位愚人正位先把“.+”摆出来；关键位圣杯2逆位在这里拧了个方向，/,
  );
  assert.match(relation, /^圣杯要认同，星币要落地：.+证明。唯一的逆位就是转折点，前后牌都要绕过它才能接上。$/);
  assert.match(action, /^宝，所以咱先稳一下，.+再借愚人试一件.+如果圣杯2逆位提醒的麻烦/);
  assert.equal(reading.qualityScore, 12);
  // The analysis is a chain of `label=text` pairs joined by semicolons and closed by a full stop.
  const year = interpretation(cards("cups-01 cups-02 cups-03 cups-04 cups-05"), "love", "five").analysis;
  assert.match(year, /^(根源|现状|阻力|助力)[^；]+=[^；]+(；[^；]+=[^；]+)*。$/);
  assert.equal(interpretation(cards("major-00")).qualityScore, 10);
  assert.throws(() => interpretation([]), { message: "请先抽取并翻开牌" });
});

test("the cards decide how they are told", () => {
  // Each row needs just one phrase to appear, so rows with the same cards can look at different
  // parts of the advice. In the last row no card is reversed, and the second card supplies the
  // limit instead.
  const told: [drawn: string, topic: string, spread: string, says: string][] = [
    // The number of cards goes before the wish.
    ["cups-01 coins-02", "general", "three", "2 张牌要按牌位连读：第1张的圣杯1正位"],
    ["cups-01 coins-02 wands-03 cups-04", "general", "year-wheel", "问题与解法要按牌位连读"],
    // Two major cards are not of one suit.
    ["major-01 major-02 major-03", "general", "three", "关键位女祭司正位把问题抬到结构层"],
    ["major-01 major-02 major-03", "general", "three", "这组全是大阿卡纳"],
    ["wands-02 wands-03 cups-03", "general", "three", "顺着同一条线推进"],
    ["major-01 cups-03 cups-04", "general", "three", "牵到一个更大的选择"],
    ["major-01 cups-03 -cups-04 wands-05 cups-06", "love", "choice", "B 路目前更顺"],
    ["major-01 cups-03 cups-04 wands-05 cups-06", "love", "choice", "两条路的阻力数量接近"],
    ["wands-02 cups-03 wands-04 cups-05", "general", "month", "权杖重复了2次"],
    ["wands-03 cups-03", "general", "", "数字或宫廷位“03”重复"],
    ["cups-knight swords-knight", "general", "", "“knight”重复，说明同一课题正在不同层面回响。宫廷牌成组出现"],
    // What did not land can't be put to use.
    ["cups-02 wands-05 -coins-03", "general", "three", "行动位星币3逆位才用“合力做工”收口"],
    // The topic's favourite leads, the first reversed card limits.
    ["major-00 cups-02 -wands-01", "love", "three", "再借圣杯2试"],
    ["major-00 cups-02 -wands-01", "love", "three", "如果权杖1逆位提醒"],
    ["-cups-02 -major-05 -wands-01", "general", "three", "再借教皇试"],
    ["-cups-02 -wands-01", "general", "", "再借权杖1试"],
    ["cups-02 wands-01 coins-05", "general", "three", "如果权杖1正位提醒"],
  ];
  for (const [drawn, topic, spread, says] of told) {
    const { advice } = interpretation(cards(drawn), topic, spread);
    assert.ok(advice.includes(says), `${drawn}: ${says}\n${advice}`);
  }
});
