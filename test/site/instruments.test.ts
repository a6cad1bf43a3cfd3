import { expect, INSIDE, openModule, test } from "./kit.ts";

test("the instruments go round, and a model that fails leaves the ways on", async ({ visit, page }) => {
  // The viewer as it is when no model can be read: its notice takes the place of all that the stage held.
  await page.addInitScript(() => {
    const mount = (stage: Element) => {
      stage.textContent = "3D 模型载入失败";
    };
    Object.assign(window, { VPL_BOOK3D: { mount, unmount() {} } });
  });
  await visit("/", { session: INSIDE, engine: {}, routes: { "**/book3d.mjs*": null } });
  await openModule(page, "实践功能区");
  const name = page.locator(".inst-head h2");
  await expect(name).toHaveText("所罗门权杖");
  await expect(page.getByText("3D 模型载入失败")).toBeVisible();
  await page.getByRole("button", { name: "上一件" }).press("Enter");
  await expect(name).toHaveText("仪式台");
  await expect(page.getByText("14 / 14 · 3D 建模")).toBeVisible();
  await page.getByRole("button", { name: "下一件" }).click();
  await expect(name).toHaveText("所罗门权杖");
  await page.getByRole("tab", { name: "古典魔法腰带" }).click();
  await expect(page.getByRole("img", { name: "古典魔法腰带 正确写法" })).toBeVisible();
  await expect(page.getByText("原站未提供独立建模")).toBeVisible();
});
