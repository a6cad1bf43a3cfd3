// Petals laid round a bud: the goldsmith's vocabulary for ends and borders.
import { type Mesh, merge } from "./mesh.ts";
import { box, curve, join, type Region, region } from "./region.ts";
import { raise } from "./relief.ts";
import { type Outline, oneRound, ringCell, seamless, wrapped } from "./wrapped.ts";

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

/** A calyx: rows of petals laid on a turned bud, each row between the last. */
export function calyx(line: Outline, foot: number, rows: { count: number; height: number; out: number }[]): Mesh {
  return merge(
    rows.map(({ count, height, out }, row) => {
      const radius = line.at(line.reach(foot)).r;
      const round = 2 * Math.PI * radius;
      const width = (round / count) * 1.02;
      const bevel = Math.min(0.02, width * 0.13);
      const leaves = Array.from({ length: count }, (_, i) =>
        petal(width * 1.5, height).translate([((i + (row % 2) / 2) * round) / count, 0]),
      );
      // the petals of a row grow out of one collar
      const closed = oneRound(join(leaves, box(0, 0, round, height * 0.4)), round, bevel);
      return wrapped(
        seamless(
          raise(closed, out - 0.03, 0.045, { bevel, parts: 2, cell: ringCell(round, 0.1), ground: 0.35 }),
          round,
        ),
        line,
        foot,
      );
    }),
  );
}
