// An open crown: twelve stones and twelve lilies over the words of the golden plate.
import { CROWN } from "../../instruments.ts";
import { lily } from "../kit/flowers.ts";
import { around, type Mesh, merge, move, turn } from "../kit/mesh.ts";
import { join } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { bead, lathe, profile, ropeRing, taper } from "../kit/turned.ts";
import { drawn, letterBand, outlineOf, wrapped } from "../kit/wrapped.ts";

const wall = drawn(
  [
    [1.0, 0],
    [1.0, 0.3],
    [1.015, 0.6],
    [1.07, 0.95],
    [1.17, 1.35],
    [1.22, 1.5],
  ],
  8,
);
const line = outlineOf(wall);

/** A stone in its collet: octagonal table cut, or a smooth cabochon. */
function stone(cut: boolean): Mesh {
  const gem = cut
    ? lathe(
        [
          { r: 0.088, y: 0.02 },
          { r: 0.088, y: 0.05 },
          { r: 0.06, y: 0.082 },
          { r: 0, y: 0.082 },
        ],
        { sides: 8, crease: 5 },
      )
    : lathe(
        drawn(
          [
            [0.085, 0.02],
            [0.08, 0.06],
            [0.05, 0.092],
            [0, 0.104],
          ],
          4,
        ),
        { sides: 28 },
      );
  const collet = lathe(
    profile(
      [
        [0.125, 0],
        [0.122, 0.03, 0.01],
        [0.1, 0.05, 0.012],
        [0.084, 0.048],
        [0.084, 0.02],
      ],
      3,
    ),
    { sides: 28 },
  );
  const claws = around(
    4,
    taper(
      [
        [0, 0.02, 0.108],
        [0, 0.065, 0.1],
        [0, 0.082, 0.07],
      ],
      (t) => 0.014 * (1 - t * 0.5),
      { steps: 5, sides: 6 },
    ),
  );
  return turn(merge(gem, collet, claws), "x", 90);
}

export function make(): Mesh {
  const words = letterBand(`${CROWN.band} · `, { size: 0.24, smooth: 4 }, 1);
  const band = lathe(
    profile(
      [
        [0.955, 0.0],
        [1.0, 0, 0.012],
        [1.0, 0.56, 0.012],
        [0.955, 0.56, 0.012],
        [0.955, 0],
      ],
      3,
    ),
    { sides: 120, tone: (y) => (y > 0.05 && y < 0.26 ? 0.36 : 0.8) },
  );
  // a row of vertices where the dark field begins and ends
  const field = lathe(
    [
      { r: 1.002, y: 0.045 },
      { r: 1.002, y: 0.265 },
    ],
    { sides: 120, tone: () => 0.34 },
  );
  const rims = merge(
    ropeRing(1.005, 0.028, 84, 0.03),
    ropeRing(1.005, 0.02, 100, 0.278),
    ropeRing(1.008, 0.026, 84, 0.55),
  );
  const big = lily(0.56, 0.86);
  const small = lily(0.34, 0.44);
  const flowers = Array.from({ length: 12 }, (_, i) => {
    const parts = i % 2 ? small : big;
    const rim = i % 2 ? -0.014 : -0.024;
    const flower = merge(
      plate(join(parts), { thickness: 0.05, bevel: 0.014, parts: 1, cell: 0.2, tone: 0.6 }),
      parts.map((part, k) =>
        raise(part.offset(k === 3 ? 0.004 : rim, "Miter", 2), 0.022, k === 3 ? 0.045 : 0.028, {
          bevel: 0.013,
          cell: 0.2,
        }),
      ),
    );
    return turn(wrapped(move(flower, 0, 0, -0.022), line, 0.53), "y", i * 30);
  });
  const pearls = Array.from({ length: 12 }, (_, i) => {
    const { r, y } = line.at(line.reach(0.53) + (i % 2 ? 0.44 : 0.86));
    return turn(bead(i % 2 ? 0.045 : 0.06, [0, y + (i % 2 ? 0.03 : 0.045), r - 0.022], 1, 14), "y", i * 30);
  });
  const stones = Array.from({ length: 12 }, (_, i) => turn(move(stone(i % 2 === 0), 0, 0.415, 0.995), "y", i * 30));
  const seeds = Array.from({ length: 12 }, (_, i) =>
    turn(
      merge(
        bead(0.022, [0, 0.365, 1.01], 1, 8),
        bead(0.022, [0, 0.465, 1.01], 1, 8),
        bead(0.028, [0, 0.415, 1.01], 1, 8),
      ),
      "y",
      i * 30 + 15,
    ),
  );
  return merge(
    band,
    field,
    rims,
    wrapped(raise(words, -0.002, 0.026, { bevel: 0.007, cell: 0.12 }), line, 0.155),
    flowers,
    pearls,
    stones,
    seeds,
  );
}
