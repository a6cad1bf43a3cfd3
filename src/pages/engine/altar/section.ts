import { html } from "../../../ui/html.ts";
import { vacant } from "../frame/parts.ts";
import type { Section } from "../frame/section.ts";

export const altar: Section = {
  id: "altarFrameHost",
  panel: "altarPanel",
  // The altar's frame takes the place of the sentence.
  markup: () => html`<div id="altarFrameHost">${vacant("圣坛还在搭建，落成以后可以在这里安放愿望。")}</div>`,
};
