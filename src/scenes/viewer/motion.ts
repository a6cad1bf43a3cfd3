export type Pointer = { x: number; y: number };

const LONGEST_FRAME_SECONDS = 0.06;

/** Seconds since the drawing last started and since the last frame; a long wait counts as a short frame. */
export function frameClock() {
  let started: number | undefined;
  let last = 0;
  return {
    restart() {
      started = undefined;
    },
    tick(nowMs: number) {
      if (started === undefined) started = last = nowMs;
      const dt = Math.min(LONGEST_FRAME_SECONDS, (nowMs - last) / 1000);
      last = nowMs;
      return { t: (nowMs - started) / 1000, dt };
    },
  };
}

/** Where the pointer stands in the container, as the turn that it asks of the model. */
export function pointerTurn(pointer: { clientX: number; clientY: number }, place: DOMRect): Pointer {
  return {
    x: ((pointer.clientX - place.left) / place.width - 0.5) * 0.8,
    y: ((pointer.clientY - place.top) / place.height - 0.5) * 0.5,
  };
}

/** The figure sways and breathes; everything else stands on a turntable. Both follow the pointer a little. */
export function pose(angel: boolean, t: number, rotateSpeed: number, pointer: Pointer) {
  return angel
    ? { turn: Math.sin(0.3 * t) * 0.045 + pointer.x, tilt: pointer.y * 0.28, lift: Math.sin(0.55 * t) * 0.02 }
    : { turn: t * rotateSpeed + pointer.x, tilt: pointer.y * 0.4, lift: 0 };
}
