import type { Section } from "../frame/section.ts";
import { tarotSection } from "./markup.ts";

/** The table, its reading and the learning room; two scripts of their own fill them in. */
export const tarot: Section = {
  id: "tarotOracle",
  panel: "divinationPanel",
  markup: () => tarotSection({ behindDoor: true }),
  door: {
    id: "tarotPortal",
    label: "TAROT DE MARSEILLE · LXXVIII",
    title: "塔罗占卜",
    note: "78 张马赛塔罗 · 浏览器安全随机牌序 · 本地牌位关系解读",
    enter: "进入塔罗占卜",
  },
};
