/** Chance enters a reading here and nowhere else: an order without bias, drawn from a strong source. */
import type { DrawnCard, NamedCard, RandomSource, ShuffleOptions } from "../../contract/tarot.ts";
import { CARDS, cardOf } from "./deck.ts";

const VALUES = 2 ** 32;

/** A whole number below `maxExclusive`, each equally likely. */
export function secureRandomInt(maxExclusive: number, source: RandomSource | undefined): number {
  if (!Number.isSafeInteger(maxExclusive) || maxExclusive < 1 || maxExclusive > VALUES) {
    throw new RangeError("随机上限必须是 1 至 2^32 之间的安全整数");
  }
  if (typeof source?.getRandomValues !== "function") throw new Error("当前浏览器不支持安全随机数");
  // Values above the last full round would make the small numbers likelier.
  const limit = VALUES - (VALUES % maxExclusive);
  const drawn = new Uint32Array(1);
  do source.getRandomValues(drawn);
  while (drawn[0]! >= limit);
  return drawn[0]! % maxExclusive;
}

/** The 78 cards in a new order; the records are the caller's own. */
export function shuffleDeck({ useReversals, cryptoSource }: ShuffleOptions): DrawnCard[] {
  const deck = CARDS.map((card) => ({ card, reversed: false }));
  for (let last = deck.length - 1; last > 0; last--) {
    const other = secureRandomInt(last + 1, cryptoSource);
    [deck[last], deck[other]] = [deck[other]!, deck[last]!];
  }
  if (useReversals === true) for (const drawn of deck) drawn.reversed = secureRandomInt(2, cryptoSource) === 1;
  return deck;
}

/** Drawn cards in whatever form a caller names them. */
export function normalizeDrawn(drawn: readonly NamedCard[]): readonly DrawnCard[] {
  if (!Array.isArray(drawn) || !drawn.length) throw new Error("请先抽取并翻开牌");
  return drawn.map((entry: NamedCard | null) =>
    Object.freeze({ card: cardOf(entry?.card?.id || entry?.id), reversed: entry?.reversed === true }),
  );
}
