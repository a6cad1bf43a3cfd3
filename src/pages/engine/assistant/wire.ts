/*
 * Connects the assistant's buttons, dialog and question form to the functions that do the work; it
 * keeps no state of its own. Explanations and tools lead to requestDetailedReading, the form to
 * askZevaved, and the rest to the dialog. In a hidden engine nothing is connected.
 */
import type { ReadingKind } from "../../../contract/assistant.ts";
import { find, on } from "../frame/elements.ts";
import { isHiddenEngine } from "../frame/page.ts";
import { makeWay } from "./aside.ts";
import { askAboutResult, closeFromOutside, closeZevaved, notePress, openZevaved, trapZevavedKeys } from "./dialog.ts";
import { askZevaved } from "./question.ts";
import { requestDetailedReading } from "./reading.ts";
import { pageReader } from "./ready.ts";

/** Wires the assistant's controls, once; a page may do without any of them. */
export function wireAssistant(): void {
  if (isHiddenEngine()) return; // nobody is there to ask
  const dialog = find("zevavedDialog");
  const launcher = find("zevavedLauncher");
  for (const movable of [dialog, launcher]) if (movable) pageReader()?.makeDraggable(movable);
  on(launcher, "click", openZevaved);
  // Clicks anywhere in the document are watched only where a launcher exists.
  if (launcher) {
    makeWay(launcher);
    on(document, "click", askAboutResult);
  }
  on("zevavedClose", "click", closeZevaved);
  on(dialog, "cancel", (event) => {
    // The browser's own closing is held back, so that closeZevaved does it.
    event.preventDefault();
    closeZevaved();
  });
  on(dialog, "pointerdown", notePress);
  on(dialog, "click", (event) => closeFromOutside(event as MouseEvent));
  on(dialog, "keydown", (event) => trapZevavedKeys(event as KeyboardEvent));
  // The wrapper keeps the click event from arriving as the kind, which must fall back to "polish".
  on("zevavedExplain", "click", () => requestDetailedReading());
  for (const tool of document.querySelectorAll<HTMLElement>("[data-michael-tool]")) {
    on(tool, "click", () => requestDetailedReading(tool.dataset.michaelTool as Exclude<ReadingKind, "question">));
  }
  on("zevavedQuestionForm", "submit", askZevaved);
}
