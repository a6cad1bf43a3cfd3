/*
 * Builds a stylesheet out of font-face rules: the single faces listed here, the rules of the
 * installed Noto Serif SC package with their addresses moved to the site's font folder, and one
 * rule for each entry of cuts.json.
 */
import { readFileSync } from "node:fs";
import cuts from "../../content/fonts/cuts.json";

/**
 * The lazy match stops at the nearest closing mark, so the rules between two comments survive.
 */
const slices = readFileSync("node_modules/@fontsource-variable/noto-serif-sc/index.css", "utf8")
  .replace(/\/\*.*?\*\/\s*/gs, "")
  .replaceAll("./files/", "/assets/fonts/noto-serif-sc/");

const LATIN = "U+0000-024F,U+2000-206F,U+2070-209F,U+20A0-20CF,U+2122,U+2190-21BB,U+2212";
const HEBREW = "U+0307-0308,U+0590-05FF,U+200C-2010,U+20AA,U+25CC,U+FB1D-FB4F";

const faces: [family: string, weight: string, style: string, file: string, range: string][] = [
  ["Cinzel", "400", "normal", "cinzel-400", LATIN],
  ["Cormorant Garamond", "300", "normal", "cormorant-garamond-300", LATIN],
  ["Cormorant Garamond", "400", "normal", "cormorant-garamond-400", LATIN],
  ["Cormorant Garamond", "400", "italic", "cormorant-garamond-400-italic", LATIN],
  ["Noto Serif Hebrew Variable", "100 900", "normal", "noto-serif-hebrew-variable", HEBREW],
  ["UnifrakturMaguntia", "400", "normal", "unifrakturmaguntia-400", LATIN],
];

/**
 * The file name goes in without folder or ending: "cinzel-400" becomes
 * /assets/fonts/cinzel-400.woff2.
 */
const face = ([family, weight, style, file, range]: (typeof faces)[number]) =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-style:${style};font-display:swap;` +
  `src:url(/assets/fonts/${file}.woff2) format("woff2");unicode-range:${range}}`;

// Where ranges overlap, the last one declared wins: the site's own words come in few files, what people type in others.
const words = cuts.map(({ name, range }) => face(["Noto Serif SC Variable", "200 900", "normal", name, range]));

/**
 * Keep words after slices, or the package's rules would win for the characters both cover.
 */
export default [...faces.map(face), slices, ...words].join("\n");
