/** The positions of a spread on the table: empty, covered or open. */
import type { DrawnCard, TarotCore, TarotSpread } from "../../../contract/tarot.ts";
import { cardBack, cardPicture } from "../../../ui/cards.ts";
import { html, type Markup } from "../../../ui/html.ts";

/**
 * Turns a spread and the cards picked so far into one list item per position. A position without a
 * card is empty; one with a card is covered or open, depending on `revealed`. Only covered cards
 * hold a button, and its number is the index into `selected`, which the table's click handler
 * reads back.
 */
export interface PickedCard extends DrawnCard {
  /** its place in the fan */
  deckIndex: number;
  revealed: boolean;
}

interface Laid {
  spread: TarotSpread;
  selected: readonly PickedCard[];
  deckId: string;
  /** the card that was picked just now is seen being dealt */
  dealt: boolean;
}

/**
 * With three positions, two covered cards and `dealt` set, index 0 is plainly covered, index 1 is
 * shown being dealt and index 2 is empty.
 */
export function laidMarkup(core: TarotCore, { spread, selected, deckId, dealt }: Laid): Markup {
  return html`${Array.from({ length: spread.count }, (_, index) => {
    const caption = spread.positions[index] ?? `第 ${index + 1} 张`;
    const picked = selected[index];
    if (!picked) return empty(caption, index);
    if (picked.revealed) return open(caption, picked, core.cardImage(picked.card, deckId));
    return covered(caption, index, dealt && index === selected.length - 1);
  })}`;
}

const empty = (caption: string, index: number) =>
  html`<li class="tarot-card is-empty"><b>${caption}</b><p class="tarot-card__place">${String(index + 1).padStart(2, "0")}</p></li>`;

const covered = (caption: string, index: number, dealt: boolean) =>
  html`<li class="tarot-card ${dealt && "is-dealt"}"><b>${caption}</b><button type="button" data-selected-index="${index}" aria-label="翻开${caption}">${cardBack("翻牌")}</button></li>`;

function open(caption: string, { card: { name }, reversed }: PickedCard, image: string): Markup {
  const way = reversed ? "逆位" : "正位";
  return html`<li class="tarot-card ${reversed && "is-reversed"}"><b>${caption}</b>${cardPicture({ name, image, alt: `${name}${way}牌面` })}<span>${name} <small>${way}</small></span></li>`;
}
