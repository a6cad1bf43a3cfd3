/*
 * Builds the calendar section twice over: once as a hidden shell with placeholder texts, and later
 * as the filled content for a person. Both go through calendarContent, so the ids and the layout
 * are the same before and after a reading. The texts come in ready-made, and the list of days
 * comes in as finished markup or is left out, which leaves the list empty.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { section, status } from "../frame/parts.ts";
import { type CalendarTexts, UNREAD_CALENDAR } from "./texts.ts";

/**
 * The reader is told here of 5° steps, 20-minute watches from 00:00 and noon for future days.
 * Nothing ties this text to the calculation, so a change of those rules must be made here too.
 */
const METHOD =
  "黄道主值跟随太阳的真实黄经，从白羊座 0° 起每 5° 连续换一位，不从打开页面那天重新开始，也不跟随星期。传统简表给每位天使大约五天，因此交接时刻会随太阳的视运动前后移动。20 分钟轮值从档案所在地民用日的 00:00 开始。未来日期按当地正午计算；某天跨过边界时，会列出换值时间。月相与旬主星只决定节奏：新月适合种下心愿，满月适合看见结果、放下负担。强度百分比是由月相、旬主星尊贵与本命相位合成的现代象征指数，并非传统文献里的数字。天使名的拉丁写法在各家文献中略有不同。";

/**
 * Starts on 7 to match the first value of range.days. The buttons sit in the section's badge,
 * outside angelCycleContent, so refilling the content doesn't remove them or their click
 * listeners.
 */
const RANGE = html`<span class="range" role="group" aria-label="日历范围"><button class="is-active" type="button" data-calendar-days="7" aria-pressed="true">7 天</button><button type="button" data-calendar-days="30" aria-pressed="false">30 天</button></span>`;

export function angelCycleSection(): Markup {
  return section(
    {
      id: "angelCycleSection",
      title: "七日天使能量循环日历",
      label: "LXXII ANGELI",
      badge: RANGE,
      hidden: true,
    },
    html`<p>这个程序实现的是判断当前时间属于72天使中哪一位天使，这位天使在当前时间掌管事物，同时也代表着此时最适合召唤这位天使</p>
${status("angelCycleStatus", "请先在“档案录入与nga”中完成一次计算。")}
<div id="angelCycleContent" hidden>${calendarContent(UNREAD_CALENDAR)}</div>`,
  );
}

/** What the section says for a person at a moment. The shell shows the same markup. */
export function calendarContent({ onDuty, today }: CalendarTexts, days?: Markup): Markup {
  // The two ids go to the text and to its note, in the order of the pair.
  const cell = (label: string, first: string, second: string, [text, note]: readonly [string, string]) =>
    html`<div><dt>${label}</dt><dd id="${first}">${text}</dd><dd><small id="${second}">${note}</small></dd></div>`;
  return html`
<div class="vigil">
<p class="caps">ANGELUS VIGILANS · 当前时段当值</p>
<p id="currentActiveHebrew" dir="rtl" lang="he">${onDuty.hebrew}</p>
<p id="currentActiveAngel">${onDuty.name}</p>
<p id="currentActiveWatch">${onDuty.watch}</p>
<small id="currentActiveSector">${onDuty.sector}</small>
</div>
<dl class="angel-summary">
${cell("今日黄道主值", "todaySolarAngel", "todaySolarRange", today.solar)}
${cell("当前 20 分钟轮值", "currentClockAngel", "currentClockRange", today.clock)}
${cell("月相节律", "todayMoonPhase", "todayMoonMode", today.moon)}
${cell("今日能量强度", "todayEnergyStrength", "todayEnergyBasis", today.energy)}
</dl>
<ol class="angel-days" id="angelCalendarList" aria-label="未来天使能量日历">${days}</ol>
<p class="angel-method">${METHOD}</p>
`;
}
