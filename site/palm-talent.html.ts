import { tagged } from "../src/contract/builds.ts";
import { PALM_TITLE, palmPromise, palmTest } from "../src/pages/engine/palm/markup.ts";
import { framedMark } from "../src/ui/framed.ts";

const styles = ["/assets/fonts.css", "/assets/base.css", "/palm-talent.css"];
const scripts = ["/assets/palm-frame.js", "/assets/mystic-talent.js"];

/** The palm test as a page of its own. The shell shows it in a frame. */
export default `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<meta name="color-scheme" content="dark">
<title>${PALM_TITLE} · RIRUDEDEDAV</title>
${framedMark}
<link rel="icon" href="data:,">
${styles.map((address) => `<link rel="stylesheet" href="${tagged(address)}">`).join("\n")}
</head>
<body>
<div class="aura" aria-hidden="true"></div>
<main class="page">
<section id="mysticTalentTest">
<header class="palm-head"><p class="caps">RIRUDEDEDAV · LOCAL VISION</p><h1>${PALM_TITLE}</h1><p class="palm-badge">本机像素分析</p>
${palmPromise}</header>
${palmTest({ level: 2, notes: ["历史参考", "图像方法", "隐私"], steps: true })}
</section>
</main>
${scripts.map((address) => `<script src="${tagged(address)}"></script>`).join("\n")}
</body>
</html>
`;
