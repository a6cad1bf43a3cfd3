/*
 * Gives the update dialogs and badges one way to reach the checker, read its state and put it into
 * words. The checker is looked up on the page at each call, and a neutral state takes its place
 * when it is missing, so readers of the state need no check of their own.
 */
import type { UpdateChecker } from "../../../core/updates/checker.ts";
import type { UpdateState } from "../../../core/updates/records.ts";
import { published } from "../../../platform/publish.ts";
import { kesh } from "../frame/content.ts";
import { clockText } from "../frame/dates.ts";
import { $ } from "../frame/dom.ts";

/** The checker of this page; its script may not have loaded. */
export function updateChecker(): UpdateChecker | undefined {
  return published<UpdateChecker>("VPL_UPDATE");
}

export const MODULE_MISSING = "更新模块未载入";

/**
 * Without a checker, the fallback says that nothing is available, running or checked.
 */
export function updateStateSafe(): UpdateState {
  return (
    updateChecker()?.getState?.() ?? {
      currentVersion: kesh().version,
      latestVersion: "",
      available: false,
      checking: false,
      manifest: null,
      checkedAt: null,
      error: "",
      mandatory: false,
    }
  );
}

function fmtCheckedAt(ms: number | null): string {
  return ms ? clockText(new Date(ms)) : "";
}

export function updateStatusLine(state: UpdateState = updateStateSafe()): string {
  const running = state.currentVersion || kesh().version;
  // The first case that fits wins, so a running check hides an update found earlier.
  if (state.checking) return "正在检查更新…";
  if (state.available) return `发现新版本 v${state.latestVersion}${state.mandatory ? "（重要更新）" : ""}`;
  if (state.checkedAt) return `已是最新版本 v${running} · 检查于 ${fmtCheckedAt(state.checkedAt)}`;
  if (state.error) return `上次检查未完成（${state.error}）`;
  return `当前 v${running} · 启动时会静默检查更新`;
}

/** Writes a sentence into the status line of the dialog, if that is still open. */
export function writeStatus(root: ParentNode, id: string, text: string): void {
  const line = $(`#${id}`, root);
  if (line) line.textContent = text;
}
