// An open crown: twelve stones and twelve lilies over the words of the golden plate.
import { TorusGeometry } from "three";
import { CROWN } from "../../instruments.ts";
import { lily } from "../kit/lily.ts";
import { around, type Mesh, merge, move, type Part, turn } from "../kit/mesh.ts";
import { raise } from "../kit/relief.ts";
import { bead, fromThree, lathe, profile, ropeRing, taper } from "../kit/turned.ts";
import { drawn, letterBand, outlineOf, wrapped } from "../kit/wrapped.ts";

/**
 * Pairs of radius and height. No surface is turned from this curve; it only guides what is wrapped
 * round the crown. It keeps close to radius 1 as far as height 0.3 and has opened to 1.22 at 1.5,
 * so whatever rises above the band leans outwards.
 */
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
  // The stone is built standing on y, the axis of the lathe; the turn makes it look along z, which
  // is outwards once make has pushed it to the front of the band.
  return turn(merge(gem, collet, claws), "x", 90);
}

export function make(): Part[] {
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
  // Height, thickness and number of twists. The lower two cords lie over the edges of the dark
  // field: 0.278 with 0.02 on either side covers 0.258 to 0.298, and the field ends at 0.265.
  const cords = [
    [0.03, 0.028, 84],
    [0.278, 0.02, 100],
    [0.55, 0.026, 84],
  ];
  const rims = merge(cords.map(([y, thick, twists]) => ropeRing(1.006, thick, twists, y)));
  // The same heights and thicknesses as plain tori, the light form of the ropes. Three draws a
  // torus upright in the xy plane, so it is laid flat before it is lifted.
  const plainRims = merge(
    cords.map(([y, thick]) => move(turn(fromThree(new TorusGeometry(1.006, thick, 8, 80)), "x", 90), 0, y)),
  );
  const flowers = Array.from({ length: 12 }, (_, i) => {
    const [width, height, pearl] = i % 2 ? [0.36, 0.46, 0.04] : [0.6, 0.88, 0.055];
    const flower = merge(lily(width, height), bead(pearl * 0.9, [0, height + pearl * 0.7, width * 0.1], 1.2, 16));
    // the stem is let into the band behind the upper cord
    return turn(wrapped(move(flower, 0, 0, -0.02), line, 0.545), "y", i * 30);
  });
  // Even places take a table cut and stand under a large lily, since both rows count in the same
  // steps of 30 degrees. The height 0.415 is midway between the cords at 0.278 and 0.55.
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
  const rest = merge(
    band,
    field,
    wrapped(raise(words, -0.002, 0.026, { bevel: 0.007, cell: 0.12 }), line, 0.155),
    stones,
    seeds,
  );
  return [
    { mesh: rims, keep: 1, light: plainRims },
    { mesh: rest, keep: 2 },
    { mesh: merge(flowers), keep: 2 },
  ];
}
