/*
 * Lays out the prayers, the consent box, the button for listening and the places where a drawn
 * message and its status appear.
 */
import { PRAYERS } from "../../../../content/messages/prayers.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { fold, section } from "../frame/parts.ts";

/**
 * Only the first prayer starts open, since `!place` is true for 0 alone. The consent label speaks
 * of four prayers in fixed words, so it has to change along with PRAYERS.
 */
export function messageSection(): Markup {
  return section(
    {
      id: "messageSection",
      title: "天使讯息",
      label: "ANGELUS LOQUITUR",
      badge: "1000 条讯息",
      className: "message-section",
    },
    html`<p>请祈祷守护天使借此程序给予指引，并依次念诵下列祷文。</p>
<div class="prayers">
${PRAYERS.map(({ title, text }, place) => fold(title, html`<p>${text}</p>`, { open: !place }))}
</div>
<div class="listening">
<label class="consent"><input id="prayerConfirmed" type="checkbox"><span>我已依次念诵以上四段祷文</span></label>
<button class="btn btn--gold" id="listenMessage" type="button" disabled>聆听讯息</button>
</div>
<h4>本次天使讯息</h4>
<p id="messageResult" aria-live="polite">完成祈祷后，手动按下“聆听讯息”。</p>
<p class="status" id="messageStatus" role="status"></p>`,
  );
}
