import { type Arrival, arrive, type Place } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { icon } from "../../../ui/icon.ts";
import { focusFirst, layOver, topmost } from "../../../ui/overlay.ts";
import { pauseDust, resumeDust, startDust } from "./ambience/dust.ts";
import { $, nearest } from "./dom.ts";
import { state } from "./state.ts";
import { toast } from "./toast.ts";

type ModalOptions = {
  kicker?: string;
  title?: string;
  sub?: string;
  body?: Markup;
  footer?: Markup;
  wide?: boolean;
  full?: boolean;
  /** covers the whole window; what lies beneath is not drawn */
  bookPortal?: boolean;
  /** neither head nor foot: the body is the window */
  altarFrame?: boolean;
  /** binds the dialog; what it returns is called before the dialog's markup goes */
  // biome-ignore lint/suspicious/noConfusingVoidType: a dialog with nothing to release returns nothing
  onMount?: (root: HTMLElement) => (() => void) | void;
};

const CLOSING_MS = 380;
const modal = {
  open: false,
  /** counts what opens and closes, so that a dialog can be told from the one that took its place */
  turn: 0,
  /** gives the page back */
  uncover: undefined as (() => void) | undefined,
  cleanup: undefined as (() => void) | undefined,
};

/** Where a dialog arrives that has to be fetched first: in the open application, as it was when somebody asked. */
const application = {
  turn: 0,
  cover: undefined as HTMLElement | undefined,
  get isConnected() {
    return state.unlocked && this.turn === modal.turn && this.cover === topmost();
  },
};

/**
 * For a dialog that has to be fetched: `show` opens it if nobody has left meanwhile and nothing else was opened. A
 * failure is said in a notice.
 */
export function openLater<T>(arrival: Pick<Arrival<T, Place>, "load" | "show" | "failed">): void {
  Object.assign(application, { turn: modal.turn, cover: topmost() });
  arrive<T, Place>(application, { ...arrival, fail: toast });
}

/**
 * Shows a dialog, in place of the one that may be open. The result closes this dialog and no other: for answers that
 * come late, when the person may have opened something else and be writing in it.
 */
export function openModal(options: ModalOptions): (immediate?: boolean) => void {
  const host = $("#modalRoot");
  if (!host) return () => {};
  const turn = ++modal.turn;
  releaseModal();
  fill(host, modalHTML(options));
  host.classList.add("is-active");
  void host.offsetWidth; // the opening transition starts from here
  host.classList.add("is-open");
  modal.open = true;
  coverPage(Boolean(options.bookPortal));
  if (options.bookPortal) pauseDust();
  else if (resumeDust()) startDust();
  modal.cleanup = options.onMount?.(host) || undefined;
  letKeysScroll(host);
  // A dialog that takes over from another gives the keyboard back to where the first one was opened.
  if (modal.uncover) focusFirst(host);
  else modal.uncover = layOver({ element: host, leave: closeModal, first: () => firstControl(host) });
  return (immediate) => {
    if (modal.turn === turn) closeModal(immediate);
  };
}

/** Closes the dialog, or the wait for one; `immediate` skips the fade, for callers that turn the page beneath. */
export function closeModal(immediate = false): void {
  modal.turn++;
  const host = $("#modalRoot");
  if (!host || !modal.open) return;
  modal.open = false;
  host.classList.remove("is-open");
  if (resumeDust() && !document.hidden) startDust();
  releaseModal();
  coverPage(false); // before it gets the keyboard back
  const finish = () => {
    if (modal.open) return;
    host.classList.remove("is-active");
    host.replaceChildren();
  };
  if (immediate) finish();
  else setTimeout(finish, CLOSING_MS);
  modal.uncover?.();
  modal.uncover = undefined;
}

let scrolledTo = 0;

/** Takes the page beneath a book out of the display, which would lose its place, or gives it back as it was. */
function coverPage(covered: boolean) {
  const { classList } = document.body;
  if (classList.contains("book-modal-open") === covered) return;
  if (covered) scrolledTo = scrollY;
  classList.toggle("book-modal-open", covered);
  if (!covered) scrollTo({ top: scrolledTo, behavior: "instant" });
}

function firstControl(host: HTMLElement) {
  return $(".modal__body :is(button, input, textarea, select), .modal__foot button", host) ?? $(".modal__close", host);
}

/** Binds everything that closes a dialog. */
export function bindModalHost(): void {
  document.addEventListener("click", (event) => {
    if (nearest(event.target, "[data-modal-close]")) closeModal();
  });
}

/** A long text without any control is reached with Tab, so that the arrow keys can scroll it. */
function letKeysScroll(host: HTMLElement) {
  const body = $(".modal__body", host)!;
  if (body.scrollHeight > body.clientHeight && !$("button, a, input, textarea, select, iframe", body))
    body.tabIndex = 0;
}

function releaseModal() {
  const { cleanup } = modal;
  modal.cleanup = undefined;
  try {
    cleanup?.();
  } catch (error) {
    console.error(error); // the dialog still opens or closes
  }
}

function modalHTML(options: ModalOptions): Markup {
  const { kicker, title, sub, body, footer, wide, full, bookPortal, altarFrame } = options;
  const variant = [
    wide && " modal--wide",
    full && " modal--full",
    bookPortal && " modal--book",
    altarFrame && " modal--altar",
  ];
  return html`<div class="modal-backdrop" data-modal-close></div>
<div class="modal${variant}" role="dialog" aria-modal="true" aria-labelledby="modalTitle">
<div class="modal__head"><p class="modal__kicker">${kicker || "VESPERLANTIUM"}</p><h2 class="modal__title" id="modalTitle">${title}</h2>${
    sub && html`<p class="modal__sub">${sub}</p>`
  }<button class="modal__close" type="button" data-modal-close aria-label="关闭">${icon("i-close")}</button></div>
<div class="modal__body${full && " modal__body--flush"}">${body}</div>${
    footer && html`<div class="modal__foot">${footer}</div>`
  }</div>`;
}
