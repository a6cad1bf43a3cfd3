/*
 * Fills the day's leaf on the home page from the engine's digest. loadHomeDaily asks for the day
 * and hands the outcome to updateHomeDaily or to showFailure. Both write to elements found by id
 * or class and pass over those that are absent, so a page without some of them still works. A
 * digest that arrives is also kept in state.daily.
 */
import { NO_PROFILE } from "../../../contract/engine.ts";
import type { DailyDigest, DailyMetric } from "../../../contract/fortune.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { plate } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { initReveal } from "../frame/reveal.ts";
import { state } from "../frame/state.ts";
import { detailsHTML } from "./details.ts";

/**
 * Counted in UTF-16 units and without the ellipsis: a text of 200 is cut to 170 and shown with
 * 171.
 */
const LEDE_LENGTH = 170;
const SOURCE = "原站今日状态";

/** Asks the engine for the current person's day, while the day's leaf lies open. */
export function loadHomeDaily(): void {
  const bridge = engineBridge();
  const leaf = $(".home-hero");
  if (!leaf || !bridge) return;
  write("homeLede", "正在按原站代码计算今日讯息…");
  arrive(leaf, {
    load: () => bridge.daily(),
    show: updateHomeDaily,
    failed: "今日讯息计算失败，请稍后重试。",
    // Only the code NO_PROFILE leads to the invitation to create a profile; any other error shows
    // its sentence.
    fail: (sentence, _, error) => showFailure(sentence, (error as { code?: string } | undefined)?.code === NO_PROFILE),
  });
}

export function updateHomeDaily(digest: DailyDigest): void {
  // An overall score of 0 is shown as "--", like a missing one.
  write("homeGaugeScore", digest.overall ? String(digest.overall) : "--");
  write("homeGaugeUnit", "今日状态 · / 100");
  write("homeGaugeTag", [digest.figureZh, SOURCE].filter(Boolean).join(" · "));
  write("homeHeadline", "今日讯息");
  write("homeLede", ledeOf(digest));
  $("#homeLede")?.classList.add("is-live");
  $(".home-hero")?.classList.add("is-daily-ready");
  $(".home-page")?.classList.remove("is-unwritten");
  showMetrics(digest.metrics);
  state.daily = digest;
  const details = $("#homeDailyDetail");
  // Digest and metrics are dealt with before this point, so a page without the detail area still
  // gets both.
  if (!details) return;
  fill(details, detailsHTML(digest));
  // Comes after the fill, when the new details already stand in the page.
  initReveal();
}

/** Without a message the engine's status says why there is none. */
function ledeOf({ summary, actionLine, status }: DailyDigest): string {
  const text = summary || actionLine || status || "今日讯息已按原站代码计算。";
  return text.length > LEDE_LENGTH ? `${text.slice(0, LEDE_LENGTH)}…` : text;
}

function showMetrics(metrics: readonly DailyMetric[] = []): void {
  const row = $("#homeIndicators");
  if (row) fill(row, html`${metrics.map(indicatorHTML)}`);
}

export function indicatorHTML({ label, score }: DailyMetric, index: number): Markup {
  // Keeps the bar between a twentieth and full: a score of 0 or none gives 0.05, 62 gives 0.62 and
  // 130 gives 1. The printed score is not limited.
  const part = Math.min(1, Math.max(0.05, (score || 0) / 100));
  return html`<div class="indicator" style="--v:${part};--i:${index}"><span class="indicator__k">${label}</span><b class="indicator__v">${score}</b></div>`;
}

/** Nothing of an earlier person's day stays beside the reason. */
function showFailure(sentence: string, nobodySaved: boolean): void {
  write("homeGaugeScore", "--");
  write("homeGaugeTag", SOURCE);
  // Without an argument the list of metrics is empty, which clears the row.
  showMetrics();
  const detail = $("#homeDailyDetail");
  // The second argument sets the class instead of flipping it, so a later failure of another kind
  // takes the mark away.
  $(".home-page")?.classList.toggle("is-unwritten", nobodySaved);
  if (!nobodySaved) {
    write("homeLede", sentence);
    detail?.replaceChildren();
    return;
  }
  write("homeLede", "尚未建立档案。每日运势请使用现居地档案；守护天使等先天灵性内容再用出生档案。建议准备两份档案。");
  if (detail) {
    fill(
      detail,
      plate(
        "建立现居地档案后，这里会显示完整每日运势：历法、幸运方位/时间/数字、今日图像、状态指标、颜色、行动建议与随身建议。",
      ),
    );
  }
  // The button is found by the action it has before the change below. A second call finds none and
  // leaves the renamed button alone.
  const button = $('.home-hero__actions [data-action="open-profile-switch"]');
  if (!button) return;
  button.dataset.action = "edit-profile";
  const label = $(".btn__label", button);
  if (label) label.textContent = "新建档案";
}

function write(id: string, text: string): void {
  const element = document.getElementById(id);
  if (element) element.textContent = text;
}
