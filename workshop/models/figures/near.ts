// How far a point lies from a mesh, quickly: each vertex writes its distance into the grid cells round it.
import type { Field, P3 } from "./field.ts";
import type { Surface } from "./figure.ts";
import { merged } from "./trim.ts";

/** Distances on a grid, negative inside. Beyond a few steps from the surface only inside and outside are known. */
export interface Room {
  low: P3;
  size: P3;
  step: number;
  values: Float32Array;
}

const REACH = 4;

/** `wide` is about the distance between neighbouring vertices; `like` gives the grid of another room. */
export function room(
  { pos, nor }: { pos: Float32Array; nor: Float32Array },
  step = 0.01,
  wide = 0.006,
  leaveOut?: (p: P3) => boolean,
  like?: Room,
): Room {
  const axis = (k: number): number[] => {
    let [low, high] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
    for (let i = k; i < pos.length; i += 3) {
      if (pos[i] < low) low = pos[i];
      if (pos[i] > high) high = pos[i];
    }
    return [low - 5 * step, high + 5 * step];
  };
  const ends = [0, 1, 2].map((k) => (like ? [like.low[k], like.low[k] + (like.size[k] - 1) * step] : axis(k)));
  const [lx, ly, lz] = ends.map((e) => e[0]);
  const [nx, ny, nz] = like?.size ?? ends.map(([a, b]) => Math.ceil((b - a) / step) + 1);
  const values = new Float32Array(nx * ny * nz).fill(Number.NaN);
  const nearest = new Float32Array(values.length).fill((REACH * step) ** 2);
  for (let v = 0; v < pos.length; v += 3) {
    const [px, py, pz, a, b, c] = [pos[v], pos[v + 1], pos[v + 2], nor[v], nor[v + 1], nor[v + 2]];
    if (leaveOut?.([px, py, pz])) continue;
    const ci = Math.round((px - lx) / step);
    const cj = Math.round((py - ly) / step);
    const ck = Math.round((pz - lz) / step);
    for (let k = ck - REACH; k <= ck + REACH; k++)
      for (let j = cj - REACH; j <= cj + REACH; j++)
        for (let i = ci - REACH; i <= ci + REACH; i++) {
          const x = lx + i * step - px;
          const y = ly + j * step - py;
          const z = lz + k * step - pz;
          const d = x * x + y * y + z * z;
          const o = (k * ny + j) * nx + i;
          if (d >= nearest[o]) continue;
          nearest[o] = d;
          // between two vertices the tangent plane is the surface; only what lies further aside is farther away
          const out = x * a + y * b + z * c;
          const aside = Math.max(0, Math.sqrt(Math.max(0, d - out * out)) - wide);
          values[o] = Math.sign(out) * Math.sqrt(out * out + aside * aside);
        }
  }
  for (let o = 0, last = 1; o < values.length; o++) {
    if (o % nx === 0) last = 1;
    if (Number.isNaN(values[o])) values[o] = Math.sign(last) * REACH * step;
    else last = values[o];
  }
  return { low: [lx, ly, lz], size: [nx, ny, nz], step, values };
}

/** Whether a surface shuts something in: then its triangles, taken as arrows, cancel out. */
function closed({ pos, idx }: { pos: Float32Array; idx: Uint32Array }): boolean {
  const sum = [0, 0, 0];
  let all = 0;
  for (let i = 0; i < idx.length; i += 3) {
    const [a, b, c] = [3 * idx[i], 3 * idx[i + 1], 3 * idx[i + 2]];
    const [u, v] = [b, c].map((p) => [pos[p] - pos[a], pos[p + 1] - pos[a + 1], pos[p + 2] - pos[a + 2]]);
    const n = [u[1] * v[2] - u[2] * v[1], u[2] * v[0] - u[0] * v[2], u[0] * v[1] - u[1] * v[0]];
    for (let k = 0; k < 3; k++) sum[k] += n[k];
    all += Math.hypot(...n);
  }
  return Math.hypot(...sum) < 0.002 * all;
}

/** What several layers leave free: outside of each body, and over each cloth. */
export function roomOver(surfaces: Surface[], step = 0.01): Room {
  const all = merged(surfaces);
  const whole = room({ pos: all.pos, nor: all.nor }, step, 0.8 * step);
  const values = whole.values.fill(REACH * step);
  for (const surface of surfaces) {
    const one = room(surface, step, 0.8 * step, undefined, whole);
    const solid = closed(surface);
    for (let o = 0; o < values.length; o++) {
      // far under a cloth there is room again
      const v = one.values[o];
      if (v < values[o] && (solid || v > -0.99 * REACH * step)) values[o] = v;
    }
  }
  return { ...whole, values };
}

/** Adds a box to what a room holds: a seat, a step. */
export function withBox({ low, size, step, values }: Room, from: P3, to: P3): Room {
  const joined = values.slice();
  const [nx, ny, nz] = size;
  for (let k = 0, o = 0; k < nz; k++)
    for (let j = 0; j < ny; j++)
      for (let i = 0; i < nx; i++, o++) {
        const out = [i, j, k].map((n, c) => {
          const p = low[c] + n * step;
          return Math.max(from[c] - p, p - to[c]);
        });
        const far = Math.hypot(...out.map((v) => Math.max(0, v))) + Math.min(0, Math.max(...out));
        joined[o] = Math.min(values[o], far);
      }
  return { low, size, step, values: joined };
}

/** The distance at any point of a room. */
export const inRoom =
  ({ low, size: [nx, ny, nz], step, values }: Room): Field =>
  (x, y, z) => {
    const [fx, fy, fz] = [(x - low[0]) / step, (y - low[1]) / step, (z - low[2]) / step];
    const [i, j, k] = [Math.floor(fx), Math.floor(fy), Math.floor(fz)];
    if (i < 0 || j < 0 || k < 0 || i >= nx - 1 || j >= ny - 1 || k >= nz - 1) return REACH * step;
    const [u, v, w] = [fx - i, fy - j, fz - k];
    const row = (o: number): number => values[o] * (1 - u) + values[o + 1] * u;
    const o = (k * ny + j) * nx + i;
    const face = (p: number): number => row(p) * (1 - v) + row(p + nx) * v;
    return face(o) * (1 - w) + face(o + nx * ny) * w;
  };

export const distanceTo = (
  surface: { pos: Float32Array; nor: Float32Array },
  step = 0.01,
  leaveOut?: (p: P3) => boolean,
): Field => inRoom(room(surface, step, 0.6 * step, leaveOut));
