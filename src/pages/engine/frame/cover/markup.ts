/*
 * Builds the markup of the entry cover and of the chant's audio element. Both are plain templates
 * whose ids the cover's other scripts use to unlock the entrance, fade the cover out and control
 * the sound.
 */
import { USAGE_STATEMENT } from "../../../../../content/disclaimer/statement.ts";
import { tagged } from "../../../../contract/builds.ts";
import { html, type Markup } from "../../../../ui/html.ts";

/** The chant loads only when the page is opened to be seen: start-up asks for it then. */
export function ambientAudio(source: string): Markup {
  return html`<audio id="ambientAudio" loop preload="none" src="${source}"></audio>`;
}

/**
 * Cutting the leading "/engine" and putting a dot in front makes the path relative to the page:
 * "/engine/assets/images/…" becomes "./assets/images/…". This relies on tagged keeping that
 * prefix.
 */
const seal = `.${tagged("/engine/assets/images/cover-seal-gold.webp").slice("/engine".length)}`;

/**
 * The enter button starts disabled, and syncDisclaimerActions enables it once the statement has
 * been accepted.
 */
export function entryCover(): Markup {
  return html`<section class="gate entry-cover" id="entryCover" aria-labelledby="coverTitle">
<canvas id="particleCanvas" aria-hidden="true"></canvas>
<div class="gate__leaf">
<p class="gate__sanctus caps">SANCTU · SANCTU · SANCTS</p>
<img class="cover__seal" src="${seal}" width="720" height="720" alt="" loading="lazy">
<h2 class="gate__title" id="coverTitle">VESPERLANTIUM</h2>
<p class="gate__tagline"><span class="gate__name">Tessaron</span><span class="cover__point"> · </span><span>守护天使星盘</span></p>
<div class="gate__form">
<details class="fold" id="disclaimerDetails"><summary>阅读免责声明</summary><div class="disclaimer__text">${USAGE_STATEMENT.map((text) => html`<p>${text}</p>`)}</div></details>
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
