// The hull round a standing or seated figure, seen from its own axis: what cloth spans before it falls.
import { mix, type P3 } from "./field.ts";

const ROUND = 144;
const ROW = 0.015;

export interface Hull {
  /**
   * Down along the hull from a height: where cloth lies that has run so far. Angles are degrees from the front,
   * towards the figure's left; heights and lengths are metres.
   */
  down: (angle: number, from: number, far: number, off?: number) => P3;
}

/** `counts` leaves out what the cloth passes under, such as an arm. */
export function hullOf(
  surfaces: { pos: Float32Array }[],
  [ax, , az]: P3,
  counts: (p: P3) => boolean = () => true,
): Hull {
  let top = 0;
  for (const { pos } of surfaces) for (let i = 1; i < pos.length; i += 3) top = Math.max(top, pos[i]);
  const rows = Math.ceil(top / ROW) + 2;
  let r = new Float32Array(rows * ROUND);
  for (const { pos } of surfaces)
    for (let i = 0; i < pos.length; i += 3) {
      const p: P3 = [pos[i], pos[i + 1], pos[i + 2]];
      if (p[1] < 0 || !counts(p)) continue;
      const [x, z] = [p[0] - ax, p[2] - az];
      const turn = Math.round((Math.atan2(x, z) / (2 * Math.PI)) * ROUND + ROUND) % ROUND;
      const o = Math.floor((top - p[1]) / ROW) * ROUND + turn;
      r[o] = Math.max(r[o], Math.hypot(x, z));
    }
  // cloth spans hollows, and below a ledge it hangs straight down
  for (let pass = 0; pass < 14; pass++) {
    const next = r.slice();
    for (let j = 0; j < rows; j++)
      for (let i = 0; i < ROUND; i++) {
        const row = j * ROUND;
        const beside = (r[row + ((i + 1) % ROUND)] + r[row + ((i + ROUND - 1) % ROUND)]) / 2;
        next[row + i] = Math.max(r[row + i], beside);
      }
    r = next;
  }
  for (let o = ROUND; o < r.length; o++) r[o] = Math.max(r[o], r[o - ROUND]);
  const radius = (turn: number, row: number): number => {
    const i = Math.floor(turn);
    const o = Math.min(rows - 1, Math.max(0, row)) * ROUND;
    return mix(r[o + (i % ROUND)], r[o + ((i + 1) % ROUND)], turn - i);
  };
  return {
    down: (angle, from, far, off = 0.012) => {
      const turn = ((((angle / 360) * ROUND) % ROUND) + ROUND) % ROUND;
      let row = Math.max(0, Math.floor((top - from) / ROW));
      let [out, high, left] = [radius(turn, row), Math.min(from, top), far];
      for (;;) {
        const next = radius(turn, ++row);
        const long = Math.hypot(next - out, ROW);
        if (left <= long) {
          const t = left / long;
          const reach = mix(out, next, t) + off;
          const a = (angle * Math.PI) / 180;
          return [ax + Math.sin(a) * reach, high - ROW * t + off, az + Math.cos(a) * reach];
        }
        left -= long;
        [out, high] = [next, high - ROW];
      }
    },
  };
}
