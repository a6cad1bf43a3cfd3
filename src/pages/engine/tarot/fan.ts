/** The 78 cards of a shuffle, face down in an arc. They are one stop of the Tab key; arrows walk along them. */
import type { DrawnCard } from "../../../contract/tarot.ts";
import { cardBack } from "../../../ui/cards.ts";
import { html, type Markup } from "../../../ui/html.ts";

const DROPS = [0, 3, 6, 9, 11, 14, 17];
const STRIDES: Record<string, number> = {
  ArrowLeft: -1,
  ArrowRight: 1,
  PageUp: -10,
  PageDown: 10,
  Home: -Infinity,
  End: Infinity,
};

export function fanMarkup(deck: readonly DrawnCard[]): Markup {
  const middle = (deck.length - 1) / 2;
  return html`${deck.map((_, place) => {
    const offset = (place - middle) / middle;
    const tilt = ((Math.round(offset * 6) * 4) / 3).toFixed(2);
    const drop = DROPS[Math.round(Math.abs(offset) * 6)];
    return html`<button type="button" data-deck-index="${place}" aria-label="抽取牌背位置 ${place + 1}" style="--tilt:${tilt};--drop:${drop}">${cardBack()}</button>`;
  })}`;
}

const cardsOf = (fan: HTMLElement) => [...fan.children] as HTMLButtonElement[];

/** Marks what is picked and keeps the Tab key's stop on the free card nearest to `at`. */
export function markFan(fan: HTMLElement, picked: ReadonlySet<number>, full: boolean, at: number): void {
  const cards = cardsOf(fan);
  for (const [place, card] of cards.entries()) {
    card.setAttribute("aria-pressed", String(picked.has(place)));
    card.disabled = full || picked.has(place);
  }
  stopAt(fan, free(cards, at, 1) ?? free(cards, at, -1));
}

export function bindFanKeys(fan: HTMLElement): void {
  fan.addEventListener("keydown", (event) => {
    const stride = STRIDES[event.key];
    const from = (event.target as Element).closest<HTMLElement>("[data-deck-index]")?.dataset.deckIndex;
    if (!stride || !from) return;
    event.preventDefault();
    const cards = cardsOf(fan);
    const aim = Math.min(cards.length - 1, Math.max(0, Number(from) + stride));
    const way = Math.sign(stride);
    const next = free(cards, aim, way) ?? free(cards, aim, -way);
    stopAt(fan, next);
    enterFan(fan);
  });
}

/** Takes the keyboard to the fan's stop. Left to itself, the browser would also pull the arc up out of its frame. */
export function enterFan(fan: HTMLElement): boolean {
  const stop = fan.querySelector<HTMLElement>('[tabindex="0"]:enabled');
  if (!stop) return false;
  stop.focus({ preventScroll: true });
  const view = fan.parentElement!;
  const middle = stop.offsetLeft + stop.offsetWidth / 2 - view.offsetLeft;
  if (stop.matches(":focus-visible")) view.scrollLeft = middle - view.clientWidth / 2;
  return true;
}

function free(cards: readonly HTMLButtonElement[], from: number, way: number): HTMLButtonElement | undefined {
  for (let place = from; cards[place]; place += way) if (!cards[place]!.disabled) return cards[place];
}

function stopAt(fan: HTMLElement, stop: HTMLButtonElement | undefined): void {
  for (const card of cardsOf(fan)) card.tabIndex = card === stop ? 0 : -1;
}
