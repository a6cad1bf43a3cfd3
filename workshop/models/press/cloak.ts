// A cloak hangs from the head or the shoulders round all that a person wears: the hull of the figure, laid in folds.

import { between, limb, mix, smooth } from "../figures/field.ts";
import type { Surface } from "../figures/figure.ts";
import { meshNormals } from "../figures/nets.ts";
import type { Player } from "./cast.ts";

export interface Cloak {
  hood?: boolean;
  /** how wide it stands open in front, in degrees to each side; and where it ends, as a share of the height */
  open: number;
  hem: number;
  folds?: number;
}

const ROWS = 90;
const ROUND = 180;

export function cloak(
  { skin, hair, cloth, joints, head }: Player,
  { hood = false, open, hem, folds = 11 }: Cloak,
): Surface {
  const neck = joints.neck01;
  const eyes = (joints["eye.L"][1] + joints["eye.R"][1]) / 2;
  let crown = 0;
  for (const { pos } of [skin, ...hair])
    for (let i = 0; i < pos.length; i += 3)
      if (Math.hypot(pos[i] - joints.head[0], pos[i + 2] - joints.head[2]) < 0.16) crown = Math.max(crown, pos[i + 1]);
  const top = hood ? crown + 0.03 : neck[1] + 0.025;
  const low = crown * hem;
  // an arm that reaches out comes through the opening
  const arms = (["L", "R"] as const).filter(
    (s) => Math.hypot(joints[`finger3-1.${s}`][0] - neck[0], joints[`finger3-1.${s}`][2] - neck[2]) > 0.36,
  );
  const reaching = (x: number, y: number, z: number): boolean =>
    arms.some(
      (s) =>
        limb(
          x,
          y,
          z,
          between(joints[`lowerarm01.${s}`], joints[`wrist.${s}`], 0.4),
          joints[`finger3-1.${s}`],
          0.09,
          0.2,
        ) < 0,
    );
  const line = (y: number): [number, number] => {
    // from the feet through the hips to the head
    const [hip, high] = [joints.spine05, hood ? joints.head : neck];
    if (y < hip[1]) return [hip[0], hip[2]];
    const t = Math.min(1.15, (y - hip[1]) / (high[1] - hip[1]));
    return [mix(hip[0], high[0], t), mix(hip[2], high[2] + 0.01, t)];
  };
  const r = new Float32Array(ROWS * ROUND);
  for (const { pos } of [skin, ...hair, ...cloth])
    for (let i = 0; i < pos.length; i += 3) {
      const row = Math.round(((top - pos[i + 1]) / (top - low)) * (ROWS - 1));
      if (row < 0 || row >= ROWS) continue;
      const [cx, cz] = line(pos[i + 1]);
      const [x, z] = [pos[i] - cx, pos[i + 2] - cz];
      const o = row * ROUND + (Math.round((Math.atan2(x, z) / (2 * Math.PI)) * ROUND + ROUND) % ROUND);
      const far = Math.hypot(x, z);
      if (far < (pos[i + 1] > neck[1] ? 0.17 : 0.36) && far > r[o] && !reaching(pos[i], pos[i + 1], pos[i + 2]))
        r[o] = far;
    }
  // cloth spans hollows and never falls inwards
  let hull = r;
  for (let pass = 0; pass < 26; pass++) {
    const next = hull.slice();
    for (let j = 0; j < ROWS; j++)
      for (let i = 0; i < ROUND; i++) {
        const o = j * ROUND + i;
        const [a, b] = [hull[j * ROUND + ((i + 1) % ROUND)], hull[j * ROUND + ((i + ROUND - 1) % ROUND)]];
        const [c, d] = [hull[Math.max(0, j - 1) * ROUND + i], hull[Math.min(ROWS - 1, j + 1) * ROUND + i]];
        next[o] = Math.max(r[o], (a + b + c + d) / 4);
      }
    hull = next;
    for (let o = 12 * ROUND; o < hull.length; o++) hull[o] = Math.max(hull[o], hull[o - ROUND] * 0.994);
  }
  const ahead = Math.atan2(head[2][0], head[2][2]);
  const pos = new Float32Array(ROWS * (ROUND + 1) * 3);
  const idx: number[] = [];
  const chin = eyes - 0.13;
  for (let j = 0; j < ROWS; j++) {
    const y = top - ((top - low) * j) / (ROWS - 1);
    const [cx, cz] = line(y);
    const fall = smooth(neck[1], low, y);
    // the gap: round the face under a hood, closed at the throat, open below
    const face = hood ? Math.sqrt(Math.max(0, 1 - ((y - eyes + 0.02) / 0.13) ** 2)) * 52 : 0;
    const gap = ((Math.max(face, y < chin ? open * smooth(chin, chin - 0.4, y) : 0, 1.5) * Math.PI) / 180) as number;
    for (let i = 0; i <= ROUND; i++) {
      const a = ahead + gap + (i / ROUND) * (2 * Math.PI - 2 * gap);
      const at = ((a / (2 * Math.PI)) * ROUND + 2 * ROUND) % ROUND;
      const o = j * ROUND;
      const far = mix(hull[o + (Math.floor(at) % ROUND)], hull[o + ((Math.floor(at) + 1) % ROUND)], at % 1);
      const wave = Math.sin(folds * a + 1.3 * Math.sin(2 * a + 1) + 0.8 * fall);
      const fold = (0.5 + 0.5 * wave) ** 1.6 * (0.006 + 0.065 * fall) + 0.004 * Math.sin(23 * a + 9 * y);
      // round over the crown, close about the neck
      const most = hood
        ? 0.15 * Math.sqrt(Math.max(0, 1 - Math.max(0, 1 - (top - y) / 0.11) ** 2)) + 2.2 * Math.max(0, top - 0.24 - y)
        : 0.068 + 2.4 * (top - y);
      const radius = Math.min(far, most) + 0.014 + fold + (hood && y > chin ? 0.012 : 0);
      pos.set([cx + Math.sin(a) * radius, y, cz + Math.cos(a) * radius], 3 * (j * (ROUND + 1) + i));
      const p = j * (ROUND + 1) + i;
      if (i && j) idx.push(p - ROUND - 2, p - 1, p, p - ROUND - 2, p, p - ROUND - 1);
    }
  }
  return { pos, nor: meshNormals(pos, idx), idx: new Uint32Array(idx) };
}
