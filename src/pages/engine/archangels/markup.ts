/*
 * Builds the archangel section from a match, or from `NO_MATCH` as a hidden section with dashes
 * for the name and planet. The sentences and scores come from `said`, but the seal only from
 * `found`, so the image has no `src` before there is a match.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { section } from "../frame/parts.ts";
import { type ArchangelMatch, NO_MATCH } from "./match.ts";

/** Empty as the page begins with it, or with what was found, as other pages show it. */
export function archangelSection(found?: ArchangelMatch): Markup {
  // The ids of the text elements below equal the keys of these contents; rename both together.
  const said = found?.contents ?? NO_MATCH;
  return section(
    {
      id: "archangelSection",
      title: "七大天使契合",
      label: "VI · SEPTEM ARCHANGELI",
      badge: "七曜判定",
      hidden: !found,
    },
    html`<div class="archangel">
<figure class="archangel__frame"><img id="archangelSigil"${found && html` src="${found.seal.src}"`} alt="${found?.seal.alt}" width="640" height="640" loading="lazy" decoding="async"></figure>
<div class="archangel__name">
<p id="archangelHebrew" dir="rtl" lang="he">${said.archangelHebrew}</p>
<h4 id="archangelName">${said.archangelName}</h4>
<small id="archangelPlanet">${said.archangelPlanet}</small>
</div>
<p class="archangel__reason" id="archangelReason">${said.archangelReason}</p>
<div class="planet-scores" id="planetScoreList" role="group" aria-label="七曜评分">${said.planetScoreList}</div>
</div>`,
  );
}
