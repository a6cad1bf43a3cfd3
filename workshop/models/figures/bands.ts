// Leather and metal on a body: plates that follow it, straps laid over it, rings cut round it.
import { cross, dot, type Field, length, minus, mix, type P3, plus, unit } from "./field.ts";
import type { Surface } from "./figure.ts";
import { meshNormals } from "./nets.ts";
import { at } from "./weave.ts";

/** Keeps the part of a surface where `keep` is positive, cut along the exact line. */
export function cutOut({ pos, idx }: Surface, keep: (i: number) => number): Surface {
  const value = Float32Array.from({ length: pos.length / 3 }, (_, i) => keep(i));
  const points: number[] = [];
  const known = new Map<number, number>();
  const point = (key: number, make: () => P3): number => {
    if (!known.has(key)) {
      known.set(key, points.length / 3);
      points.push(...make());
    }
    return known.get(key)!;
  };
  const own = (i: number): number => point(i, () => at(pos, i));
  const edge = (a: number, b: number): number => {
    const t = value[a] / (value[a] - value[b]);
    return point((Math.min(a, b) + 1) * 1e7 + Math.max(a, b), () => plus(at(pos, a), minus(at(pos, b), at(pos, a)), t));
  };
  const out: number[] = [];
  for (let i = 0; i < idx.length; i += 3) {
    const t = [idx[i], idx[i + 1], idx[i + 2]];
    const inside = t.filter((v) => value[v] > 0).length;
    if (inside === 3) out.push(...t.map(own));
    if (inside === 0 || inside === 3) continue;
    const odd = t.findIndex((v) => value[v] > 0 === (inside === 1));
    const [p, q, r] = [t[odd], t[(odd + 1) % 3], t[(odd + 2) % 3]];
    const [u, v] = [edge(p, q), edge(p, r)];
    if (inside === 1) out.push(own(p), u, v);
    else out.push(u, own(q), own(r), u, own(r), v);
  }
  return { pos: new Float32Array(points), nor: meshNormals(points, out), idx: new Uint32Array(out) };
}

/** A surface lifted off the body, with walls along its edges: from `low` to `high` metres above where it lay. */
export function plated({ pos, nor, idx }: Surface, low: number, high: number): Surface {
  const count = pos.length / 3;
  const uses = new Map<number, [number, number]>();
  for (let i = 0; i < idx.length; i++) {
    const [a, b] = [idx[i], idx[i % 3 === 2 ? i - 2 : i + 1]];
    const key = Math.min(a, b) * 1e7 + Math.max(a, b);
    if (uses.has(key)) uses.delete(key);
    else uses.set(key, [a, b]);
  }
  const lifted = (by: number): number[] => Array.from(pos, (v, i) => v + nor[i] * by);
  const points = [...lifted(high)];
  const out = [...idx];
  const wall = new Map<number, number>();
  // the wall has points of its own, so that the edge stays sharp
  const [upper, lower] = [lifted(high), lifted(low)];
  const foot = (i: number): number => {
    if (!wall.has(i)) {
      wall.set(i, points.length / 3);
      points.push(...at(upper, i), ...at(lower, i));
    }
    return wall.get(i)!;
  };
  for (const [a, b] of uses.values()) {
    const [p, q] = [foot(a), foot(b)];
    out.push(q, p, p + 1, q, p + 1, q + 1);
  }
  if (count === 0) return { pos, nor, idx };
  return { pos: new Float32Array(points), nor: meshNormals(points, out), idx: new Uint32Array(out) };
}

/** A flat strap with rounded edges along a line; `out` points away from the body. */
export function strap(line: P3[], out: P3[], wide: number, thick: number, closed = false): Surface {
  const sides = 12;
  const last = line.length - 1;
  const [pos, idx]: number[][] = [[], []];
  line.forEach((p, i) => {
    const [a, b] = closed
      ? [line[(i + last) % (last + 1)], line[(i + 1) % (last + 1)]]
      : [line[Math.max(0, i - 1)], line[Math.min(last, i + 1)]];
    const across = unit(cross(minus(b, a), out[i]));
    const up = unit(cross(across, minus(b, a)));
    // its end is rounded off
    const end = closed ? 1 : Math.min(1, Math.sqrt((last - i) / 1.5 + 0.02));
    for (let s = 0; s < sides; s++) {
      const angle = (s / sides) * 2 * Math.PI;
      const [c, d] = [Math.cos(angle), Math.sin(angle)];
      const x = Math.sign(c) * Math.abs(c) ** 0.45 * (wide / 2) * end;
      const y = Math.sign(d) * Math.abs(d) ** 0.7 * (thick / 2) * Math.max(0.4, end);
      pos.push(...plus(plus(p, across, x), up, y + thick / 2));
    }
  });
  const rows = closed ? line.length : last;
  for (let i = 0; i < rows; i++)
    for (let s = 0; s < sides; s++) {
      const [o, n] = [i * sides, ((i + 1) % line.length) * sides];
      const t = (s + 1) % sides;
      idx.push(o + s, n + t, o + t, o + s, n + s, n + t);
    }
  return { pos: new Float32Array(pos), nor: meshNormals(pos, idx), idx: new Uint32Array(idx) };
}

/** Lays a strap on a body: it runs the way it is sent, and follows what lies under it. */
export function hung(
  body: Field,
  from: P3,
  way: P3,
  { long, wide, thick = 0.004, gap = 0.004 }: { long: number; wide: number; thick?: number; gap?: number },
): Surface {
  const [line, out]: [P3[], P3[]] = [[], []];
  const [steps, e] = [14, 0.008];
  let p = from;
  for (let i = 0; i <= steps; i++) {
    const up = unit([
      body(p[0] + e, p[1], p[2]) - body(p[0] - e, p[1], p[2]),
      body(p[0], p[1] + e, p[2]) - body(p[0], p[1] - e, p[2]),
      body(p[0], p[1], p[2] + e) - body(p[0], p[1], p[2] - e),
    ]);
    p = plus(p, up, Math.max(0, gap - body(...p)));
    line.push(p);
    out.push(i ? unit(plus(out[i - 1], up, 0.5)) : up);
    p = plus(p, unit(plus(way, up, -Math.max(0, dot(way, up)))), long / steps);
  }
  return strap(line, out, wide, thick);
}

/** The ring where a plane cuts a surface, nearest to a point; with its normals. Nothing if the plane misses it. */
export function ring({ pos, nor, idx }: Surface, through: P3, normal: P3, reach: number): { line: P3[]; out: P3[] } {
  const side = (i: number): number => dot(minus(at(pos, i), through), normal);
  const crossing = new Map<number, { p: P3; n: P3; next: number[] }>();
  for (let i = 0; i < idx.length; i += 3) {
    const t = [idx[i], idx[i + 1], idx[i + 2]];
    if (length(minus(at(pos, t[0]), through)) > reach) continue;
    const keys: number[] = [];
    for (let k = 0; k < 3; k++) {
      const [a, b] = [Math.min(t[k], t[(k + 1) % 3]), Math.max(t[k], t[(k + 1) % 3])];
      const [da, db] = [side(a), side(b)];
      if (da > 0 === db > 0) continue;
      const key = a * 1e7 + b;
      const s = da / (da - db);
      const lie = (list: Float32Array): P3 =>
        [0, 1, 2].map((c) => mix(list[3 * a + c], list[3 * b + c], s)) as unknown as P3;
      if (!crossing.has(key)) crossing.set(key, { p: lie(pos), n: unit(lie(nor)), next: [] });
      keys.push(key);
    }
    if (keys.length === 2) {
      crossing.get(keys[0])!.next.push(keys[1]);
      crossing.get(keys[1])!.next.push(keys[0]);
    }
  }
  const seen = new Set<number>();
  let best: { line: P3[]; out: P3[] } = { line: [], out: [] };
  let least = Number.POSITIVE_INFINITY;
  for (const first of crossing.keys()) {
    const loop: { p: P3; n: P3 }[] = [];
    for (let key: number | undefined = first; key !== undefined && !seen.has(key); ) {
      seen.add(key);
      const here: { p: P3; n: P3; next: number[] } = crossing.get(key)!;
      loop.push(here);
      key = here.next.find((k) => !seen.has(k));
    }
    if (loop.length < 12) continue;
    const middle = loop.reduce<P3>((sum, { p }) => plus(sum, p, 1 / loop.length), [0, 0, 0]);
    const far = length(minus(middle, through));
    if (far < least) [least, best] = [far, { line: loop.map(({ p }) => p), out: loop.map(({ n }) => n) }];
  }
  return best;
}
