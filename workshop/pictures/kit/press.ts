import { execFileSync } from "node:child_process";
import { mkdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import { type Browser, chromium, type Page } from "@playwright/test";
import sharp from "sharp";

const site = fileURLToPath(new URL("../../../site", import.meta.url));

export interface Picture {
  width: number;
  height: number;
  /** The whole drawing as SVG. */
  draw: () => string | Promise<string>;
  /** Where the site serves it; the ending decides the format. */
  addresses: string[];
}

const FACES = {
  Cinzel: "cinzel-400",
  "Noto Serif Hebrew": "noto-serif-hebrew-variable",
  "Cormorant Garamond": "cormorant-garamond-400",
};

const chromiumPath = () =>
  process.env.CHROMIUM ?? execFileSync("which", ["chromium-headless-shell"], { encoding: "utf8" }).trim();

const fontStyles = () =>
  Object.entries(FACES)
    .map(([name, file]) => {
      const data = readFileSync(`${site}/assets/fonts/${file}.woff2`).toString("base64");
      return `@font-face { font-family: "${name}"; font-weight: 100 900; src: url(data:font/woff2;base64,${data}) }`;
    })
    .join("");

/** A browser that sets type and draws lines; its picture is encoded for the site. */
export async function openPress() {
  const browser: Browser = await chromium.launch({ executablePath: chromiumPath() });
  const page: Page = await browser.newPage();
  await page.setContent(`<style>${fontStyles()} body { margin: 0 } svg { display: block; width: 100vw; height: 100vh }</style>
    <main></main>`);
  await page.evaluate(
    (names) => Promise.all(names.map((name) => document.fonts.load(`20px "${name}"`, "Aא1"))),
    Object.keys(FACES),
  );

  async function pull({ width, height, draw }: Picture): Promise<Buffer> {
    await page.setViewportSize({ width, height });
    await page.evaluate(
      (svg) => {
        document.querySelector("main")!.innerHTML = svg;
      },
      await draw(),
    );
    return page.screenshot({ omitBackground: true });
  }

  return {
    async print(picture: Picture): Promise<string[]> {
      const sheet = sharp(await pull(picture));
      const report: string[] = [];
      for (const address of picture.addresses) {
        const file = site + address;
        mkdirSync(dirname(file), { recursive: true });
        const encoded = address.endsWith(".webp")
          ? sheet.clone().webp({ quality: 86, alphaQuality: 92, effort: 6 })
          : sheet.clone().png({ palette: true, quality: 95, effort: 10, dither: 0.5 });
        writeFileSync(file, await encoded.toBuffer());
        report.push(`${address} ${Math.round(statSync(file).size / 1024)} kB`);
      }
      return report;
    },
    close: () => browser.close(),
  };
}
