/** The card that reads the first city in layers. */
import type { FusionCard } from "../../../core/astro-map/reading/fusion.ts";
import { cardPicture } from "../../../ui/cards.ts";
import { html, type Markup } from "../../../ui/html.ts";

/** The whole card element. */
export function fusionFrame(content: Markup): Markup {
  // The page already has this element and takes only new content; mapAnswer and showNobody need
  // the frame as well, for markup that stands by itself.
  return html`<article class="cycle-fusion-city-card" id="cycleFusionCityCard">${content}</article>`;
}

/**
 * Stands in for the card when there is no reading or no ranked place.
 */
export const FUSION_PLACEHOLDER = html`<strong>选择一个主题后，这里会解释城市与传统层的关系。</strong>`;

/**
 * The tarot figure and the chain appear only when the card has them. The fold is written closed
 * each time, so showFusion in map.ts has to open it again after filling the card. It looks for the
 * first details element, which an earlier fold in this markup would become.
 */
export function fusionView(card: FusionCard): Markup {
  const { tarot } = card;
  return html`<div class="cycle-fusion-city-head"><strong>${card.title}</strong><p>${card.lead}</p></div>
<div class="cycle-fusion-city-body">${
    tarot &&
    html`<figure class="cycle-fusion-tarot" data-deck="waite">${cardPicture(tarot)}<figcaption>${tarot.caption}</figcaption></figure>`
  }
<div class="cycle-fusion-copy"><p>${card.note}</p>
<ul class="cycle-fusion-percentages">${card.percentages.map(([label, share]) => html`<li><span>${label}</span><b>${share}</b></li>`)}</ul>
<p class="cycle-fusion-direction">${card.direction}</p>
<details class="fold cycle-fusion-technical"><summary>查看守护、方位与卡巴拉依据</summary>
<p class="cycle-fusion-layers">${card.layers}</p>
<div class="cycle-fusion-insights entries">${card.insights.map(
    ({ label, value, detail }) =>
      html`<article><span>${label}</span><strong>${value}</strong><p>${detail}</p></article>`,
  )}</div>
<p class="cycle-fusion-index">${card.index}</p>
${card.chain && html`<p class="cycle-fusion-chain">${card.chain}</p>`}
<small class="cycle-fusion-boundary">${card.boundary}</small></details></div></div>`;
}
