import type { DailyDigest } from "../../../contract/fortune.ts";
import type { SkyDashboard } from "../../../contract/sky.ts";
import { dashboardDigest, UNREAD_SKY } from "../../../core/sky/texts.ts";
import { published } from "../../../platform/publish.ts";
import { requireProfile } from "../frame/interface/current.ts";
import { momentAt } from "../frame/redraw.ts";
import { dayKey, newestSky } from "../sky/record.ts";
import { colorOf, figureMarkup } from "./lists.ts";
import { FORTUNE_IDS, fortuneRecord, type ToldDay } from "./record.ts";

/** The current person's day, as soon as it is computed: what the dashboard and the fortune have written of it. */
export async function daily(): Promise<DailyDigest> {
  const record = requireProfile("尚未建立出生档案");
  const dashboard = published<SkyDashboard>("VesperDashboard");
  if (!dashboard || !published("VesperDailyFortune")) throw new Error("每日运势模块未载入");
  const asked = momentAt();
  await dashboard.render(record, asked.place, asked.now);
  // A newer calculation may have taken the page over. That is no refusal: its end serves this call too.
  const sky = await newestSky();

  // The panels keep their last success: only what tells of this person, place and date is handed over.
  const now = momentAt();
  const key = now.record && now.place ? dayKey(now.record, now.place, now.now) : "";
  const isTold = (told: string) => !sky.refusal && told === key;
  return {
    ...fortuneDigest(isTold(fortuneRecord.key) ? fortuneRecord.day : null),
    status: sky.refusal || fortuneRecord.status,
    dashboard: sky.texts && isTold(sky.key) ? dashboardDigest(sky.texts, Date.now()) : UNREAD_SKY,
  };
}

/** Without a day every text is empty. */
function fortuneDigest(day: ToldDay | null): Omit<DailyDigest, "status" | "dashboard"> {
  const texts =
    day?.texts ?? (Object.fromEntries(Object.keys(FORTUNE_IDS).map((field) => [field, ""])) as ToldDay["texts"]);
  const { directionWhy, timeWhy, numberWhy, figureWhy, ...shown } = texts;
  const colors = day?.colors ?? [];
  return {
    ...shown,
    overall: day?.overall ?? 0,
    metrics: (day?.scores ?? []).map(({ label, score, key }) => ({ label, score, key: key.toUpperCase() })),
    colors: [...colors],
    calendar: {
      gregorian: texts.date,
      lunar: texts.lunar,
      weekdayMoon: texts.weekdayMoon,
      directionWhy,
      timeWhy,
      numberWhy,
      figureWhy,
      originalReading: day?.original.join("") ?? "",
      figureHTML: day ? figureMarkup(day.pattern).text : "",
      colorSwatches: colors.map((label) => ({ label, color: colorOf(label) })),
    },
  };
}
