/** What people take away with them: the code, and the package as a file or as a text. */
import type { VaultBackupFile } from "../../../contract/vault.ts";
import { CODE_PATTERN } from "../../../core/vault/code.ts";
import { backupName, backupText } from "../../../core/vault/file.ts";
import { copyText } from "../../../platform/clipboard.ts";
import { isInAppBrowser } from "../../../platform/in-app.ts";
import { saveText } from "../../../platform/save-file.ts";
import { byId } from "../frame/elements.ts";
import { currentFile, supported } from "./backup.ts";
import { backUpByHand } from "./recall.ts";
import { runBackup, screen, selectCode, setStatus, showCode, shownCode, typedCode } from "./screen.ts";

/**
 * Used for the shared file as well as for the downloaded one.
 */
const JSON_TYPE = "application/json";

/**
 * Gives the new package, or undefined when none was made. The refusals here set their own message,
 * except that a backup already running is left alone without a word.
 */
export async function backupNow(): Promise<VaultBackupFile | undefined> {
  if (!supported) {
    setStatus("当前浏览器未开放网页加密能力，无法建立保险箱；安装入口仍可正常使用。", "error");
    return undefined;
  }
  if (screen.busy) return undefined;
  const typed = typedCode();
  // An empty field passes; only a typed code has to fit the pattern.
  if (typed && !CODE_PATTERN.test(typed)) {
    setStatus("恢复码格式不正确；可清空输入框，让程序自动生成。", "error");
    return undefined;
  }
  const result = await runBackup(() => backUpByHand(typed));
  // The code may have been chosen during the backup, so the shown one is taken from the result and
  // not from the field.
  if (result) showCode(result.code);
  return result?.file;
}

export async function copyCode(): Promise<void> {
  const code = shownCode();
  if (!CODE_PATTERN.test(code)) {
    setStatus("请先启用备份生成恢复码。", "error");
  } else if (await copyText(code)) {
    setStatus("恢复码已复制。不要把它和恢复包一起发给别人，也别放在同一处。", "ok");
  } else {
    // When copying is refused, the code is shown and selected so that it can be copied by hand.
    showCode(code);
    selectCode();
    setStatus("浏览器未允许复制，请手动复制恢复码。");
  }
}

/** The package that fits the shown code and the people as they are now. */
async function freshPackage(): Promise<VaultBackupFile | undefined> {
  // currentFile gives nothing once the code or the people differ from what the package was made
  // of; then a new backup is made first. If that fails too, callers simply stop, leaving the
  // status as it is.
  return currentFile(shownCode()) ?? backupNow();
}

/**
 * Tries three ways in turn: the phone's share sheet, a plain download, and in in-app browsers the
 * text through the clipboard.
 */
export async function downloadBackup(): Promise<void> {
  const backup = await freshPackage();
  if (!backup) return;
  const text = backupText(backup);
  const name = backupName(new Date());
  const shared = await share(name, text);
  // "cancelled" is a truthy string, so it must be caught before the next line, which would report
  // it as saved. Somebody who closed the sheet isn't offered a download either.
  if (shared === "cancelled") return;
  if (shared) return setStatus("恢复包已交给手机保存。恢复时必须同时提供保险箱口令。", "ok");
  if (!isInAppBrowser()) {
    saveText(name, text, JSON_TYPE);
    return setStatus("恢复包下载已开始。恢复时必须同时提供保险箱口令。", "ok");
  }
  if (await putBackupText(backup)) {
    setStatus("QQ 浏览器不支持可靠文件下载，恢复包文本已复制；请粘贴到手机备忘录或收藏。", "ok");
  } else {
    setStatus("QQ 浏览器不支持可靠文件下载，恢复包文本已显示；请长按全选复制保存。", "error");
  }
}

/** Whether the phone's own sheet took the file. */
async function share(name: string, text: string): Promise<boolean | "cancelled"> {
  try {
    const files = [new File([text], name, { type: JSON_TYPE })];
    // Where canShare is missing the call yields undefined, which counts as no, and the caller goes
    // on to the download.
    if (!navigator.canShare?.({ files })) return false;
    await navigator.share({ files, title: "VESPERLANTIUM 加密恢复包" });
    return true;
  } catch (fault) {
    // AbortError is how share reports that the sheet was dismissed; every other fault means that
    // another way should be tried.
    return (fault as Error).name === "AbortError" ? "cancelled" : false;
  }
}

export async function copyBackupText(): Promise<void> {
  const backup = await freshPackage();
  if (!backup) return;
  if (await putBackupText(backup)) setStatus("加密恢复包文本已复制，请保存到手机备忘录或收藏。", "ok");
  else setStatus("恢复包文本已显示，请长按全选复制保存。", "error");
}

/** Shows the package's text; true when it is in the clipboard, too. */
async function putBackupText(backup: VaultBackupFile): Promise<boolean> {
  const box = byId<HTMLTextAreaElement>("dataVaultTransfer");
  // The box is filled before copying, so the text is there to be taken by hand even if both ways
  // of copying fail.
  box.value = backupText(backup);
  if (await copyText(box.value)) return true;
  box.focus();
  // The older copy command takes whatever is selected, so focus and selection must come first.
  box.select();
  // The older way still works where the newer one is refused.
  return document.execCommand("copy");
}
