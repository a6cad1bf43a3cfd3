import { mkdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import sharp, { type Sharp } from "sharp";
import { openBrowser } from "../../browser.ts";

const site = fileURLToPath(new URL("../../../site", import.meta.url));

export interface Picture {
  width: number;
  height: number;
  /** The whole drawing as SVG. */
  draw: () => string | Promise<string>;
  /** Shapes of class `front` hide what lies behind them: drawn in black, which then turns transparent. */
  hides?: boolean;
  /** Soft shades, which a small palette would break into spots. */
  shaded?: boolean;
  /** Where the site serves it; the ending decides the format. */
  addresses: string[];
}

const FACES = {
  Cinzel: "cinzel-400",
  "Noto Serif Hebrew": "noto-serif-hebrew-variable",
  "Cormorant Garamond": "cormorant-garamond-400",
};

const fontStyles = () =>
  Object.entries(FACES)
    .map(([name, file]) => {
      const data = readFileSync(`${site}/assets/fonts/${file}.woff2`).toString("base64");
      return `@font-face { font-family: "${name}"; font-weight: 100 900; src: url(data:font/woff2;base64,${data}) }`;
    })
    .join("");

const png = (sheet: Sharp, shaded = false) =>
  sheet
    .clone()
    .png(shaded ? { effort: 10 } : { palette: true, quality: 95, effort: 10, dither: 0.5 })
    .toBuffer();

/** Clean lines are smallest kept whole, engraved surfaces when blurred a little: whichever it is wins. */
async function webp(sheet: Sharp): Promise<Buffer> {
  const whole = await sharp(await png(sheet))
    .webp({ lossless: true, effort: 6 })
    .toBuffer();
  const blurred = await sheet.clone().webp({ quality: 86, alphaQuality: 92, effort: 6 }).toBuffer();
  return whole.length < blurred.length ? whole : blurred;
}

/** Light stays, black becomes clear: laid on black, the picture looks as before. */
async function withoutBlack(shot: Sharp) {
  const { data, info } = await shot.flatten({ background: "#000" }).raw().toBuffer({ resolveWithObject: true });
  const out = Buffer.alloc(info.width * info.height * 4);
  for (let i = 0; i < info.width * info.height; i += 1) {
    const [r, g, b] = [data[i * 3]!, data[i * 3 + 1]!, data[i * 3 + 2]!];
    const light = Math.max(r, g, b);
    if (light) out.set([(r * 255) / light, (g * 255) / light, (b * 255) / light, light], i * 4);
  }
  return sharp(out, { raw: { width: info.width, height: info.height, channels: 4 } });
}

/** A browser that sets type and draws lines; its picture is encoded for the site. */
export async function openPress() {
  const browser = await openBrowser();
  const page = await browser.newPage();
  await page.setContent(`<style>${fontStyles()} body { margin: 0 } svg { display: block; width: 100vw; height: 100vh }</style>
    <main></main>`);
  await page.evaluate(
    (names) => Promise.all(names.map((name) => document.fonts.load(`20px "${name}"`, "Aא1"))),
    Object.keys(FACES),
  );

  async function pull({ width, height, draw, hides }: Picture) {
    await page.setViewportSize({ width, height });
    await page.evaluate(
      (svg) => {
        document.querySelector("main")!.innerHTML = svg;
      },
      await draw(),
    );
    const shot = sharp(await page.screenshot({ omitBackground: true }));
    return hides ? withoutBlack(shot) : shot;
  }

  return {
    async print(picture: Picture): Promise<string[]> {
      const sheet = await pull(picture);
      const report: string[] = [];
      for (const address of picture.addresses) {
        const file = site + address;
        mkdirSync(dirname(file), { recursive: true });
        writeFileSync(file, await (address.endsWith(".webp") ? webp(sheet) : png(sheet, picture.shaded)));
        report.push(`${address} ${Math.round(statSync(file).size / 1024)} kB`);
      }
      return report;
    },
    close: () => browser.close(),
  };
}
