/**
 * The cards on the page. A card stays the same element for as long as its entry lives: whoever writes in one keeps the
 * words and the keyboard when the list is read again, and finds them when a filter had hidden the card.
 */
import type { PracticeEntry } from "../../../contract/journal.ts";
import { isDue } from "../../../core/journal/reading.ts";
import { keepDraft, readDraft } from "../../../ui/draft.ts";
import { fill, html } from "../../../ui/html.ts";
import { journalCard, kindOf } from "./card-markup.ts";

export interface Card {
  element: HTMLDetailsElement;
  field: HTMLTextAreaElement;
  /** where another window's words for the field are shown */
  other: HTMLElement;
  /** as it was last read from the database */
  entry: PracticeEntry;
  /** the stored text that the field began with: saving replaces this one and no other */
  known: string;
  addresses: string[];
}

const cards = new Map<string, Card>();

const draftName = (id: string) => `outcome:${id}`;

export function cardOf(element: Element): Card | undefined {
  return [...cards.values()].find((card) => card.element.contains(element));
}

export const isWritten = ({ field, known }: Card): boolean => field.value !== known;

/** The entry's card as it is to be shown now. */
export function showCard(entry: PracticeEntry, now: number): HTMLDetailsElement {
  const card = cards.get(entry.id) ?? createCard(entry);
  const { element } = card;
  if (entry.outcome !== card.entry.outcome) {
    if (isWritten(card) && card.field.value !== entry.outcome) showOther(card, entry);
    else writeOutcome(card, entry.outcome);
  }
  card.entry = entry;
  const due = isDue(entry, now);
  element.classList.toggle("is-due", due);
  element.querySelector(".entry__kind")!.textContent = `${kindOf(entry)}${due ? " · 待复盘" : ""}`;
  return element;
}

function createCard(entry: PracticeEntry): Card {
  const element = document.createElement("details");
  element.className = "entry";
  fill(element, journalCard(entry));
  const field = element.querySelector("textarea")!;
  const other = element.querySelector<HTMLElement>(".entry__other")!;
  const card: Card = { element, field, other, entry, known: "", addresses: [] };
  element.addEventListener("toggle", () => showPhotos(card), { once: true });
  const { outcome, known } = readDraft(draftName(entry.id));
  writeOutcome(card, entry.outcome);
  field.addEventListener("input", () => {
    keepWords(card);
    element.querySelector(".entry__said")!.textContent = ""; // that was about the text before
  });
  if (outcome !== undefined && outcome !== card.known) {
    if (known !== card.known) showOther(card, entry);
    field.value = outcome;
    card.known = known ?? "";
    keepWords(card);
  }
  cards.set(entry.id, card);
  return card;
}

/** An address for a photograph takes a phone a while, and there may be hundreds. */
function showPhotos({ element, entry, addresses }: Card): void {
  for (const [place, link] of element.querySelectorAll<HTMLAnchorElement>(".prints a").entries()) {
    const { name, blob } = entry.photos[place]!;
    link.href = URL.createObjectURL(blob);
    // Only what this page has made itself may open as a page of this site.
    if (blob.type !== "image/jpeg") link.download = name;
    link.querySelector("img")!.src = link.href;
    addresses.push(link.href);
  }
}

function keepWords(card: Card): void {
  const { field, known, entry } = card;
  keepDraft(draftName(entry.id), isWritten(card) ? { outcome: field.value, known } : undefined);
}

export function writeOutcome(card: Card, outcome: string): void {
  card.field.value = outcome ?? "";
  outcomeKept(card, card.field.value);
}

/** From now on this text counts as known; the field may have gone on. */
export function outcomeKept(card: Card, text: string): void {
  card.known = text;
  card.other.hidden = true;
  keepWords(card);
}

/** Somebody else has written there meanwhile: their words stand beside what is in the field. */
export function showOther({ other }: Card, { outcome }: PracticeEntry): void {
  const heading = outcome ? "在另一个窗口里存下的是：" : "另一个窗口把这一栏清空了。";
  fill(other, html`<p class="note">${heading}</p>${outcome && html`<p class="entry__text">${outcome}</p>`}`);
  other.hidden = false;
}

/** Forgets the cards of entries that have gone, except where somebody is writing. Those are returned. */
export function forgetGone(isThere: (id: string) => boolean): PracticeEntry[] {
  const gone = [...cards.values()].filter(({ entry }) => !isThere(entry.id));
  for (const card of gone) if (!isWritten(card)) forgetCard(card);
  return gone.filter(isWritten).map(({ entry }) => entry);
}

export function forgetCard({ entry, addresses }: Card): void {
  addresses.forEach(URL.revokeObjectURL);
  keepDraft(draftName(entry.id));
  cards.delete(entry.id);
}
