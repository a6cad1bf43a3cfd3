/*
 * Opens a dialog for a tarot draw and shows the reading in it. The spreads and topics are loaded
 * before the dialog opens, as its selects are built from them. A click then gathers the fields
 * into one request to the engine, and the answer replaces what the result area held. The engine
 * bridge found at opening serves all draws of that dialog.
 */
import type { TarotMeta, TarotPlacedCard, TarotReadingView } from "../../../contract/tarot.ts";
import { withRankNames } from "../../../core/tarot/ranks.ts";
import { arrive } from "../../../ui/arrive.ts";
import { cardPicture } from "../../../ui/cards.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { field, plate } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { type EngineBridge, engineBridge } from "../frame/engine-bridge.ts";
import { closeButton } from "../frame/markup.ts";
import { openLater, openModal } from "../frame/modal.ts";
import { toast } from "../frame/toast.ts";

/**
 * Goes to the engine with each draw and marks the result area as `data-deck`, so the cards dealt
 * and the deck named in the markup agree.
 */
const DECK = "waite";

/** The engine shuffles, deals and reads in one step; each click is a new draw. */
export function openTarotDraw(): void {
  const bridge = engineBridge();
  if (!bridge) {
    toast("计算引擎未载入");
    return;
  }
  openLater({
    load: () => bridge.tarotMeta(),
    show: (meta) =>
      openModal({
        kicker: "DIVINATIO · 原站塔罗",
        title: "塔罗抽牌",
        sub: "78 张牌由原站规则洗牌、抽牌与解读；仅供文化娱乐与自我反思。",
        wide: true,
        body: questionHTML(meta),
        footer: closeButton("关闭", "btn btn--ghost"),
        // The button exists only once the dialog is mounted, so its listener can't be added
        // earlier.
        onMount(root) {
          $("#ttDraw", root)!.addEventListener("click", () => draw(bridge, root));
        },
      }),
    failed: "塔罗模块未载入",
  });
}

function questionHTML({ spreads, topics }: TarotMeta): Markup {
  // The spread with the id `three` is preselected; if there is none, the browser takes the first
  // in the list.
  const spread = html`<select id="ttSpread">${spreads.map(
    ({ id, group, label, count }) =>
      html`<option value="${id}"${id === "three" && html` selected`}>${group} · ${label} · ${count} 张</option>`,
  )}</select>`;
  const topic = html`<select id="ttTopic">${topics.map(({ id, label }) => html`<option value="${id}">${label}</option>`)}</select>`;
  return html`<div class="drawing">${field("牌阵", spread)}${field("主题", topic)}
<label class="consent"><input type="checkbox" id="ttRev"><span>启用逆位</span></label>
<button class="btn btn--seal" type="button" id="ttDraw">开始抽牌</button></div>
<div class="drawn" id="ttResult" data-deck="${DECK}">${plate("选择牌阵与主题后抽牌。")}</div>`;
}

async function draw(bridge: EngineBridge, root: HTMLElement): Promise<void> {
  const button = $<HTMLButtonElement>("#ttDraw", root)!;
  // The fields are read before the first wait, so changing them while the cards are being dealt
  // doesn't touch this draw.
  const input = {
    spreadId: $<HTMLSelectElement>("#ttSpread", root)!.value,
    topicId: $<HTMLSelectElement>("#ttTopic", root)!.value,
    reversals: $<HTMLInputElement>("#ttRev", root)!.checked,
    deckId: DECK,
  };
  // While one draw runs, a second click must not start another that would fill the same place.
  button.disabled = true;
  await arrive($("#ttResult", root), {
    waiting: "正在洗牌与解读…",
    load: () => bridge.tarotDraw(input),
    show: (reading, host) => fill(host, readingHTML(reading)),
    failed: "抽牌失败",
  });
  button.disabled = false;
  // The button lost the keyboard while it was resting.
  if (document.activeElement === document.body) button.focus({ preventScroll: true });
}

function readingHTML({ cards, analysis, advice, spread, topic, quality }: TarotReadingView): Markup {
  // A reading without `quality` shows its score as “— / 12”. A total of 0 still shows as 0, since
  // `??` passes over only null and undefined.
  return html`<div class="cards" data-count="${cards.length}">${cards.map(tarotCardHTML)}</div>
<p class="drawn__line">${analysis}</p>
<p class="card-advice">${withRankNames(advice)}</p>
<small>牌阵：${spread.label} · 主题：${topic.label} · 解读质量分：${quality?.total ?? "—"} / ${quality?.maximum ?? 12}</small>`;
}

/** A reversed card turns its picture, never its name. */
function tarotCardHTML({ name, image, position, reversed }: TarotPlacedCard): Markup {
  // The word for upright or reversed stands beside the name, so the position can be read without
  // seeing the picture.
  return html`<article class="tarot-card${reversed && " is-reversed"}">${cardPicture({ name, image, alt: name })}<b>${position}</b><span>${name} · ${reversed ? "逆位" : "正位"}</span></article>`;
}
