import {
  audioPreferenceEnabled,
  playAmbientAudio,
  saveAudioPreference,
  syncAudioButton,
  toggleAmbientAudio,
} from "../cover/audio.ts";
import { openApplication, syncDisclaimerActions } from "../cover/entry.ts";
import { initializeFeatureFolds } from "../folds/folds.ts";
import { mountCycleInGuidance, relocateFeaturePanels } from "../folds/relocate.ts";
import { createTextElement, entriesToObject, prefersReducedMotion, revealElement, scrollToPageTop } from "../page.ts";
import { preferredPanel, showPanel } from "../panels/show.ts";
import { armSceneWatchdog, sceneWatchdogConfig } from "../panels/watchdog.ts";
import { startParticles } from "../particles/cover.ts";
import { startSiteParticles } from "../particles/site.ts";
import { submitFeedback } from "../telemetry/feedback.ts";
import { getTelemetryClientId } from "../telemetry/identifiers.ts";
import { sendTelemetry, startTelemetry, stopTelemetry, telemetryDurationMs } from "../telemetry/session.ts";
import { refreshAfterForeground } from "./foreground.ts";
import { initializeAppState, storedProfilesNeedForeignLocations } from "./initialize.ts";

/** The page's own frame: the functions that other scripts and frames may call on the window. */
export const pageOperations = {
  armSceneWatchdog,
  audioPreferenceEnabled,
  createTextElement,
  entriesToObject,
  getTelemetryClientId,
  initializeAppState,
  initializeFeatureFolds,
  mountCycleInGuidance,
  openApplication,
  playAmbientAudio,
  preferredPanel,
  prefersReducedMotion,
  refreshAfterForeground,
  relocateFeaturePanels,
  revealElement,
  saveAudioPreference,
  sceneWatchdogConfig,
  scrollToPageTop,
  sendTelemetry,
  showPanel,
  startParticles,
  startSiteParticles,
  startTelemetry,
  stopTelemetry,
  storedProfilesNeedForeignLocations,
  submitFeedback,
  syncAudioButton,
  syncDisclaimerActions,
  telemetryDurationMs,
  toggleAmbientAudio,
};
