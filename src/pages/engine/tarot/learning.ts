/** The index of the learning room: all cards by name, searched and filtered; a picture is fetched when it is opened. */
import type { TarotCard, TarotCore } from "../../../contract/tarot.ts";
import { cardPicture } from "../../../ui/cards.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { byId, on, setText } from "../frame/elements.ts";

/**
 * Builds the searchable card index and keeps it in step with its three controls. Search and
 * category rebuild the list; the deck only changes pictures. Search text and card text both pass
 * through the same trimming and lowercasing, so they can be compared.
 */
const plain = (text: string) => text.trim().toLocaleLowerCase("zh-CN");

export function openLearning({ CARDS, DECKS, SUITS, cardImage }: TarotCore): void {
  const search = byId<HTMLInputElement>("tarotLearnSearch");
  const deck = byId<HTMLSelectElement>("tarotLearnDeck");
  const kind = byId<HTMLSelectElement>("tarotLearnArcana");
  const list = byId("tarotLearnCards");
  const category = ({ suit }: TarotCard) => (suit ? SUITS[suit].name : "大阿卡纳");

  function entry(card: TarotCard): Markup {
    const { id, name, upright, reversed, move } = card;
    // Only the first two themes fit the summary: "a、b，c" becomes "a · b".
    const themes = upright.split(/[、，；]/).slice(0, 2);
    return html`<details data-card-id="${id}"><summary><small>${category(card)}</small><b>${name}</b><span>${themes.join(" · ")}</span></summary>
<div class="lexicon__card">${cardPicture({ name, alt: `${name}牌面` })}
<dl><dt>正位怎么读</dt><dd>${upright}</dd><dt>逆位怎么读</dt><dd>${reversed}</dd><dt>落地问题</dt><dd>${move}</dd></dl></div></details>`;
  }

  function draw(): void {
    const wanted = plain(search.value);
    const found = CARDS.filter((card) => {
      const { arcana, suit, name, upright, reversed, move } = card;
      const text = [name, upright, reversed, move, category(card)].join(" ");
      // A suited card is matched by its suit, any other by its arcana. An empty search is
      // contained in every text, so it leaves the category alone to decide.
      return (kind.value === "all" || kind.value === (suit ?? arcana)) && plain(text).includes(wanted);
    });
    // Replaces all entries, so folds that were open are closed again.
    fill(list, html`${found.map(entry)}`);
    setText("tarotLearnStatus", `显示 ${found.length} / 78 张 · 牌图仅在展开单牌时载入`);
  }

  const showPicture = (card: HTMLElement) => {
    card.querySelector("img")!.src = cardImage(card.dataset.cardId!, deck.value);
  };

  fill(deck, html`${DECKS.map(({ id, label }) => html`<option value="${id}">${label}</option>`)}`);
  draw();
  on(search, "input", draw);
  on(kind, "change", draw);
  on(deck, "change", () => {
    list.dataset.deck = deck.value;
    // Closed entries need nothing now: they take the deck chosen at the moment they are opened.
    for (const card of list.querySelectorAll<HTMLElement>("details[open]")) showPicture(card);
  });
  // The opening of a fold doesn't bubble.
  const opened = ({ target }: Event) => target instanceof HTMLDetailsElement && target.open && showPicture(target);
  // Listening on the list in the capture phase also serves the entries that later redraws put
  // there.
  list.addEventListener("toggle", opened, true);
}
