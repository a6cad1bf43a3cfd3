// Wings of single feathers, in rows from the long quills to the small coverts, the same on both faces.
import { addVertex, bend, emptyMesh, type Mesh, merge } from "../kit/mesh.ts";
import { spline } from "../kit/spline.ts";
import { type Flat, feather, ROWS } from "./feathers.ts";
import { mix } from "./field.ts";
import { meshNormals } from "./nets.ts";

export interface Wings {
  /** 1 stands high above the head, 0 hangs at rest */
  raised: number;
  /** 1 is wide open */
  spread: number;
  /** overall size */
  size: number;
}

/** The leading edge from the shoulder blade over the wrist to the hand: outwards and up. */
const HIGH: Flat[] = [
  [0.055, 1.36],
  [0.115, 1.52],
  [0.215, 1.7],
  [0.325, 1.825],
  [0.415, 1.845],
  [0.485, 1.775],
  [0.52, 1.665],
];
const LOW: Flat[] = [
  [0.055, 1.34],
  [0.13, 1.45],
  [0.235, 1.56],
  [0.34, 1.62],
  [0.42, 1.6],
  [0.47, 1.51],
  [0.49, 1.4],
];

function edgeAt(points: Flat[], t: number): Flat {
  const s = Math.min(points.length - 1.000001, Math.max(0, t * (points.length - 1)));
  const [i, u] = [Math.floor(s), s % 1];
  const g = (n: number): Flat => points[Math.max(0, Math.min(points.length - 1, n))];
  const [a, b, c, d] = [g(i - 1), g(i), g(i + 1), g(i + 2)];
  return [0, 1].map((k) => spline(a[k], b[k], c[k], d[k], u)) as Flat;
}

/** Real normals from the triangles, for a sheet that has been laid out flat or bent. */
const shadedSheet = (mesh: Mesh): Mesh => ({ ...mesh, nor: [...meshNormals(mesh.pos, mesh.idx)] });

function wing(side: number, { raised, spread, size }: Wings, seed: number): Mesh {
  let state = seed * 9301 + 7;
  const chance = (): number => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647 - 0.5;
  };
  const lead = HIGH.map((p, i): Flat => [mix(LOW[i][0], p[0], raised), mix(LOW[i][1], p[1], raised)]);
  const feathers = merge(
    ROWS.map((row, r) => {
      const next = ROWS[r === 0 ? 2 : r + 1];
      return merge(
        Array.from({ length: row.count }, (_, i) => {
          const k = i / (row.count - 1);
          const t = mix(row.on[0], row.on[1], k);
          const angle = mix(-1.6, mix(-1.45, -1.16, spread), t ** 1.4);
          const way: Flat = [Math.cos(angle), Math.sin(angle)];
          const long = mix(row.long[0], row.long[1], k ** 0.88) * (1 + chance() * 0.05);
          const p = edgeAt(lead, t);
          const covered = next ? Math.max(0, (mix(next.long[0], next.long[1], k) - 0.08 - row.back) / long) * 0.72 : 0;
          return feather(
            [p[0] + way[0] * row.back, p[1] + way[1] * row.back],
            way,
            long,
            mix(row.wide[0], row.wide[1], k),
            row.lift + k * 0.01 + chance() * 0.0015,
            row,
            -0.055 * (1 - k * 0.4) * (r < 4 ? 1 : 0) + chance() * 0.015,
            covered,
          );
        }),
      );
    }),
  );
  // the plane of the wing is a shallow bowl: the tips come forward
  const placed = (flat: Mesh, front: boolean): Mesh =>
    bend(flat, (out, up, lift) => {
      const bowl =
        -0.135 -
        0.1 * Math.sin(Math.min(1, out / 0.5) * 1.5) +
        0.35 * Math.max(0, out - 0.15) ** 2 -
        0.03 * Math.max(0, up - 1.36) -
        0.03 * Math.max(0, 1.2 - up);
      const x = 0.055 + (out - 0.055) * mix(0.72, 1, spread) * size;
      return [
        side * x,
        1.36 + (up - 1.36) * size,
        bowl + (front ? lift : -0.005 - 0.55 * lift) - (1 - spread) * 0.25 * out,
      ];
    });
  const sheets = [true, false].map((front) => {
    const sheet = placed(feathers, front);
    const up = shadedSheet(sheet);
    // every sheet looks outwards
    const facing = up.nor.reduce((sum, v, i) => (i % 3 === 2 ? sum + v : sum), 0) > 0 === front;
    return facing
      ? up
      : shadedSheet({
          ...up,
          idx: up.idx.flatMap((_, i, all) => (i % 3 === 0 ? [all[i], all[i + 2], all[i + 1]] : [])),
        });
  });
  return merge(sheets, ridge(lead, placed));
}

/** The arm of the wing: a rounded ridge that tapers towards the hand. */
function ridge(lead: Flat[], placed: (flat: Mesh, front: boolean) => Mesh): Mesh {
  const mesh = emptyMesh();
  const [steps, sides] = [36, 10];
  for (let i = 0; i <= steps; i++) {
    const t = i / steps;
    const [p, a, b] = [edgeAt(lead, t), edgeAt(lead, t - 0.01), edgeAt(lead, t + 0.01)];
    const l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    const across: Flat = [-(b[1] - a[1]) / l, (b[0] - a[0]) / l];
    const r = mix(0.034, 0.02, t) * (i === 0 || i === steps ? 0.2 : 1);
    for (let s = 0; s < sides; s++) {
      const angle = (s / sides) * 2 * Math.PI;
      const [c, q] = [Math.cos(angle), Math.sin(angle)];
      addVertex(
        mesh,
        [p[0] + across[0] * c * r, p[1] + across[1] * c * r, 0.042 + q * r * 1.15],
        [across[0] * c, across[1] * c, q],
      );
    }
  }
  for (let i = 0; i < steps; i++)
    for (let s = 0; s < sides; s++) {
      const [a, b] = [i * sides + s, i * sides + ((s + 1) % sides)];
      mesh.idx.push(a, a + sides, b, b, a + sides, b + sides);
    }
  return placed(mesh, true);
}

export const wings = (shape: Wings): Mesh => merge(wing(1, shape, 1), wing(-1, shape, 3));
