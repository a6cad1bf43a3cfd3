import { $ } from "../dom.ts";
import { mountModuleModel } from "../hub/stages.ts";

function angelStageHTML(word: string, note: string): string {
  return `<div class="inst-carousel"><div class="inst-stage inst-stage--angel" id="angelModelStage"><span class="inst-stage__word" aria-hidden="true">${word}</span></div></div>
<p class="inst-stage-hint">${note}</p><div class="sched-body" id="hourSchedule"></div>`;
}

/** Draws the stage with its model; the result is the place of the table under it, which says what is happening. */
export function showStage(host: HTMLElement, model: string, word: string, note: string, waiting: string): HTMLElement {
  host.innerHTML = angelStageHTML(word, note);
  mountModuleModel($("#angelModelStage", host), `assets/practice-portals/${model}.glb`, {
    fit: true,
    fitScale: 0.66,
    rotateSpeed: 0.08,
    goldMode: true,
    goldColor: 0xd6b063,
  });
  const schedule = $("#hourSchedule", host)!;
  schedule.innerHTML = `<p class="plate" role="status">${waiting}</p>`;
  return schedule;
}
