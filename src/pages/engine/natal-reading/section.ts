/*
 * Describes the natal reading as a section with its panel, markup and door, and resets its status
 * line whenever it is drawn.
 */
import { byId, setText } from "../frame/elements.ts";
import { section } from "../frame/parts.ts";
import type { Section } from "../frame/section.ts";
import { NO_CHART, natalReadingTable } from "./markup.ts";

const STATUS = "astrologyDivinationStatus";

export const natalReading: Section = {
  id: "astrologyDivination",
  panel: "divinationPanel",
  markup: () =>
    section(
      { id: "astrologyDivination", title: "星盘占卜", label: "NATALIS", className: "reading-panel", hidden: true },
      natalReadingTable(),
    ),
  door: {
    id: "astrologyDivinationPortal",
    label: "ASTROLOGIA NATALIS",
    title: "星盘占卜",
    note: "选一个想看的主题，从出生那一刻的星盘里读，再看看这几周的天空。",
    enter: "进入星盘占卜",
  },
  follows: ["person"],
  draw({ record }) {
    // Clears the success or error state that an earlier reading left behind; the result itself
    // isn't touched here.
    byId(STATUS).className = "practice-status";
    setText(STATUS, record ? "选一个主题，就可以开始解读。" : NO_CHART);
  },
};
