// What is left of the skin when somebody is dressed.
import type { Surface } from "./figure.ts";
import { type Gown, tailored } from "./gown.ts";
import { skin as skinOf } from "./human.ts";
import type { Skeleton } from "./joints.ts";
import { type Quads, subdivided } from "./smooth.ts";
import { at } from "./weave.ts";

/**
 * The skin without what a gown hides: lighter, and nothing shows through where cloth lies deep in a crease.
 * Along neck, cuffs and hem some of it is left.
 */
export function bared(rest: Float32Array, skeleton: Skeleton, { pos, nor, idx }: Surface, cut: Gown): Surface {
  const { skirt, waist, tights, sleeve, bodice } = tailored(rest, skeleton, cut);
  const hem = Math.min(...skirt.flat().map((i) => rest[3 * i + 1])) + 0.13;
  const under = new Set(bodice(cut.neck + 2, cut.cuff - (cut.sleeves > 1.7 ? 0.5 : 0.16)).flat());
  const hull = [...new Set(tights.flat())].map((i) => {
    const high = rest[3 * i + 1];
    return {
      p: at(rest, i),
      hidden: (under.has(i) && high > waist + 0.05) || (sleeve(i) < 0 && high < waist - 0.05 && high > hem),
    };
  });
  // hands and feet have no hull: they count as bare
  const hidden = skinOf.from.map((i) => {
    const p = at(rest, i);
    let [least, found] = [0.0025, false];
    for (const h of hull) {
      const d = (p[0] - h.p[0]) ** 2 + (p[1] - h.p[1]) ** 2 + (p[2] - h.p[2]) ** 2;
      if (d < least) [least, found] = [d, h.hidden];
    }
    return found;
  });
  let share: Quads = { pos: Float32Array.from(hidden.flatMap((h) => [h ? 1 : 0, 0, 0])), quads: skinOf.quads };
  while (share.pos.length < pos.length) share = subdivided(share);
  const gone = (i: number): boolean => share.pos[3 * i] > 0.5;
  return { pos, nor, idx: idx.filter((_, i) => ![0, 1, 2].every((k) => gone(idx[i - (i % 3) + k]))) };
}
