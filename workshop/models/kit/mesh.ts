// A triangle soup with exact normals and a tone per vertex (1 polished, 0 deep patina).

export type Point = readonly [number, number, number];

export interface Mesh {
  pos: number[];
  nor: number[];
  tone: number[];
  idx: number[];
}

/** A part of a model; when it has to get lighter, one with `keep` 3 keeps three times as much as one with 1. */
export interface Part {
  mesh: Mesh;
  keep: number;
  /** what phones get instead: fine work falls to pieces when it only loses triangles */
  light?: Mesh;
}

export const emptyMesh = (): Mesh => ({ pos: [], nor: [], tone: [], idx: [] });

export const vertexCount = (mesh: Mesh): number => mesh.pos.length / 3;

export function addVertex(mesh: Mesh, p: Point, n: Point, tone = 1): number {
  mesh.pos.push(p[0], p[1], p[2]);
  mesh.nor.push(n[0], n[1], n[2]);
  mesh.tone.push(tone);
  return mesh.pos.length / 3 - 1;
}

export function merge(...parts: (Mesh | Mesh[])[]): Mesh {
  const out = emptyMesh();
  for (const part of parts.flat()) {
    const base = vertexCount(out);
    for (const v of part.pos) out.pos.push(v);
    for (const v of part.nor) out.nor.push(v);
    for (const v of part.tone) out.tone.push(v);
    for (const i of part.idx) out.idx.push(i + base);
  }
  return out;
}

const normalize = (x: number, y: number, z: number): Point => {
  const length = Math.hypot(x, y, z) || 1;
  return [x / length, y / length, z / length];
};

/** Bends space: every point goes through `f`, normals follow by the map's own derivative. */
export function bend(mesh: Mesh, f: (x: number, y: number, z: number) => Point): Mesh {
  const out: Mesh = { pos: [], nor: [], tone: [...mesh.tone], idx: [...mesh.idx] };
  const e = 1e-4;
  let flips = 0;
  for (let i = 0; i < mesh.pos.length; i += 3) {
    const [x, y, z] = [mesh.pos[i], mesh.pos[i + 1], mesh.pos[i + 2]];
    const p = f(x, y, z);
    const difference = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
    const a = difference(f(x + e, y, z), f(x - e, y, z));
    const b = difference(f(x, y + e, z), f(x, y - e, z));
    const c = difference(f(x, y, z + e), f(x, y, z - e));
    const [nx, ny, nz] = [mesh.nor[i], mesh.nor[i + 1], mesh.nor[i + 2]];
    const cofactor = (k: number): number => {
      const [i1, i2] = [(k + 1) % 3, (k + 2) % 3];
      return (
        nx * (b[i1] * c[i2] - b[i2] * c[i1]) +
        ny * (c[i1] * a[i2] - c[i2] * a[i1]) +
        nz * (a[i1] * b[i2] - a[i2] * b[i1])
      );
    };
    const volume =
      a[0] * (b[1] * c[2] - b[2] * c[1]) + a[1] * (b[2] * c[0] - b[0] * c[2]) + a[2] * (b[0] * c[1] - b[1] * c[0]);
    const sign = volume < 0 ? -1 : 1;
    if (volume < 0) flips++;
    out.pos.push(...p);
    out.nor.push(...normalize(sign * cofactor(0), sign * cofactor(1), sign * cofactor(2)));
  }
  // a mirroring map turns every triangle inside out
  if (flips * 2 > vertexCount(mesh)) for (let i = 0; i < out.idx.length; i += 3) swap(out.idx, i + 1, i + 2);
  return out;
}

const swap = (list: number[], a: number, b: number): void => {
  [list[a], list[b]] = [list[b], list[a]];
};

export const move = (mesh: Mesh, dx: number, dy: number, dz = 0): Mesh => ({
  ...mesh,
  pos: mesh.pos.map((v, i) => v + [dx, dy, dz][i % 3]),
});

export const scale = (mesh: Mesh, s: number): Mesh => ({ ...mesh, pos: mesh.pos.map((v) => v * s) });

/** Turns about an axis by an angle in degrees. */
export function turn(mesh: Mesh, axis: "x" | "y" | "z", degrees: number): Mesh {
  const [c, s] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  const [i1, i2] = { x: [1, 2], y: [2, 0], z: [0, 1] }[axis];
  const rotate = (list: number[]): number[] => {
    const out = list.slice();
    for (let i = 0; i < list.length; i += 3) {
      out[i + i1] = list[i + i1] * c - list[i + i2] * s;
      out[i + i2] = list[i + i1] * s + list[i + i2] * c;
    }
    return out;
  };
  return { ...mesh, pos: rotate(mesh.pos), nor: rotate(mesh.nor) };
}

/** `count` copies round the vertical axis (or another). */
export const around = (count: number, mesh: Mesh, axis: "x" | "y" | "z" = "y", from = 0): Mesh =>
  merge(Array.from({ length: count }, (_, i) => turn(mesh, axis, from + (i * 360) / count)));

export const tinted = (mesh: Mesh, tone: number): Mesh => ({ ...mesh, tone: mesh.tone.map((t) => t * tone) });

/** Hand work: a slow, slight unevenness, so that no reflection runs dead straight. */
export function handmade(mesh: Mesh, amount: number, wave: number): Mesh {
  const k = (2 * Math.PI) / wave;
  const n = (x: number, y: number, z: number): number =>
    Math.sin(k * x + 1.3 * Math.sin(k * 0.63 * y + 0.7)) * Math.sin(k * 0.91 * y + 1.1 * Math.sin(k * 0.71 * z + 2.1)) +
    0.6 * Math.sin(k * 1.17 * z + 1.7 * Math.sin(k * 0.57 * x));
  return bend(mesh, (x, y, z) => [
    x + amount * n(x, y, z),
    y + amount * n(y + 5, z, x),
    z + amount * n(z + 9, x + 3, y),
  ]);
}
