/** What the controls of the page's frame do: cover, report, panels, sound, and the page coming and going. */
import { PROFILES_KEY } from "../../../../contract/profiles.ts";
import { syncAudioButton, toggleAmbientAudio } from "../cover/audio.ts";
import { openApplication, syncDisclaimerActions } from "../cover/entry.ts";
import { on } from "../elements.ts";
import { showPanel } from "../panels/show.ts";
import { followOtherTabs } from "../profiles/restore.ts";
import { closeFeedback, openFeedback, submitFeedback } from "../telemetry/feedback.ts";
import { stopTelemetry } from "../telemetry/session.ts";
import { refreshAfterForeground } from "./foreground.ts";

/**
 * `loadApplication` calls this once, before the sections wire their own controls. Many handlers
 * are fresh arrow functions, which the browser cannot recognise as duplicates, so a second call
 * would make them run twice.
 */
export function wireFrame(): void {
  on("disclaimerDetails", "toggle", syncDisclaimerActions);
  on("disclaimerConfirmed", "change", syncDisclaimerActions);
  on("enterApp", "click", openApplication);
  on("feedbackOpen", "click", openFeedback);
  on("feedbackClose", "click", closeFeedback);
  on("feedbackForm", "submit", submitFeedback);
  on("brandHome", "click", () => showPanel("celestialPanel"));
  for (const tab of document.querySelectorAll<HTMLElement>(".category-tab")) {
    on(tab, "click", () => showPanel(tab.dataset.panel ?? ""));
  }
  for (const control of document.querySelectorAll<HTMLElement>("[data-panel-target]")) {
    on(control, "click", () => showPanel(control.dataset.panelTarget ?? ""));
  }
  on("audioToggle", "click", toggleAmbientAudio);
  // The button listens to the audio element and not to its own click, so it also follows playback
  // that was started or paused from elsewhere.
  on("ambientAudio", "play", syncAudioButton);
  on("ambientAudio", "pause", syncAudioButton);
  on(document, "visibilitychange", () => {
    // The event fires on hiding as well; only the return to the page refreshes it.
    if (document.visibilityState === "visible") refreshAfterForeground();
  });
  // Coming back to a tab can raise both this event and the one above, so `refreshAfterForeground`
  // has to bear being run twice in a row.
  on(window, "focus", refreshAfterForeground);
  addEventListener("pagehide", stopTelemetry, { once: true });
  addEventListener("storage", ({ key }) => {
    // The browser sends this event only to other documents, so this page's own writes do not come
    // back here. The key is null when a tab cleared the whole storage, which takes the profiles
    // with it.
    if (key === PROFILES_KEY || key === null) followOtherTabs();
  });
}
