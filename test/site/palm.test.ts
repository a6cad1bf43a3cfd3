import { expect, INSIDE, openModule, test } from "./kit.ts";

test("the palm test's frame follows its own page only", async ({ visit }) => {
  const page = await visit("/", {
    session: INSIDE,
    engine: {},
    routes: {
      "**/palm-talent.html*": (route) => route.fulfill({ contentType: "text/html", body: "<p>掌纹</p>" }),
    },
  });
  await openModule(page, "灵性探究");
  await page.getByRole("tab", { name: "学习天赋测试" }).click();
  const frame = page.locator("[data-palm-frame]");
  const post = (height: unknown) =>
    frame.evaluate((element: HTMLIFrameElement, value) => {
      const inside = element.contentWindow as Window & { eval(code: string): void };
      inside.eval(`parent.postMessage({ type: "vpl-palm-height", height: ${JSON.stringify(value)} }, "*")`);
    }, height);
  await expect(frame.contentFrame().getByText("掌纹")).toBeVisible();
  for (const [height, shown] of [
    ["900", "900px"],
    [199, "900px"],
    [200, "560px"],
    [1234.6, "1235px"],
    [3000, "2600px"],
  ] as const) {
    await post(height);
    await expect(frame).toHaveCSS("height", shown);
  }
  await page.evaluate(() => postMessage({ type: "vpl-palm-height", height: 700 }, "*"));
  await post(199);
  await expect(frame).toHaveCSS("height", "2600px");
});
