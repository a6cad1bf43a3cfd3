/** The table as the page first shows it; the choices and everything that is laid are filled in by its scripts. */
import { cardBack } from "../../../ui/cards.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { learningRoom, methodNote } from "./learning-markup.ts";

/**
 * Puts together the markup of the tarot section: the choices, the deck, the laid cards, the
 * controls with the fan, the reading, and the learning room below. Parts without headings are
 * built once as constants; parts with headings are functions of the heading levels. The ids are
 * the contract with the scripts, which look up their elements by them.
 */
const NOTE =
  "这是传统图像与固定规则组成的娱乐性复盘，不是事实预测。牌面不会替你作医疗、法律、财务、婚恋、学业或就业决定；本地解读不调用 AI。";

/** Headings keep their order, below a panel's title as well as on a page of their own. */
const IN_PANEL = { title: "h3", laid: "h4", part: "h3", detail: "h4" };
/**
 * Same keys as IN_PANEL, one step or more higher: the reading is h2 with h3 parts here, h3 with h4
 * parts in the panel. The learning room gets the same level as the reading.
 */
const AS_PAGE = { title: "h1", laid: "h2", part: "h2", detail: "h3" };
type Levels = typeof IN_PANEL;

/**
 * Hidden from screen readers, as the button's own text already names it.
 */
const sign = (drawing: string) =>
  html`<svg class="ico" viewBox="0 0 24 24" aria-hidden="true" focusable="false"><path d="${drawing}"/></svg>`;

/**
 * The select starts without options. A `name` becomes its aria-label and so replaces the visible
 * label for screen readers.
 */
const choice = (label: string, id: string, wide = "", name = "") =>
  html`<label class="field ${wide}"><span class="field__label">${label}</span><select id="${id}" autocomplete="off"${name && html` aria-label="${name}"`}></select></label>`;

const question = html`<div class="oracle__ask">
${choice("解读方向", "tarotTopic", "field--title field--wide")}
${choice("牌阵", "tarotSpread", "", "选择塔罗牌阵")}
${choice("聊天口吻", "tarotTone")}
</div>`;

/**
 * The radio values are compared with the ids of the core's decks. The checked one agrees with the
 * section's first `data-deck` and with the fallback in `chosenDeck`.
 */
const deck = html`<div class="deck">
<div class="deck__stack" id="tarotDeckStack" role="img" aria-label="未展开的牌背">${cardBack()}${cardBack()}${cardBack("78")}</div>
<small class="deck__label">牌库</small>
<fieldset class="either"><legend>牌系</legend>
<label><input type="radio" name="tarotDeck" value="marseille" checked autocomplete="off">马赛塔罗</label>
<label><input type="radio" name="tarotDeck" value="waite" autocomplete="off">韦特塔罗</label>
</fieldset>
<label class="consent"><input type="checkbox" id="tarotReversals" autocomplete="off"><span>加入逆位</span></label>
<small id="tarotDeckNote"></small>
</div>`;

/**
 * The list is filled with one item per position; its parent, this wrapper, is what the table
 * scrolls to when the fan is spread.
 */
const laid = (levels: Levels) => html`<div class="laid">
<header class="laid__head"><p class="caps">LECTURA MENSÆ</p><${levels.laid}>桌面牌阵</${levels.laid}>
<small class="laid__rail">洗牌后铺开牌带，从任意位置抽出你的牌</small>
<small class="laid__hint">抽出的牌会放到对应牌位，再点击牌背翻开</small></header>
<ol class="cards" id="tarotDrawnCards"></ol>
</div>`;

/**
 * Only shuffling is possible at first, so the other two buttons start disabled. The fan's direct
 * parent must stay the scrolling view: both the centring and the keyboard code reach it through
 * `parentElement`.
 */
const hand = html`<div class="oracle__hand">
<p class="tarot-status" id="tarotStatus" role="status"></p>
<div class="hand__acts" role="group" aria-label="塔罗抽牌操作">
<button class="btn" id="tarotShuffle" type="button">洗牌 ${sign("M20 12a8 8 0 1 1-2.5-5.8M18 2.5v4h-4")}</button>
<button class="btn" id="tarotExpand" type="button" disabled>铺开牌面 ${sign("M2.5 14c2.4-5 4.7-5 7.1-1.2s4.7 3.8 7.1 0 3.5-3.3 4.8-2.3")}</button>
<button class="btn" id="tarotInterpret" type="button" disabled>生成解读</button>
<small id="tarotSelectionStatus"></small>
<small class="hand__hint">可跳过，直接自行解读</small>
</div>
<div class="band">
<p class="band__rail">牌带 · 左右滑动查看全部 78 张</p>
<div class="band__view"><div class="fan" id="tarotDeckFan" role="group" aria-label="已展开的 78 张牌背" hidden></div></div>
</div>
</div>`;

/**
 * Stays hidden until a reading is shown. The title has `tabindex="-1"` so that a script can focus
 * it without making it a stop of the Tab key.
 */
const reading = ({
  part,
  detail,
}: Levels) => html`<section class="told" id="tarotReading" aria-labelledby="tarotReadingTitle" hidden>
<header class="told__head"><p class="caps">本地规则解读</p><${part} class="section-title" id="tarotReadingTitle" tabindex="-1"></${part}><small id="tarotReadingCount"></small></header>
<${detail}>牌面关联</${detail}>
<p class="lede" id="tarotReadingAnalysis"></p>
<${detail}>行动建议</${detail}>
<p class="card-advice" id="tarotReadingAdvice"></p>
<p class="told__ask" hidden><button class="btn btn--gold" type="button" data-michael-result="tarotReading">询问本次占卜结果</button></p>
<details class="fold"><summary>证据追溯与代表性检查</summary>
<ul id="tarotReadingEvidence"></ul>
<p id="tarotReadingQuality"></p></details>
</section>`;

/**
 * The header comes first because `nameDeck` rewrites the first `.section-note` it finds in the
 * section.
 */
const table = (levels: Levels) => html`<div class="oracle">
<header class="section-head"><span class="section-note">TAROT DE MARSEILLE</span><${levels.title} class="section-title" id="tarotOracleHeading">马赛塔罗 · 手动抽牌</${levels.title}><span class="section-badge caps">78 CARTES</span></header>
${question}
<div class="mensa" role="group" aria-label="塔罗牌桌">
${deck}
${laid(levels)}
</div>
${hand}
${reading(levels)}
<p class="oracle__note">${NOTE}</p>
</div>`;

/** On the engine page the section waits behind its door; on a page of its own it carries the page's title. */
export const tarotSection = ({ behindDoor }: { behindDoor: boolean }): Markup =>
  html`<section class="tarot" id="tarotOracle" data-phase="idle" data-deck="marseille" aria-labelledby="tarotOracleHeading"${behindDoor && html` hidden`}>
${table(behindDoor ? IN_PANEL : AS_PAGE)}
${learningRoom(behindDoor ? "h3" : "h2")}
${methodNote}
</section>`;
