// A head in its own frame: origin in the middle, y up, z forward, 224 mm from chin to crown.
import { ball, carve, common, ellipsoid, join, limb, mix, type P3 } from "./field.ts";

export interface Face {
  /** width of the jaw and fullness of the cheeks; 1 is the classical youth */
  jaw: number;
  cheek: number;
  /** strength of the brow ridge */
  brow: number;
  nose: { length: number; width: number; bridge: number };
  lips: number;
  /** how far the corners of the mouth rise, in millimetres */
  smile: number;
  /** 0 looks ahead, 1 looks down under lowered lids */
  lowered: number;
}

export const FACES: Record<string, Face> = {
  serene: { jaw: 1, cheek: 1, brow: 1, nose: { length: 1, width: 1, bridge: 1 }, lips: 1, smile: 1.6, lowered: 0.75 },
  youth: {
    jaw: 0.95,
    cheek: 1.12,
    brow: 0.85,
    nose: { length: 0.93, width: 0.95, bridge: 0.95 },
    lips: 1.12,
    smile: 2,
    lowered: 0.4,
  },
  stern: {
    jaw: 1.1,
    cheek: 0.9,
    brow: 1.35,
    nose: { length: 1.05, width: 1.08, bridge: 1.1 },
    lips: 0.85,
    smile: 0,
    lowered: 0.3,
  },
};

const EYE: P3 = [0.0315, 0.001, 0.0655];

/** Skull, jaw and the soft masses over them. */
function mass(x: number, y: number, z: number, face: Face): number {
  const { jaw, cheek, brow } = face;
  let d = ellipsoid(x, y, z, [0, 0.03, -0.012], [0.0745, 0.083, 0.095]);
  d = join(d, ellipsoid(x, y, z, [0, -0.03, 0.024], [0.0555 * jaw, 0.078, 0.058]), 0.045);
  d = join(d, limb(x, y, z, [0.0455 * jaw, -0.05, 0.0], [0.0125, -0.0965, 0.0645], 0.0145), 0.03);
  d = join(d, ellipsoid(x, y, z, [0.043, -0.019, 0.0495], [0.019, 0.0135, 0.0175 * cheek]), 0.026);
  d = join(d, ellipsoid(x, y, z, [0.031, -0.047, 0.0445], [0.022, 0.03, 0.0245 * cheek]), 0.024);
  d = join(d, ellipsoid(x, y, z, [0, 0.058, 0.05], [0.055, 0.04, 0.037]), 0.03);
  const ridge = 0.0056 * (0.6 + 0.4 * brow);
  d = join(d, limb(x, y, z, [0.009, 0.0185, 0.0785], [0.0315, 0.027, 0.0738], ridge, ridge), 0.02);
  d = join(d, limb(x, y, z, [0.0315, 0.027, 0.0738], [0.0505, 0.0165, 0.0572], ridge, ridge * 0.6), 0.02);
  return d;
}

/** Socket, ball and lids. The lids are two shells round the ball, cut along soft arcs. */
function eye(d: number, x: number, y: number, z: number, { lowered }: Face): number {
  let e = carve(d, ellipsoid(x, y, z, [0.0315, 0.004, 0.0945], [0.0215, 0.0145, 0.019]), 0.015);
  e = carve(e, ellipsoid(x, y, z, [0.0145, 0.004, 0.0935], [0.0065, 0.0105, 0.0105]), 0.009);
  e = join(e, ball(x, y, z, EYE, 0.0139), 0.0008);
  const across = (x - EYE[0] + 0.001) / 0.0165;
  const arch = Math.max(-0.6, 1 - across * across);
  const upper = EYE[1] + mix(0.0068, 0.0008, lowered) * arch - 0.0022 - 0.0022 * lowered;
  const lower = EYE[1] - 0.0052 * arch - 0.0024 - 0.0006 * lowered;
  const shell = ball(x, y, z, EYE, 0.0158);
  e = join(e, common(shell, upper - y, 0.0016), 0.0022);
  e = join(e, common(shell + 0.0004, y - lower, 0.0018), 0.0034);
  // the fold above the lid
  return carve(e, limb(x, y, z, [0.019, 0.0115, 0.0835], [0.045, 0.0105, 0.0735], 0.0014, 0.001), 0.004);
}

function nose(d: number, x: number, y: number, z: number, { nose: n }: Face): number {
  const tip = -0.0345 * n.length;
  let e = join(
    d,
    limb(
      x,
      y,
      z,
      [0, 0.018, 0.0795],
      [0, tip * 0.52, 0.0965 * (0.97 + 0.03 * n.bridge)],
      0.0058 * n.width,
      0.0062 * n.width,
    ),
    0.013,
  );
  e = join(e, limb(x, y, z, [0, tip * 0.52, 0.0955], [0, tip, 0.1065], 0.0064 * n.width, 0.0076 * n.width), 0.008);
  e = join(e, ellipsoid(x, y, z, [0.0092 * n.width, tip - 0.0032, 0.093], [0.0064 * n.width, 0.0058, 0.0105]), 0.008);
  return carve(e, ellipsoid(x, y, z, [0.0058, tip - 0.0105, 0.0985], [0.0031, 0.004, 0.0055]), 0.003);
}

function mouth(d: number, x: number, y: number, z: number, { lips, smile }: Face): number {
  const up = (smile / 1000) * Math.min(1, (x / 0.021) ** 2);
  const v = y - up;
  let e = join(d, ellipsoid(x, v, z, [0, -0.066, 0.0735], [0.031, 0.0225, 0.0165]), 0.016);
  // upper lip: a bow with a small beak, lower lip: two soft cushions
  e = join(e, limb(x, v, z, [0.0042, -0.0598, 0.0905], [0.0228, -0.0656, 0.0795], 0.0047 * lips, 0.0017), 0.005);
  e = join(e, limb(x, v, z, [0, -0.0622, 0.0905], [0.004, -0.0606, 0.0903], 0.004 * lips, 0.0042 * lips), 0.004);
  e = join(e, limb(x, v, z, [0.0035, -0.0722, 0.089], [0.0165, -0.0698, 0.0815], 0.0061 * lips, 0.0026), 0.0052);
  e = carve(e, limb(x, v, z, [0, -0.0662, 0.0962], [0.011, -0.0656, 0.092], 0.0016), 0.003);
  e = carve(e, limb(x, v, z, [0.011, -0.0656, 0.0915], [0.0235, -0.066, 0.081], 0.0015, 0.001), 0.003);
  e = carve(e, limb(x, y, z, [0, -0.05, 0.0968], [0, -0.0556, 0.0978], 0.002), 0.005);
  e = join(e, ellipsoid(x, y, z, [0, -0.0985, 0.0735], [0.0155, 0.0135, 0.0145]), 0.017);
  return carve(e, limb(x, y, z, [0, -0.0825, 0.0968], [0.01, -0.0822, 0.0938], 0.0044), 0.012);
}

function ear(x: number, y: number, z: number): number {
  const [dx, dy, dz] = [x - 0.0745 - 0.25 * Math.max(0, -z), y + 0.004, z + 0.012];
  const shell = ellipsoid(dx, dy, dz, [0, 0, 0], [0.0075, 0.0315, 0.0185]);
  const bowl = ellipsoid(dx, dy, dz, [0.008, -0.002, 0.003], [0.0068, 0.0205, 0.0105]);
  return carve(shell, bowl, 0.004);
}

export function head(X: number, y: number, z: number, face: Face): number {
  const x = Math.abs(X);
  let d = mass(x, y, z, face);
  if (z > 0.02 && y < 0.06) {
    d = eye(d, x, y, z, face);
    d = nose(d, x, y, z, face);
    d = mouth(d, x, y, z, face);
  }
  return join(d, ear(x, y, z), 0.006);
}
