import { section } from "../section.ts";

export function archangelSection(): string {
  return section(
    {
      id: "archangelSection",
      title: "七大天使契合",
      label: "VI · SEPTEM ARCHANGELI",
      badge: `<span class="section-badge">七曜判定</span>`,
      attributes: "hidden",
    },
    `<div class="archangel">
<figure class="archangel__frame"><img id="archangelSigil" alt="" decoding="async"></figure>
<div><small id="archangelPlanet">—</small>
<h4 id="archangelName">—</h4>
<p id="archangelHebrew" dir="rtl" lang="he"></p>
<p id="archangelReason"></p></div>
</div>
<div class="planet-scores" id="planetScoreList" aria-label="七曜评分"></div>`,
  );
}
