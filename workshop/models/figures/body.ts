// The body under the robe, eight heads tall. The cloth falls over it; neck and shoulders also show.
import { ellipsoid, type Field, join, limb } from "./field.ts";
import type { Skeleton } from "./pose.ts";

export interface Build {
  /** width of the shoulders, depth of the breast, width of the hips; 1 is the classical youth */
  shoulders: number;
  breast: number;
  hips: number;
}

export const torso =
  (bones: Skeleton, { shoulders, breast, hips }: Build): Field =>
  (x, y, z) => {
    const a = Math.hypot(x, 0.014); // both halves meet without a seam
    let d = ellipsoid(x, y, z, [0, 1.3, -0.005], [0.15 * shoulders, 0.17, 0.1]);
    const girdle = 0.125 * shoulders;
    d = join(d, limb(x, y, z, [-girdle, 1.42, -0.015], [girdle, 1.42, -0.015], 0.056), 0.07);
    d = join(d, limb(a, y, z, [0.02, 1.505, -0.022], [0.135, 1.435, -0.018], 0.034, 0.05), 0.04);
    d = join(d, ellipsoid(a, y, z, [0.066, 1.315, 0.062], [0.07, 0.058, 0.04 * breast]), 0.05);
    d = join(d, ellipsoid(x, y, z, [0, 1.11, 0], [0.122 * (0.5 + 0.5 * shoulders), 0.12, 0.088]), 0.09);
    d = join(d, ellipsoid(x, y, z, [0, 0.96, -0.005], [0.163 * hips, 0.115, 0.108]), 0.09);
    for (const i of [0, 1]) {
      d = join(d, limb(x, y, z, bones.hip[i], bones.knee[i], 0.086, 0.056), 0.05);
      d = join(d, limb(x, y, z, bones.knee[i], bones.ankle[i], 0.055, 0.038), 0.03);
    }
    return join(d, limb(x, y, z, [0, 1.455, -0.022], [-0.002, 1.578, 0.002], 0.055, 0.045), 0.05);
  };

export const arm =
  (bones: Skeleton, i: number): Field =>
  (x, y, z) =>
    join(
      limb(x, y, z, bones.shoulder[i], bones.elbow[i], 0.054, 0.042),
      limb(x, y, z, bones.elbow[i], bones.wrist[i], 0.042, 0.027),
      0.02,
    );

export function body(bones: Skeleton, build: Build): Field {
  const [trunk, left, right] = [torso(bones, build), arm(bones, 0), arm(bones, 1)];
  return (x, y, z) => join(join(trunk(x, y, z), left(x, y, z), 0.04), right(x, y, z), 0.04);
}
