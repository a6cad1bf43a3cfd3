/** The vault's section of the page: its status line, its buttons and the code's field. */
import type { VaultBackupResult } from "../../../contract/vault.ts";
import { CODE_PATTERN, normalizeCode } from "../../../core/vault/code.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { holdFocus } from "../../../ui/focus.ts";
import { drawKeyslip } from "../../../ui/vault/keyslip.ts";
import { byId, setText } from "../frame/elements.ts";
import { supported } from "./backup.ts";
import { storedCode } from "./stored.ts";

export const screen = { busy: false };

const BUTTONS = [
  "dataVaultBackup",
  "dataVaultCopyCode",
  "dataVaultDownload",
  "dataVaultRestoreLocal",
  "dataVaultCopyPackage",
  "dataVaultRestoreText",
];

const codeField = () => byId<HTMLInputElement>("dataVaultCode");

export function setStatus(message: string, state: "ok" | "error" | "loading" | "" = ""): void {
  const line = byId("dataVaultStatus");
  line.textContent = message;
  line.dataset.state = state;
  line.classList.toggle("is-error", state === "error");
  line.classList.toggle("gx-loading", state === "loading");
  codeField().ariaInvalid = String(state === "error" && /恢复码|口令/.test(message));
}

let giveBack: (() => void) | undefined;
export function setBusy(busy: boolean): void {
  // A button that is switched off loses the keyboard.
  if (busy && BUTTONS.includes(document.activeElement?.id ?? "")) giveBack = holdFocus();
  screen.busy = busy;
  for (const id of BUTTONS) byId<HTMLButtonElement>(id).disabled = busy || !supported;
  if (busy) return;
  if (document.activeElement === document.body) giveBack?.();
  giveBack = undefined;
}

/** The code in the field in its canonical form, or empty. */
export function typedCode(): string {
  return normalizeCode(codeField().value);
}

/** The code that the section works with: the typed one, else the stored one. It may be none. */
export function shownCode(): string {
  return typedCode() || storedCode();
}

export function showCode(code: string): void {
  codeField().value = code;
  drawSlip();
  if (!storedCode()) return;
  setText("dataVaultSummary", "已启用 · 档案加密备份");
  byId("dataVaultSummary").classList.remove("is-new");
}

export function selectCode(): void {
  codeField().focus();
  codeField().select();
}

/** The slip repeats the field after each change of it. */
export function drawSlip(): void {
  const code = typedCode();
  drawKeyslip(byId("dataVaultSlip"), CODE_PATTERN.test(code) ? code : "");
}

export function sayMirrored(): void {
  setStatus("加密镜像已保存。为防清空浏览器，请再保存恢复包到手机。", "ok");
}

/** A backup with everything that the person sees of it, made by hand or by itself. */
export async function runBackup(make: () => Promise<VaultBackupResult>): Promise<VaultBackupResult | undefined> {
  setBusy(true);
  setStatus("正在加密备份…", "loading");
  try {
    const result = await make();
    if (result.mirrored) sayMirrored();
    else if (result.code !== storedCode()) {
      setStatus("加密恢复包已生成，但浏览器没有存下口令。请现在就抄下口令，再保存恢复包。", "ok");
    } else setStatus("加密恢复包已生成；当前浏览器不支持镜像存储，请保存文件或复制恢复包文本。", "ok");
    return result;
  } catch (fault) {
    setStatus(sentenceOf(fault, "加密备份失败，请重试。"), "error");
    return undefined;
  } finally {
    setBusy(false);
  }
}
