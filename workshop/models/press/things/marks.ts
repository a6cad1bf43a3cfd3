// What heads bear besides hats: bands, horns and signs over them. Made round the brow, like hats.

import { ring } from "../../kit/region.ts";
import { wire } from "../../kit/turned.ts";
import { bone, grown, solid } from "../forms.ts";
import { long, piece, rod, slab, type Things, turned } from "./shapes.ts";

/** Cloth wound round a head between two heights. */
const band = (low: number, high: number, r: number) => {
  const mesh = turned(`${r} ${low}, ${r + 0.008} ${low + 0.008}, ${r + 0.008} ${high - 0.008}, ${r} ${high}`, 50);
  const pos = mesh.pos.map((v, i) => (i % 3 === 0 ? v * 0.96 : i % 3 === 2 ? v * 1.1 - 0.004 : v));
  return { ...mesh, pos };
};

export const MARKS: Things = {
  blindfold: () => [
    piece("own", band(-0.112, -0.055, 0.1)),
    piece("own", rod("0.02 -0.08 -0.12, 0.06 -0.13 -0.15, 0.05 -0.22 -0.14", 0.014, 0.008)),
    piece("own", rod("-0.02 -0.08 -0.12, -0.05 -0.15 -0.15, -0.07 -0.25 -0.13", 0.014, 0.008)),
  ],
  bandage: () => [piece("own", band(-0.035, 0.005, 0.104)), piece("own", band(-0.012, 0.03, 0.101))],
  halo: () => [piece("own", slab(ring(0.2, 0.182), 0.006, [0, -0.02, -0.1]), { fine: 0.7, dark: -0.4 })],
  /** a lying eight over the crown */
  eight: () => {
    const loop = Array.from({ length: 24 }, (_, i): [number, number, number] => {
      const a = (i / 24) * 2 * Math.PI;
      const k = 0.15 / (1 + Math.sin(a) ** 2);
      return [k * Math.cos(a), 0.235 + k * Math.sin(a) * Math.cos(a) * 1.15, 0.012 * Math.sin(a)];
    });
    return [piece("own", solid(wire(loop, 0.0105, { closed: true, steps: 160 })), long)];
  },
  /** a ram's */
  horns: () =>
    [1, -1].map((s) =>
      piece(
        "own",
        grown(
          [
            bone(
              `${s * 0.05} 0.04 0.04 0.03, ${s * 0.1} 0.13 0.02 0.03, ${s * 0.19} 0.15 0 0.026, ${s * 0.24} 0.07 0.01 0.022, ${s * 0.2} 0 0.04 0.016, ${s * 0.155} 0.03 0.06 0.006`,
              0.006,
            ),
          ],
          0.007,
        ),
        long,
      ),
    ),
};
