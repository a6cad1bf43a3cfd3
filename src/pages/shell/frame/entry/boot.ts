import { tagged } from "../../../../contract/builds.ts";
import { published } from "../../../../platform/publish.ts";
import { initCursor } from "../ambience/cursor.ts";
import { buildParticles, initDust, startDust } from "../ambience/dust.ts";
import { frameActions, frameClick, pageClick } from "../clicks.ts";
import { kesh, siteContent } from "../content.ts";
import { $, $$ } from "../dom.ts";
import { engineBridge } from "../engine-bridge.ts";
import { bindModalHost } from "../modal.ts";
import { applyPrefs } from "../prefs.ts";
import { furnish, type House } from "../rooms.ts";
import { state } from "../state.ts";
import { STORE, sessionDel } from "../storage.ts";
import { updateNavIndicator } from "../tabs.ts";
import { bindGate, hasSession } from "./gate.ts";
import { liftLoadingScreen } from "./loading.ts";
import { applySiteContent, applyStatement } from "./overlay.ts";
import { unlockApp } from "./session.ts";
import { startup } from "./startup.ts";
import { bindTilt } from "./tilt.ts";

/** Binds what belongs to the document, and boots once the page has been parsed. */
export function startShell(house: House): void {
  bindModalHost();
  document.addEventListener("click", frameClick);
  addEventListener("resize", updateNavIndicator);
  const start = () => boot(house);
  if (document.readyState === "loading") document.addEventListener("DOMContentLoaded", start, { once: true });
  else start();
}

function boot(house: House) {
  applySiteContent(kesh(), state.profile, {
    content: siteContent(),
    messages: published<readonly string[]>("ANGEL_MESSAGES"),
    now: Date.now(),
    read: (key) => localStorage.getItem(key),
  });
  // A host page may bring a statement of its own.
  applyStatement(kesh(), published<{ disclaimer?: string[] }>("LEGACY")?.disclaimer);
  initDust();
  initCursor();
  furnish({ ...house, everywhere: [frameActions, ...house.everywhere] });
  applyPrefs();
  bindTilt();
  bindGate(unlockApp);
  $("#gateReplay")?.addEventListener("click", () => startup()?.replay?.());
  for (const place of $$("#page, #modalRoot")) place.addEventListener("click", pageClick);
  updateNavIndicator();
  buildParticles();
  startDust();
  if (hasSession()) {
    sessionDel(STORE.session);
    unlockApp();
  }
  liftLoadingScreen().then(fetchRest);
}

/**
 * While people read the gate, the engine comes, so that the day's reading is there when they enter. `VPL_BOOK3D` brings
 * the 3D library with it and follows by itself; who needs it waits for it.
 */
async function fetchRest() {
  await engineBridge()
    ?.ready()
    .catch(() => {}); // whoever asks it for something is told
  import(tagged("/assets/book3d.mjs")).catch(console.error); // without it everything but the models is there
}
