// Hands with the forearm that carries them, in a close sleeve.
import { cross, ellipsoid, type Frame, into, join, limb, minus, outOf, type P3, plus, unit } from "./field.ts";
import { type Net, net } from "./nets.ts";
import type { Arm, Skeleton } from "./pose.ts";

/** How far each joint of each finger bends, in degrees, index to little; then the thumb's four points. */
interface Grip {
  curl: [number, number, number][];
  /** how wide the fingers spread */
  spread: number;
  thumb: [P3, P3, P3, P3];
  /** where the middle of a held thing lies, in the hand's own frame */
  holds: P3;
}

const even = (a: number, b: number, c: number): [number, number, number][] => [
  [a, b, c],
  [a + 3, b, c],
  [a + 6, b + 1, c],
  [a + 9, b + 2, c],
];

const GRIPS: Record<string, Grip> = {
  flat: {
    curl: even(4, 6, 4),
    spread: 0.3,
    thumb: [
      [0.02, -0.004, 0.026],
      [0.05, -0.008, 0.046],
      [0.08, -0.006, 0.052],
      [0.104, -0.004, 0.05],
    ],
    holds: [0.09, -0.02, 0],
  },
  /** round a rod of two to three centimetres */
  rod: {
    curl: even(46, 66, 40),
    spread: 0.5,
    thumb: [
      [0.02, -0.008, 0.024],
      [0.05, -0.03, 0.036],
      [0.076, -0.044, 0.026],
      [0.09, -0.05, 0.008],
    ],
    holds: [0.088, -0.034, 0],
  },
  /** a bowl for what rests on the palm */
  cradle: {
    curl: even(16, 22, 14),
    spread: 1.1,
    thumb: [
      [0.02, -0.006, 0.026],
      [0.05, -0.018, 0.052],
      [0.078, -0.034, 0.062],
      [0.098, -0.05, 0.06],
    ],
    holds: [0.085, -0.033, 0.01],
  },
  /** two fingers raised, two folded */
  blessing: {
    curl: [
      [2, 4, 3],
      [3, 5, 3],
      [58, 78, 40],
      [62, 80, 42],
    ],
    spread: 0.35,
    thumb: [
      [0.02, -0.01, 0.024],
      [0.048, -0.03, 0.036],
      [0.072, -0.046, 0.022],
      [0.086, -0.052, 0.002],
    ],
    holds: [0.09, -0.04, 0],
  },
};

const FINGERS = [
  { z: 0.031, bones: [0.043, 0.026, 0.021], r: 0.01 },
  { z: 0.0105, bones: [0.047, 0.029, 0.022], r: 0.0102 },
  { z: -0.0105, bones: [0.043, 0.027, 0.021], r: 0.0097 },
  { z: -0.03, bones: [0.034, 0.02, 0.018], r: 0.0086 },
];

type Bone = [P3, P3, number, number, number];

function bonesOf({ curl, spread, thumb }: Grip): Bone[] {
  const list: Bone[] = [];
  FINGERS.forEach(({ z, bones, r }, i) => {
    let p: P3 = [0.092 - 0.007 * Math.abs(i - 1), 0.004, z];
    let angle = -6;
    const fan = (1.2 - i) * 4 * spread;
    list.push([[0.012, 0, z * 0.55], p, 0.0125, 0.0112, 0.01]);
    bones.forEach((long, j) => {
      angle -= curl[i][j];
      const [a, f] = [(angle * Math.PI) / 180, (fan * Math.PI) / 180];
      const q: P3 = [p[0] + Math.cos(a) * long, p[1] + Math.sin(a) * long, p[2] + Math.sin(f) * long * Math.cos(a)];
      list.push([p, q, r * (1 - 0.07 * j), r * (0.95 - 0.09 * j), 0.0035]);
      p = q;
    });
  });
  list.push([thumb[0], thumb[1], 0.015, 0.0125, 0.012]);
  list.push([thumb[1], thumb[2], 0.0115, 0.0102, 0.005]);
  list.push([thumb[2], thumb[3], 0.0102, 0.008, 0.004]);
  return list;
}

/** Wrist at the origin, x along the fingers, y out of the back of the hand, z towards the thumb. */
function handFrame(wrist: P3, { fingers, back }: Arm, side: number): Frame {
  const x = unit(fingers);
  const z = unit(side > 0 ? cross(x, back) : cross(back, x));
  return { at: wrist, x, y: side > 0 ? cross(z, x) : cross(x, z), z };
}

export const held = (bones: Skeleton, i: number, arm: Arm): P3 =>
  outOf(handFrame(bones.wrist[i], arm, i ? -1 : 1), GRIPS[arm.grip].holds);

/** `i` is 0 for the left arm (+x), 1 for the right. */
export function hand(bones: Skeleton, i: number, arm: Arm): Net {
  const frame = handFrame(bones.wrist[i], arm, i ? -1 : 1);
  const parts = bonesOf(GRIPS[arm.grip]);
  const [elbow, wrist] = [bones.elbow[i], bones.wrist[i]];
  const back = unit(minus(elbow, wrist));
  const cuff = plus(wrist, back, 0.035);
  const field = (X: number, Y: number, Z: number): number => {
    const [x, y, z] = into(frame, [X, Y, Z]);
    let d = ellipsoid(x, y, z, [0.05, -0.003, 0], [0.054, 0.0145, 0.04]);
    d = join(d, limb(X, Y, Z, cuff, wrist, 0.0245, 0.0225), 0.02);
    d = join(d, limb(x, y, z, [0, 0, 0], [0.015, 0, 0], 0.0225), 0.02);
    if (x > -0.02) for (const [a, b, r1, r2, k] of parts) d = join(d, limb(x, y, z, a, b, r1, r2), k);
    // the close sleeve: fine rings where it is pushed up the arm
    const along = (X - wrist[0]) * back[0] + (Y - wrist[1]) * back[1] + (Z - wrist[2]) * back[2];
    const rings = 0.0011 * Math.sin(along * 430 + 3 * Math.sin(X * 50 + Y * 34));
    return Math.min(d, limb(X, Y, Z, plus(wrist, back, 0.045), plus(wrist, back, 0.235), 0.0305, 0.042) + rings);
  };
  const ends = [
    wrist,
    elbow,
    plus(wrist, frame.x, 0.2),
    plus(plus(wrist, frame.x, 0.1), frame.y, -0.1),
    plus(plus(wrist, frame.x, 0.06), frame.z, 0.08),
  ];
  const low = [0, 1, 2].map((k) => Math.min(...ends.map((p) => p[k])) - 0.055) as unknown as P3;
  const high = [0, 1, 2].map((k) => Math.max(...ends.map((p) => p[k])) + 0.055) as unknown as P3;
  return net(field, low, high, 0.0022);
}
