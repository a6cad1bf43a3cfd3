/*
 * Runs a reading from start to finish: a notice goes into the page body, the engine computes in
 * its frame, and the view or an error sentence replaces the notice. Switching the profile ends in
 * the same reading. All content passes through `put`, which keeps keyboard focus in the body and
 * releases the height that `wait` reserves.
 */
import type { GuardianModuleView } from "../../../contract/guardian.ts";
import { arrive, sentenceOf, wish } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { $ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { withEngineFrame } from "../frame/engine-frame.ts";
import { rememberProfile } from "../frame/mirror.ts";
import { toast } from "../frame/toast.ts";
import { errorHTML, intakeHTML, loadingHTML, resultHTML } from "./markup.ts";
import { replayGuardianSigil } from "./sigil.ts";

const host = () => $("#guardianModuleBody");

/** Reads the current person's guardian from the engine. */
export async function loadGuardianModule(): Promise<boolean> {
  // False means that the page is not standing, so nothing was read.
  const body = host();
  if (!body) return false;
  wait(body, "正在按原站代码计算守护天使名与玫瑰十字…");
  return arrive(body, {
    load() {
      if (!engineBridge()) throw new Error("计算引擎未载入，请通过 HTTP 部署后使用。");
      return withEngineFrame((engine) => {
        // The bridge being there does not prove that the frame's engine is, or that it knows this
        // module, so each is checked with its own message.
        if (!engine?.VPL_ENGINE) throw new Error("计算引擎未载入");
        const { guardianModule } = engine.VPL_ENGINE;
        if (!guardianModule) throw new Error("计算引擎版本过旧，请刷新页面后重试");
        return guardianModule();
      });
    },
    show: showGuardian,
    failed: "守护天使读取失败",
    fail: (sentence) => put(body, errorHTML(sentence)),
  });
}

/** Keeps the height meanwhile, so that the page does not jump away under the reader. */
function wait(body: HTMLElement, text: string): void {
  // Measured before the content is replaced and set after `put`, which clears `minHeight`; in
  // another order the reserve would be wrong or lost.
  const height = body.offsetHeight;
  put(body, loadingHTML(text));
  body.style.minHeight = `${height}px`;
}

/** The button that asked goes with the old content; the keyboard goes on from this place. */
function put(body: HTMLElement, content: Markup): void {
  // Must be asked before `fill`, because removing the focused button also takes the focus away.
  const held = body.contains(document.activeElement);
  fill(body, content);
  body.style.minHeight = "";
  if (held) body.focus({ preventScroll: true });
}

function showGuardian(view: GuardianModuleView, body: HTMLElement): void {
  put(body, html`${intakeHTML(view)}${view.profile && resultHTML(view)}`);
  if (!view.profile) return;
  // Each reading brings a new button, so the listener is attached anew after every `put`.
  $("#replaySigil", body)?.addEventListener("click", () => replayGuardianSigil(body));
  replayGuardianSigil(body);
}

export async function guardianActivateProfile(id: string): Promise<void> {
  const body = host();
  const bridge = engineBridge();
  if (!body || !id || !bridge) return;
  wish(body); // an older reading must not cover the notice
  wait(body, "正在切换档案并按原站代码重算…");
  try {
    const record = await bridge.activateProfile(id);
    rememberProfile(record);
    toast(`已切换到 ${record.user.name} · 守护天使重新计算`);
  } catch (error) {
    toast(sentenceOf(error, "档案切换失败"));
  }
  // Runs after a failure too, since otherwise the switching notice would stay in the body. It is
  // not awaited, so the promise of this function settles before the new reading has arrived.
  loadGuardianModule();
}
