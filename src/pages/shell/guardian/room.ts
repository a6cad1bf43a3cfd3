import { html } from "../../../ui/html.ts";
import { pageHead } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { moduleBack } from "../frame/modules.ts";
import type { Room } from "../frame/room.ts";
import { guardianIntroDisabled, startGuardianIntro } from "../guardian-intro/intro.ts";
import { guardianIntroMarkup } from "../guardian-intro/markup.ts";
import { loadingHTML } from "./markup.ts";
import { guardianActivateProfile, loadGuardianModule } from "./panel.ts";

const READING_PX = 40;

/** Whether the next showing of the page begins with its intro. */
let introPending = false;

/** The film ends with the name that people came for, unless they are reading already. */
function showName(): void {
  if (scrollY < READING_PX) $("#guardianSection")?.scrollIntoView({ behavior: "smooth" });
}

/** The guardian's page in the functions tab. Its content comes from the engine once the page stands. */
export const guardian: Room = {
  enter() {
    introPending = !guardianIntroDisabled();
  },
  view: () => html`${moduleBack}
${pageHead({
  kicker: "GENIUS · 原站「档案录入与nga」",
  title: html`守护天使<em>计算</em>`,
  sub: "照搬原站这一模块的界面：档案索引、NGA 守护天使名（K11/K12 · 英文名 · 发音 · 希伯来名）、玫瑰十字轨迹与七大天使契合，全部用本机出生档案按原站算法实时计算。出生时刻与出生地必须准确；每日运势/仪表盘请使用现居地档案。",
})}
<div class="gx" id="guardianModule"><div id="guardianModuleBody" tabindex="-1">${loadingHTML()}</div></div>
${introPending && guardianIntroMarkup()}`,
  open() {
    introPending = false;
    const overlay = $("#guardianIntro", $("#page")!);
    const name = loadGuardianModule();
    if (!overlay) return;
    document.body.append(overlay); // pages are rebuilt, and a moving ancestor would hold a fixed overlay
    startGuardianIntro(overlay, () => name.then(showName));
  },
  actions: {
    "guardian-refresh": loadGuardianModule,
    "guardian-profile": ({ dataset }) => guardianActivateProfile(dataset.id ?? ""),
  },
};
