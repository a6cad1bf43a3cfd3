/** One question, read from one chart. */
import { DOMAIN_ACTIONS } from "../../../content/geomancy/advice.ts";
import { TIMING_WORDS } from "../../../content/geomancy/domains.ts";
import {
  CHECK_TIMING,
  DIRECT_ANSWERS,
  DISCLAIMER,
  EVIDENCE_LEAD,
  NO_VERDICT,
  PRACTICAL_CHECK,
  REFUSAL,
  REMINDER_END,
  REMINDER_LEAD,
  TIMING_NOTE,
  TONE_LABELS,
  TONE_OPENERS,
} from "../../../content/geomancy/phrases.ts";
import type {
  CastFigure,
  FigureTone,
  GeomancyContext,
  GeomancyInterpretation,
  ShieldChart,
} from "../../contract/geomancy.ts";
import type { ReadingPlan, ReadingQuality } from "../../contract/readings.ts";
import { freezeDeep } from "../freeze.ts";
import { scoreReadingPlan as score } from "../readings/quality.ts";
import { helpInstead } from "./help.ts";
import { readingPlan } from "./plan.ts";
import { ambiguity, classifyQuestion, urgentHelp } from "./question.ts";
import { validateShieldChart } from "./shield.ts";
import { oneLine, plainQuestion } from "./spelling.ts";

/**
 * Reads one question from a chart and returns the text with its figures, plan and quality score.
 * interpretChart checks the chart and classifies the question, then either stops with help or an
 * error or combines the tones of subject and judge into a verdict. That verdict and the advice for
 * the topic feed the plan, and the plan's evidence closes the text.
 */
const LONGEST_EXCERPT = 64;
const TONE_SCORES: Readonly<Record<FigureTone, number>> = { supportive: 1, neutral: 0, challenging: -1 };

export const scoreReadingPlan = (plan: Partial<ReadingPlan>): ReadingQuality => score(plan, REFUSAL);

export function interpretChart(
  chart: ShieldChart,
  question?: unknown,
  context: GeomancyContext = {},
): GeomancyInterpretation {
  validateShieldChart(chart);
  const asked = plainQuestion(question);
  const domain = classifyQuestion(asked);
  // Help is looked up before an unclear topic is refused, so a question that also touches danger
  // gets the help text instead of an error.
  const help = urgentHelp(asked);
  const unclear = ambiguity(domain);
  if (unclear && !help) throw new Error(unclear);

  // Twelve figures fill houses 1 to 12 in this order: house 7 is index 6, the third daughter.
  const houses = [...chart.mothers, ...chart.daughters, ...chart.nieces];
  // An ambiguous topic has no house and gets this far only with help, where house 1 fills the gap.
  const house = domain.house ?? 1;
  const subjectFigure = houses[house - 1];
  const figures = { domain, judge: chart.judge, subjectFigure, houses, witnesses: [...chart.witnesses] };
  if (help) return { ...figures, ...helpInstead(help) };
  const tone = combined(subjectFigure, chart.judge);
  const { label, answer, opener, reminder } = verdict(domain.id, tone, subjectFigure, chart.judge);
  const guidance = DOMAIN_ACTIONS[domain.id] ?? DOMAIN_ACTIONS.general;
  const asksWhen = TIMING_WORDS.some((word) => asked.includes(word));
  const check = PRACTICAL_CHECK.replace("{timing}", CHECK_TIMING[asksWhen ? "asked" : "other"]);
  const plan = readingPlan(chart, { domain: { ...domain, house }, subject: subjectFigure, answer, guidance, check });
  const quality = scoreReadingPlan(plan);
  // Parts are joined without separators, so an empty one leaves no trace. readingParagraphs cuts
  // such a text at known phrases and expects them in order, so moving a part can break its slices.
  const text = [
    `你问的是：“${excerpt(question)}”。`,
    answer,
    opener,
    guidance,
    asksWhen ? TIMING_NOTE : "",
    `${REMINDER_LEAD}${reminder}`,
    REMINDER_END,
    check,
    contextNote(context),
    DISCLAIMER,
    `${EVIDENCE_LEAD}${plan.evidence_trace.join("；")}。`,
  ];
  return {
    ...figures,
    text: text.join(""),
    toneLabel: label,
    readingPlan: freezeDeep(plan),
    quality,
    qualityScore: quality.total,
    sourceMode: "traditional_shield_chart_house_routing_modern_plain_language",
  };
}

/** What the figures say of the matter, unless it is none that figures may judge. */
function verdict(domain: string, tone: FigureTone, subject: CastFigure, judge: CastFigure) {
  // A listed topic gets one fixed set of phrases, whatever the tone.
  if (NO_VERDICT.domains.some((id) => id === domain)) return NO_VERDICT;
  return {
    label: TONE_LABELS[tone],
    answer: DIRECT_ANSWERS[tone],
    opener: TONE_OPENERS[tone],
    reminder: `${subject.meaning}，整体还要留意${judge.meaning}。`,
  };
}

/** Two figures that pull apart leave a matter open. */
function combined(subject: CastFigure, judge: CastFigure): FigureTone {
  const sum = TONE_SCORES[subject.tone] + TONE_SCORES[judge.tone];
  // Supportive with challenging gives 1 - 1 = 0, neutral; supportive with neutral gives 1, still
  // supportive.
  if (!sum) return "neutral";
  return sum > 0 ? "supportive" : "challenging";
}

/** The question in the reader's own spelling. */
function excerpt(question: unknown): string {
  const text = oneLine(question);
  // Spreading splits by code point, so the cut cannot halve a surrogate pair; 64 characters stay
  // whole, 65 lose one and gain an ellipsis.
  const characters = [...text];
  return characters.length > LONGEST_EXCERPT ? `${characters.slice(0, LONGEST_EXCERPT).join("")}…` : text;
}

function contextNote({ profileName, locationLabel, dateKey }: GeomancyContext): string {
  // A profile name alone adds no note; it appears only beside a place or a date.
  if (!locationLabel && !dateKey) return "";
  const person = profileName ? `和“${profileName}”档案` : "";
  return `本次可复核种子固定在${dateKey || "当前当地日期"}、${locationLabel || "当前观测地点"}${person}；把档案与地点写入种子是本站用于防止刷新漂移的现代设计，不是传统地占必须使用出生星盘的说法。`;
}
