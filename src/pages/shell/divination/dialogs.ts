/** The same two readings as dialogs, for those who come from elsewhere. */
import type { GeomancyReadingView } from "../../../contract/geomancy.ts";
import { readingParagraphs } from "../../../core/geomancy/paragraphs.ts";
import { arrive } from "../../../ui/arrive.ts";
import { helpMarkup, readingMarkup } from "../../../ui/geomancy/reading.ts";
import { shieldMarkup } from "../../../ui/geomancy/shield.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { field, fold } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { closeButton } from "../frame/markup.ts";
import { openLater, openModal } from "../frame/modal.ts";
import type { Feature } from "../frame/room.ts";
import { bindReadingForm, engineOrFail, readingForm } from "./natal-reading.ts";

/**
 * The functions named here stand further down; as function declarations they are already defined
 * when this object is built.
 */
export const divinationDialogs: Feature = {
  actions: { "astrology-divination": openAstrologyDivination, geomancy: openGeomancy },
};

function openAstrologyDivination(): void {
  // The dialog is opened from show and not at once, because the form's options are made from the
  // loaded topics. Form and binding are the same pair that the inline page uses, so a change to
  // either shows in both places.
  openLater({
    load: () => engineOrFail().astrologyTopics(),
    show: (topics) =>
      openModal({
        kicker: "NATALIS",
        title: "星盘占卜",
        wide: true,
        body: readingForm(topics),
        footer: closeButton(),
        onMount: bindReadingForm,
      }),
    failed: "星盘占卜模块未载入",
  });
}

function openGeomancy(): void {
  const question = html`<textarea id="geoQuestion" rows="3" maxlength="180" placeholder="尽量只问一件具体的事"></textarea>`;
  openModal({
    kicker: "GEOMANTIA",
    title: "传统地占盾盘",
    full: true,
    body: html`<div class="ask"><form id="geoForm" novalidate>${field("你的问题", question)}
<div class="ask__act"><button class="btn btn--seal">生成地占盾盘</button></div></form></div><div id="geoResult" role="status"></div>`,
    footer: closeButton(),
    onMount(root) {
      $("#geoForm", root)!.addEventListener("submit", (event) => {
        // The button has no type and therefore submits the form; without this line the browser
        // would load a new page, and the dialog with its question would be gone.
        event.preventDefault();
        arrive($("#geoResult", root), {
          waiting: "正在排盘…",
          // Engine and question are both looked up at each submission, so an edited question is
          // used as it then stands and each new cast replaces the result in the same host.
          load: () => engineOrFail().geomancy({ question: $<HTMLTextAreaElement>("#geoQuestion", root)!.value }),
          show: (reading, host) => fill(host, geomancyHTML(reading)),
          failed: "盾盘生成失败",
        });
      });
    },
  });
}

/** Where no chart was read, somebody needs help: the text then stands alone. */
function geomancyHTML(reading: GeomancyReadingView): Markup {
  const { judge, toneLabel, text, domain, quality } = reading;
  // A total of zero is the sign that no chart was read. Judge and shield are then left out, and
  // the text goes whole through helpMarkup instead of being parted into reading paragraphs.
  if (!quality.total) return html`<div class="reading"><div class="reading__help">${helpMarkup(text)}</div></div>`;
  // The judge's text comes first and open, while the full shield waits in a fold below it. The
  // shield also gets the house of the question's domain.
  return html`<div class="reading geomancy-reading"><h3 class="reading__title">${judge.zh} · <i>${judge.name}</i> · ${toneLabel}</h3>
<section class="reading__part"><h4 class="reading__head">裁判</h4><div class="reading__text">${readingMarkup(readingParagraphs(text))}</div></section></div>
${fold("查看完整 16 图盾盘", html`<div class="shield is-cast">${shieldMarkup(reading, domain.house)}</div>`)}`;
}
