/** What a question is about, and whether it may be answered from a chart at all. */
import { CHOICE_WORDS, DOMAIN_RULES, GENERAL } from "../../../content/geomancy/domains.ts";
import { DANGERS, MISSING } from "../../../content/geomancy/help.ts";
import type { QuestionDomain } from "../../contract/geomancy.ts";
import { plainQuestion } from "./spelling.ts";

/** Above this a second matter counts, as long as it weighs nearly as much as the first. */
const SECOND_MATTER = 4;
const NEARLY = 2;

export function classifyQuestion(question?: unknown): QuestionDomain {
  const text = plainQuestion(question);
  const ranked = DOMAIN_RULES.map(({ id, label, house, words }) => {
    const matches = Object.keys(words).filter((word) => text.includes(word));
    return { id, label, house, score: matches.reduce((sum, word) => sum + words[word], 0), matches };
  }).sort((a, b) => b.score - a.score);
  const [best, second] = ranked;
  if (!best.score) {
    return { id: GENERAL.id, label: GENERAL.label, house: GENERAL.house, score: 0, matches: [], ambiguous: false };
  }
  const weighsTwo = CHOICE_WORDS.some((word) => text.includes(word));
  if (weighsTwo && second.score >= SECOND_MATTER && second.score >= best.score - NEARLY) {
    const { score, matches } = best;
    return { id: "ambiguous", label: "主题不明确", score, matches, ambiguous: true, candidates: [best, second] };
  }
  return { ...best, ambiguous: false };
}

/** The sentence that asks for one topic, or nothing for a question that has one. */
export function ambiguity({ candidates }: QuestionDomain): string {
  if (!candidates) return "";
  const [first, second] = candidates;
  return `问题同时涉及“${first.label}”和“${second.label}”。请只保留一个主题后再排盘。`;
}

/** Whom to call and what to do first, where a person is missing or in danger; nothing for any other question. */
export function urgentHelp(question: unknown): string {
  const text = plainQuestion(question).replaceAll(" ", "");
  const danger = DANGERS.find(({ signs }) => signs.some((sign) => new RegExp(sign).test(text)));
  if (danger) return danger.help;
  const { id, candidates = [] } = classifyQuestion(text);
  return [id, ...candidates.map((candidate) => candidate.id)].includes("safety") ? MISSING : "";
}
