/*
 * Joins the shell's fragments into one HTML string when the module loads. The order of the body
 * matters: the loading screen, whose styles stand in the head, comes before the stylesheet links,
 * so it can be painted while they load. The scripts come last, when the elements they look up have
 * been parsed.
 */
import { tagged } from "../../../../contract/builds.ts";
import { symbolSheet } from "../../../../ui/symbols.ts";
import { app } from "./app.ts";
import { fileNotice } from "./file-notice.ts";
import { gate } from "./gate.ts";
import { loadingScreen, loadingStyles } from "./loading.ts";
import { scripts } from "./scripts.ts";

/**
 * The drawing must be percent-encoded: a bare `#` from its colours would start a URL fragment, and
 * its double quotes would end the `href` attribute that holds it.
 */
const ICON = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><path fill="#050403" d="M0 0h32v32H0z"/><path fill="none" stroke="#c8ab62" stroke-width="1.6" d="M16 4l12 12-12 12L4 16z"/><path fill="#e3c583" d="M16 11l5 5-5 5-5-5z"/></svg>`,
)}`;

/**
 * The order of the names is the order of the cascade: at equal specificity a rule in `app` beats
 * one in `base`.
 */
const styles = ["fonts", "base", "app"]
  .map((name) => `<link rel="stylesheet" href="${tagged(`/assets/${name}.css`)}">`)
  .join("\n");

/** The whole shell page. What a tab shows is written into `#page` later. */
export const shellPage = `<!doctype html>
<html lang="zh-CN" data-motion="on" data-3d="on">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>VESPERLANTIUM · Keshara</title>
<meta name="description" content="VESPERLANTIUM · Keshara — 以象征、记录与节律为媒介的自我觉察与心理疏导辅助工具，不提供预测、诊断或现实决策建议。">
<meta name="theme-color" content="#050403">
<meta name="color-scheme" content="dark">
<link rel="icon" href="${ICON}">
${fileNotice}
<link rel="preload" as="font" type="font/woff2" href="/assets/fonts/cinzel-400.woff2" crossorigin>
${loadingStyles}
</head>
<body class="is-locked">
<div class="dust-wrap" aria-hidden="true"><canvas id="dust"></canvas></div>
<div class="aura" aria-hidden="true"></div><div class="vignette" aria-hidden="true"></div><div class="grain" aria-hidden="true"></div>
<div class="cursor" id="cursor" aria-hidden="true"><i class="cursor__ring"></i><i class="cursor__dot"></i></div>
${loadingScreen}
${styles}
<div class="loadbar" id="loadbar" aria-hidden="true"></div>
${gate}
${app}
<div class="modal-root" id="modalRoot"></div>
<div id="toastRoot" aria-live="polite" aria-atomic="true"></div>
<div class="unlock" id="unlock" role="status"><i class="unlock__seam"></i><i class="unlock__flash"></i><span id="unlockText"></span></div>
${symbolSheet}
${scripts}
</body>
</html>
`;
