const MINUTE_MS = 60_000;

/** 距精确 1小时30分 before a moment, 精确后 2天3小时 after it. */
export function formatCountdown(target: Date | number, now: Date | number): string {
  const distanceMs = Number(target) - Number(now);
  return `${distanceMs < 0 ? "精确后" : "距精确"} ${durationText(Math.abs(distanceMs))}`;
}

/** The two largest units of a length of time. */
export function durationText(lengthMs: number): string {
  const minutes = Math.round(lengthMs / MINUTE_MS);
  const hours = Math.floor(minutes / 60);
  if (hours >= 24) return `${Math.floor(hours / 24)}天${hours % 24}小时`;
  return hours ? `${hours}小时${minutes % 60}分` : `${minutes}分钟`;
}
