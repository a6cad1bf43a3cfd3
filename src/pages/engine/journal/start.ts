import { byId, find, on } from "../frame/elements.ts";
import { isHiddenEngine } from "../frame/page.ts";
import { bindForm } from "./form.ts";
import { renderJournalEntries } from "./list.ts";
import { standInForUnseen } from "./prints.ts";
import { bindReview } from "./review.ts";

/** A page without the journal goes without it, and so does one that nobody sees. */
export function bindJournal(): void {
  if (!find("journalForm") || isHiddenEngine()) return;
  bindForm();
  bindReview();
  standInForUnseen(byId("practiceJournal"));
  on("journalFilter", "change", () => renderJournalEntries());
  // Another window may have written meanwhile, and more may be due.
  const lookAgain = () => document.visibilityState === "visible" && renderJournalEntries({ unasked: true });
  on(document, "visibilitychange", lookAgain);
  on(window, "focus", lookAgain);
  void renderJournalEntries();
}
