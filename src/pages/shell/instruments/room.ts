/*
 * Offers the instrument carousel as a room: view builds the markup for the current place, open
 * works on that markup once it is in the host, and the actions write a new place through show. The
 * place lives in state.instrumentIndex and is read through instrumentIndex. A picture is already
 * part of the markup, so open has just the strip and the model to care for.
 */
import { INSTRUMENT_ITEMS } from "../../../../content/instruments/instruments.ts";
import type { InstrumentItem } from "../../../contract/shell.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { pad2 } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { mountModuleModel } from "../frame/models.ts";
import type { Room } from "../frame/room.ts";
import { state } from "../frame/state.ts";
import { show } from "../frame/tabs.ts";

/**
 * At least one instrument is required: with zero, inRange yields NaN and every lookup by index
 * comes back undefined.
 */
const COUNT = INSTRUMENT_ITEMS.length;
/**
 * Wraps at both ends. Stepping back from 0 asks for -1, whose remainder is still -1; adding COUNT
 * gives the last place. Stepping on from the last place asks for COUNT, which gives 0.
 */
const inRange = (index: number) => ((index % COUNT) + COUNT) % COUNT;

/** The ritual instruments, one at a time, each with its model or else its picture. */
export const instruments: Room = {
  view: instrumentHTML,
  open(host) {
    // Comes before the check for a model, so that the strip is scrolled for instruments without
    // one as well.
    showChosen(host);
    const { file, color } = INSTRUMENT_ITEMS[instrumentIndex()]!;
    // Nothing to mount: pictureOf has put a picture or a note on the stage.
    if (!file) return;
    // The result is passed on to whoever opened the room.
    return mountModuleModel($("#instStage", host), modelAddress(file), {
      fit: true,
      fitScale: 0.72,
      rotateSpeed: 0.1,
      goldMode: true,
      goldColor: color,
    });
  },
  actions: {
    "instrument-prev": () => show({ instrumentIndex: inRange(instrumentIndex() - 1) }),
    "instrument-next": () => show({ instrumentIndex: inRange(instrumentIndex() + 1) }),
    "instrument-jump": ({ dataset }) => show({ instrumentIndex: inRange(Number(dataset.index)) }),
  },
};

/** The place in the carousel; the remembered number may have run over either end. */
function instrumentIndex(): number {
  // Zero stands in for a memory that is missing or not a number, such as the NaN that a jump
  // without a data-index would store.
  return inRange(Number(state.instrumentIndex) || 0);
}

/**
 * The file is a bare name without folder or extension: "x" becomes assets/instruments/x.glb. The
 * same address is mounted and printed among the sources.
 */
const modelAddress = (file: string) => `assets/instruments/${file}.glb`;

function instrumentHTML(): Markup {
  const index = instrumentIndex();
  const item = INSTRUMENT_ITEMS[index]!;
  // Splitting gives at least one part even for an empty text, so the first can be relied on. Its
  // length sets the --letters property for the stylesheet.
  const word = item.latin.split(" ")[0]!;
  const tabs = INSTRUMENT_ITEMS.map(
    ({ name }, place) =>
      html`<button class="inst-strip__tab" type="button" role="tab" aria-selected="${String(place === index)}" data-action="instrument-jump" data-index="${place}"><i>${pad2(place + 1)}</i>${name}</button>`,
  );
  // The ways on stand beside the stage, not in it: a model that fails takes the stage's whole content with it.
  return html`<div class="inst-show"><div class="inst-stage inst-stage--large" id="instStage"><span class="inst-stage__word" aria-hidden="true" style="--letters: ${word.length}">${word}</span>${pictureOf(item)}</div>
<div class="inst-show__ways"><button type="button" data-action="instrument-prev" aria-label="上一件">←</button><button type="button" data-action="instrument-next" aria-label="下一件">→</button></div></div>
<div class="inst-strip" role="tablist" aria-label="道具线性条 · 共 ${COUNT} 件">${tabs}</div>
<header class="inst-head"><p class="eyebrow">${item.latin}</p><h2>${item.name}</h2></header>
<div class="inst-body">${figureHTML(item)}<div class="inst-texts">
<section><h3>正文 · 原站说明</h3><p>${item.desc}</p></section>
<section><h3>圣化咒文</h3><p>${item.consecration || "—"}</p></section>
<section><h3>说明 · 来源与模型状态</h3><p>${item.assetNote}</p>${sourcesHTML(item, index)}</section></div></div>`;
}

/** What stands on the stage of an instrument without a model. */
function pictureOf({ file, writing, name }: InstrumentItem): Markup | undefined {
  // With a model the Latin word stands alone on the stage; otherwise the picture or note is placed
  // after the word, not instead of it.
  if (file) return undefined;
  return writing
    ? html`<img class="inst-stage__picture" src="${writing}" alt="${name} 正确写法">`
    : html`<small class="inst-stage__note">本件暂无独立建模；请查看下方正确写法与正文。</small>`;
}

/**
 * Keeps what follows the last slash, so "a/b.png" gives "b.png"; an address without a slash is
 * kept whole.
 */
const fileName = (address: string) => address.slice(address.lastIndexOf("/") + 1);

function figureHTML({ writing, writingNote, writingAlt, name, documentTitle }: InstrumentItem): Markup {
  const caption = (note: string) => html`<figcaption>线框 / 正确写法 <b>${note}</b></figcaption>`;
  // The figure and its caption stay when there is no picture, so the body keeps its layout and an
  // entry's own note can still be read.
  if (!writing) {
    return html`<figure class="inst-figure inst-figure--empty">${caption(writingNote || "暂未提供")}<small>该器具暂无正确写法图片；下方仅保留模型与说明。</small></figure>`;
  }
  return html`<figure class="inst-figure">${caption(writingNote || "本站绘制")}<img src="${writing}" alt="${writingAlt || `${name} 的正确写法`}" loading="lazy"><small>${documentTitle} · 图片来源：本站绘制 ${fileName(writing)}</small></figure>`;
}

function sourcesHTML({ file, writing, modelState }: InstrumentItem, index: number): Markup {
  // The entry number is counted from one, like the tabs: index 4 is shown as the fifth of COUNT.
  const rows = [
    ["模型来源", file ? `${modelAddress(file)} · 原站 GLB 建模` : "原站未提供独立建模"],
    ["图片来源", writing ? `本站绘制 · ${fileName(writing)}` : "暂未提供正确写法图"],
    ["资料条目", `${pad2(index + 1)} / ${pad2(COUNT)} · ${modelState || "3D 建模"}`],
  ];
  // Each value goes through breakable, which returns pieces of markup: "a/b" becomes "a" and then
  // a slash, a break point and "b". Text and break points stay apart, so no string has to be
  // patched after escaping.
  return html`<dl class="kv">${rows.map(([key, value]) => html`<div class="kv__row"><dt class="kv__k">${key}</dt><dd>${breakable(value!)}</dd></div>`)}</dl>`;
}

/** Lets a long address break after its slashes. */
const breakable = (text: string) => text.split("/").map((part, index) => (index ? html`/<wbr>${part}` : part));

/** Brings the chosen tab into the strip's view. */
function showChosen(host: HTMLElement) {
  const strip = $(".inst-strip", host)!;
  // Found by its mark, not by its number, so this relies on instrumentHTML setting aria-selected
  // to "true" on the tab of the current index.
  const chosen = $('[aria-selected="true"]', strip)!;
  // Puts the middle of the tab in the middle of the strip: a tab 80 wide at offset 600 in a strip
  // of 400 scrolls to 600 - 160 = 440.
  strip.scrollLeft = chosen.offsetLeft - (strip.clientWidth - chosen.offsetWidth) / 2;
}
