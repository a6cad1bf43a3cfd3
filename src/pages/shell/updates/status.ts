import type { UpdateChecker } from "../../../core/updates/checker.ts";
import type { UpdateState } from "../../../core/updates/records.ts";
import { published } from "../../../platform/publish.ts";
import { kesh } from "../frame/content.ts";
import { clockText } from "../frame/dates.ts";
import { $, $$ } from "../frame/dom.ts";
import { toast } from "../frame/toast.ts";
import { applyUpdateBadges } from "./badges.ts";

/** The checker of this page; its script may not have loaded. */
export function updateChecker(): UpdateChecker | undefined {
  return published<UpdateChecker>("VPL_UPDATE");
}

export const MODULE_MISSING = "更新模块未载入";
const FAILED = "检查更新失败，请稍后再试";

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
  if (state.checking) return "正在检查更新…";
  if (state.available) return `发现新版本 v${state.latestVersion}${state.mandatory ? "（重要更新）" : ""}`;
  if (state.checkedAt) return `已是最新版本 v${running} · 检查于 ${fmtCheckedAt(state.checkedAt)}`;
  if (state.error) return `上次检查未完成（${state.error}）`;
  return `当前 v${running} · 启动时会静默检查更新`;
}

/** One check asked for in a dialog; what it finds is written there by `repaint` and said in a notice. */
export async function runUpdateCheck(
  root: ParentNode,
  repaint?: () => void,
  silent = false,
): Promise<UpdateState | undefined> {
  const checker = updateChecker();
  if (!checker) {
    toast(MODULE_MISSING);
    return undefined;
  }
  const allow = (allowed: boolean) => {
    for (const button of $$<HTMLButtonElement>("#updateCheckBtn, #aboutCheckUpdate", root)) button.disabled = !allowed;
  };
  // A disabled button drops the focus; it comes back unless the person has gone on meanwhile.
  const focused = document.activeElement as HTMLElement | null;
  allow(false);
  const state = await checker.check({ silent });
  try {
    allow(true);
    if (focused?.isConnected && document.activeElement === document.body) focused.focus({ preventScroll: true });
    repaint?.();
    applyUpdateBadges();
    if (!silent) toast(noticeOf(state));
    return state;
  } catch (error) {
    console.error(error);
    allow(true);
    if (!silent) toast(FAILED);
    return undefined;
  }
}

function noticeOf({ error, available, latestVersion }: UpdateState): string {
  if (error) return FAILED;
  return available ? `发现新版本 v${latestVersion}` : "当前已是最新版本";
}

/** Writes a sentence into the status line of the dialog, if that is still open. */
export function writeStatus(root: ParentNode, id: string, text: string): void {
  const line = $(`#${id}`, root);
  if (line) line.textContent = text;
}
