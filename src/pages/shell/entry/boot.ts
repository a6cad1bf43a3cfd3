/*
 * Starts the shell in two steps: listeners on document and window are bound at once, and whatever
 * needs the page's elements waits for boot. There the texts are filled in first, then the gate,
 * the clicks, the update check and the dust are set going. A mark left in the session leads past
 * the gate.
 */
import { expose, published } from "../../../platform/publish.ts";
import { initCursor } from "../ambience/cursor.ts";
import { buildParticles, initDust, startDust } from "../ambience/dust.ts";
import { frameClick, pageClick } from "../clicks.ts";
import { kesh, siteContent } from "../content.ts";
import { $ } from "../dom.ts";
import { bindModalHost } from "../modal.ts";
import { bindPalmFrames } from "../palm/frame.ts";
import { applyPrefs } from "../prefs.ts";
import { rooms } from "../rooms.ts";
import { closeLegacy, openLegacy } from "../runner/runner.ts";
import { state } from "../state.ts";
import { STORE, sessionDel, sessionGet } from "../storage.ts";
import { updateNavIndicator } from "../tabs.ts";
import { bindGate } from "./gate.ts";
import { applySiteContent, applyStatement } from "./overlay.ts";
import { unlockApp } from "./session.ts";
import { startup } from "./startup.ts";

type Updates = { on?(listener: () => void): unknown; startupCheck?(): Promise<unknown> };

/** Binds what belongs to the document, and boots once the page has been parsed. */
export function startShell(): void {
  expose({ openLegacy, closeLegacy });
  bindPalmFrames();
  bindModalHost();
  document.addEventListener("click", frameClick);
  addEventListener("resize", updateNavIndicator);
  // While the state is "loading", DOMContentLoaded is still to come. Later it may have passed
  // already, and a listener added then would never run.
  if (document.readyState === "loading") document.addEventListener("DOMContentLoaded", boot, { once: true });
  else boot();
}

function boot() {
  const now = new Date();
  applySiteContent(kesh(), state.profile, {
    content: siteContent(),
    messages: published<readonly string[]>("ANGEL_MESSAGES"),
    now: now.getTime(),
    // Wrapped in a function because getItem taken from localStorage by itself would lose its
    // receiver and throw.
    read: (key) => localStorage.getItem(key),
  });
  // A host page may bring a statement of its own.
  applyStatement(kesh(), published<{ disclaimer?: string[] }>("LEGACY")?.disclaimer);
  initDust();
  initCursor();
  rooms.initGuideSystem();
  applyPrefs();
  bindGate(unlockApp);
  $("#gateReplay")?.addEventListener("click", () => startup()?.replay?.());
  $("#page")?.addEventListener("click", pageClick);
  updateNavIndicator();
  rooms.ensureUpdateEntry();
  watchUpdates();
  buildParticles();
  startDust();
  if (hasSession()) {
    // The mark is removed before the app is unlocked, so it opens the way for one boot only unless
    // it is set again.
    sessionDel(STORE.session);
    unlockApp();
  }
  setTimeout(() => $("#boot")?.classList.add("is-done"), 720);
  const date = $(".gate__daily-meta");
  if (date) {
    date.textContent = `${now.getFullYear()} 年 ${now.getMonth() + 1} 月 ${now.getDate()} 日 · 每日零时更新`;
  }
}

function watchUpdates() {
  const updates = published<Updates>("VPL_UPDATE");
  updates?.on?.(() => rooms.applyUpdateBadges());
  setTimeout(async () => {
    try {
      // Looked up again after the delay, so an updater published since boot still gets its check.
      // Without one, or when the check returns nothing, the badges stay as they are.
      const check = published<Updates>("VPL_UPDATE")?.startupCheck?.();
      if (!check) return;
      await check;
      rooms.applyUpdateBadges();
    } catch {
      // the quiet check stays quiet
    }
  }, 1600);
}

function hasSession(): boolean {
  try {
    // A missing or empty entry is read as "null" and gives false, as does text that is not JSON.
    // Any truthy value counts as a session.
    return Boolean(JSON.parse(sessionGet(STORE.session) || "null"));
  } catch {
    return false;
  }
}
