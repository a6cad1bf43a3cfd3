/** The layers that come from the person's guardian thread and from the tree of life. */
import {
  ENOCH_QUARTERS,
  GUARDIAN_DIRECTION_BY_PLANET,
  KABBALAH_PLAIN,
  type MainDirection,
  type PlanetDirection,
} from "../../../content/astro-map/correspondences.ts";
import { PLANET_LABELS } from "../../../content/chart/planets.ts";
import { SEPHIROTH } from "../../../content/tree/sephiroth.ts";
import type { PlanetKey, ProfileRecord } from "../../contract/chart.ts";
import { calculateGuardianResonance, type GuardianResonance } from "../guardian/resonance.ts";

export interface GuardianDirection extends PlanetDirection {
  label: string;
  quarterName: string;
  sourceBoundary: string;
}

export interface KabbalahDetail {
  planet: string;
  sephirah: string;
  chinese: string;
  /** 太阳 → Tiphareth · 美 */
  path: string;
  sphere: string;
  archangel: string;
  plain: string;
  sourceBoundary: string;
}

/** Null where the chart's thread can't be followed. */
export function guardianResonanceOf({ chart }: ProfileRecord): GuardianResonance | null {
  try {
    return calculateGuardianResonance(chart);
  } catch {
    return null;
  }
}

/** The strongest planet of the thread; an outer planet on top gives none. */
export function guardianPlanetKey(record: ProfileRecord, resonance?: GuardianResonance | null): PlanetKey | null {
  const { anchors = [] } = resonance ?? guardianResonanceOf(record) ?? {};
  const [strongest] = [...anchors].sort((a, b) => b.score - a.score);
  return strongest && Object.hasOwn(PLANET_LABELS, strongest.key) ? (strongest.key as PlanetKey) : null;
}

export function guardianDirectionOf(key: PlanetKey | null): GuardianDirection | null {
  const entry = key && GUARDIAN_DIRECTION_BY_PLANET[key];
  if (!entry) return null;
  return {
    ...entry,
    label: `${entry.direction} · ${entry.quarter}`,
    quarterName: ENOCH_QUARTERS[entry.direction].name,
    sourceBoundary: "守护行星到方位是本站的象征映射；不把 Golden Dawn 四方或 Enochiana 材料说成固定行星方位。",
  };
}

export function kabbalahDetailOf(key: PlanetKey): KabbalahDetail | null {
  const sphere = SEPHIROTH.find(({ planetKey }) => planetKey === key);
  if (!sphere) return null;
  const planet = PLANET_LABELS[key];
  return {
    planet,
    sephirah: sphere.name,
    chinese: sphere.chinese,
    path: `${planet} → ${sphere.name} · ${sphere.chinese}`,
    sphere: sphere.sphere,
    archangel: sphere.archangel,
    plain: KABBALAH_PLAIN[key],
    sourceBoundary: "采用 Hermetic Qabalah / Golden Dawn 的现代行星—源质对应；不代表犹太卡巴拉唯一标准。",
  };
}

/** East and west go before north and south: 东北 counts as east. */
export function mainDirection(direction: string): MainDirection {
  return (["东", "南", "西"] as const).find((main) => direction.includes(main)) ?? "北";
}
