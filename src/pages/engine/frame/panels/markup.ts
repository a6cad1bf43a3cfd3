/*
 * Writes the markup of the page's frame: the bar with its tabs, the directory and the panels with
 * their sections. Tabs, directory entries and panels are all built from `PANELS`, so they share
 * ids and order. `panels` hands each panel the sections that name it, `categoryPanel` sets a
 * heading above them, and `furnished` writes them out, gathering those behind one door.
 */
import { html, type Markup } from "../../../../ui/html.ts";
import { doorMarkup } from "../doors/door.ts";
import { vacant } from "../parts.ts";
import type { Section } from "../section.ts";
import { PANELS, type PanelEntry } from "./list.ts";

/** Tabs whose lettering other scripts write again carry a class of their own. */
const LETTERED: Record<string, string> = {
  celestialPanel: "celestial-tab-label",
  instrumentsPanel: "instruments-tab-label",
  divinationPanel: "divination-tab-label",
};

/** The panel that is shown before the first switch. */
const FIRST_PANEL = "celestialPanel";

export function topbar(): Markup {
  // The conditions inside the template yield false or undefined when they fail, and count on
  // `html` to write nothing for these.
  const tabs = PANELS.map(
    ({ id, title, numeral }) =>
      html`<button class="category-tab" type="button" data-panel="${id}">${numeral && html`<i aria-hidden="true">${numeral}</i>`}<span${LETTERED[id] && html` class="${LETTERED[id]}"`}>${title}</span></button>`,
  );
  return html`<header class="topbar">
<button class="brand" id="brandHome" type="button" aria-label="返回星盘"><span class="brand__word">VESPERLANTIUM</span><span class="brand__rule"></span><span id="brandSubtitle">ASTRAL ANGELICA</span></button>
<nav class="tabs" aria-label="分区"><button class="category-tab" type="button" data-panel="directoryPanel"><span>目录</span></button>${tabs}</nav>
<button class="iconbtn" id="audioToggle" type="button" aria-pressed="false" aria-label="播放圣咏" title="播放圣咏">♪</button>
</header>`;
}

/** All panels, each with its sections; a section that names no panel stands after them. */
export function panels(sections: readonly Section[]): Markup {
  // Called without an id it finds the sections that name no panel. A section naming an id that
  // isn't in `PANELS` would match neither call and not appear.
  const inPanel = (id?: string) => sections.filter(({ panel }) => panel === id);
  return html`${directoryPanel()}
${PANELS.map((panel) => categoryPanel(panel, inPanel(panel.id)))}
${furnished(inPanel())}`;
}

function categoryPanel(
  { id, title, latin, about, vacant: sentence }: PanelEntry,
  sections: readonly Section[],
): Markup {
  // The class and the `hidden` attribute must agree, since `showPanel` later switches both
  // together and finds the open panel by `hidden`.
  const first = id === FIRST_PANEL;
  return html`<div class="category-panel${first && " is-active"}" id="${id}"${!first && html` hidden`}>
<header class="page-head"><p class="eyebrow">${latin}</p><h2 class="page-head__title"${id === "divinationPanel" && html` id="divinationHeading"`}>${title}</h2><p class="page-head__sub">${about}</p></header>
${sections.length ? furnished(sections) : sentence && vacant(sentence)}
</div>
`;
}

/** The sections one after another, neighbours behind one door together. */
function furnished(sections: readonly Section[]): Markup[] {
  return sections.flatMap(({ door, markup }, place) => {
    // Without a door, or with one already placed, a section is written on its own; one without
    // markup leaves nothing.
    if (!door || door.placed) return markup ? [html`${markup()}\n`] : [];
    // The first section of a door writes the whole group and its neighbours add nothing. With
    // doors A, A, B, the first entry writes A with two sections, the second is empty and the third
    // writes B. Sections that share a door must stand next to each other: A, B, A would write A's
    // group twice.
    if (sections[place - 1]?.door === door) return [];
    const behind = sections.filter((section) => section.door === door).map(({ markup }) => markup?.());
    return [
      html`${doorMarkup(door)}
${door.room ? html`<div id="${door.room}" hidden>\n${behind}\n</div>` : behind}
`,
    ];
  });
}

/**
 * Written apart from the others because the directory is not in `PANELS`; its buttons carry the
 * target in `data-panel-target`, which `markControls` reads as well.
 */
function directoryPanel(): Markup {
  return html`<div class="category-panel" id="directoryPanel" hidden>
<header class="page-head"><p class="eyebrow">INDEX</p><h2 class="page-head__title">目录</h2></header>
<div class="modules">${PANELS.map(
    ({ id, title, numeral, latin, about }) =>
      html`<button class="module" type="button" data-panel-target="${id}" data-numeral="${numeral}"><span class="module__kicker">${latin}</span><b class="module__name">${title}</b><span class="module__desc">${about}</span></button>`,
  )}</div>
</div>`;
}
