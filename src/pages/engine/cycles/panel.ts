/**
 * The cycle panel. A refresh reads everything into one record, then writes the page from it: what stands on the page
 * is one person's, of one moment. Summary and engine interface take the same record.
 */
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { CycleAnalysis } from "../../../contract/cycles.ts";
import type { AppContext } from "../../../contract/engine.ts";
import {
  DASHBOARD_UPDATED,
  type DashboardUpdateDetail,
  type SkyDashboard,
  type SkySnapshot,
} from "../../../contract/sky.ts";
import type { AstronomyLibrary } from "../../../core/astronomy.ts";
import type { CyclesAsked } from "../../../core/cycles/reading/asked.ts";
import { skyFacts } from "../../../core/cycles/reading/sky.ts";
import { type CycleReading, readCycles } from "../../../core/cycles/reading.ts";
import { cycleSummary } from "../../../core/cycles/summary.ts";
import { published } from "../../../platform/publish.ts";
import { saveText } from "../../../platform/save-file.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { byId, find, on, setText } from "../frame/elements.ts";
import { yearDial } from "./dial.ts";
import { followCycles } from "./follow.ts";
import { askedPlace, askedWindow, listenToSettings, settingsLine } from "./settings.ts";
import { transits } from "./transits.ts";
import { barsView, diagramView, entriesView, factsView, stagesView } from "./views.ts";

let written: { record: ProfileRecord; target: CyclesAsked["target"]; reading: CycleReading } | null = null;
let summary = "";
let waiting: Promise<void> | undefined;

const context = () => published<AppContext>("VesperAppContext");

/** Everything is read after the wait for the place files, so whoever asks meanwhile gets the same refresh. */
export function render(): Promise<void> {
  waiting ??= refresh();
  return waiting;
}

export const shown: CycleAnalysis["shown"] = () =>
  written && { record: written.record, target: written.target, texts: written.reading.texts };

async function refresh(): Promise<void> {
  const app = context();
  if (app?.getCurrentRecord()) setText("cycleStatus", "正在核对周期与地点数据，请稍候。");
  await (app?.getCurrentRecord() && Promise.allSettled([app.ensureForeignLocations(), app.ensureAstroRankingCities()]));
  waiting = undefined;
  const record = app?.getCurrentRecord();
  byId("cycleProfileLink").hidden = Boolean(record);
  if (!app || !record) {
    setText("cycleStatus", "请先在“档案录入与nga”完成一次计算，再打开本页。");
    markReady(false);
    return;
  }
  try {
    const asked = ask(app, record);
    const reading = readCycles(asked);
    summary = cycleSummary(asked, reading);
    written = { record, target: asked.target, reading };
  } catch (error) {
    // What is still true for this person may stay; somebody else's reading may not.
    if (written?.record !== record) {
      written = null;
      summary = "";
      markReady(false);
    }
    setText("cycleStatus", sentenceOf(error, "周期与地点这次没有算完，请重新计算。"));
    throw error;
  }
  write(written.reading);
  setText(
    "cycleStatus",
    `${record.user.name} · 已完成当前、年度、月度、人生阶段与地点计算。先看与你有关的建议，想知道怎么算的再展开依据。`,
  );
  markReady(true);
}

function ask(app: AppContext, record: ProfileRecord): CyclesAsked {
  const window = askedWindow();
  return {
    record,
    window,
    target: askedPlace(app, record),
    observation: app.getObservationLocation() ?? record.chart.location,
    events: transits(record, window.start),
    library: published<AstronomyLibrary>("Astronomy"),
    castChart: app.calculateChartAt,
  };
}

function write(reading: CycleReading): void {
  for (const [id, text] of Object.entries(reading.texts)) setText(id, text);
  const parts: Record<string, Markup> = {
    cycleYearDial: yearDial(reading.year, new Date()),
    cycleEventFlow: entriesView(reading.events),
    cycleFirdariaTimeline: stagesView(reading.stages),
    cycleTimeline: entriesView(reading.timeline),
    cycleHouseShifts: entriesView(reading.shifts),
    cycleShiftBars: barsView(reading.bars),
    cyclePlaceDiagram: diagramView(reading.diagram),
  };
  for (const [id, markup] of Object.entries(parts)) fill(byId(id), markup);
  setText("cycleSettings", settingsLine());
  writeFacts(published<SkyDashboard>("VesperDashboard")?.getSnapshot());
}

/** Right after a switch the dashboard still has the former person's sky: its own news brings the right one. */
function writeFacts(sky: SkySnapshot | null | undefined): void {
  const own = sky && sky.profileId === written?.record.id;
  fill(byId("cycleCurrentFacts"), own ? factsView(skyFacts(sky)) : html``);
}

function markReady(ready: boolean): void {
  byId("cyclePanel").dataset.ready = String(ready);
}

function exportSummary(): void {
  if (!summary) setText("cycleStatus", "请先完成一次计算，再导出摘要。");
  else saveText(`VESPERLANTIUM-周期地点-${byId<HTMLInputElement>("cycleDate").value || "摘要"}.txt`, summary);
}

/** Whether the page has the panel; only then is there something to publish. */
export function startCycles(): boolean {
  if (!globalThis.document || !find("cyclePanel")) return false;
  listenToSettings();
  // The status line tells a failure already.
  const again = () => void render().catch(() => undefined);
  followCycles(again);
  on("cycleRange", "change", again);
  on("cycleEndDate", "change", again);
  on("cycleExport", "click", exportSummary);
  on(window, DASHBOARD_UPDATED, (event) => {
    if (written) writeFacts((event as CustomEvent<DashboardUpdateDetail>).detail.snapshot);
  });
  return true;
}
