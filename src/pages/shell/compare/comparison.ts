/*
 * Turns a finished comparison of two people into markup: the score, the written judgement, the
 * rings with a meter for each category, the aspects found and a foldable matrix. It computes no
 * astrology itself; it formats the numbers it is given through three small row templates.
 */
import type { RelationshipPair } from "../../../contract/compare.ts";
import type { SynastryCategory, SynastryDetail, SynastryResult } from "../../../core/compare/synastry.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { fold } from "../../../ui/parts.ts";
import { ringsSVG } from "./rings.ts";

export function comparisonHTML(names: string, result: SynastryResult, matrix: readonly RelationshipPair[]): Markup {
  const { percent, guardianType, relation } = result;
  // The rings take a share from 0 to 1, so 72 percent is passed as 0.72. The count of 24 and the
  // 8° in the fold are fixed text, while the list prints whatever matrix holds, so the two have to
  // be kept in step.
  return html`<div class="leaf__margin"><p class="numeral">${percent}<i>%</i></p><small>适配度</small><small>${guardianType}</small></div>
<div class="synastry__texts"><h3 class="section-title">${names}</h3><p>${result.harmonyText}</p><p>${result.growthText}</p><p class="lede">${result.plainTalk}</p><p>${result.practical}</p></div>
<div class="leaf__plate leaf__plate--tall">${ringsSVG(percent / 100)}<div class="synastry__meters">${result.categories.map(meter)}</div></div>
${result.details.length > 0 && html`<ul class="contacts">${result.details.map(contact)}</ul>`}
<div><p class="caps">守护天使关系</p><p><b>${guardianType}</b>：${relation}</p></div>
${fold(
  "查看 24 组关系矩阵（原站数据）",
  html`<p>以下为原站 RELATIONSHIP_MATRIX_PAIRS 的 24 组组合，容许度 8°，用于核对上面的分项与描述。</p><ul class="matrix">${matrix.map(row)}</ul>`,
)}
<small>娱乐项，不作正规学术参考；结果只反映本机两份档案的象征相位组合，不构成关系建议。</small>`;
}

const meter = ({ label, percent }: SynastryCategory) =>
  html`<div class="indicator" style="--v:${percent / 100}"><span class="indicator__k">${label}</span><b class="indicator__v">${percent}%</b></div>`;

const contact = ({ label, aspect, orb, tone }: SynastryDetail) =>
  html`<li class="is-${tone}">${label} · ${aspect} <small>${orb.toFixed(1)}°</small></li>`;

/**
 * Compared with null rather than tested for truth, so an orb of 0 is still printed.
 */
const row = ({ label, topic, aspect, orb, firstPoint, secondPoint }: RelationshipPair) =>
  html`<li><span>${label} · ${topic}</span><span>${aspect}${orb !== null && ` · 容许度 ${orb}°`}</span><small>${firstPoint} / ${secondPoint}</small></li>`;
