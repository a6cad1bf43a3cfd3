import {
  audioPreferenceEnabled,
  playAmbientAudio,
  saveAudioPreference,
  syncAudioButton,
  toggleAmbientAudio,
} from "../cover/audio.ts";
import { openApplication, syncDisclaimerActions } from "../cover/entry.ts";
import { currentDailyKey, recordTimezoneOffset } from "../day/key.ts";
import { refreshDateSensitiveContent, scheduleDailyRefresh } from "../day/refresh.ts";
import { initializeFeatureFolds } from "../folds/folds.ts";
import { relocateFeaturePanels } from "../folds/relocate.ts";
import { createTextElement, entriesToObject, prefersReducedMotion, revealElement, scrollToPageTop } from "../page.ts";
import { preferredPanel, showPanel } from "../panels/show.ts";
import { armSceneWatchdog, sceneWatchdogConfig } from "../panels/watchdog.ts";
import { startParticles } from "../particles/cover.ts";
import { startSiteParticles } from "../particles/site.ts";
import { placeOperations } from "../places/operations.ts";
import { profileOperations } from "../profiles/operations.ts";
import { submitFeedback } from "../telemetry/feedback.ts";
import { getTelemetryClientId } from "../telemetry/identifiers.ts";
import { sendTelemetry, startTelemetry, stopTelemetry, telemetryDurationMs } from "../telemetry/session.ts";
import { refreshAfterForeground } from "./foreground.ts";
import { initializeAppState, storedProfilesNeedForeignLocations } from "./initialize.ts";

/** The functions of the page's frame that other scripts and frames may call on the window. */
export const frameOperations = {
  ...placeOperations,
  ...profileOperations,
  armSceneWatchdog,
  audioPreferenceEnabled,
  createTextElement,
  currentDailyKey,
  entriesToObject,
  getTelemetryClientId,
  initializeAppState,
  initializeFeatureFolds,
  openApplication,
  playAmbientAudio,
  preferredPanel,
  prefersReducedMotion,
  recordTimezoneOffset,
  refreshAfterForeground,
  refreshDateSensitiveContent,
  relocateFeaturePanels,
  revealElement,
  saveAudioPreference,
  sceneWatchdogConfig,
  scheduleDailyRefresh,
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
