/** The three ways back: a file, a pasted text, and the browser's own mirror. */
import { MAX_FILE_LENGTH, parseBackup } from "../../../core/vault/file.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { byId } from "../frame/elements.ts";
import { mirror, packageInMirror } from "./mirror.ts";
import { codeToOpen, restore } from "./restore.ts";
import { setBusy, setStatus, typedCode } from "./screen.ts";

/**
 * Hands back what setStatus returns, so a guard can show its message and leave in one statement.
 */
const refuse = (message: string) => setStatus(message, "error");

/**
 * The guards stand before bringBack, so a refused attempt neither disables the buttons nor reloads
 * the page.
 */
export async function restoreLocal(): Promise<void> {
  const code = codeToOpen(typedCode());
  if (!mirror.usable) return refuse("QQ 浏览器未开放镜像存储，请导入恢复包文件或粘贴恢复包文本。");
  if (!code) return refuse("请输入备份时保存的恢复码。");
  await bringBack("浏览器镜像恢复失败。", async () => {
    const backup = await packageInMirror(code);
    // Thrown rather than refused, because the buttons already rest by now and bringBack's catch
    // has to wake them.
    if (!backup) throw new Error("当前浏览器没有可用的加密镜像，请导入手机恢复包。");
    await restore(backup, code);
  });
}

export async function restoreText(): Promise<void> {
  const code = codeToOpen(typedCode());
  const text = byId<HTMLTextAreaElement>("dataVaultTransfer").value.trim();
  if (!code) return refuse("粘贴恢复前，请输入对应保险箱口令。");
  // This length counts UTF-16 units, while the file's size below counts bytes, though both are
  // held against the same limit.
  if (!text || text.length > MAX_FILE_LENGTH) return refuse("请先粘贴有效的恢复包文本。");
  // Parsing happens inside the callback, so a text that can't be parsed ends in bringBack's catch
  // as well.
  await bringBack("恢复包文本读取失败。", () => restore(parseBackup(text), code));
}

/**
 * The file has to be taken out before the input is cleared, since clearing empties its file list.
 */
export async function restoreChosenFile(input: HTMLInputElement): Promise<void> {
  const file = input.files?.[0];
  input.value = ""; // or choosing the same file again would be no choice
  // The size is checked before the content is read, so an oversized file is never loaded into
  // memory. Having no file at all gets the same message.
  if (!file || file.size > MAX_FILE_LENGTH) return refuse("恢复包无效或过大。");
  const code = codeToOpen(typedCode());
  if (!code) return refuse("导入恢复包前，请输入对应恢复码。");
  await bringBack("恢复包读取失败。", async () => restore(parseBackup(await file.text()), code));
}

/** The page starts again on the merged list; until then its buttons rest. */
async function bringBack(failed: string, work: () => Promise<unknown>): Promise<void> {
  // Only a failure sets this back; after a success the reload brings fresh buttons, and nobody can
  // start a second restore in between.
  setBusy(true);
  setStatus("正在解密恢复包…", "loading");
  try {
    await work();
    location.reload();
  } catch (fault) {
    refuse(sentenceOf(fault, failed));
    setBusy(false);
  }
}
