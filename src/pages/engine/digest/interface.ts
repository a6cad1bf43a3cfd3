/** `daily` and `hourAngels`: the day of the current profile, for the shell. */
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { DailyDigest, HourAngelsView } from "../../../contract/fortune.ts";
import type { LocationRecord } from "../../../contract/places.ts";
import type { HourAngelsModule, SkyDashboard } from "../../../contract/sky.ts";
import { zonedDateKey } from "../../../core/time/calendar.ts";
import { published } from "../../../platform/publish.ts";
import { byId } from "../frame/elements.ts";
import { requireProfile } from "../frame/interface/current.ts";
import { observationLocationForRecord } from "../frame/places/locations.ts";
import { state } from "../frame/state.ts";
import { readDashboard, untouchedDashboard } from "./dashboard.ts";
import { textIn } from "./elements.ts";
import { readFortune } from "./fortune.ts";

const DAY_MS = 86_400_000;
/**
 * A pause after the render call settles, before the status text is first looked at.
 */
const AFTER_RENDER_MS = 350;
const STEP_MS = 50;
/**
 * With steps of 50 ms this allows at most 400 pauses. Only the pauses are counted, so the real
 * wait can be somewhat longer.
 */
const LONGEST_WAIT_MS = 20_000;

/**
 * Has the dashboard render the current profile, waits until the page no longer says it is
 * calculating, then reads the answer from the page. It rejects when no dashboard or fortune module
 * is published. If the wait runs out, the page is read as it stands, and readDay decides which
 * parts may be used.
 */
export async function daily(): Promise<DailyDigest> {
  const record = requireProfile("尚未建立出生档案");
  const dashboard = published<SkyDashboard>("VesperDashboard");
  if (!dashboard || !published("VesperDailyFortune")) throw new Error("每日运势模块未载入");
  await dashboard.render(record, observationLocationForRecord(record), new Date());
  await pause(AFTER_RENDER_MS);
  // A newer calculation may have taken the page over. That is no refusal: its end serves this call too.
  for (let waited = 0; isCalculating() && waited < LONGEST_WAIT_MS; waited += STEP_MS) await pause(STEP_MS);
  // The current person may have changed during the waits, so the record is looked up again.
  return readDay(state.currentRecord ?? record, dashboard);
}

/** The page keeps the texts of its last success; only those of this person, place and date are handed over. */
function readDay(record: ProfileRecord, dashboard: SkyDashboard): DailyDigest {
  // Hidden dashboard content counts as a refusal: both parts then read as empty or untouched, and
  // the status comes from the dashboard in place of the fortune.
  const refused = byId("todayDashboardContent").hidden;
  // Sky and fortune are checked separately, so one can be handed over while the other is left out.
  const hasSky = !refused && isToday(skyShown(dashboard), record);
  const hasFortune = !refused && isToday(fortuneShown(), record);
  return {
    ...readFortune(hasFortune ? document : null),
    status: textIn(document, refused ? "todayDashboardStatus" : "dailyFortuneStatus"),
    dashboard: hasSky ? readDashboard(document) : untouchedDashboard(),
  };
}

/** Whose day a part of the page shows. */
interface Shown {
  profile?: string;
  place?: string;
  date?: string;
}

/**
 * Profile, place and date must all match. A missing value never equals a real one, so an unmarked
 * panel is not taken for today's.
 */
function isToday(shown: Shown | null, record: ProfileRecord): boolean {
  const place = observationLocationForRecord(record);
  if (!shown || !place) return false;
  return shown.profile === record.id && shown.place === place.id && shown.date === dateAt(place, new Date());
}

function skyShown(dashboard: SkyDashboard): Shown | null {
  const sky = dashboard.getSnapshot();
  if (!sky) return null;
  // The date is the capture moment's day at the sky's own place, not the browser's day.
  return { profile: sky.profileId, place: sky.location.id, date: dateAt(sky.location, new Date(sky.capturedAt)) };
}

function fortuneShown(): Shown | null {
  const { hidden, dataset } = byId("dailyFortuneContent");
  // The fortune panel carries its owner in data attributes; hidden content belongs to nobody.
  return hidden ? null : { profile: dataset.fortuneProfile, place: dataset.fortunePlace, date: dataset.fortuneDate };
}

/**
 * Answers directly from the published modules without rendering or reading the page, so it needs
 * no wait.
 */
export function hourAngels(): HourAngelsView {
  const record = requireProfile("请先建立档案");
  const angels = published<HourAngelsModule>("HourAngels");
  const dashboard = published<SkyDashboard>("VesperDashboard");
  if (!angels || !dashboard?.planetaryHours) throw new Error("时辰天使模块未载入");
  const place = observationLocationForRecord(record);
  if (!place) throw new Error("找不到观测地点，请重新选择");
  const now = Date.now();
  const current = dashboard.planetaryHours(now, place);
  // The schedule gets the planetary hours of this moment and those of 24 hours later.
  const rows = angels.buildSchedule(current, dashboard.planetaryHours(now + DAY_MS, place), place);
  // Start and end leave as ISO strings, the other fields of each row as they were built.
  return {
    current,
    rows: rows.map((row) => ({ ...row, start: row.start.toISOString(), end: row.end.toISOString() })),
  };
}

/**
 * Recognised by the beginning of the status text, so rewording that message would end the wait in
 * daily too early.
 */
function isCalculating(): boolean {
  return textIn(document, "todayDashboardStatus").startsWith("正在计算");
}

const dateAt = ({ timezoneOffsetMinutes }: Pick<LocationRecord, "timezoneOffsetMinutes">, date: Date) =>
  zonedDateKey(date, timezoneOffsetMinutes);
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
