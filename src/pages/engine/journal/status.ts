import { byId } from "../frame/elements.ts";

/** What the status line says while somebody writes. */
export const WRITING = "保存时会自动记录当前天象快照。";

/** Says how an act has ended. It may have begun far down the page, at a card that says it as well. */
export function say(sentence: string, state: "is-success" | "is-error" | "gx-loading" | "" = "", card?: Element): void {
  const lines = [byId("journalStatus"), card?.querySelector(".entry__said")];
  for (const line of lines) {
    if (!line) continue;
    line.classList.remove("is-success", "is-error", "gx-loading");
    if (state) line.classList.add(state);
    line.textContent = sentence;
  }
}
