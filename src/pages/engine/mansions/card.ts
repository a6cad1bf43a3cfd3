/*
 * Builds the card for a mansion as one hidden template, with dashes or default texts where a
 * reading will go. Small helpers make the repeated shapes (a fold, a label with its value, a
 * headed passage), and the card nests their Markup. The ids are the link to the code that fills
 * the card: those of the ritual rows come from MANSION_IDS by way of RITUAL_ROWS, while the others
 * are written out here. A renamed id therefore has to change on both sides.
 */
import { COURSE_FIGURES, SOURCE } from "../../../../content/mansions/provenance.ts";
import { ASSET_VERSION } from "../../../contract/builds.ts";
import { UNREAD_MANSION } from "../../../core/mansions/texts.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { MANSION_IDS, RITUAL_ROWS } from "./rows.ts";

const SCORE_NOTE =
  "按《Picatrix》I.4 的月亮择时通则转为固定权重：日灼、火星与土星硬相位减分，金星或木星的六分相、三分相加分；这是可复核的传统文化指标，不是效果保证。";
const STEPS_NOTE = "图像与主名取自史料；下面的做法由本站改写，只用纸笔和手边的东西，危险的部分已经略去。";
/**
 * Belongs to a paragraph that starts hidden, because it holds only for readings whose
 * `missingFigure` is set.
 */
const FIGURE_MISSING_NOTE = "拉丁文本以“Et hec est figura”预告一幅图形，校勘本的这一页却没有印出；本站不推测、不补画。";
const FIGURES_NOTE =
  "两幅图由本站绘制，线条与几何完全相同，金色版只改变颜色与背景透明度；图形属于课程中的月亮行星操作，不专属任何一宿。";
const SOURCE_NOTE = `${SOURCE}。二十八宿依书中的做法，自白羊座 0° 起等分黄道。本页的提要由本站编写，不是该书原文；史料中的主张不是科学证明。`;

const fold = (title: string, content: Markup) =>
  html`<details class="fold"><summary>${title}</summary><div class="mansion__fold">${content}</div></details>`;

/**
 * The label may be Markup as well as text, because the first of RITUAL_ROWS carries a hint where
 * its line may break.
 */
const row = (label: string | Markup, id: string) =>
  html`<div class="mansion__row"><dt>${label}</dt><dd id="${id}">—</dd></div>`;

/**
 * The Latin passages set `latin`, so that browsers and screen readers don't treat them as Chinese
 * like the page around them.
 */
const passage = (heading: string, id: string, latin = false) =>
  html`<section class="mansion__passage"${latin && html` lang="la"`}><h5>${heading}</h5><p id="${id}">—</p></section>`;

function figures(): Markup {
  // Only the first entry is drawn, and it has to exist: the assertion merely satisfies the type
  // checker, and an empty list would throw here.
  const { original, gold, width, height } = COURSE_FIGURES[0]!;
  // The version in the address makes browsers fetch the picture again once ASSET_VERSION changes.
  // Width and height reserve its space before the lazy loading, so the text below doesn't jump.
  const picture = (address: string, caption: string) =>
    html`<figure><img src="${address}?v=${ASSET_VERSION}" width="${width}" height="${height}" loading="lazy" alt="${caption}"><figcaption>${caption}</figcaption></figure>`;
  return html`<div class="mansion__figures">${picture(gold, "月亮行星图形 · 金色透明展示版")}${picture(original, "月亮行星图形 · 本站线稿，供核对线条")}</div>`;
}

/** Today's mansion inside the sky dashboard; hidden until it is first filled. */
export function mansionCard(): Markup {
  // Each ritual row is found by its field: "materials" gives the id "lunarMansionMaterials". The
  // box for the course addenda stays empty here, and must, because renderMansion fills it only
  // while it has no children.
  return html`<article id="lunarMansionToday" class="mansion" hidden>
<header class="mansion__head"><p id="lunarMansionNumber" class="caps">${UNREAD_MANSION.number}</p><h4 id="lunarMansionName">—</h4>
<p class="mansion__score"><b id="lunarMansionScore">—</b><small>/100</small></p>
<p id="lunarMansionRange" class="mansion__range">—</p><p class="mansion__grade">择时强度：<span id="lunarMansionGrade">—</span></p></header>
<section class="mansion__today"><h5>今日月宿魔法</h5><dl>${row("今日安全用途", "lunarMansionRitual")}${row("传统用途总表 · 历史主张", "lunarMansionEffect")}</dl></section>
${fold("查看择时强度依据", html`<p id="lunarMansionReasons">—</p><p class="mansion__note">${SCORE_NOTE}</p>`)}
${fold(
  "传统制符 / 制像要点",
  html`<p id="lunarMansionRisk" class="mansion__risk">${UNREAD_MANSION.risk}</p>
<p id="lunarMansionMissing" class="mansion__note" hidden>底本缺文：不推测、不补造。</p>
<p id="lunarMansionMissingFigure" class="mansion__note" hidden>${FIGURE_MISSING_NOTE}</p>
<p id="lunarMansionSteps" class="mansion__note">${STEPS_NOTE}</p>
<dl>${RITUAL_ROWS.map(([label, field]) => row(label, MANSION_IDS[field]))}</dl>`,
)}
${fold(
  "史料提要中译 · 本站编写",
  html`${passage("《Picatrix》I.4 · 月宿用途与黄道范围", "lunarMansionI4Zh")}${passage("《Picatrix》IV.9 · 制像步骤", "lunarMansionIV9Zh")}${passage("共同择时与题字规则", "lunarMansionCommonZh")}`,
)}
${fold(
  "拉丁文提要 · 本站编写",
  html`${passage("Picatrix I.4", "lunarMansionI4Latin", true)}${passage("Picatrix IV.9", "lunarMansionIV9Latin", true)}${passage("Regulae communes et Oracio Lune", "lunarMansionCommonLatin", true)}`,
)}
${fold("课程补充与符图", html`<div id="lunarMansionCourseAddenda"></div>${figures()}<p class="mansion__note">${FIGURES_NOTE}</p>`)}
<p class="mansion__source">${SOURCE_NOTE}</p>
</article>`;
}
