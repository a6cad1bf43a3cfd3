/*
 * Loads the practice entries through the engine bridge and draws them as rows with three counts
 * above. What was loaded is also put into the shared state, and the counts and the rows are made
 * from that same array. One reading of the clock decides both what is due and what is recent.
 */
import { TEMPLATE_LABELS } from "../../../../content/journal/templates.ts";
import type { PracticeEntrySummary } from "../../../contract/journal.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { icon } from "../../../ui/icon.ts";
import { plate } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { state } from "../frame/state.ts";
import { fmtDate, reviewMoment } from "./dates.ts";
import { statsHTML } from "./view.ts";

const WEEK_MS = 604_800_000;

/**
 * An unknown key is shown as it is. The own-property test keeps a key such as "constructor" from
 * finding something inherited.
 */
export function practiceLabel(template: string): string {
  return Object.hasOwn(TEMPLATE_LABELS, template) ? TEMPLATE_LABELS[template]! : template;
}

/** Reads the journal that the engine page keeps, while its list is on the page. */
export function loadRecordsData(): void {
  const bridge = engineBridge();
  if (!bridge) return;
  arrive($("#recordsList"), {
    load: () => bridge.practiceList(),
    show(entries, list) {
      state.practice = entries ?? [];
      showRecords(list, state.practice, Date.now());
    },
    failed: "日志载入失败",
  });
}

function showRecords(list: HTMLElement, entries: readonly PracticeEntrySummary[], now: number): void {
  const due = entries.filter((entry) => isDue(entry, now));
  // A sliding window of seven times 24 hours back from now, not the calendar week. An unreadable
  // date gives NaN, which fails the comparison and is left out.
  const recent = entries.filter(({ createdAt }) => new Date(createdAt).getTime() >= now - WEEK_MS);
  const stats = $("#recordsStats");
  // The order all, due, recent is the one statsHTML takes apart by position.
  if (stats) fill(stats, statsHTML([entries, due, recent].map(({ length }) => length)));
  fill(list, entries.length ? html`${entries.map((entry) => rowHTML(entry, due.includes(entry)))}` : NOTHING_YET);
}

const NOTHING_YET = plate("尚无实践日志。原站魔法日记保存在本机 IndexedDB，新增后网站与 App 看到同一份记录。");

/**
 * Due means a review date is set, no review has been recorded and the moment has come; the exact
 * moment counts as due.
 */
function isDue({ reviewAt, reviewedAt }: PracticeEntrySummary, now: number): boolean {
  return Boolean(reviewAt) && !reviewedAt && reviewMoment(reviewAt!).getTime() <= now;
}

function rowHTML(entry: PracticeEntrySummary, due: boolean): Markup {
  const meta = html`${fmtDate(entry.createdAt)} · ${entry.profileName || "未关联档案"}${due && html` · <em>待复盘</em>`}`;
  return html`<button class="record-row${due && " is-due"}" type="button" data-action="practice-detail" data-id="${entry.id}"><span class="record-row__type">${practiceLabel(entry.template)}</span><b class="record-row__title">${entry.title}</b><span class="record-row__meta">${meta}</span>${icon("i-chevron-right")}</button>`;
}
