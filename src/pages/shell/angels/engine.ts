import type { PublicRecord } from "../../../contract/engine.ts";
import type { HourAngelsModule } from "../../../contract/hours.ts";
import type { LocationRecord } from "../../../contract/places.ts";
import type { SkyDashboard } from "../../../contract/sky.ts";
import type { AngelTimeRange, ShemAngel } from "../../../core/angels/shem.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { type EngineWindow, engineFrameWindow } from "../frame/engine-frame.ts";

/** What the two tables call on the engine page itself. */
export type AngelEngine = EngineWindow & {
  MysticCore?: {
    angelForLongitude(longitude: number): ShemAngel;
    angelTimeRange(index: number): AngelTimeRange;
    angelForMinuteOfDay?(minutes: number): ShemAngel & AngelTimeRange;
  };
  VesperDashboard?: SkyDashboard;
  HourAngels?: HourAngelsModule;
  planetLongitude?(planet: string, date: Date): number;
  resolveLocation?(id: string): LocationRecord | null;
};

export type ObservationPlace = Pick<
  LocationRecord,
  "id" | "label" | "latitude" | "longitude" | "timezoneOffsetMinutes"
>;

const FALLBACK_ID = "auto-default";
const FALLBACK_LATITUDE = 30;
const MINUTES_PER_DEGREE = 4;

/** Somewhere on the meridian that the device's clock stands for. */
function defaultObservationLocation(): ObservationPlace {
  const timezoneOffsetMinutes = 0 - new Date().getTimezoneOffset();
  const longitude = Math.max(-180, Math.min(180, timezoneOffsetMinutes / MINUTES_PER_DEGREE));
  const hours = `${timezoneOffsetMinutes >= 0 ? "+" : ""}${timezoneOffsetMinutes / 60}`;
  return {
    id: FALLBACK_ID,
    label: `本机时区兜底观测点（${hours} 小时 · 经度约 ${longitude.toFixed(1)}°）`,
    latitude: FALLBACK_LATITUDE,
    longitude,
    timezoneOffsetMinutes,
  };
}

export function isDefaultLocation(place: ObservationPlace): boolean {
  return place.id === FALLBACK_ID;
}

/** The birth place of the current person, or the fallback where there is none. */
export async function observeLocationForEngine(): Promise<{ loc: ObservationPlace; record: PublicRecord | null }> {
  const record = (await engineBridge()?.currentProfile()) ?? null; // fails while a person's places can't be had
  return { loc: (record && placeOf(record)) || defaultObservationLocation(), record };
}

function placeOf({ user }: PublicRecord): ObservationPlace | null {
  try {
    const place = (engineFrameWindow() as AngelEngine | null)?.resolveLocation?.(user.cityId);
    return place && Number.isFinite(place.latitude) && Number.isFinite(place.longitude) ? place : null;
  } catch {
    return null;
  }
}

/** The clock at an offset; the engine reads only dates of its own window. */
export function fmtEngineTime(engine: AngelEngine, date: Date, offsetMinutes: number): string {
  try {
    return engine.VesperDashboard!.formatZoned(new engine.Date(date.getTime()), offsetMinutes, false);
  } catch {
    return "--:--";
  }
}
