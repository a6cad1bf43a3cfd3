/*
 * Builds the site into a temporary folder, serves it from there and opens its engine page in a
 * real browser with twenty people in storage. The build must finish before the server starts, and
 * browser and server stop before their folder is removed.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium } from "@playwright/test";
import { startServer } from "../../server/server.ts";
import { provideChromium } from "../../tools/chromium.ts";
import { openBuild } from "../../tools/site/build.ts";
import { person, saved } from "../site/kit.ts";

/** The hidden engine of somebody with twenty saved people: from the request until it answers. */
export async function run() {
  const folder = mkdtempSync(join(tmpdir(), "vesperlantium-bench-"));
  const publicDir = join(folder, "public");
  const site = await openBuild(publicDir);
  await site.build();
  await site.close();
  // Port 0 lets the system pick a free port, so the page's address has to come from the server.
  const server = await startServer({ host: "127.0.0.1", port: 0, dataDir: join(folder, "data"), publicDir });
  const browser = await chromium.launch({ executablePath: provideChromium() });
  const page = await browser.newPage();
  const people = Array.from({ length: 20 }, (_, n) => person(`n${n}x`, { birthDate: `${1960 + n}-05-01` }));
  // An init script runs before the page's own scripts, so the engine finds the people at its first
  // read.
  await page.addInitScript(
    (storage) => {
      for (const [key, value] of Object.entries(storage)) localStorage.setItem(key, JSON.stringify(value));
    },
    saved(...people),
  );
  await page.goto(new URL("/engine/?engine=1", server.address).href);
  // The page's clock starts with its navigation, so its reading after loading is the elapsed time
  // itself.
  const ready = await page.evaluate(() => performance.now());
  await browser.close();
  await server.stop();
  rmSync(folder, { recursive: true });
  return { "until it answers": `${Math.round(ready)} ms` };
}
