// tsx press/make.ts woodcut|engraving [card ids, with commas]: prints into out/
import { mkdirSync } from "node:fs";
import { ENGRAVING } from "./decks/engraving/deck.ts";
import { WOODCUT } from "./decks/woodcut/deck.ts";
import { print } from "./print.ts";

const [kind, ids] = process.argv.slice(2) as ["woodcut" | "engraving", string?];
const folder = new URL(`./out/${kind}/`, import.meta.url).pathname;
mkdirSync(folder, { recursive: true });
for (const card of { woodcut: WOODCUT, engraving: ENGRAVING }[kind]) {
  if (ids && !ids.split(",").includes(card.id)) continue;
  const start = performance.now();
  const { size } = await (await print(card, kind)).webp({ quality: 82, effort: 6 }).toFile(`${folder}${card.id}.webp`);
  console.log(`${card.id}: ${((performance.now() - start) / 1000).toFixed(1)} s, ${Math.round(size / 1024)} kB`);
}
