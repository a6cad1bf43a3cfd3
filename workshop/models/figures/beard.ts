// A beard in locks: two rows along the jaw that fall together below the chin, and a moustache parted in the middle.
import { mix, type P3 } from "./field.ts";

export interface Beard {
  /** how far it falls below the chin, metres */
  length: number;
  /** how far it stands out, metres */
  full: number;
}

/** Roots from the ear to the middle of the chin, in the head's frame. */
const ROWS: P3[][] = [
  [
    [0.068, -0.012, 0.012],
    [0.058, -0.058, 0.03],
    [0.036, -0.09, 0.058],
    [0.0, -0.105, 0.08],
  ],
  [
    [0.066, 0.006, 0.024],
    [0.056, -0.036, 0.05],
    [0.036, -0.072, 0.077],
    [0.0, -0.088, 0.088],
  ],
];

const along = (row: P3[], u: number): P3 => {
  const s = Math.min(2.9999, u * 3);
  const [a, b] = [row[Math.floor(s)], row[Math.floor(s) + 1]];
  return [0, 1, 2].map((k) => mix(a[k], b[k], s % 1)) as unknown as P3;
};

/** The middle lines of the locks on one side of the face. */
export function beardGuides(side: number, { length, full }: Beard): P3[][] {
  const fall = ([x, y, z]: P3, drop: number, out: number): P3[] =>
    Array.from({ length: 9 }, (_, i): P3 => {
      const t = i / 8;
      const bulge = out * Math.sin(Math.PI * Math.min(1, t * 0.8 + 0.1));
      return [side * (x * (1 - 0.5 * t) + bulge * 0.7 * Math.min(1, x * 30)), y - drop * t, z + bulge + 0.012 * t];
    });
  const jaw = ROWS.flatMap((row, r) =>
    Array.from({ length: 8 }, (_, i) => {
      const u = (i + 0.5 * r) / 7.6;
      const root = along(row, u);
      return fall(root, mix(0.045, 0.115 + length + root[1], u ** 1.4), full * mix(0.4, 1, u));
    }),
  );
  const moustache: P3[] = [
    [0.002, -0.0505, 0.1],
    [0.012, -0.053, 0.1],
    [0.024, -0.061, 0.094],
    [0.033, -0.075, 0.087],
    [0.036, -0.094, 0.084],
  ];
  return [...jaw, moustache.map(([x, y, z]): P3 => [side * x, y, z])];
}
