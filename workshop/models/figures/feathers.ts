// Feathers lying flat in the plane of a wing, and the rows in which they grow.
import { addVertex, emptyMesh, type Mesh } from "../kit/mesh.ts";

/** Outwards and up. */
export type Flat = [number, number];

export interface Row {
  count: number;
  /** the part of the leading edge on which it grows: 0 at the shoulder, 1 at the hand */
  on: [from: number, to: number];
  /** length and width at both ends of the row */
  long: [number, number];
  wide: [number, number];
  /** how far the row starts behind the leading edge, and how high it lies */
  back: number;
  lift: number;
  parts: number;
  tip: number;
}

export const ROWS: Row[] = [
  { count: 10, on: [0.58, 1], long: [0.98, 1.02], wide: [0.115, 0.098], back: 0.04, lift: 0, parts: 12, tip: 0.3 },
  { count: 11, on: [0.05, 0.55], long: [0.6, 0.95], wide: [0.1, 0.115], back: 0.04, lift: 0.008, parts: 11, tip: 0.28 },
  { count: 18, on: [0.04, 1], long: [0.37, 0.62], wide: [0.09, 0.096], back: 0.03, lift: 0.024, parts: 10, tip: 0.32 },
  { count: 20, on: [0.03, 1], long: [0.245, 0.42], wide: [0.084, 0.084], back: 0.02, lift: 0.038, parts: 8, tip: 0.36 },
  { count: 22, on: [0.02, 1], long: [0.165, 0.28], wide: [0.074, 0.074], back: 0.01, lift: 0.05, parts: 7, tip: 0.4 },
  { count: 24, on: [0.01, 1], long: [0.105, 0.185], wide: [0.064, 0.064], back: 0, lift: 0.06, parts: 6, tip: 0.42 },
  { count: 26, on: [0, 1], long: [0.07, 0.115], wide: [0.054, 0.054], back: -0.01, lift: 0.068, parts: 5, tip: 0.45 },
];

/** One feather lying in the wing plane: a cambered vane with a raised quill. `hidden` is covered by the next row. */
export function feather(
  at: Flat,
  way: Flat,
  long: number,
  wide: number,
  lift: number,
  row: Row,
  curve: number,
  hidden: number,
): Mesh {
  const mesh = emptyMesh();
  const across: Flat = [-way[1], way[0]];
  // the tip is rounded over a little more than the feather's width
  const end = Math.min(0.6, (1.3 * wide) / long);
  const columns = [-1, -0.5, -0.06, 0.06, 0.5, 1];
  for (let i = 0; i <= row.parts; i++) {
    const t = hidden + (1 - hidden) * (1 - (1 - i / row.parts) ** 1.9);
    const round = t > 1 - end ? Math.sqrt(Math.max(0, 1 - ((t - 1 + end) / end) ** 2)) : 1;
    const shape = Math.max(
      0.01,
      round * Math.sin(Math.PI * Math.min(0.5, 0.14 + t * 0.6)) ** row.tip * (1 - 0.1 * t) * Math.min(1, 0.3 + t * 4),
    );
    const [bx, by] = [0, 1].map((k) => at[k] + way[k] * long * t + across[k] * curve * long * t * t);
    for (const s of columns) {
      const quill = Math.abs(s) < 0.1 ? wide * 0.06 * (1 - t * 0.7) : 0;
      const camber = -(Math.abs(s) ** 1.8) * wide * 0.15 * shape;
      const roll = s * wide * 0.13 * Math.min(1, t * 3);
      const w = wide * shape * (s < 0 ? 0.42 : 0.58) * s;
      addVertex(mesh, [bx + across[0] * w, by + across[1] * w, lift + camber + quill + roll], [0, 0, 1]);
    }
  }
  const n = columns.length;
  for (let i = 0; i < row.parts; i++)
    for (let j = 0; j < n - 1; j++) {
      const a = i * n + j;
      mesh.idx.push(a, a + 1, a + n, a + 1, a + n + 1, a + n);
    }
  return mesh;
}
