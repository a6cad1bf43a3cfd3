// A hand bell: cast body with raised lettering and mouldings, turned handle, clapper.
import { handmade, type Mesh, merge } from "../kit/mesh.ts";
import { curve, disc, join, region } from "../kit/region.ts";
import { raise } from "../kit/relief.ts";
import { bead, lathe, wire } from "../kit/turned.ts";
import { drawn, letterBand, outlineOf, repeated, wrapped } from "../kit/wrapped.ts";

/** Lip, sound bow, waist, shoulder. */
const body = drawn(
  [
    [1.0, 0],
    [1.005, 0.05],
    [0.955, 0.14],
    [0.865, 0.28],
    [0.775, 0.45],
    [0.705, 0.65],
    [0.655, 0.87],
    [0.625, 1.08],
    [0.6, 1.22],
    [0.555, 1.34],
    [0.46, 1.43],
    [0.3, 1.485],
    [0.13, 1.5],
  ],
  4,
);
const line = outlineOf(body);
/**
 * Finds the point of the outline that lies at a height and gives its radius. Mouldings, lettering
 * and leaves ask here, so a new shape of body carries its ornaments with it.
 */
const radiusAt = (y: number): number => line.at(line.reach(y)).r;

/** The founder leaves the fields behind the lettering dark. */
const FIELDS = [
  [0.245, 0.42],
  [0.795, 0.985],
  [1.015, 1.225],
];
const tone = (y: number): number => (FIELDS.some(([a, b]) => y > a && y < b) ? 0.3 : 1);

/**
 * A half-round in seven points. Both ends lie 0.004 inside the wall and leave no gap; the middle
 * stands out by out less 0.004. With height 0.235, width 0.03 and out 0.016 it runs from 0.22 to
 * 0.25 and stands out 0.012.
 */
const moulding = (height: number, width: number, out: number): Mesh =>
  lathe(
    Array.from({ length: 7 }, (_, i) => {
      const t = (i / 6) * Math.PI;
      const y = height - (Math.cos(t) * width) / 2;
      return { r: radiusAt(y) - 0.004 + Math.sin(t) * out, y };
    }),
  );

const lettering = (words: string, size: number, height: number): Mesh =>
  wrapped(
    raise(letterBand(words, { size }, radiusAt(height)), -0.006, 0.03, { bevel: 0.007, cell: 0.12, ground: 0.4 }),
    line,
    height,
  );

const handle = drawn(
  [
    [0.2, 1.47],
    [0.215, 1.51],
    [0.17, 1.555],
    [0.09, 1.6],
    [0.085, 1.65],
    [0.13, 1.685],
    [0.155, 1.72],
    [0.13, 1.755],
    [0.08, 1.79],
    [0.085, 1.88],
    [0.115, 2.02],
    [0.132, 2.16],
    [0.118, 2.32],
    [0.082, 2.47],
    [0.07, 2.54],
    [0.11, 2.57],
    [0.128, 2.6],
    [0.11, 2.63],
    [0.062, 2.66],
    [0.07, 2.7],
    [0.125, 2.77],
    [0.142, 2.85],
    [0.12, 2.93],
    [0.055, 2.985],
    [0.04, 3.01],
    [0.045, 3.04],
    [0.03, 3.08],
    [0, 3.1],
  ],
  3,
);

export function make(): Mesh {
  const inside = Array.from({ length: 16 }, (_, i) => {
    const y = 0.01 + (1 - i / 15) * 1.38;
    // The wall is 0.062 thick and swells towards the lip: at 0.3 the sloping formula also gives
    // 0.11 − 0.048 = 0.062, so there is no step, and at 0.01 it gives 0.108.
    return { r: Math.max(0.02, radiusAt(y) - (y < 0.3 ? 0.11 - y * 0.16 : 0.062)), y };
  });
  // Tone is set by height, point by point. A row 0.002 below and one 0.002 above each border make
  // the change sharp: 0.243 is light, 0.247 dark.
  const edged = FIELDS.flat().flatMap((y) => [y - 0.002, y + 0.002]);
  // Sorting slips the extra rows into their places, and works only while the body rises steadily;
  // a profile that turned back down would be scrambled.
  const outside = [...body, ...edged.map((y) => ({ r: radiusAt(y), y }))].sort((a, b) => a.y - b.y || b.r - a.r);
  const leaf = region(
    curve(
      [
        [0, -0.085],
        [0.035, -0.02],
        [0.03, 0.035],
        [0, 0.085],
        [-0.03, 0.035],
        [-0.035, -0.02],
      ],
      4,
      true,
    ),
  );
  const high = radiusAt(1.12);
  // The dots move half a step, π × high / 28, to stand between the leaves.
  const leaves = join(
    repeated(leaf, 28, high),
    repeated(disc(0.013, 0, 0.055, 8), 28, high).map((d) => d.translate([(Math.PI * high) / 28, 0])),
  );
  const pearls = join(repeated(disc(0.017, 0, 0, 10), 48, radiusAt(0.18)));
  // The bell's section is one unbroken line: inside from the top down, the lip at −0.012, then
  // outside from the bottom up.
  return merge(
    handmade(lathe([...inside, { r: 0.95, y: -0.012 }, ...outside], { sides: 108, tone }), 0.0014, 0.5),
    ...(
      [
        [0.235, 0.03, 0.016],
        [0.428, 0.024, 0.014],
        [0.465, 0.014, 0.009],
        [0.787, 0.02, 0.013],
        [0.998, 0.022, 0.014],
        [1.235, 0.026, 0.016],
      ] as const
    ).map(([y, width, out]) => moulding(y, width, out)),
    wrapped(raise(pearls, -0.004, 0.022, { bevel: 0.01, parts: 2 }), line, 0.175),
    lettering("+ LAVDO · DEVM · VERVM + PLEBEM · VOCO ", 0.15, 0.332),
    lettering("אדני · אהיה · אגלא · יהוה · שדי · ", 0.17, 0.89),
    wrapped(raise(leaves, -0.004, 0.024, { bevel: 0.01, cell: 0.12 }), line, 1.12),
    lathe(handle, { sides: 48 }),
    wire(
      [
        [0, 1.36, 0],
        [0.02, 0.9, 0],
        [0.045, 0.3, 0],
      ],
      0.022,
      { steps: 10 },
    ),
    bead(0.105, [0.05, 0.16, 0], 1.15, 24),
    bead(0.035, [0.055, 0.01, 0]),
  );
}
