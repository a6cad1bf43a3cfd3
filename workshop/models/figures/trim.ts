// What the tailor adds after the cut: piping along the edges, a lining where one looks inside.
import { type Mesh, merge } from "../kit/mesh.ts";
import { wire } from "../kit/turned.ts";
import type { P3 } from "./field.ts";
import type { Surface } from "./figure.ts";
import { meshNormals } from "./nets.ts";

type Cloth = { pos: Float32Array; idx: ArrayLike<number> };

/** Surfaces as one. */
export function merged(parts: Surface[]): Surface {
  const [pos, nor, idx]: number[][] = [[], [], []];
  for (const part of parts) {
    const first = pos.length / 3;
    for (const v of part.pos) pos.push(v);
    for (const v of part.nor) nor.push(v);
    for (const i of part.idx) idx.push(first + i);
  }
  return { pos: new Float32Array(pos), nor: new Float32Array(nor), idx: new Uint32Array(idx) };
}

/** The open edges of the cloth, each as a closed line, unless they begin where `sewn` says. */
export function rims({ pos, idx }: Cloth, sewn: (i: number) => boolean = () => false): P3[][] {
  const uses = new Map<number, number>();
  const key = (a: number, b: number): number => Math.min(a, b) * 1e7 + Math.max(a, b);
  for (let i = 0; i < idx.length; i += 3)
    for (let k = 0; k < 3; k++) {
      const id = key(idx[i + k], idx[i + ((k + 1) % 3)]);
      uses.set(id, (uses.get(id) ?? 0) + 1);
    }
  const next = new Map<number, number[]>();
  for (const [id, count] of uses) {
    if (count !== 1) continue;
    const [a, b] = [Math.floor(id / 1e7), id % 1e7];
    next.set(a, [...(next.get(a) ?? []), b]);
    next.set(b, [...(next.get(b) ?? []), a]);
  }
  const seen = new Set<number>();
  const loops: P3[][] = [];
  for (const start of next.keys()) {
    if (seen.has(start)) continue;
    const loop = [start];
    seen.add(start);
    for (let at: number | undefined = start; at !== undefined; ) {
      at = next.get(at)?.find((n) => !seen.has(n));
      if (at === undefined) break;
      seen.add(at);
      loop.push(at);
    }
    if (loop.length > 50 && !sewn(start)) loops.push(loop.map((i): P3 => [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]]));
  }
  return loops;
}

/** A thin cord covers every cut edge. */
export const piping = (cloth: Cloth, sewn: (i: number) => boolean = () => false): Mesh =>
  merge(
    rims(cloth, sewn).map((loop) => {
      let line = loop;
      for (let pass = 0; pass < 10; pass++)
        line = line.map((p, i) => {
          const [a, b] = [line[(i + line.length - 1) % line.length], line[(i + 1) % line.length]];
          return [0, 1, 2].map((k) => p[k] * 0.5 + (a[k] + b[k]) * 0.25) as unknown as P3;
        });
      const points = line.filter((_, i) => i % 3 === 0);
      return wire(points, 0.0042, { closed: true, steps: Math.round(points.length * 1.2), sides: 6 });
    }),
  );

/** The inside of the cloth, which one sees through neckline, cuffs and hem. */
export function lining({ pos, idx }: Cloth): Mesh {
  const nor = meshNormals(pos, idx);
  return {
    pos: Array.from(pos, (v, i) => v - nor[i] * 0.002),
    nor: Array.from(nor, (v) => -v),
    tone: new Array(pos.length / 3).fill(1),
    idx: Array.from(idx, (_, i) => idx[i - (i % 3) + [0, 2, 1][i % 3]]),
  };
}

/** A piece from the kit among the figure's own. */
export const packed = ({ pos, nor, idx }: Mesh): Surface => ({
  pos: new Float32Array(pos),
  nor: new Float32Array(nor),
  idx: new Uint32Array(idx),
});
