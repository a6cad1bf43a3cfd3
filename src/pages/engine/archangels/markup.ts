import { html, type Markup } from "../../../ui/html.ts";
import { section } from "../frame/parts.ts";

export function archangelSection(): Markup {
  return section(
    {
      id: "archangelSection",
      title: "七大天使契合",
      label: "VI · SEPTEM ARCHANGELI",
      badge: "七曜判定",
      hidden: true,
    },
    html`<div class="archangel">
<figure class="archangel__frame"><img id="archangelSigil" alt="" width="640" height="640" loading="lazy" decoding="async"></figure>
<div class="archangel__name">
<p id="archangelHebrew" dir="rtl" lang="he"></p>
<h4 id="archangelName">—</h4>
<small id="archangelPlanet">—</small>
</div>
<p class="archangel__reason" id="archangelReason"></p>
<div class="planet-scores" id="planetScoreList" role="group" aria-label="七曜评分"></div>
</div>`,
  );
}
