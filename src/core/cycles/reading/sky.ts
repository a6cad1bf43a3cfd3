/** The day's sky in seven lines, from the dashboard's last calculation. */
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import type { SkySnapshot } from "../../../contract/sky.ts";
import { formatDateTime } from "../format.ts";

/**
 * Absent data still fills its row: a missing planetary hour, an empty planet list or a missing
 * lunar mansion becomes a fallback sentence, so callers get the same seven terms in the same order
 * every day.
 */
export function skyFacts(sky: SkySnapshot): [term: string, value: string][] {
  const { moon, sun, planetaryHour, planetStates, publicAspects, personalAspects, lunarMansion } = sky;
  // A null time is passed on as null, because `new Date(null)` would be the first moment of 1970.
  const at = (iso: string | null) => formatDateTime(iso ? new Date(iso) : null, sky.location.timeZone ?? undefined);
  // Direct motion goes unmarked; another motion follows the sign in brackets.
  const planets = planetStates.map(
    ({ planet, sign, motion }) => `${PLANET_LABELS[planet]}·${sign}${motion === "顺行" ? "" : `（${motion}）`}`,
  );
  return [
    ["月相与月亮", [moon.phase, moon.sign, `亮面 ${moon.illuminationPercent}%`].join(" · ")],
    ["日出与日落", `${at(sun.rise)} · ${at(sun.set)}`],
    ["月出与月落", `${at(moon.rise)} · ${at(moon.set)}`],
    [
      "当前行星时",
      planetaryHour
        ? `${planetaryHour.ruler}时，下一段${planetaryHour.nextRuler || "待定"}`
        : "当前地点缺少完整升落边界",
    ],
    ["当前七曜", planets.join("；") || "暂时没有七曜位置"],
    ["近期触发", `公共天象 ${publicAspects.length} 条 · 个人触发 ${personalAspects.length} 条`],
    ["今日月宿", lunarMansion ? `第 ${lunarMansion.number} 宿 · ${lunarMansion.name}` : "暂时没有可用数据"],
  ];
}
