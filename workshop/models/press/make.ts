// tsx press/make.ts woodcut|engraving [card ids, with commas, or the beginning of some] [small]: prints into out/
import { mkdirSync } from "node:fs";
import { ENGRAVING } from "./decks/engraving/deck.ts";
import { WOODCUT } from "./decks/woodcut/deck.ts";
import { DECKS, small } from "./manners.ts";
import { print } from "./print.ts";

/** bytes a card */
const LIMIT = { woodcut: 110_000, engraving: 240_000 };

const [kind, ids = "", draft] = process.argv.slice(2) as ["woodcut" | "engraving", string?, string?];
const folder = new URL(`./out/${kind}${draft ? "-small" : ""}/`, import.meta.url).pathname;
mkdirSync(folder, { recursive: true });
for (const card of { woodcut: WOODCUT, engraving: ENGRAVING }[kind]) {
  if (!ids.split(",").some((id) => card.id.startsWith(id))) continue;
  const start = performance.now();
  const sheet = await print(card, draft ? small(DECKS[kind]) : DECKS[kind]);
  // busy pictures are pressed harder until they keep to the deck's limit
  let [quality, size] = [86, 1e9];
  while (size > LIMIT[kind]) {
    quality -= 4;
    ({ size } = await sheet.clone().webp({ quality, effort: 6 }).toFile(`${folder}${card.id}.webp`));
  }
  console.log(`${card.id}: ${((performance.now() - start) / 1000).toFixed(1)} s, ${Math.round(size / 1024)} kB`);
}
