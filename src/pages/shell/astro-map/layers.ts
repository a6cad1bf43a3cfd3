/** The quiet layers around the map and the one loop that moves them. It sleeps whenever nobody could see it. */
import { clamp } from "../../../core/clamp.ts";
import { html } from "../../../ui/html.ts";
import { motionAllowed } from "../frame/state.ts";
import { MapDust } from "./dust.ts";

/** Behind the drawing. */
export const LAYERS_BELOW = html`<canvas class="cycle-map-fx__stars" id="mapFxStars" aria-hidden="true"></canvas><div class="cycle-map-fx__orbs" aria-hidden="true"><i style="--c:#d86f76;--x:16%;--y:28%;--delay:0s"></i><i style="--c:#e0a84c;--x:78%;--y:62%;--delay:-3.4s"></i><i style="--c:#617fe0;--x:58%;--y:14%;--delay:-6.1s"></i></div><div class="cycle-map-fx__scan" aria-hidden="true"></div>`;

const REPAINT_MS = 32;
const SETTLE_MS = 160;

const motion = {
  layer: null as HTMLElement | null,
  dust: null as MapDust | null,
  frame: 0,
  /** On screen, in a page that is shown. */
  seen: true,
  drawn: 0,
  /** Where the map leans, and where it is drawn to; −1 to 1 each way. */
  px: 0,
  py: 0,
  tx: 0,
  ty: 0,
  pointer: false,
};

/** Starts the layers; every listener ends with the signal. */
export function startLayers(layer: HTMLElement, signal: AbortSignal): void {
  const canvas = layer.querySelector("canvas")!;
  Object.assign(motion, { layer, dust: new MapDust(canvas), seen: true, drawn: 0, px: 0, py: 0, tx: 0, ty: 0 });
  still();
  const passive = { passive: true, signal };
  layer.addEventListener("pointermove", (event) => event.pointerType === "mouse" && follow(event), passive);
  layer.addEventListener("pointerleave", () => Object.assign(motion, { tx: 0, ty: 0, pointer: false }), passive);
  let settling: ReturnType<typeof setTimeout> | undefined;
  const settle = () => {
    clearTimeout(settling);
    settling = setTimeout(still, SETTLE_MS);
  };
  addEventListener("resize", settle, passive);
  document.addEventListener("visibilitychange", cycleFxRefreshMotion, passive);
  const watcher = new IntersectionObserver(([entry]) => {
    motion.seen = entry!.isIntersecting;
    cycleFxRefreshMotion();
  });
  watcher.observe(layer);
  signal.addEventListener("abort", () => {
    clearTimeout(settling);
    watcher.disconnect();
    stop();
    Object.assign(motion, { layer: null, dust: null, pointer: false });
  });
  cycleFxRefreshMotion();
}

/** Goes on where motion is wanted and seen; otherwise one still picture remains. */
export function cycleFxRefreshMotion(): void {
  if (!motion.layer) return;
  if (motionAllowed() && motion.seen && !document.hidden) motion.frame ||= requestAnimationFrame(step);
  else {
    stop();
    still();
  }
}

function stop(): void {
  cancelAnimationFrame(motion.frame);
  motion.frame = 0;
}

function still(): void {
  const { layer, dust } = motion;
  if (!layer || !dust) return;
  dust.resize(layer.clientWidth, layer.clientHeight);
  dust.draw(motion.px, motion.py);
}

function follow({ clientX, clientY }: PointerEvent): void {
  const box = motion.layer!.getBoundingClientRect();
  const lean = (at: number, size: number) => clamp((at / size - 0.5) * 2, -1, 1);
  const [tx, ty] = [lean(clientX - box.left, box.width), lean(clientY - box.top, box.height)];
  Object.assign(motion, { tx, ty, pointer: true });
}

/** Without a mouse the map drifts a little by itself. */
function step(now: number): void {
  const { layer, dust, tx, ty, pointer } = motion;
  motion.frame = 0;
  if (!layer?.isConnected || !dust) return;
  const idle = pointer ? 0 : 1;
  motion.px += (tx + idle * Math.sin(now * 0.00033) * 0.26 - motion.px) * 0.06;
  motion.py += (ty + idle * Math.cos(now * 0.00027) * 0.22 - motion.py) * 0.06;
  const { px, py } = motion;
  layer.style.setProperty("--mx", `${(px * 12).toFixed(2)}px`);
  layer.style.setProperty("--my", `${(py * 9).toFixed(2)}px`);
  dust.step();
  if (now - motion.drawn > REPAINT_MS) {
    dust.draw(px, py);
    motion.drawn = now;
  }
  motion.frame = requestAnimationFrame(step);
}
