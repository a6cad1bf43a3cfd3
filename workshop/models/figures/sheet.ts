// A flat cut sheet on its way round a figure: a grid of points that is laid on and left to fall.
import { mix, type P3 } from "./field.ts";
import { type Surface, surface } from "./figure.ts";
import type { Skeleton } from "./joints.ts";
import { roomOver } from "./near.ts";
import { compact } from "./smooth.ts";
import { packed, piping } from "./trim.ts";
import { at, draped, type Sheet } from "./weave.ts";

export const placeOf = (skeleton: Skeleton, name: string): P3 => skeleton.place(name).toArray();

/** A grid of points: `place` takes shares from 0 to 1 to a place in space and a place in the cut. */
export function grid(columns: number, rows: number, place: (u: number, v: number) => [P3, P3]): Sheet {
  const [pos, flat]: number[][] = [[], []];
  const quads: number[][] = [];
  for (let j = 0; j <= rows; j++)
    for (let i = 0; i <= columns; i++) {
      const [p, q] = place(i / columns, j / rows);
      pos.push(...p);
      flat.push(...q);
      const o = j * (columns + 1) + i;
      if (i && j) quads.push([o - columns - 2, o - 1, o, o - columns - 1]);
    }
  const sheet = { pos: new Float32Array(pos), flat: new Float32Array(flat), quads };
  // whichever way it runs round the figure, it looks outwards
  const { nor } = surface(sheet);
  const middle = [0, 1, 2].map((k) => pos.reduce((sum, v, i) => (i % 3 === k ? sum + v : sum), 0) / (pos.length / 3));
  const out = pos.reduce((sum, v, i) => (i % 3 === 1 ? sum : sum + (v - middle[i % 3]) * nor[i]), 0);
  return out < 0 ? { ...sheet, quads: quads.map((q) => q.toReversed()) } : sheet;
}

/**
 * `held` tells by the cut what doesn't move, `stiff` runs from soft wool to brocade. What `sewnOn` picks comes as a
 * surface of its own, with a cord round it.
 */
export function resting(
  sheet: Sheet,
  under: Surface[],
  held: (flat: P3) => boolean,
  patience: number[],
  stiff: number,
  sewnOn?: (flat: P3) => boolean,
): Surface[] {
  const cloth = draped(sheet, held, roomOver(under), { patience, stiff: mix(0.008, 0.1, stiff) });
  const whole = surface(cloth);
  if (!sewnOn) return [whole];
  const parts = [false, true].map((on) => {
    const quads = cloth.quads.filter((q) => q.every((i) => sewnOn(at(cloth.flat, i))) === on);
    const part = compact(quads);
    const pos = Float32Array.from(part.from.flatMap((i) => at(whole.pos, i)));
    const nor = Float32Array.from(part.from.flatMap((i) => at(whole.nor, i)));
    // what is sewn on lies a little higher
    return { pos: on ? pos.map((v, i) => v + nor[i] * 0.0035) : pos, nor, quads: part.quads };
  });
  const [plain, border] = parts.map(({ pos, nor, quads }) => ({ pos, nor, idx: surface({ pos, quads }).idx }));
  return [plain, border, packed(piping(border))];
}
