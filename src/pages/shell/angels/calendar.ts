import { esc } from "../../../ui/esc.ts";
import { engineBridge } from "../engine-bridge.ts";
import { kvRow } from "../markup.ts";
import type { AngelEngine } from "./engine.ts";
import { angelHTML } from "./seventy-two.ts";

const DAYS = 7;

/** Whom the Sun meets at noon today and on the six days after. */
export function solarCalendarHTML(engine: AngelEngine, now: Date): string {
  const days = solarDays(engine, now);
  if (!days.length) return `<small>黄道值班日历本机暂不可用，不影响上方 72 条时刻值班表。</small>`;
  return `<details class="fold sched-details"><summary>黄道值班日历 · 按太阳黄经每 5°（未来 7 天 · 原站算法实算）</summary><dl class="kv">${days.join("")}</dl></details>`;
}

function solarDays(engine: AngelEngine, now: Date): string[] {
  try {
    return Array.from({ length: DAYS }, (_, ahead) => {
      // Days of the calendar: where summer time ends or begins, they are no 24 hours long.
      const noon = new Date(now.getFullYear(), now.getMonth(), now.getDate() + ahead, 12);
      const longitude = engine.planetLongitude!("sun", new (engine.Date ?? Date)(noon.getTime()));
      if (!Number.isFinite(longitude)) return "";
      const day = ["今天", "明天"][ahead] ?? `${ahead} 天后`;
      return kvRow(
        `${day} · ${noon.getMonth() + 1}月${noon.getDate()}日`,
        `${angelHTML(engine.MysticCore!.angelForLongitude(longitude))} · 太阳黄经 ${longitude.toFixed(2)}°`,
      );
    }).filter(Boolean);
  } catch {
    return [];
  }
}

/** Adds the engine's own calendar of the current person, or says how to come to it. */
export async function showBirthCalendar(block: HTMLElement): Promise<void> {
  try {
    const { status, html } = await engineBridge()!.angelCalendar();
    const days = /\d+ 天/.exec(status)?.[0];
    block.insertAdjacentHTML(
      "beforeend",
      `<details class="fold sched-details"><summary>黄道值班日历 · 原站出生档案版${days ? `（${days}）` : ""}</summary><small>${esc(status)}</small><div class="sched-engine">${html}</div></details>`,
    );
  } catch {
    block.insertAdjacentHTML(
      "beforeend",
      `<p class="tiny sched-hint">如需按出生档案看完整黄道日历（含许愿时段与注意项），请到「我的 → 编辑档案」建立档案；上方时刻表与 7 天黄道表无需档案。</p>`,
    );
  }
}
