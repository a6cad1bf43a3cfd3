/** Which planets hold a chart's guardian thread, and how strongly each of them stands. */
import { DIGNITIES, type Dignities, TRADITIONAL_SIGN_RULERS } from "../../../content/chart/dignities.ts";
import { ZODIAC } from "../../../content/chart/zodiac.ts";
import type { ThreadRoute } from "../../../content/guardian/routes.ts";
import type { BodyKey, ChartPoint } from "../../contract/chart.ts";
import { circularDistance, mod, normalize360 } from "../angles.ts";
import { clamp } from "../clamp.ts";

/** A point as charts give it; planets carry their speed. */
export type ThreadPoint = Pick<ChartPoint, "longitude"> & Partial<ChartPoint> & { speed?: number };
/**
 * Any key may be missing, so a lookup can yield undefined. Besides planets, the map carries
 * computed places such as earth, southNode, northNode and chiron.
 */
export type ThreadPoints = Partial<Record<string, ThreadPoint>>;

export interface AnchorOrigin {
  key: BodyKey;
  origin: string;
}

/**
 * The components are kept as reckoned, before any limit is applied, so their sum can lie outside
 * the range that score is held to.
 */
export interface GuardianAnchor extends AnchorOrigin {
  point: ThreadPoint;
  signIndex: number;
  house: number;
  components: { base: number; dignity: number; house: number; angles: number; aspects: number; motion: number };
  reasons: string[];
  score: number;
}

/**
 * Neighbouring angles lie at least 30° apart and the orbs in use are 5° and 6°, so no separation
 * can fit two aspects and the order of the rows doesn't matter.
 */
const ASPECTS = [
  { name: "合相", angle: 0, points: 4 },
  { name: "六分相", angle: 60, points: 4 },
  { name: "四分相", angle: 90, points: -3 },
  { name: "三分相", angle: 120, points: 5 },
  { name: "对冲", angle: 180, points: -3 },
];

/**
 * Each key is looked up in a planet's dignities, and every match counts: a sign listed as both
 * domicile and exaltation would bring 14 + 10 = 24.
 */
const DIGNITY_POINTS: readonly [keyof Dignities, number, string][] = [
  ["domicile", 14, "入庙"],
  ["exalted", 10, "擢升"],
  ["detriment", -10, "失势"],
  ["fall", -8, "落陷"],
];

export function signIndexOf(point: ThreadPoint): number {
  const { signIndex } = point;
  // A whole signIndex wins over the longitude and is wrapped into 0–11, so 13 becomes 1. Without
  // one the longitude decides: 95° / 30 gives sign 3.
  return Number.isInteger(signIndex) ? mod(signIndex!, 12) : Math.floor(normalize360(point.longitude) / 30);
}

/** The anchors a route names, with what could not be reckoned. */
export function resolveGuardianAnchors(
  route: ThreadRoute,
  points: ThreadPoints,
): { anchors: AnchorOrigin[]; limitations: string[] } {
  // A direct route names its planets itself, so no point is read here; whether they have positions
  // is checked later by calculateGuardianResonance. The other modes must first find the ruler of
  // the sign in which a point stands.
  if (route.mode === "direct") {
    return { anchors: route.anchors.map((key) => ({ key, origin: "上升星座对应线索" })), limitations: [] };
  }
  const anchors: AnchorOrigin[] = [];
  const addRulerOf = (point: ThreadPoint | undefined, place: string) => {
    // A missing point adds no anchor and raises nothing. If that leaves the list empty,
    // calculateGuardianResonance refuses the chart.
    if (!point) return;
    const sign = signIndexOf(point);
    mergeAnchor(anchors, { key: TRADITIONAL_SIGN_RULERS[sign], origin: `${place}位于${ZODIAC[sign]}` });
  };
  const limitations: string[] = [];
  if (route.mode === "earth-ruler") addRulerOf(points.earth, "地球点");
  if (route.mode === "south-node-ruler") addRulerOf(points.southNode, "平均南交点");
  if (route.mode === "chiron-north-node") {
    // Chiron's absence is recorded but doesn't end the route: the north node can still supply an
    // anchor, and the result is then marked as limited.
    if (!points.chiron) limitations.push("当前本地天文引擎不含凯龙星历表，凯龙星守护星不计入分数");
    addRulerOf(points.chiron, "凯龙星");
    addRulerOf(points.northNode, "平均北交点");
  }
  return { anchors, limitations };
}

/** A planet named twice stays one anchor that tells both reasons. */
function mergeAnchor(anchors: AnchorOrigin[], added: AnchorOrigin): void {
  // The known anchor is changed in place. That is harmless to shared data because addRulerOf
  // builds a new object for each call.
  const known = anchors.find(({ key }) => key === added.key);
  if (known) known.origin += `、${added.origin}`;
  else anchors.push(added);
}

export function scoreGuardianAnchor(
  { key, origin }: AnchorOrigin,
  point: ThreadPoint,
  ascendant: ThreadPoint,
  midheaven: ThreadPoint | undefined,
  planets: ThreadPoints,
): GuardianAnchor {
  const signIndex = signIndexOf(point);
  // Whole-sign houses: the ascendant's entire sign is house 1. With the ascendant in sign 10 and
  // the planet in sign 1, 1 - 10 = -9 wraps to 3, which makes house 4.
  const house = mod(signIndex - signIndexOf(ascendant), 12) + 1;
  const components = { base: 52, dignity: 0, house: housePoints(house), angles: 0, aspects: 0, motion: 0 };
  const reasons: string[] = [];

  // The cast admits that a body may have no entry in the table. Such a body keeps 0 dignity points
  // and gets a reason of its own below.
  const dignities = (DIGNITIES as Partial<Record<BodyKey, Dignities>>)[key];
  for (const [dignity, points, label] of dignities ? DIGNITY_POINTS : []) {
    if (!dignities?.[dignity].includes(signIndex)) continue;
    components.dignity += points;
    reasons.push(`传统尊贵：${label}`);
  }
  if (!dignities) reasons.push("现代行星：不套用古典尊贵");
  else if (!components.dignity) reasons.push("传统尊贵：本位");

  reasons.push(`全星座宫位：第${house}宫`);

  for (const [label, angle] of [["上升", ascendant] as const, ["天顶", midheaven] as const]) {
    const aspect = guardianAspect(point, angle, 5);
    // Only a conjunction counts here. A missing midheaven or an orb above 5° gives null, whose
    // angle reads as undefined and is skipped by the same test.
    if (aspect?.angle !== 0) continue;
    components.angles += 6;
    reasons.push(`靠近${label} ${aspect.orb.toFixed(1)}°`);
  }

  for (const [luminary, label] of [["sun", "太阳"] as const, ["moon", "月亮"] as const]) {
    // The Sun or Moon isn't measured against itself, since that would always be an exact
    // conjunction worth 4 points.
    const aspect = luminary === key ? null : guardianAspect(point, planets[luminary]);
    if (!aspect) continue;
    components.aspects += aspect.points;
    reasons.push(`${aspect.name}${label} ${aspect.orb.toFixed(1)}°`);
  }

  // A planet without a finite speed gets neither points nor a reason. A speed of exactly 0 counts
  // as direct.
  if (key !== "sun" && key !== "moon" && Number.isFinite(point.speed)) {
    const retrograde = point.speed! < 0;
    components.motion = retrograde ? -2 : 2;
    reasons.push(retrograde ? "视运动：逆行" : "视运动：顺行");
  }

  const total = Object.values(components).reduce((sum, part) => sum + part, 0);
  // Parts of 52 + 14 + 9 + 6 + 5 + 2 give 88, which stands. A sum of 97 would be cut to 95, and
  // nothing falls below 18.
  return { key, origin, point, signIndex, house, components, reasons, score: clamp(Math.round(total), 18, 95) };
}

/** Angular houses 1, 4, 7, 10 weigh most, the houses that follow them less, the others nothing. */
function housePoints(house: number): number {
  // The remainder repeats every three houses: house 10 gives 9 % 3 = 0 and 9 points, house 8 gives
  // 1 and 4 points, house 12 gives 2 and none.
  return [9, 4, 0][(house - 1) % 3];
}

function guardianAspect(first: ThreadPoint | undefined, second: ThreadPoint | undefined, orbLimit = 6) {
  // Optional points can be passed straight in: a missing or non-finite longitude means no aspect,
  // not an error.
  if (!Number.isFinite(first?.longitude) || !Number.isFinite(second?.longitude)) return null;
  const separation = circularDistance(first!.longitude, second!.longitude);
  // A separation of 117.5° is nearest to 120°, with an orb of 2.5°, and so counts as a trine worth
  // 5 points.
  const nearest = ASPECTS.map((aspect) => ({ ...aspect, orb: Math.abs(separation - aspect.angle) })).reduce(
    (best, aspect) => (aspect.orb < best.orb ? aspect : best),
  );
  return nearest.orb <= orbLimit ? nearest : null;
}
