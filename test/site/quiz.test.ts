/*
 * Takes the quiz in both of its forms: all thirty questions on one leaf in the shell, and one
 * after another on the engine page. The first checks that a gap is pointed out and that answers
 * outlast reopening the module; the second checks stepping back, the changing button and a fresh
 * start.
 */
import { expect, INSIDE, NO_MODELS, openModule, PHONE, test } from "./kit.ts";

test("the whole quiz on one leaf asks for what is missing, and keeps what was answered", async ({ visit }) => {
  const page = await visit("/", { session: INSIDE, size: PHONE, routes: NO_MODELS });
  let room = await openModule(page, "灵性探究", "神秘学家测试");
  // A function, because `room` is assigned again later and the questions must be looked up in the
  // current one.
  const questions = () => room.getByRole("group");
  const result = room.getByRole("button", { name: "查看结果" });
  await expect(questions()).toHaveCount(30);
  for (let index = 0; index < 30; index += 1) {
    // Leaves out index 16, the seventeenth question; the page has to lead there by itself.
    if (index !== 16) await questions().nth(index).getByText(/^D/).click();
  }
  await result.click();
  await expect(page.getByText("还有题目没有选择")).toBeVisible();
  await expect(questions().nth(16)).toBeInViewport();
  await expect(questions().nth(16).getByRole("radio").first()).toBeFocused();
  // From the first radio button, the arrow wraps round to the last and selects it.
  await page.keyboard.press("ArrowUp"); // the last answer, D

  room = await openModule(page, "灵性探究", "神秘学家测试");
  // No question is answered after reopening, so a result appears only if all thirty answers were
  // kept.
  await result.click();
  await expect(room.getByRole("heading", { name: "马尔西利奥·费奇诺" })).toBeInViewport();
  await expect(room.getByText("次要倾向：雅各布·伯麦")).toBeVisible();
});

test("one question after another: back, on, and anew", async ({ visit }) => {
  const page = await visit("/engine/");
  await page.getByRole("button", { name: "进入" }).first().click();
  await page.locator('[data-panel="guidancePanel"]').click();
  await page.locator("summary", { hasText: "测测你与哪位神秘学家最像" }).click();
  const quiz = page.locator("#occultistQuiz");
  const answer = (letter: string) => quiz.locator(`[data-answer="${letter}"]`);
  const next = quiz.locator("[data-quiz-next]");
  await quiz.getByRole("button", { name: "开始测试" }).click();
  await expect(quiz.locator("[data-quiz-question]")).toBeFocused();
  await expect(quiz.getByRole("button", { name: "上一题" })).toBeDisabled();
  await expect(next).toBeDisabled();
  await answer("B").click();
  await next.click();
  await quiz.getByRole("button", { name: "上一题" }).click();
  await expect(answer("B")).toHaveAttribute("aria-pressed", "true");
  // The step back led to question 1 again, so the loop covers all thirty and replaces the B given
  // there with A.
  for (let question = 1; question <= 30; question += 1) {
    await expect(quiz.getByText(`题 ${question} / 30`)).toBeVisible();
    await answer("A").click();
    await expect(next).toHaveText(question === 30 ? "查看结果" : "下一题");
    await next.click();
  }
  await expect(quiz.getByRole("heading", { name: "约翰内斯·罗伊希林" })).toBeFocused();
  await expect(quiz.getByText("并列次人格")).toBeHidden();
  await quiz.getByRole("button", { name: "重新测试" }).click();
  await quiz.getByRole("button", { name: "开始测试" }).click();
  await expect(quiz.locator('[aria-pressed="true"]')).toHaveCount(0);
});
