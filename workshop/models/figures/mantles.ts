// What is worn over a gown or over armour: cut flat, laid round the figure's hull, and left to fall.
import { Vector3 } from "three";
import { move, scale, turn } from "../kit/mesh.ts";
import { lathe } from "../kit/turned.ts";
import { drawn } from "../kit/wrapped.ts";
import { between, limb, mix, type P3, smooth } from "./field.ts";
import { type Surface, surface } from "./figure.ts";
import { hullOf } from "./hull.ts";
import type { Skeleton } from "./joints.ts";
import { room } from "./near.ts";
import { compact } from "./smooth.ts";
import { merged, packed, piping } from "./trim.ts";
import { at, draped, type Sheet } from "./weave.ts";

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

/** A grid of points: `place` takes shares from 0 to 1 to a place in space and a place in the cut. */
function grid(columns: number, rows: number, place: (u: number, v: number) => [P3, P3]): Sheet {
  const [pos, flat]: number[][] = [[], []];
  const quads: number[][] = [];
  for (let j = 0; j <= rows; j++)
    for (let i = 0; i <= columns; i++) {
      const [p, q] = place(i / columns, j / rows);
      pos.push(...p);
      flat.push(...q);
      const o = j * (columns + 1) + i;
      if (i && j) quads.push([o - columns - 2, o - 1, o, o - columns - 1]);
    }
  return { pos: new Float32Array(pos), flat: new Float32Array(flat), quads };
}

/** A hand that reaches out throws the cloak back over its shoulder. */
function reaches(skeleton: Skeleton, side: "L" | "R"): boolean {
  const [hand, neck] = [skeleton.place(`finger3-1.${side}`), skeleton.place("neck01")];
  return Math.hypot(hand.x - neck.x, hand.z - neck.z) > 0.3 * skeleton.size;
}

const placeOf = (skeleton: Skeleton, name: string): P3 => skeleton.place(name).toArray();

function resting(
  sheet: Sheet,
  under: Surface[],
  held: (flat: P3) => boolean,
  patience: number[],
  stiff: number,
  sewnOn?: (flat: P3) => boolean,
): Surface[] {
  const cloth = draped(sheet, held, room(merged(under), 0.012, 0.01), { patience, stiff: mix(0.008, 0.1, stiff) });
  const whole = surface(cloth);
  if (!sewnOn) return [whole];
  const parts = [false, true].map((on) => {
    const quads = cloth.quads.filter((q) => q.every((i) => sewnOn(at(cloth.flat, i))) === on);
    const part = compact(quads);
    const pos = Float32Array.from(part.from.flatMap((i) => at(whole.pos, i)));
    const nor = Float32Array.from(part.from.flatMap((i) => at(whole.nor, i)));
    // what is sewn on lies a little higher
    return { pos: on ? pos.map((v, i) => v + nor[i] * 0.0035) : pos, nor, quads: part.quads };
  });
  const [plain, border] = parts.map(({ pos, nor, quads }) => ({ pos, nor, idx: surface({ pos, quads }).idx }));
  return [plain, border, packed(piping(border))];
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

/** A cloth over the head: from the brow back over the crown and down. */
export interface Veil {
  /** metres: from ear to ear and beyond, and from the brow to the hem behind */
  wide: number;
  long: number;
  /** how far behind the hairline it begins: less than 0 shades the face */
  back: number;
  /** 1 is cut from a flat cloth, 0.5 falls with few folds */
  full: number;
  stiff: number;
}

export const VEIL: Veil = { wide: 1.15, long: 1, back: 0.01, full: 0.6, stiff: 0 };

export function veil(skeleton: Skeleton, under: Surface[], cut: Veil = VEIL, patience = [280, 120, 40]): Surface[] {
  const { size } = skeleton;
  const up = new Vector3(0, 0.105, -0.012).multiplyScalar(size).applyQuaternion(skeleton.turnOf("head"));
  const crown = skeleton.place("head").clone().add(up).toArray();
  const hull = hullOf(under, crown);
  const ahead = new Vector3(0, 0, 1).applyQuaternion(skeleton.turnOf("head"));
  const facing = (Math.atan2(ahead.x, ahead.z) * 180) / Math.PI;
  const brow = (0.14 - cut.back) * size;
  // cut round like the head itself, then like a bell
  const round = (far: number): [number, number] => {
    const [r, bend] = [0.11 * size, Math.acos(cut.full)];
    const a = Math.min(bend, far / r);
    const more = far - a * r;
    return [r * Math.sin(a) + more * Math.cos(a), r * Math.cos(a) - more * Math.sin(a)];
  };
  const sheet = grid(54, 48, (u, v) => {
    const [x, y] = [(u - 0.5) * cut.wide * size, brow - v * cut.long * size];
    const [far, turn] = [Math.hypot(x, y), Math.atan2(x, y)];
    const [r, deep] = round(far);
    const fold = 0.008 + 0.004 * Math.sin(x * 31 + Math.sin(y * 8));
    return [hull.down(facing + (turn * 180) / Math.PI, 9, far, fold), [r * Math.sin(turn), r * Math.cos(turn), deep]];
  });
  // it is pinned to the hair above the brow
  const held = ([x, y]: P3): boolean =>
    Math.hypot(x, y) < 0.035 * size || (y > round(brow)[0] - 0.008 && Math.abs(x) < 0.03 * size);
  return resting(sheet, under, held, patience, cut.stiff);
}

/**
 * A mantle as philosophers and prophets wear it: tucked in before the left hip, it runs round the right side under the
 * arm, up over the back and the left shoulder, and hangs down in front.
 */
export interface Mantle {
  /** metres from its upper edge to its hem */
  long: number;
  /** how much wider the cloth is than the way it takes: more makes more folds */
  full: number;
  stiff: number;
}

export const MANTLE: Mantle = { long: 0.95, full: 1.35, stiff: 0 };

export function mantle(
  skeleton: Skeleton,
  under: Surface[],
  cut: Mantle = MANTLE,
  patience = [280, 120, 40],
): Surface[] {
  const { size } = skeleton;
  const [neck, hip, elbow, hand] = ["neck01", "spine05", "lowerarm01.R", "finger3-1.R"].map((n) =>
    placeOf(skeleton, n),
  );
  const shoulder = placeOf(skeleton, "upperarm01.R");
  const isArm = (p: P3): boolean =>
    p[0] < hip[0] - 0.1 * size &&
    Math.min(limb(...p, shoulder, elbow, 0.1 * size), limb(...p, elbow, hand, 0.13 * size)) < 0;
  const hull = hullOf(
    under,
    [hip[0], 0, hip[2]],
    (p) => !isArm(p) && (p[1] < neck[1] || Math.hypot(p[0] - neck[0], p[2] - neck[2]) < 0.09 * size),
  );
  const [waist, top] = [hip[1] + 0.1 * size, neck[1] + 0.015 * size];
  // from the left hip over front, right side and back to the left shoulder, and on to its front
  const [first, last] = [48, 48 - 360 - 18];
  const high = (angle: number): number => mix(waist, top, smooth(-95, -215, angle));
  const across = 1.15 * size * cut.full;
  const sheet = grid(96, 34, (u, v) => {
    const angle = mix(first, last, u);
    const far = v * cut.long * size;
    const over = smooth(-190, -240, angle);
    const fold = 0.012 + 0.012 * over + 0.007 * (1 + Math.sin(angle * 0.19 + 2 * v));
    // on the shoulder it lies beside the neck
    return [hull.down(angle, high(angle), far + 0.055 * size * over, fold), [u * across, far, 0]];
  });
  const tied = (x: number): number => x / across;
  const held = ([x, y]: P3): boolean => y < 0.004 && (tied(x) < 0.3 || (tied(x) > 0.68 && tied(x) < 0.9));
  return resting(sheet, under, held, patience, cut.stiff);
}
