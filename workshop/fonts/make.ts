/**
 * Cuts the site's own words out of the Chinese serif: `npm run build` in the project, then `npm ci && npm run make`
 * here. Words that change later are still shown: the package's general slices serve whatever no cut holds.
 */
import { readFileSync, writeFileSync } from "node:fs";
import { compress, decompress } from "wawoff2";
import { cutFont } from "./cut.ts";
import { openSlice, type Sign } from "./slice.ts";
import { siteWords } from "./words.ts";

const ROOT = new URL("../../", import.meta.url);
const PACKAGE = new URL("node_modules/@fontsource-variable/noto-serif-sc/", ROOT);
const SIGNS_IN_A_CUT = 300;

const ranges: Record<string, string> = JSON.parse(readFileSync(new URL("unicode.json", PACKAGE), "utf8"));
const numbered = Object.entries(ranges).filter(([name]) => name.startsWith("["));
const slices = new Map<string, ReturnType<typeof openSlice>>();

async function sliceOf(sign: string) {
  const [name] = numbered.find(([, range]) => holds(range, sign.codePointAt(0)!)) ?? [];
  if (!name) return undefined;
  if (!slices.has(name)) {
    const file = readFileSync(new URL(`files/noto-serif-sc-${name.slice(1, -1)}-wght-normal.woff2`, PACKAGE));
    slices.set(name, openSlice(Buffer.from(await decompress(file))));
  }
  return slices.get(name);
}

function holds(range: string, code: number): boolean {
  return range.split(",").some((part) => {
    const [from, to = from] = part
      .slice(2)
      .split("-")
      .map((end) => Number.parseInt(end, 16));
    return code >= from! && code <= to!;
  });
}

async function cut(name: string, wanted: readonly string[]) {
  const signs: Sign[] = [];
  for (const sign of wanted) {
    const slice = await sliceOf(sign);
    if (slice) signs.push(slice.sign(sign));
  }
  const font = await compress(
    cutFont(
      [...slices.values()].map(({ tables }) => tables),
      signs,
    ),
  );
  writeFileSync(new URL(`site/assets/fonts/${name}.woff2`, ROOT), font);
  console.log(`${name}: ${signs.length} signs, ${Math.round(font.length / 1000)} kB`);
  const codes = signs.map(({ character }) => character.codePointAt(0)!).sort((a, b) => a - b);
  return { name, range: codes.map((code) => `U+${code.toString(16).toUpperCase()}`).join(",") };
}

const { gate, others } = siteWords(new URL("public/", ROOT));
const cuts = [await cut("words-gate", gate)];
for (let from = 0; from < others.length; from += SIGNS_IN_A_CUT) {
  cuts.push(await cut(`words-${cuts.length}`, others.slice(from, from + SIGNS_IN_A_CUT)));
}
writeFileSync(new URL("content/fonts/cuts.json", ROOT), `${JSON.stringify(cuts, null, 1)}\n`);
