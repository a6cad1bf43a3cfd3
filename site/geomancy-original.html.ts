import { tagged } from "../src/contract/builds.ts";
import { geomancyTable } from "../src/pages/engine/geomancy/markup.ts";
import { framedMark } from "../src/ui/framed.ts";

const script = (name: string) => `<script src="${tagged(`/original/${name}.js`)}"></script>`;

/** The shield chart as a page of its own; other pages show it in a frame. */
export default `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>传统地占盾盘</title>
${framedMark}
<link rel="icon" href="data:,">
<link rel="stylesheet" href="${tagged("/assets/fonts.css")}">
<link rel="stylesheet" href="${tagged("/assets/base.css")}">
<link rel="stylesheet" href="${tagged("/geomancy-original.css")}">
<div class="aura" aria-hidden="true"></div>
<main class="page">
<section class="panel" id="geomancySection">
<header class="section-head"><h1 class="section-title">传统地占盾盘</h1><p class="section-note">GEOMANTIA</p><span class="section-badge">16 FIGURAE</span></header>
<div id="geomancyPortalContent">${geomancyTable()}</div>
</section>
</main>
${["geomancy-core", "practice-tools"].map(script).join("\n")}
`;
