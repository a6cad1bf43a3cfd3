/*
 * Checks the 3D viewer in a real browser through the global object that the page's scripts
 * provide; what is imported from the viewer is types only. Each test opens the page, lays a small
 * stage over it and mounts viewers there. What happened is then read from the viewer's own
 * statistics, from the elements on the stage and from the WebGL context. Much of it arrives late,
 * so the tests wait or poll for a state before they rely on it.
 */
import type { Page } from "@playwright/test";
import type { mount, stats, unmount } from "../../src/scenes/viewer/mount.ts";
import { expect, test } from "./kit.ts";

declare const VPL_BOOK3D: { mount: typeof mount; unmount: typeof unmount; stats: typeof stats };

const WAND = "assets/instruments/mobile/wand.glb";
const ready = (page: Page) => expect(page.locator("#stage canvas")).toHaveAttribute("data-model-ready", "1");
const viewers = (page: Page) => page.evaluate(() => VPL_BOOK3D.stats());

/** A small stage over the shell; the viewer arrives after the page's own scripts. */
async function stage(page: Page) {
  await page.waitForFunction(() => "VPL_BOOK3D" in window);
  await page.evaluate(() => {
    const style = "position:fixed;inset:0 auto auto 0;width:120px;height:90px;z-index:99";
    document.body.insertAdjacentHTML("beforeend", `<div id="stage" style="${style}"><b>WAND</b></div>`);
  });
}

test("a stage has one viewer, follows the window, and gives its context back", async ({ visit }) => {
  const page = await visit("/");
  await stage(page);
  // A handle keeps the first viewer in the page, where its fields can still be asked after the
  // second mount has replaced it.
  const first = await page.evaluateHandle((url) => {
    const place = document.querySelector<HTMLElement>("#stage")!;
    const replaced = VPL_BOOK3D.mount(place, url, { angelMode: true })!;
    VPL_BOOK3D.mount(place, url, { fit: true, goldMode: true, background: true });
    return replaced;
  }, WAND);
  await ready(page);
  await expect(page.locator("#stage canvas")).toHaveCount(1);
  await expect(page.locator("#stage b")).toBeAttached();
  expect(await viewers(page)).toEqual([
    { mode: "gold", ready: true, running: true, active: true, w: 120, h: 90, bg: true },
  ]);
  expect(await first.evaluate((v) => [v.model, v.renderer.getContext().isContextLost()])).toEqual([null, true]);

  await page.evaluate(() => {
    document.querySelector<HTMLElement>("#stage")!.style.width = "200px";
  });
  // The stage's width is fixed in pixels, so the 200 expected below comes from the style and not
  // from the new window size.
  await page.setViewportSize({ width: 900, height: 700 });
  await expect.poll(async () => (await viewers(page))[0]!.w).toBe(200);

  const lost = await page.evaluate(() => {
    const place = document.querySelector("#stage")!;
    // Asking a canvas for the same kind of context again returns the one it already has. It is
    // fetched first, because unmounting takes the canvas away.
    const context = place.querySelector("canvas")!.getContext("webgl2")!;
    VPL_BOOK3D.unmount(place);
    VPL_BOOK3D.unmount(place);
    return context.isContextLost();
  });
  expect(lost).toBe(true);
  expect(await viewers(page)).toEqual([]);
  await expect(page.locator("#stage canvas")).toHaveCount(0);
});

test("out of view nothing is drawn", async ({ visit }) => {
  const page = await visit("/");
  await stage(page);
  await page.evaluate((url) => {
    VPL_BOOK3D.mount(document.querySelector<HTMLElement>("#stage"), url, { pauseWhenOffscreen: true });
  }, WAND);
  await ready(page);
  const running = () => viewers(page).then(([viewer]) => viewer!.running);
  const move = (left: string) =>
    page.evaluate((to) => {
      document.querySelector<HTMLElement>("#stage")!.style.left = to;
    }, left);
  await expect.poll(running).toBe(true);
  // The stage is 120 pixels wide, so at -500 its right edge lies at -380, wholly out of the
  // window.
  await move("-500px");
  await expect.poll(running).toBe(false);
  await move("0");
  await expect.poll(running).toBe(true);
});

test("after a lost context the model stands there as before", async ({ visit }) => {
  const page = await visit("/");
  await stage(page);
  const viewer = await page.evaluateHandle((url) => {
    const place = document.querySelector<HTMLElement>("#stage");
    // The model must not turn, or the two pictures compared below would show different poses.
    return VPL_BOOK3D.mount(place, url, { fit: true, rotateSpeed: 0 })!;
  }, WAND);
  await ready(page);
  const light = () =>
    viewer.evaluate((v) => {
      // Drawn and read in the same task, because a WebGL drawing buffer may be cleared once the
      // browser has shown it.
      v.renderOnce();
      const context = v.renderer.getContext();
      const pixels = new Uint8Array(v.canvas.width * v.canvas.height * 4);
      context.readPixels(0, 0, v.canvas.width, v.canvas.height, context.RGBA, context.UNSIGNED_BYTE, pixels);
      return pixels.reduce((sum, value) => sum + value, 0);
    });
  const before = await light();
  // A picture with nothing in it would sum to 0 and leave the later ratio nothing to divide by.
  expect(before).toBeGreaterThan(10_000);
  const torn = await viewer.evaluate(async (v) => {
    const told = (event: string) => new Promise((done) => v.canvas.addEventListener(event, done, { once: true }));
    // Both listeners are in place before the loss is forced, so neither event can pass unheard.
    const [lost, restored] = [told("webglcontextlost"), told("webglcontextrestored")];
    v.renderer.forceContextLoss();
    await lost;
    const torn = getComputedStyle(v.canvas).visibility;
    await new Promise((done) => setTimeout(done)); // a context can't come back while it is still being reported lost
    v.renderer.forceContextRestore();
    await restored;
    return torn;
  });
  expect(torn, "no white sheet meanwhile").toBe("hidden");
  await expect(page.locator("#stage canvas")).toBeVisible();
  // Less than 2% more or less light is let through: with 1,000,000 before, 985,000 gives 0.015 and
  // passes, 970,000 gives 0.03 and fails.
  expect(Math.abs((await light()) / before - 1)).toBeLessThan(0.02);
});

test("what can't be shown says so in its place, and the page goes on", async ({ visit }) => {
  const page = await visit("/");
  await stage(page);
  const tag = page.locator("#stage > .book-model__tag");

  // no context to be had, and a build that fails after it has one
  for (const spoil of ["getContext", "append"] as const) {
    const result = await page.evaluate(
      ([url, fault]) => {
        const place = document.querySelector<HTMLElement>("#stage")!;
        const made: RenderingContext[] = [];
        const { getContext } = HTMLCanvasElement.prototype;
        // Notes the contexts handed out during the mount, so that those still alive afterwards can
        // be counted.
        HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, ...asked: [string]) {
          const context = fault === "getContext" ? null : getContext.apply(this, asked);
          if (context) made.push(context);
          return context;
        } as typeof getContext;
        if (fault === "append")
          place.append = () => {
            throw new Error("no room");
          };
        const viewer = VPL_BOOK3D.mount(place, url!, {});
        HTMLCanvasElement.prototype.getContext = getContext;
        // The faulty append is the element's own property; deleting it lets the inherited one
        // through again for the next round.
        delete (place as Partial<HTMLElement>).append;
        return { viewer, kept: made.filter((context) => !(context as WebGL2RenderingContext).isContextLost()).length };
      },
      [WAND, spoil],
    );
    expect(result).toEqual({ viewer: null, kept: 0 });
    await expect(tag).toHaveText("3D 模型载入失败");
    expect(await viewers(page)).toEqual([]);
  }

  const show = (url: string) =>
    page.evaluate((address) => {
      VPL_BOOK3D.mount(document.querySelector<HTMLElement>("#stage"), address, { pauseWhenOffscreen: true });
    }, url);
  await show("assets/instruments/none.glb");
  await expect(tag).toHaveText("3D 模型载入失败");
  await expect(page.locator("#stage > *")).toHaveCount(1);
  // Unlike a mount that returned null, a viewer whose file could not be loaded stays listed,
  // neither ready nor running.
  expect(await viewers(page)).toMatchObject([{ ready: false, running: false }]);
  await show(WAND);
  await ready(page);
  await expect(tag).toHaveCount(0);
});
