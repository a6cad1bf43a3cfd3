/*
 * Renders the home page as a skeleton with waiting texts and empty containers, whose ids are the
 * places for the reading. The date line is built the same way for the first rendering and for
 * writeDate, which replaces only that text and leaves the rest of the page alone.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { pageHead } from "../../../ui/parts.ts";
import { kesh } from "../frame/content.ts";
import { dayText } from "../frame/dates.ts";
import { $ } from "../frame/dom.ts";
import { gaugeSVG } from "./gauge.ts";
import { homeFxHTML } from "./light.ts";

/**
 * Indexed by getDay, which counts from Sunday as 0, so the order must not change.
 */
const WEEKDAYS = "日一二三四五六";

/** The day's leaf before the engine has answered; the reading is written into it by daily.ts. */
export function homeView(): Markup {
  // The quote is read from the shell data during rendering, so that data must be published before
  // this runs.
  return html`${homeFxHTML()}<div class="home-page">
${pageHead({
  kicker: "DAILY OBSERVATION",
  title: html`每日<em>运势</em>`,
  sub: "今日讯息、状态、颜色与行动节奏、随身建议：原站每日运势模块，按现居地档案与观测地点实算。",
  index: dateLine(new Date()),
})}
<section class="home-hero" data-reveal style="--d:80ms">
<div class="home-hero__gauge">${gaugeSVG()}<p class="home-hero__tag" id="homeGaugeTag">原站今日状态</p></div>
<div class="home-hero__copy"><p class="eyebrow">TODAY · 每日运势</p>
<h2 class="home-hero__title title-xl title-gold" id="homeHeadline">今日讯息</h2>
<p class="lede home-hero__lede" id="homeLede" role="status">正在按原站代码计算今日讯息…</p>
<div class="home-hero__actions"><button class="btn btn--gold" type="button" data-action="open-profile-switch"><span class="btn__label">档案切换</span></button></div>
<p class="tags"><span class="tag tag--gold">原站实算</span><span class="tag">本机档案</span><span class="tag">非预测</span><span class="tag">不替代专业帮助</span></p></div>
</section>
<div class="indicators" id="homeIndicators" data-reveal style="--d:140ms"></div>
<div id="homeDailyDetail"></div>
<section class="home-quote" data-reveal><span class="home-quote__mark" aria-hidden="true">“</span><p class="home-quote__text" id="homeDailyMessage">${kesh().home.quote.text}</p><p class="home-quote__meta">ANGELUS LOQUITUR · 每日天使传讯 · 原站讯息库</p></section>
</div>`;
}

/** The date of a day that began while the page stood open. */
export function writeDate(): void {
  // Needs the home view in the document, since a missing element would throw here; the room ends
  // its day watch on closing.
  $(".home-page .page-head__index")!.textContent = dateLine(new Date());
}

/**
 * 25 December 2026 has getDay 5 and gives "2026.12.25 · 周五".
 */
function dateLine(day: Date): string {
  return `${dayText(day)} · 周${WEEKDAYS[day.getDay()]}`;
}
