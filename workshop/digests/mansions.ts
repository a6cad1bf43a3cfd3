// Writes the digests that the lunar mansions publish of their texts and pictures:
// node --import tsx workshop/digests/mansions.ts
import { createHash } from "node:crypto";
import { readFileSync, writeFileSync } from "node:fs";

const FILES = [
  "content/mansions/passages.ts",
  ...[2, 3, 4, 5, 6].map((lesson) => `content/mansions/lessons/lesson-${lesson}.ts`),
  ...["original", "gold"].map((tone) => `site/engine/assets/lunar-mansions/moon-planetary-figure-${tone}.png`),
];

const root = new URL("../../", import.meta.url);
const digest = (path: string) =>
  createHash("sha256")
    .update(readFileSync(new URL(path, root)))
    .digest("hex")
    .toUpperCase();

function entry(path: string): string {
  const line = `  "${path}": "${digest(path)}",\n`;
  return line.length > 121 ? line.replace(": ", ":\n    ") : line; // as the formatter would break it
}

writeFileSync(
  new URL("content/mansions/digests.ts", root),
  `/** SHA-256 of each file; \`node --import tsx workshop/digests/mansions.ts\` renews them. */
export const DIGESTS = {
${FILES.map(entry).join("")}} as const;
`,
);
