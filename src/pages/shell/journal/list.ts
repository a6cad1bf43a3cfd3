import type { PracticeEntrySummary } from "../../../contract/journal.ts";
import { esc } from "../../../ui/esc.ts";
import { icon } from "../../../ui/icon.ts";
import { $ } from "../dom.ts";
import { engineBridge } from "../engine-bridge.ts";
import { state } from "../state.ts";
import { fmtDate, reviewMoment } from "./dates.ts";
import { statsHTML } from "./view.ts";

const PRACTICE_LABELS: Record<string, string> = {
  astrology: "占星观察",
  ritual: "仪式",
  dream: "梦",
  tarot: "塔罗",
  research: "研究笔记",
};
const WEEK_MS = 604_800_000;
let latestRequest = 0;

export function practiceLabel(template: string): string {
  return Object.hasOwn(PRACTICE_LABELS, template) ? PRACTICE_LABELS[template]! : template;
}

/** Reads the journal that the engine page keeps; only the newest list is shown, and only on its tab. */
export async function loadRecordsData(): Promise<void> {
  const bridge = engineBridge();
  if (state.tab !== "records" || !bridge) return;
  const request = ++latestRequest;
  const wanted = () => request === latestRequest && state.tab === "records";
  try {
    const entries = await bridge.practiceList();
    if (!wanted()) return;
    state.practice = entries ?? [];
    renderRecordsData();
  } catch (error) {
    const list = $("#recordsList");
    if (wanted() && list) list.innerHTML = `<p class="plate">${esc((error as Error)?.message || "日志载入失败")}</p>`;
  }
}

function renderRecordsData(now = Date.now()): void {
  const entries = state.practice ?? [];
  const due = entries.filter((entry) => isDue(entry, now));
  const recent = entries.filter(({ createdAt }) => new Date(createdAt).getTime() >= now - WEEK_MS);
  const stats = $("#recordsStats");
  const list = $("#recordsList");
  if (stats) stats.innerHTML = statsHTML([entries, due, recent].map(({ length }) => length));
  if (!list) return;
  list.innerHTML =
    entries.map((entry) => rowHTML(entry, due.includes(entry))).join("") ||
    `<p class="plate">尚无实践日志。原站魔法日记保存在本机 IndexedDB，新增后网站与 App 看到同一份记录。</p>`;
}

function isDue({ reviewAt, reviewedAt }: PracticeEntrySummary, now: number): boolean {
  return Boolean(reviewAt) && !reviewedAt && reviewMoment(reviewAt!).getTime() <= now;
}

function rowHTML(entry: PracticeEntrySummary, due: boolean): string {
  const meta = [fmtDate(entry.createdAt), entry.profileName || "未关联档案", due && "待复盘"].filter(Boolean);
  return `<button class="record-row" type="button" data-action="practice-detail" data-id="${esc(entry.id)}"><span class="record-row__type">${esc(practiceLabel(entry.template))}</span><b class="record-row__title">${esc(entry.title)}</b><span class="record-row__meta">${esc(meta.join(" · "))}</span>${icon("i-chevron-right")}</button>`;
}
