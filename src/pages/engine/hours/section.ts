import type { HourAngelsModule } from "../../../contract/hours.ts";
import { published } from "../../../platform/publish.ts";
import type { Section } from "../frame/section.ts";
import { hourAngelsSection } from "./markup.ts";

/** The hour angels are a script of their own, asked only when it is there. */
export const hourAngels: Section = {
  id: "hourAngelsSection",
  panel: "instrumentsPanel",
  markup: hourAngelsSection,
  door: {
    id: "hourAngelsPortal",
    label: "HORAE ANGELORUM",
    title: "时辰天使",
    note: "从日出到下一次日出，二十四个长短不一的时辰各有名字。",
    enter: "进入时辰天使",
  },
  follows: ["person", "place", "day", "shown"],
  draw: ({ record, place, now }) => published<HourAngelsModule>("HourAngels")?.render(record, place, now),
};
