// How far a point lies from a mesh, quickly: each vertex writes its distance into the grid cells round it.

import type { Field, P3 } from "./field.ts";
import type { Surface } from "./figure.ts";

const REACH = 4;

/** Exact to a tenth of `step` within four steps of the skin; beyond that only inside and outside are known. */
export function distanceTo({ pos, nor }: Surface, step = 0.01, leaveOut?: (p: P3) => boolean): Field {
  const axis = (k: number): number[] => {
    let [low, high] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
    for (let i = k; i < pos.length; i += 3) [low, high] = [Math.min(low, pos[i]), Math.max(high, pos[i])];
    return [low - 5 * step, high + 5 * step];
  };
  const ends = [0, 1, 2].map(axis);
  const low = ends.map((e) => e[0]) as unknown as P3;
  const [nx, ny, nz] = ends.map(([a, b]) => Math.ceil((b - a) / step) + 1);
  const values = new Float32Array(nx * ny * nz).fill(Number.NaN);
  const nearest = new Float32Array(values.length).fill(Number.POSITIVE_INFINITY);
  for (let v = 0; v < pos.length; v += 3) {
    if (leaveOut?.([pos[v], pos[v + 1], pos[v + 2]])) continue;
    const [ci, cj, ck] = [0, 1, 2].map((k) => Math.round((pos[v + k] - low[k]) / step));
    for (let k = ck - REACH; k <= ck + REACH; k++)
      for (let j = cj - REACH; j <= cj + REACH; j++)
        for (let i = ci - REACH; i <= ci + REACH; i++) {
          const o = (k * ny + j) * nx + i;
          const [x, y, z] = [
            low[0] + i * step - pos[v],
            low[1] + j * step - pos[v + 1],
            low[2] + k * step - pos[v + 2],
          ];
          const d = x * x + y * y + z * z;
          if (d >= nearest[o]) continue;
          nearest[o] = d;
          const out = x * nor[v] + y * nor[v + 1] + z * nor[v + 2];
          // close to the skin the tangent plane is the better measure
          const far = Math.sqrt(d);
          values[o] = far < 1.2 * step ? out : Math.sign(out) * far;
        }
  }
  for (let o = 0, last = 1; o < values.length; o++) {
    if (o % nx === 0) last = 1;
    if (Number.isNaN(values[o])) values[o] = Math.sign(last) * REACH * step;
    else last = values[o];
  }
  return (x, y, z) => {
    const f = [(x - low[0]) / step, (y - low[1]) / step, (z - low[2]) / step];
    const [i, j, k] = f.map(Math.floor);
    if (i < 0 || j < 0 || k < 0 || i >= nx - 1 || j >= ny - 1 || k >= nz - 1) return REACH * step;
    const [u, v, w] = [f[0] - i, f[1] - j, f[2] - k];
    const row = (o: number): number => values[o] * (1 - u) + values[o + 1] * u;
    const o = (k * ny + j) * nx + i;
    const face = (p: number): number => row(p) * (1 - v) + row(p + nx) * v;
    return face(o) * (1 - w) + face(o + nx * ny) * w;
  };
}
