import { arrive } from "../../../ui/arrive.ts";
import { declareMarkup, html, type Markup } from "../../../ui/html.ts";
import { facts, fold } from "../../../ui/parts.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { angelHTML } from "./angel.ts";
import type { AngelEngine } from "./engine.ts";

const DAYS = 7;

/** Whom the Sun meets at noon today and on the six days after. */
export function solarCalendarHTML(engine: AngelEngine, now: Date): Markup {
  const days = solarDays(engine, now);
  if (!days.length) return html`<small>黄道值班日历本机暂不可用，不影响上方 72 条时刻值班表。</small>`;
  return fold("黄道值班日历 · 按太阳黄经每 5°（未来 7 天 · 原站算法实算）", facts(days), { cls: "sched-details" });
}

function solarDays(engine: AngelEngine, now: Date): (readonly [day: string, angel: Markup])[] {
  try {
    return Array.from({ length: DAYS }, (_, ahead) => {
      // Days of the calendar: where summer time ends or begins, they are no 24 hours long.
      const noon = new Date(now.getFullYear(), now.getMonth(), now.getDate() + ahead, 12);
      const longitude = engine.planetLongitude!("sun", new (engine.Date ?? Date)(noon.getTime()));
      const day = ["今天", "明天"][ahead] ?? `${ahead} 天后`;
      return { day: `${day} · ${noon.getMonth() + 1}月${noon.getDate()}日`, longitude };
    })
      .filter(({ longitude }) => Number.isFinite(longitude))
      .map(({ day, longitude }) => {
        const angel = engine.MysticCore!.angelForLongitude(longitude);
        return [day, html`${angelHTML(angel)} · 太阳黄经 ${longitude.toFixed(2)}°`];
      });
  } catch {
    return [];
  }
}

/** Adds the engine's own calendar of the current person, or says how to come to it. */
export function showBirthCalendar(block: HTMLElement): void {
  const add = (more: Markup) => block.insertAdjacentHTML("beforeend", more.text);
  arrive(block, {
    load: () => engineBridge()!.angelCalendar(),
    show({ status, html: calendar }) {
      const days = /\d+ 天/.exec(status)?.[0];
      add(
        fold(
          `黄道值班日历 · 原站出生档案版${days ? `（${days}）` : ""}`,
          html`<small>${status}</small><div class="sched-engine">${declareMarkup(calendar)}</div>`,
          { cls: "sched-details" },
        ),
      );
    },
    failed: "",
    fail: () =>
      add(
        html`<p class="tiny sched-hint">如需按出生档案看完整黄道日历（含许愿时段与注意项），请到「我的 → 编辑档案」建立档案；上方时刻表与 7 天黄道表无需档案。</p>`,
      ),
  });
}
