/*
 * Opens the tarot lessons if their element is on the page.
 */
import type { TarotCore } from "../../src/contract/tarot.ts";
import { find } from "../../src/pages/engine/frame/elements.ts";
import { openLearning } from "../../src/pages/engine/tarot/learning.ts";
import { published } from "../../src/platform/publish.ts";

/**
 * Read once, so the tarot core must be published already.
 */
const core = published<TarotCore>("VesperTarotCore");
if (core && find("tarotLearning")) openLearning(core);
