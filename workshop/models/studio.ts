// A headless browser that photographs models.
import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { build } from "esbuild";
import { openBrowser } from "../browser.ts";
import type { Job } from "./look-page.ts";
import { MODELS } from "./models.ts";

/**
 * A name that MODELS lacks throws on reading folder, and the path is built without looking whether
 * the file exists.
 */
export const modelFile = (name: string, light = false): string =>
  fileURLToPath(
    new URL(`../../site/assets/${MODELS[name].folder}/${light ? "mobile/" : ""}${name}.glb`, import.meta.url),
  );

export async function studio(width: number, height: number, background = "transparent") {
  const page = await build({
    entryPoints: [fileURLToPath(new URL("./look-page.ts", import.meta.url))],
    bundle: true,
    write: false,
    format: "iife",
  });
  const browser = await openBrowser();
  const tab = await browser.newPage({ viewport: { width, height } });
  tab.on("pageerror", (error) => console.error(error.message));
  await tab.setContent(`<body style="margin:0;background:${background};display:flex"></body>`);
  // The body has to be set first: setContent replaces the whole document, and a script tag added
  // earlier would go with it. The bundle must leave a show function on window, since photograph
  // calls it there.
  await tab.addScriptTag({ content: page.outputFiles[0].text });
  return {
    /** one picture of the model from each of the job's angles, as PNG */
    photograph: async (file: string, job: Omit<Job, "file">): Promise<Buffer> => {
      // evaluate serialises its argument on the way to the tab, so the bytes travel as base64
      // text.
      const whole: Job = { ...job, file: readFileSync(file).toString("base64") };
      await tab.evaluate((j) => (window as unknown as { show(j: Job): Promise<void> }).show(j), whole);
      return tab.screenshot({ omitBackground: true });
    },
    // The one tab serves repeated photograph calls until this ends the browser.
    close: () => browser.close(),
  };
}
