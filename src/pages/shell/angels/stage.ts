import { html, type Markup } from "../../../ui/html.ts";
import { $ } from "../frame/dom.ts";
import { mountModuleModel } from "../frame/models.ts";

/** A stage with a model, and under it the place of a table. */
export function angelStage(word: string, note: string): Markup {
  return html`<div class="inst-carousel"><div class="inst-stage inst-stage--angel" id="angelModelStage"><span class="inst-stage__word" aria-hidden="true">${word}</span></div></div>
<p class="inst-stage-hint">${note}</p><div class="sched-body" id="hourSchedule"></div>`;
}

/** Puts the model on the stage; the result frees it. */
export function fillAngelStage(host: HTMLElement, model: string): () => void {
  return mountModuleModel($("#angelModelStage", host), `assets/practice-portals/${model}.glb`, {
    fit: true,
    fitScale: 0.66,
    rotateSpeed: 0.08,
    goldMode: true,
    goldColor: 0xd6b063,
  });
}
