/*
 * Opens a dialog with the chart points and guardian details of the current profile. The record is
 * loaded first; if there is none, a toast asks for a profile and no dialog is built. Missing
 * points are left out, while missing guardian details keep their row with a dash.
 */
import { ZODIAC } from "../../../../content/chart/zodiac.ts";
import type { PublicPoint, PublicRecord } from "../../../contract/engine.ts";
import { html } from "../../../ui/html.ts";
import { facts } from "../../../ui/parts.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { closeButton } from "../frame/markup.ts";
import { openLater, openModal } from "../frame/modal.ts";
import { toast } from "../frame/toast.ts";
import { birthLine } from "./birth-moment.ts";

/** The points of the current chart and what the guardian's name is made of. */
export function openChartData(): void {
  const bridge = engineBridge();
  if (!bridge) return;
  openLater({
    load: () => bridge.currentProfile(),
    show: (record) => (record ? showChart(record) : toast("请先建立档案")),
    failed: "星盘读取失败",
  });
}

function showChart({ user, chart, guardianAngel }: PublicRecord): void {
  const { planets } = chart;
  // The order here is the order of the rows. The planets may be absent as a whole, and their
  // entries are then undefined.
  const points: [string, PublicPoint | null | undefined][] = [
    ["太阳", chart.sun],
    ["月亮", chart.moon],
    ["上升", chart.ascendant],
    ["天顶", chart.midheaven],
    ["福点", chart.fortune],
    ["太阳", planets?.sun],
    ["月亮", planets?.moon],
    ["水星", planets?.mercury],
    ["金星", planets?.venus],
    ["火星", planets?.mars],
    ["木星", planets?.jupiter],
    ["土星", planets?.saturn],
  ];
  openModal({
    kicker: "THEORIA · 原站星盘数据",
    title: "星盘与守护天使",
    sub: `${user.name} · ${birthLine(user)}`,
    body: html`${facts(points.flatMap(([name, point]) => (point ? [[name, position(point)] as const] : [])))}
${facts([
  ["守护天使", guardianAngel?.english || "—"],
  ["希伯来名", guardianAngel?.hebrew || "—"],
  ["发音", guardianAngel?.vocalizedName || "—"],
  ["和弦", guardianAngel?.chord || "—"],
  ["源质", guardianAngel?.sphere || "—"],
])}`,
    footer: closeButton("关闭", "btn"),
  });
}

/**
 * The first name that is not empty wins: label, sign, then the sign looked up by index. Degree 12
 * with minute 5 gives 12°5′, and without a minute just 12°.
 */
function position({ label, sign, signIndex, degree, minute }: PublicPoint): string {
  const place = `${degree}°${minute === undefined ? "" : `${minute}′`}`;
  return `${label || sign || ZODIAC[signIndex] || ""} ${place}`;
}
