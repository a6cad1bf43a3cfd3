/*
 * Draws four flat pieces as SVG strings, with their wording and part of their line work taken from
 * shared tables. Each drawing fixes a centre and one radius or unit, derives its points from
 * these, and joins the fragments in painting order inside an engraving. Angles are in degrees, 0
 * at the top and rising clockwise, so an index times 72, 60 or 120 finds a corner. Two of the
 * drawings share a helper for lines that end in small rings.
 */
import { HEXAGRAM, LAMEN, SEAL_OF_VESPER, SYLLABLES, VESPERIC_TRIANGLE } from "../../instruments.ts";
import { engraving } from "../kit/ink.ts";
import { ringWords, words } from "../kit/lettering.ts";
import { around, circle, crosslet, line, type Point, pointedStar, ring, through, ticks } from "../kit/shapes.ts";
import { woven } from "../kit/weave.ts";

/** A line of an old seal: it ends in small rings. */
function sealLine(points: Point[], head: number, rings: "both" | "end" = "both"): string {
  // Moves an end toward its neighbour by the ring's radius, so that the line stops at the ring's
  // edge instead of crossing it. From [0, 30] toward [0, -30] with head 7 it gives [0, 23]. The
  // two points must differ, or the division by length yields NaN.
  const toward = (end: Point, next: Point): Point => {
    const length = Math.hypot(next[0] - end[0], next[1] - end[1]);
    return [end[0] + ((next[0] - end[0]) * head) / length, end[1] + ((next[1] - end[1]) * head) / length];
  };
  const first = points[0]!;
  const last = points.at(-1)!;
  // Both ends are shortened against the original points, so a line of just two points works too:
  // the slice is then empty and the two moved ends remain.
  const drawn = [
    rings === "both" ? toward(first, points[1]!) : first,
    ...points.slice(1, -1),
    toward(last, points.at(-2)!),
  ];
  return line(drawn) + circle(last, head) + (rings === "both" ? circle(first, head) : "");
}

/** The breastplate: a woven pentagram with the Name in its points, between five words. */
export function lamen(): string {
  const centre: Point = [500, 560];
  const R = 425;
  // The inner rim line lies at 425 * 0.775 = 329, so the tips stand at 292 and leave 37 units for
  // the width of the woven band.
  const tips = ring(5, centre, R * 0.775 - 37);
  // Taking every second tip draws the pentagram in one closed stroke; in plain order the same
  // points would give a pentagon.
  const path = [0, 2, 4, 1, 3].map((i) => tips[i]!);
  // The words are centred at 36, 108, 180 and so on, halfway between the crosses, which stand at
  // multiples of 72.
  const rim = LAMEN.rim.map((word, i) => ringWords(word, centre, R * 0.9, { size: 50, at: 36 + 72 * i, spread: 0.2 }));
  const crosses = ring(5, centre, R * 0.9).map((point, i) => crosslet(point, 42, 72 * i));
  const syllables = SYLLABLES.map((syllable, i) =>
    words(syllable, around(centre, R * 0.335, 72 * i), {
      size: i === 2 ? 24 : 31,
      spread: 0.03,
    }),
  );
  // These places lie in the gaps between the star's points, half a step of 36 degrees away from
  // the syllables.
  const field = (i: number) => around(centre, R * 0.56, 36 + 72 * i);
  const [sun, moon, roof, cross, steps] = [0, 1, 2, 3, 4].map(field) as [Point, Point, Point, Point, Point];
  // The offsets are added in sheet axes and not turned with the angle, so each sign stands upright
  // wherever its field lies. A negative dy is upward.
  const shift = ([x, y]: Point, points: Point[]) => points.map(([dx, dy]): Point => [x + dx, y + dy]);
  const signs = [
    circle(sun, 24) + circle(sun, 4, 'class="solid"'),
    `<path d="M${moon[0] + 9} ${moon[1] - 23}A25 25 0 1 0 ${moon[0] + 9} ${moon[1] + 23}A30 30 0 0 1 ${moon[0] + 9} ${moon[1] - 23}Z"/>`,
    sealLine(
      shift(roof, [
        [-30, 12],
        [0, -14],
        [30, 12],
      ]),
      7,
    ),
    sealLine(
      shift(cross, [
        [0, 30],
        [0, -30],
      ]),
      7,
    ) +
      line(
        shift(cross, [
          [-18, 0],
          [18, 0],
        ]),
      ),
    sealLine(
      shift(steps, [
        [-28, -14],
        [5, -14],
        [5, 16],
        [30, 16],
      ]),
      7,
    ),
  ];
  // With radius 28 the loop's lowest point is 107 + 28 = 135, exactly the top of the rim at 560 -
  // 425.
  const loop: Point = [500, 560 - R - 28];
  return engraving(
    { width: 1000, height: 1010, weight: 2.6 },
    circle(centre, R) +
      circle(centre, R - 11, 'class="hair"') +
      circle(centre, R * 0.8) +
      circle(centre, R * 0.775, 'class="hair"') +
      circle(loop, 28) +
      circle(loop, 19, 'class="hair"') +
      `<path d="M${loop[0] - 12} ${loop[1] - 24}C${loop[0] - 70} ${loop[1] - 60} ${loop[0] - 150} ${loop[1] - 74} ${loop[0] - 240} ${loop[1] - 76}M${loop[0] + 12} ${loop[1] - 24}C${loop[0] + 70} ${loop[1] - 60} ${loop[0] + 150} ${loop[1] - 74} ${loop[0] + 240} ${loop[1] - 76}"/>` +
      woven([path], 23) +
      rim.join("") +
      crosses.join("") +
      syllables.join("") +
      signs.join("") +
      circle(centre, 62) +
      `<path d="${pointedStar(8, centre, 52, 20)}"/>`,
  );
}

/** Two triangles woven through each other; the Name in five points and a cross in the sixth. */
export function hexagram(): string {
  const centre: Point = [500, 500];
  const R = 490;
  const points = ring(6, centre, R * 0.81 - 34);
  const bosses = ring(6, centre, R * 0.52);
  // Counting with (6 - i) % 6 sets the syllables against the clock: places 0 to 5 take the indexes
  // 0, 5, 4, 3, 2, 1. With five syllables index 5 is empty, so the cross falls at place 1, which
  // is 60 degrees. Syllables of more than three letters are set smaller.
  const signs = bosses.map((point, i) => {
    const syllable = SYLLABLES[(6 - i) % 6];
    return syllable
      ? words(syllable, point, { size: syllable.length > 3 ? 30 : 38, spread: 0.06 })
      : crosslet(point, 56);
  });
  return engraving(
    { width: 1000, height: 1000, weight: 2.6 },
    circle(centre, R) +
      circle(centre, R - 12, 'class="hair"') +
      circle(centre, R * 0.835) +
      circle(centre, R * 0.81, 'class="hair"') +
      ringWords(HEXAGRAM.rim, centre, R * 0.906, {
        size: 56,
        fill: 360,
        at: -5,
        start: true,
      }) +
      woven(
        [
          [points[0]!, points[2]!, points[4]!],
          [points[1]!, points[3]!, points[5]!],
        ],
        34,
      ) +
      signs.join("") +
      circle(centre, R * 0.318) +
      circle(centre, R * 0.302, 'class="hair"') +
      circle(centre, R * 0.19) +
      ringWords(HEXAGRAM.heart, centre, R * 0.247, { size: 36, fill: 360, at: -46, start: true }) +
      `<path d="M462 458H538V482H530L526 472H510V536L520 544H480L490 536V472H474L470 482H462Z"/>`,
  );
}

/** The seal that closes the vessel: mirrored seal lines round the evening star. */
export function sealOfVesper(): string {
  const centre: Point = [500, 500];
  const unit = 245;
  // Turns table coordinates, with y upward and the middle at nought, into sheet coordinates: [1,
  // 1] becomes [745, 255].
  const at = ([x, y]: readonly [number, number]): Point => [500 + x * unit, 500 - y * unit];
  const { rim, half, axis, bars } = SEAL_OF_VESPER;
  // The table holds one side; negating x before the conversion gives its mirror image. The first
  // point of each line stays plain, and the ring goes to the last, so the order of points in the
  // table matters.
  const lines = half.flatMap((points) => [
    sealLine(points.map(at), 17, "end"),
    sealLine(
      points.map(([x, y]) => at([-x, y])),
      17,
      "end",
    ),
  ]);
  // Lines on the axis are drawn once, without a mirrored copy. A bar is stored as its right end
  // and drawn across from -x to x.
  const middle =
    axis.map((points) => sealLine(points.map(at), 17, "end")).join("") +
    bars.map(([x, y]) => line([at([-x, y]), at([x, y])])).join("");
  // Each strand starts 5 degrees after the one before but reaches 6 degrees on, and the overlap of
  // one degree makes the twist look unbroken. The radii 474 to 492 keep the strands between the
  // circles at 472 and 494.
  const rope = Array.from({ length: 72 }, (_, i) => {
    const from = around(centre, 474, i * 5);
    return `M${from.join(" ")}Q${around(centre, 486, i * 5 + 1).join(" ")} ${around(centre, 492, i * 5 + 6).join(" ")}`;
  }).join("");
  return engraving(
    { width: 1000, height: 1000, weight: 2.8 },
    circle(centre, 494) +
      circle(centre, 472) +
      `<path class="hair" d="${rope}"/>` +
      circle(centre, 1.44 * unit) +
      circle(centre, 1.39 * unit, 'class="hair"') +
      ringWords(rim, centre, 1.685 * unit, {
        size: 62,
        fill: 360,
        at: -5,
        start: true,
      }) +
      `<g stroke-width="4.4">${lines.join("")}${middle}</g>` +
      `<path d="${pointedStar(8, centre, 82, 30)}"/><path class="hair" d="${ticks(8, centre, 0, 82)}${ticks(8, centre, 0, 30, 22.5)}"/>`,
  );
}

/** The triangle of art: three lettered beams round the open seat for the black mirror. */
export function triangle(): string {
  // The centre sits low because a triangle reaches R above it but just R / 2 below: from 640 that
  // is 40 at the top and 940 at the base. Half a side is about 520, which leaves 20 units at the
  // left and right.
  const centre: Point = [540, 640];
  const R = 600;
  const { beams, corners } = VESPERIC_TRIANGLE;
  const frame = (radius: number) => through(ring(3, centre, radius), true);
  // The outer side lies R / 2 = 300 from the centre and the inner one (600 - 206) / 2 = 197, so
  // 300 - 52 = 248 is the middle of the beam. side is the direction in which the beam lies, turn
  // the slope of its letters.
  const beam = (text: string, turn: number, side: number, spread: number) =>
    words(text, around(centre, R / 2 - 52, side), { size: 66, spread, turn });
  const syllables = corners.map((syllable, i) =>
    words(syllable, around(centre, R * 0.46, i * 120), { size: 44, spread: 0.06, turn: i * 120 }),
  );
  // The seat's outer circle of 182 must stay below the 197 at which the inner frame comes nearest.
  return engraving(
    { width: 1080, height: 980, weight: 2.8 },
    `<path d="${frame(R)}${frame(R - 206)}"/><path class="hair" d="${frame(R - 22)}${frame(R - 186)}"/>` +
      beam(beams[0]!, -60, 300, 0.2) +
      beam(beams[1]!, 60, 60, 0.2) +
      beam(beams[2]!, 0, 180, 0.08) +
      syllables.join("") +
      circle(centre, 182) +
      circle(centre, 168, 'class="hair"') +
      circle(centre, 154) +
      `<path class="hair" d="${ticks(48, centre, 170, 180)}"/>`,
  );
}
