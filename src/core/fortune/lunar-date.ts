import { LUNAR_DAYS } from "../../../content/fortune/names.ts";

/** The Chinese lunisolar date of a moment whose UTC fields are the local date, as in 乙巳年 · 农历闰六月初八. */
export function lunarLabel(date: Date): string {
  const parts = chineseParts(date);
  const { yearName, month, day } = parts ?? {};
  if (!month || !day) return "当前浏览器不支持农历换算";
  return `${yearName ? `${yearName}年 · ` : ""}农历${month}${LUNAR_DAYS[Number(day) - 1] ?? day}`;
}

function chineseParts(date: Date): Record<string, string> | null {
  try {
    const format = new Intl.DateTimeFormat("zh-CN-u-ca-chinese", {
      timeZone: "UTC",
      year: "numeric",
      month: "long",
      day: "numeric",
    });
    // A platform without this calendar answers with another one.
    if (format.resolvedOptions().calendar !== "chinese") return null;
    return Object.fromEntries(format.formatToParts(date).map(({ type, value }) => [type, value]));
  } catch {
    return null;
  }
}
