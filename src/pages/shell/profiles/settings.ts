/*
 * Builds the settings blocks from two tables of rows, one for display and one for support, through
 * the same `rowHTML`. The rows only carry data attributes naming a preference, an action or
 * something to open; no listener is attached here. Switch positions are read while the markup is
 * built, so a later change of a preference does not reach markup that already exists.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { icon } from "../../../ui/icon.ts";
import { sectionHead } from "../../../ui/parts.ts";
import { kesh } from "../frame/content.ts";
import { switchShows } from "../frame/prefs.ts";
import type { ShellPrefs } from "../frame/state.ts";

/**
 * A row needs one of `toggle`, `button` or `whole`. `rowHTML` tests `whole` first, then `toggle`,
 * and takes `button` for granted after that, so a row with none of them throws.
 */
type Row = {
  title: string;
  icon: string;
  desc: Markup | string;
  /** a preference that the row switches */
  toggle?: keyof ShellPrefs;
  /** a button at the end of the row, or … */
  button?: [label: string, action: string];
  /** … the attribute that makes the whole row one */
  whole?: Markup;
};

export function settingsBlock(): Markup {
  const version = kesh().version;
  return html`${sectionHead("显示与提醒", "SETTINGS · 本机")}<div class="settings">${DISPLAY.map(rowHTML)}</div>
${sectionHead("关于与支持", "SUPPORT")}<div class="settings">${support(version).map(rowHTML)}</div>`;
}

/**
 * Defined after `settingsBlock`, which works because the function reads it only when called, once
 * the module has loaded.
 */
const DISPLAY: Row[] = [
  { title: "三维建模", icon: "i-layers", desc: "关闭后 3D 展位停止动画，保留静态封面。", toggle: "threeD" },
  {
    title: "自定义光标",
    icon: "i-diamond",
    desc: "桌面端显示金色菱形光标；触屏与降低动态时自动关闭。",
    toggle: "cursor",
  },
  { title: "每日提醒", icon: "i-clock", desc: "占位：接入本地通知与提醒时间设置。", toggle: "remind" },
  {
    title: "重看开场动画",
    icon: "i-star",
    desc: "重新播放《光，一直都在你身边》；播放中可右上角跳过。",
    button: ["重看", "replay-intro"],
  },
  {
    title: "降低动态",
    icon: "i-wind",
    desc: "关闭粒子、旋转与视差；也会遵循系统的减少动态设置。",
    toggle: "motion",
  },
];

/**
 * A function rather than a constant, because the version is known only when the block is drawn.
 */
const support = (version: string): Row[] => [
  { title: "使用声明", icon: "i-shield", desc: "性质、边界、数据", whole: html`data-open="legal"` },
  {
    title: "关于与版本",
    icon: "i-info",
    desc: `v${version} · 界面原型 · 检查更新`,
    whole: html`data-open="about"`,
  },
  {
    title: "软件更新",
    icon: "i-download",
    desc: html`启动时静默检查更新；有新版本会在顶部显示不打扰的入口。<br><span id="settingsUpdateHint">当前 v${version}</span>`,
    button: ["检查更新", "check-update"],
  },
  { title: "异常反馈", icon: "i-quill", desc: "说明功能、步骤与现象", whole: html`data-open="feedback"` },
  { title: "退出登录", icon: "i-lock", desc: "回到进入页；本机记录仍会保留。", whole: html`data-action="exit"` },
];

function rowHTML({ title, icon: drawing, desc, toggle, button, whole }: Row): Markup {
  const text = html`${icon(drawing)}<span class="setting__text"><b class="setting__title">${title}</b><span class="setting__desc">${desc}</span></span>`;
  // The row is itself a button here, so it must hold no further control; that is why `toggle` and
  // `button` are ignored once `whole` is set.
  if (whole) return html`<button class="setting" type="button" ${whole}>${text}${icon("i-chevron-right")}</button>`;
  // `aria-checked` needs the word "true" or "false", hence `String`. For a button the label comes
  // first and the action second: `["重看", "replay-intro"]` shows 重看 and sets `data-action` to
  // `replay-intro`.
  const control = toggle
    ? html`<button class="switch" type="button" role="switch" data-toggle="${toggle}" aria-checked="${String(switchShows(toggle))}" aria-label="${title}"></button>`
    : html`<button class="link" type="button" data-action="${button![1]}">${button![0]}</button>`;
  return html`<div class="setting">${text}${control}</div>`;
}
