/*
 * Checks the psalm of a name in the shell: typed names, the current guardian's name, refused input
 * and a text that fails to load. The first test controls when the engine answers, the second
 * whether the psalm file arrives. In both, the calculated number and the psalm's text are looked
 * at separately.
 */
import { answer, expect, INSIDE, LATER, NO_MODELS, openModule, PHONE, test } from "./kit.ts";

/**
 * Either spelling may be empty; with no vocalized name, the English one is expected in the field.
 */
const guardian = (vocalizedName: string, english: string) => ({ guardianAngel: { vocalizedName, english } });

test("the psalm of a name: what somebody writes stays when the guardian's name arrives", async ({ visit }) => {
  const page = await visit("/", {
    session: INSIDE,
    size: PHONE,
    routes: NO_MODELS,
    engine: { restoreProfiles: LATER, currentProfile: guardian("", "SHMNAEL") },
  });
  const room = await openModule(page, "灵性探究", "个人护符诗篇");
  const name = room.getByLabel("希伯来姓名或已确认拉丁拼写");
  const useGuardian = room.getByRole("button", { name: "使用当前守护天使名" });
  await name.fill("מיכאל");
  await expect(room.getByRole("heading", { name: "第 101 篇" })).toBeVisible();
  await expect(room.getByText("我要歌唱慈爱和公平")).toBeVisible();
  await expect(useGuardian).toBeDisabled();
  // The button wakes up with this answer, but the name typed before it must not be replaced.
  await answer(page, 0, [guardian("KATIEL", "")]);
  await expect(useGuardian).toBeEnabled();
  await expect(name).toHaveValue("מיכאל");

  await useGuardian.click();
  await expect(name).toHaveValue("SHMNAEL"); // the current person's, not the first one's
  await expect(room.getByRole("status")).toHaveText("计算完成 · 4 个希伯来辅音 · 对应第 6 篇");

  await name.fill("张Li");
  await name.press("Enter");
  await expect(room.getByText("中文汉字没有原生 Gematria；请先输入自己确认的无声调拼音。")).toBeVisible();
  // A refused name also takes away the result of the one before.
  await expect(room.getByRole("heading", { name: "第 6 篇" })).toBeHidden();
});

test("a psalm whose text doesn't arrive keeps its calculation, and the next one asks again", async ({ visit }) => {
  // The route reads this at each request, so changing it repairs the next load.
  let isBroken = true;
  const page = await visit("/", {
    session: INSIDE,
    engine: {},
    routes: {
      ...NO_MODELS,
      "**/psalms-zh-cuv.json": (route) => (isBroken ? route.fulfill({ status: 503 }) : route.continue()),
    },
  });
  const room = await openModule(page, "灵性探究", "个人护符诗篇");
  await expect(room.getByText("诗篇正文请求失败（503），请刷新页面后重试。")).toBeVisible();
  await expect(room.getByRole("heading", { name: "第 23 篇" })).toBeVisible(); // nobody is saved: Zevaved
  isBroken = false;
  await room.getByRole("button", { name: "计算护符诗篇" }).click();
  await expect(room.getByText("耶和华是我的牧者")).toBeVisible();
});
