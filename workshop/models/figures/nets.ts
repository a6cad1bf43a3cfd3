// Turns a distance field into a mesh of quads (surface nets). Blocks far from the surface are skipped.
import type { Field, P3 } from "./field.ts";

export interface Net {
  pos: Float32Array;
  nor: Float32Array;
  idx: Uint32Array;
  quads: number[][];
}

const BLOCK = 8;
const EDGES = [
  [0, 1],
  [2, 3],
  [4, 5],
  [6, 7],
  [0, 2],
  [1, 3],
  [4, 6],
  [5, 7],
  [0, 4],
  [1, 5],
  [2, 6],
  [3, 7],
];

/** Samples the field where the surface may pass; elsewhere only the sign matters. */
function sample(field: Field, low: P3, size: P3, step: number): Float32Array {
  const [nx, ny, nz] = size;
  const values = new Float32Array(nx * ny * nz).fill(1e3);
  const reach = 1.4 * step * (BLOCK * 0.87 + 1);
  for (let bz = 0; bz < nz; bz += BLOCK)
    for (let by = 0; by < ny; by += BLOCK)
      for (let bx = 0; bx < nx; bx += BLOCK) {
        const middle = field(
          low[0] + (bx + BLOCK / 2) * step,
          low[1] + (by + BLOCK / 2) * step,
          low[2] + (bz + BLOCK / 2) * step,
        );
        const far = Math.abs(middle) > reach;
        if (far && middle > 0) continue;
        for (let k = bz; k < Math.min(bz + BLOCK, nz); k++)
          for (let j = by; j < Math.min(by + BLOCK, ny); j++)
            for (let i = bx; i < Math.min(bx + BLOCK, nx); i++)
              values[(k * ny + j) * nx + i] = far
                ? -1e3
                : field(low[0] + i * step, low[1] + j * step, low[2] + k * step);
      }
  return values;
}

function normals(field: Field, pos: Float32Array, e: number): Float32Array {
  const out = new Float32Array(pos.length);
  for (let i = 0; i < pos.length; i += 3) {
    const [x, y, z] = [pos[i], pos[i + 1], pos[i + 2]];
    const a = field(x + e, y, z) - field(x - e, y, z);
    const b = field(x, y + e, z) - field(x, y - e, z);
    const c = field(x, y, z + e) - field(x, y, z - e);
    const l = Math.hypot(a, b, c) || 1;
    out.set([a / l, b / l, c / l], i);
  }
  return out;
}

/** `add` may join further forms into the sampled grid (hair strands, each only in its own box). */
export function net(
  field: Field,
  low: P3,
  high: P3,
  step: number,
  add?: (values: Float32Array, size: P3, low: P3, step: number) => void,
): Net {
  const size = [0, 1, 2].map((k) => Math.ceil((high[k] - low[k]) / step) + 1) as unknown as P3;
  const [nx, ny, nz] = size;
  const values = sample(field, low, size, step);
  add?.(values, size, low, step);
  const [sy, sz] = [nx, nx * ny];
  const corner = [0, 1, sy, sy + 1, sz, sz + 1, sz + sy, sz + sy + 1];
  const id = new Int32Array(values.length).fill(-1);
  const pos: number[] = [];
  const quads: number[][] = [];
  for (let k = 0; k < nz - 1; k++)
    for (let j = 0; j < ny - 1; j++)
      for (let i = 0; i < nx - 1; i++) {
        const o = (k * ny + j) * nx + i;
        let inside = 0;
        for (let c = 0; c < 8; c++) if (values[o + corner[c]] < 0) inside |= 1 << c;
        if (inside === 0 || inside === 255) continue;
        let [x, y, z, count] = [0, 0, 0, 0];
        for (const [a, b] of EDGES) {
          if (((inside >> a) & 1) === ((inside >> b) & 1)) continue;
          const [va, vb] = [values[o + corner[a]], values[o + corner[b]]];
          const t = va / (va - vb);
          x += (a & 1) + t * ((b & 1) - (a & 1));
          y += ((a >> 1) & 1) + t * (((b >> 1) & 1) - ((a >> 1) & 1));
          z += ((a >> 2) & 1) + t * (((b >> 2) & 1) - ((a >> 2) & 1));
          count++;
        }
        id[o] = pos.length / 3;
        pos.push(low[0] + (i + x / count) * step, low[1] + (j + y / count) * step, low[2] + (k + z / count) * step);
        const solid = values[o] < 0;
        const quad = (a: number, b: number, c: number, d: number): void => {
          quads.push(solid ? [a, b, c, d] : [a, d, c, b]);
        };
        if (j && k && values[o + 1] < 0 !== solid) quad(id[o], id[o - sy], id[o - sy - sz], id[o - sz]);
        if (i && k && values[o + sy] < 0 !== solid) quad(id[o], id[o - sz], id[o - sz - 1], id[o - 1]);
        if (i && j && values[o + sz] < 0 !== solid) quad(id[o], id[o - 1], id[o - 1 - sy], id[o - sy]);
      }
  const positions = new Float32Array(pos);
  const idx = new Uint32Array(quads.length * 6);
  for (const [q, [a, b, c, d]] of quads.entries()) idx.set([a, b, c, a, c, d], q * 6);
  return { pos: positions, nor: normals(field, positions, step * 0.5), idx, quads };
}

/** Normals from the triangles, where the field alone does not describe the surface. */
export function meshNormals(pos: ArrayLike<number>, idx: ArrayLike<number>): Float32Array {
  const out = new Float32Array(pos.length);
  for (let i = 0; i < idx.length; i += 3) {
    const [a, b, c] = [3 * idx[i], 3 * idx[i + 1], 3 * idx[i + 2]];
    const u = [0, 1, 2].map((k) => pos[b + k] - pos[a + k]);
    const v = [0, 1, 2].map((k) => pos[c + k] - pos[a + k]);
    const n = [u[1] * v[2] - u[2] * v[1], u[2] * v[0] - u[0] * v[2], u[0] * v[1] - u[1] * v[0]];
    for (const p of [a, b, c]) for (let k = 0; k < 3; k++) out[p + k] += n[k];
  }
  for (let i = 0; i < out.length; i += 3) {
    const l = Math.hypot(out[i], out[i + 1], out[i + 2]) || 1;
    for (let k = 0; k < 3; k++) out[i + k] /= l;
  }
  return out;
}

/** Which vertices each vertex is joined to. */
export function neighbours(count: number, quads: number[][]): number[][] {
  const list: Set<number>[] = Array.from({ length: count }, () => new Set());
  for (const q of quads)
    for (let i = 0; i < q.length; i++) {
      const [a, b] = [q[i], q[(i + 1) % q.length]];
      list[a].add(b);
      list[b].add(a);
    }
  return list.map((set) => [...set]);
}

/** Takes out the grain of the grid without shrinking the form: each pass draws in, then lets out again. */
export function relax(pos: Float32Array, near: number[][], passes: number, fixed?: ArrayLike<number>): void {
  for (let pass = 0; pass < passes * 2; pass++) {
    const before = pos.slice();
    const pull = pass % 2 ? -0.52 : 0.5;
    for (let i = 0; i < near.length; i++) {
      if (fixed?.[i] || !near[i].length) continue;
      for (let k = 0; k < 3; k++) {
        let sum = 0;
        for (const j of near[i]) sum += before[3 * j + k];
        pos[3 * i + k] += (sum / near[i].length - before[3 * i + k]) * pull;
      }
    }
  }
}
