// Shows finished models as gold pictures: `npm run look -- ritual-bell` writes /tmp/models/ritual-bell.png.
// Options: --light=shell|stage|portal|stone, --mobile the lighter file, --file=x.glb any other, --turn=0,35 the angles,
// --close=2 nearer, --shift=0,0.3 aside and up, --high=0.3 from above, --pose=x,y,z in radians, --size=760, --out=folder
import { existsSync, mkdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { chromium } from "@playwright/test";
import { build } from "esbuild";
import type { Job } from "./look-page.ts";
import { MODELS } from "./models.ts";

const args = process.argv.slice(2);
const names = args.filter((a) => !a.startsWith("--"));
const option = (key: string, other: string): string =>
  args.find((a) => a.startsWith(`--${key}=`))?.slice(key.length + 3) ?? other;
const folder = option("out", "/tmp/models");
mkdirSync(folder, { recursive: true });

const page = await build({
  entryPoints: [fileURLToPath(new URL("./look-page.ts", import.meta.url))],
  bundle: true,
  write: false,
  format: "iife",
});
const shell = (process.env.PATH ?? "")
  .split(":")
  .map((p) => `${p}/chromium-headless-shell`)
  .find(existsSync);
const browser = await chromium.launch({ executablePath: shell });
const angles = option("turn", "0,40").split(",").map(Number);
const size = Number(option("size", "760"));
const tab = await browser.newPage({ viewport: { width: size * angles.length, height: size } });
tab.on("console", (m) => m.type() === "error" && console.error(m.text()));
tab.on("pageerror", (error) => console.error(error.message));
await tab.setContent(`<body style="margin:0;background:#0d0b0a;display:flex"></body>`);
await tab.addScriptTag({ content: page.outputFiles[0].text });
for (const name of names.length ? names : Object.keys(MODELS)) {
  const light = args.includes("--mobile") ? "mobile/" : "";
  const own =
    MODELS[name] &&
    fileURLToPath(new URL(`../../site/assets/${MODELS[name].folder}/${light}${name}.glb`, import.meta.url));
  const file = option("file", own);
  const job: Job = {
    file: readFileSync(file).toString("base64"),
    angles,
    size,
    close: Number(option("close", "1")),
    high: Number(option("high", "0.12")),
    shift: option("shift", "0,0").split(",").map(Number),
    light: option("light", "shell"),
    pose: option("pose", "0,0,0").split(",").map(Number),
  };
  await tab.evaluate((j) => (window as unknown as { show(j: Job): Promise<void> }).show(j), job);
  await tab.screenshot({ path: `${folder}/${name}.png` });
}
await browser.close();
