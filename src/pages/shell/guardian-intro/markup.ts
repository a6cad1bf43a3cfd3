/*
 * Builds the dialog that covers the page while the intro plays: two canvases, decorative layers,
 * the copy and a skip button. Apart from the copy, the button and the hint, its layers are hidden
 * from assistive technology. The ids are the handles by which other code finds the parts; the room
 * looks up `guardianIntro` and moves it to the body.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { GUARDIAN_INTRO_COPY } from "./state.ts";

export function guardianIntroMarkup(): Markup {
  // The first words belong to the same phase that `data-phase` names, so a change to one needs the
  // other.
  const { title, line } = GUARDIAN_INTRO_COPY.converge;
  return html`<div class="gx-intro" id="guardianIntro" data-phase="converge" role="dialog" aria-modal="true" aria-label="守护天使进入过场 · 可随时跳过">
<canvas class="gx-intro__canvas" id="guardianIntroCanvas" aria-hidden="true"></canvas>
<div class="gx-intro__veil" aria-hidden="true"></div><div class="gx-intro__halo" aria-hidden="true"></div>
<div class="gx-intro__wings" aria-hidden="true"><i></i><i></i></div>
<div class="gx-intro__stage" id="guardianIntroStage" aria-hidden="true"><canvas class="gx-intro__angel" id="guardianIntroAngelCanvas"></canvas></div>
<div class="gx-intro__sweep" aria-hidden="true"></div>
<div class="gx-intro__copy"><p class="gx-intro__kicker">HGA · 守护天使</p><h2 class="gx-intro__title" id="guardianIntroTitle">${title}</h2><p class="gx-intro__line" id="guardianIntroLine">${line}</p></div>
<button class="gx-intro__skip" type="button" id="guardianIntroSkip">跳过<span>SKIP</span></button>
<p class="gx-intro__hint">点击任意位置直接进入</p></div>`;
}
