/*
 * Builds the empty frame of the tree section: a status line, and below it a hidden block with the
 * summary, the picture, the focus card and the list. No chart data is needed here. The ids are the
 * contract with the drawing code, which fills the texts, lays the buttons over the picture and
 * unhides the block.
 */
import { tagged } from "../../../contract/builds.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { facts, section, status } from "../frame/parts.ts";

/**
 * Only the leading part is swapped, so "/engine/assets/…" becomes "./assets/…" and is resolved
 * against the page's own address.
 */
const FIGURE = tagged("/engine/assets/images/tree-of-life-anatomy-gold.webp").replace("/engine/", "./");

export function treeSection(): Markup {
  return section(
    {
      id: "treeSection",
      title: "生命之树源质共振",
      label: "ARBOR VITAE",
      badge: "10 SEPHIROTH",
    },
    html`${status("treeStatus", "请先在“档案录入与nga”中完成一次计算。")}
<div id="treeContent" hidden>
<div class="tree">
${summary()}
<figure class="tree__map"><div class="tree__figure">
<img src="${FIGURE}" alt="金色人体生命之树，十个源质沿人体中轴与两侧排列" width="736" height="1472" loading="lazy" decoding="async">
<div id="sephirothHotspots"></div></div>
<figcaption>点击金色编号查看该源质的本命共振与修习建议</figcaption></figure>
${focus()}
</div>
<div id="sephirothList" role="group" aria-label="十个源质共振值"></div>
<p class="panel__note">对应关系采用赫尔墨斯卡巴拉的通行归属。百分比由七曜的尊贵、顺逆行、四轴与日月相位以及元素平衡合成，每一步都可以复算；它是象征指数，不是古典卡巴拉的量化教义。Keter、Chokmah 与 Malkuth 没有单独对应的行星，因此采用综合代理。图中只使用传统的行星符号或层级符号。</p>
</div>`,
  );
}

/**
 * The second word of each pair is an element id that renderTreeResonance fills by name.
 */
const summary = () => html`<div class="tree__summary">
${facts([
  ["优势源质", "treeStrong"],
  ["待强化源质", "treeWeak"],
])}
<p id="treeGuardianContext"></p>
</div>`;

/**
 * The live region lets screen readers hear the new texts when another sephirah is chosen; the dash
 * and circle stand until the first one is shown.
 */
const focus = () => html`<div class="tree__focus" aria-live="polite">
<p class="caps" id="treeFocusIndex">SEPHIRAH —</p>
<p class="tree__name"><span id="treeFocusSymbol">○</span> <b id="treeFocusName">请选择源质</b> <span id="treeFocusHebrew" dir="rtl" lang="he"></span></p>
<p class="tree__score" id="treeFocusScore">—</p>
<p id="treeFocusRole"></p>
${facts([
  ["对应", "treeFocusSphere"],
  ["神名", "treeFocusDivine"],
  ["天使", "treeFocusArchangel"],
])}
<p id="treeFocusBasis"></p>
<p id="treeFocusIntention"></p>
<p id="treeFocusMeditation"></p>
</div>`;
