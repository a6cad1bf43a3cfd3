/** A reading: the same cards, topic, spread and voice give the same words. */
import { TOPIC_CONTENT } from "../../../content/tarot/topics.ts";
import type { NamedCard, TarotInterpretation, TarotTopic } from "../../contract/tarot.ts";
import { freezeDeep } from "../freeze.ts";
import { actionParagraph } from "./action.ts";
import { selectDriver, selectRisk, toneOpening } from "./choices.ts";
import { charLength, takeSentences } from "./length.ts";
import { type PlacedCard, placeCards, spreadFor } from "./placed.ts";
import { readingPlan, scoreTarotPlan } from "./plan.ts";
import { relationship } from "./relations.ts";
import { normalizeDrawn } from "./shuffle.ts";
import { spreadStory } from "./story.ts";

/**
 * Copies just these five fields, so leads and lens stay with TOPIC_CONTENT, which the reading
 * itself works from.
 */
export const TOPICS: readonly TarotTopic[] = freezeDeep(
  TOPIC_CONTENT.map(({ id, label, metric, first, check }) => ({ id, label, metric, first, check })),
);

const brief = ({ position, card, reversed, theme }: PlacedCard) =>
  `${position}·${card.name}${reversed ? "逆" : "正"}=${theme}`;

/**
 * Normalizes the cards first, because the spread depends on their number and everything after it
 * on their positions. An empty draw or an unknown card throws there; an unknown topic becomes the
 * first one, and an unknown spread gives way to one that fits the count.
 */
export function interpretation(
  named: readonly NamedCard[],
  topicId = "general",
  spreadId = "three",
  toneId = "friend",
): TarotInterpretation {
  const drawn = normalizeDrawn(named);
  const topic = TOPIC_CONTENT.find(({ id }) => id === topicId) ?? TOPIC_CONTENT[0]!;
  const spread = spreadFor(spreadId, drawn.length);
  const cards = placeCards(drawn, spread);
  // Both selections return elements of cards itself, not copies. The plan relies on that when it
  // compares driver and risk by identity.
  const driver = selectDriver(cards, topic.leads);
  const risk = selectRisk(cards);
  // As many whole cards as one line holds.
  const analysis = takeSentences(cards.map(brief).join("；"), 50).replace(/；$/u, "。");
  // Story, relations and action, in this order, with a blank line between paragraphs.
  const advice = [
    `${toneOpening(cards, toneId)}，${spreadStory(cards, spread)}`,
    relationship(cards, topic),
    actionParagraph(cards, topic, toneId, driver, risk),
  ].join("\n\n");
  const plan = readingPlan(cards, topic, driver, risk);
  const quality = scoreTarotPlan(plan);
  // Counted in code points, not UTF-16 units. The total further down also includes the four line
  // breaks between the paragraphs of the advice.
  const analysisChars = charLength(analysis);
  return freezeDeep({
    topic: TOPICS.find(({ id }) => id === topic.id)!,
    spread,
    analysis,
    advice,
    readingPlan: plan,
    quality,
    qualityScore: quality.total,
    analysisChars,
    totalChars: analysisChars + charLength(advice),
  });
}
