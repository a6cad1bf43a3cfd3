import { geomancyTable } from "../src/pages/engine/geomancy/markup.ts";
import { standalonePage } from "../src/ui/standalone.ts";

/** The shield chart as a page of its own. */
export default standalonePage({
  title: "传统地占盾盘",
  style: "/geomancy-original.css",
  scripts: ["geomancy-core", "practice-tools"].map((name) => `/original/${name}.js`),
  body: `<section class="panel" id="geomancySection">
<header class="section-head"><h1 class="section-title">传统地占盾盘</h1><p class="section-note">GEOMANTIA</p><span class="section-badge">16 FIGURAE</span></header>
<div id="geomancyPortalContent">${geomancyTable()}</div>
</section>`,
});
