/** How scores and their risk are named. */
import type { RiskLevel, ScoreLevel } from "../../src/contract/gematria.ts";

/**
 * Only lower bounds are kept, rising from 0, so a band ends where the next min begins: 64 falls in
 * middle, 65 in upper-middle. A negative score would reach no entry.
 */
export const SCORE_LEVELS: readonly ScoreLevel[] = [
  { key: "low", label: "低", min: 0 },
  { key: "lower-middle", label: "中下", min: 35 },
  { key: "middle", label: "中", min: 50 },
  { key: "upper-middle", label: "中上", min: 65 },
  { key: "high", label: "高", min: 78 },
  { key: "excellent", label: "极好", min: 90 },
];

/**
 * Ordered from mild to severe, with no thresholds here. The keys low and high also occur in
 * SCORE_LEVELS, where high is the favourable end.
 */
export const RISK_LEVELS: readonly RiskLevel[] = [
  {
    key: "low",
    label: "低风险",
    summary: "这次没有看到明显的失衡，照平常的步子走就好。",
    treatment: "不用另加功课。给稍微吃力的那一部分留一点时间，就够了。",
    engraving: "已有的符号保持清楚、完整即可，不必因为一次结果再添刻新的。",
  },
  {
    key: "medium",
    label: "中等风险",
    summary: "有几处暂时落在后面。先理清哪里不顺手，再考虑复杂的安排。",
    treatment: "手上的事减掉一两件，从最需要照顾的地方每天做一小步，过些天再回来看。",
    engraving: "检查现有符号的线条、比例和用途，先别把新的叠上去。",
  },
  {
    key: "high",
    label: "高风险",
    summary: "现在适合慢下来，先不添复杂的仪式。分数说的只是名字里的数字，不评判你的能力，也不衡量你的价值。",
    treatment: "把排得太满的计划放一放，好好休息。缓过来后，再想想自己要什么、怕什么、眼下能做什么。",
    engraving: "复杂的刻制暂时不做。先确认手边的符号清不清楚、完不完整、原本是做什么用的。",
  },
];
