/** What a geomantic reading rests on, figure by figure. */

import { HOUSE_LABELS } from "../../../content/geomancy/figures.ts";
import { TONE_LABELS } from "../../../content/geomancy/phrases.ts";
import type { CastFigure, QuestionDomain, ShieldChart } from "../../contract/geomancy.ts";
import type { ReadingPlan } from "../../contract/readings.ts";

/**
 * Turns a chart and an answer already chosen for it into the sentences of a reading plan.
 * readingPlan takes the subject from the caller, reads judge, reconciler and witnesses from the
 * chart, and gives each its own role in the text; no verdict is reached here. The answer fills
 * both the first field and the final direction, so the two cannot disagree. The house must be a
 * number, since it selects a label.
 */
interface Said {
  domain: QuestionDomain & { house: number };
  subject: CastFigure;
  answer: string;
  /** First steps for this kind of question. */
  guidance: string;
  check: string;
}

export function readingPlan(chart: ShieldChart, { domain, subject, answer, guidance, check }: Said): ReadingPlan {
  const { judge, reconciler } = chart;
  const [left, right] = chart.witnesses;
  // Houses count from 1, so house 7 finds its label at index 6.
  const { house } = domain;
  // Agreement is about tone, not figure: two different witnesses of the same tone agree, and
  // conflicting_evidence then stays empty.
  const agreed = left.tone === right.tone;
  const [leftTone, rightTone] = [TONE_LABELS[left.tone], TONE_LABELS[right.tone]];
  const [contrast, place] = nearestOther(subject, chart);
  return {
    direct_answer: answer,
    dominant_mechanism: `这件事由第${house}宫的${subject.zh}说明：${subject.meaning}；整体走向再按裁判${judge.zh}校正。`,
    subject_position: `第${house}宫的${subject.zh}只回答“${HOUSE_LABELS[house - 1]}”这一个主题。`,
    other_position: `左证人${left.zh}说的是前置条件，右证人${right.zh}说的是后来的环境。`,
    environment_role: `裁判${judge.zh}只收拢整体倾向，调停者${reconciler.zh}把结果带回提问的人自己管得到的地方。`,
    asymmetry: "主题宫、证人、裁判和调停者各有职责，吉凶语气相近也不能互相顶替。",
    specific_manifestations: [guidance, `现实核对重点：${domain.label}`, check],
    hidden_cause: agreed
      ? `左右证人同为“${leftTone}”，前置条件和后来的环境朝着同一个方向。`
      : `左证人“${leftTone}”，右证人“${rightTone}”，前置条件和后来的环境方向不一。`,
    trigger_event: "出现一件能记下来、查得到的新事实，或者收到外面的回应，就重新判断盘上的方向还成不成立。",
    conflicting_evidence: agreed ? [] : [`左证人${left.zh}和右证人${right.zh}对条件的支持程度不同。`],
    conflict_resolution: agreed
      ? "两位证人意见一致，最后怎样收束仍由裁判判断。"
      : "先核对左证人说的前置条件，再观察右证人说的后来环境，不把两边折中成一个结论。",
    development_sequence: [
      `现在：第${house}宫的${subject.zh}说明问题怎样运作。`,
      `触发：${left.zh}和${right.zh}所说的条件进入现实。`,
      `收束：裁判${judge.zh}和调停者${reconciler.zh}给出眼下的方向。`,
    ],
    final_direction: answer,
    why_this_symbol: `${subject.zh}出自这个问题的宫位，所以由它说明问题怎样运作；裁判由全盘推出，只判断整体。`,
    why_not_nearest_symbol: `${place}位置的${contrast.zh}（${TONE_LABELS[contrast.tone]}）不能替代${subject.zh}，因为只有后者站在问题所属的宫位。`,
    evidence_trace: [
      `问题领域→第${house}宫（${HOUSE_LABELS[house - 1]}）`,
      `主题宫位→${named(subject)}`,
      `裁判→${named(judge)}`,
      `左证人→${left.zh}；右证人→${right.zh}；调停者→${reconciler.zh}`,
    ],
  };
}

const named = ({ zh, name, meaning }: CastFigure) => `${zh}（${name}）：${meaning}`;

/** The figure that could be taken for the subject, and where it stands. */
function nearestOther(subject: CastFigure, { judge, witnesses: [left, right] }: ShieldChart): [CastFigure, string] {
  // Figures are compared by id. The judge is the contrast unless it equals the subject; then the
  // left witness is, and the right one only if the left equals the subject too.
  if (judge.id !== subject.id) return [judge, "裁判"];
  return left.id === subject.id ? [right, "右证人"] : [left, "左证人"];
}
