import { ZODIAC } from "../../../../content/chart/zodiac.ts";
import type { PublicPoint, PublicRecord } from "../../../contract/engine.ts";
import { engineBridge } from "../engine-bridge.ts";
import { isModalOpen, openModal } from "../modal.ts";
import { toast } from "../toast.ts";
import { birthLine, factsHTML } from "./rows.ts";

/** The points of the current chart and what the guardian's name is made of. */
export async function openChartData(): Promise<void> {
  const bridge = engineBridge();
  if (!bridge) return;
  try {
    const record = await bridge.currentProfile();
    if (!record) toast("请先建立档案");
    else if (!isModalOpen()) showChart(record); // or it would shut what was opened meanwhile
  } catch (error) {
    toast((error as Error)?.message || "星盘读取失败");
  }
}

function showChart({ user, chart, guardianAngel }: PublicRecord): void {
  const { planets } = chart;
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
    body: `${factsHTML(points.flatMap(([name, point]) => (point ? [[name, position(point)] as const] : [])))}
${factsHTML([
  ["守护天使", guardianAngel?.english || "—"],
  ["希伯来名", guardianAngel?.hebrew || "—"],
  ["发音", guardianAngel?.vocalizedName || "—"],
  ["和弦", guardianAngel?.chord || "—"],
  ["源质", guardianAngel?.sphere || "—"],
])}`,
    footer: `<button class="btn" type="button" data-modal-close>关闭</button>`,
  });
}

function position({ label, sign, signIndex, degree, minute }: PublicPoint): string {
  const place = `${degree}°${minute === undefined ? "" : `${minute}′`}`;
  return `${label || sign || ZODIAC[signIndex] || ""} ${place}`;
}
