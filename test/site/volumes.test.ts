/*
 * Turns the volumes on a stage whose hosts are written into the page by hand, then enters one;
 * each step starts from the volume the last one left.
 */
import { expect, INSIDE, test } from "./kit.ts";

test("the volumes go round by button, key and finger", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {} });
  await page.locator('.nav__item[data-tab="hub"]').click();
  await page.evaluate(() => {
    const hosts = `<div id="stageHost"></div><div id="slotsHost"></div><button data-action="volume-prev">起</button>`;
    document.querySelector("#page")!.innerHTML = hosts;
  });
  const pressed = page.locator('.stage__tick[aria-pressed="true"]');
  await page.getByRole("button", { name: "起" }).click();
  await expect(pressed).toHaveText("Ⅶ");
  await page.locator("#stage").press("ArrowRight");
  await expect(pressed).toHaveText("Ⅰ");
  // The rows run in order. 40 pixels across is too little to turn, 60 across with 50 down is too
  // steep; 60 with 20 turns, leftwards on and rightwards back.
  for (const [across, down, volume] of [
    [-40, 0, "Ⅰ"],
    [-60, 50, "Ⅰ"],
    [-60, 20, "Ⅱ"],
    [60, 20, "Ⅰ"],
  ] as const) {
    await page.mouse.move(640, 200);
    await page.mouse.down();
    await page.mouse.move(640 + across, 200 + down);
    await page.mouse.up();
    await expect(pressed).toHaveText(volume);
  }
  await page.getByRole("button", { name: "进入本卷" }).click();
  await expect(page.getByRole("dialog").getByText("SLOT 04")).toBeVisible();
});
