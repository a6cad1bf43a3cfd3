// Veils and hoods.
import { Vector3 } from "three";
import type { P3 } from "./field.ts";
import type { Surface } from "./figure.ts";
import { hullOf } from "./hull.ts";
import type { Skeleton } from "./joints.ts";
import { grid, resting } from "./sheet.ts";

/** A cloth over the head: from the brow back over the crown and down. */
export interface Veil {
  /** metres: from ear to ear and beyond, and from the brow to the hem behind */
  wide: number;
  long: number;
  /** how far behind the hairline it begins: less than 0 shades the face */
  back: number;
  /** 1 is cut from a flat cloth, 0.5 falls with few folds */
  full: number;
  stiff: number;
}

export const VEIL: Veil = { wide: 1.15, long: 1, back: 0.01, full: 0.66, stiff: 0 };

export function veil(skeleton: Skeleton, under: Surface[], cut: Veil = VEIL, patience = [280, 120, 40]): Surface[] {
  const { size } = skeleton;
  const up = new Vector3(0, 0.105, -0.012).multiplyScalar(size).applyQuaternion(skeleton.turnOf("head"));
  const crown = skeleton.place("head").clone().add(up).toArray();
  const hull = hullOf(under, crown);
  const ahead = new Vector3(0, 0, 1).applyQuaternion(skeleton.turnOf("head"));
  const facing = (Math.atan2(ahead.x, ahead.z) * 180) / Math.PI;
  const brow = (0.14 - cut.back) * size;
  // cut round like the head itself, then like a bell
  const round = (far: number): [number, number] => {
    const [r, bend] = [0.145 * size, Math.acos(cut.full)];
    const a = Math.min(bend, far / r);
    const more = far - a * r;
    return [r * Math.sin(a) + more * Math.cos(a), r * Math.cos(a) - more * Math.sin(a)];
  };
  const sheet = grid(54, 48, (u, v) => {
    const [x, y] = [(u - 0.5) * cut.wide * size, brow - v * cut.long * size];
    const [far, turn] = [Math.hypot(x, y), Math.atan2(x, y)];
    const [r, deep] = round(far);
    const fold = 0.008 + 0.004 * Math.sin(x * 31 + Math.sin(y * 8));
    return [hull.down(facing + (turn * 180) / Math.PI, 9, far, fold), [r * Math.sin(turn), r * Math.cos(turn), deep]];
  });
  // it is pinned to the hair above the brow
  const held = ([x, y]: P3): boolean =>
    Math.hypot(x, y) < 0.035 * size || (y > round(brow)[0] - 0.008 && Math.abs(x) < 0.03 * size);
  return resting(sheet, under, held, patience, cut.stiff);
}
