/** The star chart's life: its stars keep their places at every size, speak when touched, and sway while it is seen. */
import type { DailyDigest } from "../../../contract/fortune.ts";
import { clamp } from "../../../core/clamp.ts";
import { placeStars } from "../../../core/guidance/star-chart.ts";
import { $, $$ } from "../frame/dom.ts";
import { motionAllowed } from "../frame/state.ts";
import { coreLabel, starReading } from "./chart-view.ts";
import { type DaySummary, planetsOf, summaryOf } from "./day.ts";
import { createGuideDust } from "./dust.ts";

/**
 * Handle to a mounted chart. Its owner must call release() before dropping it, because a window
 * listener, two observers and a frame loop would otherwise keep running for markup that is gone.
 */
export interface GuideChart {
  showPlanet(name: string): void;
  resetCore(): void;
  /** Starts or stops the sway, as motion is allowed. */
  move(): void;
  release(): void;
}

/**
 * Share of the remaining distance covered in each frame: heading from 0 to 1, lean is 0.055 after
 * one frame and about 0.107 after two.
 */
const EASE = 0.055;
/**
 * Pixels outside the window within which the chart still follows the pointer.
 */
const FAR_AWAY = 40;

export function mountGuideChart(chart: HTMLElement, day: DailyDigest): GuideChart {
  const planets = planetsOf(day);
  // A depth that is absent, not a number or 0 becomes 3, so each star moves at least a little.
  const stars = $$(".vpl-star", chart).map((star) => ({ star, depth: Number(star.dataset.depth) || 3 }));
  const dust = createGuideDust($<HTMLCanvasElement>("#guideDust", chart));
  const lean = { x: 0, y: 0 };
  const target = { x: 0, y: 0 };
  const watch = new AbortController();
  let hasPointer = false;
  let isSeen = false;
  let frame = 0;

  function layOut() {
    const { offsetWidth: width, offsetHeight: height } = chart;
    // With no size there is nothing to spread the stars over, so they keep their former places
    // until the next call.
    if (!width || !height) return;
    const places = placeStars(
      planets.map(({ longitude }) => longitude),
      width,
      height,
    );
    // Stars and planets are matched by position alone: the nth star element takes the place worked
    // out for the nth planet, so the markup must list them in the same order as planetsOf.
    for (const [index, { star }] of stars.entries()) {
      const { x, y, side } = places[index];
      star.style.left = `${x.toFixed(1)}px`;
      star.style.top = `${y.toFixed(1)}px`;
      star.dataset.side = side;
    }
    dust?.fit(width, height);
  }

  function step(now: number) {
    // The idle sway lasts until the pointer first moves. Its two waves take about 15 and 20
    // seconds, so the path does not soon repeat.
    const sway = hasPointer ? { x: 0, y: 0 } : { x: 0.34 * Math.sin(0.00042 * now), y: 0.28 * Math.cos(0.00031 * now) };
    lean.x += (target.x + sway.x - lean.x) * EASE;
    lean.y += (target.y + sway.y - lean.y) * EASE;
    for (const { star, depth } of stars) {
      star.style.transform = `translate(${(lean.x * depth).toFixed(2)}px, ${(lean.y * depth).toFixed(2)}px)`;
    }
    chart.style.setProperty("--gx", lean.x.toFixed(3));
    chart.style.setProperty("--gy", lean.y.toFixed(3));
    dust?.step(now, lean);
    frame = requestAnimationFrame(step);
  }

  function move() {
    if (isSeen && motionAllowed()) {
      // Request ids are never 0, so a second call while the loop runs keeps the one already
      // pending instead of starting another.
      frame ||= requestAnimationFrame(step);
      return;
    }
    cancelAnimationFrame(frame);
    // Without this 0 the `||=` above would see the old id and never start the loop again.
    frame = 0;
    // A chart that is merely out of sight keeps its last picture; the still one is drawn only
    // where motion is not allowed.
    if (!motionAllowed()) dust?.still();
  }

  function follow({ clientX, clientY }: PointerEvent) {
    const { left, top, width, height, bottom } = chart.getBoundingClientRect();
    if (!width || !height || bottom < -FAR_AWAY || top > innerHeight + FAR_AWAY) return;
    // The middle gives 0 and the edges -1 and 1. With left 100, width 400 and clientX 400 this is
    // (0.75 - 0.5) * 2 = 0.5; a pointer outside the chart is held at the edge.
    target.x = clamp(((clientX - left) / width - 0.5) * 2, -1, 1);
    target.y = clamp(((clientY - top) / height - 0.5) * 2, -1, 1);
    hasPointer = true;
  }

  // A closed panel has no size: the chart is laid out when it opens, and whenever the window changes it.
  const sizes = new ResizeObserver(layOut);
  // Observing also reports the present size once, so the first layout needs no call of its own.
  sizes.observe(chart);
  const sight = new IntersectionObserver(
    ([{ isIntersecting }]) => {
      isSeen = isIntersecting;
      move();
    },
    { threshold: 0.05 },
  );
  sight.observe(chart);
  addEventListener("pointermove", follow, { passive: true, signal: watch.signal });

  // An empty name means the day itself: it matches no star, so each one loses its highlight.
  function say({ eyebrow, score, note }: DaySummary, label: string, name = "") {
    const core = $("#guideCore", chart)!;
    core.classList.toggle("is-reading", name !== "");
    core.setAttribute("aria-label", label);
    $("#guideCoreEyebrow", core)!.textContent = eyebrow;
    $("#guideCoreScore", core)!.textContent = score;
    $("#guideCoreNote", core)!.textContent = note;
    for (const { star } of stars) star.classList.toggle("is-active", star.dataset.planet === name);
  }

  return {
    showPlanet(name) {
      const planet = planets.find((one) => one.name === name);
      if (!planet) return;
      const { sign, degree, state } = planet;
      say(starReading(planet), `${name} ${sign} ${degree} ${state}；点击恢复今日总览`, name);
    },
    resetCore() {
      const summary = summaryOf(day);
      say(summary, coreLabel(summary.score));
    },
    move,
    release() {
      // Aborting the signal is what removes the pointer listener from the window.
      watch.abort();
      sizes.disconnect();
      sight.disconnect();
      cancelAnimationFrame(frame);
    },
  };
}
