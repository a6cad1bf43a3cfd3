// What an eye, or a lamp, sees of a scene: for each pixel how near the surface lies, which way it faces and whose it is.

import { cross, dot, minus, type P3, unit } from "../figures/field.ts";
import type { Surface } from "../figures/figure.ts";

export interface Part {
  mesh: Surface;
  /** parts of one group have only fine lines between them */
  group: number;
  /** a name in the palettes of print.ts */
  colour: string;
  /** the way round which the lines run, for example along a limb */
  grain?: P3;
  /** the lines run along the folds instead of across them */
  along?: boolean;
  /** how dark the thing is by itself; 1 is solid black */
  dark?: number;
  /** the lines run downhill */
  falls?: boolean;
  /** ink by place: 1 is solid black */
  paint?: (p: P3) => number;
  /** where only few lines belong, 0 to 1: faces */
  calm?: (p: P3) => number;
  /** thinner outlines, as a share: hair */
  fine?: number;
  /** far things are drawn lighter and finer */
  far?: number;
  /** what it becomes at a place: 0 itself, 1 the next part, …; those that follow have no mesh of their own */
  becomes?: (p: P3) => number;
  /** patches of grass or stone: how much the dark changes from place to place */
  rough?: number;
  /** the lines keep to their grain, whatever the form does */
  plain?: boolean;
}

export interface Camera {
  at: P3;
  to: P3;
  /** what is this many metres wide at the distance of `to` fills the picture's width */
  wide: number;
  /** a lamp's rays run in parallel */
  parallel?: boolean;
}

export interface View {
  width: number;
  height: number;
  /** greater is nearer, 0 is nothing; linear across a flat face */
  near: Float32Array;
  part: Uint16Array;
  normal: Float32Array;
  right: P3;
  up: P3;
  place: (x: number, y: number, near: number) => P3;
  project: (p: P3) => [x: number, y: number, near: number];
}

export function view(
  parts: Part[],
  { at, to, wide, parallel = false }: Camera,
  width: number,
  height: number,
  bare = false,
): View {
  const ahead = unit(minus(to, at));
  const right = unit(cross(ahead, Math.abs(ahead[1]) > 0.98 ? [0, 0, -1] : [0, 1, 0]));
  const up = cross(right, ahead);
  const far = Math.hypot(...minus(to, at));
  const focus = parallel ? width / wide : (width / wide) * far;
  const [cx, cy] = [width / 2, height / 2];
  const near = new Float32Array(width * height);
  const part = new Uint16Array(bare ? 0 : width * height);
  const normal = new Float32Array(bare ? 0 : width * height * 3);
  const project = (p: P3): [number, number, number] => {
    const v = minus(p, at);
    const z = dot(v, ahead);
    const n = parallel ? Math.max(1e-6, 100 - z) : z > 0.05 ? 1 / z : 0;
    const k = parallel ? focus : focus * n;
    return [cx + k * dot(v, right), cy - k * dot(v, up), n];
  };
  const place = (x: number, y: number, n: number): P3 => {
    const z = parallel ? 100 - n : 1 / n;
    const k = parallel ? 1 / focus : z / focus;
    const [a, b] = [(x - cx) * k, (cy - y) * k];
    return [0, 1, 2].map((i) => at[i] + ahead[i] * z + right[i] * a + up[i] * b) as unknown as P3;
  };
  // plain numbers instead of points: this runs for every triangle under fifteen lamps
  const [ex, ey, ez] = at;
  const [fx, fy, fz] = ahead;
  const [rx, ry, rz] = right;
  const [ux, uy, uz] = up;
  parts.forEach(({ mesh: { pos, nor, idx } }, id) => {
    const seen = new Float64Array(pos.length);
    for (let i = 0; i < pos.length; i += 3) {
      const x = pos[i] - ex;
      const y = pos[i + 1] - ey;
      const z = pos[i + 2] - ez;
      const deep = x * fx + y * fy + z * fz;
      const n = parallel ? Math.max(1e-6, 100 - deep) : deep > 0.05 ? 1 / deep : 0;
      const k = parallel ? focus : focus * n;
      seen[i] = cx + k * (x * rx + y * ry + z * rz);
      seen[i + 1] = cy - k * (x * ux + y * uy + z * uz);
      seen[i + 2] = n;
    }
    for (let t = 0; t < idx.length; t += 3) {
      const a = 3 * idx[t];
      const b = 3 * idx[t + 1];
      const c = 3 * idx[t + 2];
      const ax = seen[a];
      const ay = seen[a + 1];
      const bx = seen[b] - ax;
      const by = seen[b + 1] - ay;
      const dx = seen[c] - ax;
      const dy = seen[c + 1] - ay;
      const an = seen[a + 2];
      const bn = seen[b + 2];
      const cn = seen[c + 2];
      const area = bx * dy - by * dx;
      if (!an || !bn || !cn || !area) continue;
      const x0 = Math.max(0, Math.ceil(ax + Math.min(0, bx, dx)));
      const x1 = Math.min(width - 1, Math.floor(ax + Math.max(0, bx, dx)));
      const y0 = Math.max(0, Math.ceil(ay + Math.min(0, by, dy)));
      const y1 = Math.min(height - 1, Math.floor(ay + Math.max(0, by, dy)));
      for (let y = y0; y <= y1; y++)
        for (let x = x0; x <= x1; x++) {
          const v = ((x - ax) * dy - (y - ay) * dx) / area;
          const w = (bx * (y - ay) - by * (x - ax)) / area;
          const u = 1 - v - w;
          if (u < -1e-6 || v < -1e-6 || w < -1e-6) continue;
          const n = u * an + v * bn + w * cn;
          const o = y * width + x;
          if (n <= near[o]) continue;
          near[o] = n;
          if (bare) continue;
          part[o] = id + 1;
          for (let k = 0; k < 3; k++) normal[3 * o + k] = u * nor[a + k] + v * nor[b + k] + w * nor[c + k];
        }
    }
  });
  for (let o = 0; o < part.length; o++) {
    const becomes = part[o] && parts[part[o] - 1].becomes;
    if (becomes) part[o] += becomes(place(o % width, Math.floor(o / width), near[o]));
  }
  // cloth is seen from both sides: normals are turned to the eye
  for (let o = 0; o < part.length; o++) {
    if (!part[o]) continue;
    const n = normal.subarray(3 * o, 3 * o + 3);
    const ray = parallel ? ahead : minus(place(o % width, Math.floor(o / width), near[o]), at);
    const size = (Math.hypot(n[0], n[1], n[2]) || 1) * (n[0] * ray[0] + n[1] * ray[1] + n[2] * ray[2] > 0 ? -1 : 1);
    for (let k = 0; k < 3; k++) n[k] /= size;
  }
  return { width, height, near, part, normal, right, up, place, project };
}

const SOFT = [
  [0, 0],
  [5, 1],
  [-4, 3],
  [1, -5],
  [-2, -3],
  [3, 4],
  [-6, -1],
  [4, -4],
];

/** How much light falls on each pixel, 0 to 1: a sun that throws shadows, and a sky that reaches less far into folds. */
export function lit(parts: Part[], seen: View, sun: P3, stage: { at: P3; size: number }): Float32Array {
  const lamps = Array.from({ length: 15 }, (_, i): { way: P3; share: number } => {
    if (!i) return { way: unit(sun), share: 0.62 };
    const [h, a] = [0.12 + (0.86 * i) / 15, i * 2.39996];
    const r = Math.sqrt(1 - h * h);
    return { way: [r * Math.cos(a), h, r * Math.sin(a) * 0.8 + 0.35], share: 0.62 / 14 };
  });
  const light = new Float32Array(seen.near.length);
  const { width } = seen;
  const places = new Float32Array(light.length * 3);
  for (let o = 0; o < light.length; o++)
    if (seen.part[o]) places.set(seen.place(o % width, Math.floor(o / width), seen.near[o]), 3 * o);
  lamps.forEach(({ way, share }, i) => {
    const size = i ? 420 : 1600;
    const from = [0, 1, 2].map((k) => stage.at[k] + way[k] * 20) as unknown as P3;
    const map = view(parts, { at: from, to: stage.at, wide: stage.size, parallel: true }, size, size, true);
    const [bias, pixel] = [i ? 0.035 : 0.012, stage.size / size];
    for (let o = 0; o < light.length; o++) {
      if (!seen.part[o]) continue;
      const [nx, ny, nz] = [seen.normal[3 * o], seen.normal[3 * o + 1], seen.normal[3 * o + 2]];
      const face = nx * way[0] + ny * way[1] + nz * way[2];
      if (i ? face < -0.2 : face <= 0) continue;
      const push = 1.5 * pixel;
      const [x, y, n] = map.project([
        places[3 * o] + nx * push,
        places[3 * o + 1] + ny * push,
        places[3 * o + 2] + nz * push,
      ]);
      // the sun's shadows have soft edges
      let open = 0;
      for (const [dx, dy] of i ? [[0, 0]] : SOFT) {
        const [u, v] = [Math.round(x + dx), Math.round(y + dy)];
        if (u < 0 || v < 0 || u >= size || v >= size || map.near[v * size + u] < n + bias) open++;
      }
      light[o] += share * (i ? open * Math.min(1, 0.45 + face) : (open / SOFT.length) * face);
    }
  });
  return light;
}
