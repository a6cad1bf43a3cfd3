/*
 * Describes the geomancy section for the page frame: its panel, its markup and the door in front
 * of it.
 */
import { section } from "../frame/parts.ts";
import type { Section } from "../frame/section.ts";
import { geomancyTable } from "./markup.ts";

export const geomancy: Section = {
  id: "geomancySection",
  panel: "divinationPanel",
  // A function, so the markup is built when asked for, not when the module loads.
  markup: () =>
    section(
      {
        id: "geomancySection",
        title: "传统地占盾盘",
        label: "GEOMANTIA",
        badge: "16 FIGURAE",
        className: "reading-panel",
      },
      geomancyTable(),
    ),
  door: {
    id: "geomancyPortal",
    label: "ANGELUS · GEOMANTIA",
    title: "传统地占盾盘",
    note: "进入后提出一个具体问题，程序再依传统盾盘规则排盘。",
    enter: "进入地占排盘",
    room: "geomancyPortalContent",
  },
};
