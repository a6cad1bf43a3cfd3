/*
 * Connects the chart's markup, drawing and operations to the page frame. For a new person it sets
 * the day or night badge, then draws the wheel, then the cards; without a record it draws an empty
 * wheel and leaves the rest.
 */
import { byId, setText } from "../frame/elements.ts";
import { isolated } from "../frame/page.ts";
import type { Section } from "../frame/section.ts";
import { chartSection } from "./markup.ts";
import { chartOperations } from "./operations.ts";
import { renderPoints } from "./points.ts";
import { drawChart } from "./wheel.ts";

export const chart: Section = {
  id: "chartSection",
  panel: "celestialPanel",
  markup: chartSection,
  follows: ["person"],
  draw({ record }) {
    if (record) {
      setText("dayNight", record.chart.dayNight === "day" ? "白日盘" : "夜晚盘");
      byId("chartEmpty").hidden = true;
    }
    // The figures stand also where nothing can be drawn.
    isolated("chartCanvas", () => drawChart(record?.chart ?? null));
    if (record) renderPoints(record.chart, record);
  },
  operations: { ...chartOperations, drawChart, renderPoints },
};
