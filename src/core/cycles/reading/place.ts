/** What would change if somebody lived elsewhere. */
import { ANGLE_MEANINGS, PLANET_RESULTS } from "../../../../content/astro-map/lines.ts";
import { MAP_THEME_BY_PLANET, MAP_THEMES } from "../../../../content/astro-map/themes.ts";
import { HOUSE_GUIDANCE } from "../../../../content/cycles/houses.ts";
import { toRadians } from "../../angles.ts";
import { clamp } from "../../clamp.ts";
import { haversineKm } from "../../places/between.ts";
import { firstDo } from "../format.ts";
import { coreRelocation, type RelocationResult } from "../relocation.ts";
import { type CyclesAsked, type Entry, placeName, pointText, signed, type Texts } from "./asked.ts";

/** A shift of the chart as the filled share of a bar, in per cent. */
export interface ShiftBar {
  label: string;
  /**
   * From 0 to 100.
   */
  share: number;
  /**
   * The text beside the bar; it keeps the sign or the name that the share can't show.
   */
  value: string;
}

/** Where the other place lies from the birth place, on a field of 600 × 160. */
export interface PlaceDiagram {
  /**
   * Kept between 70 and 530, so that the mark stays inside the field.
   */
  x: number;
  /**
   * Grows downwards and is kept between 36 and 130.
   */
  y: number;
  caption: string;
}

export interface PlaceReading {
  texts: Texts;
  shifts: (Entry & { evidence?: string })[];
  bars: ShiftBar[];
  /**
   * Null where the relocation gave no result.
   */
  diagram: PlaceDiagram | null;
}

const MOST_SHIFTS = 3;
/** The shift that fills a bar. */
const FULL_SHIFT = 45;

/**
 * Compares the birth chart with the same birth recast for the target. The planet line closest to
 * an angle sets the theme, the ascendant and midheaven give the shifts, and the house changes give
 * the turns of life.
 */
export function readPlace({ record, target, castChart }: CyclesAsked): PlaceReading {
  const { chart: natal } = record;
  const relocation = coreRelocation(record, target, castChart);
  const name = placeName(target);
  // True with or without a result, so both outcomes spread these texts.
  const always = {
    cyclePlaceName: name,
    cyclePlaceNote: "地点变化只重算上升、天顶和宫位；出生行星没有因为搬家而移动。",
    cyclePlaceFixed: `出生太阳 ${pointText(natal.sun)}，月亮 ${pointText(natal.moon)}，七曜黄经与出生 UTC 保持不变。`,
  };
  // Covers a relocation that failed and one without a nearest line. The same text keys are filled
  // in either case, so no element keeps an old text from another place.
  if (!relocation?.best) {
    const texts = {
      ...always,
      cyclePlaceResult: "地点数据不足，暂时不能给结论",
      cyclePlaceSummary: "请选择坐标完整的目标地点。",
      cyclePlaceReality: "现实条件仍要单独核对。",
      cyclePlaceDirection: "—",
      cyclePlaceShift: "—",
      cyclePlaceBestLine: "—",
      cyclePlaceScore: "待计算",
      cyclePlaceChanging: "等待目标地点计算。",
    };
    return { texts, shifts: [], bars: [], diagram: null };
  }
  const { best, direction, bearing, ascShift, mcShift, chart } = relocation;
  // Goes from the planet of the nearest line to its theme; every planet that can be best needs an
  // entry in both tables.
  const theme = MAP_THEMES[MAP_THEME_BY_PLANET[best.key]];
  const from = [natal.ascendant, natal.midheaven].map(pointText);
  const to = [chart.ascendant, chart.midheaven].map(pointText);
  // The last bar is turned round: a nearer line fills more of it. A distance of 5° gives 45 - 5 =
  // 40, or about 89 per cent. The two shifts lose their sign for the bar but keep it in the text.
  return {
    texts: {
      ...always,
      cyclePlaceResult: `${name}，更容易把注意力放在${ANGLE_MEANINGS[best.angle]}上`,
      cyclePlaceSummary: `${theme.label}：${theme.description}。${PLANET_RESULTS[best.key]}。`,
      cyclePlaceReality: `真正决定是否适合长期生活的，仍是${theme.reality}。`,
      cyclePlaceDirection: `${direction} · 初始方位 ${Math.round(bearing)}°`,
      cyclePlaceShift: `上升 ${signed(ascShift, 2)}° · 中天 ${signed(mcShift, 2)}°`,
      cyclePlaceBestLine: `${best.label} · ${best.angle} 角点 · ${best.distance.toFixed(2)}°`,
      cyclePlaceScore: theme.label,
      cyclePlaceChanging: `上升从 ${from[0]} 变为 ${to[0]}；天顶从 ${from[1]} 变为 ${to[1]}。`,
    },
    shifts: houseShifts(relocation),
    bars: [
      shiftBar("上升变化", Math.abs(ascShift), `${signed(ascShift, 1)}°`),
      shiftBar("天顶变化", Math.abs(mcShift), `${signed(mcShift, 1)}°`),
      shiftBar("最近角线", FULL_SHIFT - best.distance, `${best.label} ${best.angle}`),
    ],
    diagram: diagram(relocation, haversineKm(natal.location, target)),
  };
}

/**
 * A shift of 30° fills about 67 per cent. Anything over 45° stays at 100, and a line further off
 * than 45°, which arrives here as a negative number, gives an empty bar.
 */
function shiftBar(label: string, degrees: number, value: string): ShiftBar {
  return { label, share: clamp((degrees / FULL_SHIFT) * 100, 0, 100), value };
}

/** The planets nearest to an angle speak first. */
function houseShifts({ houseChanges, planets }: RelocationResult): PlaceReading["shifts"] {
  // Takes its order from the planets and only looks up the changes by key, so sorting the changes
  // would have no effect. Planets that stay in their house, or lack a house on either side, drop
  // out before the cut to three.
  const changed = planets
    .map(({ key }) => houseChanges.find((change) => change.key === key))
    .flatMap((change) => (change?.changed && change.fromHouse && change.toHouse ? [change] : []))
    .slice(0, MOST_SHIFTS);
  // An empty list would leave the section blank, so one entry says that no planet changed house.
  if (!changed.length) {
    const body = "这个地点仍会改变上升、天顶和角线距离，但七曜暂时留在原来的生活领域。";
    return [{ title: "生活重心没有发生整宫切换", body }];
  }
  // The filter above has made sure of both houses, which is why toHouse can be used as an index.
  return changed.map(({ key, label, fromHouse, toHouse }) => {
    const { title, summary, action } = HOUSE_GUIDANCE[toHouse! - 1];
    return {
      label: `${label}带来的生活转向`,
      title,
      body: `在这里，${PLANET_RESULTS[key]}。更具体地说，${summary}你可以${firstDo(action)}。`,
      evidence: `${label}从第 ${fromHouse} 宫转到第 ${toHouse} 宫；这是地点重算后的整宫索引，不是行星真的移动。`,
    };
  });
}

/** North is up; the way grows with the root of the distance and is seen at a slant. */
function diagram({ bearing, direction }: RelocationResult, distanceKm: number): PlaceDiagram {
  // At 2500 km the root is 50 and the length 45 + 110 = 155. From 5625 km on it stays at 210; the
  // 45 keeps even a near place apart from the centre.
  const length = Math.min(210, 45 + 2.2 * Math.sqrt(distanceKm));
  // The birth place is at 300, 80. With length 155, due east gives x 455 and y 80; due north gives
  // y 80 - 65.1 = 14.9, which is raised to 36. The cosine is subtracted because y grows downwards.
  return {
    x: clamp(300 + Math.sin(toRadians(bearing)) * length, 70, 530),
    y: clamp(80 - Math.cos(toRadians(bearing)) * length * 0.42, 36, 130),
    caption: `${direction} · ${Math.round(bearing)}° · ${Math.round(distanceKm)} km`,
  };
}
