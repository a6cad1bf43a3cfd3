import { tarotSection } from "../src/pages/engine/tarot/markup.ts";
import { standalonePage } from "../src/ui/standalone.ts";

/** The tarot table alone. */
export default standalonePage({
  title: "马赛塔罗 · 手动抽牌",
  style: "/original/tarot.css",
  scripts: ["core", "oracle", "learning"].map((name) => `/original/tarot-${name}.js`),
  body: tarotSection({ behindDoor: false }),
});
