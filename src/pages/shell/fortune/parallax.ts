import { $ } from "../frame/dom.ts";
import { motionAllowed } from "../frame/state.ts";

/** Where the pointer is (`tx`, `ty`: −0.5 to 0.5 across the window) and how far the light has followed (`cx`, `cy`). */
const homeFxState = {
  raf: 0,
  el: null as HTMLElement | null,
  tx: 0,
  ty: 0,
  cx: 0,
  cy: 0,
  onMove: null as ((event: PointerEvent) => void) | null,
  onScroll: null as (() => void) | null,
};

const EASE = 0.045;
const SETTLED = 0.002;

function homeFxMotion(): boolean {
  return motionAllowed();
}

/** Lets the light behind the home page follow pointer and scrolling, from the centre. */
export function initHomeFx(): void {
  homeFxCleanup();
  const layer = $("#homeFx");
  if (!layer) return;
  layer.dataset.fx = homeFxMotion() ? "on" : "off";
  if (!homeFxMotion()) return;
  place(layer, 0, 0);
  const onMove = ({ clientX, clientY }: PointerEvent) => {
    homeFxState.tx = clientX / Math.max(1, innerWidth) - 0.5;
    homeFxState.ty = clientY / Math.max(1, innerHeight) - 0.5;
    homeFxPump();
  };
  const onScroll = () => layer.style.setProperty("--fx-scroll", Math.min(3, scrollY / 900).toFixed(4));
  addEventListener("pointermove", onMove, { passive: true });
  addEventListener("scroll", onScroll, { passive: true });
  Object.assign(homeFxState, { el: layer, onMove, onScroll });
  onScroll();
}

/** Moves one step towards the pointer in the next frame, and goes on until the light has settled. */
function homeFxPump(): void {
  homeFxState.raf ||= requestAnimationFrame(() => {
    const { el, tx, ty } = homeFxState;
    homeFxState.raf = 0;
    if (!el) return;
    homeFxState.cx += (tx - homeFxState.cx) * EASE;
    homeFxState.cy += (ty - homeFxState.cy) * EASE;
    const { cx, cy } = homeFxState;
    place(el, cx, cy);
    if (Math.max(Math.abs(tx - cx), Math.abs(ty - cy)) > SETTLED) homeFxPump();
  });
}

export function homeFxCleanup(): void {
  const { raf, onMove, onScroll } = homeFxState;
  cancelAnimationFrame(raf);
  if (onMove) removeEventListener("pointermove", onMove);
  if (onScroll) removeEventListener("scroll", onScroll);
  Object.assign(homeFxState, { raf: 0, el: null, tx: 0, ty: 0, cx: 0, cy: 0, onMove: null, onScroll: null });
}

function place(layer: HTMLElement, x: number, y: number) {
  layer.style.setProperty("--fx-x", x.toFixed(4));
  layer.style.setProperty("--fx-y", y.toFixed(4));
}
