// Cloaks and copes: half a circle of cloth, closed on the breast.
import { move, scale, turn } from "../kit/mesh.ts";
import { lathe } from "../kit/turned.ts";
import { drawn } from "../kit/wrapped.ts";
import { between, limb, mix, type P3, smooth } from "./field.ts";
import type { Surface } from "./figure.ts";
import { hullOf } from "./hull.ts";
import type { Skeleton } from "./joints.ts";
import { grid, placeOf, resting } from "./sheet.ts";
import { packed } from "./trim.ts";

/** A half circle of cloth round the shoulders. */
export interface Cloak {
  /** from the neck to the hem, metres */
  long: number;
  /** degrees of the circle from which it is cut: more makes more folds */
  cut: number;
  /** how wide it stands open to each side, in degrees; an arm that reaches out opens it farther */
  open: number;
  /** 0 is soft wool, 1 stiff brocade */
  stiff: number;
  /** width of the border along its edges, metres; with it comes a shield on the back, as on a cope */
  border: number;
}

export const CLOAK: Cloak = { long: 1.25, cut: 190, open: 35, stiff: 0, border: 0 };

/** What a priest or a king wears: heavy, bordered, down to the feet. */
export const COPE: Cloak = { long: 1.36, cut: 150, open: 26, stiff: 0.3, border: 0.075 };

/** A hand that reaches out throws the cloak back over its shoulder. */
function reaches(skeleton: Skeleton, side: "L" | "R"): boolean {
  const [hand, neck] = [skeleton.place(`finger3-1.${side}`), skeleton.place("neck01")];
  return Math.hypot(hand.x - neck.x, hand.z - neck.z) > 0.3 * skeleton.size;
}

/** A round brooch on the breast. */
function clasp(where: P3, size: number): Surface {
  const disk = lathe(
    drawn(
      [
        [0, 0.007],
        [0.008, 0.006],
        [0.011, 0.002],
        [0.015, 0.006],
        [0.02, 0.005],
        [0.023, 0],
        [0.019, -0.006],
        [0, -0.007],
      ].reverse() as [number, number][],
      3,
    ),
    { sides: 28 },
  );
  return packed(move(turn(scale(disk, size), "x", 68), ...where));
}

/** `under` is all that the cloak lies on: skin, gown, long hair. Cloth comes first, then border and clasp. */
export function cloak(skeleton: Skeleton, under: Surface[], cut: Cloak = CLOAK, patience = [280, 120, 40]): Surface[] {
  const neck = placeOf(skeleton, "neck01");
  const { size } = skeleton;
  const top = neck[1] + 0.02 * size;
  const sides = ["L", "R"] as const;
  const back = sides.map((side) => reaches(skeleton, side));
  const hands = sides
    .filter((_, i) => back[i])
    .map((side) => [placeOf(skeleton, `lowerarm01.${side}`), placeOf(skeleton, `finger3-1.${side}`)]);
  const hull = hullOf(
    under,
    neck,
    (p) =>
      (p[1] < top || Math.hypot(p[0] - neck[0], p[2] - neck[2]) < 0.075 * size) &&
      hands.every(([elbow, hand]) => limb(...p, elbow, hand, 0.06 * size, 0.22 * size) > 0),
  );
  // the neckline runs from the nape to the hollow between the collar bones
  const hollow = between(placeOf(skeleton, "clavicle.L"), placeOf(skeleton, "clavicle.R"), 0.5)[1];
  const begins = (angle: number): number => {
    const a = (angle * Math.PI) / 180;
    const high = mix(hollow, neck[1], (1 - Math.cos(a)) / 2) + 0.045 * size * Math.sin(a) ** 2;
    let far = 0;
    while (far < 0.25 && hull.down(angle, top, far, 0)[1] > high) far += 0.004;
    return far;
  };
  const inner = 0.144 * size;
  const widest = (cut.cut * Math.PI) / 360;
  const sheet = grid(66, 32, (u, v) => {
    const far = v * cut.long * size;
    // closed at the throat, open below
    const gap = back.map((b) => mix(5, b ? 108 : cut.open, smooth(0.02, b ? 0.13 : 0.3, far)));
    const angle = mix(gap[0], 360 - gap[1], u);
    const round = (2 * u - 1) * widest;
    const r = inner + far;
    const fold = 0.012 + 0.01 * smooth(0.1, 0.5, v) * (1 + Math.sin(angle * 0.21 + Math.sin(angle * 0.07)));
    return [hull.down(angle, top, far + begins(angle), fold), [Math.sin(round) * r, Math.cos(round) * r, 0]];
  });
  const held = ([x, y]: P3): boolean => Math.hypot(x, y) < inner + 0.004;
  const bordered = ([x, y]: P3): boolean => {
    const [r, round] = [Math.hypot(x, y), Math.abs(Math.atan2(x, y))];
    const shield = r - inner < (0.4 - 5 * x * x) * size && Math.abs(x) < 0.2 * size;
    return shield || r * (widest - round) < cut.border * size || inner + (cut.long - 0.6 * cut.border) * size < r;
  };
  const throat = hull.down(0, top, begins(0), 0.02);
  return [
    ...resting(sheet, under, held, patience, cut.stiff, cut.border ? bordered : undefined),
    clasp(throat, size * (cut.border ? 1.7 : 1)),
  ];
}
