/*
 * Builds the folded vault section: backup controls on the left, restoring on the right, and the
 * tutorial and installation below. It returns markup only; the ids are what the vault's other
 * modules use to read the fields, write messages and bind the buttons. The two optional settings
 * end up as data attributes, through which scripts read them at run time.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { field, fold } from "../../../ui/parts.ts";
import { keyslip } from "../../../ui/vault/keyslip.ts";
import { pairDrawing } from "../../../ui/vault/pair.ts";

/**
 * Undefined may be passed outright: the destructuring defaults in dataVault apply to it just as to
 * a setting left out.
 */
interface Surroundings {
  /** the site's public address, where it is not the page's own */
  site?: string | undefined;
  /** the script that keeps the page usable without a network, where there is one */
  worker?: string | undefined;
}

/** The vault stands above the panels, below whose profile is in use. */
export function dataVault({ site = "", worker = "" }: Surroundings): Markup {
  // The section starts folded, which lets the guide step in at the first opening. The worker
  // attribute appears only where an address was given.
  return html`<details class="vault feature-fold" id="dataVault"${worker && html` data-worker="${worker}"`}>
<summary><h2 class="vault__title">数据保险箱</h2><small class="is-new" id="dataVaultSummary">给出生档案留一份加密备份</small></summary>
<div class="spread">
<div class="spread__side">${keeping()}</div>
<div class="spread__side">${pairDrawing}${finding()}</div>
</div>
<div class="vault__foot">${tutorial()}${installing(site)}</div>
</details>`;
}

/** Left: what keeps. */
function keeping(): Markup {
  // The code field may stay empty, as its placeholder says. Its new-password hint asks browsers
  // not to fill in a password they have saved.
  return html`<div><h3 class="part-head">档案加密备份</h3><p>这里只备份出生档案。魔法日记和照片不在恢复包里，清空浏览器就没有了。保险箱口令与恢复包缺一不可；QQ 浏览器无法下载时可使用下方文本备份。</p></div>
<div id="dataVaultSlip">${keyslip("")}</div>
${field("保险箱口令", html`<input id="dataVaultCode" placeholder="可留空自动生成" autocapitalize="characters" spellcheck="false" autocomplete="new-password">`, "field--code")}
<p class="acts"><button class="btn btn--seal" id="dataVaultBackup" type="button">立即加密备份</button><button class="btn" id="dataVaultCopyCode" type="button">复制保险箱口令</button><button class="btn" id="dataVaultDownload" type="button">保存恢复包到手机</button></p>
<p class="status" id="dataVaultStatus" role="status">尚未备份。清空浏览器后需要保险箱口令和恢复包。</p>`;
}

/** Right: what finds again. */
function finding(): Markup {
  // The file input sits inside its label, so pressing the label opens the file choice. The accept
  // list only narrows what the picker offers; parseBackup still has to make sense of the content.
  // The text box serves both directions: copying a package writes into it, replacing what was
  // pasted there, and restoring from text reads it.
  return html`<div><p class="note">换了手机，或清空过浏览器：先填口令，再选一样。</p>
<p class="acts"><label class="btn">导入恢复包文件<input id="dataVaultFile" type="file" accept=".vplbackup,application/json"></label><button class="btn" id="dataVaultRestoreLocal" type="button">从浏览器镜像恢复</button></p></div>
${field("QQ 浏览器文本兜底", html`<textarea id="dataVaultTransfer" rows="4" spellcheck="false" placeholder="下载失败时点“复制恢复包文本”；恢复时把文本粘贴到这里。"></textarea>`, "field--ruled")}
<p class="acts"><button class="btn" id="dataVaultCopyPackage" type="button">复制恢复包文本</button><button class="btn" id="dataVaultRestoreText" type="button">从粘贴文本恢复</button></p>`;
}

/**
 * Each pair is a bold lead and its explanation. The steps quote button labels word for word, so a
 * renamed button has to be renamed here, too.
 */
const STEPS = [
  ["备份：", "点击“立即加密备份”，再复制保险箱口令，单独保存。"],
  ["保存恢复包：", "在“QQ 浏览器文本兜底”处点击“复制恢复包文本”，把生成的一长串文字和保险箱口令分开保存。"],
  [
    "恢复：",
    "打开数据保险箱，输入保险箱口令，把恢复包文字粘贴到文本框，点击“从粘贴文本恢复”。多份档案会一起恢复，不必逐份重填。",
  ],
];

/**
 * This button opens the guide for another look, so continuing from there just closes it and
 * doesn't scroll to the vault.
 */
function tutorial(): Markup {
  return fold(
    "QQ 浏览器数据保险箱教程",
    html`<ol class="steps">${STEPS.map(([lead, text]) => html`<li><span><b>${lead}</b>${text}</span></li>`)}</ol>
<button class="link" id="dataVaultGuideOpen" type="button">再次查看并保存完整教程</button>`,
  );
}

/**
 * Where a site address is given, the install button carries it as data-site. In in-app browsers
 * installApp copies that address for the reader, or the page's own origin when the attribute is
 * absent.
 */
function installing(site: string): Markup {
  return fold(
    "安装到手机桌面",
    html`<p>Chrome、Edge 或 Safari 可安装。QQ、微信内置浏览器不提供网页安装权限，按钮会复制官网地址并提示转到系统浏览器。</p>
<button class="btn" id="installApp" type="button"${site && html` data-site="${site}"`}>安装到手机桌面</button>
<p class="status" id="installAppStatus" role="status"></p>`,
  );
}
