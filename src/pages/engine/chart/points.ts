/** The five points as cards, and the figures with which the chart can be checked against other software. */
import { PLANET_KEYS, PLANET_LABELS, POINT_LABELS } from "../../../../content/chart/planets.ts";
import { ASSET_VERSION } from "../../../contract/builds.ts";
import type { ChartRecord, GuardianPointKey, ProfileRecord } from "../../../contract/chart.ts";
import { ASTRONOMY_NAME } from "../../../core/astronomy.ts";
import { formatPoint } from "../../../core/chart/points.ts";
import { byId, find } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";
import { resolveLocation } from "../frame/places/locations.ts";
import { markedPoints, POINT_COLORS } from "./marks.ts";

/**
 * Cards and audit figures share this shape, which lets one function build both.
 */
type Row = [label: string, value: string, note: string];

/** The profile answers for the place where the chart doesn't name it. */
export function renderPoints(chart: ChartRecord, record: ProfileRecord): void {
  // Both containers have their children replaced as a whole, so drawing another person leaves no
  // old cards behind.
  const notes = pointNotes(chart);
  byId("pointGrid").replaceChildren(
    ...markedPoints(chart).map(([key, point]) => {
      const card = labelled("article", "", [POINT_LABELS[key], formatPoint(point), notes[key]]);
      // The colour goes in as a custom property, leaving it to the stylesheet where to use it; the
      // wheel takes its marker colour from the same table, so card and marker match.
      card.style.setProperty("--mark", POINT_COLORS[key]);
      return card;
    }),
  );
  // A page without the audit grid skips this step, and the cards above are still drawn.
  find("chartAuditGrid")?.replaceChildren(
    ...auditRows(chart, record).map((row) => labelled("div", "chart__figure", row)),
  );
}

/**
 * The three children come in the order label, value, note, each in its own kind of tag, so styles
 * can tell them apart without class names.
 */
function labelled(tagName: "article" | "div", className: string, [label, value, note]: Row): HTMLElement {
  const element = createTextElement(tagName, className, "");
  element.append(
    createTextElement("span", "", label),
    createTextElement("strong", "", value),
    createTextElement("small", "", note),
  );
  return element;
}

/**
 * The return type asks for a note on each point key, so a new point without a note fails the type
 * check. The note on fortune names the formula by day or night, while the one on the lunation
 * tells a full moon from a new one.
 */
function pointNotes({ dayNight, prenatalLunation }: ChartRecord): Record<GuardianPointKey, string> {
  return {
    ascendant: "东方地平线",
    sun: "核心意志",
    moon: "情绪本能",
    fortune: dayNight === "day" ? "日盘公式" : "夜盘公式",
    prenatal: prenatalLunation.type === "full" ? "出生前满月" : "出生前新月",
  };
}

function auditRows(chart: ChartRecord, { user }: ProfileRecord): Row[] {
  // The place stored with the chart wins, since the city of the profile is just the fallback. Both
  // may be missing, so the rows below put a dash for the coordinates and the zone.
  const place = chart.location ?? resolveLocation(user.cityId);
  // Sidereal time is held in degrees and printed both ways; 360° make 24 hours, so dividing by 15
  // turns 187.5° into 12.5 h.
  const { planets, localSiderealDegrees } = chart;
  // Sign position and raw longitude stand side by side; three decimals allow a close comparison
  // with other software.
  const planetLine = (key: (typeof PLANET_KEYS)[number]) =>
    `${PLANET_LABELS[key]} ${formatPoint(planets[key])} / ${planets[key].longitude.toFixed(3)}°`;
  return [
    [
      "出生地点",
      place?.label || user.cityLabel || "—",
      place ? `${place.latitude.toFixed(4)}°, ${place.longitude.toFixed(4)}°` : "—",
    ],
    [
      "出生时区",
      `${place?.timeZone || "—"} · ${offsetText(place?.timezoneOffsetMinutes)}`,
      `出生时刻换算为 ${chart.utc}`,
    ],
    [
      "太阳 / 月亮 / 上升",
      [planets.sun, planets.moon, chart.ascendant].map(formatPoint).join(" · "),
      `${ASTRONOMY_NAME} 黄经 + 出生地地平坐标`,
    ],
    ["本命七曜", PLANET_KEYS.map(planetLine).join("；"), `${ASTRONOMY_NAME} 地心视黄经；星座由每 30° 热带黄道确定`],
    ["中天", formatPoint(chart.midheaven), "当地子午线与黄道交点"],
    ["平均北交点", formatPoint(chart.guardianPoints?.northNode), "平均交点模型"],
    ["儒略日", chart.julianDay.toFixed(5), "UTC 时刻换算"],
    ["当地恒星时", `${(localSiderealDegrees / 15).toFixed(4)} h`, `${localSiderealDegrees.toFixed(3)}°`],
    ["平均黄赤交角", `${chart.obliquity.toFixed(6)}°`, "日期对应值"],
    ["黄道 / 宫位", "热带黄道 · 全星座宫", "每宫固定 30°"],
    ["相位容许度", "主相位 8°", "个别结构使用 7°并在结果中标出"],
    ["算法版本", ASSET_VERSION, `${ASTRONOMY_NAME} + 本地确定性规则`],
  ];
}

/** 480 gives UTC+08:00; a missing offset counts as none. */
function offsetText(offsetMinutes = 0): string {
  const twoDigits = (value: number) => String(value).padStart(2, "0");
  // The sign is taken off before the division and written separately. For -210 the size is 210,
  // giving 3 hours and 30 minutes and so UTC-03:30; flooring -3.5 directly would give -4.
  const size = Math.trunc(Math.abs(offsetMinutes));
  return `UTC${offsetMinutes < 0 ? "-" : "+"}${twoDigits(Math.floor(size / 60))}:${twoDigits(size % 60)}`;
}
