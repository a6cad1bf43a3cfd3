/*
 * Composes the body of the update dialog from the checker's state: a table of versions, the status
 * line, notes, address and buttons. Two questions shape it: whether an update is available, and
 * whether a desktop bridge can install it. The result is a snapshot without listeners, so whoever
 * fills it in again must bind the buttons again.
 */
import type { UpdateManifest } from "../../../core/updates/records.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { facts } from "../../../ui/parts.ts";
import { kesh } from "../frame/content.ts";
import { updateChecker, updateStateSafe, updateStatusLine } from "./status.ts";

/** The dialog's content for what is known now. */
export function updateBodyHTML(): Markup {
  const state = updateStateSafe();
  const { available, latestVersion, manifest, mandatory } = state;
  const bridge = Boolean(updateChecker()?.bridge);
  // An empty address stands for none; it decides below between showing the address and saying that
  // the manifest gives none.
  const address = manifest?.downloadUrl ?? "";
  const rows: [string, string][] = [
    ["当前版本", `v${state.currentVersion || kesh().version}`],
    ["最新版本", latestVersion ? `v${latestVersion}` : "—"],
    ...(manifest?.publishedAt ? [["发布时间", publishedOn(manifest.publishedAt)] as [string, string]] : []),
    ["更新方式", `${bridge ? "桌面端安装" : "Web 下载"}${mandatory ? " · 重要更新" : " · 可选更新"}`],
  ];
  return html`${facts(rows)}
<p class="update-status" id="updateStatus" role="status">${updateStatusLine(state)}</p>
${notesHTML(notesOf(manifest), available)}${
  !available && state.checkedAt
    ? html`<p>当前已是最新版本。<span class="update-quiet">（清单 ${updateChecker()?.manifestUrl}）</span></p>`
    : ""
}${available && address ? html`<p class="update-address">下载地址：${address}</p>` : ""}${
  available && !address && !bridge ? html`<p>清单未提供 downloadUrl：不会伪造下载地址或安装包。</p>` : ""
}${actionsHTML({ available, bridge, address: Boolean(address) })}
<p class="update-quiet">${
    bridge
      ? "桌面端更新由应用桥执行：install(manifest) / relaunch() 已预留。"
      : "Web 端只打开清单里的真实地址；下载与安装由发布页负责，本程序不生成更新包。"
  }</p>`;
}

/**
 * A manifest may carry its notes as a list or as one text; a single text becomes a list of one,
 * and an empty or missing one an empty list.
 */
function notesOf(manifest: UpdateManifest | null): string[] {
  const notes = manifest?.notes;
  if (Array.isArray(notes)) return notes;
  return typeof notes === "string" && notes ? [notes] : [];
}

function notesHTML(notes: string[], available: boolean): Markup | undefined {
  if (!available) return undefined;
  if (!notes.length) return html`<p>清单未提供更新说明。</p>`;
  return html`<section><h3>更新说明</h3><ul class="update-notes">${notes.map((note) => html`<li>${note}</li>`)}</ul></section>`;
}

type Offer = { available: boolean; bridge: boolean; address: boolean };

/**
 * Reload and relaunch are written hidden, because they make sense after a download or an
 * installation; the dialog reveals them then.
 */
function actionsHTML({ available, bridge, address }: Offer): Markup | undefined {
  const button = (id: string, label: string, look: string, hidden = false) =>
    html`<button class="btn btn--${look}" type="button" id="${id}"${hidden ? " hidden" : ""}>${label}</button>`;
  // With an update and a bridge this gives download, install and the hidden relaunch; on the web
  // with an address, download and the hidden reload. With neither update nor bridge the list is
  // empty and the whole row is left out. The conditions that fail leave false behind, which the
  // filter removes before the length is asked.
  const actions = [
    available && (address || bridge) && button("updateDownloadBtn", bridge ? "下载更新包" : "打开下载页", "gold"),
    available && bridge && button("updateInstallBtn", "安装并重启", "gold"),
    available && !bridge && button("updateReloadBtn", "刷新页面", "ghost", true),
    bridge && button("updateRelaunchBtn", "重新启动", "ghost", true),
  ].filter(Boolean);
  return actions.length ? html`<div class="update-actions">${actions}</div>` : undefined;
}

/** The moment as people here write it; a text that is no date stays as it is. */
function publishedOn(moment: string): string {
  // A text that cannot be read gives a date whose time is NaN; formatting it would print "Invalid
  // Date" in place of the manifest's own words.
  const date = new Date(moment);
  return Number.isNaN(date.getTime()) ? moment : date.toLocaleString("zh-CN", { hour12: false });
}
