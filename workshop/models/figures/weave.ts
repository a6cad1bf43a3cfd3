// Cloth as threads between points: how long each is, where the cloth ends, and how it falls.
import { type Cloth, fall } from "./cloth.ts";
import { between, dot, type Field, length, minus, type P3, plus } from "./field.ts";
import { inRoom, type Room } from "./near.ts";
import { neighbours, relax } from "./nets.ts";
import { subdivided } from "./smooth.ts";

export interface Weave {
  /** the way the threads hang: down, or along an arm */
  along: P3;
  /** how much wider and longer the cloth is than the body under it */
  wide: number;
  tall: number;
}

export type Cut = (x: number, y: number, z: number) => Weave;

export const at = (pos: ArrayLike<number>, i: number): P3 => [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];

/** Threads along the weave and across it, and stiffeners over two squares against sharp creases. */
export function threads(
  pos: Float32Array,
  flat: Float32Array,
  quads: number[][],
  cut: Cut,
  stiff = 0.008,
): Cloth["threads"] {
  const [a, b, start, end, firm]: number[][] = [[], [], [], [], []];
  const known = new Set<number>();
  const add = (i: number, j: number, k: number): void => {
    const key = Math.min(i, j) * 4e6 + Math.max(i, j);
    if (known.has(key)) return;
    known.add(key);
    const way = minus(at(flat, j), at(flat, i));
    const { along, wide, tall } = cut(...between(at(flat, i), at(flat, j), 0.5));
    const up = dot(way, along);
    a.push(i);
    b.push(j);
    start.push(length(minus(at(pos, j), at(pos, i))));
    end.push(Math.hypot(up * tall, Math.sqrt(Math.max(0, dot(way, way) - up * up)) * wide));
    firm.push(k);
  };
  for (const q of quads) {
    for (let i = 0; i < 4; i++) add(q[i], q[(i + 1) % 4], 1);
    add(q[0], q[2], 0.35);
    add(q[1], q[3], 0.35);
  }
  const near = neighbours(pos.length / 3, quads);
  for (const list of near)
    if (list.length === 4)
      for (const p of list) {
        const over = list.find((q) => !near[q].some((n) => near[p].includes(n) && near[n] !== list));
        if (over !== undefined) add(p, over, stiff);
      }
  const [floats, whole] = [(l: number[]) => new Float32Array(l), (l: number[]) => new Uint32Array(l)];
  return { a: whole(a), b: whole(b), start: floats(start), end: floats(end), firm: floats(firm) };
}

export interface Sheet {
  pos: Float32Array;
  /** where the points lie in the cut, metres: the cloth takes on these lengths */
  flat: Float32Array;
  quads: number[][];
}

/** Lays a point on a body from outside: towards it where it is near, downwards elsewhere. */
function laid(body: Field, p: P3, gap: number): P3 {
  let [x, y, z] = p;
  const e = 0.006;
  for (let i = 0; i < 40; i++) {
    const left = body(x, y, z) - gap;
    if (left < 0.001) break;
    const way: P3 = [
      body(x + e, y, z) - body(x - e, y, z),
      body(x, y + e, z) - body(x, y - e, z),
      body(x, y, z + e) - body(x, y, z - e),
    ];
    const long = length(way);
    [x, y, z] = long > e ? plus([x, y, z], way, (-0.5 * left) / long) : [x, y - 0.006, z];
  }
  return [x, y, z];
}

/** Lets a cut sheet fall, in rounds of ever finer threads. What is held lies on the body from the start. */
export function draped(
  sheet: Sheet,
  held: (flat: P3) => boolean,
  body: Room,
  { patience, stiff = 0.008, gap = 0.009 }: { patience: number[]; stiff?: number; gap?: number },
): Sheet {
  let { pos, flat, quads } = sheet;
  const plain: Weave = { along: [0, 1, 0], wide: 1, tall: 1 };
  const near = inRoom(body);
  for (let i = 0; i < pos.length / 3; i++) if (held(at(flat, i))) pos.set(laid(near, at(pos, i), gap), 3 * i);
  patience.forEach((steps, round) => {
    if (round) {
      flat = subdivided({ pos: flat, quads }).pos;
      ({ pos, quads } = subdivided({ pos, quads }));
    }
    const count = pos.length / 3;
    const woven = threads(pos, flat, quads, () => plain, stiff);
    const cloth: Cloth = {
      pos,
      flat,
      threads: woven,
      held: Uint8Array.from({ length: count }, (_, i) => (held(at(flat, i)) ? 1 : 0)),
      mesh: woven.end.reduce((a, b) => a + b, 0) / woven.end.length / 1.2,
    };
    const grown: [number, number] = [round ? 1 : 0, 1];
    fall(cloth, body, { steps, passes: 5, gravity: 6 / 3 ** round, floor: 0.004, gap, grown });
    if (round === patience.length - 1) relax(pos, neighbours(count, quads), 4, edges(count, quads));
  });
  return { pos, flat, quads };
}

/** Which points lie on an open edge. */
export function edges(count: number, quads: number[][]): Uint8Array {
  const uses = new Map<number, number>();
  for (const q of quads)
    q.forEach((a, i) => {
      const key = Math.min(a, q[(i + 1) % 4]) * 4e6 + Math.max(a, q[(i + 1) % 4]);
      uses.set(key, (uses.get(key) ?? 0) + 1);
    });
  const out = new Uint8Array(count);
  for (const [key, n] of uses) if (n === 1) out[Math.floor(key / 4e6)] = out[key % 4e6] = 1;
  return out;
}

/** Takes away whole rows of quads from an edge, so that the new edge runs clean. */
export function shortened(quads: number[][], edge: (i: number) => boolean, rows: number): number[][] {
  let left = quads;
  let cut = new Set(quads.flat().filter(edge));
  for (let row = 0; row < rows; row++) {
    const gone = left.filter((q) => q.some((i) => cut.has(i)));
    left = left.filter((q) => !q.some((i) => cut.has(i)));
    cut = new Set(gone.flat());
  }
  return left;
}
