/*
 * Shows the prayers, a checkbox and a button that draws one message from the published pool. The
 * view comes first and open then binds the button inside the host. Nothing is drawn until the box
 * is ticked and the pool has entries.
 */
import { PRAYERS } from "../../../../content/messages/prayers.ts";
import { published } from "../../../platform/publish.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { fold, pageHead } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import type { Room } from "../frame/room.ts";
import { toast } from "../frame/toast.ts";

/**
 * Read anew at each call, so a pool published after the view was drawn can still be used; until
 * then it counts as empty.
 */
const messages = () => published<readonly string[]>("ANGEL_MESSAGES") ?? [];

/** Four prayers, and then one message drawn at random. */
export const angelMessages: Room = {
  view: () => html`<div class="leaf">${pageHead({ level: 2, kicker: "NUNTIUS ANGELI · 祷文与讯息", title: html`天使<em>讯息</em>` })}</div>
<div class="prayer-module"><p class="text-stat"><b>${messages().length}</b> 条天使讯息</p>
<p class="lede">请祈祷守护天使借此程序给予指引，并依次念诵下列祷文。</p>
${PRAYERS.map(({ title, text }, index) => fold(title, html`<p>${text}</p>`, { cls: "prayer-card", open: index === 0 }))}
<label class="consent"><input type="checkbox" id="angelPrayed"><span>我已依次念诵以上四段祷文</span></label>
<button class="btn btn--gold" type="button" id="angelListen">✦ 聆听讯息</button>
<div class="angel-message" id="angelMessage" aria-live="polite"><p>完成祈祷后，手动按下“聆听讯息”。</p></div></div>`,
  open(host) {
    $("#angelListen", host)!.addEventListener("click", () => listen(host));
  },
};

function listen(host: HTMLElement): void {
  const pool = messages();
  // Index example: with 10 messages a random 0.73 gives 7. Math.random stays below 1, so the index
  // never reaches the length.
  if (!$<HTMLInputElement>("#angelPrayed", host)!.checked) toast("请先确认已依次念诵祷文");
  else if (!pool.length) toast("天使讯息库未载入");
  else fill($("#angelMessage", host)!, messageHTML(pool[Math.floor(Math.random() * pool.length)]!));
}

function messageHTML(message: string): Markup {
  return html`<div class="plate"><p class="eyebrow">ANGELUS LOQUITUR</p><blockquote>${message}</blockquote><small>本次讯息为随机抽选，仅供文化娱乐与自我反思。</small></div>`;
}
