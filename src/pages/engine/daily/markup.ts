/*
 * Builds the markup of the message section: four prayer folds, a consent box, the listen button
 * and the places for the result and its status. The prayer paragraphs are left empty and the
 * button starts disabled, so other code has to fill and enable them.
 */
import { fold, section } from "../section.ts";

// The four prayers that are said before listening; their texts come from content/prayers.
const PRAYERS = ["天主经", "圣母经", "圣三光荣颂", "守护天使祷文"];

export function messageSection(): string {
  // Only index 0 is falsy, so the first prayer starts open and the other three closed.
  return section(
    {
      title: "天使讯息",
      label: "ANGELUS LOQUITUR",
      badge: `<span class="section-badge">1000 条讯息</span>`,
      className: "message-section",
    },
    `<p>请祈祷守护天使借此程序给予指引，并依次念诵下列祷文。</p>
${PRAYERS.map((title, index) => fold(title, `<p class="prayer"></p>`, index ? "" : "open")).join("\n")}
<label class="consent"><input id="prayerConfirmed" type="checkbox"><span>我已依次念诵以上四段祷文</span></label>
<p class="panel__actions"><button class="btn btn--gold" id="listenMessage" type="button" disabled>聆听讯息</button></p>
<h4>本次天使讯息</h4>
<p class="lede" id="messageResult" aria-live="polite">完成祈祷后，手动按下“聆听讯息”。</p>
<p class="status" id="messageStatus" role="status"></p>`,
  );
}
