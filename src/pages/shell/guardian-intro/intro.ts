/*
 * Runs the opening animation from start to finish around one shared record, `guardianIntro`.
 * Starting locks the page, pauses the dust, starts both canvases and sets timers for the phases; a
 * click, a timer, the exposed `skip` or the overlay layer's `leave` leads to the same finish,
 * which undoes this and calls `ended`.
 */
import { expose } from "../../../platform/publish.ts";
import { layOver } from "../../../ui/overlay.ts";
import { pauseDust, resumeDust, startDust } from "../frame/ambience/dust.ts";
import { $ } from "../frame/dom.ts";
import { motionAllowed } from "../frame/state.ts";
import { startGuardianIntroAngel } from "./angel.ts";
import { startGuardianIntroParticles } from "./particles.ts";
import { GUARDIAN_INTRO_AT, GUARDIAN_INTRO_COPY, guardianIntro, type IntroPhase } from "./state.ts";

export function guardianIntroDisabled(): boolean {
  return !motionAllowed() || new URLSearchParams(location.search).get("gxintro") === "off";
}

/**
 * Plays the intro on its overlay; one at a time. The page beneath goes on loading meanwhile. `ended` is called when the
 * page can be seen again.
 */
export function startGuardianIntro(overlay: HTMLElement | null, ended = () => {}): void {
  // A call that is turned away here never calls its own `ended`.
  if (!overlay || guardianIntro.running) return;
  Object.assign(guardianIntro, { running: true, root: overlay, ended });
  document.body.classList.add("is-intro-lock");
  pauseDust();
  guardianIntro.uncover = layOver({ element: overlay, leave: finishGuardianIntro });
  overlay.addEventListener("click", (event) => {
    event.preventDefault();
    // The overlay of an intro that has ended stays for a moment; a late click there is not meant for the next one.
    if (guardianIntro.root === overlay) finishGuardianIntro();
  });
  // Works only after `running` and `root` are set above; otherwise the phase change returns at
  // once.
  guardianIntroPhaseSet("converge");
  startGuardianIntroParticles($<HTMLCanvasElement>("#guardianIntroCanvas", overlay), overlay);
  startGuardianIntroAngel($<HTMLCanvasElement>("#guardianIntroAngelCanvas", overlay), overlay);
  expose({ VPL_GX_INTRO: { running: true, phase: () => guardianIntro.phase, skip: finishGuardianIntro } });
  const { reveal, embrace, exit, done, safety } = GUARDIAN_INTRO_AT;
  // `done` and `safety` share one ending: whichever fires first clears the other.
  guardianIntro.timers = [
    setTimeout(guardianIntroPhaseSet, reveal, "reveal"),
    setTimeout(guardianIntroPhaseSet, embrace, "embrace"),
    setTimeout(guardianIntroPhaseSet, exit, "exit"),
    setTimeout(finishGuardianIntro, done),
    setTimeout(finishGuardianIntro, safety),
  ];
}

function guardianIntroPhaseSet(phase: IntroPhase): void {
  const { root, running } = guardianIntro;
  if (!root || !running) return;
  guardianIntro.phase = phase;
  root.dataset.phase = phase;
  const { title, line } = GUARDIAN_INTRO_COPY[phase];
  // The overlay must contain both text elements, or this throws.
  $("#guardianIntroTitle", root)!.textContent = title;
  $("#guardianIntroLine", root)!.textContent = line;
}

function finishGuardianIntro(): void {
  // Taken out before the reset below, which empties `root` and `timers`; the delayed removal still
  // needs this overlay.
  const { running, root, timers, uncover, ended } = guardianIntro;
  if (!running) return;
  for (const timer of timers) clearTimeout(timer);
  // `running` falls before the callbacks, so a finish called from within them returns at once.
  Object.assign(guardianIntro, { running: false, phase: "done", timers: [], root: null });
  document.body.classList.remove("is-intro-lock");
  // `resumeDust` comes first so that it runs even when the document is hidden; only the start is
  // then left out.
  if (resumeDust() && !document.hidden) startDust();
  root?.classList.add("is-done");
  setTimeout(() => root?.remove(), 440);
  expose({ VPL_GX_INTRO: { running: false, phase: "done", skip: () => {} } });
  uncover?.();
  ended();
}
