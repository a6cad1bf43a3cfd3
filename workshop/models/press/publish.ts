// tsx press/publish.ts woodcut|engraving: puts a whole printed deck where the site serves it, with its manifest
import { createHash } from "node:crypto";
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import sharp from "sharp";
import { CARDS } from "../../../src/core/tarot/deck.ts";

const kind = process.argv[2] as "woodcut" | "engraving";
const folder = { woodcut: "cards", engraving: "cards-waite" }[kind];
const site = new URL("../../../site/assets/divination/", import.meta.url).pathname;
const prints = new URL(`./out/${kind}/`, import.meta.url).pathname;
mkdirSync(`${site}${folder}`, { recursive: true });

const cards = await Promise.all(
  CARDS.map(async ({ id, name }) => {
    const file = `${id}.webp`;
    copyFileSync(`${prints}${file}`, `${site}${folder}/${file}`);
    const picture = readFileSync(`${prints}${file}`);
    const { width, height } = await sharp(picture).metadata();
    const sha256 = createHash("sha256").update(picture).digest("hex").toUpperCase();
    return { id, name, file, width, height, bytes: picture.length, sha256 };
  }),
);
const manifest =
  kind === "woodcut"
    ? { count: cards.length, cards }
    : {
        deck: "The engraved deck of this site",
        count: cards.length,
        totalBytes: cards.reduce((sum, { bytes }) => sum + bytes, 0),
        cards: cards.map(({ name: _, ...card }) => card).sort((a, b) => (a.id < b.id ? -1 : 1)),
        source: "Composed and printed for this site; the programs that make the pictures lie in workshop/models/press.",
      };
writeFileSync(`${site}${folder}-manifest.json`, `${JSON.stringify(manifest, null, 2)}\n`);
console.log(
  `${folder}: ${cards.length} cards, ${Math.round(cards.reduce((sum, { bytes }) => sum + bytes, 0) / 1024)} kB`,
);
