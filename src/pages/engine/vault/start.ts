/** Wires the vault's section and takes up what an earlier visit left. */
import { DATA_CHANGED } from "../../../contract/profiles.ts";
import { RECOVERY_KEY } from "../../../contract/vault.ts";
import { byId, on } from "../frame/elements.ts";
import { scheduleBackup } from "./automatic.ts";
import { supported } from "./backup.ts";
import { restoreChosenFile, restoreLocal, restoreText } from "./bring-back.ts";
import { bindGuide } from "./guide.ts";
import { backupNow, copyBackupText, copyCode, downloadBackup } from "./hand-out.ts";
import { bindInstall, noticeInstalled } from "./install.ts";
import { mirror } from "./mirror.ts";
import { refillFromMirror } from "./refill.ts";
import { drawSlip, setBusy, setStatus, showCode, typedCode } from "./screen.ts";
import { storedCode } from "./stored.ts";

export function startVault(): void {
  bindGuide();
  on("dataVaultCode", "input", drawSlip);
  on("dataVaultBackup", "click", backupNow);
  on("dataVaultCopyCode", "click", copyCode);
  on("dataVaultDownload", "click", downloadBackup);
  on("dataVaultCopyPackage", "click", copyBackupText);
  on("dataVaultRestoreLocal", "click", restoreLocal);
  on("dataVaultRestoreText", "click", restoreText);
  on("dataVaultFile", "change", ({ target }) => restoreChosenFile(target as HTMLInputElement));
  bindInstall();
  if (supported) keepSafe();
  else {
    setBusy(false);
    setStatus("当前浏览器未开放网页加密能力，保险箱不可用；桌面安装入口仍可使用。", "error");
  }
  noticeInstalled();
  if (!mirror.usable) offerNoMirror();
  registerWorker();
}

function keepSafe(): void {
  on(document, DATA_CHANGED, scheduleBackup);
  // Another tab made a backup with another code, or brought people back with it.
  addEventListener("storage", ({ key, oldValue }) => {
    if (key === RECOVERY_KEY && storedCode() && [oldValue ?? "", ""].includes(typedCode())) showCode(storedCode());
  });
  if (!storedCode()) return;
  showCode(storedCode());
  if (!mirror.usable) return;
  refillFromMirror().catch((fault) => {
    console.error("加密镜像读不出来", fault);
    mirror.usable = false;
    offerNoMirror();
    setStatus("浏览器加密镜像无法读取，请使用手机恢复包或文本恢复。", "error");
  });
}

function offerNoMirror(): void {
  byId<HTMLButtonElement>("dataVaultRestoreLocal").disabled = true;
}

/** The page without a network is the work of a script beside it; the markup names it where there is one. */
function registerWorker(): void {
  const { worker } = byId("dataVault").dataset;
  if (!worker || !("serviceWorker" in navigator)) return;
  navigator.serviceWorker
    .register(worker)
    .catch(() => setStatus("桌面安装组件暂时未能注册；网页功能仍可正常使用。", "error"));
}
