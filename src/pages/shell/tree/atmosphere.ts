/** The air around the figure: stars, dust, badges that light up in turn, and a slight lean towards the pointer. */
import { clamp } from "../../../core/clamp.ts";
import { fill, html } from "../../../ui/html.ts";
import { $, $$ } from "../frame/dom.ts";
import { motionAllowed } from "../frame/state.ts";

const NARROW_PX = 620;
const FIRST_LIGHT_MS = 900;
const NEXT_LIGHT_MS = 1750;

/** The result ends this figure's air, and no other's. */
export function startAtmosphere(host: HTMLElement): () => void {
  const canvas = $("#treeCanvas", host)!;
  const figure = canvas.parentElement!; // the pointer goes through the canvas, and only the badges stop it
  scatter(host);
  canvas.classList.add("is-live");
  const endings = [watch(canvas), lightInTurn(canvas, figure), leanToPointer(canvas, figure)];
  return () => {
    for (const end of endings) end();
  };
}

function scatter(host: HTMLElement): void {
  const isNarrow = innerWidth < NARROW_PX;
  const between = (low: number, high: number, digits = 2) => (low + Math.random() * (high - low)).toFixed(digits);
  const many = (count: number, style: () => string) =>
    html`${Array.from({ length: count }, () => html`<i style="${style()}"></i>`)}`;
  // To either side of the figure, never over it.
  const place = (top: number) => {
    const side = Math.random() < 0.5 ? between(0, 28) : between(70, 100);
    return `left:${side}%;top:${between(top, 100)}%;`;
  };
  const stars = many(
    isNarrow ? 12 : 24,
    () =>
      `${place(0)}--size:${between(0.7, 1.8)}px;--delay:${between(0, 9)}s;--time:${between(3.2, 8.7)}s;--peak:${between(0.15, 0.45)}`,
  );
  const dust = many(
    isNarrow ? 8 : 12,
    () =>
      `${place(55)}--size:${between(1.2, 2.6)}px;--delay:${between(0, 12)}s;--time:${between(9, 19)}s;--drift:${between(-20, 20, 1)}px`,
  );
  fill($("#treeStars", host)!, stars);
  fill($("#treeDust", host)!, dust);
}

/** Nothing moves while nobody can see it. */
function watch(canvas: HTMLElement): () => void {
  const observer = new IntersectionObserver(
    (reports) => canvas.classList.toggle("is-inview", reports.at(-1)!.isIntersecting),
    { threshold: 0.03 },
  );
  observer.observe(canvas);
  return () => observer.disconnect();
}

/** One badge after another, from the crown down, unless somebody is pointing at them. */
function lightInTurn(canvas: HTMLElement, figure: HTMLElement): () => void {
  let position = 0;
  let isPaused = false;
  const badges = () => $$("[data-sephirah]", canvas);
  const darken = () => {
    for (const badge of badges()) badge.classList.remove("is-lit");
  };
  const step = () => {
    if (isPaused || document.hidden || !motionAllowed() || !canvas.classList.contains("is-inview")) return;
    darken();
    const all = badges();
    all[position++ % all.length]?.classList.add("is-lit");
  };
  figure.addEventListener("pointerenter", () => {
    isPaused = true;
    darken();
  });
  figure.addEventListener("pointerleave", () => {
    isPaused = false;
  });
  if (!motionAllowed()) return () => {};
  const first = setTimeout(step, FIRST_LIGHT_MS);
  const next = setInterval(step, NEXT_LIGHT_MS);
  return () => {
    clearTimeout(first);
    clearInterval(next);
  };
}

/** The layers follow the pointer by `--px` and `--py`, from −1 to 1, and ease back when it leaves. */
function leanToPointer(canvas: HTMLElement, figure: HTMLElement): () => void {
  const target = { x: 0, y: 0 };
  const lean = { x: 0, y: 0 };
  let frame = 0;

  function ease() {
    frame = 0;
    for (const axis of ["x", "y"] as const) {
      lean[axis] += (target[axis] - lean[axis]) * 0.14;
      canvas.style.setProperty(`--p${axis}`, lean[axis].toFixed(4));
    }
    if (Math.max(Math.abs(target.x - lean.x), Math.abs(target.y - lean.y)) > 0.003) go();
  }
  const go = () => {
    frame ||= requestAnimationFrame(ease);
  };
  const follow = ({ clientX, clientY }: PointerEvent) => {
    const { left, top, width, height } = canvas.getBoundingClientRect();
    if (!motionAllowed() || !width || !height) return;
    target.x = clamp(((clientX - left) / width - 0.5) * 2, -1, 1);
    target.y = clamp(((clientY - top) / height - 0.5) * 2, -1, 1);
    go();
  };
  figure.addEventListener("pointermove", follow, { passive: true });
  figure.addEventListener("pointerdown", follow, { passive: true });
  figure.addEventListener("pointerleave", () => {
    Object.assign(target, { x: 0, y: 0 });
    go();
  });
  return () => cancelAnimationFrame(frame);
}
