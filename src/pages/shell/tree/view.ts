/*
 * Builds the markup of the tree page as pieces: the panel with its empty places, and the summary,
 * badges, focus text and four-worlds line that are later filled into them. The functions turn
 * given values into markup and touch no document themselves. The ids and data attributes written
 * here are what the page's code searches for, so a change to one must be made on both sides.
 * Badges and paths are placed from one shared set of figure data.
 */
import { SEPHIRAH_HOTSPOTS, SEPHIRAH_POSITIONS, type SephirahId, TREE_PATHS } from "../../../../content/tree/figure.ts";
import type { SephirahResonance } from "../../../contract/tree.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { facts, field, pad2, pageHead } from "../../../ui/parts.ts";
import { badgeStyle, treePaths } from "../../../ui/tree/figure.ts";
import { hebrew, plainSign, withPercent } from "../../../ui/tree/row.ts";

/**
 * One object serves treePaths and badgeStyle, so that lines and badges are drawn from the same
 * positions.
 */
const FIGURE = { positions: SEPHIRAH_POSITIONS, widths: SEPHIRAH_HOTSPOTS, paths: TREE_PATHS };

/** Whose name counts until somebody enters another. */
export const DEFAULT_NAME = "מיכאל";

/**
 * The mode badge, summary, nodes, focus, list and four worlds start empty, and the chart button
 * starts disabled until a profile's chart is there. The button beside the name field has no type,
 * so it submits the form, as the Enter key does; the room listens for that submit and not for a
 * click.
 */
export function panelHTML(): Markup {
  return html`<div class="leaf tree">
${pageHead({ level: 2, kicker: "ARBOR VITAE · 10 SEPHIROTH", title: html`生命之树<em>源质共振</em>`, index: html`<span id="treeModeBadge"></span>` })}
<form class="tools" id="treeTools" autocomplete="off">
<div class="tree__modes" role="group" aria-label="计算方式"><button class="tabs__tab" id="treeChartBtn" type="button" data-tree-mode="chart" disabled title="需先建立出生档案">本命盘实算</button><button class="tabs__tab" type="button" data-tree-mode="name">姓名代理</button></div>
${field("希伯来名字（辅音）", html`<input id="fwName" dir="rtl" lang="he" autocomplete="off" spellcheck="false" placeholder="${DEFAULT_NAME}">`)}<button class="btn" id="fwCalc">按姓名重算</button>
</form>
<div class="tree__summary" id="treeSummary"></div>
<div class="tree__stage" id="treeStage">
<div class="tree__side"><figure class="tree__map"><div class="tree__canvas" id="treeCanvas">
<img src="assets/images/tree-of-life-anatomy-gold.webp" width="736" height="1472" decoding="async" alt="金色人体生命之树，十个源质沿人体中轴与两侧排列，圆形源质徽章可悬停或点击">
<div class="tree__air" aria-hidden="true"><i class="tree__glow"></i><i class="tree__halo"></i><i class="tree__sheen"></i><div id="treeStars"></div><div id="treeDust"></div></div>
${treePaths(FIGURE)}
<div id="treeNodes" role="group" aria-label="十个源质热区：悬停或点击金色圆环切换结果"></div>
</div><figcaption>悬停任一源质圆牌，查看该源质的本命共振与修习建议</figcaption></figure></div>
<aside class="tree__focus" id="treeFocus" aria-live="polite"></aside>
</div>
<div id="treeList" role="group" aria-label="十个源质共振值"></div>
<p class="tree__note">对应采用赫尔墨斯卡巴拉常见的 Golden Dawn 系统。百分比是依据本命七曜尊贵、日月与四轴相位、元素比重建立的透明象征指标，不是古典卡巴拉原有的定量学说；Keter、Chokmah、Malkuth 使用综合代理，不伪称为行星宫位。</p>
<div id="treeFourWorlds"></div>
</div>`;
}

/**
 * Prints both lists in the order given; the figure sorts the strong ones from the highest
 * percentage down and the weak ones from the lowest up.
 */
export function summaryHTML(strong: readonly SephirahResonance[], weak: readonly SephirahResonance[], note: string) {
  return html`<p><small>优势源质 · STRONG</small>${withPercent(strong)}</p>
<p><small>待强化源质 · WEAK</small>${withPercent(weak)}</p>
<p class="tree__basis">${note}</p>`;
}

/**
 * Badges are born unpressed; the figure marks the active one after filling them in. The id in
 * data-sephirah is what a click or hover is traced back to. The cast on the id speaks to the type
 * checker alone and checks nothing at run time.
 */
export function nodeHTML({ id, role, name, chinese, percent }: SephirahResonance): Markup {
  return html`<button class="tree__node is-${role}" type="button" data-sephirah="${id}" aria-pressed="false" aria-label="${name} ${chinese}，共振 ${percent}%，悬停或点击查看" style="${badgeStyle(FIGURE, id as SephirahId)}"><i></i><span>${name} · ${percent}%</span></button>`;
}

/**
 * Keyed by the role type, so a role added to the contract does not compile until it has a sentence
 * here.
 */
const ROLE_TEXTS: Readonly<Record<SephirahResonance["role"], string>> = {
  strong: "优势源质：可作为稳定发挥的能量入口",
  weak: "待强化：适合用规律、温和的练习逐步补足",
  balanced: "中段平衡：可在需要时有意识地调用和维持",
};

/**
 * The caps line has to stay the first element: after a choice in the list, the figure scrolls to
 * the first child of this place.
 */
export function focusHTML(entry: SephirahResonance): Markup {
  return html`<p class="caps marginal">SEPHIRAH ${pad2(entry.number)} <i>${plainSign(entry.symbol)}</i></p>
<h3><span>${entry.name} · ${entry.chinese}</span>${hebrew(entry.hebrew)}</h3>
<p class="tree__score"><b>${entry.percent}%</b>${ROLE_TEXTS[entry.role]}</p>
${facts([
  ["对应", entry.sphere],
  ["神名", html`${entry.divineName} · ${hebrew(entry.divineHebrew)}`],
  ["天使", entry.archangel],
])}
<p class="tree__ground">计算依据：${entry.basis}</p>
<p>意图：${entry.intention}</p>
<p class="lede">冥想：${entry.meditation}</p>`;
}

const WORLDS = ["原型界", "创造界", "形成界", "物质界"];

/**
 * Worlds and values are paired by position, so values must come in the order of WORLDS: 12, 7, 30,
 * 5 would read 原型界 12 · 创造界 7 · 形成界 30 · 物质界 5.
 */
export function fourWorldsHTML(values: readonly number[], score: number, rating: string): Markup {
  return html`<small>四界辅助数值 · FOUR WORLDS</small><p>${WORLDS.map((world, index) => `${world} ${values[index]}`).join(" · ")} · 总评 ${score}（${rating}）</p>`;
}
