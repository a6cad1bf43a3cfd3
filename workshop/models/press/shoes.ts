// Feet in pointed shoes.

import { between, minus, type P3, plus } from "../figures/field.ts";
import type { Surface } from "../figures/figure.ts";
import { bone, grown, joined } from "./forms.ts";

/** A pointed shoe in place of each foot, and the skin that is left. */
export function shod({ pos, nor, idx }: Surface, feet: P3[]): { skin: Surface; shoes: Surface } {
  const of = (i: number): number => {
    const p: P3 = [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];
    const [a, b] = feet.map((foot) => Math.hypot(...minus(p, foot)));
    const k = a < b ? 0 : 1;
    return p[1] < feet[k][1] && Math.min(a, b) < 0.25 ? k : -1;
  };
  const shoes = feet.map((ankle, k) => {
    let [tip, far] = [ankle, 0];
    for (let i = 0; i < pos.length / 3; i++) {
      const p: P3 = [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];
      if (of(i) === k && Math.hypot(...minus(p, ankle)) > far) [tip, far] = [p, Math.hypot(...minus(p, ankle))];
    }
    const at = (t: number, up: number, r: number): string => [...plus(between(ankle, tip, t), [0, up, 0]), r].join(" ");
    const heel = [at(0, 0.04, 0.04), at(0.02, -0.02, 0.042), at(-0.18, -0.035, 0.033)];
    const toe = [at(0.05, -0.012, 0.042), at(0.62, 0.004, 0.041), at(0.95, 0.004, 0.022), at(1.28, 0.012, 0.005)];
    return grown([bone(heel.join(), 0.02), bone(toe.join(), 0.02)], 0.007);
  });
  return { skin: { pos, nor, idx: idx.filter((_, t) => of(idx[t - (t % 3)]) < 0) }, shoes: joined(shoes) };
}
