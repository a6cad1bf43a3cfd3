import { fill, html } from "../../../ui/html.ts";
import { plate } from "../../../ui/parts.ts";
import { $, $$ } from "../frame/dom.ts";
import type { Room } from "../frame/room.ts";
import { motionAllowed } from "../frame/state.ts";

const PALM_TEST = "palm-talent.html?v=20261031-palm2";
const TITLE = "神秘学学习天赋辅助测试";

/** The palm test. Its page runs in a frame that grows with it, and keeps the photo to itself. */
export const palm: Room = {
  start: bindPalmFrames,
  view: () => html`<section class="palm"><p class="eyebrow">RIRUDEDEDAV · LOCAL VISION</p><h2>${TITLE}</h2><span class="palm__badge">本机像素分析</span>
<p>照片只在本机浏览器读取像素，不上传、不保存；掌相属于历史民俗解释，不是科学能力鉴定，也不能诊断身心状态、预测吉凶。</p>
<div id="palmPlace"></div></section>`,
  async open(host) {
    const place = $("#palmPlace", host)!;
    fill(place, (await isMissing(PALM_TEST)) ? plate("掌纹测试的页面还在整理，写好后会在这里打开。") : frame);
  },
};

const frame = html`<iframe class="palm__frame" src="${PALM_TEST}" title="${TITLE}" data-palm-frame="1"></iframe>
<p class="palm__hint">流程：选择手掌照片 → 程序预选纹理并由你核对 → 生成完整报告；报告在本画面内展开。</p>`;

/** Whether the site says that it has no such page. Without an answer the frame shows what it can. */
async function isMissing(address: string): Promise<boolean> {
  try {
    return (await fetch(address, { method: "HEAD" })).status === 404;
  } catch {
    return false;
  }
}

type PalmMessage = { type?: unknown; height?: unknown; top?: unknown } | null;

const SMALLEST_PX = 200;
const HEIGHT_PX = { min: 560, max: 2600 };
const ABOVE_REPORT_PX = 96;

/** Listens to the palm test for as long as the page lives; a second call adds nothing. */
function bindPalmFrames(): void {
  const page = window as { __vplPalmFrameSync?: boolean };
  if (page.__vplPalmFrameSync) return;
  page.__vplPalmFrameSync = true;
  addEventListener("message", ({ source, data }: MessageEvent<PalmMessage>) => {
    if (data?.type !== "vpl-palm-height" && data?.type !== "vpl-palm-focus") return;
    const frame = $$<HTMLIFrameElement>("iframe[data-palm-frame]").find(
      ({ contentWindow }) => contentWindow === source,
    );
    if (!frame || !source) return;
    if (data.type === "vpl-palm-height") fitHeight(frame, Number(data.height));
    else scrollToReport(frame, Number(data.top));
  });
}

function fitHeight(frame: HTMLIFrameElement, height: number) {
  if (!Number.isFinite(height) || height < SMALLEST_PX) return;
  frame.style.height = `${Math.min(HEIGHT_PX.max, Math.max(HEIGHT_PX.min, Math.round(height)))}px`;
}

function scrollToReport(frame: HTMLIFrameElement, top: number) {
  if (!Number.isFinite(top)) return;
  setTimeout(() => {
    if (!frame.isConnected) return;
    const { top: edge, height } = frame.getBoundingClientRect();
    const target = scrollY + edge + Math.min(Math.max(0, top), height) - ABOVE_REPORT_PX;
    scrollTo({ top: Math.max(0, target), behavior: motionAllowed() ? "smooth" : "instant" });
  }, 60);
}
