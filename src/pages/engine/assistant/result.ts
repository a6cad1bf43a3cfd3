/** Reads one thing that somebody asks about: a result, or the page of a book that lies open. */
import { READING_LIMITS } from "../../../contract/assistant.ts";
import { piecesOf } from "../../../core/assistant/choose.ts";
import type { PageCapture } from "./page.ts";
import { pagePrivacy } from "./people.ts";

const BOOK_PAGE = ".reference-record, .gateways-record";
const RESULT = "#tarotReading, #geomancyResult, #astrologyDivinationResult";
const BOOK_HEADING = ".reference-record-identity, .gateways-record-identity";
/**
 * The last selector skips chunks that lie inside a prose block, whose text already contains them;
 * otherwise they would be read twice.
 */
const BOOK_TEXTS = [
  ".reference-record-body :is(.reference-page-text, .psalm-record-fields)",
  ".gateways-record-body .gateways-record-prose",
  ".gateways-record-body .gateways-record-chunk:not(.gateways-record-prose .gateways-record-chunk)",
].join(", ");
const RESULT_TEXTS = ":is(h4, p, li, strong):not(:has(button))";
const SHORTEST = 20;

/**
 * Throws a sentence for the reader when the target isn't shown, has too little text or has too
 * much; readPage catches it and puts it on the status line.
 */
export function captureResult(target: HTMLElement): PageCapture {
  const isBook = target.matches(BOOK_PAGE);
  const isShown = () =>
    target.isConnected &&
    (isBook ? (target as HTMLDetailsElement).open && isLoaded(target) : target.matches(RESULT) && !target.hidden);
  if (!isShown()) throw new Error("请先打开书页或生成本次占卜结果。");

  // Names are hidden before the lengths are checked, so the limits apply to the text that would be
  // sent.
  const hide = pagePrivacy();
  const text = hide(textOf(target, isBook));
  if (text.length < SHORTEST) throw new Error("当前书页或占卜结果没有可读取的正文。");
  if (text.length > READING_LIMITS.page.characters) {
    throw new Error("当前单页超过一次解读的安全长度，请换一页或问具体段落。");
  }
  // A missing or empty heading falls back to a general title.
  const heading = target.querySelector(isBook ? BOOK_HEADING : "h3, h4")?.textContent?.trim();
  const title = hide(`${isBook ? "当前书页" : "本次占卜"} · ${heading || "已生成结果"}`).slice(0, READING_LIMITS.title);
  // The pieces get keys by position: two pieces give s0 and s1 in fields, and the same two keys in
  // titles, both with the one title.
  const pieces = piecesOf(text);
  // The raw text of the whole element, closed folds included, is kept for comparison. Any later
  // change to it makes isCurrent false, even one outside the pieces that were read.
  const whole = target.textContent;
  return {
    siteReading: {
      fields: Object.fromEntries(pieces.map((piece, index) => [`s${index}`, piece])),
      titles: Object.fromEntries(pieces.map((_, index) => [`s${index}`, title])),
      modules: [title],
      partial: false,
    },
    description: `仅读取${title}，没有读取私人表单、其他书页或历史占卜。`,
    isCurrent: () => isShown() && target.textContent === whole,
  };
}

function isLoaded(page: HTMLElement): boolean {
  return page.querySelector('[data-hydrated="true"]') !== null;
}

/** Closed folds inside are left out: the reader doesn't see them either. */
function textOf(target: HTMLElement, isBook: boolean): string {
  // closest() may find a closed fold around the target itself; contains() makes only folds within
  // the target count. Where there is no closed fold, contains(null) is false and the node stays.
  return [...target.querySelectorAll(isBook ? BOOK_TEXTS : RESULT_TEXTS)]
    .filter((node) => !target.contains(node.closest("details:not([open])")))
    .map((node) => node.textContent!.trim())
    .filter((text) => /[\p{L}\p{N}]/u.test(text)) // the points of a figure say nothing without their places
    .join("；");
}
