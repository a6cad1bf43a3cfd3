/** How the cycles write longitudes, moments and first steps. */
import { ZODIAC } from "../../../content/chart/zodiac.ts";
import { normalize360 } from "../angles.ts";
import { signAt } from "./houses.ts";

/** 金牛座 15.00° */
export function formatDegrees(value: unknown): string {
  if (value === null || value === undefined || value === "" || !Number.isFinite(Number(value))) return "位置未确定";
  const longitude = normalize360(Number(value));
  return `${ZODIAC[signAt(longitude)]} ${(longitude % 30).toFixed(2)}°`;
}

/** 2026年3月10日 20:00 on the clocks of a time zone; in UTC where the platform doesn't know the zone. */
export function formatDateTime(instant: Date | null | undefined, timeZone?: string): string {
  // A date of another frame is read as the moment it stands for.
  const moment = new Date(instant ? Number(instant) : Number.NaN);
  if (Number.isNaN(moment.getTime())) return "—";
  try {
    const style = { dateStyle: "medium", timeStyle: "short", timeZone: timeZone || "Asia/Shanghai" } as const;
    return new Intl.DateTimeFormat("zh-CN", style).format(moment);
  } catch {
    return moment.toISOString().slice(0, 16).replace("T", " ");
  }
}

/** Many first steps begin with 先 already, and it is said once. */
export function firstDo(action: string): string {
  return action.startsWith("先") ? action : `先${action}`;
}
