/*
 * Puts the ritual frame's stylesheet and script into a bare page and checks that a block counts as
 * reached once it scrolls into view, however tall it is.
 */
import { RITUAL_FRAME_CSS, RITUAL_FRAME_JS } from "../../src/pages/shell/rituals/frame-style.ts";
import { expect, test } from "./kit.ts";

test("a ritual document shows its blocks as they are reached, even one of many screens", async ({ page }) => {
  await page.setContent(`<div class="panel" style="height: 30000px">长卷</div><article>后文</article>`);
  await page.addStyleTag({ content: RITUAL_FRAME_CSS });
  // The script runs twice over one document, so a repeated run must not break the showing.
  for (const _ of ["first load", "again"]) await page.evaluate(RITUAL_FRAME_JS);
  await expect(page.locator(".panel")).toHaveCSS("opacity", "1");
  await expect(page.locator("article")).not.toHaveClass(/is-in/);
  await page.locator("article").scrollIntoViewIfNeeded();
  await expect(page.locator("article")).toHaveClass(/is-in/);
});
