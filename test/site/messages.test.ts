/*
 * Asks for a message twice: without the ticked box the page only points to the prayers, and with
 * it a quote of at least four characters appears.
 */
import { expect, INSIDE, NO_MODELS, openModule, test } from "./kit.ts";

test("a message comes after the prayers", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, routes: NO_MODELS, engine: {} });
  const content = await openModule(page, "灵性探究", "天使讯息");
  const listen = page.getByRole("button", { name: "聆听讯息" });
  await listen.click();
  await expect(page.getByText("请先确认已依次念诵祷文")).toBeVisible();
  await page.getByRole("checkbox").check();
  await listen.click();
  await expect(content.locator("blockquote")).toHaveText(/.{4,}/);
});
