import { tagged } from "../contract/builds.ts";
import { framedMark } from "./framed.ts";
import type { Markup } from "./html.ts";

interface StandalonePage {
  title: string;
  /** its own style sheet, beside the fonts and the base that all pages share */
  style: string;
  scripts: readonly string[];
  body: Markup | string;
}

/** A page that holds one table or test alone; other pages may show it in a frame. */
export function standalonePage({ title, style, scripts, body }: StandalonePage): string {
  const styles = ["/assets/fonts.css", "/assets/base.css", style];
  return `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<meta name="color-scheme" content="dark">
<title>${title}</title>
${framedMark}
<link rel="icon" href="data:,">
${styles.map((address) => `<link rel="stylesheet" href="${tagged(address)}">`).join("\n")}
</head>
<body>
<div class="aura" aria-hidden="true"></div>
<main class="page">
${body}
</main>
${scripts.map((address) => `<script src="${tagged(address)}"></script>`).join("\n")}
</body>
</html>
`;
}
