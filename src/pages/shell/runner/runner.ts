/*
 * Lays one full-page frame over the shell and loads addresses into it. Opening settles the address
 * first, refuses what isn't http or https, builds the frame if there is none yet, and only then
 * shows it. Closing empties the frame again but keeps its elements for the next opening. Both ways
 * share `runnerState`, which holds the element and the function that takes the layer away.
 */
import { published } from "../../../platform/publish.ts";
import { fill, html } from "../../../ui/html.ts";
import { icon } from "../../../ui/icon.ts";
import { layOver } from "../../../ui/overlay.ts";
import { $ } from "../frame/dom.ts";
import { toast } from "../frame/toast.ts";

type RunnerOptions = { panel?: string; url?: string; title?: string; anchor?: string; action?: string };

const NOTHING = "about:blank";
/**
 * `el` stays once it is built; `uncover` is set only while the runner lies open.
 */
const runnerState = { el: null as HTMLElement | null, uncover: undefined as (() => void) | undefined };

/** Where the older edition lies; a host page may say otherwise. */
function legacyBase(): string {
  return published<{ base?: string }>("LEGACY")?.base || "legacy/";
}

/** Builds the frame over everything that shows one panel of the older edition; there is one for the page. */
function ensureRunner(): HTMLElement {
  if (runnerState.el) return runnerState.el;
  const runner = document.createElement("div");
  runner.id = "legacyRunner";
  runner.className = "runner";
  runner.setAttribute("role", "dialog");
  runner.setAttribute("aria-modal", "true");
  runner.setAttribute("aria-label", "原站完整模块");
  fill(
    runner,
    html`<div class="runner__bar"><button class="runner__back" type="button" id="runnerBack" aria-label="返回手机界面">${icon("i-chevron-left")}返回</button>
<div class="runner__title"><small class="caps">VESPERLANTIUM · 原站完整运行时</small><b id="runnerName">模块</b></div>
<a class="link" id="runnerExt" href="legacy/index.html" target="_blank" rel="noopener">新窗口</a></div>
<div class="runner__stage"><iframe id="runnerFrame" title="原站完整模块" src="${NOTHING}" allow="fullscreen; clipboard-read; clipboard-write"></iframe>
<div class="runner__loading" id="runnerLoading"><i class="boot__mark"></i><b class="caps">LOADING · 正在载入原站模块</b><p>首次打开会载入原站运行时与资源，请稍候。</p></div></div>`,
  );
  // The runner must be in the document before `show` is called, which looks the frame up there and
  // needs its `contentWindow`.
  document.body.append(runner);
  runnerState.el = runner;

  const frame = $<HTMLIFrameElement>("#runnerFrame", runner)!;
  const ready = () => runner.classList.add("is-ready");
  $("#runnerBack", runner)!.addEventListener("click", closeLegacy);
  frame.addEventListener("load", () => setTimeout(ready, 500));
  addEventListener("message", ({ source, data }) => {
    // Other windows can post messages here too, so only those from this frame count. Either type
    // marks it ready without the half second that follows a load.
    if (source === frame.contentWindow && ["vpl:ready", "vpl:panel"].includes(data?.type)) ready();
  });
  return runner;
}

export function openLegacy(options: RunnerOptions = {}): void {
  // A given `url` wins over `panel`; an empty one counts as none.
  const address = options.url || panelAddress(options);
  if (!isWebAddress(address)) {
    toast("这个地址无法在这里打开");
    return;
  }
  const runner = ensureRunner();
  $("#runnerName", runner)!.textContent = options.title || "原站模块";
  $<HTMLAnchorElement>("#runnerExt", runner)!.href = address;
  runner.classList.remove("is-ready");
  show(address);
  runner.classList.add("is-open");
  document.body.classList.add("is-runner");
  // Opening another panel while the runner is open keeps the layer it has, so one `uncover` is
  // enough to end it.
  runnerState.uncover ??= layOver({ element: runner, leave: closeLegacy });
}

/** A new `src` would be a step of its own for the browser's Back. */
function show(address: string): void {
  $<HTMLIFrameElement>("#runnerFrame")!.contentWindow!.location.replace(address);
}

/**
 * Without options this gives `index.html?embed=1&panel=directoryPanel` below the base; an anchor
 * `a b` adds `&anchor=a%20b`.
 */
function panelAddress({ panel = "directoryPanel", anchor, action }: RunnerOptions): string {
  const query = [`embed=1&panel=${encodeURIComponent(panel)}`];
  if (anchor) query.push(`anchor=${encodeURIComponent(anchor)}`);
  if (action) query.push(`action=${encodeURIComponent(action)}`);
  return `${legacyBase()}index.html?${query.join("&")}`;
}

/** An address with a scheme of its own could run as a script of this page. */
function isWebAddress(address: string): boolean {
  try {
    // A relative address takes the page's own scheme, while `javascript:` keeps its own and is
    // refused. One that can't be parsed throws and is refused as well.
    return ["http:", "https:"].includes(new URL(address, document.baseURI).protocol);
  } catch {
    return false;
  }
}

export function closeLegacy(): void {
  const runner = runnerState.el;
  if (!runner?.classList.contains("is-open")) return;
  // The class goes before `uncover` is called: should that lead back here, the check above ends
  // the second call.
  runner.classList.remove("is-open", "is-ready");
  // The blank page ends whatever the loaded one was still running or playing.
  show(NOTHING);
  document.body.classList.remove("is-runner");
  runnerState.uncover?.();
  runnerState.uncover = undefined;
}
