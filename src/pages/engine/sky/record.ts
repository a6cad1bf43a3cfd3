import type { ProfileRecord } from "../../../contract/chart.ts";
import type { LocationRecord } from "../../../contract/places.ts";
import type { SkyTexts } from "../../../core/sky/texts.ts";
import { zonedDateKey } from "../../../core/time/calendar.ts";
import { panelRecord } from "../frame/record.ts";

interface SkyRecord {
  /** the newest calculation; it never fails */
  running: Promise<unknown>;
  /** why there is no sky, or empty */
  refusal: string;
  /** whose sky the texts tell of */
  key: string;
  texts: SkyTexts | null;
}

export const skyRecord = panelRecord<SkyRecord>("sky", {
  running: Promise.resolve(),
  refusal: "",
  key: "",
  texts: null,
});

/** A person, a place and the date there: what is told for one key holds for no other. */
export function dayKey({ id }: Pick<ProfileRecord, "id">, place: LocationRecord, now: Date): string {
  return [id, place.id, zonedDateKey(now, place.timezoneOffsetMinutes)].join("|");
}

/** The newest sky once it is computed. A newer calculation may take over while one ends: the last one counts. */
export async function newestSky(): Promise<SkyRecord> {
  for (let seen: unknown; seen !== skyRecord.running; await seen) seen = skyRecord.running;
  return skyRecord;
}
