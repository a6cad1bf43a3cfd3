/*
 * Gives the instruments panel an empty stage, with a status line that starts without text.
 */
import { html } from "../../../ui/html.ts";
import type { Section } from "../frame/section.ts";

export const instruments: Section = {
  id: "instrumentStage",
  panel: "instrumentsPanel",
  markup: () =>
    html`<div class="instrument-stage" id="instrumentStage"><p id="instrumentSceneLoading" role="status"></p></div>`,
};
