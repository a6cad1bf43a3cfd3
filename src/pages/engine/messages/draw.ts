/** Drawing a message after the prayers: each one at most once on this browser. */
import { readHeardMessages, unheardMessages } from "../../../core/messages/draw.ts";
import { readText, writeText } from "../../../platform/storage.ts";
import { byId, setText } from "../frame/elements.ts";
import { randomIndex } from "../frame/profiles/context.ts";
import { dailyMessageIndex, messagePool } from "./cover.ts";

const HEARD_KEY = "vesperlantium-heard-messages";

export function getUsedMessageIndices(): number[] {
  return readHeardMessages(readText(HEARD_KEY), messagePool().length);
}

export function drawMessage(): void {
  const pool = messagePool();
  const heard = getUsedMessageIndices();
  const unheard = unheardMessages(heard, dailyMessageIndex(), pool.length);
  const drawn = unheard[randomIndex(unheard.length)];
  if (drawn === undefined) {
    setText("messageStatus", "此浏览器已经聆听完全部讯息。");
    return;
  }
  // Where nothing can be stored, the message is heard all the same.
  writeText(HEARD_KEY, JSON.stringify([...heard, drawn]));
  reveal(pool[drawn]);
  setText("messageStatus", `第 ${heard.length + 1} 次聆听 · 尚余 ${unheard.length - 1} 条未出现讯息`);
}

function reveal(message: string): void {
  const result = byId("messageResult");
  result.classList.remove("is-revealing");
  // Only a layout in between lets the animation begin again.
  void result.offsetWidth;
  result.textContent = message;
  result.classList.add("is-revealing");
}
