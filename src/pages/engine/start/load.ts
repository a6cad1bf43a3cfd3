/** Everything that happens while the application's script loads, in this order. */

import { expose, publish } from "../../../platform/publish.ts";
import { readText } from "../../../platform/storage.ts";
import { chartOperations } from "../chart/operations.ts";
import { appContext } from "../context/app-context.ts";
import { defineAstrologyContext } from "../context/astrology-context.ts";
import { AUDIO_VOLUME, audioPreferenceEnabled, syncAudioButton } from "../cover/audio.ts";
import { syncDisclaimerActions } from "../cover/entry.ts";
import { byId } from "../elements.ts";
import { relocateFeaturePanels } from "../folds/relocate.ts";
import { engine } from "../interface/engine.ts";
import { isHiddenEngine } from "../page.ts";
import { placeOperations } from "../places/operations.ts";
import { bindPortals } from "../portals/enter.ts";
import { localDateValue } from "../profiles/context.ts";
import { profileOperations } from "../profiles/operations.ts";
import { readingOperations } from "../readings/operations.ts";
import { state } from "../state.ts";
import { initializeAppState } from "./initialize.ts";
import { wireListeners, wireRepair } from "./listeners.ts";
import { pageOperations } from "./operations.ts";
import { warmAstronomy } from "./warm.ts";

/**
 * Runs from top to bottom without waiting. The panels are moved before the listeners are wired,
 * and the start-up that takes longer is only set going here.
 */
export function loadApplication(): void {
  // If two groups share a name, the later one in this list wins.
  expose({ ...chartOperations, ...placeOperations, ...profileOperations, ...readingOperations, ...pageOperations });
  // Only the exact text "true" counts as acceptance; a missing entry leaves it false.
  state.disclaimerAccepted = readText("vesperlantium-disclaimer-accepted-v1") === "true";
  // Setting the box from code fires no change event, which is why syncDisclaimerActions is called
  // directly further down.
  if (state.disclaimerAccepted) byId<HTMLInputElement>("disclaimerConfirmed").checked = true;
  relocateFeaturePanels();
  defineAstrologyContext();
  wireListeners();
  bindPortals();
  publish("VesperAppContext", appContext);
  wireRepair();
  prepareAudio();
  syncDisclaimerActions();
  byId<HTMLInputElement>("birthDate").max = localDateValue();
  // Not awaited: the engine is published while this may still be running. A failure is logged and
  // doesn't hold up the remaining steps.
  initializeAppState().catch((fault) => console.error("引擎页面没有完整启动", fault));
  publish("VPL_ENGINE", engine);
  warmAstronomy();
}

function prepareAudio(): void {
  const audio = byId<HTMLAudioElement>("ambientAudio");
  if (!isHiddenEngine()) audio.preload = "auto";
  audio.volume = AUDIO_VOLUME;
  // Without the preference the sound is stopped, and only then is the button brought into line, so
  // that it shows the final state.
  if (!audioPreferenceEnabled()) audio.pause();
  syncAudioButton();
}
