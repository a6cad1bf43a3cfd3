/** Reads the whole page: what its panels say, without a trace of the person. */
import { READING_LIMITS, type SiteReading } from "../../../contract/assistant.ts";
import { byRelevance, type Passage, withinLimits } from "../../../core/assistant/choose.ts";
import { fortuneRecord } from "../fortune/record.ts";
import { explainBeside, leadTo } from "./explanation.ts";
import { editableNode, headingOf, isReadable, placeholder, TEXTS } from "./paragraphs.ts";
import { pagePrivacy } from "./people.ts";
import { isStale, ownText, polish, shownText } from "./rewording.ts";

/** What was read, bound to the places where it stands. */
export interface PageCapture {
  siteReading: SiteReading;
  /** what was read, in a sentence for the reader */
  description: string;
  /** whether the page still says what was read */
  isCurrent(): boolean;
  /**
   * Like apply, it returns false and writes nothing once the page has changed since the capture.
   */
  show?(text: string): boolean;
  apply?(reading: Record<string, unknown>): boolean;
  reveal?(source?: string, mark?: boolean): void;
}

interface Read extends Passage {
  node: HTMLElement;
  /**
   * The text as it was shown at the reading, kept so that isCurrent can notice a later change.
   */
  display: string;
}

const SHORTEST = 5;
const SEPARATOR = " · ";

/**
 * Reads the panels, chooses passages within the limits and numbers them. A question takes those
 * closest to it, a polish takes the editable ones in page order. Throws a sentence for the reader
 * if nothing can be read or a polish would be too long.
 */
export function capturePage(kind: "polish" | "question", question: string): PageCapture {
  const hide = pagePrivacy();
  const { passages, modules } = readPanels(hide);
  const asked = kind === "question";
  const candidates = asked ? byRelevance(passages, question) : passages.filter(({ editable }) => editable);
  const { taken, left } = withinLimits(candidates, asked ? "question" : "page");
  // A question can do with a selection and is marked as partial; a polish has to cover everything
  // or isn't begun.
  if (left && !asked)
    throw new Error("当前已生成的解读过长，超过单次安全处理范围。可以在下面问其中的一段，只会读取相关的文字。");
  if (!taken.length) {
    throw new Error(
      asked
        ? "暂时没有可读取的页面文字。"
        : "目前还没有可润色的解读。先在需要的模块生成结果；有关功能的用法可以直接提问。",
    );
  }
  // The ids s0, s1 and so on stand for the nodes in fields and titles, and lead a reading or a
  // source back to its place.
  const byId = new Map(taken.map((passage, index) => [`s${index}`, passage]));
  const each = (write: (passage: Read) => string) =>
    Object.fromEntries([...byId].map(([id, passage]) => [id, write(passage)]));
  const isCurrent = () => taken.every(({ node, display }) => node.isConnected && shownText(node) === display);
  const [destination, { node: main }] = destinationOf(byId);
  // A title such as "A · B" counts for room A, so two passages from one panel make one module.
  const rooms = new Set(taken.map(({ title }) => title.split(SEPARATOR)[0]));
  return {
    siteReading: {
      fields: each(({ text }) => text),
      titles: each(({ title }) => title.slice(0, READING_LIMITS.title)),
      modules: modules.slice(0, READING_LIMITS.modules),
      partial: left > 0,
    },
    description: `已读取 ${rooms.size} 个模块、${taken.length} 段${left ? "相关文字（长文按问题选取）" : "文字"}；未生成的结果不会编造。`,
    isCurrent,
    show(text) {
      if (!isCurrent()) return false;
      explainBeside(main, text);
      return true;
    },
    apply(reading) {
      // Checked once, before the first passage is reworded, because the rewording itself may
      // change what the page shows.
      if (!isCurrent()) return false;
      for (const [id, { node, editable }] of byId) {
        const text = reading[id];
        // Ids that the reading lacks, or that hold no string, leave their passage as it is.
        if (editable && typeof text === "string") polish(node, text);
      }
      return true;
    },
    // Without a source it leads to the destination chosen at the capture. The name "zevaved" leads
    // to the explanation, and an unknown id does nothing.
    reveal: (source = destination, mark = false) => leadTo(source, byId.get(source)?.node, mark),
  };
}

function readPanels(hide: (text: string) => string) {
  const modules: string[] = [];
  const passages: Read[] = [];
  for (const panel of document.querySelectorAll(".category-panel:not(#directoryPanel)")) {
    const name = panel.querySelector("h2")?.textContent?.trim() || panel.id;
    modules.push(hide(name));
    for (const node of panel.querySelectorAll<HTMLElement>(TEXTS)) {
      // An unreadable node counts as empty and falls out by its length on the next line.
      const own = isReadable(node) ? ownText(node) : "";
      if (own.length < SHORTEST || placeholder(own) || isStale(node)) continue;
      const title = hide(`${name}${SEPARATOR}${headingOf(node, panel) || name}`);
      // Names are hidden before the text leaves this function, while display keeps the words as
      // shown, for comparison on the page alone.
      const text = hide(own) + colorsBeside(node);
      passages.push({ node, display: shownText(node), text, title, editable: editableNode(node) });
    }
  }
  return { passages, modules };
}

/** The note on the day's colours means nothing without them. */
function colorsBeside({ id }: Element): string {
  const colors = id === "fortuneColorText" ? (fortuneRecord.day?.colors ?? []) : [];
  return colors.length ? `；页面已有配色：${colors.join("、")}。` : "";
}

/** Where an explanation is put: beside a reading that can be seen now, else beside the day's, else the first text. */
function destinationOf(passages: Map<string, Read>): [string, Read] {
  // Needs at least one passage, which capturePage has made sure of; the last fallback relies on
  // it.
  const all = [...passages];
  // No boxes means a closed panel or the like; the second test also rules out whatever lies in a
  // closed fold.
  const isShown = (node: Element) => node.getClientRects().length > 0 && !node.closest("details:not([open])");
  const inView = all.find(([, { node, editable }]) => editable && isShown(node));
  return inView ?? all.find(([, { node }]) => node.id === "fortuneSummary") ?? all[0]!;
}
