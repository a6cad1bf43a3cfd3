/** What the person chose: topic, spread, voice, deck and whether cards may be reversed. */
import { DECK_KICKERS } from "../../../../content/tarot/decks.ts";
import type { TarotCore, TarotDeck, TarotSpread } from "../../../contract/tarot.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { byId, find, setText } from "../frame/elements.ts";

/**
 * Reads the tarot choices from the page's own controls and writes the options and deck names into
 * them. Nothing chosen is stored here, so each call sees the current state of the form.
 * `fillChoices` has to run first, because a select without options has no value to read.
 */
const option = (value: string, text: string): Markup => html`<option value="${value}">${text}</option>`;

export const chosen = (id: string): string => byId<HTMLSelectElement>(id).value;

/**
 * An empty value is looked up as "three"; an id the core doesn't know ends at the second spread.
 */
export const chosenSpread = ({ SPREADS }: TarotCore): TarotSpread =>
  SPREADS.find(({ id }) => id === (chosen("tarotSpread") || "three")) ?? SPREADS[1]!;

export function chosenDeck({ DECKS }: TarotCore): TarotDeck {
  const picked = byId("tarotOracle").querySelector<HTMLInputElement>('[name="tarotDeck"]:checked')?.value;
  return DECKS.find(({ id }) => id === (picked ?? "marseille")) ?? DECKS[0]!;
}

export function fillChoices({ TOPICS, SPREADS, TONES }: TarotCore): void {
  fill(byId("tarotTopic"), html`${TOPICS.map(({ id, label }) => option(id, label))}`);
  // The Set keeps first-seen order, so groups stand as SPREADS first names them.
  const groups = [...new Set(SPREADS.map(({ group }) => group))].map((group) => {
    const spreads = SPREADS.filter((spread) => spread.group === group);
    return html`<optgroup label="${group}">${spreads.map(({ id, label, count }) => option(id, `${label} · ${count} 张`))}</optgroup>`;
  });
  fill(byId("tarotSpread"), html`${groups}`);
  // Set only now that the options exist: a select ignores a value it has no option for.
  byId<HTMLSelectElement>("tarotSpread").value = "three";
  fill(byId("tarotTone"), html`${Object.entries(TONES).map(([id, { label }]) => option(id, label))}`);
}

/** Whatever names the deck: the section's heading, and the door in front of it. */
export function nameDeck({ id, label, note }: TarotDeck): void {
  const section = byId("tarotOracle");
  section.dataset.deck = id;
  setText("tarotDeckNote", note);
  setText("tarotOracleHeading", `${label} · 手动抽牌`);
  // The learning room has a `.section-note` too; the first match is the table's.
  section.querySelector(".section-note")!.textContent = DECK_KICKERS[id];
  // A page without the door skips both replacements.
  const door = find("tarotPortal");
  door?.querySelector(".caps")?.replaceChildren(`${DECK_KICKERS[id]} · LXXVIII`);
  door?.querySelector("h3 + p")?.replaceChildren(`78 张${label} · 浏览器安全随机牌序 · 本地牌位关系解读`);
}
