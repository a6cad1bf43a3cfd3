import type { UpdateState } from "../../../core/updates/records.ts";
import { $$ } from "../frame/dom.ts";
import { toast } from "../frame/toast.ts";
import { applyUpdateBadges } from "./badges.ts";
import { MODULE_MISSING, updateChecker } from "./status.ts";

const FAILED = "检查更新失败，请稍后再试";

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
