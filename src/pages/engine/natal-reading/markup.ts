/*
 * Builds the form and the empty result of the natal reading. The result stays hidden until a
 * reading has filled the parts by their ids.
 */
import { TOPICS } from "../../../../content/natal-reading/topics.ts";
import { html, type Markup } from "../../../ui/html.ts";

/**
 * Shared by the first status line, the section's redraw and the error for a missing record, so the
 * three always agree.
 */
export const NO_CHART = "请先在“档案录入与nga”完成出生星盘计算。";

const part = (title: string, id: string, className = "") =>
  html`<section class="reading__part"><h4 class="reading__head">${title}</h4><p class="${className}" id="${id}"></p></section>`;

/**
 * Each option carries its key in TOPICS as its value, which `generate` reads back and passes on as
 * the topic id. The conclusion, wheel and outlook stand open, while placements and evidence wait
 * in folds. The button at the end names the result element by id, so the two must be renamed
 * together.
 */
export function natalReadingTable(): Markup {
  return html`<div class="ask">
<label class="field"><span class="field__label">主题</span><select id="astrologyDivinationTopic">${Object.entries(
    TOPICS,
  ).map(([id, { label }]) => html`<option value="${id}">${label}</option>`)}</select></label>
<div class="ask__act"><button class="btn btn--seal" id="astrologyDivinationGenerate" type="button">开始解读</button><p class="practice-status" id="astrologyDivinationStatus" role="status">${NO_CHART}</p></div>
</div>
<div class="reading" id="astrologyDivinationResult" hidden>
<h3 class="reading__title" id="astrologyDivinationTitle"></h3>
${part("最重要的结论", "astrologyDivinationNatal", "lede")}
<figure class="reading__plate" id="astrologyDivinationWheel"></figure>
${part("眼下结果", "astrologyDivinationCurrent")}
${part("未来 45 天", "astrologyDivinationFuture")}
<div class="reading__more">
<details class="fold"><summary>查看具体星位（可选）</summary><ul id="astrologyDivinationPlacements"></ul></details>
<details class="fold"><summary>查看计算证据（可选）</summary><small id="astrologyDivinationMethod"></small><ul id="astrologyDivinationEvidence"></ul><small id="astrologyDivinationQuality"></small></details>
<p class="ask-michael"><button class="btn" type="button" data-michael-result="astrologyDivinationResult">询问本次占卜结果</button></p>
</div>
</div>`;
}
