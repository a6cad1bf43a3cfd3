import { MODULES_OF_THE_SHELL, MODULES_WITH_A_TAB } from "../../../../content/shell/modules.ts";
import type { HubModuleEntry } from "../../../contract/shell.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { pageHead } from "../../../ui/parts.ts";
import { siteContent } from "./content.ts";
import { state } from "./state.ts";

/** The modules of the functions tab, in their order. */
export function hubModules(): HubModuleEntry[] {
  const modules = siteContent()?.modules ?? [];
  return [...modules.filter(({ id }) => !MODULES_WITH_A_TAB.includes(id)), ...MODULES_OF_THE_SHELL];
}

/** The module whose page is open; its room reads name and description from here. */
export function openModule(): HubModuleEntry | undefined {
  return hubModules().find(({ id }) => id === state.hubModule);
}

/** The way back to the contents of the functions tab; it stands first on every module page. */
export const moduleBack = html`<button class="link module-back" type="button" data-action="module-back">← 全部功能</button>`;

/** The page of a module that needs none of its own: what it is, the ways into it, and what it holds. */
export function moduleView(ways?: Markup): Markup {
  const { label = "", desc, items = [] } = openModule() ?? {};
  return html`${moduleBack}
${pageHead({ kicker: "MODULE · 原站模块", title: label, ...(desc && { sub: desc }), index: "ARS" })}
<section class="module-page" data-reveal>${ways && html`<div class="module-page__actions">${ways}</div>`}<div class="plate">${
    items.length
      ? items.map((item) => html`<div class="record-row"><b class="record-row__title">${item}</b></div>`)
      : html`<p>本模块暂无子项。</p>`
  }</div></section>`;
}
