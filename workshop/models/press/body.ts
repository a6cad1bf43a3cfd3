// Where things are on a body: legs, parting, face, what cloth hides, and a hand alone.
import { between, dot, limb, minus, type P3, plus } from "../figures/field.ts";
import type { Surface } from "../figures/figure.ts";
import type { Player } from "./cast.ts";
import { NOTHING } from "./forms.ts";

/** 1 and 2 for the left and the right leg: what lies nearer to its bones than to those of the arms. */
export function legOf(joints: Player["joints"], waist: number): (p: P3) => number {
  const near = (p: P3, chain: string[], s: string): number =>
    Math.min(...chain.slice(1).map((b, i) => limb(...p, joints[`${chain[i]}.${s}`], joints[`${b}.${s}`], 0)));
  return (p) => {
    if (p[1] > waist) return 0;
    const [left, right] = ["L", "R"].map((s) => near(p, ["upperleg01", "lowerleg01", "foot"], s));
    const arm = Math.min(...["L", "R"].map((s) => near(p, ["lowerarm01", "wrist", "finger3-1"], s)));
    return Math.min(left, right) > arm ? 0 : left < right ? 1 : 2;
  };
}

/** Locks that meet at the parting: so many lines would make a blot. */
export const partingOf = ({ joints, head: [left, up, ahead] }: Player): ((p: P3) => number) => {
  const size = Math.hypot(...minus(joints["eye.L"], joints["eye.R"])) / 0.062;
  return (p) => {
    const d = minus(p, joints.head);
    const [u, v, w] = [left, up, ahead].map((axis) => dot(d, axis) / size);
    return Math.abs(u) < 0.034 && v > 0.1 && w > -0.04 ? 1 : 0;
  };
};

/** Skin that a gown hides: left in, it shows through thin cloth. */
export function uncovered(skin: Surface, joints: Player["joints"], low: number): Surface {
  const [hip, neck] = [joints.spine05, joints.neck01];
  const up = minus(neck, hip);
  const arms = ["L", "R"].map((s) => [joints[`upperarm01.${s}`], joints[`lowerarm01.${s}`], joints[`finger3-1.${s}`]]);
  const hidden = (p: P3): boolean => {
    const t = dot(minus(p, hip), up) / dot(up, up);
    if (t < low || t > 0.62 || Math.hypot(...minus(minus(p, hip), up.map((v) => v * t) as unknown as P3)) > 0.2)
      return false;
    return arms.every(([a, b, c]) => Math.min(limb(...p, between(a, b, 0.5), b, 0.07), limb(...p, b, c, 0.08)) > 0);
  };
  const { pos, nor, idx } = skin;
  const at = (i: number): P3 => [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];
  return { pos, nor, idx: idx.filter((_, i) => !hidden(at(idx[i - (i % 3)]))) };
}

/** Where a face is drawn by hand, 0 to 1: the mouth wholly, the rest almost. */
export const faceOf = ({ joints, head: [left, up, ahead] }: Player): ((p: P3) => number) => {
  const eyes = between(joints["eye.L"], joints["eye.R"], 0.5);
  const size = Math.hypot(...minus(joints["eye.L"], joints["eye.R"])) / 0.062;
  return (p) => {
    const d = minus(p, eyes);
    const [u, v, w] = [left, up, ahead].map((axis) => dot(d, axis) / size);
    if (Math.abs(v + 0.072) < 0.014 && Math.abs(u) < 0.032 && w > 0.005) return 1;
    return w > -0.04 && v > -0.1 && Math.hypot(u, v, w) < 0.13 ? 0.75 : 0;
  };
};

/** The right hand with a part of its sleeve. */
export function handOf(who: Player): Player {
  const [elbow, wrist] = [who.joints["lowerarm01.R"], who.joints["wrist.R"]];
  const way = minus(wrist, elbow);
  const beyond = (p: P3): boolean =>
    dot(minus(p, elbow), way) > 0.15 * dot(way, way) && limb(...p, elbow, plus(elbow, way, 2), 0.22) < 0;
  const cut = ({ pos, nor, idx }: Surface): Surface => ({
    pos,
    nor,
    idx: idx.filter((_, i) => beyond([0, 1, 2].map((k) => pos[3 * idx[i - (i % 3)] + k]) as unknown as P3)),
  });
  const [sleeves, skirt] = who.cloth.map(cut);
  return { ...who, skin: cut(who.skin), eyes: NOTHING, hair: [], cloth: [sleeves, skirt] };
}
