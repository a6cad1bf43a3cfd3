/** The dialog: opened by its launcher or by a button beside a result, closed by whatever means somebody tries. */
import { keepInside } from "../../../ui/overlay.ts";
import { byId, find } from "../frame/elements.ts";
import { readZevavedAvailability } from "./availability.ts";
import { say } from "./dialog-texts.ts";
import { EXAMPLES } from "./examples.ts";
import { readPage } from "./ready.ts";
import { assistant } from "./state.ts";

const BOOK_PAGE = ".reference-record, .gateways-record";

const dialog = () => find<HTMLDialogElement>("zevavedDialog");

export function openZevaved(): void {
  if (document.body.classList.contains("cover-open") || dialog()?.open) return;
  dialog()?.showModal();
  byId("zevavedLauncher").ariaExpanded = "true";
  describe(null, "page");
  byId("zevavedClose").focus();
  void readZevavedAvailability();
}

export function closeZevaved(): void {
  assistant.availabilitySequence += 1;
  assistant.zevavedTarget = null;
  if (!dialog()?.open) return; // whoever writes elsewhere on the page keeps the keyboard
  dialog()?.close();
  const launcher = byId("zevavedLauncher");
  launcher.ariaExpanded = "false";
  launcher.focus();
}

let pressed: EventTarget | null = null;

export function notePress({ target }: Event): void {
  pressed = target;
}

/** A press beside the dialog closes it; a selection that was drawn beyond its edge doesn't. */
export function closeFromOutside(event: MouseEvent): void {
  if (pressed && pressed !== dialog()) return;
  const { left, right, top, bottom } = dialog()!.getBoundingClientRect();
  const isInside = event.clientX >= left && event.clientX <= right && event.clientY >= top && event.clientY <= bottom;
  if (event.target === dialog() && !isInside) closeZevaved();
}

export function trapZevavedKeys(event: KeyboardEvent): void {
  if (event.isComposing) return;
  if (event.key === "Escape") {
    event.preventDefault();
    closeZevaved();
  } else if (event.key === "Tab") keepInside(dialog()!, event);
}

/** Every button on the page that asks about one result, or about the page of a book on which it stands. */
export function askAboutResult({ target }: Event): void {
  const button = (target as Element).closest<HTMLElement>("[data-michael-result], [data-michael-book]");
  if (!button) return;
  const launcher = byId("zevavedLauncher");
  if (assistant.activeQuestion) {
    if (!dialog()?.open) launcher.click();
    say("zevavedQuestionStatus", "上一问还在处理，等它完成再换一份结果。");
    return;
  }
  const { michaelResult } = button.dataset;
  const asked = michaelResult ? find(michaelResult) : button.closest<HTMLElement>(BOOK_PAGE);
  if (!asked) return;
  find("zevavedAnswers")?.replaceChildren();
  if (!dialog()?.open) launcher.click();
  if (!dialog()?.open) return;
  assistant.zevavedTarget = asked;
  describe(asked, michaelResult ? "result" : "book");
  if (michaelResult) {
    say("zevavedQuestionStatus", "先写下这次占卜的具体问题，再把当前结果交给 michael；不会读取其他占卜。");
  } else {
    const scope = "michael 只读取当前打开的书页；答复会区分原文与解释，仍请对照原页核验。";
    say("zevavedQuestionStatus", `请写下这一页哪里没读懂。${scope}`);
  }
  byId("zevavedQuestion").focus();
}

/** Says what a question would send, before anything is sent. */
function describe(target: HTMLElement | null, example: keyof typeof EXAMPLES): void {
  byId<HTMLTextAreaElement>("zevavedQuestion").placeholder = EXAMPLES[example];
  readPage("zevavedScope", "question", "", target);
}
