// Simple meshes for everything that is no person: blocks, ground, and bodies grown from limbs.
import { BoxGeometry, Matrix4, Quaternion, Vector3 } from "three";
import { type Field, join, limb, type P3 } from "../figures/field.ts";
import type { Surface } from "../figures/figure.ts";
import { meshNormals, net } from "../figures/nets.ts";
import type { Mesh } from "../kit/mesh.ts";
import { fromThree } from "../kit/turned.ts";

/** "1 2 3, 4 5 6" as rows of numbers. */
export const rows = <T = P3>(text: string): T[] => text.split(",").map((row) => row.trim().split(" ").map(Number) as T);

export const NOTHING: Surface = { pos: new Float32Array(), nor: new Float32Array(), idx: new Uint32Array() };

export const solid = ({ pos, nor, idx }: Mesh): Surface => ({
  pos: new Float32Array(pos),
  nor: new Float32Array(nor),
  idx: new Uint32Array(idx),
});

export function joined(parts: Surface[]): Surface {
  const out: Mesh = { pos: [], nor: [], tone: [], idx: [] };
  for (const { pos, nor, idx } of parts) {
    const base = out.pos.length / 3;
    for (const v of pos) out.pos.push(v);
    for (const v of nor) out.nor.push(v);
    for (const i of idx) out.idx.push(i + base);
  }
  return solid(out);
}

/** Where something stands: turned to the viewer's right and leaning to the left, in degrees. */
export interface Stand {
  at: P3;
  turn?: number;
  lean?: number;
  /** turned about its own height before it leans: 90 and a lean of 90 lay somebody on his back */
  spin?: number;
  size?: number;
  /** left becomes right */
  mirror?: boolean;
}

export function stand({ at, turn = 0, lean = 0, spin = 0, size = 1, mirror = false }: Stand) {
  const radians = Math.PI / 180;
  const way = new Matrix4().makeScale(mirror ? -size : size, size, size).setPosition(...at);
  way.multiply(new Matrix4().makeRotationY(turn * radians)).multiply(new Matrix4().makeRotationZ(lean * radians));
  if (spin) way.multiply(new Matrix4().makeRotationY(spin * radians));
  const back = way.clone().invert();
  const v = new Vector3();
  const each = (list: Float32Array, move: () => Vector3): Float32Array => {
    const out = new Float32Array(list.length);
    for (let i = 0; i < list.length; i += 3) {
      v.fromArray(list, i);
      move().toArray(out, i);
    }
    return out;
  };
  return {
    to: (p: P3): P3 =>
      v
        .set(...p)
        .applyMatrix4(way)
        .toArray(),
    aim: (p: P3): P3 =>
      v
        .set(...p)
        .transformDirection(way)
        .toArray(),
    back: (p: P3): P3 =>
      v
        .set(...p)
        .applyMatrix4(back)
        .toArray(),
    set: ({ pos, nor, idx }: Surface): Surface => ({
      pos: each(pos, () => v.applyMatrix4(way)),
      nor: each(nor, () => v.transformDirection(way)),
      idx,
    }),
  };
}

export const placed = (mesh: Surface, at: P3, turn = 0): Surface => stand({ at, turn }).set(mesh);

/** Lays what was made upright round the origin along a shaft. */
export function along(mesh: Surface, at: P3, shaft: P3): Surface {
  const turn = new Quaternion().setFromUnitVectors(new Vector3(0, 1, 0), new Vector3(...shaft).normalize());
  const axis = (x: number, y: number, z: number): P3 => new Vector3(x, y, z).applyQuaternion(turn).toArray();
  return framed(mesh, at, [axis(1, 0, 0), axis(0, 1, 0), axis(0, 0, 1)]);
}

/** Carries what was made upright round the origin to a head: `axes` are its left, its up and the way it looks. */
export function framed({ pos, nor, idx }: Surface, at: P3, axes: readonly P3[], size = 1): Surface {
  const turn = (list: Float32Array, from: readonly number[], k: number): Float32Array =>
    list.map((_, i) => {
      const [o, c] = [i - (i % 3), i % 3];
      return from[c] + k * (list[o] * axes[0][c] + list[o + 1] * axes[1][c] + list[o + 2] * axes[2][c]);
    });
  return { pos: turn(pos, at, size), nor: turn(nor, [0, 0, 0], 1), idx };
}

export function block(a: P3, b: P3): Surface {
  const [w, h, d] = [0, 1, 2].map((k) => b[k] - a[k]);
  return solid(fromThree(new BoxGeometry(w, h, d).translate(a[0] + w / 2, a[1] + h / 2, a[2] + d / 2)));
}

/** Land: its height over a rectangle. */
export function land(height: (x: number, z: number) => number, [x0, z0, x1, z1]: number[], fine = 160): Surface {
  const pos = new Float32Array(3 * (fine + 1) ** 2);
  const idx: number[] = [];
  for (let j = 0; j <= fine; j++)
    for (let i = 0; i <= fine; i++) {
      const [x, z] = [x0 + ((x1 - x0) * i) / fine, z0 + ((z1 - z0) * j) / fine];
      const o = j * (fine + 1) + i;
      pos.set([x, height(x, z), z], 3 * o);
      if (i && j) idx.push(o - fine - 2, o - 1, o, o - fine - 2, o, o - fine - 1);
    }
  return { pos, nor: meshNormals(pos, idx), idx: new Uint32Array(idx) };
}

/** A row of joints, each with its thickness: x y z r. */
export interface Limb {
  points: [x: number, y: number, z: number, r: number][];
  /** how softly it grows out of the rest */
  blend: number;
  /** again on the other side of the body */
  both: boolean;
}

export const bone = (text: string, blend = 0.03, both = false): Limb => ({ points: rows(text), blend, both });
export const pair = (text: string, blend = 0.03): Limb => bone(text, blend, true);
export const knob = ([x, y, z]: P3, r: number, blend: number): Limb =>
  bone(`${x} ${y} ${z} ${r}, ${x} ${y - 0.001} ${z} ${r}`, blend);

/** A body grown from limbs: the same few lines of numbers make a hound, a cloud or a tree. */
export function grown(limbs: Limb[], step: number): Surface {
  const bones = limbs.flatMap(({ points, both, blend }) =>
    (both ? [1, -1] : [1]).flatMap((s) =>
      points.slice(1).map(([x, y, z, rb], i) => {
        const [u, v, w, ra] = points[i];
        return { a: [u, v, w * s] as P3, b: [x, y, z * s] as P3, ra, rb, blend };
      }),
    ),
  );
  const field: Field = (x, y, z) =>
    bones.reduce((d, { a, b, ra, rb, blend }) => join(d, limb(x, y, z, a, b, ra, rb), blend), 9);
  const reach = (s: number): P3 =>
    [0, 1, 2].map(
      (k) => s * (Math.max(...bones.flatMap(({ a, b, ra, rb }) => [s * a[k] + ra, s * b[k] + rb])) + 3 * step),
    ) as unknown as P3;
  const { pos, nor, idx } = net(field, reach(-1), reach(1), step);
  return { pos, nor, idx };
}

/** How far a place lies from the open edges of a cloth that are farther than `beyond` from `from`. */
export function hemOf({ pos, idx }: Surface, from: P3, beyond: number): (p: P3) => number {
  const uses = new Map<number, number>();
  for (let t = 0; t < idx.length; t++) {
    const [a, b] = [idx[t], idx[t % 3 === 2 ? t - 2 : t + 1]];
    const key = Math.min(a, b) * 1e7 + Math.max(a, b);
    uses.set(key, (uses.get(key) ?? 0) + 1);
  }
  const cell = 0.08;
  const key = (x: number, y: number, z: number): number =>
    (Math.floor(x / cell) + 64) * 65536 + (Math.floor(y / cell) + 64) * 256 + Math.floor(z / cell) + 64;
  const near = new Map<number, [P3, P3][]>();
  const at = (i: number): P3 => [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];
  for (const [edge, n] of uses) {
    const [a, b] = [at(edge % 1e7), at(Math.floor(edge / 1e7))];
    if (n > 1 || Math.hypot(a[0] - from[0], a[1] - from[1], a[2] - from[2]) < beyond) continue;
    for (const i of [-cell, 0, cell])
      for (const j of [-cell, 0, cell])
        for (const k of [-cell, 0, cell]) {
          const here = key(a[0] + i, a[1] + j, a[2] + k);
          near.set(here, [...(near.get(here) ?? []), [a, b]]);
        }
  }
  return ([x, y, z]) => (near.get(key(x, y, z)) ?? []).reduce((d, [a, b]) => Math.min(d, limb(x, y, z, a, b, 0)), 9);
}
