import { readdirSync, readFileSync } from "node:fs";

/** Chinese characters and their signs; Latin and digits have faces of their own. */
const CHINESE = /[\u3000-\u303f\u4e00-\u9fff\uff00-\uffef]/gu;

/** The signs of the built site's fixed words: first the gate's, then the shell's others, the most frequent first. */
export function siteWords(site: URL): { gate: string[]; others: string[] } {
  const page = readFileSync(new URL("index.html", site), "utf8");
  const [gate] = /<div class="boot".*<section class="gate".*?<\/section>/s.exec(page) ?? [];
  if (!gate) throw new Error("the built page has no gate: run `npm run build` first");
  const scripts = readdirSync(new URL("assets/", site)).filter((name) => /\.m?js$/.test(name));
  const texts = [page, ...scripts.map((name) => readFileSync(new URL(`assets/${name}`, site), "utf8"))];
  const counts = new Map<string, number>();
  for (const [sign] of texts.join("").matchAll(CHINESE)) counts.set(sign, (counts.get(sign) ?? 0) + 1);
  // The date under the day's thought is written in when the page opens.
  const first = new Set([...gate.matchAll(CHINESE), ...[..."年月日"].map((sign) => [sign])].map(([sign]) => sign!));
  const others = [...counts].sort(([a, one], [b, other]) => other - one || (a < b ? -1 : 1)).map(([sign]) => sign);
  return { gate: [...first].sort(), others: others.filter((sign) => !first.has(sign)) };
}
