/** The guardian thread of a chart: its anchors, their strength, and small things to try. */
import { ZODIAC } from "../../../content/chart/zodiac.ts";
import { GUARDIAN_PLANET_PROFILES } from "../../../content/guardian/planets.ts";
import { GUARDIAN_THREAD_ROUTES } from "../../../content/guardian/routes.ts";
import {
  type GuardianAnchor,
  resolveGuardianAnchors,
  scoreGuardianAnchor,
  signIndexOf,
  type ThreadPoint,
  type ThreadPoints,
} from "./anchors.ts";

/**
 * Only the ascendant is required here, but the planets that the route leads to must have positions
 * too, or the calculation throws.
 */
export interface GuardianResonanceInput {
  ascendant: ThreadPoint;
  midheaven?: ThreadPoint;
  planets?: ThreadPoints;
  guardianPoints?: ThreadPoints;
}

export interface GuardianResonance {
  source: string;
  ascendantSignIndex: number;
  ascendantSign: string;
  threadLabel: string;
  strength: number;
  strengthLabel: string;
  coverage: "complete" | "limited";
  limitations: string[];
  anchors: GuardianAnchor[];
  frequency: string;
  frequencyNote: string;
  traits: string[];
  syncActions: string[];
  strengthenActions: string[];
  advice: string;
}

const SOURCE = "参照《Angel Astrology》（用户截图所述现代天使占星体系）";
const FREQUENCY_NOTE = "这里的“频率”是现代神秘学中的象征性共振类型，不是以 Hz 测得的物理频率。";
/**
 * Must stay sorted from high to low, because the first threshold reached wins: 70 misses 80 and
 * stops at 68. Anything under 42 falls to the default label.
 */
const STRENGTH_LABELS: readonly [from: number, label: string][] = [
  [80, "高亮稳定"],
  [68, "清晰可用"],
  [55, "温和稳定"],
  [42, "需要培养"],
];

/**
 * The ascendant's sign picks a route, the route yields anchors, and each anchor is scored
 * separately. The scores are then averaged for the strength, while the texts come from the
 * anchors' planet profiles.
 */
export function calculateGuardianResonance(input: GuardianResonanceInput): GuardianResonance {
  const { ascendant, midheaven, guardianPoints } = input;
  const planets = input.planets ?? {};
  if (!Number.isFinite(ascendant?.longitude)) throw new Error("缺少有效上升点");
  // On a shared key guardianPoints replace planets. This merged map serves to find anchors and
  // their positions; the Sun and Moon used for aspects still come from planets alone.
  const points: ThreadPoints = { ...planets, ...guardianPoints };
  const ascendantSignIndex = signIndexOf(ascendant);
  const route = GUARDIAN_THREAD_ROUTES[ascendantSignIndex];
  const resolved = resolveGuardianAnchors(route, points);
  // Also protects the average and the reduce below, which would divide by zero and throw on an
  // empty list.
  if (!resolved.anchors.length) throw new Error("守护线索缺少可复算的行星锚点");
  const anchors = resolved.anchors.map((anchor) => {
    const point = points[anchor.key];
    // One anchor without a position stops the whole reading, so the strength is never an average
    // over only some of the anchors.
    if (!point || !Number.isFinite(point.longitude)) throw new Error(`缺少${anchor.key}位置`);
    return scoreGuardianAnchor(anchor, point, ascendant, midheaven, planets);
  });
  // Anchors weigh equally: scores of 70 and 75 average 72.5, which rounds to 73.
  const strength = Math.round(anchors.reduce((sum, { score }) => sum + score, 0) / anchors.length);
  // The strict comparison leaves a tie with the anchor named first by the route. The winner
  // supplies the frequency only.
  const primary = anchors.reduce((best, anchor) => (anchor.score > best.score ? anchor : best));
  const profiles = anchors.map(({ key }) => GUARDIAN_PLANET_PROFILES[key]);
  const syncActions = uniqueActions(profiles.map(({ sync }) => sync));
  const strengthenActions = uniqueActions(profiles.map(({ strengthen }) => strengthen));
  return {
    source: SOURCE,
    ascendantSignIndex,
    ascendantSign: ZODIAC[ascendantSignIndex],
    threadLabel: route.label,
    strength,
    strengthLabel: STRENGTH_LABELS.find(([from]) => strength >= from)?.[1] ?? "低调蓄力",
    coverage: resolved.limitations.length ? "limited" : "complete",
    limitations: resolved.limitations,
    anchors,
    frequency: GUARDIAN_PLANET_PROFILES[primary.key].frequency,
    frequencyNote: FREQUENCY_NOTE,
    traits: profiles.map(({ label, trait }) => `${label}：${trait}`),
    syncActions,
    strengthenActions,
    advice: guardianFriendlyAdvice(strength, syncActions[0], strengthenActions[0]),
  };
}

/** Three actions, taken in turn from every anchor's list. */
function uniqueActions(lists: readonly (readonly string[])[]): string[] {
  // Goes by position first and list second, so with lists A and B the order is A0, B0, A1, B1, A2,
  // B2. Each anchor is thus heard before the first one is heard again.
  const inTurn = [0, 1, 2].flatMap((position) => lists.map((list) => list[position]));
  // Duplicates are dropped before the cut, so an action shared by two planets doesn't use up two
  // of the three places.
  return [...new Set(inTurn)].slice(0, 3);
}

function guardianFriendlyAdvice(strength: number, sync: string, strengthen: string): string {
  const opening =
    strength < 55
      ? "这次的象征评分比较低，不说明你缺少什么，也不能证明有谁离你远了。可以先放下追求特殊感觉的压力。"
      : "这次的象征线索比较清楚，但不用等一个神秘信号来证明它。看看这些建议能不能帮到你的日常就好。";
  return `${opening}可以先试试“${sync}”，有余力再做“${strengthen}”。不用一次加很多仪式；过些时候问问自己：有没有更清楚、更舒服，更知道自己愿意做什么？有帮助就留着，没有也不用勉强。`;
}
