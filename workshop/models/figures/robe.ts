// The robe before it falls: a close envelope round the body, cut like a garment, with wide hanging sleeves.
import { type Build, torso } from "./body.ts";
import { dot, type Field, join, length, limb, minus, mix, type P3, smooth } from "./field.ts";
import type { Skeleton } from "./pose.ts";

/** Height of the girdle that gathers the cloth. */
export const GIRDLE = 1.205;
const HEM = 0.075;

export interface Robe {
  envelope: Field;
  /** true where the cloth belongs to a sleeve */
  isSleeve: (x: number, y: number, z: number) => boolean;
  /** the exact cut: cloth is kept where this is positive (neckline, cuffs, hem) */
  cut: Field;
  /** distance to the neckline, where the cloth is held */
  neck: Field;
  /** how much wider and longer the cloth is than the envelope: what becomes folds */
  fullness: (sleeve: boolean, y: number) => { wide: number; tall: number };
}

/** A tube along the arm that widens into a curtain hanging from the forearm. */
function sleeveOf(bones: Skeleton, i: number): Field {
  const [shoulder, elbow, wrist] = [bones.shoulder[i], bones.elbow[i], bones.wrist[i]];
  const [bx, by, bz] = [0, 1, 2].map((k) => wrist[k] - elbow[k]);
  const square = bx * bx + by * by + bz * bz;
  return (x, y, z) => {
    const upper = limb(x, y, z, shoulder, elbow, 0.054);
    // hang from the nearest point of the forearm, straight down; a steep forearm hangs less
    const flat = Math.hypot(bx, bz) / Math.sqrt(square);
    const t =
      flat > 0.35
        ? ((x - elbow[0]) * bx + (z - elbow[2]) * bz) / (bx * bx + bz * bz)
        : ((x - elbow[0]) * bx + (y - elbow[1]) * by + (z - elbow[2]) * bz) / square;
    const s = Math.min(1.15, Math.max(0, t));
    const high = elbow[1] + by * s;
    const drop = mix(0.02, 0.21 * smooth(0.2, 0.8, flat), Math.min(1, s));
    const level = Math.max(high - drop, Math.min(high, y));
    const fore =
      Math.hypot(x - elbow[0] - bx * s, y - level, z - elbow[2] - bz * s) - mix(0.054, 0.046, Math.min(1, s));
    return join(upper, fore, 0.02);
  };
}

export function robe(bones: Skeleton, build: Build): Robe {
  const trunk = torso(bones, build);
  const sleeves = [sleeveOf(bones, 0), sleeveOf(bones, 1)];
  const sleeve: Field = (x, y, z) => sleeves[x < 0 ? 1 : 0](x, y, z);
  const gown: Field = (x, y, z) => {
    // a knee may stand out of the envelope: the fall pushes the cloth round it
    const d = trunk(x, y, z) - mix(0.018, 0.007, smooth(1.4, 1.47, y)) + 0.12 * smooth(1.02, 0.9, y);
    // below the hips the envelope runs straight down: an even weave folds evenly, its width comes with the fall
    const t = smooth(GIRDLE, GIRDLE - 0.035, y);
    const [rx, rz] = [mix(0.142, 0.205, t) * build.hips, mix(0.106, 0.205, t)];
    const skirt = (Math.hypot(x / rx, (z - 0.03 * t) / rz) - 1) * Math.min(rx, rz) * 0.95;
    return join(d, Math.max(skirt, y - GIRDLE, -0.2 - y), 0.05);
  };
  const isSleeve = (x: number, y: number, z: number): boolean => sleeve(x, y, z) < gown(x, y, z);
  const neck: Field = (x, y, z) =>
    Math.min(Math.hypot(x, y - 1.5, z - 0.05) - 0.095, Math.hypot(x, y - 1.53, z + 0.02) - 0.092);
  const cut: Field = (x, y, z) => {
    let keep = Math.min(neck(x, y, z), y - HEM, 1.53 - y);
    const i = x < 0 ? 1 : 0;
    const [s, e, w] = [bones.shoulder[i], bones.elbow[i], bones.wrist[i]];
    // only the part of the sleeve that belongs to the forearm ends at the wrist
    if (isSleeve(x, y, z) && limb(x, y, z, e, w, 0) < limb(x, y, z, s, e, 0)) {
      const fore = minus(w, e);
      const way: P3 = Math.hypot(fore[0], fore[2]) > 0.35 * length(fore) ? [fore[0], 0, fore[2]] : fore;
      keep = Math.min(keep, -dot(minus([x, y, z], w), way) / length(way) - 0.03);
    }
    return keep;
  };
  return {
    envelope: (x, y, z) => join(gown(x, y, z), sleeve(x, y, z), y > 1.3 ? 0.05 : 0.012),
    isSleeve,
    cut,
    neck,
    fullness: (inSleeve, y) => {
      if (inSleeve) return { wide: y > 1.25 ? mix(1.25, 1.03, smooth(1.25, 1.42, y)) : 1.4, tall: y > 1.2 ? 1 : 0.97 };
      const skirt = mix(1.25, 2.3, (GIRDLE - y) / GIRDLE);
      const bodice = 1.2 * mix(1, 0.9, smooth(1.34, 1.46, y));
      return { wide: y < GIRDLE ? skirt : bodice, tall: y > GIRDLE - 0.01 && y < 1.42 ? 1.1 : 0.945 };
    },
  };
}
