import { $ } from "../dom.ts";
import { motionAllowed, prefersReduced } from "../state.ts";

type Particle = {
  x: number;
  y: number;
  r: number;
  vx: number;
  vy: number;
  a: number;
  tw: number;
  tws: number;
  glow?: HTMLCanvasElement | undefined;
};

const AT_GATE = 170;
const INSIDE = 66;
const GRAIN = "rgb(227 197 131)";
const HALO = "rgb(196 158 86 / .65)";

const dust = {
  canvas: null as HTMLCanvasElement | null,
  ctx: null as CanvasRenderingContext2D | null,
  particles: [] as Particle[],
  raf: 0,
  w: 0,
  h: 0,
  dpr: 1,
  px: 0,
  py: 0,
  tx: 0,
  ty: 0,
  running: false,
  /** a book covers the whole window */
  paused: false,
};

/** Gold dust that rises slowly behind every page. */
export function initDust(): void {
  dust.canvas = $<HTMLCanvasElement>("#dust");
  dust.ctx = dust.canvas?.getContext("2d") ?? null;
  if (!dust.ctx) return;
  resizeDust();
  buildParticles();
  if (motionAllowed()) startDust();
  else drawDust(true);
  addEventListener("resize", () => {
    resizeDust();
    buildParticles();
    drawDust(true);
  });
  document.addEventListener("visibilitychange", () => (document.hidden ? stopDust() : startDust()));
  addEventListener("pointermove", dustPointer, { passive: true });
}

function resizeDust() {
  const { canvas, ctx } = dust;
  if (!canvas || !ctx) return;
  dust.dpr = Math.min(devicePixelRatio || 1, 2);
  dust.w = innerWidth;
  dust.h = innerHeight;
  canvas.width = Math.floor(dust.w * dust.dpr);
  canvas.height = Math.floor(dust.h * dust.dpr);
  canvas.style.width = `${dust.w}px`;
  canvas.style.height = `${dust.h}px`;
  ctx.setTransform(dust.dpr, 0, 0, dust.dpr, 0, 0);
}

/** Scatters the grains anew: many at the gate, few behind text that is read. */
export function buildParticles(): void {
  if (!dust.ctx) return;
  const count = document.body.classList.contains("is-unlocked") ? INSIDE : AT_GATE;
  const U = Math.random;
  dust.particles = Array.from({ length: count }, () => {
    const large = U() < 0.14;
    const r = large ? 1.8 + U() * 2.6 : 0.35 + U() * 1.4;
    return {
      x: U() * dust.w,
      y: U() * dust.h,
      r,
      vx: (U() - 0.5) * 0.24,
      vy: -(0.06 + U() * 0.3),
      a: large ? 0.3 + U() * 0.4 : 0.22 + U() * 0.6,
      tw: U() * 2 * Math.PI,
      tws: 0.004 + U() * 0.012,
      glow: large ? haloOf(r) : undefined,
    };
  });
}

/** A blurred halo costs more than all other grains of a frame together, so each is drawn once and then copied. */
function haloOf(r: number): HTMLCanvasElement | undefined {
  const size = Math.ceil((r + 22) * 2 * dust.dpr);
  const picture = document.createElement("canvas");
  picture.width = size;
  picture.height = size;
  const ctx = picture.getContext("2d");
  if (!ctx) return undefined;
  ctx.fillStyle = GRAIN;
  ctx.shadowColor = HALO;
  ctx.shadowBlur = 14 * dust.dpr;
  ctx.beginPath();
  ctx.arc(size / 2, size / 2, r * dust.dpr, 0, 2 * Math.PI);
  ctx.fill();
  return picture;
}

/** Draws one frame; a still one shows every grain at the same part of its brightness. */
export function drawDust(still = false): void {
  const { ctx, dpr } = dust;
  if (!ctx) return;
  ctx.clearRect(0, 0, dust.w, dust.h);
  ctx.fillStyle = GRAIN;
  for (const { x, y, r, a, tw, glow } of dust.particles) {
    // A larger grain is nearer and follows the pointer further.
    const cx = x + (dust.px * 16 * r) / 1.5;
    const cy = y + (dust.py * 12 * r) / 1.5;
    ctx.globalAlpha = still ? a * 0.8 : a * (0.5 + 0.5 * Math.sin(tw));
    if (glow) {
      const half = glow.width / dpr / 2;
      ctx.drawImage(glow, cx - half, cy - half, half * 2, half * 2);
    } else {
      ctx.beginPath();
      ctx.arc(cx, cy, r, 0, 2 * Math.PI);
      ctx.fill();
    }
  }
  ctx.globalAlpha = 1;
}

function stepDust() {
  if (!dust.running) return;
  dust.px += (dust.tx - dust.px) * 0.04;
  dust.py += (dust.ty - dust.py) * 0.04;
  for (const grain of dust.particles) {
    grain.x += grain.vx;
    grain.y += grain.vy;
    grain.tw += grain.tws;
    if (grain.y < -10) {
      grain.y = dust.h + 10;
      grain.x = Math.random() * dust.w;
    }
    if (grain.x < -10) grain.x = dust.w + 10;
    else if (grain.x > dust.w + 10) grain.x = -10;
  }
  drawDust();
  dust.raf = requestAnimationFrame(stepDust);
}

export function startDust(): void {
  if (dust.running || !dust.ctx || dust.paused || !motionAllowed()) return;
  dust.running = true;
  dust.raf = requestAnimationFrame(stepDust);
}

/** Stops the dust where it is; the last frame stays. */
export function stopDust(): void {
  dust.running = false;
  cancelAnimationFrame(dust.raf);
}

/** Keeps the dust from starting while a book covers the window. */
export function pauseDust(): void {
  dust.paused = true;
  stopDust();
}

/** Lifts the pause; true when there was one. */
export function resumeDust(): boolean {
  const { paused } = dust;
  dust.paused = false;
  return paused;
}

function dustPointer(event: PointerEvent) {
  if (prefersReduced) return;
  dust.tx = (event.clientX / innerWidth - 0.5) * 2;
  dust.ty = (event.clientY / innerHeight - 0.5) * 2;
}
