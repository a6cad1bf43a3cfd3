/*
 * Draws a vessel, a crown and a ring from the front as SVG strings. Depth is made by painting
 * order: shapes of class front are filled black, so whatever comes later hides what lies behind
 * it, and reordering the joined strings changes what is seen. Round bodies are suggested by sine
 * for the sideways place and cosine for the narrowing toward the edge. Words on a drum lose the
 * letters beyond its horizon, so the vessel and the crown repeat their main texts on flat bands
 * below.
 */
import { CROWN, SPIRIT_VESSEL } from "../../instruments.ts";
import { engraving } from "../kit/ink.ts";
import { drumWords, ringWords, words } from "../kit/lettering.ts";
import { circle, curve, line, type Point, ring, star, through } from "../kit/shapes.ts";
import { across, type Lay, laid, type Station, solid } from "../kit/turned.ts";

/** The brass vessel, closed by its sealed lid and ringed with names. */
export function spiritVessel(): string {
  // Distances along rise from y = 1050, the ground under the feet: the topmost bead at 3.17 stands
  // 1002 units higher, at y = 48.
  const lay: Lay = { origin: [500, 1050], unit: 316 };
  const at = (r: number, along: number) => laid(lay, [r, along]);
  const { angels, names, lid: lidWord, belly } = SPIRIT_VESSEL;
  // Finds the belly's half width at a height by a straight line between the two stations around
  // it. Between [0.8, 1.0] and [0.9, 1.2] a height of 1.1 gives 0.85, and 0.008 is added so that
  // the hoops stand out a little from the wall. The stations must rise, and the height must lie
  // above the first and not beyond the last; otherwise there is no pair to read and the
  // destructuring throws.
  const radius = (along: number) => {
    const i = belly.findIndex(([, a]) => a >= along);
    const [[r1, a1], [r2, a2]] = [belly[i - 1]!, belly[i]!];
    return r1 + ((r2 - r1) * (along - a1)) / (a2 - a1) + 0.008;
  };
  // The hoops come mostly in close pairs that frame the written bands: the angels stand between
  // 1.10 and 1.46, the names between 1.61 and 1.82.
  const hoops = [1.06, 1.1, 1.46, 1.5, 1.58, 1.61, 1.82, 1.85, 2.15, 2.18].map((a): Station => [radius(a), a]);
  const lid: Station[] = [
    [0.76, 2.43],
    [0.77, 2.49],
    [0.6, 2.57],
    [0.4, 2.65],
    [0.2, 2.7],
    [0.11, 2.72],
  ];
  const knob: Station[] = [
    [0.1, 2.73],
    [0.06, 2.8],
    [0.13, 2.88],
    [0.17, 2.97],
    [0.13, 3.07],
    [0.04, 3.13],
  ];
  // s is 1 for the right handle and -1 for the left; it multiplies the half widths alone, so both
  // hang at the same height.
  const handle = (s: number) =>
    circle(at(s * 1.2, 1.74), 58) +
    circle(at(s * 1.2, 1.74), 46) +
    `<path class="front" d="${curve([at(s * 0.84, 2.0), at(s * 1.04, 2.08), at(s * 1.24, 1.94), at(s * 1.2, 1.84), at(s * 1.08, 1.86), at(s * 0.9, 1.8)])}"/>`;
  // lean pushes the knee, toe and ankle sideways by different amounts, which bends the leg: -1
  // bows it to the left, 1 to the right, and 0 leaves it straight for the middle foot.
  const foot = (x: number, lean: number) => {
    const [knee, ankle, toe] = [x + lean * 0.18, x + lean * 0.03, x + lean * 0.12];
    const outline = curve(
      [
        at(x - 0.12, 0.62),
        at(knee - 0.07, 0.36),
        at(ankle - 0.045, 0.17),
        at(toe - 0.1, 0.05),
        at(toe + 0.1, 0.05),
        at(ankle + 0.045, 0.17),
        at(knee + 0.07, 0.36),
        at(x + 0.12, 0.62),
      ],
      true,
    );
    // The middle toe comes last so that it lies over its two neighbours.
    const toes = [-0.07, 0.07, 0].map((side) => circle(at(toe + side, 0.04), 14, 'class="front"'));
    return `<path class="front" d="${outline}"/>${toes.join("")}`;
  };
  // The leaves go from the sides to the front, since each covers part of those painted before it;
  // the one at 0 degrees ends up whole and on top.
  const leaves = [-80, 80, -60, 60, -40, 40, -20, 20, 0]
    .map((degrees) => {
      const angle = (degrees * Math.PI) / 180;
      const x = Math.sin(angle);
      // A leaf narrows as it turns away: half is 0.15 at the front and about 0.04 at 80 degrees.
      // The added 0.02 keeps the outermost from shrinking to a line.
      const half = 0.13 * Math.cos(angle) + 0.02;
      const leaf = [
        at(x * 0.46 - half * 0.5, 0.5),
        at(x * 0.86 - half, 0.68),
        at(x * 0.99, 0.86),
        at(x * 0.86 + half, 0.68),
        at(x * 0.46 + half * 0.5, 0.5),
      ];
      return `<path class="front" d="${curve(leaf)}"/>`;
    })
    .join("");
  // Odd places get an upright stroke and even ones a roof, both ending in small rings. The roof
  // narrows toward the edge, from 30 at the middle to about 15 at x = 0.86; x must stay within -1
  // and 1 for the root.
  const sign = (x: number, i: number) => {
    const [cx, cy] = at(x * 1.06, 0.965);
    const w = 30 * Math.sqrt(1 - x * x);
    return i % 2
      ? line([
          [cx, cy - 17],
          [cx, cy + 17],
        ]) +
          circle([cx, cy - 22], 5) +
          circle([cx, cy + 22], 5)
      : line([
          [cx - w, cy + 9],
          [cx, cy - 11],
          [cx + w, cy + 9],
        ]) +
          circle([cx - w, cy + 13], 5) +
          circle([cx + w, cy + 13], 5);
  };
  const sag = 0.07;
  const drum = { face: "hebrew" as const, horizon: 80 };
  // Handles and outer feet come before the belly, which hides their inner ends; leaves and the
  // middle foot come after and stand in front. The drum radii are multiplied by 316 because the
  // lettering expects sheet units, so that number must follow the lay's unit. unrolled is a
  // constant set further down, so this cannot run while the module is still loading.
  return engraving(
    { width: 1000, height: 1280, weight: 2.6 },
    handle(1) +
      handle(-1) +
      foot(-0.58, -1) +
      foot(0.58, 1) +
      `<path class="front" d="${solid(lay, belly)}"/><path class="front" d="${solid(lay, knob)}"/><path class="front" d="${solid(lay, lid)}"/>` +
      `<path class="hair" d="${across(lay, hoops, sag)}${across(
        lay,
        [
          [0.72, 2.52],
          [0.36, 2.665],
          [0.165, 2.97],
        ],
        sag,
      )}"/>` +
      circle(at(0, 3.17), 12) +
      drumWords(angels, at(0, 1.285), radius(1.28) * 316, { ...drum, size: 96, sag: 24 }) +
      drumWords(names, at(0, 1.715), radius(1.71) * 316, { ...drum, size: 60, sag: 20 }) +
      drumWords(lidWord, at(0, 2.59), 0.56 * 316, { ...drum, size: 32, sag: 10 }) +
      [-0.86, -0.6, -0.3, 0, 0.3, 0.6, 0.86].map(sign).join("") +
      leaves +
      foot(0, 0) +
      unrolled(1120, angels, 43) +
      unrolled(1220, names, 43),
  );
}

/** A band laid flat, so that all its words can be read. */
const unrolled = (y: number, text: string, size: number) =>
  `<path d="M30 ${y - 40}H970M30 ${y + 40}H970"/>${words(text, [500, y], { face: "hebrew", size, spread: 0.08 })}`;

/** The crown of the golden plate, and below it the words as they run round the band. */
export function crown(): string {
  const R = 400;
  const [top, bottom] = [400, 610];
  // A quadratic curve reaches half the way to its control point, so sag is doubled there to let
  // the middle drop by exactly sag. A negative sag arches upward, which gives the far side of the
  // crown.
  const rim = (y: number, r = R, sag = 46) => `M${500 - r} ${y}Q500 ${y + sag * 2} ${500 + r} ${y}`;
  const lily = (angle: number, big: boolean) => {
    const [sin, cos] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
    const [w, h] = big ? [112, 300] : [68, 158];
    const foot: Point = [500 + sin * R, top + 46 * cos - 2];
    const lean = sin * 0.22;
    // Places a point of the lily, x from -1 to 1 and y from 0 at the foot to 1 at the tip. Width
    // shrinks with the cosine, so at 60 degrees a large lily has half its 112; the floor of 0.16
    // matters only near the edge. The lean grows with height and tips the side lilies outward.
    const place = ([x, y]: readonly [number, number]): Point => [
      foot[0] + x * w * Math.max(cos, 0.16) + y * h * lean,
      foot[1] - y * h,
    ];
    const leaf = (s: number) =>
      curve(
        (
          [
            [0.14, 0.3],
            [0.34, 0.52],
            [0.66, 0.66],
            [0.97, 0.57],
            [1, 0.42],
            [0.84, 0.35],
            [0.72, 0.42],
            [0.76, 0.49],
            [0.56, 0.47],
            [0.34, 0.33],
            [0.2, 0.24],
          ] as const
        ).map(([x, y]) => place([x * s, y])),
      );
    const heart = curve(
      (
        [
          [0.2, 0],
          [0.14, 0.22],
          [0.3, 0.5],
          [0.32, 0.66],
          [0.15, 0.86],
          [0, 1],
          [-0.15, 0.86],
          [-0.32, 0.66],
          [-0.3, 0.5],
          [-0.14, 0.22],
          [-0.2, 0],
        ] as const
      ).map(place),
    );
    // Painted after the leaves and the heart, so that it covers them where they are bound
    // together.
    const clasp = through([place([-0.4, 0.2]), place([0.4, 0.2]), place([0.4, 0.28]), place([-0.4, 0.28])], true);
    return `<path class="front" d="${leaf(1)}"/><path class="front" d="${leaf(-1)}"/><path class="front" d="${heart}"/><path class="front" d="${clasp}"/>${circle(place([0, 1.05]), big ? 13 : 9, 'class="front"')}`;
  };
  // The stones sit on the curve of the band and are squeezed sideways by the cosine, to 0.259 of
  // their width at 75 degrees. Their shapes are drawn round nought because the transform moves
  // them into place.
  const stones = [-75, -45, -15, 15, 45, 75].map((angle, i) => {
    const [sin, cos] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
    const at = `translate(${500 + sin * R} ${top + 50 + 46 * cos}) scale(${cos.toFixed(3)} 1)`;
    const cut = through(ring(8, [0, 0], 19, 22.5), true) + through(ring(8, [0, 0], 11, 22.5), true);
    return `<g transform="${at}"><circle r="30"/>${i % 2 ? `<path d="${cut}"/>` : '<circle r="19"/>'}</g>`;
  });
  // The far rim comes first, then the lilies from the sides inward, then the band over their feet.
  // Multiples of 60 are the large lilies; -60 % 60 gives -0, which still equals 0. The 92 in the
  // band's outline is twice the rim's sag of 46, and the two must change together.
  return engraving(
    { width: 1000, height: 900, weight: 2.6 },
    `<path class="hair" d="${rim(top, R, -40)}${rim(top + 12, R - 12, -40)}"/>` +
      [-60, 60, -30, 30, 0].map((angle) => lily(angle, angle % 60 === 0)).join("") +
      `<path class="front" d="M${500 - R} ${top}V${bottom}Q500 ${bottom + 92} ${500 + R} ${bottom}V${top}Q500 ${top + 92} ${500 - R} ${top}Z"/>` +
      `<path class="hair" d="${rim(top + 10)}${rim(top + 98)}${rim(top + 108)}${rim(bottom - 10)}"/>` +
      stones.join("") +
      drumWords(CROWN.band, [500, top + 154], R, { face: "hebrew", size: 78, sag: 46, horizon: 70 }) +
      unrolled(800, CROWN.band, 50),
  );
}

/** The ring from the front, its words inside and outside, and a hexagram in the bezel. */
export function fingerRing(): string {
  const centre: Point = [500, 620];
  const bezel: Point = [500, 158];
  const shoulder = (s: number) =>
    `<path class="front" d="M${500 + s * 238} 323C${500 + s * 216} 262 ${500 + s * 170} 250 ${500 + s * 132} 236L${500 + s * 60} 330Z"/>`;
  // The bezel is painted over the shoulders and the top of the ring. Its lower edge at 158 + 150 =
  // 308 stops short of the inner band, which begins at 620 - 302 = 318, so the word at the top
  // inside stays whole. The lower words are inverted to read from left to right with their feet
  // outward.
  return engraving(
    { width: 1000, height: 1010, weight: 2.8 },
    shoulder(1) +
      shoulder(-1) +
      circle(centre, 380, 'class="front"') +
      circle(centre, 370, 'class="hair"') +
      circle(centre, 302) +
      circle(centre, 226) +
      circle(centre, 234, 'class="hair"') +
      ringWords("+ TETRAGRAMMATON +", centre, 337, { size: 56, at: 180, inverted: true, spread: 0.22 }) +
      ringWords("+ ANAPHAXETON +", centre, 268, { size: 46, at: 180, inverted: true, spread: 0.2 }) +
      ringWords("MICHAEL", centre, 266, { size: 46, at: 0, spread: 0.3 }) +
      circle(bezel, 150, 'class="front"') +
      circle(bezel, 140, 'class="hair"') +
      `<path d="${star(6, 2, bezel, 116)}"/>` +
      ring(6, bezel, 122, 30)
        .map((point) => circle(point, 4, 'class="solid"'))
        .join("") +
      words("יהוה", bezel, { face: "hebrew", size: 44 }),
  );
}
