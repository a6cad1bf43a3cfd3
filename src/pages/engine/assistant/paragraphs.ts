/** Which of the page's texts may be read, and which of them may be put in other words. */

import { DAY_PARAGRAPHS } from "../../../../content/fortune/paragraphs.ts";
import { FORTUNE_IDS } from "../fortune/record.ts";

export const TEXTS = "p, dd, li, h3, strong";
const HEADINGS = "h2, h3, h4, h5, dt, summary";
const HOLDS_MORE = `${TEXTS}, input, textarea, select, button`;

/** What was typed, who is saved, what the assistant itself has written, and the Latin in the margin, an ornament. */
const OMIT = [
  "form, input, textarea, select, script, style, iframe, canvas, svg, button, [role=status]",
  "#archiveList, #practiceJournal, #fortuneOriginalReading, #altarPanel, #dataVault, #feedbackDialog",
  "#chartAuditGrid, [data-michael-private], [data-michael-ui], .caps, .eyebrow, .section-note",
].join(", ");

/** Birth data also stand in what is reckoned from them: a name's letters, the hour at which a year of life begins. */
const PRIVATE_ID = new RegExp(
  [
    "userName|birthDate|birthTime|birthPlace|birthCoordinate|profileSummary|currentContext|cycleMapAuditNote",
    "cycleCurrentLocation|Question|Wish|Contact|Recovery|Journal|ArchiveList",
    "psalm(?:HebrewName|Breakdown|Total)",
    "cycle(?:Profection(?:Age|Window)|SolarReturn(?:Time|Angles)|\\w+Evidence|Place(?:Fixed|Changing))",
  ].join("|"),
  "i",
);

const DAILY = new Set<string>(
  Object.keys(DAY_PARAGRAPHS).map((field) => FORTUNE_IDS[field as keyof typeof DAY_PARAGRAPHS]),
);
const EDITABLE = /(?:Reading|Summary|Advice|Impact|Observe|Shift|Meaning|Note|Analysis|Encouragement)$/;
const FIXED = /Evidence|Source|Prayer|Latin|Disclaimer|Status|RuleNote|cyclePlaceShift/;
const PERSONAL = "#astrologyDivinationResult, [data-quiz-result]";

export const isDaily = ({ id }: Element) => DAILY.has(id);

export function isReadable(node: Element): boolean {
  return !node.closest(OMIT) && !PRIVATE_ID.test(node.id) && !node.querySelector(HOLDS_MORE) && !isPutAway(node);
}

/** A panel, a fold or a room that is closed at the moment counts as shown; a result that a section hides doesn't hold. */
function isPutAway(node: Element): boolean {
  return Boolean(node.closest("[hidden]")?.parentElement?.closest("section, form"));
}

export function editableNode(node: Element): boolean {
  if (node.childElementCount || FIXED.test(node.id)) return false;
  return isDaily(node) || (node.localName === "p" && (EDITABLE.test(node.id) || node.closest(PERSONAL) !== null));
}

/** Whether another person would have another text here. */
export function personalizedNode(node: Element): boolean {
  return editableNode(node) || node.closest(PERSONAL) !== null || /^(?:cycle|fortune)/.test(node.id);
}

/** What stands in a text's place until there is one. */
export function placeholder(text: string): boolean {
  return /^[—\s….-]*$|^(?:待计算|等待计算)$|^(?:尚无|先告诉你今年|先选你最关心|不把短期波动|这里会说明)|^(?:完成|选择).*后/.test(
    text,
  );
}

/** The heading under which a text stands: the nearest before it, looking outwards. */
export function headingOf(node: Element, panel: Element): string {
  for (let inside = node; inside !== panel && inside.parentElement; inside = inside.parentElement) {
    for (let before = inside.previousElementSibling; before; before = before.previousElementSibling) {
      const heading = before.matches(HEADINGS) ? before : before.matches("header") && before.querySelector(HEADINGS);
      if (!heading) continue;
      // A table's keys are the same in every fold: which one it is matters more.
      const fold = heading.matches("dt") && heading.closest("details")?.querySelector("summary");
      return [fold, heading].flatMap((one) => (one ? nameOf(one) : [])).join(" · ");
    }
  }
  return "";
}

/** A fold's summary may also tell what it holds at this minute: its name is the bold word, or what it says first. */
function nameOf(heading: Element): string {
  const name = heading.matches("summary") ? (heading.querySelector("b:not([id])") ?? heading.firstChild) : heading;
  return name?.textContent?.trim() ?? "";
}
