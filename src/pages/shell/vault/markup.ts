/*
 * Builds the vault dialog's markup in two columns: backup and restore on one side, the drawing,
 * status rows and instructions on the other. It reads no state and handles no events; the elements
 * only carry fixed ids. vaultScreen in screen.ts gathers these once into a map and reads and
 * writes through it. The markup must therefore stand in its root before vaultScreen runs, and an
 * id renamed here must be renamed there too.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { facts, field, fold, kvRow } from "../../../ui/parts.ts";
import { keyslip } from "../../../ui/vault/keyslip.ts";
import { pairDrawing } from "../../../ui/vault/pair.ts";

/** Left what keeps and what finds again, right how things stand. */
export function vaultHTML(): Markup {
  return html`<div class="treasury">
<div class="treasury__main">${keeping()}${finding()}</div>
<div class="treasury__side">${pairDrawing}${standing()}${tutorial()}</div>
</div>`;
}

function keeping(): Markup {
  // The slip starts without a code. drawSlip in screen.ts draws it again after each change of the
  // vaultCode field, and shows a code only once the field matches the full pattern.
  return html`<section class="spread__side"><div><h3 class="part-head">备份</h3>
<p class="note">恢复包里只有出生档案。魔法日记不在其中，清除站点数据后就找不回来。</p></div>
<div id="vaultSlip">${keyslip("")}</div>
<div class="with-act">${field("保险箱恢复码（VPR1-…）", html`<input id="vaultCode" placeholder="留空则自动生成" autocomplete="off" autocapitalize="characters" spellcheck="false">`, "field--code")}<button class="btn" id="vaultGen" type="button">生成恢复码</button></div>
<p class="acts"><button class="btn btn--seal" id="vaultBackup" type="button">创建加密备份</button></p>
<div class="plate" id="vaultResult"><small>备份会生成 .vplbackup 加密文件，并尝试保存浏览器镜像。</small></div></section>`;
}

/** Whoever copies a new code out at once may keep one that opens nothing. */
export const NEW_CODE = html`<small>点“创建加密备份”以后，新恢复码才会生效。以前的恢复包，仍要用原来的恢复码打开。</small>`;

/** What a backup has made, in place of the sentence that announces it. */
export function resultHTML(result: string): Markup {
  return html`${facts([["备份", result]])}<small>请把恢复码与 .vplbackup 分开保存；两者缺一不可。</small>`;
}

function finding(): Markup {
  return html`<section class="spread__side"><h3 class="part-head">恢复</h3>
<p class="acts"><label class="btn">导入 .vplbackup 文件<input id="vaultFile" type="file" accept=".vplbackup,application/json"></label></p>
${field("或粘贴恢复包文本", html`<textarea id="vaultText" rows="4" spellcheck="false" placeholder="粘贴 .vplbackup 内容"></textarea>`, "field--ruled")}
<p class="acts"><button class="btn" id="vaultRestoreText" type="button">从文本恢复</button><button class="btn" id="vaultRestoreMirror" type="button">从浏览器镜像恢复</button><button class="btn" id="vaultCopyPackage" type="button">复制恢复包文本</button></p></section>`;
}

function standing(): Markup {
  // These values are placeholders until refresh in screen.ts overwrites them by id. If the
  // engine's answer fails, only the first two rows get a failure text, while the profile and
  // mirror rows keep what they showed.
  return html`<dl class="kv">${kvRow("加密能力", "正在读取…", "vaultSupport")}${kvRow("加密状态", "正在读取…", "vaultStatus")}${kvRow("已保存档案", "—", "vaultProfiles")}${kvRow("浏览器镜像", "—", "vaultMirror")}${kvRow("本机存储", "—", "vaultLocal")}</dl>`;
}

const STEPS = [
  "点“创建加密备份”，复制弹出的保险箱恢复码并单独保存（不要和恢复包放在一起）。",
  "把下方恢复包文本复制到备忘录，或保存下载的 .vplbackup 文件。",
  "恢复码与恢复包缺一不可；到了新设备，在这里导入/粘贴恢复包并输入恢复码。",
  "本机档案只保存在当前浏览器；清除站点数据或换浏览器前必须先导出备份。",
];

function tutorial(): Markup {
  // The list is an ordered one, so the order of STEPS is also the numbering that the reader sees.
  const steps = html`<ol class="steps">${STEPS.map((step) => html`<li><span>${step}</span></li>`)}</ol>`;
  return fold("数据保险箱教程 · 换机 / 清理浏览器前必读", steps, { open: true });
}
