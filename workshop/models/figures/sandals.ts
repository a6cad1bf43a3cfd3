// Sandals: a sole that follows the foot, and straps cut round it.
import { cutOut, plated, ring, strap } from "./bands.ts";
import { cross, minus, type P3, plus, unit } from "./field.ts";
import type { Figure, Surface } from "./figure.ts";
import { skin as skinOf } from "./human.ts";
import { type Quads, subdivided } from "./smooth.ts";
import { merged } from "./trim.ts";
import { at } from "./weave.ts";

/** `high` is how far up the shin the straps go, in metres. The soles are 1 cm thick: the floor lies lower by that. */
export function sandals({ skin, rest, skeleton }: Figure, high = 0.09): Surface[] {
  const { size } = skeleton;
  let flat: Quads = { pos: Float32Array.from(skinOf.from.flatMap((i) => at(rest, i))), quads: skinOf.quads };
  while (flat.pos.length < skin.pos.length) flat = subdivided(flat);
  const floor = flat.pos.reduce((low, v, i) => (i % 3 === 1 ? Math.min(low, v) : low), 9);
  const soles = plated(
    cutOut(skin, (i) => 0.011 * size - (flat.pos[3 * i + 1] - floor)),
    -0.004,
    0.01 * size,
  );
  const straps = ["L", "R"].flatMap((side) => {
    const [ankle, ball, knee] = ["foot", "toe3-1", "lowerleg01"].map(
      (n): P3 => skeleton.place(`${n}.${side}`).toArray(),
    );
    const [along, up] = [unit(minus(ball, ankle)), unit(minus(knee, ankle))];
    // aside, across the shin
    const aside = unit(cross(up, along));
    const cuts: [P3, P3, number][] = [
      [plus(ball, along, -0.02 * size), along, 0.016],
      [plus(ball, along, -0.068 * size), unit(plus(along, up, -0.25)), 0.013],
      [plus(ankle, up, 0.02 * size), unit(plus(up, along, -0.35)), 0.013],
      [plus(ankle, up, high * size), up, 0.015],
      [plus(ankle, up, high * 0.55 * size), unit(plus(up, aside, 0.7)), 0.008],
      [plus(ankle, up, high * 0.55 * size), unit(plus(up, aside, -0.7)), 0.008],
    ];
    return cuts.map(([through, normal, wide]) => {
      const { line, out } = ring(skin, through, normal, 0.16 * size);
      return strap(line, out, wide * size, 0.004 * size, true);
    });
  });
  return [soles, merged(straps)];
}
