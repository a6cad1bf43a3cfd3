/*
 * Fixed reference data for the tarot pages: the four suits, the two decks with their display
 * names, and the citations behind the shuffle and the card meanings. Records keyed by SuitId and
 * TarotDeckId must be complete to compile, but DECKS is a plain array, so a new deck id has to be
 * added there by hand.
 */
import type { Citation, SuitId, TarotDeck, TarotDeckId, TarotSuit } from "../../src/contract/tarot.ts";

export const SUITS: Readonly<Record<SuitId, TarotSuit>> = {
  wands: { name: "权杖", element: "火", focus: "行动、智慧与机遇" },
  cups: { name: "圣杯", element: "水", focus: "感情、关系与直觉" },
  swords: { name: "宝剑", element: "风", focus: "竞争、判断与阻碍" },
  coins: { name: "星币", element: "土", focus: "资源、钱财与物质条件" },
};

/**
 * Take the directory from this field and don't build it from the id: marseille uses plain cards,
 * while waite uses cards-waite.
 */
export const DECKS: readonly TarotDeck[] = [
  {
    id: "marseille",
    label: "马赛塔罗",
    shortLabel: "马赛",
    directory: "cards",
    note: "本站依马赛传统绘制的图像；小阿卡纳以花色和数字结构为主。",
  },
  {
    id: "waite",
    label: "韦特塔罗",
    shortLabel: "韦特",
    directory: "cards-waite",
    note: "本站依韦特传统绘制的图像；小阿卡纳含完整叙事画面。",
  },
];

/** The line of capitals above a deck's name. */
export const DECK_KICKERS: Readonly<Record<TarotDeckId, string>> = {
  marseille: "TAROT DE MARSEILLE",
  waite: "TAROT AFTER WAITE",
};

/**
 * The url is optional, as the site's own meanings have none. The notes describe how shuffling
 * works, so they must change along with it.
 */
export const SOURCES: { randomness: readonly Citation[]; meanings: readonly Citation[] } = {
  randomness: [
    {
      title: "Crypto.getRandomValues()",
      url: "https://developer.mozilla.org/zh-CN/docs/Web/API/Crypto/getRandomValues",
      note: "浏览器提供的密码学强度伪随机数，不自称物理意义上的绝对随机。",
    },
    {
      title: "Fisher–Yates",
      url: "https://en.wikipedia.org/wiki/Fisher%E2%80%93Yates_shuffle",
      note: "从牌堆末尾逐张交换；配合没有偏差的取整，每一种牌序的机会相等。",
    },
  ],
  meanings: [
    {
      title: "本站牌义",
      note: "78 张牌的正位、大阿卡纳的逆位和每张牌的小行动，都是为本站撰写的；小阿卡纳的逆位按固定规则组成。",
    },
    {
      title: "公版传统牌义",
      url: "https://sacred-texts.com/tarot/pkt/index.htm",
      note: "韦特 1911 年的《塔罗图钥》，可以拿来与本站的写法对照；大阿卡纳的编号仍依马赛的次序。",
    },
    {
      title: "马赛塔罗结构",
      url: "https://en.wikipedia.org/wiki/Tarot_of_Marseilles",
      note: "22 张大阿卡纳与四种花色的 56 张小阿卡纳。",
    },
  ],
};
