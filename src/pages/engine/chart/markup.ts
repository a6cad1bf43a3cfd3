/*
 * Lays out the chart section with an empty wheel, point grid and folded table of figures, to be
 * filled by id later. The canvas is square because the wheel takes all its measures from the
 * width.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { fold, section } from "../frame/parts.ts";

export function chartSection(): Markup {
  return section(
    {
      id: "chartSection",
      title: "星盘读数",
      label: "II · FIGURA CAELI",
      badge: html`<span class="section-badge" id="dayNight">等待计算</span>`,
      open: true,
    },
    html`<div class="chart__spread">
<div class="chart__wheel"><canvas id="chartCanvas" width="620" height="620" role="img" aria-label="星盘关键点示意图"></canvas>
<p class="chart__empty" id="chartEmpty">输入出生资料<br>让星图开始转动</p></div>
<div class="points" id="pointGrid"></div>
</div>
${fold("查看星盘计算参数", html`<div class="chart__audit" id="chartAuditGrid"></div>`)}`,
  );
}
