// The mantle of philosophers, prophets and angels.
import { type Mesh, merge } from "../kit/mesh.ts";
import { taper } from "../kit/turned.ts";
import { between, limb, mix, type P3, smooth } from "./field.ts";
import type { Surface } from "./figure.ts";
import { type Hull, hullOf } from "./hull.ts";
import type { Skeleton } from "./joints.ts";
import { grid, placeOf, resting } from "./sheet.ts";
import { packed } from "./trim.ts";
import { at } from "./weave.ts";

/**
 * A mantle as philosophers and prophets wear it: tucked in before the left hip, it runs round the right side under the
 * arm, up over the back and the left shoulder, and hangs down in front.
 */
export interface Mantle {
  /** metres from its upper edge to its hem */
  long: number;
  /** how much wider the cloth is than the way it takes: more makes more folds */
  full: number;
  stiff: number;
}

export const MANTLE: Mantle = { long: 0.95, full: 1.35, stiff: 0 };

const COLUMNS = 96;

export function mantle(
  skeleton: Skeleton,
  under: Surface[],
  cut: Mantle = MANTLE,
  patience = [280, 120, 40],
): Surface[] {
  const { size } = skeleton;
  const [neck, hip] = [placeOf(skeleton, "neck01"), placeOf(skeleton, "spine05")];
  const [right, left] = ["R", "L"].map((side) =>
    ["upperarm01", "lowerarm01", "finger3-1"].map((n) => placeOf(skeleton, `${n}.${side}`)),
  );
  const axis: P3 = [hip[0], 0, hip[2]];
  const isArm = (p: P3, [shoulder, elbow, hand]: P3[]): boolean =>
    Math.min(limb(...p, shoulder, elbow, 0.1 * size), limb(...p, elbow, hand, 0.13 * size)) < 0;
  const off = (p: P3): number => Math.hypot(p[0] - hip[0], p[2] - hip[2]);
  // round the waist it passes under arms and sleeves
  const trunk = hullOf(under, axis, (p) => {
    const aside = Math.abs(p[0] - hip[0]) > 0.1 * size && (isArm(p, left) || isArm(p, right));
    return p[1] < neck[1] && !aside && (p[1] < hip[1] - 0.12 * size || off(p) < 0.2 * size);
  });
  // over the left arm, but behind a hand that is held out
  const shoulder = hullOf(under, axis, (p) => {
    const passed = limb(...p, left[1], left[2], 0.05 * size, 0.13 * size) < 0 || (p[0] < hip[0] && isArm(p, right));
    return !passed && (p[1] < neck[1] || Math.hypot(p[0] - neck[0], p[2] - neck[2]) < 0.09 * size);
  });
  const [out, ahead] = [left[2][0] - hip[0], left[2][2] - hip[2]];
  const hand = ahead > 0.15 * size ? (Math.atan2(out, ahead) * 180) / Math.PI + 32 : 0;
  const [waist, top] = [hip[1] + 0.1 * size, neck[1] + 0.015 * size];
  // from the left hip over front, right side and back to the left shoulder, and on to its front
  const first = 48;
  const last = (far: number): number => mix(24, Math.max(30, hand), smooth(0.04, 0.26, far)) - 360;
  const high = (angle: number): number => mix(waist, top, smooth(-95, -215, angle));
  const across = 1.15 * size * cut.full;
  const sheet = grid(COLUMNS, 34, (u, v) => {
    const far = v * cut.long * size;
    const angle = mix(first, last(far), u);
    const over = smooth(-190, -240, angle);
    const loose = 0.012 + 0.012 * over + 0.007 * (1 + Math.sin(angle * 0.19 + 2 * v));
    const fold = mix(0.003, loose, Math.min(1, v * 12));
    // on the shoulder it lies beside the neck
    const place = (hull: Hull): P3 => hull.down(angle, high(angle), far + 0.055 * size * over, fold);
    return [between(place(trunk), place(shoulder), over), [u * across, far, 0]];
  });
  const held = ([x, y]: P3): boolean => y < 0.004 && x < 0.96 * across;
  const [cloth] = resting(sheet, under, held, patience, cut.stiff);
  return [cloth, roll(sheet.pos, COLUMNS, 0.017 * size)];
}

/** The upper edge, rolled up: it covers where the cloth is tucked in. `pos` begins with the points along that edge. */
function roll(pos: Float32Array, points: number, thick: number): Surface {
  let line = Array.from({ length: Math.round(points * 0.72) }, (_, i) => at(pos, i));
  for (let pass = 0; pass < 24; pass++)
    line = line.map((p, i) => (i && i < line.length - 1 ? between(p, between(line[i - 1], line[i + 1], 0.5), 0.6) : p));
  const strand = (phase: number): Mesh => {
    const twisted = line.map((p, i): P3 => {
      const a = i * 0.3 + phase;
      const r = thick * 0.5;
      return [p[0] + Math.cos(a) * r * 0.6, p[1] + Math.sin(a) * r, p[2] + Math.cos(a) * r * 0.6];
    });
    return taper(twisted, (t) => thick * 0.8 * Math.min(1, 0.3 + 7 * Math.min(t, 1 - t)), { steps: 160, sides: 12 });
  };
  return packed(merge(strand(0), strand(2.1), strand(4.2)));
}
