import type { ContentVolume, VolumeRecord } from "../../../contract/shell.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { icon } from "../../../ui/icon.ts";
import { pad2, sectionHead } from "../../../ui/parts.ts";
import { kesh } from "../frame/content.ts";

type Volume = VolumeRecord | ContentVolume;

/** The Latin word of a volume. The content lists leave it out; it is the volume's id. */
export function latinOf(volume: Volume): string {
  return "latin" in volume ? volume.latin : volume.id.toUpperCase();
}

export function subOf(volume: Volume): string {
  return "sub" in volume ? volume.sub : volume.desc;
}

/** The slots of either shape of volume; those of the content lists are numbered by their place. */
export function slotsOf(volume: Volume): { no: string; name: string; desc: string }[] {
  return volume.slots.map((slot, index) => ({
    no: "no" in slot ? slot.no : pad2(index + 1),
    name: "name" in slot ? slot.name : slot.title,
    desc: slot.desc,
  }));
}

/** The cover of a volume, turning in its own light, with the ways to the volumes beside it. */
export function stageHTML(volume: Volume, index: number): Markup {
  const ticks = kesh().volumes.map(
    ({ name, roman }, place) =>
      html`<button class="stage__tick" type="button" data-action="volume" data-volume="${place}" aria-pressed="${String(place === index)}" aria-label="${name}">${roman}</button>`,
  );
  return html`<section class="stage" id="stage" tabindex="0" aria-label="分卷封面"><span class="stage__word" aria-hidden="true">${latinOf(volume)}</span>
<div class="stage__model" aria-hidden="true"><i></i><i></i><i></i></div>
<div class="stage__copy"><p class="eyebrow">${volume.roman}</p><h2 class="stage__title">${volume.name}</h2><p>${subOf(volume)}</p></div>
<div class="stage__actions"><button class="iconbtn" type="button" data-action="volume-prev" aria-label="上一卷">${icon("i-chevron-left")}</button><button class="btn btn--gold" type="button" data-action="volume-enter">进入本卷</button><button class="iconbtn" type="button" data-action="volume-next" aria-label="下一卷">${icon("i-chevron-right")}</button></div>
<div class="stage__loading" aria-hidden="true"><span class="stage__loading-bar"><i></i></span><span class="stage__loading-text"></span></div></section>
<div class="stage__ticks">${ticks}</div>`;
}

/** The slots of a volume; takes the place of the element that held those of the volume before. */
export function slotsHTML(volume: Volume): Markup {
  return html`<section id="slotsHost">${sectionHead("本卷槽位", latinOf(volume))}<div class="stage-slots">${slotsOf(
    volume,
  ).map(
    ({ no, name, desc }) =>
      html`<button class="stage-slot" type="button" data-action="slot" data-slot="${no}"><b>${name}</b><small>${desc}</small></button>`,
  )}</div></section>`;
}
