/** Looking back: what came of an entry, or that it may go. */
import { sentenceOf } from "../../../ui/arrive.ts";
import { byId } from "../frame/elements.ts";
import { type Card, cardOf, forgetCard, outcomeKept, showOther, writeOutcome } from "./cards.ts";
import { renderJournalEntries } from "./list.ts";
import { say } from "./status.ts";
import { deleteEntry, saveOutcome } from "./store.ts";

/**
 * Listening on the container rather than on each card means that cards put into it later need no
 * listener. A click beside the two kinds of button finds no card and does nothing.
 */
export function bindReview(): void {
  byId("journalEntries").addEventListener("click", ({ target }) => {
    const button = (target as Element).closest<HTMLButtonElement>("[data-outcome], [data-delete]");
    const card = button && cardOf(button);
    if (!card) return;
    if ("delete" in button.dataset) void removeEntry(card);
    else void updateOutcome(card, button);
  });
}

/**
 * The save succeeds only while the stored outcome is still `card.known` or already equals the new
 * text. Say known is "A", another window stored "B" and this one sends "C": "B" is shown and
 * becomes known, so a second press writes "C".
 */
async function updateOutcome(card: Card, button: HTMLButtonElement): Promise<void> {
  const { element, field } = card;
  // Taken before the wait, since the field stays editable while the save runs.
  const written = field.value;
  button.disabled = true;
  try {
    const { entry, saved } = await saveOutcome(card.entry.id, written, card.known);
    card.entry = entry;
    if (saved) {
      if (field.value === written) writeOutcome(card, entry.outcome);
      else outcomeKept(card, entry.outcome); // the person writes on
      say("后来结果已保存，可以继续对照当时解释。", "is-success", element);
    } else {
      showOther(card, entry);
      card.known = entry.outcome; // now that it has been said, the next press means it
      say(
        "另一个窗口已经改过这条的后来结果，这次没有覆盖。两段文字都留在这里；再点一次“保存复盘”，就以你写的为准。",
        "is-error",
        element,
      );
    }
    void renderJournalEntries();
  } catch (fault) {
    say(sentenceOf(fault, "结果保存失败"), "is-error", element);
  } finally {
    button.disabled = false;
    // Disabling a focused button can drop the focus to the body. It is given back only then, so a
    // person who has moved on isn't pulled away.
    if (document.activeElement === document.body) button.focus({ preventScroll: true });
  }
}

async function removeEntry(card: Card): Promise<void> {
  if (!confirm("确定删除这条实践日志吗？照片也会一并删除。")) return;
  // Found while the card is still in the list; afterwards it has no siblings to ask.
  const neighbour = card.element.nextElementSibling ?? card.element.previousElementSibling;
  try {
    await deleteEntry(card.entry.id);
    forgetCard(card);
    say("日志已删除。");
    await renderJournalEntries();
    if (document.activeElement === document.body) neighbour?.querySelector("summary")?.focus({ preventScroll: true });
  } catch (fault) {
    say(sentenceOf(fault, "日志没有删除，请再试一次"), "is-error", card.element);
  }
}
