/** Which passages of a page go along with a request. */
import { READING_LIMITS } from "../../contract/assistant.ts";

export interface Passage {
  text: string;
  /** panel and heading */
  title: string;
  /** it may be put in other words */
  editable: boolean;
}

const LONGEST = 1800;
const PIECE = 1600;

/** What stands in every question, and addresses: neither says what it is about. */
const NO_SUBJECT = /\S+@\S+|为什么|什么|怎么样?|怎样|如何|哪里|哪个|是不是|能不能|可不可以|可以|这个|那个|这里|一下/g;

/** A long text in pieces; no sign is cut in two. */
export function piecesOf(text: string): string[] {
  const signs = [...text];
  const count = Math.ceil(signs.length / PIECE);
  return Array.from({ length: count }, (_, piece) => signs.slice(piece * PIECE, (piece + 1) * PIECE).join(""));
}

/** What speaks of the question comes first; otherwise the page's order stays. */
export function byRelevance<P extends Passage>(passages: readonly P[], question: string): P[] {
  const words = wordsOf(question);
  const weight = ({ text, title, editable }: P) =>
    words.reduce(
      (sum, word) => sum + (title.includes(word) ? 4 : 0) + (text.includes(word) ? 1 : 0),
      editable ? 0.1 : 0,
    );
  return passages
    .flatMap(inPieces)
    .map((passage) => ({ passage, weight: weight(passage) }))
    .sort((a, b) => b.weight - a.weight)
    .map(({ passage }) => passage);
}

/** As many as the limits allow. One that is too long is passed over; a shorter one after it may still find room. */
export function withinLimits<P extends Passage>(passages: readonly P[], kind: "page" | "question") {
  const limits = READING_LIMITS[kind];
  const taken: P[] = [];
  let length = 0;
  for (const passage of passages) {
    const { length: own } = passage.text;
    if (own > LONGEST || length + own > limits.characters || taken.length === limits.passages) continue;
    taken.push(passage);
    length += own;
  }
  return { taken, left: passages.length - taken.length };
}

function inPieces<P extends Passage>(passage: P): P[] {
  if (passage.text.length <= LONGEST) return [passage];
  return piecesOf(passage.text).map((text, piece) => ({
    ...passage,
    text,
    title: `${passage.title}（片段${piece + 1}）`,
  }));
}

/** Chinese is written without gaps: a longer run also counts by its neighbouring pairs. */
function wordsOf(question: string): string[] {
  const subject = question.replace(NO_SUBJECT, " ");
  const runs = subject.match(/[A-Za-z]{3,}|[\u3400-\u9fff]{2,}/g) ?? [];
  return runs.flatMap((run) => {
    if (run.length === 2 || /[a-z]/i.test(run)) return [run]; // two letters of a word stand in every Latin text
    return [run, ...Array.from({ length: run.length - 1 }, (_, start) => run.slice(start, start + 2))];
  });
}
