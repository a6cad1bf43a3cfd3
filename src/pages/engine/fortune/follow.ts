/** The fortune follows the page: each new sky, each change of person, the cover coming and going. */
import { PROFILE_CHANGING } from "../../../contract/profiles.ts";
import { DASHBOARD_UPDATED, type DashboardUpdateDetail } from "../../../contract/sky.ts";
import { find } from "../frame/elements.ts";
import { assistant, invalidateZevaved } from "./assistant.ts";
import { render } from "./render.ts";

export function followPage(): void {
  addEventListener(PROFILE_CHANGING, awaitProfile);
  addEventListener(DASHBOARD_UPDATED, (event) => {
    try {
      render((event as CustomEvent<DashboardUpdateDetail>).detail);
    } catch (fault) {
      refuse(fault);
    }
  });
  watchCover();
}

/** One person's day must not stand under another's name while the new one is computed. */
function awaitProfile(): void {
  invalidateZevaved(true);
  assistant.profilePending = true;
  const content = find("dailyFortuneContent");
  if (!content || content.hidden) return;
  content.hidden = true;
  find("dailyFortuneStatus")?.replaceChildren("正在计算今日讯息…");
}

function refuse(fault: unknown): void {
  invalidateZevaved();
  assistant.aiKey = "";
  const reason = fault instanceof Error && fault.message ? fault.message : "今日讯息计算失败，请稍后重试。";
  find("dailyFortuneStatus")?.replaceChildren(reason);
  const content = find("dailyFortuneContent");
  if (content) content.hidden = true;
  const repair = find("dailyFortuneRepair");
  if (repair) repair.hidden = false;
  console.warn("今日讯息没有算成", fault);
}

/** What was asked before the cover opened or closed is no longer wanted. */
function watchCover(): void {
  const isCovered = () => document.body.classList.contains("cover-open");
  let covered = isCovered();
  new MutationObserver(() => {
    if (isCovered() === covered) return;
    covered = !covered;
    invalidateZevaved();
  }).observe(document.body, { attributes: true, attributeFilter: ["class"] });
}
