import { pad2 } from "../../../ui/parts.ts";

/** The device's calendar day, such as 2026.12.25. */
export function dayText(date: Date): string {
  return [date.getFullYear(), pad2(date.getMonth() + 1), pad2(date.getDate())].join(".");
}

/** The device's clock, such as 20:05. */
export function clockText(date: Date): string {
  return `${pad2(date.getHours())}:${pad2(date.getMinutes())}`;
}
