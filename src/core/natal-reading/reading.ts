/** A birth chart read for one topic: the planets that answer it, how they work together, and what the sky adds now. */
import { TOPICS } from "../../../content/natal-reading/topics.ts";
import type { ProfileRecord } from "../../contract/chart.ts";
import type {
  AstrologyReading,
  AstrologyTopic,
  NatalAspect,
  NatalPlan,
  TransitEvent,
} from "../../contract/natal-reading.ts";
import type { ReadingQuality } from "../../contract/readings.ts";
import { readingQuality } from "../readings/quality.ts";
import { natalAspects, readTransit, type Transit } from "./aspects.ts";
import { currentParagraph, futureParagraph, natalParagraph } from "./paragraphs.ts";
import { byRelevance, chartGap, type NatalPlacement, placementsOf, pointLabel } from "./placements.ts";

const MOST_ASPECTS = 2;

/** The key of the topic that is read for a wish: its own, or the general one. */
const topicKey = (wished: string | undefined): string => (wished && Object.hasOwn(TOPICS, wished) ? wished : "general");

/**
 * Runs from the chart check through placements, aspects and transits to the paragraphs, the plan
 * and its quality. An incomplete chart ends in an error whose message is the text from chartGap;
 * an unknown topic is read as the general one.
 */
export function buildReading(
  { chart }: Pick<ProfileRecord, "chart">,
  topicId: string | undefined,
  events: readonly TransitEvent[],
  now: Date | number,
): AstrologyReading {
  const gap = chartGap(chart);
  // Nothing may move above this check: the steps below read each planet, the ascendant and the
  // time zone without testing them again.
  if (gap) throw new Error(gap);
  const topic = TOPICS[topicKey(topicId)];
  const placements = placementsOf(chart);
  // The paragraphs use the first one or two of these three, while the evidence lists them all. The
  // full placements keep their own order for the reading's list.
  const leading = byRelevance(placements, topic).slice(0, 3);
  // The pairs arrive closest first, and one planet of the topic is enough to keep a pair. Cutting
  // comes after filtering, or closer pairs foreign to the topic could use up both places.
  const aspects = natalAspects(chart)
    .filter(({ first, second }) => topic.planets.includes(first) || topic.planets.includes(second))
    .slice(0, MOST_ASPECTS);
  const transitOf = (event: TransitEvent | undefined) => readTransit(event, chart.location.timeZone);
  // The first match wins, so the order of the events given by the caller decides which active
  // transit is told.
  const active = transitOf(events.find((event) => event.active));
  // Number() turns dates into milliseconds, so now may be a Date or a number. An inactive event
  // whose exact moment has passed is skipped.
  const coming = transitOf(events.find((event) => !event.active && Number(event.exact) > Number(now)));

  const plan = natalPlan(topic, placements, leading, aspects, active, coming);
  return {
    topic,
    methodology: "热带黄道 · 全星座宫 · 本命盘与行运分读 · 主相位按本站固定容许度",
    placements: placements.map(
      ({ label, point, house, houseInfo: [name] }) => `${label}：${pointLabel(point)} · 第${house}宫（${name}）`,
    ),
    natal: natalParagraph(leading, aspects[0]),
    current: currentParagraph(active, topic, leading[0]),
    future: futureParagraph(coming, topic),
    plan,
    quality: quality(plan),
  };
}

function natalPlan(
  topic: AstrologyTopic,
  placements: readonly NatalPlacement[],
  leading: readonly NatalPlacement[],
  aspects: readonly NatalAspect[],
  active: Transit | null,
  coming: Transit | null,
): NatalPlan {
  const [dominant] = leading;
  const inHouse = topic.houses.includes(dominant.house) ? "和重点宫位" : "";
  // Missing transits drop out and the active one stands first, so it becomes the trigger_event; a
  // coming one does so only when nothing is active.
  const transits = [active, coming].flatMap((transit) => (transit ? [transit.text] : []));
  return {
    direct_answer: `这份${topic.label}解读的主轴不是单个太阳星座，而是${dominant.label}的落座、落宫与相位如何共同工作。`,
    dominant_mechanism: placementEvidence(dominant),
    specific_manifestations: leading.map(({ houseInfo: [, , sign] }) => sign),
    trigger_event: transits[0] ?? `现实中${topic.proof}出现可核验变化时再复盘`,
    development_sequence: development(active, coming),
    final_direction: "结果取决于现实条件与选择；星盘只标出更值得观察的机制。",
    why_this_symbol: `${dominant.label}同时符合本题行星职责${inHouse}。`,
    why_not_nearest_symbol:
      "落座回答“怎样表达”，落宫回答“发生在哪”，相位回答“动力怎样互动”；三者不互相替代，也不只靠太阳星座概括整个人。",
    evidence_trace: [
      ...leading.map(placementEvidence),
      ...aspects.map((aspect) => aspectEvidence(aspect, placements)),
      ...transits,
    ],
  };
}

/**
 * An active transit takes precedence over a coming one. Each branch returns three steps, the
 * number that quality() asks for under causal_coherence.
 */
function development(active: Transit | null, coming: Transit | null): string[] {
  if (active) return ["当前行运已经进入窗口", "精确点附近主题最清楚", "出相后核对实际后果"];
  if (coming) return ["当前先记录基线", "进入窗口后观察触发", "精确点后复盘是否真实发生"];
  return ["维持本命基线", "等待现实证据", "有新条件再重新计算"];
}

/**
 * The wording "第…宫" is also what quality() looks for in dominant_mechanism, so changing it here
 * would lower identity_specificity from 2 points to 1.
 */
function placementEvidence({ label, point, house, role, sign, houseInfo }: NatalPlacement): string {
  const [, field, observable] = houseInfo;
  return `${label}位于${pointLabel(point)}、第${house}宫：${role}会以“${sign[1]}”的方式表达，主要在${field}中反复出现；可观察点是${observable}。`;
}

function aspectEvidence(aspect: NatalAspect, placements: readonly NatalPlacement[]): string {
  // The search needs all placements, not just the leading three, because the partner of a topic
  // planet may rank lower. Both keys come from PLANET_KEYS, as the placements do, so each is
  // found.
  const [one, other] = [aspect.first, aspect.second].map((key) => placements.find((planet) => planet.key === key)!);
  return `${one.label}与${other.label}形成${aspect.name}（容许度 ${aspect.delta.toFixed(2)}°），会${aspect.verb}${one.role}和${other.role}；当${one.houseInfo[1]}与${other.houseInfo[1]}同时提出要求时，常按“${aspect.sequence}”发展。`;
}

/** A criterion that is not met still counts half, except the one that tells a symbol from its neighbour. */
function quality(plan: NatalPlan): ReadingQuality {
  // A met criterion gives 2 points and an unmet one gives 1, unless the caller passes another
  // value such as 0.
  const points = (met: unknown, otherwise = 1) => (met ? 2 : otherwise);
  const { specific_manifestations: signs, development_sequence: steps, evidence_trace: trace } = plan;
  return readingQuality(
    {
      identity_specificity: points(/第.*宫/.test(plan.dominant_mechanism)),
      nearest_neighbor_separation: points(plan.why_not_nearest_symbol, 0),
      question_relevance: points(signs.length >= 2),
      causal_coherence: points(steps.length >= 3),
      observable_detail: points(plan.trigger_event && signs.every(Boolean)),
      evidence_traceability: points(trace.length >= 3),
    },
    "本次证据不足以形成有代表性的解读，请重新计算星盘。",
  );
}
