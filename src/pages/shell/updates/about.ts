/*
 * Opens the dialog about the program, with its version, an update check and fixed texts on
 * technique, limits and font licences. On mounting, the status line is written from the checker's
 * present state and the buttons are bound; a check started here writes its outcome into the same
 * line. The detail button leads to the update dialog and shows while an update is available.
 */
import { html } from "../../../ui/html.ts";
import { facts } from "../../../ui/parts.ts";
import { kesh } from "../frame/content.ts";
import { $ } from "../frame/dom.ts";
import { closeButton } from "../frame/markup.ts";
import { openModal } from "../frame/modal.ts";
import { runUpdateCheck } from "./check.ts";
import { updateModal } from "./modal.ts";
import { updateStateSafe, updateStatusLine, writeStatus } from "./status.ts";

export function aboutModal(): void {
  const { version } = kesh();
  openModal({
    kicker: "DE PROGRAMMATE",
    title: "关于与版本",
    sub: `VESPERLANTIUM · Keshara v${version}`,
    body: html`<h3>软件更新</h3>
<section class="update">${facts([["当前版本", `v${version}`]])}
<p class="update-status" id="aboutUpdateStatus" role="status"></p>
<div class="update-actions"><button class="btn btn--gold" type="button" id="aboutCheckUpdate">检查更新</button><button class="btn btn--ghost" type="button" id="aboutUpdateDetail" hidden>查看更新</button></div></section>
${ABOUT}`,
    footer: closeButton(),
    onMount(root) {
      // Reads the state afresh at each call, so it serves the first drawing and the time after a
      // check alike.
      const refresh = () => {
        writeStatus(root, "aboutUpdateStatus", updateStatusLine());
        $("#aboutUpdateDetail", root)?.toggleAttribute("hidden", !updateStateSafe().available);
      };
      refresh();
      $("#aboutCheckUpdate", root)!.addEventListener("click", async () => {
        writeStatus(root, "aboutUpdateStatus", "正在检查更新…");
        // After a completed check runUpdateCheck has already called refresh; an undefined answer
        // means that no checker was there or showing the result failed, and the waiting sentence
        // must still be replaced.
        if (!(await runUpdateCheck(root, refresh))) refresh();
      });
      $("#aboutUpdateDetail", root)!.addEventListener("click", updateModal);
    },
  });
}

/**
 * Declared below its user, which works because the dialog is built on a call, after the module has
 * been evaluated.
 */
const ABOUT = html`<p class="about-lead">这是一个界面原型：黑金视觉、尖角版式、哥特衬线字体、金色粒子背景与七个可交互 3D 封面的功能区。</p>
<h3>技术</h3>
<p>界面由普通的网页标记、样式表与脚本写成，不依赖任何界面框架。字体都是随站点提供的本地文件，以 SIL 开放字体许可证发布；中文宋体按字符切分，页面用到哪些字，才载入哪一部分。分卷的 3D 封面目前是会动的占位图形，以后可以换成模型查看器或画布场景。</p>
<h3>边界</h3>
<p>本程序不提供预测、诊断或现实决策建议，也不替代专业心理咨询。界面中的数值、图表与条目均为结构占位，接入真实内容前请勿据此作任何判断。</p>
<h3>字体许可</h3>
<p>三款展示字体 UnifrakturMaguntia、Cinzel 与 Cormorant Garamond 依 SIL Open Font License 1.1 使用，许可证全文见 <a class="link" href="assets/fonts/OFL.txt" target="_blank" rel="noopener">assets/fonts/OFL.txt</a>。</p>`;
