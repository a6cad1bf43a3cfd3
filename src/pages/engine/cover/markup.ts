/*
 * Builds the cover's markup as plain strings: the audio element, and the entry section with
 * disclaimer, consent box and daily message. The enter button starts disabled, and
 * syncDisclaimerActions sets it from the accepted state. openApplication hides the section through
 * its id.
 */
import { USAGE_STATEMENT } from "../../../../content/disclaimer/statement.ts";

/** The chant loads only when the page is opened to be seen: start-up asks for it then. */
export function ambientAudio(source: string): string {
  // An empty source yields no src attribute at all, so the element stands on the page with nothing
  // to load.
  return `<audio id="ambientAudio" loop preload="none"${source && ` src="${source}"`}></audio>`;
}

/**
 * Since this is a plain string and not Markup, the statement's paragraphs are joined by hand; an
 * array put in directly would show commas between them.
 */
export function entryCover(): string {
  return `<section class="gate entry-cover" id="entryCover" aria-labelledby="coverTitle">
<canvas id="particleCanvas" aria-hidden="true"></canvas>
<div class="gate__leaf">
<p class="gate__sanctus caps">SANCTU · SANCTU · SANCTS</p>
<svg class="cover__seal engraving" viewBox="0 0 200 200" aria-hidden="true"><circle cx="100" cy="100" r="96"/><circle class="hair" cx="100" cy="100" r="84"/><path d="M100 16 184 100 100 184 16 100Z"/><path class="hair" d="M40.6 40.6 159.4 40.6 159.4 159.4 40.6 159.4Z"/><circle cx="100" cy="100" r="42"/><path class="solid" d="M100 88 112 100 100 112 88 100Z"/></svg>
<h2 class="gate__title" id="coverTitle">VESPERLANTIUM</h2>
<p class="gate__sub">Tessaron · 守护天使星盘</p>
<div class="gate__form">
<details class="fold" id="disclaimerDetails"><summary>阅读免责声明</summary><div class="disclaimer__text">${USAGE_STATEMENT.map((text) => `<p>${text}</p>`).join("")}</div></details>
<label class="consent"><input id="disclaimerConfirmed" type="checkbox"><span>我已阅读并同意以上免责声明</span></label>
<button class="btn btn--seal" id="enterApp" type="button" disabled>进入Tessaron <span aria-hidden="true">→</span></button>
<button class="link" id="feedbackOpen" type="button">异常反馈</button>
</div>
<div class="gate__daily"><p class="gate__daily-head">每日天使传讯</p>
<blockquote class="gate__quote" id="coverDailyMessage">静候今日讯息</blockquote>
<p class="gate__daily-meta" id="coverDailyExpiry"></p></div>
</div>
</section>`;
}
