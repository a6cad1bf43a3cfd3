/*
 * Runs a timed breathing exercise in a full-page overlay that is built once and then reused.
 * Opening only shows the overlay; choosing a length starts two independent timers, a one-second
 * interval that counts down and a chain of timeouts that steps through the phases. Both, and the
 * callback that uncovers the page, live in one shared state object, so stopping has to clear them
 * together. A countdown that reaches zero ends the same way as a manual stop, with a different
 * toast and a closing dialog added.
 */
import { fill, html } from "../../../ui/html.ts";
import { layOver } from "../../../ui/overlay.ts";
import { pad2 } from "../../../ui/parts.ts";
import { $, nearest } from "../frame/dom.ts";
import { closeButton } from "../frame/markup.ts";
import { openLater, openModal } from "../frame/modal.ts";
import { toast } from "../frame/toast.ts";

type Phase = "in" | "hold" | "out";
/**
 * Each phase names its successor, so the table forms a loop of 4 + 2 + 6 = 12 seconds. A 60-second
 * session therefore holds five full breaths.
 */
const PHASES: Record<Phase, { text: string; ms: number; next: Phase }> = {
  in: { text: "吸气", ms: 4000, next: "hold" },
  hold: { text: "停留", ms: 2000, next: "out" },
  out: { text: "呼气", ms: 6000, next: "in" },
};

/** The exercise on screen. */
const breathState = {
  open: false,
  /** whole seconds: the chosen length, and what is left of it */
  total: 0,
  remain: 0,
  timer: undefined as ReturnType<typeof setInterval> | undefined,
  cycle: undefined as ReturnType<typeof setTimeout> | undefined,
  /** gives the page back */
  uncover: undefined as (() => void) | undefined,
};

function breathEls() {
  return { overlay: $("#breath"), phase: $("#breathPhase"), timer: $("#breathTimer") };
}

/**
 * The id check keeps a second overlay, and with it a second click listener, from being added on
 * later openings.
 */
function ensureBreath(): void {
  if ($("#breath")) return;
  const overlay = document.createElement("div");
  overlay.id = "breath";
  overlay.className = "breath";
  overlay.setAttribute("role", "dialog");
  overlay.setAttribute("aria-modal", "true");
  overlay.setAttribute("aria-label", "呼吸引导");
  fill(
    overlay,
    html`<div class="breath__ring" aria-hidden="true"><i class="breath__core"></i></div>
<p class="breath__phase" id="breathPhase" aria-live="polite">准备开始</p>
<p class="breath__timer" id="breathTimer">选择时长 · 4 秒吸气 / 2 秒停留 / 6 秒呼气</p>
<div class="breath__actions"><button class="btn" type="button" data-breath="60">1 分钟</button><button class="btn btn--gold" type="button" data-breath="180">3 分钟</button><button class="btn" type="button" data-breath="300">5 分钟</button><button class="link" type="button" data-breath-stop>结束</button></div>`,
  );
  // One listener serves all the buttons: a click inside the "180" button starts 180 seconds, and a
  // click on anything else but the stop button does nothing.
  overlay.addEventListener("click", ({ target }) => {
    const length = nearest(target, "[data-breath]")?.dataset.breath;
    if (length) startBreath(Number(length));
    else if (nearest(target, "[data-breath-stop]")) stopBreath();
  });
  document.body.append(overlay);
}

export function openBreath(): void {
  ensureBreath();
  const { overlay } = breathEls();
  if (!overlay) return;
  breathState.open = true;
  overlay.classList.add("is-open");
  // Covers the page only when no uncover callback is held, so opening twice doesn't stack a second
  // layer whose callback would replace the first.
  breathState.uncover ??= layOver({ element: overlay, leave: stopBreath });
}

/** Starts the countdown anew; the overlay stays as it is. */
function startBreath(total: number): void {
  const { overlay } = breathEls();
  if (!overlay) return;
  // Without this, picking another length midway would leave the old interval running, and two
  // intervals would take seconds from the same remainder.
  stopTimers();
  // Must come before showPhase, which returns at once while the exercise is not open.
  Object.assign(breathState, { open: true, total, remain: total });
  showPhase("in");
  // The interval first fires after a second, so the full length is painted here.
  tickBreathTimer();
  breathState.timer = setInterval(() => {
    breathState.remain--;
    tickBreathTimer();
    if (breathState.remain <= 0) stopBreath(true);
  }, 1000);
}

function showPhase(name: Phase) {
  const { overlay, phase } = breathEls();
  if (!overlay || !breathState.open) return;
  overlay.dataset.phase = name;
  if (phase) phase.textContent = PHASES[name].text;
  // Kept in the state so that stopTimers can cancel the pending step; otherwise the chain would go
  // on by itself.
  breathState.cycle = setTimeout(() => showPhase(PHASES[name].next), PHASES[name].ms);
}

function tickBreathTimer(): void {
  const { timer } = breathEls();
  // Never shows less than zero. With 179 seconds left the two parts are 2 and 59.
  const left = Math.max(0, breathState.remain);
  if (timer) timer.textContent = `剩余 ${pad2(Math.floor(left / 60))}:${pad2(left % 60)} · 4-2-6 呼吸`;
}

function stopBreath(finished = false): void {
  const { overlay } = breathEls();
  stopTimers();
  breathState.open = false;
  overlay?.classList.remove("is-open");
  overlay?.removeAttribute("data-phase");
  toast(finished ? "练习完成 · 可以写下此刻的感受" : "已结束练习");
  breathState.uncover?.();
  // Cleared after use, so that the next opening covers the page again.
  breathState.uncover = undefined;
  if (!finished) return;
  // The dialog's load is just this 400 ms wait, which begins once the overlay has lost its open
  // class.
  const afterFade = new Promise((resolve) => setTimeout(resolve, 400));
  openLater({ load: () => afterFade, show: congratulate, failed: "" });
}

/**
 * Clearing an undefined handle does nothing, so this may run before any timer was started.
 */
function stopTimers() {
  clearInterval(breathState.timer);
  clearTimeout(breathState.cycle);
  breathState.timer = undefined;
  breathState.cycle = undefined;
}

function congratulate() {
  openModal({
    kicker: "PRACTICE",
    title: "练习完成",
    sub: "可以记录一句此刻的感受。",
    body: html`<p>这次练习只在本地计时，不会记录你的呼吸数据。</p>`,
    footer: closeButton(),
  });
}
