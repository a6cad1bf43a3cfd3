import { tagged } from "../src/contract/builds.ts";
import { tarotSection } from "../src/pages/engine/tarot/markup.ts";
import { framedMark } from "../src/ui/framed.ts";

/** The tarot table alone. The shell shows it in a frame. */
const styles = ["/assets/fonts.css", "/assets/base.css", "/original/tarot.css"];
const scripts = ["core", "oracle", "learning"].map((name) => `/original/tarot-${name}.js`);

export default `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>马赛塔罗 · 手动抽牌</title>
${framedMark}
<link rel="icon" href="data:,">
${styles.map((address) => `<link rel="stylesheet" href="${tagged(address)}">`).join("\n")}
</head>
<body>
<div class="aura" aria-hidden="true"></div>
<main class="page">
${tarotSection({ behindDoor: false })}
</main>
${scripts.map((address) => `<script src="${tagged(address)}"></script>`).join("\n")}
</body>
</html>
`;
