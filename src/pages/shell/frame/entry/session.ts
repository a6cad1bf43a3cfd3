import { buildParticles } from "../ambience/dust.ts";
import { $ } from "../dom.ts";
import { closeModal } from "../modal.ts";
import { closeRooms } from "../rooms.ts";
import { state } from "../state.ts";
import { STORE, sessionDel, sessionSet } from "../storage.ts";
import { render, updateNavIndicator } from "../tabs.ts";
import { toast } from "../toast.ts";
import { resetGate } from "./gate.ts";
import { enterWithStartup } from "./startup.ts";

/** Opens the application: a seam of light, the intro film if it is due, then the current tab. */
export function unlockApp(): void {
  if (state.unlocked) return; // a second press, also while the gate still fades, must not enter twice
  state.unlocked = true;
  playUnlock();
  setTimeout(() => enterWithStartup(proceed), 850);
}

function playUnlock() {
  const overlay = $("#unlock");
  const text = $("#unlockText");
  if (text) text.textContent = "ENTERING · 正在进入";
  overlay?.classList.add("is-active");
  setTimeout(() => overlay?.classList.remove("is-active"), 1500);
}

function proceed() {
  showApp(true);
  sessionSet(STORE.session, JSON.stringify({ at: Date.now() }));
  buildParticles();
  render();
  updateNavIndicator();
  scrollTo({ top: 0, behavior: "instant" });
  toast("已进入Tessaron · 数据仅存本机");
  setTimeout(() => {
    // Somebody quick may be elsewhere already.
    if (!document.activeElement?.closest("#app, #modalRoot")) $("#view")?.focus({ preventScroll: true });
  }, 400);
}

/** Back to the gate; everything that was stored stays. */
export function exitApp(): void {
  sessionDel(STORE.session);
  toast("已退出 · 本机记录仍会保留");
  state.unlocked = false;
  showApp(false);
  closeRooms();
  closeModal();
  resetGate();
  buildParticles();
  scrollTo(0, 0);
}

function showApp(open: boolean) {
  document.body.classList.toggle("is-locked", !open);
  document.body.classList.toggle("is-unlocked", open);
  $("#app")?.setAttribute("aria-hidden", String(!open));
}
