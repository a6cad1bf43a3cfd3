/*
 * Feeds generated photos to the palm page, alone and inside the shell's frame. The plain grey
 * pictures have known brightness, so the displayed numbers tell which photo was read. Further
 * tests delay the decoding to mix up the order of arrival, and follow the height messages by which
 * the page inside sets the size of its frame.
 */
import type { Page } from "@playwright/test";
import { expect, INSIDE, NO_MODELS, openModule, PHONE, test } from "./kit.ts";

const RETRY = "请选择 JPG、PNG 或 WebP 手掌照片";

/** A photo of one grey, as a browser would save it. */
async function photo(page: Page, grey: number, name = "palm.png") {
  const address = await page.evaluate((level) => {
    const canvas = Object.assign(document.createElement("canvas"), { width: 480, height: 640 });
    const context = canvas.getContext("2d")!;
    context.fillStyle = `rgb(${level}, ${level}, ${level})`;
    context.fillRect(0, 0, 480, 640);
    return canvas.toDataURL();
  }, grey);
  // Everything after the comma of a data URL is the base64 content, which becomes the bytes of the
  // file.
  return { name, mimeType: "image/png", buffer: Buffer.from(address.split(",")[1]!, "base64") };
}

test("a palm's photo is read, corrected and reported without a single request", async ({ visit }) => {
  const page = await visit("/palm-talent.html", { size: PHONE });
  // The page's own loading must be over before requests are recorded, or it would be counted too.
  await page.waitForLoadState("networkidle");
  const requests: string[] = [];
  page.on("request", (request) => requests.push(request.url()));
  const input = page.getByLabel("手掌照片", { exact: true });
  await input.setInputFiles(await photo(page, 135));
  // One even grey of 135 gives a brightness of 135 and no variation at all, hence the zeros.
  await expect(page.locator("#mysticPalmMetrics strong")).toHaveText(["42 / 100", "135", "0.0", "0%"]);
  await expect(page.getByRole("status")).toHaveText(/^照片可读度偏低/);
  await expect(page.getByRole("checkbox", { checked: true })).toHaveCount(0);
  for (const box of await page.getByRole("checkbox").all()) await box.check();
  await page.getByRole("button", { name: "生成完整报告" }).click();
  await expect(page.getByText("这次排在前面的是“梦境与想象工作”，其次是“占卜复盘”")).toBeVisible();

  await input.setInputFiles({ name: "palm.heic", mimeType: "image/heic", buffer: Buffer.from("ftypheic") });
  // A file that can't be decoded also takes back the earlier result: the report is hidden and no
  // new one can be made.
  await expect(page.getByRole("status")).toHaveText(RETRY);
  await expect(page.getByRole("heading", { name: "你的学习偏好报告" })).toBeHidden();
  await expect(page.getByRole("button", { name: "生成完整报告" })).toBeDisabled();
  expect(requests).toEqual([]);
});

test("only the latest photo counts, whatever becomes of an earlier one", async ({ visit }) => {
  const page = await visit("/palm-talent.html");
  // The first photos take long; the test says when they are there.
  await page.evaluate(() => {
    // The real decoder is kept before the global is replaced, since the replacement still needs
    // it.
    const decode = createImageBitmap as (file: Blob) => Promise<ImageBitmap>;
    const arrivals: Record<string, () => void> = {};
    Object.assign(window, {
      arrivals,
      createImageBitmap: async (file: File) => {
        // The file's name decides its fate: a name starting with "slow" waits until the test
        // releases it, and one ending with "broken" then fails.
        if (file.name.startsWith("slow")) await new Promise<void>((arrive) => (arrivals[file.name] = arrive));
        if (file.name.endsWith("broken")) throw new DOMException("The source image could not be decoded.");
        return decode(file);
      },
    });
  });
  const arrive = (name: string) =>
    page.evaluate(async (file) => {
      (window as unknown as { arrivals: Record<string, () => void> }).arrivals[file]!();
      // A wrong update would come shortly after the release, so this gives it time to show.
      await new Promise((done) => setTimeout(done, 300));
    }, name);
  const input = page.getByLabel("手掌照片", { exact: true });
  const brightness = page.locator("#mysticPalmMetrics strong").nth(1);

  await input.setInputFiles(await photo(page, 60, "slow"));
  await input.setInputFiles(await photo(page, 70, "slow broken"));
  await input.setInputFiles(await photo(page, 200));
  await expect(brightness).toHaveText("200");
  // Neither a late success nor a late failure may replace the 200 of the photo chosen last.
  await arrive("slow");
  await arrive("slow broken");
  await expect(brightness).toHaveText("200");

  await input.setInputFiles(await photo(page, 80, "slow later"));
  await page.getByRole("button", { name: "清除照片" }).click();
  // Clearing counts as the newer step, so a photo still being decoded must not come back.
  await arrive("slow later");
  await expect(brightness).toHaveCount(0);
  await expect(page.getByRole("status")).toHaveText("请选择一张手掌完整、手指朝上的清晰照片。");
});

test("the shell's frame grows with the report and shrinks again", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, size: PHONE, engine: {}, routes: NO_MODELS });
  const room = await openModule(page, "灵性探究", "学习天赋测试");
  const frame = room.locator("[data-palm-frame]");
  const inside = frame.contentFrame();
  const height = () => frame.evaluate((element: HTMLIFrameElement) => element.offsetHeight);
  await inside.getByLabel("手掌照片", { exact: true }).setInputFiles(await photo(page, 135));
  await expect(inside.getByText("42 / 100")).toBeVisible();
  await expect.poll(height).toBeLessThan(1200);
  const small = await height();
  await inside.getByRole("button", { name: "生成完整报告" }).click();
  await expect.poll(height).toBeGreaterThan(small + 800);
  await expect(inside.getByRole("heading", { name: "你的学习偏好报告" })).toBeInViewport();
  await inside.getByLabel("这是哪只手").selectOption("右手"); // read anew: the report goes
  // Exactly the old height: the page inside has to measure its content and not the room that the
  // grown frame gives it.
  await expect.poll(height).toBe(small);
});

test("the frame follows its own page only, however long that is", async ({ visit }) => {
  const page = await visit("/", {
    session: INSIDE,
    engine: {},
    routes: {
      "**/palm-talent.html*": (route) => route.fulfill({ contentType: "text/html", body: "<p>掌纹</p>" }),
    },
  });
  await openModule(page, "灵性探究", "学习天赋测试");
  const frame = page.locator("[data-palm-frame]");
  const post = (height: unknown) =>
    frame.evaluate((element: HTMLIFrameElement, value) => {
      // `eval` runs the code in the frame's own window, so the message counts as sent by the
      // frame. Calling `postMessage` from here would make the shell the sender.
      const inside = element.contentWindow as Window & { eval(code: string): void };
      inside.eval(`parent.postMessage({ type: "vpl-palm-height", height: ${JSON.stringify(value)} }, "*")`);
    }, height);
  await expect(frame.contentFrame().getByText("掌纹")).toBeVisible();
  // The heights build on each other: a numeric text is accepted, 199 is ignored and leaves 900,
  // 200 is accepted but raised to 560, fractions are rounded, and 3000 is not cut.
  for (const [height, shown] of [
    ["900", "900px"],
    [199, "900px"],
    [200, "560px"],
    [1234.6, "1235px"],
    [3000, "3000px"],
  ] as const) {
    await post(height);
    await expect(frame).toHaveCSS("height", shown);
  }
  // Here the shell's window is the sender, so 700 must be ignored. The 199 after it is ignored as
  // well and could not hide a wrong 700.
  await page.evaluate(() => postMessage({ type: "vpl-palm-height", height: 700 }, "*"));
  await post(199);
  await expect(frame).toHaveCSS("height", "3000px");
});
