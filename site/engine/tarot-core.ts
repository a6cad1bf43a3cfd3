/*
 * Publishes the tarot decks, spreads, shuffling and interpretation as the frozen VesperTarotCore.
 * The learning and table scripts look this name up once while loading, so this script must run
 * before them.
 */
import { DECKS, SOURCES, SUITS } from "../../content/tarot/decks.ts";
import { SPREADS, TONES } from "../../content/tarot/spreads.ts";
import { TAROT_BUILD } from "../../src/contract/builds.ts";
import type { TarotCore } from "../../src/contract/tarot.ts";
import { freezeDeep } from "../../src/core/freeze.ts";
import { CARDS, cardImage, validateDeck } from "../../src/core/tarot/deck.ts";
import { interpretation, TOPICS } from "../../src/core/tarot/interpretation.ts";
import { charLength } from "../../src/core/tarot/length.ts";
import { scoreTarotPlan } from "../../src/core/tarot/plan.ts";
import { secureRandomInt, shuffleDeck } from "../../src/core/tarot/shuffle.ts";
import { publish } from "../../src/platform/publish.ts";

publish<TarotCore>(
  "VesperTarotCore",
  freezeDeep({
    VERSION: TAROT_BUILD,
    SOURCES,
    DECKS,
    SUITS,
    TOPICS,
    SPREADS,
    TONES,
    CARDS,
    cardImage,
    // The browser's crypto is looked up at each call; a caller can pass another source, such as a
    // predictable one.
    secureRandomInt: (maxExclusive, source = globalThis.crypto) => secureRandomInt(maxExclusive, source),
    // The empty default lets shuffleDeck() run without arguments; useReversals then reaches the
    // core as undefined.
    shuffleDeck: ({ useReversals, cryptoSource = globalThis.crypto } = {}) =>
      shuffleDeck({ useReversals, cryptoSource }),
    interpretation,
    scoreReadingPlan: scoreTarotPlan,
    validateDeck,
    charLength,
  }),
);
