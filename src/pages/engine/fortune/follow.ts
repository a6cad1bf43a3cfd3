/** The fortune follows the page: each new sky, each change of person, the cover coming and going. */
import { PROFILE_CHANGING } from "../../../contract/profiles.ts";
import { DASHBOARD_UPDATED, type DashboardUpdateDetail } from "../../../contract/sky.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { closeZevaved } from "../assistant/dialog.ts";
import { assistant, invalidateZevaved } from "../assistant/state.ts";
import { find } from "../frame/elements.ts";
import { followRewording } from "../frame/record.ts";
import { FORTUNE_IDS, fortuneRecord } from "./record.ts";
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
  followRewording(FORTUNE_IDS, () => fortuneRecord.day?.texts ?? null);
  watchCover();
}

/** One person's day must not stand under another's name while the new one is computed. */
function awaitProfile(): void {
  invalidateZevaved(true);
  assistant.profilePending = true;
  closeZevaved();
  const content = find("dailyFortuneContent");
  if (content && !content.hidden) tellNothing("正在计算今日讯息…");
}

function refuse(fault: unknown): void {
  invalidateZevaved();
  assistant.aiKey = "";
  tellNothing(sentenceOf(fault, "今日讯息计算失败，请稍后重试。"));
  const repair = find("dailyFortuneRepair");
  if (repair) repair.hidden = false;
}

function tellNothing(reason: string): void {
  Object.assign(fortuneRecord, { status: reason, key: "", day: null });
  find("dailyFortuneStatus")?.replaceChildren(reason);
  const content = find("dailyFortuneContent");
  if (content) content.hidden = true;
}

/** What was asked before the cover opened or closed is no longer wanted. */
function watchCover(): void {
  const isCovered = () => document.body.classList.contains("cover-open");
  let covered = isCovered();
  new MutationObserver(() => {
    if (isCovered() === covered) return;
    covered = !covered;
    invalidateZevaved();
    closeZevaved();
  }).observe(document.body, { attributes: true, attributeFilter: ["class"] });
}
