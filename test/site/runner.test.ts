/*
 * Opens the legacy runner over an open dialog and checks which addresses it takes, what it shows,
 * and that the browser's Back closes it alone, with the focus returned to the dialog.
 */
import { expect, INSIDE, test } from "./kit.ts";

test("the runner shows pages of the web, no scripts, and leaves the dialog beneath as it was", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, engine: {}, routes: { "**/legacy/**": { ok: true } } });
  const open = (options: object) =>
    page.evaluate((given) => (window as unknown as { openLegacy(o: object): void }).openLegacy(given), options);
  for (const url of ["javascript:alert(1)", " JaVaScript:alert(1)", "data:text/html,x"]) await open({ url });
  await expect(page.locator("#legacyRunner")).toHaveCount(0);
  await page.getByRole("button", { name: "目录", exact: true }).click();
  const entry = page.getByRole("dialog", { name: "目录" }).getByRole("button").nth(1);
  await expect(entry).toBeFocused();
  await open({ panel: "a b", title: "<i>目录" });
  // Asks the newest frame for the address it really reached, not for an attribute. It polls
  // because the frame's navigation takes time.
  await expect.poll(() => page.frames().at(-1)!.url()).toContain("/legacy/index.html?embed=1&panel=a%20b");
  await expect(page.locator("#runnerName")).toHaveText("<i>目录");
  await expect(page.locator("#runnerBack")).toBeFocused();
  // Back must use up only the runner's step, so the directory beneath stays open and the app stays
  // inert.
  await page.goBack();
  await expect(page.locator("#legacyRunner")).toBeHidden();
  await expect(entry).toBeFocused();
  await expect(page.locator("#app")).toHaveAttribute("inert");
});
