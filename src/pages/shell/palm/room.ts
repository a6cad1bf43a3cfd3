import { tagged } from "../../../contract/builds.ts";
import { html } from "../../../ui/html.ts";
import { pageHead } from "../../../ui/parts.ts";
import { $$ } from "../frame/dom.ts";
import type { Room } from "../frame/room.ts";
import { motionAllowed } from "../frame/state.ts";

const PALM_TEST = tagged("/palm-talent.html").slice(1);

/** The palm test. Its page runs in a frame that grows with it, and keeps the photo to itself. */
export const palm: Room = {
  start: bindPalmFrames,
  view: () => html`<div class="leaf">
${pageHead({ level: 2, kicker: "RIRUDEDEDAV · LOCAL VISION", title: html`神秘学学习天赋<em>辅助测试</em>`, index: "本机像素分析" })}
<p class="palm__note">照片只在本机浏览器读取像素，不上传、不保存；掌相属于历史民俗解释，不是科学能力鉴定，也不能诊断身心状态、预测吉凶。</p>
<iframe class="palm-frame leaf__wide" src="${PALM_TEST}" title="神秘学学习天赋辅助测试" data-palm-frame="1"></iframe>
<p class="palm__note">流程：选择手掌照片 → 程序预选纹理并由你核对 → 生成完整报告；报告在本画面内展开。</p></div>`,
};

type PalmMessage = { type?: unknown; height?: unknown; top?: unknown } | null;

const SMALLEST_PX = 200;
const LOWEST_PX = 560;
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

/** However long the report is, on a small phone or in large lettering: two things that scroll in one another lose people. */
function fitHeight(frame: HTMLIFrameElement, height: number) {
  if (!Number.isFinite(height) || height < SMALLEST_PX) return;
  frame.style.height = `${Math.max(LOWEST_PX, Math.round(height))}px`;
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
