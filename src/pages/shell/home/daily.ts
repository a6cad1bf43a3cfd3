/*
 * Loads the current person's day and writes it into the home page. loadHomeDaily asks the engine
 * and passes the answer to updateHomeDaily, or the error to showFailure. A shared request counter
 * keeps late answers from overwriting newer ones. A shown digest is also stored in the page state,
 * then handed on for the detailed section.
 */
import { NO_PROFILE } from "../../../contract/engine.ts";
import type { DailyDigest, DailyMetric } from "../../../contract/fortune.ts";
import { esc } from "../../../ui/esc.ts";
import { $ } from "../dom.ts";
import { engineBridge } from "../engine-bridge.ts";
import { state } from "../state.ts";
import { renderHomeDailyDetails } from "./details.ts";

/**
 * Longest lede in string units; a text of 200 is cut to 170 and gains an ellipsis.
 */
const LEDE_LENGTH = 170;
const SOURCE = "原站今日状态";
let latestRequest = 0;

/** Asks the engine for the current person's day. Only the newest answer is shown, and only on the home tab. */
export async function loadHomeDaily(): Promise<void> {
  const bridge = engineBridge();
  if (state.tab !== "home" || !bridge) return;
  const request = ++latestRequest;
  // Checked after the wait, not before. If request 2 starts while 1 is pending, the answer to 1
  // finds 1 !== 2 and is dropped, as is one that comes after leaving the tab.
  const wanted = () => request === latestRequest && state.tab === "home";
  write("homeLede", "正在按原站代码计算今日讯息…");
  try {
    const digest = await bridge.daily();
    if (wanted()) updateHomeDaily(digest);
  } catch (error) {
    // Late failures are dropped too, so an old error cannot replace a newer day.
    if (wanted()) showFailure(error as Error & { code?: string });
  }
}

export function updateHomeDaily(digest: DailyDigest): void {
  write("homeGaugeScore", digest.overall ? String(digest.overall) : "--");
  write("homeGaugeUnit", "今日状态 · / 100");
  write("homeGaugeTag", [digest.figureZh, SOURCE].filter(Boolean).join(" · "));
  write("homeHeadline", "今日讯息");
  write("homeLede", ledeOf(digest));
  $("#homeLede")?.classList.add("is-live");
  $(".home-hero")?.classList.add("is-daily-ready");
  showMetrics(digest.metrics);
  state.daily = digest;
  renderHomeDailyDetails(digest);
}

/** Without a message the engine's status says why there is none. */
function ledeOf({ summary, actionLine, status }: DailyDigest): string {
  const text = summary || actionLine || status || "今日讯息已按原站代码计算。";
  return text.length > LEDE_LENGTH ? `${text.slice(0, LEDE_LENGTH)}…` : text;
}

/**
 * Called without metrics it empties the row, which is how a failure clears it.
 */
function showMetrics(metrics: readonly DailyMetric[] = []): void {
  const row = $("#homeIndicators");
  if (row) row.innerHTML = metrics.map(indicatorHTML).join("");
}

/**
 * Fits Array.map directly: the index becomes --i, the card's place in the row.
 */
export function indicatorHTML({ label, score }: DailyMetric, index: number): string {
  // A score of 72 gives 0.72. Zero or a missing score still leaves a sliver of 0.05, and anything
  // above 100 stops at 1.
  const part = Math.min(1, Math.max(0.05, (score || 0) / 100));
  return `<div class="indicator" style="--v:${part};--i:${index}"><span class="indicator__k">${esc(label)}</span><b class="indicator__v">${esc(score)}</b></div>`;
}

/** Nothing of an earlier person's day stays beside the reason. */
function showFailure({ code, message }: Error & { code?: string }): void {
  write("homeGaugeScore", "--");
  write("homeGaugeTag", SOURCE);
  showMetrics();
  const detail = $("#homeDailyDetail");
  // Any error other than a missing profile shows its own message and ends here, leaving the button
  // alone.
  if (code !== NO_PROFILE) {
    write("homeLede", message || "今日讯息计算失败，请稍后重试。");
    detail?.replaceChildren();
    return;
  }
  write("homeLede", "尚未建立档案。每日运势请使用现居地档案；守护天使等先天灵性内容再用出生档案。建议准备两份档案。");
  if (detail) {
    detail.innerHTML = `<p class="plate">建立现居地档案后，这里会显示完整每日运势：历法、幸运方位/时间/数字、今日图像、状态指标、颜色、行动建议与随身建议。</p>`;
  }
  const button = $('.home-hero__actions [data-action="open-profile-switch"]');
  // The selector names the button's first action. Once that has been changed below, a second
  // failure finds nothing and leaves the button as it is.
  if (!button) return;
  button.dataset.action = "edit-profile";
  const label = $(".btn__label", button);
  if (label) label.textContent = "新建档案";
}

/**
 * An element that is not on the page is passed over, so callers need no checks.
 */
function write(id: string, text: string): void {
  const element = document.getElementById(id);
  if (element) element.textContent = text;
}
