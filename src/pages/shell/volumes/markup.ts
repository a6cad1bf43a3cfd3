import type { ContentVolume, VolumeRecord } from "../../../contract/shell.ts";
import { esc } from "../../../ui/esc.ts";
import { icon } from "../../../ui/icon.ts";
import { kesh } from "../content.ts";
import { pad2, sectionHead } from "../markup.ts";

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
export function stageHTML(volume: Volume, index: number): string {
  const ticks = kesh().volumes.map(
    ({ name, roman }, place) =>
      `<button class="stage__tick" type="button" data-volume="${place}" aria-pressed="${place === index}" aria-label="${esc(name)}">${esc(roman)}</button>`,
  );
  return `<section class="stage" id="stage" tabindex="0" aria-label="分卷封面"><span class="stage__word" aria-hidden="true">${esc(latinOf(volume))}</span>
<div class="stage__model" aria-hidden="true"><i></i><i></i><i></i></div>
<div class="stage__copy"><p class="eyebrow">${esc(volume.roman)}</p><h2 class="stage__title">${esc(volume.name)}</h2><p>${esc(subOf(volume))}</p></div>
<div class="stage__actions"><button class="iconbtn" type="button" data-action="volume-prev" aria-label="上一卷">${icon("i-chevron-left")}</button><button class="btn btn--gold" type="button" data-action="volume-enter">进入本卷</button><button class="iconbtn" type="button" data-action="volume-next" aria-label="下一卷">${icon("i-chevron-right")}</button></div>
<div class="stage__loading" aria-hidden="true"><span class="stage__loading-bar"><i></i></span><span class="stage__loading-text"></span></div></section>
<div class="stage__ticks">${ticks.join("")}</div>`;
}

/** The slots of a volume; takes the place of the element that held those of the volume before. */
export function slotsHTML(volume: Volume): string {
  return `<section id="slotsHost">${sectionHead("本卷槽位", latinOf(volume))}<div class="stage-slots">${slotsOf(volume)
    .map(
      ({ no, name, desc }) =>
        `<button class="stage-slot" type="button" data-action="slot" data-slot="${esc(no)}"><b>${esc(name)}</b><small>${esc(desc)}</small></button>`,
    )
    .join("")}</div></section>`;
}
