/*
 * Picks the day's message from the shared pool by date and writes it on the cover, with the date
 * below it.
 */
import { dailyMessageIndex as indexOfDay } from "../../../core/messages/draw.ts";
import { published } from "../../../platform/publish.ts";
import { setText } from "../frame/elements.ts";

/** The thousand messages that every page shares; empty while their script is missing. */
export const messagePool = (): readonly string[] => published<readonly string[]>("ANGEL_MESSAGES") ?? [];

export function dailyMessageIndex(date = new Date()): number {
  return indexOfDay(date, messagePool().length);
}

/**
 * With an empty pool the message element keeps the text it has, but the date is still written.
 * `getMonth` counts from 0, hence the 1 added.
 */
export function renderDailyMessage(now: Date): void {
  const pool = messagePool();
  if (pool.length) setText("coverDailyMessage", pool[dailyMessageIndex(now)]);
  setText("coverDailyExpiry", `${now.getFullYear()}年${now.getMonth() + 1}月${now.getDate()}日 · 每日零时更新`);
}
