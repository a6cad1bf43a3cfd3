import { fold, section } from "../section.ts";

export function chartSection(): string {
  return section(
    {
      title: "星盘读数",
      label: "II · FIGURA CAELI",
      badge: `<span class="section-badge" id="dayNight">等待计算</span>`,
      attributes: "data-fold-open",
    },
    `<div class="chart__spread">
<div class="chart__wheel"><canvas id="chartCanvas" width="620" height="620" role="img" aria-label="星盘关键点示意图"></canvas>
<p class="chart__empty" id="chartEmpty">输入出生资料<br>让星图开始转动</p></div>
<div class="points" id="pointGrid"></div>
</div>
${fold("查看星盘计算参数", `<div class="chart__audit" id="chartAuditGrid"></div>`)}`,
  );
}
