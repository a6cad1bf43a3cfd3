/** The second paragraph of a reading: what the cards say together. */
import { SUITS } from "../../../content/tarot/decks.ts";
import type { TopicContent } from "../../../content/tarot/topics.ts";
import type { SuitId, TarotTopicLens } from "../../contract/tarot.ts";
import { takeSentences } from "./length.ts";
import type { PlacedCard } from "./placed.ts";

/**
 * Compared with a card's rank. Majors carry their number as rank, so they don't count as court
 * cards.
 */
const COURT = ["page", "knight", "queen", "king"];

/** Two suits in one reading, in the order of the deck. */
const PAIRS: Readonly<Record<string, (lens: TarotTopicLens) => string>> = {
  "wands cups": ({ wands, cups }) => `权杖和圣杯在拉扯：一边是${wands}，一边是${cups}。`,
  "wands swords": ({ wands, swords }) => `权杖推、宝剑查：既要${wands}，也要防${swords}失控。`,
  "wands coins": ({ wands, coins }) => `权杖给冲劲，星币问能否撑住：${wands}得通过${coins}的检验。`,
  "cups swords": ({ cups, swords }) => `圣杯和宝剑在拉扯：一边是${cups}，一边是${swords}。`,
  "cups coins": ({ cups, coins }) => `圣杯要认同，星币要落地：${cups}得拿${coins}证明。`,
  "swords coins": ({ swords, coins }) => `宝剑定标准，星币算代价：核对${swords}，再看${coins}。`,
};

/** How often each value occurs, in the order of their first appearance. */
function tally<T>(values: readonly T[]): [T, number][] {
  // A Map keeps a key where it was first inserted, even when its count is raised later; both
  // callers depend on that order.
  const counts = new Map<T, number>();
  for (const value of values) counts.set(value, (counts.get(value) ?? 0) + 1);
  return [...counts];
}

/**
 * Three cases in turn: no suit at all, a repeated suit, or suits that all differ. A single minor
 * card has nothing to compare and yields an empty sentence.
 */
function suitSentence(suits: readonly SuitId[], { label, lens }: TopicContent): string {
  if (!suits.length) return `这组全是大阿卡纳，谈的不是小波动，而是你在${label}上怎么选位置、担责任和结束旧循环。`;
  // The sort is stable, so a tie goes to the suit seen first: cups, wands, wands, cups gives two
  // each, and cups is named.
  const [[suit, count]] = tally(suits).sort((a, b) => b[1] - a[1]) as [[SuitId, number]];
  if (count > 1) return `${SUITS[suit].name}重复了${count}次，说明放到${label}里，${lens[suit]}才是主轴，不是边角。`;
  // From here on no suit repeats, and just the first two are compared. PAIRS holds each pair in
  // one order, so “cups wands” is found on the second try as “wands cups”.
  const [first, second] = suits;
  return second ? (PAIRS[`${first} ${second}`] ?? PAIRS[`${second} ${first}`]!)(lens) : "";
}

function reversalSentence(reversed: number): string {
  if (!reversed) return "牌面全部正位，路是通的，但通路不等于事情会自动完成。";
  return reversed > 1
    ? `逆位有${reversed}张，牌不是叫你硬冲，而是先处理失衡、延迟和过量。`
    : "唯一的逆位就是转折点，前后牌都要绕过它才能接上。";
}

/**
 * The order of the sentences is their priority, since the length limit drops them from the end.
 * Sentences that don't apply are empty and vanish in the join.
 */
export function relationship(cards: readonly PlacedCard[], topic: TopicContent): string {
  const suits = cards.flatMap(({ card }) => card.suit ?? []);
  // A null suit became an empty list above and was flattened away, so suits has one entry for each
  // minor card and the rest are majors.
  const majors = cards.length - suits.length;
  // The first rank to appear among those that repeat, or undefined. It is an id, which
  // withRankNames can later turn into a name.
  const [rank] = tally(cards.map(({ card }) => card.rank)).find(([, count]) => count > 1) ?? [];
  const sentences = [
    suitSentence(suits, topic),
    majors > 1 && suits.length ? `大牌占了${majors}张，日常细节背后还有一次结构性选择。` : "",
    reversalSentence(cards.filter(({ reversed }) => reversed).length),
    rank ? `数字或宫廷位“${rank}”重复，说明同一课题正在不同层面回响。` : "",
    cards.filter(({ card }) => COURT.includes(card.rank)).length > 1
      ? "宫廷牌成组出现，这事不只看局势，还要看具体的人怎样承担角色。"
      : "",
  ].join("");
  // For a single card the closing check is added after the cut, so it always survives and the
  // paragraph may run past 80.
  return cards.length > 1
    ? takeSentences(sentences, 125)
    : `${takeSentences(sentences, 80)}再用“${topic.metric}”做一次现实核对。`;
}
