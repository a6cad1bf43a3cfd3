/*
 * Computes the sky for a person at a place, writes it into the dashboard and announces it as an
 * event. The steps after the checks have a fixed order: notice, sliced calculation, record and
 * view, snapshot, countdowns, event. A run that is no longer wanted ends with null and leaves the
 * view to its successor. The last request and the time of calculation stay in the module, where
 * the minute timer takes them up.
 */
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { LunarMansionReading, MansionSky } from "../../../contract/mansions.ts";
import type { LocationRecord } from "../../../contract/places.ts";
import { DASHBOARD_UPDATED, type DashboardUpdateDetail, type SkySnapshot } from "../../../contract/sky.ts";
import { astronomyReady } from "../../../core/astronomy.ts";
import { formatZoned } from "../../../core/sky/civil-day.ts";
import { natalIntegrityIssue } from "../../../core/sky/natal-targets.ts";
import { readSky } from "../../../core/sky/reading.ts";
import { skySnapshot } from "../../../core/sky/snapshot.ts";
import { skyTexts } from "../../../core/sky/texts.ts";
import { published } from "../../../platform/publish.ts";
import { sentenceOf, wish } from "../../../ui/arrive.ts";
import { find } from "../frame/elements.ts";
import { updateCountdowns } from "./countdowns.ts";
import { dayKey, skyRecord } from "./record.ts";
import { runInSlices } from "./slices.ts";
import { showSky } from "./view.ts";

type Profile = ProfileRecord | null | undefined;
type Place = LocationRecord | null | undefined;

interface Mansions {
  calculate(sky: MansionSky): LunarMansionReading;
  render(reading: LunarMansionReading): void;
}

const TICK_MS = 60_000;
const STALE_MS = 300_000;

let lastRequest: { record: Profile; location: Place } | null = null;
let lastSnapshot: SkySnapshot | null = null;
/**
 * Taken from the moment that was asked for, not from the clock at the end of the run, so a
 * calculation for an older moment goes stale sooner.
 */
let calculatedAtMs = 0;
let ticking = false;

/** A copy of the last completed calculation's snapshot. */
export function getSnapshot(): SkySnapshot | null {
  return lastSnapshot && structuredClone(lastSnapshot);
}

/** Computes and shows the sky for a person at a place. A newer call takes the view over from an older one. */
export function renderDashboard(record: Profile, location: Place, now = new Date()): Promise<SkySnapshot | null> {
  const run = compute(record, location, now);
  skyRecord.running = run;
  return run;
}

async function compute(record: Profile, location: Place, now: Date): Promise<SkySnapshot | null> {
  const status = find("todayDashboardStatus");
  const content = find("todayDashboardContent");
  if (!status || !content) return null;
  const wanted = wish(content);
  // Kept even when the checks below refuse it, so the timer repeats the newest request and not the
  // last one that succeeded.
  lastRequest = { record, location };
  const refuse = (reason: string) => {
    show(content, false);
    status.textContent = skyRecord.refusal = reason;
    return null;
  };

  if (!record || !location) {
    return refuse("请先建立或选择一份档案；公共天象需要观测地点，个人触发需要本命盘。");
  }
  if (!astronomyReady()) return refuse("天文计算组件未载入，请刷新页面。");
  const issue = natalIntegrityIssue(record, location);
  if (issue) {
    const reason = `${issue}，请返回星盘核对出生资料后重新计算。`;
    find("dailyFortuneStatus")?.replaceChildren(reason);
    const repair = find("dailyFortuneRepair");
    if (repair) repair.hidden = false;
    return refuse(reason);
  }

  keepHeight(content);
  content.hidden = true;
  status.textContent = `正在计算 ${location.label} 的实时天象与个人触发…`;
  // A timer's turn gives the browser a chance to paint the notice before the first slice of work.
  await new Promise((resolve) => setTimeout(resolve));
  try {
    const mansions = published<Mansions>("LunarMansionMagic");
    const reading = await runInSlices(readSky(record, location, now, mansions?.calculate), wanted);
    // runInSlices asks about the wish only after a pause, so a short run can hand over a reading
    // that nobody wants by now.
    if (!reading || !wanted()) return null;
    const moment = formatZoned(now, location.timezoneOffsetMinutes);
    const texts = skyTexts(reading);
    Object.assign(skyRecord, { refusal: "", key: dayKey(record, location, now), texts });
    showSky(texts);
    const mansionCard = find("lunarMansionToday");
    if (mansionCard) mansionCard.hidden = false;
    if (reading.lunarMansion) mansions?.render(reading.lunarMansion);
    status.textContent = `${record.user.name} · ${location.label} · 更新于 ${moment}`;
    show(content, true);
    calculatedAtMs = now.getTime();
    content.dataset.calculatedAt = String(calculatedAtMs);
    const snapshot = skySnapshot(reading);
    lastSnapshot = snapshot;
    updateCountdowns();
    const detail: DashboardUpdateDetail = { ...reading, snapshot };
    dispatchEvent(new CustomEvent(DASHBOARD_UPDATED, { detail }));
    // The timer starts with the first success and is set only once; otherwise every further
    // calculation would add another.
    if (!ticking) setInterval(tick, TICK_MS);
    ticking = true;
    return snapshot;
  } catch (fault) {
    const reason = sentenceOf(fault, "");
    if (wanted()) refuse(reason ? `仪表盘计算失败：${reason}` : "仪表盘计算失败，请刷新后重试。");
    return null;
  }
}

/** While the content is away its section stays as tall as it was, so that the page doesn't jump under a reader. */
function keepHeight(content: HTMLElement): void {
  const around = content.parentElement;
  // Only content on view has a height worth keeping. If a run is already under way the content is
  // hidden, and the minimum set by that run stands.
  if (around && !content.hidden) around.style.minHeight = `${around.offsetHeight}px`;
}

function show(content: HTMLElement, visible: boolean): void {
  content.hidden = !visible;
  content.parentElement?.style.removeProperty("min-height");
}

/** Each minute the countdowns move on; every five minutes the sky is computed anew. */
function tick(): void {
  // At 240 000 ms after the calculated moment only the countdowns move; at 300 000 the sky is
  // computed for the present, since no moment is passed. A hidden page does neither and catches up
  // on the first tick after it is seen again.
  if (document.hidden || !lastRequest) return;
  if (Date.now() - calculatedAtMs >= STALE_MS) void renderDashboard(lastRequest.record, lastRequest.location);
  else updateCountdowns();
}
