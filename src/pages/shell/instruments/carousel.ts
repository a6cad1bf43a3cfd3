/*
 * Shows one instrument at a time from a fixed list, with a strip of tabs to reach the others. The
 * place is kept in state.instrumentIndex; instrumentJump changes it and asks for a new drawing,
 * and renderInstruments reads it back through instrumentIndex. The markup has to be in the host
 * before fillStage and showChosen run, because both look up elements in it.
 */
import { INSTRUMENT_ITEMS } from "../../../../content/instruments/instruments.ts";
import type { InstrumentItem } from "../../../contract/shell.ts";
import { esc } from "../../../ui/esc.ts";
import { $, $$ } from "../dom.ts";
import { mountModuleModel } from "../hub/stages.ts";
import { pad2 } from "../markup.ts";
import { state } from "../state.ts";
import { render } from "../tabs.ts";

/**
 * The list must not be empty: a remainder by zero is NaN, and no instrument would be found.
 */
const COUNT = INSTRUMENT_ITEMS.length;
/**
 * The remainder keeps the sign of a negative number, hence the second round. With ten instruments,
 * -1 gives -1, then 9, then 9; 10 gives 0.
 */
const inRange = (index: number) => ((index % COUNT) + COUNT) % COUNT;

/** The place in the carousel; the remembered number may have run over either end. */
export function instrumentIndex(): number {
  // A missing or non-numeric memory counts as the first place.
  return inRange(Number(state.instrumentIndex) || 0);
}

export function instrumentJump(index: number): void {
  // A NaN would pass through inRange unchanged and be read back as 0, throwing the reader to the
  // first instrument.
  if (!Number.isFinite(index)) return;
  state.instrumentIndex = inRange(index);
  render();
  // Looked up after the drawing, so that it is the tab marked for the new index.
  $('.inst-strip__tab[aria-selected="true"]')?.focus({ preventScroll: true });
}

/** Draws the current instrument into its sub-tab and puts its model, or else its picture, on the stage. */
export function renderInstruments(host: HTMLElement): void {
  host.innerHTML = instrumentHTML();
  fillStage($("#instStage", host)!, INSTRUMENT_ITEMS[instrumentIndex()]!);
  showChosen(host);
}

function fillStage(stage: HTMLElement, { file, color, writing, name }: InstrumentItem) {
  if (file) {
    mountModuleModel(stage, modelAddress(file), {
      fit: true,
      fitScale: 0.72,
      rotateSpeed: 0.1,
      goldMode: true,
      goldColor: color,
    });
  } else {
    // Replaces the Latin word that instrumentHTML put on the stage, whereas a model is mounted
    // with the word still there.
    stage.innerHTML = writing
      ? `<img class="inst-stage__picture" src="${esc(writing)}" alt="${esc(name)} 正确写法">`
      : `<small class="inst-stage__note">本件暂无独立建模；请查看下方正确写法与正文。</small>`;
  }
}

const modelAddress = (file: string) => `assets/instruments/${file}.glb`;

function instrumentHTML(): string {
  const index = instrumentIndex();
  const item = INSTRUMENT_ITEMS[index]!;
  // The first word alone stands on the stage, and its length goes to the stylesheet: "Rosa Crucis"
  // would give "Rosa" and 4 letters.
  const word = item.latin.split(" ")[0]!;
  const tabs = INSTRUMENT_ITEMS.map(
    ({ name }, place) =>
      `<button class="inst-strip__tab" type="button" role="tab" aria-selected="${place === index}" data-action="instrument-jump" data-index="${place}"><i>${pad2(place + 1)}</i>${esc(name)}</button>`,
  );
  // The ways on stand beside the stage, not in it: a model that fails takes the stage's whole content with it.
  return `<div class="inst-show"><div class="inst-stage inst-stage--large" id="instStage"><span class="inst-stage__word" aria-hidden="true" style="--letters: ${word.length}">${esc(word)}</span></div>
<div class="inst-show__ways"><button type="button" data-action="instrument-prev" aria-label="上一件">←</button><button type="button" data-action="instrument-next" aria-label="下一件">→</button></div></div>
<div class="inst-strip" role="tablist" aria-label="道具线性条 · 共 ${COUNT} 件">${tabs.join("")}</div>
<header class="inst-head"><p class="eyebrow">${esc(item.latin)}</p><h2>${esc(item.name)}</h2></header>
<div class="inst-body">${figureHTML(item)}<div class="inst-texts">
<section><h3>正文 · 原站说明</h3><p>${esc(item.desc)}</p></section>
<section><h3>圣化咒文</h3><p>${esc(item.consecration || "—")}</p></section>
<section><h3>说明 · 来源与模型状态</h3><p>${esc(item.assetNote)}</p>${sourcesHTML(item, index)}</section></div></div>`;
}

/**
 * Without a slash lastIndexOf gives -1, so the slice starts at 0 and keeps the whole text.
 */
const fileName = (address: string) => address.slice(address.lastIndexOf("/") + 1);

function figureHTML({ writing, writingNote, writingAlt, name, documentTitle }: InstrumentItem): string {
  const caption = (note: string) => `<figcaption>线框 / 正确写法 <b>${esc(note)}</b></figcaption>`;
  if (!writing) {
    return `<figure class="inst-figure inst-figure--empty">${caption(writingNote || "暂未提供")}<small>该器具暂无正确写法图片；下方仅保留模型与说明。</small></figure>`;
  }
  return `<figure class="inst-figure">${caption(writingNote || "本站绘制")}<img src="${esc(writing)}" alt="${esc(writingAlt || `${name} 的正确写法`)}" loading="lazy"><small>${esc(documentTitle)} · 图片来源：本站绘制 ${esc(fileName(writing))}</small></figure>`;
}

function sourcesHTML({ file, writing, modelState }: InstrumentItem, index: number): string {
  const rows = [
    ["模型来源", file ? `${modelAddress(file)} · 原站 GLB 建模` : "原站未提供独立建模"],
    ["图片来源", writing ? `本站绘制 · ${fileName(writing)}` : "暂未提供正确写法图"],
    ["资料条目", `${pad2(index + 1)} / ${pad2(COUNT)} · ${modelState || "3D 建模"}`],
  ];
  // The value is escaped first and the break points are added afterwards; the other way round they
  // would be escaped too and appear as text.
  return `<dl class="kv">${rows.map(([key, value]) => `<div class="kv__row"><dt class="kv__k">${key}</dt><dd>${esc(value).replaceAll("/", "/<wbr>")}</dd></div>`).join("")}</dl>`;
}

/**
 * The index drawn last, undefined before the first drawing, so that opening the sub-tab takes no
 * focus.
 */
let shown: number | undefined;

/** Brings the chosen tab into the strip's view; whoever walks on with the keyboard stands where they stood. */
function showChosen(host: HTMLElement) {
  const index = instrumentIndex();
  const strip = $(".inst-strip", host)!;
  const chosen = $$(".inst-strip__tab", strip)[index]!;
  // Centres the tab: at offset 500 and 100 wide in a strip of 300, it scrolls to 400 and leaves
  // 100 on either side. The browser limits the value at both ends.
  strip.scrollLeft = chosen.offsetLeft - (strip.clientWidth - chosen.offsetWidth) / 2;
  // Focus falls back to the body when the focused button is replaced; anywhere else it is left
  // alone.
  if (shown !== undefined && document.activeElement === document.body) {
    // Tells a step from a jump. With ten instruments, going from 9 to 0 matches inRange(10) and
    // means "next". Any other distance gives undefined, whose selector finds no button.
    const way = { [inRange(shown + 1)]: "next", [inRange(shown - 1)]: "prev" }[index];
    $(`[data-action="instrument-${way}"]`, host)?.focus({ preventScroll: true });
  }
  // Set last, since the comparison above needs the previous index.
  shown = index;
}
