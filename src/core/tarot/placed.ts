/** Drawn cards laid into the positions of a spread. */
import { SPREADS } from "../../../content/tarot/spreads.ts";
import type { DrawnCard, TarotSpread } from "../../contract/tarot.ts";
import { firstTheme } from "./deck.ts";

export interface PlacedCard extends DrawnCard {
  position: string;
  /** Name and orientation: 愚人正位. */
  label: string;
  theme: string;
}

/** The number of cards decides; the wish counts where it fits. */
export function spreadFor(wanted: string, count: number): TarotSpread {
  const fitting = SPREADS.filter((spread) => spread.count === count);
  return fitting.find(({ id }) => id === wanted) ?? fitting[0] ?? spreadOf(count);
}

function spreadOf(count: number): TarotSpread {
  const positions = Array.from({ length: count }, (_, index) => `第${index + 1}张`);
  return { id: "custom", label: `${count} 张牌`, count, positions };
}

export function placeCards(drawn: readonly DrawnCard[], { positions }: TarotSpread): PlacedCard[] {
  return drawn.map(({ card, reversed }, index) => ({
    card,
    reversed,
    position: positions[index]!,
    label: card.name + (reversed ? "逆位" : "正位"),
    theme: firstTheme(reversed ? card.reversed : card.upright),
  }));
}
