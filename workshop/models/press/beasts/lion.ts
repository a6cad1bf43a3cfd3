import { bone, pair } from "../forms.ts";
import type { Beast } from "./beast.ts";

/** Tongues of hair that lie back from a face, ring after ring. */
const mane = Array.from({ length: 45 }, (_, i) => {
  const [ring, a] = [i % 3, ((Math.floor(i / 3) + (i % 3) / 2) / 15) * 2 * Math.PI];
  const at = (x: number, r: number, thick: number): string =>
    `${x - 0.12 * ring - 0.1 * Math.sin(a)} ${0.98 - 0.07 * ring + Math.sin(a) * r} ${Math.cos(a) * r} ${thick}`;
  return bone(
    [at(0.58, 0.12, 0.045), at(0.5, 0.2 + 0.015 * ring, 0.042), at(0.4, 0.235 + 0.02 * ring, 0.008)].join(),
    0.004,
  );
});

export const lion: Beast = {
  limbs: [
    bone("0.3 0.7 0 0.18, 0 0.73 0 0.14, -0.36 0.75 0 0.15", 0.08),
    bone("0.38 0.82 0 0.16, 0.52 0.98 0 0.15", 0.06),
    bone("0.58 1.03 0 0.125, 0.69 0.99 0 0.078, 0.735 0.975 0 0.066"),
    pair("0.56 1.13 0.085 0.032, 0.57 1.16 0.09 0.028", 0.01),
    ...mane,
    bone("-0.48 0.82 0 0.028, -0.72 0.72 0 0.024, -0.86 0.9 0 0.022, -0.78 1.12 0 0.02"),
    bone("-0.78 1.12 0 0.045, -0.74 1.22 0 0.05, -0.7 1.32 0 0.006", 0.01),
    pair("0.28 0.64 0.1 0.11, 0.3 0.36 0.11 0.062, 0.3 0.08 0.11 0.05, 0.37 0.05 0.11 0.055", 0.04),
    pair(
      "-0.36 0.7 0.09 0.14, -0.26 0.42 0.11 0.075, -0.44 0.26 0.11 0.045, -0.4 0.07 0.11 0.042, -0.33 0.05 0.11 0.055",
      0.04,
    ),
  ],
  eye: [0.665, 1.05, 0.062],
  step: 0.011,
  marks: ([x, y, z]) => {
    const hair = x < 0.62 && x > 0.1 && y > 0.68 && Math.hypot(y - 0.95, z) > 0.13 + 0.5 * Math.max(0, x - 0.5);
    return hair || (x < -0.6 && y > 1.08) ? 1 : 0;
  },
};
