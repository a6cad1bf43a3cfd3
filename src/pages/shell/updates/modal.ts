/*
 * Shows the update dialog and carries out what its buttons ask of the checker. The body is drawn
 * from the present state and drawn again after a check, and since that replaces its buttons, they
 * are bound anew each time. Results of downloading, installing and relaunching go into the status
 * line, and some of them reveal a button that was hidden until then.
 */
import { sentenceOf } from "../../../ui/arrive.ts";
import { fill, html } from "../../../ui/html.ts";
import { kesh } from "../frame/content.ts";
import { $ } from "../frame/dom.ts";
import { closeButton } from "../frame/markup.ts";
import { openModal } from "../frame/modal.ts";
import { toast } from "../frame/toast.ts";
import { updateBodyHTML } from "./body.ts";
import { runUpdateCheck } from "./check.ts";
import { MODULE_MISSING, updateChecker, updateStateSafe, writeStatus } from "./status.ts";

export function updateModal(): void {
  const checker = updateChecker();
  if (!checker) {
    toast(MODULE_MISSING);
    return;
  }
  openModal({
    kicker: "UPDATUM · 软件更新",
    title: "检查更新",
    sub: `VESPERLANTIUM · Keshara · 当前 v${kesh().version}${checker.bridge ? " · 桌面端" : " · Web"}`,
    wide: true,
    body: html`<div class="update" id="updateBodyWrap">${updateBodyHTML()}</div>`,
    footer: html`${closeButton("关闭", "btn btn--ghost")}<button class="btn btn--gold" type="button" id="updateCheckBtn">检查更新</button>`,
    onMount(root) {
      const body = $("#updateBodyWrap", root)!;
      bindUpdateModalActions(body);
      const repaint = () => {
        // A check can outlast the dialog; once the body has left the document there is nothing to
        // repaint.
        if (!body.isConnected) return;
        fill(body, updateBodyHTML());
        // The listeners went with the old buttons, so binding must follow the fill. The check
        // button sits in the footer, outside this body, and is therefore bound once.
        bindUpdateModalActions(body);
      };
      $("#updateCheckBtn", root)!.addEventListener("click", async () => {
        writeStatus(body, "updateStatus", "正在检查更新…");
        // A completed check has already repainted through the callback; when undefined comes back,
        // this call replaces the waiting sentence with the known state.
        if (!(await runUpdateCheck(root, repaint))) repaint();
      });
    },
  });
}

const UNKNOWN = "未知原因";

/** Wires what the body offers: download, installation, and the new start after them. */
function bindUpdateModalActions(root: ParentNode): void {
  const say = (text: string) => writeStatus(root, "updateStatus", text);
  const reveal = (id: string) => $(`#${id}`, root)?.removeAttribute("hidden");
  // Which buttons exist depends on the state the body was drawn from, so a missing one is simply
  // passed over.
  const on = (id: string, act: (button: HTMLButtonElement) => unknown) => {
    const button = $<HTMLButtonElement>(`#${id}`, root);
    button?.addEventListener("click", () => act(button));
  };

  on("updateDownloadBtn", () => {
    const result = updateChecker()?.download();
    if (!result) toast(MODULE_MISSING);
    else if (result.ok) {
      say("已打开下载地址，请按发布页说明下载安装。");
      reveal("updateReloadBtn");
      toast("已打开下载地址");
    } else if (result.reason === "no-download-url") {
      say("清单未提供 downloadUrl，本程序不会伪造下载地址。");
      toast("清单未提供下载地址");
    } else say(`下载入口未打开：${result.reason || UNKNOWN}`);
  });

  on("updateInstallBtn", async (button) => {
    button.disabled = true;
    say("正在调用桌面更新桥…");
    const result = await updateChecker()?.install();
    // Enabled again before the outcome is looked at, so a refused installation can be tried once
    // more.
    button.disabled = false;
    if (!result) toast(MODULE_MISSING);
    else if (result.ok) {
      say(result.needsRestart ? "安装完成，可点击「重新启动」。" : "安装程序已启动。");
      reveal("updateRelaunchBtn");
    } else if (result.reason === "no-desktop-bridge") {
      say("未检测到桌面桥：Web 版请下载安装包后手动安装。");
      reveal("updateReloadBtn");
    } else say(`安装未完成：${result.message || result.reason || UNKNOWN}`);
  });

  on("updateReloadBtn", () => location.reload());

  on("updateRelaunchBtn", async () => {
    try {
      const result = await updateChecker()?.relaunch();
      // An answer that lacks ok altogether passes as success; a missing answer or an explicit
      // false is reported.
      if (!result || result.ok === false) say(`重启入口不可用：${result?.reason || UNKNOWN}`);
    } catch (error) {
      say(`重启入口不可用：${sentenceOf(error, UNKNOWN)}`);
    }
  });

  if (updateStateSafe().checking) say("正在检查更新…");
}
