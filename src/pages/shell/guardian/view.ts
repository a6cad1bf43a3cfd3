import { pageHead } from "../markup.ts";
import { moduleBack } from "../module-page.ts";
import { rooms } from "../rooms.ts";
import { loadingHTML } from "./markup.ts";

/** The guardian's page in the functions tab. Its content comes from the engine once the page stands. */
export function guardianPanelView(): string {
  const intro = rooms.guardianIntro;
  intro.pending &&= !rooms.guardianIntroDisabled();
  return `${moduleBack}
${pageHead({
  kicker: "GENIUS · 原站「档案录入与nga」",
  title: "守护天使<em>计算</em>",
  sub: "照搬原站这一模块的界面：档案索引、NGA 守护天使名（K11/K12 · 英文名 · 发音 · 希伯来名）、玫瑰十字轨迹与七大天使契合，全部用本机出生档案按原站算法实时计算。出生时刻与出生地必须准确；每日运势/仪表盘请使用现居地档案。",
})}
<div class="gx" id="guardianModule"><div id="guardianModuleBody" tabindex="-1">${loadingHTML()}</div></div>
${intro.pending ? rooms.guardianIntroMarkup() : ""}`;
}
