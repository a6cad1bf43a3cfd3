/** The guide that everybody reads once before the section opens: the picture alone brings nobody back. */
import { readText, writeText } from "../../../platform/storage.ts";
import { layOver } from "../../../ui/overlay.ts";
import { byId, find, on } from "../frame/elements.ts";
import { prefersReducedMotion } from "../frame/page.ts";

/**
 * Acceptance is stored under this exact key, so changing it shows the guide once more to everybody
 * who had accepted.
 */
const ACCEPTED_KEY = "vesperlantium-data-vault-guide-20260909.112";
const PICTURE_NAME = "VESPERLANTIUM-数据保险箱教程-20260909.112.jpg";

const section = () => byId<HTMLDetailsElement>("dataVault");
const dialog = () => find<HTMLDialogElement>("dataVaultGuideDialog");
const confirmed = () => byId<HTMLInputElement>("dataVaultGuideConfirmed");
const picture = () => byId<HTMLImageElement>("dataVaultGuideImage");

/**
 * Acceptance for this page view; it counts even where the browser's storage doesn't keep the
 * written value.
 */
let acceptedHere = false;
/**
 * Whether continuing should also open the vault: true when the guide stepped in front of it, false
 * when it was merely opened for another look.
 */
let opensVault = false;
/**
 * Set while the guide lies over the page; calling it takes the layer away again.
 */
let uncover: (() => void) | undefined;

/**
 * Guards the vault on two ways in: a click on its summary is stopped beforehand, and an opening by
 * other means is undone afterwards.
 */
export function bindGuide(): void {
  on(section().querySelector("summary"), "click", (event) => {
    // A click on an open section is one that closes it, and that needs no acceptance.
    if (section().open || guideAccepted()) return;
    event.preventDefault();
    showGuide(true);
  });
  // Scripts and links open it, too.
  on(section(), "toggle", () => {
    if (!section().open || guideAccepted()) return;
    // Closing fires toggle again, but that second event finds the section closed and returns at
    // the check above.
    section().open = false;
    showGuide(true);
  });
  on("dataVaultGuideOpen", "click", () => showGuide(false));
  on("dataVaultGuideConfirmed", "change", () => {
    offerToContinue();
    setGuideStatus(
      confirmed().checked
        ? "确认完成。进入保险箱后，记得把口令和恢复包分开保存。"
        : "请看完教程并确认备份要求后再继续。",
    );
  });
  on("dataVaultGuideSave", "click", saveGuideImage);
  on("dataVaultGuideClose", "click", closeGuide);
  on("dataVaultGuideContinue", "click", continueFromGuide);
}

function guideAccepted(): boolean {
  return acceptedHere || readText(ACCEPTED_KEY) === "true";
}

function showGuide(continueIntoVault: boolean): void {
  const guide = dialog();
  if (!guide) {
    // Without a dialog nobody could ever accept. The flag must come before the opening, or the
    // toggle listener would close the section and land here again and again.
    acceptedHere = true;
    section().open = true;
    return;
  }
  opensVault = continueIntoVault;
  // An image without a src reads as empty, so the first opening fetches the picture and later ones
  // leave it alone.
  picture().src ||= picture().dataset.src!;
  // Somebody who accepted before finds the box ticked and can continue at once.
  confirmed().checked = guideAccepted();
  offerToContinue();
  setGuideStatus("教程图片可保存；保险箱口令和恢复包文字仍须另外保存。");
  guide.open = true;
  // If the guide is already open, the existing layer is kept and no second one is laid over it.
  uncover ??= layOver({ element: guide, leave: closeGuide, first: () => confirmed() });
}

/**
 * Closing is not accepting: the next attempt to open the vault brings the guide back unless it was
 * accepted.
 */
function closeGuide(): void {
  opensVault = false;
  dialog()!.open = false;
  uncover?.();
  uncover = undefined;
}

function continueFromGuide(): void {
  if (!confirmed().checked) {
    setGuideStatus("请先勾选确认，避免以后只有教程图片却没有恢复数据。", true);
    return;
  }
  // This has to be set before the section opens, because the toggle listener asks for it.
  acceptedHere = true;
  writeText(ACCEPTED_KEY, "true");
  // Remembered here, as closeGuide resets the flag.
  const opens = opensVault;
  closeGuide();
  if (!opens) return;
  section().open = true;
  section().scrollIntoView({ block: "start", behavior: prefersReducedMotion() ? "auto" : "smooth" });
}

/** In a window of its own, where a phone saves it by a long press. */
function saveGuideImage(): void {
  const link = document.createElement("a");
  // The address comes from data-src, so saving doesn't depend on the picture having loaded.
  Object.assign(link, { href: picture().dataset.src, download: PICTURE_NAME, target: "_blank", rel: "noopener" });
  link.click();
  setGuideStatus("教程图片已打开或开始下载；QQ 浏览器请在新页面长按图片保存。");
}

/**
 * Called whenever the box may have changed, by the reader or by showGuide, so the button is
 * enabled exactly while the box is ticked.
 */
function offerToContinue(): void {
  byId<HTMLButtonElement>("dataVaultGuideContinue").disabled = !confirmed().checked;
}

function setGuideStatus(message: string, error = false): void {
  const line = byId("dataVaultGuideStatus");
  line.textContent = message;
  line.classList.toggle("is-error", error);
}
