// Ropes wound round somebody's arms and breast, as tight as the clothes allow.
import { dot, minus, type P3, plus, unit } from "../figures/field.ts";
import { wire } from "../kit/turned.ts";
import type { Player } from "./cast.ts";
import { solid } from "./forms.ts";
import { long, type Piece, piece } from "./things/shapes.ts";

const ROUND = 36;

export function ropes({ skin, cloth, joints }: Player, colour: string): Piece[] {
  const [hip, neck] = [joints.spine05, joints.neck01];
  const up = unit(minus(neck, hip));
  const far = dot(minus(neck, hip), up);
  return [0.26, 0.36, 0.5, 0.6].map((share, n) => {
    const middle = plus(hip, up, far * share);
    const r = new Array<number>(ROUND).fill(0.08);
    for (const { pos } of [skin, cloth[0]])
      for (let i = 0; i < pos.length; i += 3) {
        const d = minus([pos[i], pos[i + 1], pos[i + 2]], middle);
        const [x, z] = [d[0], d[2]];
        if (Math.abs(dot(d, up)) > 0.018 || Math.hypot(x, z) > 0.34) continue;
        const k = (Math.round((Math.atan2(x, z) / (2 * Math.PI)) * ROUND) + ROUND) % ROUND;
        r[k] = Math.max(r[k], Math.hypot(x, z));
      }
    // a rope spans the hollows
    for (let pass = 0; pass < 12; pass++)
      for (let k = 0; k < ROUND; k++)
        r[k] = Math.max(r[k], ((r[(k + 1) % ROUND] + r[(k + ROUND - 1) % ROUND]) / 2) * 0.992);
    const points = r.map((v, k): P3 => {
      const a = (k / ROUND) * 2 * Math.PI;
      return [
        middle[0] + Math.sin(a) * (v + 0.006),
        middle[1] + 0.014 * Math.sin(a + n),
        middle[2] + Math.cos(a) * (v + 0.006),
      ];
    });
    return piece(colour, solid(wire(points as [number, number, number][], 0.011, { closed: true, steps: 140 })), long);
  });
}
