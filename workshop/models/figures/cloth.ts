// Lets cloth fall over a body: points joined by threads, settled by position-based dynamics.
import type { Room } from "./near.ts";

export interface Cloth {
  /** positions, changed in place */
  pos: Float32Array;
  /** where the points lie in the cut: tells neighbours along the cloth from layers that must not pass each other */
  flat: Float32Array;
  /** threads: two points, their length at the start and at the end, and how strictly it is kept */
  threads: { a: Uint32Array; b: Uint32Array; start: Float32Array; end: Float32Array; firm: Float32Array };
  /** points that are held where they are */
  held: Uint8Array;
  /** points that stay close to the body, as under a girdle */
  bound?: Uint8Array;
  /** distance between neighbouring points */
  mesh: number;
}

export interface Fall {
  steps: number;
  passes: number;
  /** gentler than the earth's, or the cloth stretches */
  gravity: number;
  floor: number;
  /** gap kept from the body */
  gap: number;
  /** how much of its growth from start to end the cloth has behind it when it begins to fall, and when it rests */
  grown: [from: number, to: number];
}

/** Pairs of points that are near in space but not along the cloth. */
function layers({ pos, flat, mesh }: Cloth) {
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
                (flat[3 * j] - flat[3 * i]) ** 2 +
                (flat[3 * j + 1] - flat[3 * i + 1]) ** 2 +
                (flat[3 * j + 2] - flat[3 * i + 2]) ** 2;
              if (r >= apart) found.push(i, j);
            }
      const cell = hash(ci, cj, ck);
      next[i] = first[cell];
      first[cell] = i;
    }
    return Int32Array.from(found);
  };
}

export function fall(cloth: Cloth, body: Room, { steps, passes, gravity, floor, gap, grown }: Fall): void {
  const { pos: X, threads, held, bound, mesh } = cloth;
  const count = X.length / 3;
  const speed = new Float32Array(X.length);
  const before = new Float32Array(X.length);
  const findLayers = layers(cloth);
  const thick = mesh * 0.62;
  const dt = 1 / 240;
  let pairs: Int32Array = new Int32Array(0);
  const { values, step: cell, low } = body;
  const [nx, ny, nz] = body.size;
  const slice = nx * ny;

  /** Moves two points so that they are `want` apart. */
  const hold = (a: number, b: number, want: number, firm: number, onlyApart: boolean): void => {
    const w = (held[a] ? 0 : 1) + (held[b] ? 0 : 1);
    if (!w) return;
    const i = 3 * a;
    const j = 3 * b;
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

  /** Pushes a point out along the body, and lets the cloth rub against it. */
  const meet = (i: number): void => {
    const k = 3 * i;
    const fx = (X[k] - low[0]) / cell;
    const fy = (X[k + 1] - low[1]) / cell;
    const fz = (X[k + 2] - low[2]) / cell;
    if (!(fx >= 0 && fy >= 0 && fz >= 0 && fx < nx - 1 && fy < ny - 1 && fz < nz - 1)) return;
    const [ix, iy, iz] = [fx | 0, fy | 0, fz | 0];
    const [u, v, w] = [fx - ix, fy - iy, fz - iz];
    const o = ix + iy * nx + iz * slice;
    const [a, b, c, d] = [values[o], values[o + 1], values[o + nx], values[o + nx + 1]];
    const p = o + slice;
    const [e, f, g, h] = [values[p], values[p + 1], values[p + nx], values[p + nx + 1]];
    const y0 = (a + (b - a) * u) * (1 - v) + (c + (d - c) * u) * v;
    const y1 = (e + (f - e) * u) * (1 - v) + (g + (h - g) * u) * v;
    const inside = gap - y0 - (y1 - y0) * w;
    if (inside < (bound?.[i] ? -0.03 : 0)) return;
    const gx = ((b - a) * (1 - v) + (d - c) * v) * (1 - w) + ((f - e) * (1 - v) + (h - g) * v) * w;
    const gy = (c + (d - c) * u - a - (b - a) * u) * (1 - w) + (g + (h - g) * u - e - (f - e) * u) * w;
    const gz = y1 - y0;
    const l = Math.sqrt(gx * gx + gy * gy + gz * gz) || 1;
    // what lies deep is brought out little by little
    const m = inside > 0 ? Math.min(inside, 0.025) : Math.min(0, inside + 0.004) * 0.35;
    for (let n = 0; n < 3; n++) {
      const way = (n === 0 ? gx : n === 1 ? gy : gz) / l;
      X[k + n] += way * m;
      X[k + n] -= (X[k + n] - before[k + n]) * (n === 1 ? 0.21 : 0.35) * (1 - Math.abs(way));
    }
  };

  const { a, b, start, end, firm } = threads;
  for (let step = 0; step < steps; step++) {
    // the cloth grows during the first half, then comes to rest
    const t = Math.min(1, step / steps / 0.55);
    const size = grown[0] + (grown[1] - grown[0]) * t * t * (3 - 2 * t);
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
    for (let pass = 0; pass < passes; pass++)
      for (let c = 0; c < a.length; c++) hold(a[c], b[c], start[c] + (end[c] - start[c]) * size, firm[c], false);
    if (step % 6 === 0) pairs = findLayers();
    for (let p = 0; p < pairs.length; p += 2) hold(pairs[p], pairs[p + 1], thick, 0.5, true);
    for (let i = 0; i < count; i++) {
      if (held[i]) continue;
      const k = 3 * i;
      meet(i);
      if (X[k + 1] < floor) {
        X[k + 1] = floor;
        X[k] -= (X[k] - before[k]) * 0.6;
        X[k + 2] -= (X[k + 2] - before[k + 2]) * 0.6;
      }
      for (let c = k; c < k + 3; c++) speed[c] = Math.max(-3, Math.min(3, (X[c] - before[c]) / dt));
    }
  }
}
