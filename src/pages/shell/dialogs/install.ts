/*
 * Opens a fixed dialog about storage and installation; it reads no state, and its footer holds
 * nothing but the close button.
 */
import { html } from "../../../ui/html.ts";
import { closeButton } from "../frame/markup.ts";
import { openModal } from "../frame/modal.ts";

export function installModal(): void {
  openModal({
    kicker: "INSTALLATIO",
    title: "手机本机存储",
    sub: "所有档案、日志与备份都保存在手机本机。",
    body: html`<p>所有数据保存在手机本机。卸载应用前，请先在数据保险箱备份出生档案；魔法日记不在备份里，卸载后找不回来。</p>
<h3>占位说明</h3><p>安装能力需要 manifest 与 service worker；本原型只保留入口，接入时补齐。</p>`,
    footer: closeButton(),
  });
}
