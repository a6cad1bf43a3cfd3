import type { ProfileRecord } from "../../../contract/chart.ts";
import type { LunarMansionReading, MansionSky } from "../../../contract/mansions.ts";
import type { LocationRecord } from "../../../contract/places.ts";
import {
  DASHBOARD_UPDATED,
  type DashboardUpdateDetail,
  type SkyReading,
  type SkySnapshot,
} from "../../../contract/sky.ts";
import { astronomyReady } from "../../../core/astronomy.ts";
import { formatZoned, offsetLabel } from "../../../core/sky/civil-day.ts";
import { natalIntegrityIssue } from "../../../core/sky/natal-targets.ts";
import { readSky } from "../../../core/sky/reading.ts";
import { skySnapshot } from "../../../core/sky/snapshot.ts";
import { published } from "../../../platform/publish.ts";
import { find } from "../frame/elements.ts";
import { renderBestPlanet } from "./best-planet.ts";
import { updateCountdowns } from "./countdowns.ts";
import { renderEventList } from "./events.ts";
import { hourReminder, planetFacts, skyFacts } from "./facts.ts";
import { replaceItems } from "./items.ts";
import { runInSlices } from "./slices.ts";

type Profile = ProfileRecord | null | undefined;
type Place = LocationRecord | null | undefined;

interface Mansions {
  calculate(sky: MansionSky): LunarMansionReading;
  render(reading: LunarMansionReading): void;
}

const TICK_MS = 60_000;
const STALE_MS = 300_000;

let newestRun = 0;
let lastRequest: { record: Profile; location: Place } | null = null;
let lastSnapshot: SkySnapshot | null = null;
let ticking = false;

/** A copy of the last completed calculation's snapshot. */
export function getSnapshot(): SkySnapshot | null {
  return lastSnapshot && structuredClone(lastSnapshot);
}

/** Computes and shows the sky for a person at a place. A newer call takes the view over from an older one. */
export async function renderDashboard(record: Profile, location: Place, now = new Date()): Promise<SkySnapshot | null> {
  const status = find("todayDashboardStatus");
  const content = find("todayDashboardContent");
  if (!status || !content) return null;
  newestRun += 1;
  const run = newestRun;
  const wanted = () => run === newestRun;
  lastRequest = { record, location };
  const refuse = (reason: string) => {
    show(content, false);
    status.textContent = reason;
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
  await new Promise((resolve) => setTimeout(resolve));
  try {
    const mansions = published<Mansions>("LunarMansionMagic");
    const reading = await runInSlices(readSky(record, location, now, mansions?.calculate), wanted);
    if (!reading || !wanted()) return null;
    fillView(reading, mansions);
    show(content, true);
    content.dataset.calculatedAt = String(now.getTime());
    const snapshot = skySnapshot(reading);
    lastSnapshot = snapshot;
    updateCountdowns();
    const detail: DashboardUpdateDetail = { ...reading, snapshot };
    dispatchEvent(new CustomEvent(DASHBOARD_UPDATED, { detail }));
    if (!ticking) setInterval(tick, TICK_MS);
    ticking = true;
    return snapshot;
  } catch (fault) {
    console.error("今日神秘学仪表盘计算失败：", fault);
    const message = fault instanceof Error && fault.message;
    if (wanted()) refuse(message ? `仪表盘计算失败：${message}` : "仪表盘计算失败，请刷新后重试。");
    return null;
  }
}

/** While the content is away its section stays as tall as it was, so that the page doesn't jump under a reader. */
function keepHeight(content: HTMLElement): void {
  const around = content.parentElement;
  if (around && !content.hidden) around.style.minHeight = `${around.offsetHeight}px`;
}

function show(content: HTMLElement, visible: boolean): void {
  content.hidden = !visible;
  content.parentElement?.style.removeProperty("min-height");
}

function fillView(reading: SkyReading, mansions: Mansions | undefined): void {
  const { record, location, now, hours, planetStates, lunarMansion } = reading;
  const offset = location.timezoneOffsetMinutes;
  const moment = formatZoned(now, offset);
  replaceItems(find("todayDashboardFacts"), skyFacts(reading));
  find("planetaryHourReminder")?.replaceChildren(...hourReminder(hours, offset));
  replaceItems(find("planetaryStateList"), planetFacts(planetStates));
  renderBestPlanet(reading.bestPlanet);
  const mansionCard = find("lunarMansionToday");
  if (mansionCard) mansionCard.hidden = false;
  if (lunarMansion) mansions?.render(lunarMansion);
  renderEventList(find("publicAspectEvents"), reading.publicEvents, offset, "未来 45 天内未检出符合阈值的七曜主相位。");
  renderEventList(
    find("personalAspectEvents"),
    reading.personalEvents,
    offset,
    "未来 45 天内未检出行运七曜与本命关键点的精确主相位。",
  );
  find("todayDashboardTime")?.replaceChildren(`${moment} · ${offsetLabel(offset)}`);
  find("todayDashboardStatus")?.replaceChildren(`${record.user.name} · ${location.label} · 更新于 ${moment}`);
}

/** Each minute the countdowns move on; every five minutes the sky is computed anew. */
function tick(): void {
  if (document.hidden || !lastRequest) return;
  const calculatedAt = Number(find("todayDashboardContent")?.dataset.calculatedAt ?? 0);
  if (Date.now() - calculatedAt >= STALE_MS) void renderDashboard(lastRequest.record, lastRequest.location);
  else updateCountdowns();
}
