/** The tarot operations of `VPL_ENGINE`: plain records for other pages, made from what the tarot core answers. */
import type {
  DrawnCard,
  EngineTarot,
  TarotCard,
  TarotCore,
  TarotInterpretation,
  TarotPlacedCard,
  TarotReadingView,
  TarotSpread,
} from "../../../contract/tarot.ts";
import { moduleOf } from "../frame/interface/module.ts";

/**
 * Answers questions about decks, cards and readings with records built from the tarot core, which
 * is looked up anew on each call. Interpreting takes the cards from the caller, drawing takes them
 * from a fresh shuffle; both then settle the spread, ask the core for an interpretation and let
 * `view` join cards with positions.
 */
const tarotCore = () => moduleOf("VesperTarotCore", "塔罗") as TarotCore;

export const tarotMeta: EngineTarot["tarotMeta"] = () => {
  const { DECKS, SPREADS, TOPICS, CARDS } = tarotCore();
  const majors = CARDS.filter(({ arcana }) => arcana === "major").length;
  return { decks: DECKS, spreads: SPREADS, topics: TOPICS, counts: { cards: CARDS.length, majors } };
};

export const tarotCards: EngineTarot["tarotCards"] = (deckId) => {
  const core = tarotCore();
  return core.CARDS.map((card) => {
    const { id, name, arcana, suit, number, upright, reversed } = card;
    // `||` rather than `??`: an empty deck id also falls back to the second deck.
    const image = core.cardImage(card, deckId || core.DECKS[1]!.id);
    return { id, name, arcana, suit: suit ?? "", number, upright, reversed, image };
  });
};

export const tarotInterpret: EngineTarot["tarotInterpret"] = (input) => {
  const core = tarotCore();
  const drawn = (input.cards ?? []).map(({ id, reversed }) => {
    const card = core.CARDS.find((known) => known.id === id);
    // One unknown id fails the whole request before anything is interpreted.
    if (!card) throw new Error(`未知塔罗牌：${id}`);
    return { card, reversed: Boolean(reversed) };
  });
  const spread = spreadOf(core, input.spreadId);
  // Takes `spread.id`, not the id that was asked for, so the interpretation and the position names
  // speak of the same spread even after a fallback.
  const reading = core.interpretation(drawn, input.topicId, spread.id, input.toneId);
  return view(spread, reading, drawn, (card) => ({ image: core.cardImage(card, input.deckId) }));
};

export const tarotDraw: EngineTarot["tarotDraw"] = (input = {}) => {
  const core = tarotCore();
  const spread = spreadOf(core, input.spreadId);
  // The shuffle is random already, so the top cards will do: a spread of three takes places 0 to
  // 2, in that order.
  const drawn = core.shuffleDeck({ useReversals: Boolean(input.reversals) }).slice(0, spread.count);
  const reading = core.interpretation(drawn, input.topicId, spread.id, input.toneId);
  const deckId = input.deckId || core.DECKS[1]!.id;
  const shown = view(spread, reading, drawn, (card) => ({
    suit: card.suit ?? "",
    arcana: card.arcana,
    image: core.cardImage(card, deckId),
  }));
  return { ...shown, readingPlan: reading.readingPlan };
};

const spreadOf = ({ SPREADS }: TarotCore, wanted?: string): TarotSpread =>
  SPREADS.find(({ id }) => id === wanted) ?? SPREADS[1]!;

function view(
  spread: TarotSpread,
  { topic, analysis, advice, quality }: TarotInterpretation,
  drawn: readonly DrawnCard[],
  more: (card: TarotCard) => Pick<TarotPlacedCard, "image" | "suit" | "arcana">,
): TarotReadingView {
  const cards = drawn.map(({ card, reversed }, index) => ({
    position: spread.positions[index] ?? `牌${index + 1}`,
    id: card.id,
    name: card.name,
    reversed,
    upright: card.upright,
    reversedText: card.reversed,
    ...more(card),
  }));
  return { spread, topic, cards, analysis, advice, quality };
}
