import type { Markup } from "../../../ui/html.ts";
import { astrolabe, cardFan, shieldOfPoints } from "./engravings.ts";

/** A way of divination: what stands before its door, and the page behind it. */
export interface Practice {
  label: string;
  engraving: () => Markup;
  model: string;
  /** 24-bit RGB */
  gold: number;
  /** A page of its own that is shown in a frame; without one the shell draws the practice itself. */
  frame?: { address: string; title: string };
}

export const DIV_TABS: Readonly<Record<string, Practice>> = {
  astrology: {
    label: "星盘占卜",
    engraving: astrolabe,
    model: "assets/divination/astrology-chart.glb",
    gold: 0xd6b063,
  },
  tarot: {
    label: "塔罗抽牌",
    engraving: cardFan,
    model: "assets/divination/tarot-oracle.glb",
    gold: 0xd2a85c,
    frame: { address: "tarot-original.html?v=20261030-t2", title: "原站塔罗抽牌" },
  },
  geomancy: {
    label: "地占盾盘",
    engraving: shieldOfPoints,
    model: "assets/practice-portals/geomancy-angel.glb",
    gold: 0xc59a45,
    frame: { address: "geomancy-original.html?v=20261030-g2", title: "原站地占盾盘" },
  },
};
