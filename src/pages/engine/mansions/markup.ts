/*
 * Returns the mansion card as one plain string, with `facts` and `fold` supplying the repeated
 * parts and dashes standing where a reading will go.
 */
import { facts, fold } from "../section.ts";

/** The day's lunar mansion, inside the sky dashboard; shown by its first reading. */
export function mansionCard(): string {
  // The ids must agree with those that renderMansion and MANSION_IDS look for. In each pair given
  // to `facts` the label comes first and the id second. The risk warning is readable from the
  // start, whereas the two notes on missing text and figure are hidden until a reading calls for
  // them.
  return `<article class="plate" id="lunarMansionToday" hidden>
<p id="lunarMansionNumber">第 — 宿</p>
<h4 id="lunarMansionName">—</h4>
<p><b id="lunarMansionScore">—</b>/100</p>
<p id="lunarMansionRange">—</p>
<p>择时强度：<span id="lunarMansionGrade">—</span></p>
<h5>今日月宿魔法</h5>
${facts([
  ["今日安全用途", "lunarMansionRitual"],
  ["传统用途总表 · 历史主张", "lunarMansionEffect"],
])}
${fold(
  "查看择时强度依据",
  `<p id="lunarMansionReasons">—</p>
<p>按《Picatrix》I.4 的月亮择时通则转为固定权重：日灼、火星与土星硬相位减分，金星或木星的六分相、三分相加分；这是可复核的传统文化指标，不是效果保证。</p>`,
)}
${fold(
  "传统制符 / 制像要点",
  `<p id="lunarMansionRisk">该史料含伤害、控制、动物材料、有毒金属、烟熏或医疗风险，只用于历史阅读，禁止照做。</p>
<p id="lunarMansionMissing" hidden>底本缺文：不推测、不补造。</p>
<p id="lunarMansionMissingFigure" hidden>拉丁文以“Et hec est figura”预告一幅图，校勘本的页面上却没有印出；这里不绘制，也不补造。</p>
${facts([
  ["制像对象与材质", "lunarMansionMaterials"],
  ["图案", "lunarMansionFigure"],
  ["题字位置", "lunarMansionInscription"],
  ["择时", "lunarMansionElection"],
  ["熏香", "lunarMansionIncense"],
  ["祈词", "lunarMansionPrayer"],
  ["携带或放置", "lunarMansionPlacement"],
  ["后续处置", "lunarMansionDisposal"],
  ["完整用途清单", "lunarMansionUses"],
  ["月宿名校对", "lunarMansionVariant"],
])}`,
)}
</article>`;
}
