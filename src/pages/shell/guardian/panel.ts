import type { GuardianModuleView } from "../../../contract/guardian.ts";
import { $ } from "../dom.ts";
import { engineBridge } from "../engine-bridge.ts";
import { withEngineFrame } from "../engine-frame.ts";
import { rememberProfile } from "../profiles/mirror.ts";
import { rooms } from "../rooms.ts";
import { toast } from "../toast.ts";
import { errorHTML, intakeHTML, loadingHTML, resultHTML } from "./markup.ts";
import { replayGuardianSigil } from "./sigil.ts";

let latestRequest = 0;
const host = () => $("#guardianModuleBody");

/** Starts what the new page waits for: the intro, when it was asked for, and the reading behind it. */
export function bindGuardianPanel(): void {
  rooms.guardianIntro.pending = false;
  const overlay = $("#guardianIntro");
  if (overlay) {
    // Out of the page: pages are rebuilt, and a moving ancestor would hold a fixed overlay.
    if (overlay.parentElement !== document.body) document.body.append(overlay);
    rooms.startGuardianIntro(overlay);
  }
  loadGuardianModule();
}

/** Reads the current person's guardian from the engine; only the newest request is shown. */
export async function loadGuardianModule(): Promise<void> {
  const body = host();
  if (!body) return;
  const request = ++latestRequest;
  const wanted = () => request === latestRequest && body.isConnected;
  if (!engineBridge()) {
    fill(body, errorHTML("计算引擎未载入，请通过 HTTP 部署后使用。"));
    return;
  }
  wait(body, "正在按原站代码计算守护天使名与玫瑰十字…");
  try {
    const view = await withEngineFrame((engine) => {
      if (!engine?.VPL_ENGINE) throw new Error("计算引擎未载入");
      const { guardianModule } = engine.VPL_ENGINE;
      if (!guardianModule) throw new Error("计算引擎版本过旧，请刷新页面后重试");
      return guardianModule();
    });
    if (wanted()) showGuardian(body, view);
  } catch (error) {
    if (wanted()) fill(body, errorHTML((error as Error)?.message || undefined));
  }
}

/** Keeps the height meanwhile, so that the page does not jump away under the reader. */
function wait(body: HTMLElement, text: string): void {
  const height = body.offsetHeight;
  fill(body, loadingHTML(text));
  body.style.minHeight = `${height}px`;
}

/** The button that asked goes with the old content; the keyboard goes on from this place. */
function fill(body: HTMLElement, markup: string): void {
  const held = body.contains(document.activeElement);
  body.innerHTML = markup;
  body.style.minHeight = "";
  if (held) body.focus({ preventScroll: true });
}

function showGuardian(body: HTMLElement, view: GuardianModuleView): void {
  fill(body, intakeHTML(view) + (view.profile ? resultHTML(view) : ""));
  if (!view.profile) return;
  $("#replaySigil", body)?.addEventListener("click", () => replayGuardianSigil(body));
  replayGuardianSigil(body);
}

export async function guardianActivateProfile(id: string): Promise<void> {
  const body = host();
  const bridge = engineBridge();
  if (!body || !id || !bridge) return;
  latestRequest++; // an older reading must not cover the notice
  wait(body, "正在切换档案并按原站代码重算…");
  try {
    const record = await bridge.activateProfile(id);
    rememberProfile(record);
    toast(`已切换到 ${record.user.name} · 守护天使重新计算`);
  } catch (error) {
    toast((error as Error)?.message || "档案切换失败");
  }
  await loadGuardianModule();
}
