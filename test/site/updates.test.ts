/*
 * Checks how the shell reports a new version from two sources: a manifest fetched over the network
 * and an updater that a desktop host puts on window. Both lead to the same button, whose label
 * carries the version; failures on the way must be told without losing what is already known.
 */
import { expect, INSIDE, test } from "./kit.ts";

test("news of a version is quiet until it is opened, and promises no download that does not exist", async ({
  visit,
}) => {
  // The update is marked as mandatory and still must not pop up. It has no downloadUrl, so the
  // dialog may not offer a download page, and the tags in the note must appear as text.
  const manifest = { latestVersion: "3.1.0", notes: ["<b>新</b>"], mandatory: true };
  const page = await visit("/", { session: INSIDE, engine: {}, routes: { "**/assets/update.json*": manifest } });
  await expect(page.locator("#toastRoot")).not.toContainText("3.1.0");
  await page.getByRole("button", { name: "软件更新 · 发现新版本 v3.1.0" }).click();
  const dialog = page.getByRole("dialog");
  await expect(dialog.getByRole("status")).toHaveText("发现新版本 v3.1.0（重要更新）");
  await expect(dialog.getByText("<b>新</b>")).toBeVisible();
  await expect(dialog.getByText("清单未提供 downloadUrl：不会伪造下载地址或安装包。")).toBeVisible();
  await expect(dialog.getByRole("button", { name: "打开下载页" })).toHaveCount(0);

  await page.unroute("**/assets/update.json*");
  // The next check fails on the server. The message says so, while the version found earlier stays
  // in the dialog.
  await page.route("**/assets/update.json*", (route) => route.fulfill({ status: 500 }));
  await dialog.getByRole("button", { name: "检查更新" }).click();
  await expect(page.getByText("检查更新失败，请稍后再试")).toBeVisible();
  await expect(dialog.getByRole("status")).toHaveText("发现新版本 v3.1.0（重要更新）");
});

test("a restart that the desktop refuses says why", async ({ visit, page }) => {
  // The updater must exist before the page's own scripts run, so it is added ahead of visit.
  await page.addInitScript(() => {
    Object.assign(window, {
      VPL_DESKTOP_UPDATE: {
        check: () => ({ latestVersion: "9.0.0" }),
        install: () => ({ ok: true, needsRestart: true }),
        // Installing succeeds and asks for a restart, which then fails; the reason in the
        // rejection has to reach the user.
        relaunch: () => Promise.reject(new Error("还有窗口没有保存")),
      },
    });
  });
  await visit("/", { session: INSIDE, engine: {} });
  await page.getByRole("button", { name: "软件更新 · 发现新版本 v9.0.0" }).click();
  await page.getByRole("button", { name: "安装并重启" }).click();
  await page.getByRole("button", { name: "重新启动" }).click();
  await expect(page.getByText("重启入口不可用：还有窗口没有保存")).toBeVisible();
});
