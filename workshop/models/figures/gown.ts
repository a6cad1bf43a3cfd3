// A girdled gown. Its pieces are the package's own hulls round trunk, arms and legs, so it fits every body and pose;
// they grow to the width of the cloth and fall over the posed skin.
import { type Mesh, merge } from "../kit/mesh.ts";
import { wire } from "../kit/turned.ts";
import { fall } from "./cloth.ts";
import { between, dot, type Field, length, limb, minus, mix, type P3, plus, smooth, unit } from "./field.ts";
import { follow, type Surface, surface } from "./figure.ts";
import { quads } from "./human.ts";
import type { Skeleton } from "./joints.ts";
import { distanceTo } from "./near.ts";
import { neighbours, relax } from "./nets.ts";
import { compact, type Quads, subdivided } from "./smooth.ts";
import { piping } from "./trim.ts";

export interface Gown {
  /** how wide the cloth is against the body: at the cuffs and at the hem */
  sleeves: number;
  skirt: number;
  /** where the sleeves end: 1 at the wrist */
  cuff: number;
  /** how many folds the skirt falls into */
  folds: number;
  /** rows of the weave cut away at the neck */
  neck: number;
  /** rows cut away at the hem: 0 reaches the ankles, 8 the knees */
  short: number;
  /** more than 1 lets the hem fall lower */
  long: number;
  /** the leg on which the cloth lies close, as over a bent knee */
  close?: "L" | "R";
}

export const GOWN: Gown = { sleeves: 2.2, skirt: 1.65, folds: 17, cuff: 0.97, neck: 5, short: 0, long: 1 };

interface Piece extends Quads {
  /** the same points round the body at rest, from which the cloth is measured */
  rest: Float32Array;
  /** open edges that hang free; the others are sewn to the girdle or the neck */
  free: (x: number, y: number, z: number) => boolean;
  weave: (x: number, y: number, z: number) => Weave;
  seed: (x: number, y: number, z: number) => number;
  /** where the cloth clings to the body */
  close?: (x: number, y: number, z: number) => number;
}

interface Weave {
  /** the way the threads hang: down, or along an arm */
  along: P3;
  /** how much wider and longer the cloth is than the body */
  wide: number;
  tall: number;
}

const at = (pos: Float32Array, i: number): P3 => [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];

/** Threads along the weave and across it, and stiffeners over two squares against sharp creases. */
function threads(pos: Float32Array, rest: Float32Array, quads: number[][], weave: Piece["weave"], near: number[][]) {
  const [a, b, start, end, firm]: number[][] = [[], [], [], [], []];
  const known = new Set<number>();
  const add = (i: number, j: number, k: number): void => {
    const key = Math.min(i, j) * 4e6 + Math.max(i, j);
    if (known.has(key)) return;
    known.add(key);
    const way = minus(at(rest, j), at(rest, i));
    const { along, wide, tall } = weave(...between(at(rest, i), at(rest, j), 0.5));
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
  for (const list of near)
    if (list.length === 4)
      for (const p of list) {
        const over = list.find((q) => !near[q].some((n) => near[p].includes(n) && near[n] !== list));
        if (over !== undefined) add(p, over, 0.008);
      }
  const [floats, whole] = [(l: number[]) => new Float32Array(l), (l: number[]) => new Uint32Array(l)];
  return { a: whole(a), b: whole(b), start: floats(start), end: floats(end), firm: floats(firm) };
}

/** Which points lie on an open edge. */
function edges(count: number, quads: number[][]): Uint8Array {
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

/** Lets a piece fall, first with few threads, then with twice as many. `patience` counts the steps of each round. */
function fallen({ pos, quads, rest, free, weave, seed, close }: Piece, body: Field, patience: number[]): Quads {
  const finer = (): void => {
    rest = subdivided({ pos: rest, quads }).pos;
    ({ pos, quads } = subdivided({ pos, quads }));
  };
  finer();
  // faint pleats: seeds from which the folds grow
  const out = surface({ pos, quads }).nor;
  pos = pos.map((v, i) => v + out[i] * 0.008 * seed(...at(rest, Math.floor(i / 3))));
  patience.forEach((steps, round) => {
    finer();
    const count = pos.length / 3;
    const near = neighbours(count, quads);
    const woven = threads(pos, rest, quads, weave, near);
    if (round) woven.start = woven.end;
    const edge = edges(count, quads);
    const held = edge.map((e, i) => (e && !free(...at(rest, i)) ? 1 : 0));
    const mesh = woven.end.reduce((a, b) => a + b, 0) / woven.end.length / 1.2;
    const gap = new Float32Array(count).fill(0.006);
    const clings = Uint8Array.from(held, (_, i) => (close && close(...at(rest, i)) > 0.95 ? 1 : 0));
    const way = { steps, passes: 5, gravity: 1.8 / 3 ** round, floor: 0.004 };
    fall({ pos, threads: woven, held, gap, bound: (i) => clings[i] === 1, mesh }, body, way);
    if (round === patience.length - 1) relax(pos, near, 6, edge);
  });
  return { pos, quads };
}

/** Takes away whole rows of quads from an edge, so that the new edge runs clean. */
function shortened(quads: number[][], edge: (i: number) => boolean, rows: number): number[][] {
  let left = quads;
  let cut = new Set(quads.flat().filter(edge));
  for (let row = 0; row < rows; row++) {
    const gone = left.filter((q) => q.some((i) => cut.has(i)));
    left = left.filter((q) => !q.some((i) => cut.has(i)));
    cut = new Set(gone.flat());
  }
  return left;
}

/** `rest` is the shaped body, `skin` the posed one. */
export function gown(rest: Float32Array, skeleton: Skeleton, skin: Surface, cut: Gown, patience: number[]): Surface[] {
  const body = distanceTo(skin);
  const joint = (name: string): P3 => skeleton.restOf(name).toArray();
  const heights = quads("helper-skirt")
    .flat()
    .map((i) => rest[3 * i + 1]);
  const [hem, waist] = [Math.min(...heights), Math.max(...heights)];
  const skirt = shortened(quads("helper-skirt"), (i) => rest[3 * i + 1] < hem + 0.006, cut.short);
  const piece = (faces: number[][], sewn: Pick<Piece, "free" | "weave" | "seed" | "close">): Quads => {
    const { quads, from } = compact(faces);
    const here = Float32Array.from(from.flatMap((i) => at(rest, i)));
    return fallen({ ...sewn, pos: follow(rest, skeleton, from), quads, rest: here }, body, patience);
  };

  /** How far down an arm a point lies: 0 at the shoulder, 1 at the wrist; less than 0 for trunk and legs. */
  const arm = (x: number, y: number, z: number): { t: number; along: P3 } => {
    const side = x > 0 ? "L" : "R";
    const [s, e, w] = [joint(`upperarm01.${side}`), joint(`lowerarm01.${side}`), joint(`wrist.${side}`)];
    const [upper, fore] = [minus(e, s), minus(w, e)];
    const [a, b] = [length(upper), length(fore)];
    if (Math.min(limb(x, y, z, s, e, 0), limb(x, y, z, e, w, 0)) > 0.11) return { t: -1, along: unit(upper) };
    const t = dot(minus([x, y, z], s), upper) / a;
    const u = dot(minus([x, y, z], e), fore) / b;
    return u > 0 && t > a * 0.8 ? { t: (a + u) / (a + b), along: unit(fore) } : { t: t / (a + b), along: unit(upper) };
  };
  const tights = quads("helper-tights");
  const rim = edges(rest.length / 3, tights);
  const throat = joint("upperarm01.L")[1];
  const trunk = tights.filter((q) => q.every((i) => rest[3 * i + 1] > waist - 0.012 || arm(...at(rest, i)).t > 0.2));
  const bodice = shortened(trunk, (i) => rim[i] > 0 && rest[3 * i + 1] > throat, cut.neck).filter((q) =>
    q.every((i) => arm(...at(rest, i)).t < cut.cuff),
  );
  const down: P3 = [0, 1, 0];
  const close = (x: number, y: number, z: number): number => {
    if (!cut.close) return 0;
    const [hip, knee, ankle] = ["upperleg01", "lowerleg01", "foot"].map((n) => joint(`${n}.${cut.close}`));
    const leg =
      y > knee[1]
        ? between(knee, hip, (y - knee[1]) / (hip[1] - knee[1]))
        : between(knee, ankle, (knee[1] - y) / (knee[1] - ankle[1]));
    const front = smooth(0.09, 0.045, Math.abs(x - leg[0])) * smooth(0, 0.03, z - leg[2]);
    return front * smooth(ankle[1] + 0.1, knee[1] + 0.06, y) * smooth(hip[1] + 0.02, hip[1] - 0.1, y);
  };
  // between the knees of a seated figure the cloth sinks into its lap
  const lap = ["L", "R"].every(
    (side) => skeleton.place(`lowerleg01.${side}`).y > skeleton.place(`upperleg01.${side}`).y - 0.15,
  );
  const cloth = [
    piece(bodice, {
      free: (x, y, z) => arm(x, y, z).t > 0.5,
      weave: (x, y, z) => {
        const { t, along } = arm(x, y, z);
        if (t > 0.06) return { along, wide: mix(1.25, cut.sleeves, smooth(0.1, 0.9, t)), tall: 1.02 };
        return { along: down, wide: 1.3, tall: mix(1.16, 1.02, smooth(waist + 0.1, waist + 0.2, y)) };
      },
      seed: (x, _y, z) => Math.sin(90 * x + 40 * z) * 0.5,
    }),
    piece(skirt, {
      free: (_x, y) => y < (hem + waist) / 2,
      weave: (x, y, z) => {
        // spread knees already take up a good part of the width
        const spread = lap && z > 0 ? 1 + 0.6 * smooth(waist, waist - 0.2, y) : 1;
        const wide = mix(1.35, cut.skirt, smooth(waist, hem, y)) * spread;
        return { along: down, wide: mix(wide, 1.14, close(x, y, z)), tall: cut.long };
      },
      seed: (x, y, z) => {
        const round = Math.atan2(x, z - 0.02);
        const uneven = round + 0.12 * Math.sin(3 * round + 1) + 0.07 * Math.sin(7 * round + 2);
        const sunk = lap && z > 0 ? 10 * smooth(0.09, 0.01, Math.abs(x)) : 0;
        return (Math.sin(cut.folds * uneven) * (1 - close(x, y, z)) - sunk) * smooth(waist, waist - 0.15, y);
      },
      close,
    }),
  ];
  const pieces = cloth.map(surface);
  const cords = pieces.map((cloth) => plain(piping(cloth)));
  return [...pieces, ...cords, girdle(cloth[1])];
}

/** A doubled cord where the skirt hangs from the waist. */
function girdle({ pos, quads }: Quads): Surface {
  const edge = edges(pos.length / 3, quads);
  const middle = pos.reduce((sum, v, i) => sum + (i % 3 === 1 ? v : 0), 0) / (pos.length / 3);
  const ring = Array.from(edge.keys())
    .filter((i) => edge[i] && pos[3 * i + 1] > middle)
    .map((i) => at(pos, i));
  const heart = ring.reduce<P3>((sum, p) => plus(sum, p, 1 / ring.length), [0, 0, 0]);
  const around = (p: P3): number => Math.atan2(p[0] - heart[0], p[2] - heart[2]);
  ring.sort((a, b) => around(a) - around(b));
  const cord = (up: number): Mesh => {
    const points = ring.filter((_, i) => i % 6 === 0).map((p): P3 => plus(plus(p, minus(p, heart), 0.05), [0, up, 0]));
    return wire(points, 0.0075, { closed: true, steps: 160, sides: 8 });
  };
  return plain(merge(cord(-0.007), cord(0.007)));
}

const plain = ({ pos, nor, idx }: Mesh): Surface => ({
  pos: new Float32Array(pos),
  nor: new Float32Array(nor),
  idx: new Uint32Array(idx),
});
