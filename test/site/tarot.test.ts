/*
 * Plays the tarot table as a reader would, by keyboard, mouse and touch, then searches the card
 * index and draws from the shell. On the table the order is fixed: shuffle, expand the fan, pick
 * as many cards as the spread has places, turn them over, open the reading. The tests mostly look
 * at what is visible or focused; where that doesn't tell enough, snapshot reads the table's own
 * state.
 */
import type { Page } from "@playwright/test";
import { expect, INSIDE, PHONE, test } from "./kit.ts";

const TABLE = "/tarot-original.html";

type Oracle = { snapshot(): Record<string, unknown> };
/**
 * Reads the state through a global that the table page provides, so it works there and not in the
 * shell.
 */
const snapshot = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { __tarotOracle: Oracle }).__tarotOracle.snapshot());

/**
 * The double click is deliberate: the first press spreads the fan, and the second lands on
 * whatever has appeared under the pointer. The delay holds each press down for 60 milliseconds.
 */
async function spreadOut(page: Page): Promise<void> {
  await page.click("#tarotShuffle");
  await page.dblclick("#tarotExpand", { delay: 60 });
}

test("a whole reading by keyboard alone", async ({ visit }) => {
  const page = await visit(TABLE);
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await page.focus("#tarotReversals");
  await press("Space", "Tab", "Enter");
  // The focus has to move on to the next button by itself. Waiting for it also keeps the following
  // Enter from arriving too early.
  await expect(page.locator("#tarotExpand")).toBeFocused();
  // Enter spreads the fan, then Home and End go to its ends, and the Enter after each picks the
  // card there.
  await press("Enter", "Home", "Enter", "End", "Enter");
  // A picked card gives its place up to its neighbour, and the fan stays one stop of the Tab key.
  await expect(page.getByLabel("抽取牌背位置 77", { exact: true })).toBeFocused();
  await expect(page.locator('#tarotDeckFan [tabindex="0"]')).toHaveCount(1);
  // The first Enter picks the third and last card, the position 77 that was just focused; the
  // other three turn the cards over.
  await press("Enter", "Enter", "Enter", "Enter");
  await expect(page.locator("#tarotStatus")).toHaveText("牌面已经全部翻开；可自行解读，或使用下方解读。");
  await press("Enter");
  await expect(page.locator("#tarotReadingTitle")).toBeFocused();
  await expect(page.locator("#tarotReadingEvidence li")).toHaveCount(3);
  await expect(page.getByText("询问本次占卜结果")).toBeHidden();
});

test("a change of the question's frame starts the table anew", async ({ visit }) => {
  const page = await visit(TABLE);
  // With motion allowed the shuffle takes time, so the spread can be changed while it is still
  // running.
  await page.emulateMedia({ reducedMotion: "no-preference" });
  await page.click("#tarotShuffle");
  await page.selectOption("#tarotSpread", "one");
  await page.waitForTimeout(1000); // longer than a shuffle takes
  // A shuffle that finished late would have left another phase and a full deck here.
  expect(await snapshot(page)).toMatchObject({ phase: "idle", spreadId: "one", deckCount: 0 });
  await spreadOut(page);
  // Where the second press of a double click fell, there is a card by now.
  expect(await snapshot(page)).toMatchObject({ phase: "expanded", selectedCount: 0 });
  await page.focus('[data-deck-index="5"]');
  await page.keyboard.press("Enter");
  // The spread has one place, so a single card fills it and the whole fan of 78 is locked, the
  // picked card included.
  await expect(page.locator("#tarotDeckFan :disabled")).toHaveCount(78);
  await page.locator(".either").getByText("韦特塔罗").click();
  await expect(page.locator("#tarotStatus")).toHaveText("已切换为韦特塔罗，请重新洗牌。");
  await expect(page.locator("#tarotDrawnCards button")).toHaveCount(0);
});

test.describe("by thumb", () => {
  test.use({ hasTouch: true, isMobile: true, contextOptions: { reducedMotion: "no-preference" } });

  test("whatever card stands in the middle of the fan is the one that is drawn", async ({ visit }) => {
    const page = await visit(TABLE, { size: PHONE });
    await page.tap("#tarotShuffle");
    await page.tap("#tarotExpand");
    const view = page.locator(".band__view");
    // Tries the first card, one from within and the last, as the ends are where an offset would
    // show. Together they fill the spread.
    for (const place of [0, 45, 77]) {
      // The strips of the fan are 44 pixels apart, and the view settles on them.
      await view.evaluate((element, left) => element.scrollTo(left, 0), place * 44);
      // Waits until the view rests at exactly 0, 1980 or 3388 pixels; a tap during the movement
      // could hit a neighbour.
      await expect.poll(() => view.evaluate((element) => element.scrollLeft)).toBe(place * 44);
      const { x, y, width } = (await view.boundingBox())!;
      // Taps a point of the screen and not an element, because the question is which card lies
      // there.
      await page.touchscreen.tap(x + width / 2, y + 80);
      await expect(page.locator(`[data-deck-index="${place}"]`)).toHaveAttribute("aria-pressed", "true");
    }
    await expect(page.locator("#tarotStatus")).toHaveText("抽牌完成，请逐张翻牌。");
  });
});

test("the index finds cards by their words and fetches a picture when its card is opened", async ({ visit }) => {
  const pictures: string[] = [];
  const page = await visit(TABLE, {
    routes: {
      "**/assets/divination/cards*/**": (route) => {
        pictures.push(new URL(route.request().url()).pathname);
        return route.fulfill({ status: 404 });
      },
    },
  });
  // The spaces around the word must not count: all 14 cards of the suit are found.
  await page.fill("#tarotLearnSearch", " 圣杯 ");
  await page.selectOption("#tarotLearnArcana", "cups");
  await expect(page.locator("#tarotLearnStatus")).toHaveText("显示 14 / 78 张 · 牌图仅在展开单牌时载入");
  expect(pictures).toEqual([]);
  await page.click("text=圣杯骑士");
  // A picture that isn't there leaves the card with its name.
  await expect(page.locator('.card.is-bare[data-name="圣杯骑士"]')).toBeVisible();
  // The card stays open while the deck changes, so its picture is fetched once more from the other
  // deck's folder. The exact list also shows that the missing picture isn't asked for again.
  await page.selectOption("#tarotLearnDeck", "waite");
  await expect
    .poll(() => pictures)
    .toEqual(["/assets/divination/cards/cups-knight.webp", "/assets/divination/cards-waite/cups-knight.webp"]);
});

test("the shell draws from the engine's deck, each card with its place", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE });
  // Books lead here; any element with the action does.
  await page.locator("#page").evaluate((place) => {
    place.insertAdjacentHTML("beforeend", '<button data-action="tarot-draw">抽牌</button>');
  });
  // The event goes straight to the button, so it needn't be visible or free of other elements.
  await page.locator('[data-action="tarot-draw"]').dispatchEvent("click");
  await page.getByLabel("牌阵").selectOption("celtic-cross");
  await page.getByLabel("启用逆位").check();
  await page.getByRole("button", { name: "开始抽牌" }).click();
  const cards = page.locator("#ttResult .tarot-card");
  await expect(cards).toHaveCount(10);
  await expect(cards.last().locator("b")).toHaveText("综合走向");
  // How many cards are reversed is left to chance. The test therefore compares two signs of it,
  // the class and the word, whose counts must match even when there are none.
  const turned = await page.locator("#ttResult .is-reversed").count();
  await expect(cards.filter({ hasText: "逆位" })).toHaveCount(turned);
  await expect(page.locator("#ttResult small")).toHaveText("牌阵：凯尔特十字 · 主题：综合近况 · 解读质量分：12 / 12");
});
