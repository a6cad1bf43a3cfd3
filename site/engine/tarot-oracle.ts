/*
 * Opens the card table and publishes what it returns, provided that the tarot core is already
 * there and the page has the tarotOracle section.
 */
import type { TarotCore } from "../../src/contract/tarot.ts";
import { find } from "../../src/pages/engine/frame/elements.ts";
import { openTable } from "../../src/pages/engine/tarot/table.ts";
import { publish, published } from "../../src/platform/publish.ts";
import { watchCardPictures } from "../../src/ui/cards.ts";

const core = published<TarotCore>("VesperTarotCore");
const section = find("tarotOracle");
if (core && section) {
  watchCardPictures(section);
  publish("__tarotOracle", openTable(core));
}
