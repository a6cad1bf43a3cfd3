/*
 * Draws the dialog with the tutorial picture, the warning, a consent box and three buttons. It is
 * markup without behaviour: guide.ts looks up the ids, opens the dialog and listens to its
 * controls.
 */
import { html, type Markup } from "../../../ui/html.ts";

/**
 * Used twice: the link opens it directly, while the image carries it as data-src only. Without a
 * src the browser loads nothing until showGuide copies the address over.
 */
const PICTURE = "./assets/tutorials/data-vault-guide-20260909.112.jpg";

/** The first-use guide. Its picture is fetched when somebody opens it. */
export function vaultGuide(): Markup {
  // The dialog has no open attribute and so starts closed. The continue button starts disabled to
  // match the unticked box; guide.ts keeps the two in step from then on.
  return html`<dialog class="modal-root is-active is-open vault-guide" id="dataVaultGuideDialog" aria-modal="true" aria-labelledby="dataVaultGuideTitle">
<div class="modal-backdrop"></div>
<div class="modal modal--wide">
<header class="modal__head"><p class="modal__kicker">DATA VAULT · FIRST USE GUIDE</p><h2 class="modal__title" id="dataVaultGuideTitle">先保存这份数据保险箱教程</h2></header>
<div class="modal__body"><div class="guide">
<figure><a href="${PICTURE}" target="_blank" rel="noopener" aria-label="单独打开数据保险箱完整教程图片"><img id="dataVaultGuideImage" data-src="${PICTURE}" alt="数据保险箱完整教程：备份、抄口令、存恢复包、恢复" decoding="async"></a><figcaption>轻触图片可单独打开、放大或长按保存</figcaption></figure>
<div class="guide__text">
<p class="lede">教程图片只负责说明操作，不能代替你的备份。打开图片可以看到完整步骤；下面三样，请一样一样分开保存。</p>
<section class="warn" aria-label="必须单独保存的内容"><b>必须分别保存，缺一项就可能无法恢复</b><ul><li>这张教程图片</li><li>保险箱口令</li><li>恢复包文件或完整恢复包文字</li></ul>
<p>不要把保险箱口令和恢复包一起发给任何人。教程图片可以保存，但不能恢复数据。恢复包里只有出生档案，没有魔法日记。</p></section>
<label class="consent"><input id="dataVaultGuideConfirmed" type="checkbox"><span>我已看完教程，并知道要把教程图片和保险箱内的数据分别保存</span></label>
<p class="status" id="dataVaultGuideStatus" role="status"></p>
</div></div></div>
<footer class="modal__foot"><button class="btn btn--quiet" id="dataVaultGuideClose" type="button">暂不使用</button><button class="btn" id="dataVaultGuideSave" type="button">保存教程图片</button><button class="btn btn--seal" id="dataVaultGuideContinue" type="button" disabled>继续使用数据保险箱</button></footer>
</div></dialog>`;
}
