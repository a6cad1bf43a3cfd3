import { existsSync } from "node:fs";
import { tagged } from "../../src/contract/builds.ts";
import { ambientAudio, entryCover } from "../../src/pages/engine/frame/cover/markup.ts";
import { panels, topbar } from "../../src/pages/engine/frame/panels/markup.ts";
import { currentContext } from "../../src/pages/engine/frame/profiles/markup.ts";
import { feedbackDialog } from "../../src/pages/engine/frame/telemetry/markup.ts";
import { LOAD_ORDER } from "../../src/pages/engine/scripts.ts";
import { SECTIONS } from "../../src/pages/engine/sections.ts";
import { vaultGuide } from "../../src/pages/engine/vault/guide-markup.ts";
import { dataVault } from "../../src/pages/engine/vault/markup.ts";

const here = (file: string) => `./${tagged(`/engine/${file}`).slice("/engine/".length)}`;
const exists = (file: string) => existsSync(`site/engine/${file}`);

/** The script that keeps the page usable without a network; the vault's script starts it under its own tag. */
const worker = exists("offline.ts") ? "./offline.js?v=20261029.129-local" : undefined;

const scripts = LOAD_ORDER.filter((name) => name === "astronomy" || exists(`${name}.ts`) || exists(`${name}.js`));
const styles = [tagged("/assets/fonts.css"), tagged("/assets/base.css"), here("styles.css")];

// On this page the usage statement counts as accepted and the first-visit film as seen.
const preset = `try{for(const key of ["vesperlantium_intro_seen_v2","vesperlantium-disclaimer-accepted-v1"])localStorage.setItem(key,"true")}catch{}`;

// The shell runs this page unseen with engine=1: then nothing is drawn, and neither styles, fonts nor pictures load.
const dress = `if(new URLSearchParams(location.search).get("engine")==="1")document.documentElement.style.display="none";else document.write(${JSON.stringify(
  styles.map((href) => `<link rel="stylesheet" href="${href}">`).join(""),
).replaceAll("</", "<\\/")})`;

export default `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<script>${preset}</script>
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<meta name="app-version" content="20261030.131-local-candidate">
<title>VESPERLANTIUM · 守护天使星盘</title>
<link rel="icon" href="data:,">
<script>${dress}</script>
${scripts.map((name) => `<script defer src="${here(`${name}.js`)}"></script>`).join("\n")}
</head>
<body class="cover-open">
${ambientAudio("./assets/ambient-2.0.m4a?v=20260913.120")}
${feedbackDialog()}
${vaultGuide()}
${entryCover()}
<canvas id="siteParticleCanvas" aria-hidden="true"></canvas>
<div class="aura" aria-hidden="true"></div><div class="vignette" aria-hidden="true"></div><div class="grain" aria-hidden="true"></div>
${topbar()}
<main class="page">
<h1 class="masthead" id="mastheadTitle">在出生时刻的星图中，辨认守护之名。</h1>
${currentContext()}
${dataVault({ site: process.env.SITE_ORIGIN, worker })}
${panels(SECTIONS)}
</main>
</body>
</html>
`;
