/** Which card leads, which one limits, and which phrase opens: all read from the cards, never from chance. */
import { TONES } from "../../../content/tarot/spreads.ts";
import type { CardKind, DrawnCard } from "../../contract/tarot.ts";
import { stableHash } from "../stable.ts";

/** The same cards in the same order and orientation always choose the same. */
export function stableIndex(drawn: readonly DrawnCard[], salt: string, length: number): number {
  const cards = drawn.map(({ card, reversed }) => `${card.id}:${reversed ? 1 : 0}`);
  return stableHash([...cards, salt].join("|")) % length;
}

export function toneOpening(drawn: readonly DrawnCard[], toneId: string): string {
  const { addresses } = (Object.hasOwn(TONES, toneId) && TONES[toneId]) || TONES.friend!;
  return addresses[stableIndex(drawn, `${toneId}:story`, addresses.length)]!;
}

/** The first upright card of the kind that the topic wants most; where all are reversed, a major one or the last. */
export function selectDriver<Card extends DrawnCard>(drawn: readonly Card[], leads: readonly CardKind[]): Card {
  const upright = drawn.filter(({ reversed }) => !reversed);
  for (const kind of leads) {
    const found = upright.find(({ card }) => (card.suit ?? "major") === kind);
    if (found) return found;
  }
  return drawn.find(({ card }) => card.arcana === "major") ?? drawn.at(-1)!;
}

export function selectRisk<Card extends DrawnCard>(drawn: readonly Card[]): Card {
  return (
    drawn.find(({ reversed }) => reversed) ??
    drawn.find(({ card }) => card.suit === "swords") ??
    drawn.at(-2) ??
    drawn[0]!
  );
}
