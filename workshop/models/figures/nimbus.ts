// Light behind the heads, one kind for each office.
import { textOnCircle } from "../kit/letters.ts";
import { pearls } from "../kit/medal.ts";
import { type Mesh, merge, move, scale, turn } from "../kit/mesh.ts";
import { join, polar, region, ring } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { type Frame, outOf } from "./field.ts";

/** Light stands upright behind the head, however it is bowed, and leans back a little to catch the light. */
function nimbus(flat: Mesh, head: Frame, size: number): Mesh {
  const middle = outOf(head, [0, 0.02, -0.02]);
  return move(turn(scale(flat, size), "x", -7), middle[0], middle[1], middle[2] - 0.125);
}

/** One ray for each of the seventy-two. */
export function rays72(head: Frame): Mesh {
  const rays = join(
    Array.from({ length: 72 }, (_, i) => {
      const [a, far] = [(i * 360) / 72, i % 2 ? 1.42 : i % 4 ? 1.62 : 1.8];
      return region([polar(1.02, a - 1.7), polar(far, a), polar(1.02, a + 1.7)]);
    }),
  );
  const band = ring(1.08, 0.93);
  return nimbus(
    merge(
      plate(join(rays, band), { thickness: 0.05, bevel: 0.012, parts: 1 }),
      raise(ring(1.065, 1.035), 0.02, 0.03, { bevel: 0.01 }),
      raise(ring(0.975, 0.945), 0.02, 0.03, { bevel: 0.01 }),
      pearls(72, 1.005, 0.018, 0.025),
    ),
    head,
    0.158,
  );
}

/** The dial of the hours: twelve numerals of the day, twenty-four strokes. */
export function dial(head: Frame): Mesh {
  const numerals = ["XII", "I", "II", "III", "IIII", "V", "VI", "VII", "VIII", "IX", "X", "XI"];
  const signs = join(
    numerals.map((n, i) => textOnCircle(n, { size: 0.27, spacing: 0.02, smooth: 2 }, 1.28, 90 - i * 30)),
  );
  const strokes = join(
    Array.from({ length: 24 }, (_, i) => {
      const a = 90 - i * 15;
      return region([
        polar(1.47, a - 1.2),
        polar(1.6, a - (i % 2 ? 0.6 : 1.6)),
        polar(1.6, a + (i % 2 ? 0.6 : 1.6)),
        polar(1.47, a + 1.2),
      ]);
    }),
  );
  const points = join(
    Array.from({ length: 24 }, (_, i) =>
      region([polar(1.64, i * 15 - 3), polar(i % 2 ? 1.76 : 1.92, i * 15), polar(1.64, i * 15 + 3)]),
    ),
  );
  return nimbus(
    merge(
      plate(join(ring(1.68, 1.07), points), { thickness: 0.05, bevel: 0.012, parts: 1, tone: 0.6 }),
      raise(join(signs, strokes), 0.02, 0.035, { bevel: 0.008 }),
      raise(join(ring(1.67, 1.63), ring(1.455, 1.43), ring(1.12, 1.08)), 0.02, 0.04, { bevel: 0.012 }),
    ),
    head,
    0.158,
  );
}
