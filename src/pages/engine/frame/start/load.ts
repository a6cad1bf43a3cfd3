/** Everything that happens while the application's script loads, in this order. */
import type { EngineInterface } from "../../../../contract/engine.ts";
import { expose, publish } from "../../../../platform/publish.ts";
import { readText } from "../../../../platform/storage.ts";
import { appContext } from "../context/app-context.ts";
import { defineAstrologyContext } from "../context/astrology-context.ts";
import { AUDIO_VOLUME, audioPreferenceEnabled, syncAudioButton } from "../cover/audio.ts";
import { syncDisclaimerActions } from "../cover/entry.ts";
import { bindDoors } from "../doors/enter.ts";
import { byId } from "../elements.ts";
import { relocateFeaturePanels } from "../folds/relocate.ts";
import { isHiddenEngine, isolated } from "../page.ts";
import { stepInside } from "../panels/show.ts";
import { localDateValue } from "../profiles/context.ts";
import { furnish, redraw } from "../redraw.ts";
import type { Section } from "../section.ts";
import { state } from "../state.ts";
import { initializeAppState } from "./initialize.ts";
import { wireFrame } from "./listeners.ts";
import { frameOperations } from "./operations.ts";
import { warmAstronomy } from "./warm.ts";

/** Brings the page up with these sections, and with the interface through which other pages calculate. */
export function loadApplication(sections: readonly Section[], engine: EngineInterface): void {
  // This has to come first: `redraw` walks the furnished list, and before this call the list is
  // empty and nothing would be drawn.
  furnish(sections);
  // Later sources win, so a section's operation replaces a frame operation of the same name.
  // Sections without operations contribute undefined, which `Object.assign` skips.
  expose(Object.assign({}, frameOperations, ...sections.map(({ operations }) => operations)));
  state.disclaimerAccepted = readText("vesperlantium-disclaimer-accepted-v1") === "true";
  // Setting `checked` from a script fires no change event, so the listener from `wireFrame` stays
  // silent; the later call of `syncDisclaimerActions` brings the controls in line.
  if (state.disclaimerAccepted) byId<HTMLInputElement>("disclaimerConfirmed").checked = true;
  relocateFeaturePanels();
  defineAstrologyContext();
  wireFrame();
  // Each section is wired in isolation, so one that throws does not keep the rest from getting
  // their listeners. It happens before `initializeAppState` shows anybody.
  for (const { id, listen } of sections) if (listen) isolated(id, listen);
  bindDoors(stepInside);
  publish("VesperAppContext", appContext);
  prepareAudio();
  syncDisclaimerActions();
  byId<HTMLInputElement>("birthDate").max = localDateValue();
  // The scripts after this one run before the document counts as loaded.
  const scriptsHere = new Promise((here) => document.addEventListener("DOMContentLoaded", here, { once: true }));
  // This runs synchronously up to its first await. Without stored foreign places all its steps are
  // finished before the engine is published below; with them, the engine is published while the
  // places still load. The "start" redraw waits for both the steps and the DOMContentLoaded event,
  // so this function must be called before that event has fired.
  initializeAppState()
    .then(() => scriptsHere)
    .then(() => redraw("start"))
    .catch((fault) => console.error("引擎页面没有完整启动", fault));
  publish("VPL_ENGINE", engine);
  warmAstronomy();
}

function prepareAudio(): void {
  const audio = byId<HTMLAudioElement>("ambientAudio");
  // Sound that was switched off is stopped at once. Otherwise the file is fetched ahead, except in
  // a hidden engine, where the preload setting is left alone.
  if (!audioPreferenceEnabled()) audio.pause();
  else if (!isHiddenEngine()) audio.preload = "auto";
  audio.volume = AUDIO_VOLUME;
  // Needed even after `pause()`, because pausing an element that was not playing fires no pause
  // event.
  syncAudioButton();
}
