import type { HubModuleEntry } from "../../../contract/shell.ts";
import { siteContent } from "../content.ts";
import { state } from "../state.ts";

/** These panels of the engine page have a tab of their own. */
const ELSEWHERE = ["fortunePanel", "majestyPanel", "celestialPanel"];

const GUARDIAN: HubModuleEntry = {
  id: "guardianPanel",
  label: "守护天使计算",
  desc: "出生时刻、玫瑰十字与守护天使名；先天灵性内容必须用出生档案。",
  items: ["守护天使计算"],
};

/** The sub-tabs of a module. A label is the button's caption and the name under which its content is found. */
export const MODULE_TABS: Readonly<Record<string, readonly string[]>> = {
  archivePanel: [
    "已保存档案",
    "学习天赋测试",
    "神秘学家测试",
    "生命之树源质共振",
    "个人护符诗篇",
    "双人星盘适配",
    "天使讯息",
    "幻方工具",
  ],
  instrumentsPanel: ["Vesper道具", "诗篇检索", "72天使值班表", "时辰天使", "神名检索"],
  guidancePanel: ["今日仪表盘", "双人星盘适配", "神秘学家测试", "今日月宿", "行星状态", "公共天象", "个人触发"],
};

const OPENS_ON: Record<string, string> = { instrumentsPanel: "Vesper道具" };
const NONE = "__none";

export function hubModules(): HubModuleEntry[] {
  const modules = siteContent()?.modules ?? [];
  return [...modules.filter(({ id }) => !ELSEWHERE.includes(id)), GUARDIAN];
}

/** The sub-tab that a module shows. Both tabbed modules share one memory, so a label may belong to the other. */
export function moduleTab({ id }: Pick<HubModuleEntry, "id">): string {
  const chosen = state.moduleTab;
  return chosen && MODULE_TABS[id]?.includes(chosen) ? chosen : (OPENS_ON[id] ?? NONE);
}
