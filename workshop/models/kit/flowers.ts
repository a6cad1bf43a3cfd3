// Leaves and lilies: the goldsmith's vocabulary for ends and borders.
import { type Mesh, merge } from "./mesh.ts";
import { curve, type Region, region, type Vec } from "./region.ts";
import { raise, type Work } from "./relief.ts";
import { type Outline, wrapped } from "./wrapped.ts";

/** A pointed petal standing on y = 0. */
const petal = (width: number, height: number): Region =>
  region(
    curve(
      [
        [width * 0.24, 0],
        [width * 0.5, height * 0.42],
        [width * 0.34, height * 0.74],
        [0, height],
        [-width * 0.34, height * 0.74],
        [-width * 0.5, height * 0.42],
        [-width * 0.24, 0],
      ],
      3,
    ),
  );

/** The parts of a lily, standing on y = 0: two curling side leaves, the heart, the band that holds them. */
export function lily(width: number, height: number): Region[] {
  const [w, h] = [width / 2, height];
  const side: Vec[] = curve(
    [
      [0.06 * w, 0.3 * h],
      [0.3 * w, 0.52 * h],
      [0.62 * w, 0.66 * h],
      [0.95 * w, 0.58 * h],
      [1.0 * w, 0.42 * h],
      [0.82 * w, 0.33 * h],
      [0.7 * w, 0.4 * h],
      [0.74 * w, 0.48 * h],
      [0.56 * w, 0.46 * h],
      [0.36 * w, 0.32 * h],
      [0.16 * w, 0.24 * h],
    ],
    3,
  );
  const heart: Vec[] = curve(
    [
      [0.2 * w, 0],
      [0.15 * w, 0.22 * h],
      [0.3 * w, 0.5 * h],
      [0.32 * w, 0.66 * h],
      [0.15 * w, 0.86 * h],
      [0, h],
      [-0.15 * w, 0.86 * h],
      [-0.32 * w, 0.66 * h],
      [-0.3 * w, 0.5 * h],
      [-0.15 * w, 0.22 * h],
      [-0.2 * w, 0],
    ],
    3,
  );
  const band: Vec[] = [
    [-0.42 * w, 0.2 * h],
    [0.42 * w, 0.2 * h],
    [0.42 * w, 0.29 * h],
    [-0.42 * w, 0.29 * h],
  ];
  return [region(side), region(side.map(([x, y]): Vec => [-x, y])), region(heart), region(band)];
}

/** A calyx: rows of petals laid on a turned bud, each row between the last. */
export function calyx(
  line: Outline,
  foot: number,
  rows: { count: number; height: number; out: number }[],
  work: Work = {},
): Mesh {
  return merge(
    rows.map(({ count, height, out }, row) => {
      const radius = line.at(line.reach(foot)).r;
      const width = ((2 * Math.PI * radius) / count) * 1.02;
      const leaves = Array.from({ length: count }, (_, i) =>
        petal(width * 1.5, height).translate([((i + (row % 2) / 2) * 2 * Math.PI * radius) / count, 0]),
      );
      return merge(
        leaves.map((leaf) =>
          wrapped(
            raise(leaf, out - 0.03, 0.045, {
              bevel: Math.min(0.02, width * 0.13),
              parts: 2,
              cell: 0.1,
              ground: 0.35,
              ...work,
            }),
            line,
            foot,
          ),
        ),
      );
    }),
  );
}
