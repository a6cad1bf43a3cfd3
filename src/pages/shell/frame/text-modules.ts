import { $, $$ } from "./dom.ts";
import { initReveal } from "./reveal.ts";
import { motionAllowed } from "./state.ts";

const BLOCKS = [
  "plate sched-now record-row names-row sched-row method inst-stage-hint sched-head sched-details archive-card",
  "book-reader__head book-reader__toc-row prayer-card text-stat",
]
  .flatMap((line) => line.split(" "))
  .map((name) => `.${name}`)
  .concat(".prayer-module > .lede")
  .join(", ");

const VALUES =
  ".kv__v, .sched-now__v, .record-row__meta, .names-row__ref, .book-reader__meta, .sched-row__range, .sched-row__no";

/** A number at the very start, and its unit; a longer unit stands before the one it begins with. */
const FIGURE = /^[0-9][0-9,，.]*\s*(?:%|％|条|篇|个|分钟|小时|时|分|秒|年|月|日|°|度|\/100|次|段)?/;

const QUIET_MS = 160;
let observer: MutationObserver | undefined;
let waiting: ReturnType<typeof setTimeout> | undefined;

/** Dresses the text-heavy views now, and again whenever their content has come to rest. */
export function bindTextModules(): void {
  enhancePageTextModules();
  if (!("MutationObserver" in window)) return;
  observer?.disconnect();
  observer = new MutationObserver(() => {
    clearTimeout(waiting);
    waiting = setTimeout(() => {
      observer?.disconnect();
      enhancePageTextModules();
      watch();
    }, QUIET_MS);
  });
  watch();
}

function watch() {
  for (const root of $$("#page, #modalRoot")) observer?.observe(root, { childList: true, subtree: true });
}

function enhancePageTextModules() {
  const page = $("#page");
  const reader = $("#bookReader");
  page?.classList.remove("text-module"); // it outlives the journal that was shown in it
  const scopes = [
    page && $("#recordsList, #recordsStats", page) ? page : null,
    $("#moduleTabContent"),
    reader && ($(".book-reader", reader) ?? reader),
  ];
  for (const scope of scopes) if (scope) enhanceTextModule(scope);
}

/** Marks a view for the typography of reading, stresses leading figures and lets new blocks come in one by one. */
function enhanceTextModule(scope: HTMLElement): void {
  const moving = motionAllowed();
  scope.classList.add("text-module");
  for (const value of $$(VALUES, scope)) wrapTextFigure(value);
  let order = 0;
  for (const block of $$(BLOCKS, scope)) {
    if (!block.isConnected || block.hasAttribute("data-reveal")) continue;
    const around = block.parentElement?.closest(BLOCKS);
    if (around && around !== scope) continue;
    block.setAttribute("data-reveal", "");
    block.style.setProperty("--d", `${Math.min(order++, 11) * 26}ms`);
    if (!moving) block.classList.add("is-in");
  }
  if (moving) initReveal();
}

/** Sets the leading figure of a plain value in the capitals face. */
function wrapTextFigure(element: HTMLElement): void {
  if (element.dataset.figure === "1" || element.childElementCount > 0) return;
  const text = element.textContent ?? "";
  const figure = FIGURE.exec(text)?.[0].trimEnd();
  if (!figure) return;
  const strong = document.createElement("b");
  strong.className = "key-figure";
  strong.textContent = figure;
  element.replaceChildren(strong, ...(text.length > figure.length ? [text.slice(figure.length)] : []));
  element.dataset.figure = "1";
}
