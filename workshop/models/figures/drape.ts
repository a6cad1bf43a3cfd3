// From the cut of a robe to the fallen cloth: weave it, let it fall, trim it, line its openings.
import type { Build } from "./body.ts";
import { body } from "./body.ts";
import { fall, type Garment } from "./cloth.ts";
import { smooth } from "./field.ts";
import { neighbours, net, relax } from "./nets.ts";
import type { Skeleton } from "./pose.ts";
import { GIRDLE, type Robe, robe } from "./robe.ts";

export interface Weave {
  /** distance between threads, metres */
  mesh: number;
  steps: number;
  passes: number;
  /** pleats that decide how many folds grow */
  pleats: number;
  /** rays per vertex for the baked shadows */
  rays: number;
}

export const FINE: Weave = { mesh: 0.0072, steps: 3000, passes: 6, pleats: 32, rays: 40 };
export const DRAFT: Weave = { mesh: 0.0125, steps: 900, passes: 3, pleats: 26, rays: 8 };

export interface Drape {
  pos: Float32Array;
  idx: number[];
  isSleeve: Uint8Array;
}

/** The cloth as points and quads, and where each point sits in the weave. */
function woven(cut: Robe, mesh: number) {
  const made = net(cut.envelope, [-0.62, -0.02, -0.36], [0.62, 1.6, 0.56], mesh);
  const at = (i: number): [number, number, number] => [made.pos[3 * i], made.pos[3 * i + 1], made.pos[3 * i + 2]];
  const keep = Uint8Array.from({ length: made.pos.length / 3 }, (_, i) => (cut.cut(...at(i)) > -mesh * 1.2 ? 1 : 0));
  const quads = made.quads.filter((q) => q.every((i) => keep[i]));
  const number = new Int32Array(keep.length).fill(-1);
  let count = 0;
  for (const i of quads.flat()) if (number[i] < 0) number[i] = count++;
  const pos = new Float32Array(count * 3);
  const cell = new Map<number, number>();
  number.forEach((n, i) => {
    if (n < 0) return;
    pos.set(at(i), 3 * n);
    cell.set(made.cells[i], n);
  });
  return { pos, quads: quads.map((q) => q.map((i) => number[i])), cell, size: made.size };
}

type Woven = ReturnType<typeof woven>;

/** Threads along the weave, across it, and stiffeners over two squares against sharp creases. */
function threadsOf(
  { pos, quads, cell, size }: Woven,
  cut: Robe,
  sleeve: Uint8Array,
  near: number[][],
): Garment["threads"] {
  const [a, b, start, end, firm]: number[][] = [[], [], [], [], []];
  const add = (i: number, j: number, k: number): void => {
    const [dx, dy, dz] = [0, 1, 2].map((c) => pos[3 * i + c] - pos[3 * j + c]);
    const { wide, tall } = cut.fullness(sleeve[i] === 1, (pos[3 * i + 1] + pos[3 * j + 1]) / 2);
    a.push(i);
    b.push(j);
    start.push(Math.hypot(dx, dy, dz));
    end.push(Math.hypot(dx * wide, dy * tall, dz * wide));
    firm.push(k);
  };
  const known = new Set<number>();
  const once = (i: number, j: number, k: number): void => {
    const key = i < j ? i * 4e6 + j : j * 4e6 + i;
    if (known.has(key)) return;
    known.add(key);
    add(i, j, k);
  };
  for (const q of quads) {
    for (let i = 0; i < 4; i++) once(q[i], q[(i + 1) % 4], 1);
    once(q[0], q[2], 0.35);
    once(q[1], q[3], 0.35);
  }
  for (const [c, i] of cell)
    for (const step of [1, size[0], size[0] * size[1]]) {
      const [p, q] = [cell.get(c - step), cell.get(c + step)];
      if (p !== undefined && q !== undefined && near[i].includes(p) && near[i].includes(q)) add(p, q, 0.008);
    }
  return {
    a: new Uint32Array(a),
    b: new Uint32Array(b),
    start: new Float32Array(start),
    end: new Float32Array(end),
    firm: new Float32Array(firm),
  };
}

/** Faint pleats round the axis: seeds from which the folds grow. */
function pleat(pos: Float32Array, sleeve: Uint8Array, pleats: number): void {
  for (let i = 0; i < sleeve.length; i++) {
    if (sleeve[i]) continue;
    const [x, y, z] = [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];
    const round = Math.atan2(x, z);
    const uneven = round + 0.1 * Math.sin(3 * round + 1) + 0.06 * Math.sin(7 * round + 2);
    const depth = y < GIRDLE ? 0.013 * smooth(GIRDLE, GIRDLE - 0.3, y) + 0.002 : 0.004 * smooth(1.44, 1.34, y);
    const k = (depth * Math.sin((y < GIRDLE ? pleats : 34) * uneven)) / (Math.hypot(x, z) || 1);
    pos[3 * i] += x * k;
    pos[3 * i + 2] += z * k;
  }
}

/** Cuts the triangles along the line where `keep` changes sign. */
function trimmed(
  pos: Float32Array,
  quads: number[][],
  keep: Float32Array,
): { pos: number[]; idx: number[]; from: number[] } {
  const out = [...pos];
  const from = Array.from(keep, (_, i) => i);
  const idx: number[] = [];
  const cuts = new Map<number, number>();
  const cut = (a: number, b: number): number => {
    const key = a < b ? a * 1e7 + b : b * 1e7 + a;
    const known = cuts.get(key);
    if (known !== undefined) return known;
    const t = keep[a] / (keep[a] - keep[b]);
    for (let k = 0; k < 3; k++) out.push(pos[3 * a + k] + (pos[3 * b + k] - pos[3 * a + k]) * t);
    from.push(keep[a] > 0 ? a : b);
    cuts.set(key, from.length - 1);
    return from.length - 1;
  };
  const triangle = (t: number[]): void => {
    const inside = t.filter((i) => keep[i] > 0).length;
    if (inside === 3) idx.push(...t);
    if (inside === 0 || inside === 3) return;
    const odd = t.findIndex((i) => keep[i] > 0 === (inside === 1));
    const [p, q, r] = [t[odd], t[(odd + 1) % 3], t[(odd + 2) % 3]];
    const [u, v] = [cut(p, q), cut(p, r)];
    if (inside === 1) idx.push(p, u, v);
    else idx.push(u, q, r, u, r, v);
  };
  for (const q of quads) {
    triangle([q[0], q[1], q[2]]);
    triangle([q[0], q[2], q[3]]);
  }
  return { pos: out, idx, from };
}

export function drape(bones: Skeleton, build: Build, weave: Weave): Drape {
  const cut = robe(bones, build);
  const cloth = woven(cut, weave.mesh);
  const rest = cloth.pos.slice();
  const count = rest.length / 3;
  const at = (i: number): [number, number, number] => [rest[3 * i], rest[3 * i + 1], rest[3 * i + 2]];
  const sleeve = Uint8Array.from({ length: count }, (_, i) => (cut.isSleeve(...at(i)) ? 1 : 0));
  const near = neighbours(count, cloth.quads);
  const threads = threadsOf(cloth, cut, sleeve, near);
  pleat(cloth.pos, sleeve, weave.pleats);
  fall(
    {
      pos: cloth.pos,
      threads,
      held: Uint8Array.from({ length: count }, (_, i) => (cut.neck(...at(i)) < 0.006 ? 1 : 0)),
      gap: Float32Array.from(sleeve, (s) => (s ? 0.006 : 0.005)),
      bound: (i, y) => !sleeve[i] && Math.abs(y - GIRDLE) < 0.01,
      mesh: weave.mesh,
    },
    body(bones, build),
    { steps: weave.steps, passes: weave.passes, gravity: 1.6, floor: 0.004 },
  );
  const open = new Map<number, number>();
  for (const q of cloth.quads)
    q.forEach((p, i) => {
      const r = q[(i + 1) % 4];
      const key = Math.min(p, r) * 1e7 + Math.max(p, r);
      open.set(key, (open.get(key) ?? 0) + 1);
    });
  const border = new Uint8Array(count);
  for (const [key, uses] of open) if (uses === 1) border[Math.floor(key / 1e7)] = border[key % 1e7] = 1;
  relax(cloth.pos, near, 16, border);
  // under the girdle and along the lower edge of the sleeves the weave is crowded: soften it once more
  const crowded = (i: number): boolean =>
    sleeve[i] === 1 || (rest[3 * i + 1] > GIRDLE - 0.08 && rest[3 * i + 1] < GIRDLE - 0.006);
  relax(
    cloth.pos,
    near,
    12,
    Uint8Array.from(border, (edge, i) => (edge || !crowded(i) ? 1 : 0)),
  );
  const keep = Float32Array.from({ length: count }, (_, i) => cut.cut(...at(i)));
  const { pos, idx, from } = trimmed(cloth.pos, cloth.quads, keep);
  return {
    pos: new Float32Array(pos),
    idx,
    isSleeve: Uint8Array.from(from, (i) => sleeve[i]),
  };
}
