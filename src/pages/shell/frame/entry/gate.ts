import { $ } from "../dom.ts";
import { STORE, sessionGet, writeJSON } from "../storage.ts";
import { liftLoadingScreen } from "./loading.ts";

/**
 * The gate stands before the rooms behind it have arrived: its words can be read and the box be ticked meanwhile. Whoever
 * was inside a moment ago doesn't see it again.
 */
export function openGate(): void {
  resetGate(); // whatever the browser kept of the form
  const consent = $<HTMLInputElement>("#consent");
  consent?.addEventListener("change", () => {
    writeJSON(STORE.consent, consent.checked);
    if (consent.checked) openDisclaimer(consent);
    say("");
  });
  $("#gateForm")?.addEventListener("submit", (event) => event.preventDefault());
  const date = $(".gate__daily-meta");
  const now = new Date();
  if (date) {
    date.textContent = `${now.getFullYear()} 年 ${now.getMonth() + 1} 月 ${now.getDate()} 日 · 每日零时更新`;
  }
  if (!hasSession()) liftLoadingScreen();
}

/** Once the rooms are there, the gate's one button leads into them. */
export function bindGate(enter: () => void): void {
  const button = $<HTMLButtonElement>("#gateEnterBtn");
  if (!button) return;
  button.disabled = false;
  button.addEventListener("click", () => {
    if ($<HTMLInputElement>("#consent")?.checked) enter();
    else say("请先阅读并勾选免责声明。", "error");
  });
}

/** Whether this tab was inside when its page went. */
export function hasSession(): boolean {
  try {
    return Boolean(JSON.parse(sessionGet(STORE.session) || "null"));
  } catch {
    return false;
  }
}

/** The gate as a newcomer finds it. */
export function resetGate(): void {
  const consent = $<HTMLInputElement>("#consent");
  if (consent) consent.checked = false;
  say("");
}

/** Unfolds the text above the box and keeps the box where the finger is. */
function openDisclaimer(consent: HTMLElement) {
  const disclaimer = $<HTMLDetailsElement>("#gateDisc");
  const gate = $("#gate");
  if (!disclaimer || disclaimer.open) return;
  const before = consent.getBoundingClientRect().top;
  disclaimer.open = true;
  if (gate) gate.scrollTop += consent.getBoundingClientRect().top - before;
}

function say(message: string, kind?: "error") {
  const line = $("#gateMsg");
  if (!line) return;
  line.textContent = message;
  if (kind) line.dataset.state = kind;
  else delete line.dataset.state;
}
