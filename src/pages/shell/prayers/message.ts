/*
 * Writes the prayers, the checkbox and the listening button into the host as a string, then binds
 * the button. A click checks the box first and the pool second, and only then replaces the message
 * area with one random entry.
 */
import { PRAYERS } from "../../../../content/prayers/prayers.ts";
import { published } from "../../../platform/publish.ts";
import { esc } from "../../../ui/esc.ts";
import { $ } from "../dom.ts";
import { toast } from "../toast.ts";

const messages = () => published<readonly string[]>("ANGEL_MESSAGES") ?? [];

/** Four prayers, and then one message drawn at random. */
export function renderAngelMessage(host: HTMLElement): void {
  // Index 0 is falsy, so the first prayer starts unfolded and the others closed.
  const prayers = PRAYERS.map(
    ({ title, text }, index) =>
      `<details class="fold prayer-card"${index ? "" : " open"}><summary>${title}</summary><p>${text}</p></details>`,
  );
  host.innerHTML = `<div class="prayer-module"><p class="text-stat"><b>${messages().length}</b> 条天使讯息</p>
<p class="lede">请祈祷守护天使借此程序给予指引，并依次念诵下列祷文。</p>
${prayers.join("")}
<label class="consent"><input type="checkbox" id="angelPrayed"><span>我已依次念诵以上四段祷文</span></label>
<button class="btn btn--gold" type="button" id="angelListen">✦ 聆听讯息</button>
<div class="angel-message" id="angelMessage" aria-live="polite"><p>完成祈祷后，手动按下“聆听讯息”。</p></div></div>`;
  // Must follow the innerHTML assignment, which creates the button. Rendering again replaces the
  // button together with its listener, so clicks do not add up.
  $("#angelListen", host)!.addEventListener("click", () => listen(host));
}

function listen(host: HTMLElement): void {
  const pool = messages();
  if (!$<HTMLInputElement>("#angelPrayed", host)!.checked) toast("请先确认已依次念诵祷文");
  else if (!pool.length) toast("天使讯息库未载入");
  else $("#angelMessage", host)!.innerHTML = messageHTML(pool[Math.floor(Math.random() * pool.length)]!);
}

/**
 * The message is escaped here because the result goes into innerHTML.
 */
function messageHTML(message: string): string {
  return `<div class="plate"><p class="eyebrow">ANGELUS LOQUITUR</p><blockquote>${esc(message)}</blockquote><small>本次讯息为随机抽选，仅供文化娱乐与自我反思。</small></div>`;
}
