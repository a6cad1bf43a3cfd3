/** What was written, the newest first. */
import type { PracticeEntry } from "../../../contract/journal.ts";
import { isDue, newestFirst } from "../../../core/journal/reading.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill, html } from "../../../ui/html.ts";
import { plate } from "../../../ui/parts.ts";
import { byId } from "../frame/elements.ts";
import { forgetGone, showCard } from "./cards.ts";
import { allEntries } from "./store.ts";

/** Reads the journal anew. Unasked, a failure leaves the cards that stand there. */
export function renderJournalEntries({ unasked = false } = {}): Promise<boolean> {
  return arrive(byId("journalEntries"), {
    load: allEntries,
    show: showEntries,
    failed: "日志载入失败",
    fail(sentence, list) {
      if (!unasked || !list.querySelector(".entry")) fill(list, plate(sentence));
    },
  });
}

function showEntries(entries: PracticeEntry[], list: HTMLElement): void {
  // One moment serves the count and the cards, so both agree on what is due.
  const now = Date.now();
  const due = entries.filter((entry) => isDue(entry, now)).length;
  fill(byId("journalCount"), html`${entries.length} 条${due > 0 && html`<em> · ${due} 条待复盘</em>`}`);

  const ids = new Set(entries.map(({ id }) => id));
  // Entries that are gone from the store but have unsaved words come back from here and join the
  // list, so their cards stay on the page. They are not part of the count above.
  const stillWritten = forgetGone((id) => ids.has(id));
  const filter = byId<HTMLSelectElement>("journalFilter").value;
  const shown = newestFirst([...entries, ...stillWritten])
    .filter(({ template }) => filter === "all" || template === filter)
    .map((entry) => showCard(entry, now));
  if (shown.length) arrange(list, shown);
  else fill(list, plate(entries.length ? "当前分类没有记录。" : "尚无实践日志。"));
}

/** Leaves in place what can stay: an element that is moved loses the keyboard. */
function arrange(list: HTMLElement, wanted: readonly HTMLElement[]): void {
  const staying = new Set<Element>(wanted);
  // Leftovers go first so that the rest already stands in place: with A B C on the page and B C
  // wanted, removing A means neither B nor C has to move. The copy is needed because `children`
  // shrinks during the loop.
  for (const child of [...list.children]) if (!staying.has(child)) child.remove();
  // With A B on the page and N A B wanted, only N is inserted; A and B then match their places.
  wanted.forEach((element, place) => {
    if (list.children[place] !== element) list.insertBefore(element, list.children[place] ?? null);
  });
}
