// The goldsmith's lily, chased in the round.
import { CatmullRomCurve3, Vector3 } from "three";
import { addVertex, bend, emptyMesh, type Mesh, merge, type Point } from "./mesh.ts";
import { spline } from "./spline.ts";
import { bead, lathe } from "./turned.ts";
import { drawn } from "./wrapped.ts";

/** A smooth piece of surface; both ways run from 0 to 1, the second to the left of the first as seen from outside. */
function patch(at: (first: number, second: number) => Vector3, columns: number, rows: number): Mesh {
  const mesh = emptyMesh();
  const e = 1e-3;
  const within = (t: number): number => Math.min(1 - e, Math.max(e, t));
  for (let i = 0; i <= rows; i++)
    for (let k = 0; k <= columns; k++) {
      const [u, v] = [within(k / columns), within(i / rows)];
      const across = at(u + e, v).sub(at(u - e, v));
      const along = at(u, v + e).sub(at(u, v - e));
      const p = at(k / columns, i / rows);
      const n = across.cross(along).normalize();
      const a = addVertex(mesh, [p.x, p.y, p.z], [n.x, n.y, n.z]);
      if (i && k) mesh.idx.push(a - columns - 2, a - columns - 1, a, a - columns - 2, a, a - 1);
    }
  return mesh;
}

/** A chased leaf that follows a line, its front hollowed up to a ridge; `halves` are half its widths from foot to tip. */
function leaf(points: Point[], halves: number[], rows: number): Mesh {
  const line = new CatmullRomCurve3(
    points.map((p) => new Vector3(...p)),
    false,
    "centripetal",
  );
  const half = (t: number): number => {
    const i = Math.min(halves.length - 2, Math.floor(t * (halves.length - 1)));
    const near = [i - 1, i, i + 1, i + 2].map((k) => halves[Math.min(halves.length - 1, Math.max(0, k))]);
    return Math.max(1e-4, spline(near[0], near[1], near[2], near[3], t * (halves.length - 1) - i));
  };
  const front = (s: number): number => 0.72 * (1 - s) * (1 + 0.25 * s);
  const back = (s: number): number => -0.4 * (1 - s * s);
  const sides: [place: (u: number) => number, depth: (s: number) => number][] = [
    [(u) => u, front],
    [(u) => u - 1, front],
    [(u) => 1 - 2 * u, back],
  ];
  return merge(
    sides.map(([place, depth]) =>
      patch(
        (u, t) => {
          const way = line.getTangentAt(t);
          const across = new Vector3(way.y, -way.x, 0).normalize();
          const out = across.clone().cross(way);
          const [s, w] = [place(u), half(t)];
          return line
            .getPointAt(t)
            .addScaledVector(across, s * w)
            .addScaledVector(out, depth(Math.abs(s)) * w);
        },
        4,
        rows,
      ),
    ),
  );
}

/** A lily standing on y = 0: the heart, two leaves that curl outwards and forwards, two tails, the ring that holds them. */
export function lily(width: number, height: number): Mesh {
  const [w, h] = [width / 2, height];
  const scaled = (points: Point[]): Point[] => points.map(([x, y, z]) => [x * w, y * h, z * w]);
  const curl = scaled([
    [0.06, 0.2, -0.04],
    [0.16, 0.36, 0],
    [0.4, 0.54, 0.1],
    [0.72, 0.59, 0.24],
    [0.96, 0.5, 0.36],
    [0.96, 0.42, 0.4],
    [0.85, 0.365, 0.4],
    [0.72, 0.39, 0.38],
  ]);
  const tail = scaled([
    [0.06, 0.27, 0],
    [0.2, 0.17, 0.06],
    [0.46, 0.1, 0.16],
  ]);
  const half = merge(
    leaf(
      curl,
      [0.06, 0.11, 0.18, 0.21, 0.18, 0.14, 0.1, 0.05].map((v) => v * w),
      24,
    ),
    bead(0.12 * w, curl[7], 1, 12),
    leaf(
      tail,
      [0.08, 0.13, 0.09, 0].map((v) => v * w),
      8,
    ),
  );
  const heart = scaled([
    [0, 0, 0],
    [0, 0.3, 0],
    [0, 0.7, 0.06],
    [0, 1, 0.2],
  ]);
  const hoop = lathe(
    drawn(
      [
        [0.26 * w, 0.21 * h],
        [0.36 * w, 0.225 * h],
        [0.36 * w, 0.265 * h],
        [0.26 * w, 0.28 * h],
      ],
      3,
    ),
    { sides: 24 },
  );
  return merge(
    leaf(
      heart,
      [0.2, 0.17, 0.17, 0.28, 0.36, 0.35, 0.25, 0.12, 0].map((v) => v * w),
      24,
    ),
    half,
    bend(half, (x, y, z) => [-x, y, z]),
    bend(hoop, (x, y, z) => [x, y, z * 0.7]),
  );
}
