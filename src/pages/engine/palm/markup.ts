import { CONFIRMED, PALM_NOTES, PHOTO_QUALITY, REPORT_SECTIONS } from "../../../../content/palm/report.ts";
import { PALM_STATUS, PALM_TILES } from "../../../../content/palm/status.ts";
import { PALM_FEATURES, TALENTS } from "../../../../content/palm/talents.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { field, fold } from "../../../ui/parts.ts";
import { section } from "../frame/parts.ts";
import { markedHand, plainHand } from "./hand.ts";

export const PALM_TITLE = "神秘学学习天赋辅助测试";

export const palmPromise = html`<p class="palm-note">程序只在本机浏览器读取像素，照片不会上传或保存。掌相属于历史民俗解释，不是科学能力鉴定，更不能诊断身心状态、预测吉凶或证明灵体存在。</p>`;

export const palmSection = (): Markup =>
  section(
    { id: "mysticTalentTest", title: PALM_TITLE, label: "RIRUDEDEDAV · LOCAL VISION", badge: "本机像素分析" },
    html`${palmPromise}
${palmTest({ level: 4, notes: ["历史参考", "图像方法"] })}`,
  );

/**
 * Every character that the test may still write. The page sets them out of sight, so that their type is here before a
 * photo is: from then on nothing is requested, not even a font.
 */
const WRITTEN_LATER = JSON.stringify([
  ...[REPORT_SECTIONS, PHOTO_QUALITY, CONFIRMED, PALM_STATUS, PALM_TILES, PALM_FEATURES, TALENTS],
  "约 字 · 图片只在本机内存处理 · 可读度 /0123456789",
]);
const type = [...new Set(WRITTEN_LATER)].sort().join("");

interface Surroundings {
  /** of the headings inside the test */
  level: 2 | 4;
  notes: readonly (keyof typeof PALM_NOTES)[];
  /** whether the two steps are explained as one goes */
  steps?: boolean;
}

/** The photo, what may be seen in it, and the report. Nobody else on the page reads them, the assistant included. */
export function palmTest({ level, notes, steps = false }: Surroundings): Markup {
  const heading = (text: string) => html`<h4 class="palm-heading" aria-level="${level}">${text}</h4>`;
  const photo = html`<input id="mysticPalmPhoto" type="file" accept="image/jpeg,image/png,image/webp">`;
  const hand = html`<select id="mysticPalmHand"><option value="left">左手</option><option value="right">右手</option></select>`;
  return html`<div class="palm-room" data-michael-private="true"><div class="palm-test">
<i class="palm-type" data-type="${type}" aria-hidden="true"></i>
<div class="palm-photo">
<div class="palm-tools">${field("手掌照片", photo)}${field("这是哪只手", hand)}</div>
<canvas id="mysticPalmCanvas" width="480" height="640" role="img" aria-label="所选手掌照片的预览" hidden></canvas>
<label class="palm-guide" for="mysticPalmPhoto" aria-hidden="true">${plainHand}</label>
<div class="palm-tiles" id="mysticPalmMetrics"></div>
<p class="palm-note">手掌朝向镜头、手指朝上、掌心完整；避免逆光、滤镜、首饰遮挡和严重透视。</p>
${steps && html`<p class="palm-note"><em>第一步</em>：选择一张清晰的手掌照片（JPG / PNG / WebP，≤15MB）。</p>`}
</div>
<div class="palm-features">
${heading("核对程序预选的纹理")}
<p class="palm-note">像素算法只能提示区域纹理，不能可靠识别掌纹名称；请以照片为准修正勾选。</p>
<div class="marks">${markedHand}${PALM_FEATURES.map(
    ({ id, caption }) =>
      html`<label class="consent"><input type="checkbox" data-palm-feature="${id}"><span>${caption}</span></label>`,
  )}</div>
<p class="palm-acts"><button class="btn btn--seal" id="mysticTalentAnalyze" type="button" disabled>生成完整报告</button><button class="btn" id="mysticTalentClear" type="button" disabled>清除照片</button></p>
<p class="status mystic-talent-status" id="mysticTalentStatus" role="status">${PALM_STATUS.empty}</p>
${steps && html`<p class="palm-note"><em>第二步</em>：照片载入后按钮会变为可用；核对勾选纹理后点击「生成完整报告」。若照片不可读，会在此处显示明确错误提示。</p>`}
</div>
<section class="palm-report" id="mysticTalentReport" hidden>
<header><p class="caps">传统文化辅助解读</p>${heading("你的学习偏好报告")}<small id="mysticTalentReportMeta"></small></header>
<div class="palm-report__body" id="mysticTalentReportBody" data-level="${level + 1}"></div>
${fold(
  "文献与方法边界",
  notes.map((name) => html`<p><em>${name}：</em>${PALM_NOTES[name]}</p>`),
)}
</section>
</div></div>`;
}
