import { facts, section, status } from "../section.ts";

export function treeSection(): string {
  return section(
    {
      id: "treeSection",
      title: "生命之树源质共振",
      label: "ARBOR VITAE",
      badge: `<span class="section-badge">10 SEPHIROTH</span>`,
    },
    `${status("treeStatus", "请先在“档案录入与nga”中完成一次计算。")}
<div id="treeContent" hidden>
${facts([
  ["优势源质", "treeStrong"],
  ["待强化源质", "treeWeak"],
])}
<p id="treeGuardianContext"></p>
<figure class="tree-map"><div class="tree-map__figure"><div id="sephirothHotspots"></div></div>
<figcaption>点击金色编号查看该源质的本命共振与修习建议</figcaption></figure>
<div class="tree-focus">
<p class="caps" id="treeFocusIndex">SEPHIRAH —</p>
<p id="treeFocusSymbol">○</p>
<h4 id="treeFocusName">请选择源质</h4>
<p id="treeFocusHebrew" dir="rtl" lang="he"></p>
<p id="treeFocusScore">—</p>
<p id="treeFocusRole"></p>
${facts([
  ["对应", "treeFocusSphere"],
  ["神名", "treeFocusDivine"],
  ["天使", "treeFocusArchangel"],
])}
<p id="treeFocusBasis"></p>
<p id="treeFocusIntention"></p>
<p id="treeFocusMeditation"></p>
</div>
<div id="sephirothList" aria-label="十个源质共振值"></div>
</div>`,
  );
}
