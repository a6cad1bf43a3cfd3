/** Which day it is, for everything on the page that changes with the date. */
import type { ProfileRecord } from "../../../../contract/chart.ts";
import { published } from "../../../../platform/publish.ts";
import { observationLocationForRecord } from "../places/locations.ts";
import { localDateValue } from "../profiles/context.ts";
import { state } from "../state.ts";

const CHINA_OFFSET_MINUTES = 480;

/** Minutes east of UTC at the profile's observation place; China's where that place can't be resolved. */
export function recordTimezoneOffset(record: ProfileRecord): number {
  return observationLocationForRecord(record)?.timezoneOffsetMinutes ?? CHINA_OFFSET_MINUTES;
}

/** YYYY-MM-DD at the observation place, or on the device while there is no profile. */
export function currentDailyKey(now = new Date()): string {
  const core = published<{ zonedDateKey(instant: Date, offsetMinutes: number): string }>("MysticCore");
  if (!core) return localDateValue(now);
  const record = state.currentRecord;
  return core.zonedDateKey(now, record ? recordTimezoneOffset(record) : -now.getTimezoneOffset());
}
