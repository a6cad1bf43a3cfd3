/*
 * Walks through the divination room: the chart reading answers within the page, while the shield
 * chart opens in a frame of its own once its door is entered. The second test asks for a reading
 * without a profile.
 */
import { expect, INSIDE, NO_MODELS, openModule, person, saved, test } from "./kit.ts";

test("behind each door its table: the chart is read here, the others have pages of their own", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, routes: NO_MODELS, storage: saved(person("1")) });
  await openModule(page, "占卜区");
  const tab = (name: string) => page.getByRole("button", { name, exact: true });
  await tab("进入星盘占卜").click();
  await page.getByLabel("主题").selectOption({ label: "爱情与亲密关系" });
  await page.getByRole("button", { name: "开始解读" }).click();
  // The s flag lets the dots run across line breaks, so the three pieces must come in this order
  // but may stand on different lines.
  await expect(page.locator("#adResult")).toContainText(/爱情与亲密关系.*12 \/ 12.*先说你关心的部分/s);

  await tab("地占盾盘").click();
  // Choosing the table shows its door and loads nothing yet.
  await expect(page.locator("iframe.ritual-frame")).toHaveCount(0);
  await tab("进入地占盾盘").click();
  await expect(page.frameLocator("iframe.ritual-frame").getByLabel("你的问题")).toBeVisible();
  // What lies on a table stays there until somebody chooses again; leaving the room and coming back opens it anew.
  await openModule(page, "占卜区");
  await expect(page.locator("iframe.ritual-frame")).toBeVisible();
  // Choosing again, even the same table, clears the open frame and brings its door back.
  await tab("地占盾盘").click();
  await expect(tab("进入地占盾盘")).toBeVisible();
});

test("without a profile the reading says what is missing and can be tried again", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, routes: NO_MODELS });
  await openModule(page, "占卜区");
  await page.getByRole("button", { name: "进入星盘占卜" }).click();
  await page.getByRole("button", { name: "开始解读" }).click();
  await expect(page.getByText("请先在“我的 → 出生档案”完成星盘计算。")).toBeVisible();
  // The button must not stay locked after the refusal, since the profile can be added and the
  // reading repeated.
  await expect(page.getByRole("button", { name: "开始解读" })).toBeEnabled();
});
