/*
 * Builds the application's frame as one string when the module loads, with the top bar and the
 * navigation around an empty `#page`. Nothing is bound here: other modules find the elements by
 * their ids, as `showApp` does with `#app` and `boot` with `#page`.
 */
import { icon } from "../../../../ui/icon.ts";
import { NAV } from "../navigation.ts";

/**
 * Nothing is escaped, so pass only fixed text; `cls` needs its own leading space. `name` also
 * labels a face that is only a drawing.
 */
const button = (attributes: string, name: string, face: unknown, cls = "") =>
  `<button class="iconbtn${cls}" type="button" ${attributes} aria-label="${name}" title="${name}">${face}</button>`;

const topbar = `<header class="topbar">
<a class="brand" data-tab="home" href="#home" aria-label="返回首页">${icon("i-sigil")}<span class="brand__word">VESPERLANTIUM</span><span class="brand__rule"></span><span id="brandPage">Keshara</span></a>
<div class="topbar__actions">${[
  button('data-action="toggle-3d" aria-pressed="true"', "三维建模", "3D"),
  button('data-open="directory"', "目录", icon("i-grid")),
  button('data-open="legal"', "使用声明", icon("i-shield")),
  button('data-action="exit"', "退出登录", icon("i-lock"), " iconbtn--exit"),
].join("")}</div>
</header>`;

/**
 * Home is marked current from the start; `join` keeps the array's commas out of the markup.
 */
const nav = `<nav class="nav" id="nav" aria-label="主导航"><i class="nav__indicator"></i>${NAV.map(
  ({ id, icon: drawing, caption, latin }) =>
    `<button class="nav__item" type="button" data-tab="${id}"${id === "home" ? ' aria-current="page"' : ""}>${icon(drawing)}<span class="nav__label">${caption}</span><span class="nav__latin" aria-hidden="true">${latin}</span></button>`,
).join("")}</nav>`;

/** The application frame; present from the start, shown after entering. */
export const app = `<div class="app" id="app" aria-hidden="true">
${topbar}
<main class="view" id="view" tabindex="-1"><div class="page" id="page"></div>
<footer class="appfoot"><span>VESPERLANTIUM · KESH INTERIOR</span><span>自我觉察与心理疏导辅助工具 · 不提供预测 / 诊断 / 现实决策建议</span></footer></main>
${nav}
</div>`;
