// Armour made to measure: a smooth shell round the trunk and all that is worn there, with straps and shoulder caps.

import { between, limb, mix, type P3, smooth } from "../figures/field.ts";
import type { Surface } from "../figures/figure.ts";
import { meshNormals } from "../figures/nets.ts";
import type { Player } from "./cast.ts";
import { bone, grown, NOTHING } from "./forms.ts";
import { long, type Piece, piece } from "./things/shapes.ts";

const ROWS = 50;
const ROUND = 120;

/** The farthest point in each direction, then smoothed, so that the shell spans folds and hollows. */
function shell({ skin, cloth, joints }: Player): { pos: Float32Array; low: P3[] } {
  const [hip, neck] = [joints.spine05, joints.neck01];
  const skirt = cloth[1];
  const [foot, top] = [hip[1] - 0.05, neck[1] - 0.045];
  const arms = ["L", "R"].map((s) =>
    [`upperarm01.${s}`, `lowerarm01.${s}`, `wrist.${s}`, `finger3-3.${s}`].map((j) => joints[j]),
  );
  const isArm = (x: number, y: number, z: number): boolean =>
    arms.some(
      ([a, b, c, d]) =>
        Math.min(limb(x, y, z, between(a, b, 0.2), b, 0.085), limb(x, y, z, b, c, 0.1), limb(x, y, z, c, d, 0.09)) < 0,
    );
  const middle = (y: number): [number, number] => {
    const t = (y - hip[1]) / (neck[1] - hip[1]);
    return [mix(hip[0], neck[0], t), mix(hip[2], neck[2], t)];
  };
  let r = new Float32Array(ROWS * ROUND);
  for (const { pos } of [skin, cloth[0], skirt])
    for (let i = 0; i < pos.length; i += 3) {
      const row = Math.round(((pos[i + 1] - foot) / (top - foot)) * (ROWS - 1));
      if (row < 0 || row >= ROWS || (pos !== skirt.pos && isArm(pos[i], pos[i + 1], pos[i + 2]))) continue;
      const [cx, cz] = middle(pos[i + 1]);
      const [x, z] = [pos[i] - cx, pos[i + 2] - cz];
      const o = row * ROUND + (Math.round((Math.atan2(x, z) / (2 * Math.PI)) * ROUND + ROUND) % ROUND);
      r[o] = Math.max(r[o], Math.min(0.21, Math.hypot(x, z)));
    }
  for (let pass = 0; pass < 24; pass++)
    r = r.map((far, o) => {
      const [j, i] = [Math.floor(o / ROUND), o % ROUND];
      const near = [
        r[j * ROUND + ((i + 1) % ROUND)],
        r[j * ROUND + ((i + ROUND - 1) % ROUND)],
        r[Math.min(ROWS - 1, j + 1) * ROUND + i],
        r[Math.max(0, j - 1) * ROUND + i],
      ];
      const mean = near.reduce((a, b) => a + b, 0) / 4;
      return pass < 14 ? Math.max(far, mean) : (far + mean) / 2;
    });
  const pos = new Float32Array(3 * ROWS * (ROUND + 1));
  for (let j = 0; j < ROWS; j++)
    for (let i = 0; i <= ROUND; i++) {
      const y = mix(foot, top, j / (ROWS - 1));
      const [cx, cz] = middle(y);
      const a = (i / ROUND) * 2 * Math.PI;
      // flared over the hips
      const far =
        (r[j * ROUND + (i % ROUND)] + 0.012 + 0.02 * smooth(8, 0, j)) * (1 - 0.16 * smooth(ROWS - 9, ROWS, j));
      pos.set([cx + Math.sin(a) * far, y, cz + Math.cos(a) * far], 3 * (j * (ROUND + 1) + i));
    }
  const low = Array.from({ length: ROUND }, (_, i): P3 => [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]]);
  return { pos, low };
}

/** `own` carries a place on the card back to where the figure was made. */
export function cuirass(who: Player, colour: string, own: (p: P3) => P3): Piece[] {
  const { pos, low } = shell(who);
  const idx: number[] = [];
  for (let j = 1; j < ROWS; j++)
    for (let i = 1; i <= ROUND; i++) {
      const p = j * (ROUND + 1) + i;
      idx.push(p - ROUND - 2, p - ROUND - 1, p, p - ROUND - 2, p, p - 1);
    }
  const plate: Surface = { pos, nor: meshNormals(pos, idx), idx: new Uint32Array(idx) };
  const [foot, breast] = [low[0][1], who.joints.neck01[1] - 0.17];
  const becomes = (p: P3): number => {
    const y = own(p)[1];
    return y < foot + 0.028 || Math.abs(y - breast) < 0.009 ? 1 : 0;
  };
  const straps = low
    .filter((_, i) => i % 7 === 0)
    .map(([x, y, z]) =>
      bone(
        `${x} ${y} ${z} 0.024, ${x * 1.12} ${y - 0.09} ${z * 1.12} 0.026, ${x * 1.14} ${y - 0.12} ${z * 1.14} 0.012`,
        0.001,
      ),
    );
  const caps = (["L", "R"] as const).map((s) => {
    const [a, b] = [who.joints[`upperarm01.${s}`], who.joints[`lowerarm01.${s}`]];
    const at = (t: number, up: number, r: number): string => {
      const [x, y, z] = between(a, b, t);
      return `${x} ${y + up} ${z} ${r}`;
    };
    return [
      bone([at(0.04, 0.02, 0.082), at(0.16, 0.008, 0.09)].join(), 0.001),
      bone([at(0.32, 0, 0.088), at(0.4, 0, 0.086)].join(), 0.001),
    ];
  });
  return [
    { mesh: plate, colour, becomes, plain: true },
    { mesh: NOTHING, colour: "gold", plain: true },
    piece("gold", grown(straps, 0.008), long),
    ...caps.map((cap) => piece(colour, grown(cap, 0.009), { plain: true })),
  ];
}
