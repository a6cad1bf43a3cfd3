// Lets a garment fall over a body: points joined by threads, settled by position-based dynamics.
import type { Field, P3 } from "./field.ts";

export interface Garment {
  /** positions, changed in place */
  pos: Float32Array;
  /** threads: two points, their length at the start and at the end, and how strictly it is kept */
  threads: { a: Uint32Array; b: Uint32Array; start: Float32Array; end: Float32Array; firm: Float32Array };
  /** points that are held where they are */
  held: Uint8Array;
  /** gap kept from the body, per point */
  gap: Float32Array;
  /** points drawn to the body by a girdle */
  bound: (i: number, y: number) => boolean;
  /** distance between neighbouring points */
  mesh: number;
}

export interface Fall {
  steps: number;
  passes: number;
  /** gentler than the earth's, or the cloth stretches */
  gravity: number;
  floor: number;
}

const GRID = 0.01;

/** The body's distance field on a grid, with its direction: quick to ask many million times. */
function sampled(body: Field, low: P3, high: P3) {
  const n = [0, 1, 2].map((k) => Math.ceil((high[k] - low[k]) / GRID) + 1);
  const values = new Float32Array(n[0] * n[1] * n[2]);
  for (let k = 0, o = 0; k < n[2]; k++)
    for (let j = 0; j < n[1]; j++)
      for (let i = 0; i < n[0]; i++, o++) values[o] = body(low[0] + i * GRID, low[1] + j * GRID, low[2] + k * GRID);
  const [sy, sz] = [n[0], n[0] * n[1]];
  const out = new Float64Array(4);
  return (x: number, y: number, z: number): Float64Array => {
    let [fx, fy, fz] = [(x - low[0]) / GRID, (y - low[1]) / GRID, (z - low[2]) / GRID];
    const [i, j, k] = [fx | 0, fy | 0, fz | 0];
    if (fx < 0 || fy < 0 || fz < 0 || i >= n[0] - 1 || j >= n[1] - 1 || k >= n[2] - 1) {
      out[0] = 1;
      return out;
    }
    fx -= i;
    fy -= j;
    fz -= k;
    const o = i + j * sy + k * sz;
    const [a, b, c, d] = [values[o], values[o + 1], values[o + sy], values[o + sy + 1]];
    const [e, f, g, h] = [values[o + sz], values[o + sz + 1], values[o + sz + sy], values[o + sz + sy + 1]];
    const [x0, x1, x2, x3] = [a + (b - a) * fx, c + (d - c) * fx, e + (f - e) * fx, g + (h - g) * fx];
    const [y0, y1] = [x0 + (x1 - x0) * fy, x2 + (x3 - x2) * fy];
    const gx = ((b - a) * (1 - fy) + (d - c) * fy) * (1 - fz) + ((f - e) * (1 - fy) + (h - g) * fy) * fz;
    const [gy, gz] = [(x1 - x0) * (1 - fz) + (x3 - x2) * fz, y1 - y0];
    const l = Math.hypot(gx, gy, gz) || 1;
    out[0] = y0 + (y1 - y0) * fz;
    out[1] = gx / l;
    out[2] = gy / l;
    out[3] = gz / l;
    return out;
  };
}

/** Pairs of points that are near in space but not along the cloth: layers that must not pass each other. */
function layers(pos: Float32Array, rest: Float32Array, mesh: number) {
  const count = pos.length / 3;
  const size = 1 << 18;
  const first = new Int32Array(size);
  const next = new Int32Array(count);
  const hash = (i: number, j: number, k: number): number =>
    ((i * 73856093) ^ (j * 19349663) ^ (k * 83492791)) & (size - 1);
  const [near, apart] = [(mesh * 0.93) ** 2, (mesh * 2.2) ** 2];
  return (): Int32Array => {
    first.fill(-1);
    const found: number[] = [];
    for (let i = 0; i < count; i++) {
      const [x, y, z] = [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];
      const [ci, cj, ck] = [Math.floor(x / mesh), Math.floor(y / mesh), Math.floor(z / mesh)];
      for (let a = -1; a < 2; a++)
        for (let b = -1; b < 2; b++)
          for (let c = -1; c < 2; c++)
            for (let j = first[hash(ci + a, cj + b, ck + c)]; j >= 0; j = next[j]) {
              const d = (pos[3 * j] - x) ** 2 + (pos[3 * j + 1] - y) ** 2 + (pos[3 * j + 2] - z) ** 2;
              if (d > near) continue;
              const r =
                (rest[3 * j] - rest[3 * i]) ** 2 +
                (rest[3 * j + 1] - rest[3 * i + 1]) ** 2 +
                (rest[3 * j + 2] - rest[3 * i + 2]) ** 2;
              if (r >= apart) found.push(i, j);
            }
      const cell = hash(ci, cj, ck);
      next[i] = first[cell];
      first[cell] = i;
    }
    return Int32Array.from(found);
  };
}

export function fall(garment: Garment, body: Field, { steps, passes, gravity, floor }: Fall): void {
  const { pos: X, threads, held, gap, bound, mesh } = garment;
  const count = X.length / 3;
  const speed = new Float32Array(X.length);
  const before = new Float32Array(X.length);
  const distance = sampled(body, [-0.62, -0.05, -0.42], [0.62, 1.9, 0.62]);
  const findLayers = layers(X, X.slice(), mesh);
  const thick = mesh * 0.62;
  const dt = 1 / 240;
  let pairs: Int32Array = new Int32Array(0);

  /** Moves two points so that they are `want` apart. */
  const hold = (a: number, b: number, want: number, firm: number, onlyApart: boolean): void => {
    const w = (held[a] ? 0 : 1) + (held[b] ? 0 : 1);
    if (!w) return;
    const [i, j] = [3 * a, 3 * b];
    const dx = X[i] - X[j];
    const dy = X[i + 1] - X[j + 1];
    const dz = X[i + 2] - X[j + 2];
    const l = Math.sqrt(dx * dx + dy * dy + dz * dz) + 1e-9;
    if (onlyApart && l >= want) return;
    const q = ((l - want) / l / w) * firm;
    if (!held[a]) {
      X[i] -= dx * q;
      X[i + 1] -= dy * q;
      X[i + 2] -= dz * q;
    }
    if (!held[b]) {
      X[j] += dx * q;
      X[j + 1] += dy * q;
      X[j + 2] += dz * q;
    }
  };

  for (let step = 0; step < steps; step++) {
    // the cloth grows to its full width during the first half, then comes to rest
    const t = Math.min(1, step / steps / 0.55);
    const grown = t * t * (3 - 2 * t);
    const damping = step < steps * 0.8 ? 0.992 : 0.97;
    for (let i = 0; i < count; i++) {
      if (held[i]) continue;
      speed[3 * i + 1] -= gravity * dt;
      for (let k = 3 * i; k < 3 * i + 3; k++) {
        speed[k] *= damping;
        before[k] = X[k];
        X[k] += speed[k] * dt;
      }
    }
    const { a, b, start, end, firm } = threads;
    for (let pass = 0; pass < passes; pass++)
      for (let c = 0; c < a.length; c++) hold(a[c], b[c], start[c] + (end[c] - start[c]) * grown, firm[c], false);
    if (step % 6 === 0) pairs = findLayers();
    for (let p = 0; p < pairs.length; p += 2) hold(pairs[p], pairs[p + 1], thick, 0.5, true);
    for (let i = 0; i < count; i++) {
      if (held[i]) continue;
      const k = 3 * i;
      const near = distance(X[k], X[k + 1], X[k + 2]);
      const inside = gap[i] - near[0];
      const pull = bound(i, X[k + 1]) && inside < -0.004;
      if (inside > 0 || pull) {
        const m = inside > 0 ? inside : (inside + 0.004) * 0.35;
        // push out along the body and let the cloth rub against it
        for (let c = 0; c < 3; c++) {
          X[k + c] += near[c + 1] * m;
          X[k + c] -= (X[k + c] - before[k + c]) * (c === 1 ? 0.21 : 0.35) * (1 - Math.abs(near[c + 1]));
        }
      }
      if (X[k + 1] < floor) {
        X[k + 1] = floor;
        X[k] -= (X[k] - before[k]) * 0.6;
        X[k + 2] -= (X[k + 2] - before[k + 2]) * 0.6;
      }
      for (let c = k; c < k + 3; c++) speed[c] = Math.max(-3, Math.min(3, (X[c] - before[c]) / dt));
    }
  }
}
