/** What carries a tarot reading, and the check that it holds. */
import type { TopicContent } from "../../../content/tarot/topics.ts";
import type { ReadingPlan } from "../../contract/readings.ts";
import type { CardKind } from "../../contract/tarot.ts";
import { scoreReadingPlan } from "../readings/quality.ts";
import { shortMove } from "./action.ts";
import type { PlacedCard } from "./placed.ts";

/** Each kind of card against the one it is most easily taken for. */
const CONTRASTS: Readonly<Record<CardKind, string>> = {
  wands: "权杖负责启动和争取，不等于宝剑的判断与切分",
  cups: "圣杯负责感受交换和回应，不等于星币的资源兑现",
  swords: "宝剑负责判断、规则和切分，不等于权杖的直接推进",
  coins: "星币负责资源、成本和持续性，不等于圣杯的情绪确认",
  major: "大阿卡纳负责结构性选择，不等于小阿卡纳的日常执行细节",
};

/**
 * Needs at least one card, and driver and risk taken from the same placed cards. The wording is
 * filled in from positions, labels and themes, so equal input gives an equal plan.
 */
export function readingPlan(
  cards: readonly PlacedCard[],
  { label, metric, first }: TopicContent,
  driver: PlacedCard,
  risk: PlacedCard,
): ReadingPlan {
  // With a single card both names stand for that card, and it fills the first and the last role
  // alike.
  const [subject, last] = [cards[0]!, cards.at(-1)!];
  const [leading, limiting] = [driver.card.name, risk.card.name];
  // One card can hold both roles. If all cards are upright and the topic wants swords first, the
  // first sword is chosen as driver and again as risk. The conflict fields must then not set a
  // card against itself.
  const alone = driver === risk;
  // A major card has no suit, so its null is turned into the key “major” before CONTRASTS is read.
  // Moves go through shortMove, which keeps them to 24 code points, closing full stop included.
  return {
    direct_answer: `${driver.position}的${driver.label}是本题主轴，${risk.position}的${risk.label}负责限制或校验它。`,
    dominant_mechanism: `${driver.label}以“${driver.theme}”推动${label}，并由${risk.label}检查能否落地。`,
    subject_position: `${subject.position}由${subject.label}承担。`,
    other_position: `${last.position}由${last.label}承担。`,
    environment_role: `现实核对只看${metric}，不从牌面补写人物动机或未发生事件。`,
    asymmetry: `${driver.position}推动，${risk.position}设限；两张牌的职责不能互换。`,
    specific_manifestations: [metric, first, shortMove(driver)],
    hidden_cause: `${subject.position}的${subject.label}提供当前条件。`,
    trigger_event: `${risk.position}对应的现实条件出现“${shortMove(risk)}”时，发展路径才会改变。`,
    conflicting_evidence: alone ? [] : [`${leading}负责推进；${limiting}负责校验或阻断。`],
    conflict_resolution: alone
      ? "同一张牌同时承担推进与校验，必须以现实记录确认是否过量。"
      : `先让${leading}形成可观察行动，再用${limiting}对应的条件验收。`,
    development_sequence: cards.map(({ position, theme }) => `${position}→${theme}`),
    final_direction: `${last.label}只描述当前条件延续时的收束方向，以现实记录复核。`,
    why_this_symbol: `${leading}被选为主导，是因为它既符合${label}的优先职责，也在当前牌位中承担推动作用。`,
    why_not_nearest_symbol:
      `${CONTRASTS[driver.card.suit ?? "major"]}；` + `本次还必须保留${driver.position}与${risk.position}的牌位差异。`,
    evidence_trace: cards.map((card) => `${card.position}：${card.label}＝${card.theme}`),
  };
}

/**
 * Accepts a partial plan, so one with fields left out can be scored too.
 */
export const scoreTarotPlan = (plan: Partial<ReadingPlan>) =>
  scoreReadingPlan(plan, "当前牌面证据不足以形成有代表性的解读，请重新抽牌。");
