/** The launcher and the dialog can be moved, by hand and by key, and stay where they were put. */
import { freeRoom, keepFractions, layAt, layAtHome, readFractions, viewNow } from "./position.ts";

/**
 * Below this distance a press stays a press: 4 px across and 5 px down make about 6.4, 5 and 5
 * make about 7.07 and begin a drag.
 */
const BEGINS_AT_PX = 7;
const STEP_PX = 20;
const STEPS: Record<string, readonly [x: number, y: number]> = {
  ArrowLeft: [-STEP_PX, 0],
  ArrowRight: [STEP_PX, 0],
  ArrowUp: [0, -STEP_PX],
  ArrowDown: [0, STEP_PX],
};

interface Drag {
  pointer: number;
  from: { x: number; y: number };
  start: DOMRect;
  moved: boolean;
}

/**
 * Pointer and keys both end in move(), which lays the element and notes its place as fractions of
 * the free room. A place of null means that the style sheet decides. Storage is written when a
 * drag ends or a key is pressed, not on every movement.
 */
export function makeDraggable(element: HTMLElement): void {
  const isLauncher = element.id === "zevavedLauncher";
  const handle = isLauncher ? element : element.querySelector<HTMLElement>(".zevaved-dialog-header");
  if (!handle) return;
  const key = `vesperlantium.zevaved-position.${isLauncher ? "launcher" : "dialog"}.v1`;
  let place = readFractions(key);
  let drag: Drag | null = null;
  /** the click that ends a drag is none */
  let ignoresClick = false;

  const move = (left: number, top: number) => {
    // Comes before layAt, because the dialog's size decides how much free room there is.
    if (!isLauncher) fitDialog(element);
    place = layAt(element, left, top);
  };

  const reflow = () => {
    // A closed dialog has no boxes and would be measured as zero wide. The observer below calls
    // again once it opens.
    if (!element.getClientRects().length) return;
    if (!isLauncher) fitDialog(element);
    const room = freeRoom(element);
    if (place) {
      // With x at 0.5, a room that begins at 8 and is 300 wide gives 8 + 0.5 × 300 = 158.
      layAt(element, room.left + place.x * room.width, room.top + place.y * room.height);
      return;
    }
    layAtHome(element); // an open keyboard may have pushed it aside
    const { left, top } = element.getBoundingClientRect();
    const isInside = (value: number, start: number, extent: number) => value >= start && value <= start + extent;
    // The result isn't kept in place: this is a correction for the present window, and the next
    // reflow tries the home position again.
    if (!isInside(left, room.left, room.width) || !isInside(top, room.top, room.height)) layAt(element, left, top);
  };

  const end = (event: Event) => {
    // The loss of the capture is reported after the release too. By then drag is null, no pointer
    // matches, and the end isn't handled twice.
    if (event instanceof PointerEvent && event.pointerId !== drag?.pointer) return;
    if (drag?.moved) {
      keepFractions(key, place);
      ignoresClick = true;
      setTimeout(() => {
        ignoresClick = false; // a finger's drag is followed by no click
      });
    }
    drag = null;
    element.classList.remove("is-dragging");
  };

  handle.addEventListener("pointerdown", (event) => {
    if (event.button !== 0 || !event.isPrimary) return;
    // The close button lies within the header and has to keep its own press.
    if (!isLauncher && (event.target as Element).closest("button")) return;
    const { pointerId, clientX, clientY } = event;
    drag = {
      pointer: pointerId,
      from: { x: clientX, y: clientY },
      start: element.getBoundingClientRect(),
      moved: false,
    };
    handle.setPointerCapture(pointerId);
  });
  handle.addEventListener("pointermove", (event) => {
    if (event.pointerId !== drag?.pointer) return;
    const [x, y] = [event.clientX - drag.from.x, event.clientY - drag.from.y];
    if (!drag.moved && Math.hypot(x, y) < BEGINS_AT_PX) return;
    drag.moved = true;
    element.classList.add("is-dragging");
    event.preventDefault();
    // Reckoned from where the drag began, not from the last position, so the element stays under
    // the pointer after it was stopped at an edge.
    move(drag.start.left + x, drag.start.top + y);
  });
  for (const type of ["pointerup", "pointercancel", "lostpointercapture"]) handle.addEventListener(type, end);
  element.addEventListener("close", end);
  // In the first phase, before the launcher or the backdrop can take it for a press.
  addEventListener(
    "click",
    (event) => {
      if (!ignoresClick) return;
      event.stopImmediatePropagation();
      event.preventDefault();
    },
    { capture: true },
  );

  handle.addEventListener("keydown", (event) => {
    if (event.target !== handle || !(event.key in STEPS || event.key === "Home")) return;
    event.preventDefault();
    const step = STEPS[event.key];
    if (step) {
      const { left, top } = element.getBoundingClientRect();
      move(left + step[0], top + step[1]);
    } else {
      // With null kept, the stored entry is removed, and the next visit starts at home as well.
      place = null;
      layAtHome(element);
    }
    keepFractions(key, place);
  });

  const reflowSoon = once(reflow);
  addEventListener("resize", reflowSoon);
  for (const type of ["resize", "scroll"]) window.visualViewport?.addEventListener(type, reflowSoon);
  new ResizeObserver(reflowSoon).observe(element);
  reflow();
}

/** The dialog leaves room for what it speaks of. */
function fitDialog(dialog: HTMLElement): void {
  const { width, height } = viewNow();
  // A view 700 px high allows 580, one of 900 is held to 680, and one of 150 still gets 72.
  dialog.style.maxHeight = `${Math.max(72, Math.min(680, height - 120))}px`;
  dialog.style.maxWidth = `${Math.max(80, width - 16)}px`;
}

/** However often it is asked for, it runs once in the next frame. */
function once(run: () => void): () => void {
  let waits = false;
  return () => {
    if (waits) return;
    waits = true;
    requestAnimationFrame(() => {
      // Reset before the run, so that a request made during it gets a frame of its own.
      waits = false;
      run();
    });
  };
}
