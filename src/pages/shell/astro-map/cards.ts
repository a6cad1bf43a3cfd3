/** The engine's cards on this page: the tarot picture leans towards the mouse. */
import { $$ } from "../frame/dom.ts";
import { motionAllowed } from "../frame/state.ts";

/**
 * On a scale where the edges are −1 and 1, the distance from the goal at which the easing loop
 * ends.
 */
const SETTLED = 0.003;

export function cycleFxMountCards(host: HTMLElement, signal: AbortSignal): void {
  for (const [index, card] of $$(".cycle-map-card", host).entries()) {
    card.classList.add("fx-card");
    card.style.setProperty("--i", String(index));
  }
  for (const figure of $$(".cycle-fusion-tarot", host)) {
    figure.classList.add("fx-tarot");
    if (matchMedia("(pointer: fine)").matches && motionAllowed()) tilt(figure, signal);
  }
}

function tilt(figure: HTMLElement, signal: AbortSignal): void {
  let [x, y, toX, toY] = [0, 0, 0, 0];
  let easing = false;
  // Each frame covers 12% of what is left: towards 1 it goes 0, 0.12, 0.2256. The loop asks for
  // another frame only while one axis is still off its goal.
  const ease = () => {
    x += (toX - x) * 0.12;
    y += (toY - y) * 0.12;
    figure.style.transform = `perspective(900px) rotateX(${(-6 * y).toFixed(2)}deg) rotateY(${(9 * x).toFixed(2)}deg)`;
    easing = Math.max(Math.abs(toX - x), Math.abs(toY - y)) > SETTLED;
    if (easing) requestAnimationFrame(ease);
  };
  const lean = (towardsX: number, towardsY: number) => {
    [toX, toY] = [towardsX, towardsY];
    // A running loop picks up the new goal by itself; starting another would ease twice per frame.
    if (!easing) requestAnimationFrame(ease);
    easing = true;
  };
  figure.addEventListener(
    "pointermove",
    ({ pointerType, clientX, clientY }) => {
      if (pointerType !== "mouse") return;
      const { left, top, width, height } = figure.getBoundingClientRect();
      // The centre gives 0 and the edges ±1. At 225 of 300 pixels across, x is 0.5, which turns
      // the picture 4.5°.
      lean(((clientX - left) / width - 0.5) * 2, ((clientY - top) / height - 0.5) * 2);
    },
    { passive: true, signal },
  );
  figure.addEventListener("pointerleave", () => lean(0, 0), { passive: true, signal });
}
