import { fill, html, type Markup } from "./html.ts";

/** Where an answer is to arrive: an element of the page, or anything else that can say whether it is still there. */
export type Place = HTMLElement | { readonly isConnected: boolean };

export interface Arrival<T, P extends Place = HTMLElement> {
  /** the sentence shown meanwhile; without one the place keeps what it shows */
  waiting?: string;
  load: () => T | Promise<T>;
  show: (answer: T, place: P) => unknown;
  /** the place's own sentence, for failures whose reason is not for people */
  failed: string;
  /** shows the failure; without it an element shows the sentence alone */
  fail?: (sentence: string, place: P, error: unknown) => unknown;
}

const newest = new WeakMap<Place, symbol>();

/**
 * One wish at a place. It makes every earlier wish there obsolete; the result tells whether this one still counts:
 * nothing newer was wished, and the place is still on the page.
 */
export function wish(place: Place): () => boolean {
  const turn = Symbol();
  newest.set(place, turn);
  return () => newest.get(place) === turn && place.isConnected;
}

/** Owns a wait from its sentence to its answer or its failure. The result tells whether the answer was shown. */
export function arrive<T>(place: HTMLElement | null, arrival: Arrival<T>): Promise<boolean>;
export function arrive<T, P extends Place>(place: P | null, arrival: Arrival<T, P>): Promise<boolean>;
export async function arrive<T, P extends Place>(place: P | null, arrival: Arrival<T, P>): Promise<boolean> {
  if (!place) return false;
  const wanted = wish(place);
  if (arrival.waiting !== undefined) say(place, arrival.waiting, true);
  try {
    const answer = await arrival.load();
    if (!wanted()) return false;
    await arrival.show(answer, place);
    return true;
  } catch (error) {
    const sentence = sentenceOf(error, arrival.failed);
    if (wanted()) {
      if (arrival.fail) arrival.fail(sentence, place, error);
      else say(place, sentence);
    }
    return false;
  }
}

/**
 * What a person reads of a failure. A plain `Error` carries a sentence for people; every other kind is a fault of ours
 * or the browser's word for one: it is logged, and the panel's own sentence stands in. Errors cross frames, so they
 * are told by name.
 */
export function sentenceOf(error: unknown, own: string): string {
  const { name, message } = (error ?? {}) as Partial<Error>;
  if (name === "Error" && message) return message;
  console.error(error);
  return own;
}

function say(place: Place, sentence: string, waiting = false): void {
  if ("innerHTML" in place) fill(place, note(sentence, waiting));
}

function note(sentence: string, waiting: boolean): Markup {
  return waiting ? html`<p class="plate" role="status">${sentence}</p>` : html`<p class="plate">${sentence}</p>`;
}
