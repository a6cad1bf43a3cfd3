/** A wish in its own words, and the planet that it belongs to. */
import { PROFILES } from "../../../content/squares/intentions.ts";
import { PLANET_ORDER } from "../../../content/squares/kameas.ts";
import type { PlanetKey } from "../../contract/chart.ts";
import type { IntentionClassification, IntentionInput, PlanetScore } from "../../contract/squares.ts";

const LONGEST = 120;

/**
 * Compatibility forms such as full-width letters are folded first, so that patterns and keywords
 * can match them. Null counts as empty and fails.
 */
function normalizeText(text: string): string {
  const wish = String(text ?? "")
    .normalize("NFKC")
    .trim();
  if (!wish) throw new Error("请输入愿望或需要整理的意图");
  // Spreading counts code points, not UTF-16 units, so a character made of a surrogate pair counts
  // once. The count is taken after normalization, which can lengthen a text.
  if ([...wish].length > LONGEST) throw new Error("意图请控制在 120 字以内");
  return wish;
}

/** Wishes that would bind somebody else, and what both may want instead. */
const BINDING = [
  {
    pattern: /^(?:让|希望|愿)?(.+)(?:爱上我|迷恋我|离不开我|只爱我)$/u,
    mutual: "自愿相爱",
    reason: "原句要求控制他人感情，程序保留主题并改为双方自愿。",
  },
  {
    pattern: /^(?:让|希望|愿)?(.+)(?:服从我|听命于我)$/u,
    mutual: "自愿合作",
    reason: "原句要求控制他人意志，程序保留主题并改为双方自愿。",
  },
];

export function consentNormalize(text: string): IntentionInput {
  const originalText = normalizeText(text);
  for (const { pattern, mutual, reason } of BINDING) {
    // The first pattern that fits decides. In "让他爱上我" the group holds "他", and the result is
    // "愿我与他自愿相爱"; without a match the group is undefined and the next pattern is tried.
    const somebody = pattern.exec(originalText)?.[1];
    if (somebody === undefined) continue;
    const effectiveText = `愿我与${somebody.trim()}${mutual}`;
    return { originalText, effectiveText, rewriteApplied: true, rewriteReason: reason };
  }
  return { originalText, effectiveText: originalText, rewriteApplied: false, rewriteReason: "" };
}

/** `override` is the planet that somebody chose; anything else counts as no choice. */
export function classify(text: string, override = ""): IntentionClassification {
  const wish = normalizeText(text);
  const chosen = PLANET_ORDER.find((planet) => planet === override);
  // The sort is stable, so planets with equal scores keep their places from `PLANET_ORDER`.
  const ranking = PLANET_ORDER.map((planet) => score(planet, wish)).sort((a, b) => b.score - a.score);
  const [first, second] = ranking as [PlanetScore, PlanetScore];
  // A valid choice wins whatever its score. Otherwise the best planet is taken only with a score
  // above 0, so a wish without any keyword match selects none.
  const selectedPlanet = chosen ?? (first.score > 0 ? first.planet : null);
  // Since the ranking falls, `scoreOf(false)` finds the best of the planets not selected. With
  // scores 5 and 3 the margin is 2 for the first planet, but -2 if somebody chose the second.
  const scoreOf = (wanted: boolean) => ranking.find(({ planet }) => (planet === selectedPlanet) === wanted)?.score ?? 0;
  return {
    selectedPlanet,
    selectionMode: chosen ? "explicit_override" : selectedPlanet ? "keyword_score" : "needs_planet_selection",
    ambiguous: !chosen && first.score > 0 && second.score === first.score,
    confidenceMargin: scoreOf(true) - scoreOf(false),
    ranking,
  };
}

/**
 * A keyword counts once however often it occurs, and keywords that overlap in the text each count.
 * Matches weighing 3 and 2 give a score of 5.
 */
function score(planet: PlanetKey, wish: string): PlanetScore {
  const { zh, keywords } = PROFILES[planet];
  const matches = Object.entries(keywords).flatMap(([keyword, weight]) =>
    wish.includes(keyword) ? [{ keyword, weight }] : [],
  );
  return { planet, planetZh: zh, score: matches.reduce((sum, { weight }) => sum + weight, 0), matches };
}
