/** The one deck of 78 cards. Both ways of drawing it share the meanings. */
import { DECKS, SUITS } from "../../../content/tarot/decks.ts";
import { MAJORS } from "../../../content/tarot/majors.ts";
import { MINORS, RANKS, SUITS_ASTRAY } from "../../../content/tarot/minors.ts";
import { TAROT_BUILD } from "../../contract/builds.ts";
import type { SuitId, TarotCard } from "../../contract/tarot.ts";
import { freezeDeep } from "../freeze.ts";

/**
 * The order here is the order of the minor cards in CARDS, one whole suit after another.
 */
const SUIT_IDS = ["wands", "cups", "swords", "coins"] as const;

/**
 * Takes the text before the first of the three marks: “甲、乙，丙” gives “甲”. A text without a mark
 * comes back whole.
 */
export const firstTheme = (themes: string): string => themes.split(/[、，；]/, 1)[0]!;

/** Relative to the page that shows the picture: each page has the pictures beside it. */
const address = (id: string, directory: string) => `./assets/divination/${directory}/${id}.webp?v=${TAROT_BUILD}`;

/**
 * The number is the index that map passes in, so it starts at 0, and the order of MAJORS fixes
 * each id: the third entry becomes major-02. Reordering the list would give cards other ids and
 * pictures.
 */
function major([name, upright, reversed, move]: (typeof MAJORS)[number], number: number): TarotCard {
  const id = `major-${String(number).padStart(2, "0")}`;
  const image = address(id, DECKS[0]!.directory);
  return { id, number, name, arcana: "major", suit: null, rank: String(number), upright, reversed, move, image };
}

/**
 * One index reads both MINORS[suit] and RANKS, so the two lists have to run in the same order of
 * ranks.
 */
function minor(suit: SuitId, index: number): TarotCard {
  const [upright, move] = MINORS[suit][index]!;
  const [rank, rankName, astray] = RANKS[index]!;
  const id = `${suit}-${rank}`;
  // The reversed text begins with the first upright theme plus a note that it went astray, so
  // firstTheme of it still carries that note. The story goes back to the upright text where it
  // needs the bare theme.
  return {
    id,
    number: null,
    name: SUITS[suit].name + rankName,
    arcana: "minor",
    suit,
    rank,
    upright,
    reversed: `${firstTheme(upright)}没有顺畅落地，${astray}，${SUITS_ASTRAY[suit]}`,
    move,
    image: address(id, DECKS[0]!.directory),
  };
}

export const CARDS: readonly TarotCard[] = freezeDeep([
  ...MAJORS.map(major),
  ...SUIT_IDS.flatMap((suit) => RANKS.map((_, index) => minor(suit, index))),
]);

const CARD_BY_ID = new Map(CARDS.map((card) => [card.id, card]));

/**
 * Undefined and an empty id both miss the map and throw, as an unknown id does. Callers therefore
 * get a real card or an error.
 */
export function cardOf(id: string | undefined): TarotCard {
  const card = CARD_BY_ID.get(id ?? "");
  if (!card) throw new Error(`未知塔罗牌：${id || "空值"}`);
  return card;
}

/**
 * Treats its two arguments differently: an unknown card throws through cardOf, while an unknown
 * deck id falls back to the first deck.
 */
export function cardImage(cardOrId: { id: string } | string, deckId = "marseille"): string {
  const { id } = cardOf(typeof cardOrId === "string" ? cardOrId : cardOrId?.id);
  return address(id, (DECKS.find((deck) => deck.id === deckId) ?? DECKS[0]!).directory);
}

/** The deck's check of itself. */
export function validateDeck() {
  const count = CARDS.length;
  const different = (values: string[]) => new Set(values).size === count;
  const pictures = CARDS.map(({ image }) => image.split("?v=")[0]!);
  const majors = CARDS.filter(({ arcana }) => arcana === "major").length;
  // The count of majors is reported but takes no part in this verdict.
  const valid = count === 78 && different(CARDS.map(({ id }) => id)) && different(pictures);
  return Object.freeze({ valid, count, majors, minors: count - majors });
}
