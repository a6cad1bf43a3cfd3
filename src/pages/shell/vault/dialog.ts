/** The vault's dialog. The engine does the work; here people keep what they need, and bring it back. */
import { PEOPLE_RETURNED, type VaultBackupResult, type VaultRestoreResult } from "../../../contract/vault.ts";
import { backupName, backupText, parseBackup } from "../../../core/vault/file.ts";
import { copyText } from "../../../platform/clipboard.ts";
import { saveText } from "../../../platform/save-file.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { fill, html } from "../../../ui/html.ts";
import { offerAgain } from "../frame/dom.ts";
import { type EngineBridge, engineBridge } from "../frame/engine-bridge.ts";
import { closeButton } from "../frame/markup.ts";
import { openModal } from "../frame/modal.ts";
import { toast } from "../frame/toast.ts";
import { NEW_CODE, resultHTML, vaultHTML } from "./markup.ts";
import { type Screen, vaultScreen } from "./screen.ts";

const RELOAD_MS = 1200;

/**
 * Without the engine no dialog opens, which lets the binding functions below rely on a bridge.
 */
export function openVault(): void {
  const bridge = engineBridge();
  if (!bridge) {
    toast("计算引擎未载入");
    return;
  }
  openModal({
    kicker: "THESAURUS · 原站数据保险箱",
    title: "数据保险箱",
    sub: "PBKDF2-SHA256 210000 次 + AES-256-GCM 加密；恢复码与原站相同，档案只存本机。",
    full: true,
    body: vaultHTML(),
    footer: html`<p class="status" id="vaultMsg" role="status"></p>${closeButton("关闭", "btn")}`,
    onMount(root) {
      const screen = vaultScreen(root);
      const { refresh } = screen;
      void refresh();
      bindKeeping(screen, bridge);
      bindFinding(screen, bridge);
      // People may come back while the dialog stands open, and the screen then has to be read
      // again. The returned function must remove this same refresh, or the listener would outlive
      // the dialog.
      addEventListener(PEOPLE_RETURNED, refresh);
      return () => removeEventListener(PEOPLE_RETURNED, refresh);
    },
  });
}

/**
 * Binds the two buttons that make something: a new recovery code and an encrypted backup. Both run
 * through ask, which shows a waiting sentence, does the work, shows the answer and then refreshes
 * the screen; a failure skips the last two and puts its sentence into the status line.
 */
function bindKeeping(screen: Screen, bridge: EngineBridge): void {
  const { control, codeField, setMsg, setCode, refresh, result } = screen;
  /** A button rests while the engine does what was asked of it. */
  const ask = <T>(id: string, waiting: string, failed: string, work: () => Promise<T>, show: (answer: T) => void) => {
    const button = control(id);
    button.addEventListener("click", async () => {
      button.disabled = true;
      setMsg(waiting);
      try {
        show(await work());
        void refresh();
      } catch (fault) {
        setMsg(sentenceOf(fault, failed), true);
      }
      // Reached after success and failure alike, since the catch above lets nothing through.
      offerAgain(button);
    });
  };
  ask("vaultGen", "正在生成恢复码…", "恢复码生成失败", bridge.vaultGenerate, (code) => {
    setCode(code);
    fill(result, NEW_CODE);
    setMsg("新恢复码已生成，请立即与恢复包分开保存。");
  });
  // The code is read at the click and not at binding, so the backup uses what stands in the field
  // at that moment, without blanks around it.
  const backUp = () => bridge.vaultBackup({ code: codeField.value.trim() });
  ask("vaultBackup", "正在加密备份…", "备份失败", backUp, ({ file, code, profiles, mirrored }: VaultBackupResult) => {
    // The code that comes back with the backup goes into the field, so that field and package
    // belong together.
    setCode(code);
    control<HTMLTextAreaElement>("vaultText").value = vaultDownload(file);
    // A missing mirror leaves false in the list, which the filter drops: three profiles with a
    // mirror give the code, 3 份档案 and 本机镜像已保存, without one just the first two.
    const made = [`已生成 ${code}`, `${profiles} 份档案`, mirrored && "本机镜像已保存"].filter(Boolean);
    fill(result, resultHTML(made.join(" · ")));
    setMsg("加密备份完成。恢复包已尝试下载，文本也已填入下方。");
  });
}

/** Offers a backup as a file; a browser that downloads nothing still has the text. */
function vaultDownload(file: VaultBackupResult["file"]): string {
  // The text is made before the download is tried and returned whatever becomes of it. A failed
  // download is logged and does not fail the backup, because the caller puts the text into the
  // box.
  const text = backupText(file);
  try {
    saveText(backupName(new Date()), text, "application/json");
  } catch (fault) {
    console.error("恢复包没有下载", fault);
  }
  return text;
}

/**
 * Binds the ways back: a chosen file, pasted text and the local mirror, and also the copying of
 * the package. File and text meet in doRestore, which parses them first; the mirror needs no
 * parsing and goes straight to bringBack.
 */
function bindFinding({ control, codeField, setMsg }: Screen, bridge: EngineBridge): void {
  const textBox = control<HTMLTextAreaElement>("vaultText");
  const typedCode = () => codeField.value.trim();

  /** The page starts again on the merged list, once its number has been read. */
  const bringBack = async (work: Promise<VaultRestoreResult>, done: (people: number) => string, failed: string) => {
    try {
      setMsg(done((await work).profiles));
      setTimeout(() => location.reload(), RELOAD_MS);
    } catch (fault) {
      setMsg(sentenceOf(fault, failed), true);
    }
  };
  const doRestore = async (text: string | Promise<string>, invalid: string) => {
    let file: unknown;
    try {
      // A file's text comes as a promise and a pasted one as a string; await takes both. With the
      // await inside the try, an unreadable file gets the same message as a malformed package, and
      // the engine is not asked.
      file = parseBackup(await text);
    } catch {
      return setMsg(invalid, true);
    }
    setMsg("正在解密恢复包…");
    const done = (people: number) => `恢复成功：${people} 份档案。即将刷新页面…`;
    return bringBack(bridge.vaultRestore(file, typedCode()), done, "恢复失败");
  };

  control<HTMLInputElement>("vaultFile").addEventListener("change", ({ target }) => {
    const input = target as HTMLInputElement;
    // Taken out before the input is emptied, since emptying it clears its list of files.
    const file = input.files?.[0];
    input.value = ""; // or choosing the same file again would be no choice
    if (file) doRestore(file.text(), "恢复包文件格式无效");
  });
  control("vaultRestoreText").addEventListener("click", () => {
    const text = textBox.value.trim();
    if (text) doRestore(text, "恢复包文本格式无效");
    else setMsg("请先粘贴恢复包文本。", true);
  });
  control("vaultRestoreMirror").addEventListener("click", () => {
    setMsg("正在读取本机镜像…");
    const done = (people: number) => `镜像恢复成功：${people} 份档案。即将刷新…`;
    bringBack(bridge.vaultRestoreMirror(typedCode()), done, "镜像恢复失败");
  });
  control("vaultCopyPackage").addEventListener("click", async () => {
    if (!textBox.value) return setMsg("请先创建备份。", true);
    if (await copyText(textBox.value)) return setMsg("恢复包文本已复制，请与恢复码分开保存。");
    // Where copying did not succeed, the text is left selected so that people can copy it by hand.
    textBox.select();
    setMsg("已选中恢复包文本，请手动复制。");
  });
}
