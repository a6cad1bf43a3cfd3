import { $ } from "../dom.ts";
import { prefersReduced } from "../state.ts";
import { STORE, writeJSON } from "../storage.ts";

/** Binds the consent box and the one button of the gate; `enter` runs once both are done. */
export function bindGate(enter: () => void): void {
  const form = $("#gateForm");
  const consent = $<HTMLInputElement>("#consent");
  if (!form || !consent) return;
  resetGate();
  bindTilt();
  consent.addEventListener("change", () => {
    writeJSON(STORE.consent, consent.checked);
    if (consent.checked) openDisclaimer(consent);
    say("");
  });
  form.addEventListener("submit", (event) => event.preventDefault());
  $("#gateEnterBtn")?.addEventListener("click", () => {
    if (consent.checked) enter();
    else say("请先阅读并勾选免责声明。", "error");
  });
}

/** The gate as a newcomer finds it, whatever the browser kept of the form. */
export function resetGate(): void {
  const consent = $<HTMLInputElement>("#consent");
  const button = $<HTMLButtonElement>("#gateEnterBtn");
  if (consent) consent.checked = false;
  if (button) button.disabled = false;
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

/** The sigil leans a little towards a mouse or pen. */
function bindTilt() {
  const sigil = $(".sigil");
  if (!sigil || prefersReduced || !matchMedia("(pointer: fine)").matches) return;
  const lean = (x: string, y: string) => {
    sigil.style.setProperty("--rx", x);
    sigil.style.setProperty("--ry", y);
  };
  const part = (distance: number, whole: number) => Math.max(-1, Math.min(1, distance / (whole / 2)));
  document.addEventListener(
    "pointermove",
    ({ clientX, clientY }) => {
      if (document.body.classList.contains("is-unlocked")) return;
      const box = sigil.getBoundingClientRect();
      const dx = part(clientX - (box.left + box.width / 2), innerWidth);
      const dy = part(clientY - (box.top + box.height / 2), innerHeight);
      lean(`${(-dy * 2.6).toFixed(2)}deg`, `${(dx * 3.2).toFixed(2)}deg`);
    },
    { passive: true },
  );
  document.documentElement.addEventListener("pointerleave", () => lean("0deg", "0deg"));
}
