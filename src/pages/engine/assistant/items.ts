/** Points and things to do, each with the way to the passage that it comes from. */
import type { ReadingItem } from "../../../contract/assistant.ts";
import { fill, html } from "../../../ui/html.ts";
import { byId } from "../frame/elements.ts";
import { closeZevaved } from "./dialog.ts";
import { say } from "./dialog-texts.ts";
import type { PageCapture } from "./page.ts";
import { currentAiRecordKey } from "./ready.ts";

const HEADS = { digest: "帮你抓好了重点", actions: "可以照着做的小清单" };

export function showItems(
  kind: keyof typeof HEADS,
  items: readonly ReadingItem[],
  capture: PageCapture | undefined,
): void {
  // Without a capture there are no titles, hence no source buttons below.
  const titles = capture?.siteReading.titles ?? {};
  const entry = ({ text, source = "" }: ReadingItem) => {
    const words =
      kind === "actions"
        ? html`<label class="consent"><input type="checkbox"><span>${text}</span></label>`
        : html`<p>${text}</p>`;
    // The source comes with the reading and may name no passage that was read, or be missing. Only
    // ids among the captured titles get a button; hasOwn keeps inherited names such as "toString"
    // from counting.
    const way =
      Object.hasOwn(titles, source) &&
      html`<button class="link" type="button" data-source="${source}">查看来源：${titles[source]}</button>`;
    return html`<li>${words}${way}</li>`;
  };
  const box = byId("zevavedToolsResult");
  fill(box, html`<h3>${HEADS[kind]}</h3><ul>${items.map(entry)}</ul>`);
  // Noted when the list is drawn and compared at each press: after a change of record or of the
  // page's text, the button reports that instead of leading to the wrong passage.
  const recordKey = currentAiRecordKey();
  for (const button of box.querySelectorAll<HTMLElement>("[data-source]")) {
    button.addEventListener("click", () => {
      if (recordKey !== currentAiRecordKey() || !capture?.isCurrent()) {
        say("fortuneAiStatus", "来源已经更新，请重新整理当前内容。");
        return;
      }
      // Closed first, because an open modal dialog keeps the page behind it from taking the focus
      // that reveal gives.
      closeZevaved();
      capture.reveal?.(button.dataset.source);
    });
  }
  box.scrollIntoView({ block: "nearest" });
}
