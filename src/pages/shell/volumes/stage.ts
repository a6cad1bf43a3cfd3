/*
 * Keeps the page on one chosen volume, whose index is in state.volume. Buttons, arrow keys and
 * swipes all go through setVolume, which changes the state first and then redraws the cover, the
 * slots and the pressed marks. A redrawn cover is a new element without listeners, so setVolume
 * ends with bindStage, which attaches them and starts the loading bar. The bar's interval is
 * shared by the whole module, so a new cover stops the bar of the one before.
 */
import { fill, html } from "../../../ui/html.ts";
import { kesh } from "../frame/content.ts";
import { $, $$ } from "../frame/dom.ts";
import { closeButton } from "../frame/markup.ts";
import { openModal } from "../frame/modal.ts";
import { initReveal } from "../frame/reveal.ts";
import { motionAllowed, state } from "../frame/state.ts";
import { render } from "../frame/tabs.ts";
import { latinOf, slotsHTML, slotsOf, stageHTML, subOf } from "./markup.ts";

/** Turns to a volume; beyond the last comes the first. */
export function setVolume(wanted: number): void {
  const { volumes } = kesh();
  // A missing or malformed data-volume arrives here as NaN and changes nothing.
  if (!Number.isInteger(wanted)) return;
  // With four volumes, -1 becomes 3 and 4 becomes 0. It is no modulo: -3 also gives the last
  // volume.
  const index = wanted < 0 ? volumes.length - 1 : wanted >= volumes.length ? 0 : wanted;
  if (index === state.volume) return;
  state.volume = index;
  state.seg.hub = String(index);
  const volume = volumes[index]!;
  const host = $("#stageHost");
  if (host) {
    // Must be read before the fill, which removes the focused element and its focus with it.
    const held = host.contains(document.activeElement) ? focusKey(document.activeElement as HTMLElement) : "";
    fill(host, stageHTML(volume, index));
    if (held) $(held, host)?.focus({ preventScroll: true });
    const stage = $("#stage", host);
    stage?.classList.add("is-changing");
    setTimeout(() => stage?.classList.remove("is-changing"), 720);
  } else render();
  const slots = $("#slotsHost");
  // slotsHTML brings its own #slotsHost section, so the old element is replaced whole; filling it
  // would nest one in the other.
  if (slots) slots.outerHTML = slotsHTML(volume).text;
  for (const tick of $$(".stage__tick")) press(tick, tick.dataset.volume === String(index));
  for (const segment of $$("button[data-seg]")) press(segment, segment.dataset.seg === String(index));
  bindStage();
  initReveal();
}

const press = (button: HTMLElement, pressed: boolean) => button.setAttribute("aria-pressed", String(pressed));

/** Finds, in the new markup, the control that had the focus in the old. */
function focusKey({ dataset }: HTMLElement): string {
  // The ticks share one data-action, so their volume number is tried first. The arrow buttons have
  // no number and are found by their action.
  if (dataset.volume) return `[data-volume="${dataset.volume}"]`;
  return dataset.action ? `[data-action="${dataset.action}"]` : "#stage";
}

const SWIPE_PX = 46;

/** Lets a stage on the page follow the pointer, the arrow keys and the finger. */
export function bindStage(): void {
  const stage = $("#stage");
  // The mark sits on the element itself: a second call leaves a bound stage alone, and fresh
  // markup is bound anew.
  if (!stage || stage.dataset.bound) return;
  stage.dataset.bound = "1";
  const lean = (x: number, y: number) => {
    stage.style.setProperty("--px", x.toFixed(3));
    stage.style.setProperty("--py", y.toFixed(3));
  };
  let start: { x: number; y: number } | undefined;
  stage.addEventListener("pointermove", ({ clientX, clientY }) => {
    const { left, top, width, height } = stage.getBoundingClientRect();
    // Maps the pointer to -1 at the left or top edge, 0 in the middle and 1 at the far edge.
    lean(((clientX - left) / width) * 2 - 1, ((clientY - top) / height) * 2 - 1);
  });
  stage.addEventListener("pointerleave", () => lean(0, 0));
  stage.addEventListener("keydown", (event) => {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
    if (!step) return;
    event.preventDefault();
    setVolume(state.volume + step);
  });
  stage.addEventListener("pointerdown", ({ clientX, clientY }) => {
    start = { x: clientX, y: clientY };
  });
  stage.addEventListener("pointercancel", () => {
    start = undefined;
  });
  stage.addEventListener("pointerup", ({ clientX, clientY }) => {
    if (!start) return;
    const [across, down] = [clientX - start.x, clientY - start.y];
    start = undefined;
    // A swipe must be long and mostly level: 60 px left with 30 px down passes (60 > 46 and 60 >
    // 42) and shows the next volume, but with 50 px down it fails (60 < 70).
    if (Math.abs(across) > SWIPE_PX && Math.abs(across) > 1.4 * Math.abs(down)) {
      setVolume(state.volume + (across < 0 ? 1 : -1));
    }
  });
  playStageLoading(stage);
}

let loading: ReturnType<typeof setInterval> | undefined;

/** A bar that fills while the cover comes in. It is an ornament: nothing is loaded. */
function playStageLoading(stage: HTMLElement): void {
  clearInterval(loading);
  if (!motionAllowed()) return;
  stage.classList.add("is-loading");
  let percent = 0;
  loading = setInterval(() => {
    // Each step adds 9 to 26, so the bar is full after 4 to 12 steps, roughly 0.3 to 1 second.
    percent = Math.min(100, percent + Math.round(9 + Math.random() * 17));
    const bar = $(".stage__loading-bar i", stage);
    const text = $(".stage__loading-text", stage);
    if (bar) bar.style.width = `${percent}%`;
    if (text) text.textContent = `LOADING MODEL · ${percent}%`;
    if (percent < 100) return;
    clearInterval(loading);
    setTimeout(() => stage.classList.remove("is-loading"), 220);
  }, 85);
}

export function openVolumeModal(): void {
  const volume = kesh().volumes[state.volume];
  if (!volume) return;
  openModal({
    kicker: `${volume.roman} · ${latinOf(volume)}`,
    title: volume.name,
    sub: `${subOf(volume)} · 4 个功能槽位`,
    body: html`<p>这里是本卷的入口，各个功能写好后会从下面的槽位打开。</p>
<h3>本卷槽位</h3>${slotsOf(volume).map(
      ({ no, name }) => html`<div class="hub-index__item"><b>${name}</b><small>SLOT ${no}</small></div>`,
    )}
<h3>3D 封面</h3><p>封面目前是一件会动的占位图形，以后可以换成模型。</p>`,
    footer: closeButton(),
  });
}
