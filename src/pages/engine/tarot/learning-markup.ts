/** The learning room below the table, and the note on how it all works. */
import { SOURCES, SUITS } from "../../../../content/tarot/decks.ts";
import { LEARNING_INTRO, LESSONS, METHOD } from "../../../../content/tarot/lessons.ts";
import { html, type Markup } from "../../../ui/html.ts";

/** One outline for each card, `across` to a line. */
function outlines(count: number, left: number, top: number, across = count): string {
  // Each outline is 9 wide and 16 high, set 13 apart and 21 down. With 11 to a line from 0 0, card
  // 12 is second in the second line: "M13 21h9v16h-9z".
  const place = (card: number) => `M${left + (card % across) * 13} ${top + Math.floor(card / across) * 21}h9v16h-9z`;
  // All outlines go into a single path. Ten number cards from 0 end at 9 × 13 + 9 = 126, so courts
  // starting at 138 stand clearly apart and end at 186, inside the drawing's width.
  return Array.from({ length: count }, (_, card) => place(card)).join("");
}

/**
 * The order of these keys is the order of the rows in the plan, and each key must also be one of
 * SUITS.
 */
const SUIT_WORDS = { wands: "行动", cups: "感受", swords: "判断", coins: "资源" };

/** The whole deck at a glance: 22 cards, and four suits of ten numbers and four courts. */
const plan = html`<figure class="learning__plan"><svg class="engraving deck-plan" viewBox="-1 -1 190 266" role="img" aria-label="78 张牌的构成：22 张大阿卡纳，四种花色各 14 张">
<path class="deck-plan__majors" d="${outlines(22, 0, 0, 11)}"/><text y="57">大阿卡纳 · 22</text>
${Object.entries(SUIT_WORDS).map(([id, word], row) => {
  const { name, element } = SUITS[id as keyof typeof SUITS];
  const top = 82 + row * 50;
  return html`<path d="${outlines(10, 0, top)}${outlines(4, 138, top)}"/><text y="${top + 31}">${name} · ${element} · ${word}</text>`;
})}
</svg></figure>`;

/**
 * Only the first lesson starts unfolded.
 */
const lessons = LESSONS.map(
  ([title, text], index) =>
    html`<details class="fold"${index === 0 && html` open`}><summary>${title}</summary><p>${text}</p></details>`,
);

/**
 * The first of each pair is the value the index filters by: "all", "major" or the id of a suit,
 * which it compares with a card's suit, or with its arcana where there is no suit.
 */
const KINDS = [
  ["all", "全部 78 张"],
  ["major", "大阿卡纳"],
  ...Object.entries(SUITS).map(([id, { name }]) => [id, name]),
];

/**
 * The deck select, the status line and the card list are left empty here; `openLearning` finds
 * them by their ids and fills them. The caller picks the heading level that fits its page.
 */
export const learningRoom = (
  heading: "h2" | "h3",
): Markup => html`<section class="learning" id="tarotLearning" aria-labelledby="tarotLearningTitle">
<header class="section-head"><span class="section-note">SCHOLA TAROT</span><${heading} class="section-title" id="tarotLearningTitle">塔罗学习室</${heading}><small class="section-badge">从图像到连读</small></header>
<p class="lede learning__intro">${LEARNING_INTRO}</p>
<div class="learning__lessons">${lessons}</div>
${plan}
<header class="section-head"><${heading} class="section-title">78 牌快速检索</${heading}></header>
<div class="learning__find">
<label class="field"><span class="field__label">检索牌名或主题</span><input id="tarotLearnSearch" type="search" autocomplete="off" placeholder="例如：恋人、边界、资源"></label>
<label class="field"><span class="field__label">牌系图片</span><select id="tarotLearnDeck" autocomplete="off"></select></label>
<label class="field"><span class="field__label">分类</span><select id="tarotLearnArcana" autocomplete="off">${KINDS.map(([id, name]) => html`<option value="${id}">${name}</option>`)}</select></label>
</div>
<p class="status" id="tarotLearnStatus" role="status"></p>
<div class="lexicon" id="tarotLearnCards"></div>
</section>`;

/**
 * A source without an address yields an empty array, which `flatMap` drops, so it leaves no empty
 * list item.
 */
const links = [...SOURCES.randomness, ...SOURCES.meanings].flatMap(({ title, url }) =>
  url ? html`<li><a href="${url}" target="_blank" rel="noopener noreferrer">${title}</a></li>` : [],
);

export const methodNote = html`<details class="fold tarot__method"><summary>随机机制、牌义范围与来源</summary>
${METHOD.map((text) => html`<p>${text}</p>`)}
<ul>${links}</ul></details>`;
