/*
 * Builds the page's top bar and its panels as HTML strings from the list in PANELS. Each entry
 * yields a tab, a card in the directory and a panel, tied together by the panel's id. A panel's
 * body comes from the functions in CONTENTS, or is a sentence from VACANT until something else
 * fills it. Panels other than FIRST_PANEL start hidden, and switching later works on the hidden
 * attribute and the is-active class set here.
 */
import { archangelSection } from "../archangels/markup.ts";
import { angelCycleSection } from "../calendar/markup.ts";
import { chartSection } from "../chart/markup.ts";
import { archiveSection, compatibilitySection } from "../compare/markup.ts";
import { cyclePanel } from "../cycles/markup.ts";
import { messageSection } from "../daily/markup.ts";
import { dashboardSection } from "../dashboard/markup.ts";
import { fortuneSection } from "../fortune/markup.ts";
import { guardianSections } from "../guardian/markup.ts";
import { hourAngelsSection } from "../hours/markup.ts";
import { angelCyclePortal, guardianPortal, hourAngelsPortal } from "../portals/markup.ts";
import { profileForm } from "../profiles/markup.ts";
import { psalmSection } from "../psalm/markup.ts";
import { treeSection } from "../tree/markup.ts";
import { PANELS, type PanelEntry } from "./list.ts";

/** Tabs whose lettering other scripts write again carry a class of their own. */
const LETTERED: Record<string, string> = {
  celestialPanel: "celestial-tab-label",
  instrumentsPanel: "instruments-tab-label",
  divinationPanel: "divination-tab-label",
};

/** The panel that is shown before the first switch. */
const FIRST_PANEL = "celestialPanel";

/** What stands in each panel, in order. A panel without an entry has its own module fill it. */
const CONTENTS: Record<string, () => string> = {
  fortunePanel: fortuneSection,
  // Door and content both start hidden. Once a profile is rendered, one of the two is shown,
  // depending on whether the door was entered. The guardian and archangel sections share one
  // container and therefore open together.
  celestialPanel: () =>
    `${profileForm()}
${chartSection()}
${guardianPortal()}
<div id="guardianPortalContent" hidden>
${guardianSections()}
${archangelSection()}
</div>`,
  guidancePanel: () => [dashboardSection(), messageSection(), compatibilitySection()].join("\n"),
  // Start-up takes the angel calendar from here to its portal among the instruments.
  archivePanel: () => [archiveSection(), treeSection(), psalmSection(), angelCycleSection()].join("\n"),
  // The hour angels' section follows its own door here, whereas the calendar's door waits for a
  // section that is written into the archive panel. Doors and sections find each other by id, not
  // by position.
  instrumentsPanel: () =>
    `<div class="instrument-stage" id="instrumentStage"><p id="instrumentSceneLoading" role="status"></p></div>
${angelCyclePortal()}
${hourAngelsPortal()}
${hourAngelsSection()}`,
  // The altar's frame takes the place of the sentence.
  altarPanel: () => `<div id="altarFrameHost">${vacant("圣坛还在搭建，落成以后可以在这里安放愿望。")}</div>`,
};

/** What a panel says until its module furnishes it. */
const VACANT: Record<string, string> = {
  ritualPanel: "仪式文本还在逐份校订，定稿以后会收在这里。",
  divinationPanel: "牌桌与沙盘还在布置，就绪以后可以在这里占卜。",
  majestyPanel: "书架还在整理，上架以后可以在这里慢慢读。",
};

/**
 * The directory has no entry in PANELS, so its tab is written out by hand in front of the others.
 */
export function topbar(): string {
  // An empty numeral leaves out the whole ornament, because the && then yields the empty string.
  const tabs = PANELS.map(
    ({ id, title, numeral }) =>
      `<button class="category-tab" type="button" data-panel="${id}">${numeral && `<i aria-hidden="true">${numeral}</i>`}<span${LETTERED[id] ? ` class="${LETTERED[id]}"` : ""}>${title}</span></button>`,
  );
  return `<header class="topbar">
<button class="brand" id="brandHome" type="button" aria-label="返回星盘"><span class="brand__word">VESPERLANTIUM</span><span class="brand__rule"></span><span id="brandSubtitle">ASTRAL ANGELICA</span></button>
<nav class="tabs" aria-label="分区"><button class="category-tab" type="button" data-panel="directoryPanel"><span>目录</span></button>${tabs.join("")}</nav>
<button class="iconbtn" id="audioToggle" type="button" aria-pressed="false" aria-label="播放圣咏" title="播放圣咏">♪</button>
</header>`;
}

/**
 * map also hands over the index, so a second parameter added to categoryPanel would receive it.
 */
export function panels(): string {
  return [directoryPanel(), ...PANELS.map(categoryPanel), cyclePanel()].join("\n");
}

/**
 * An id needs an entry in CONTENTS or in VACANT, otherwise the word "undefined" would be printed
 * in the panel. ritualPanel, for example, has no function, so the optional call gives undefined
 * and its sentence is used.
 */
function categoryPanel({ id, title, latin, about }: PanelEntry): string {
  const first = id === FIRST_PANEL;
  const headingId = id === "divinationPanel" ? ` id="divinationHeading"` : "";
  // is-active and hidden have to stay opposites, as showPanel keeps them afterwards.
  return `<div class="category-panel${first ? " is-active" : ""}" id="${id}"${first ? "" : " hidden"}>
<header class="page-head"><p class="eyebrow">${latin}</p><h2 class="page-head__title"${headingId}>${title}</h2><p class="page-head__sub">${about}</p></header>
${CONTENTS[id]?.() ?? vacant(VACANT[id]!)}
</div>`;
}

/**
 * Serves the empty panels and also the altar's host, whose sentence is given directly.
 */
function vacant(sentence: string): string {
  return `<p class="plate vacant">${sentence}</p>`;
}

/**
 * The cards name their panel in data-panel-target, the tabs in data-panel, so a handler can tell
 * the two kinds apart.
 */
function directoryPanel(): string {
  return `<div class="category-panel" id="directoryPanel" hidden>
<header class="page-head"><p class="eyebrow">INDEX</p><h2 class="page-head__title">目录</h2></header>
<div class="modules">${PANELS.map(
    ({ id, title, numeral, latin, about }) =>
      `<button class="module" type="button" data-panel-target="${id}" data-numeral="${numeral}"><span class="module__kicker">${latin}</span><b class="module__name">${title}</b><span class="module__desc">${about}</span></button>`,
  ).join("")}</div>
</div>`;
}
