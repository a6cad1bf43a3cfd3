// Animals from limbs, looking along +x, in metres. A new one is a list of joints with their thickness.

import type { P3 } from "../../figures/field.ts";
import type { Surface } from "../../figures/figure.ts";
import type { Stroke } from "../face.ts";
import { grown, type Limb, NOTHING, rows, type Stand, stand } from "../forms.ts";
import type { Piece } from "../things/shapes.ts";

export interface Beast {
  limbs: Limb[];
  /** a round black eye … */
  eye?: P3;
  /** … or lines drawn on the skin, each on both sides: "x y z, x y z", and how thick in metres */
  lines?: [line: string, wide: number][];
  /** the finest thing that its net can hold */
  step: number;
  /** which of the card's colours a place has: 0 is the coat */
  marks: (p: P3) => number;
  /** manes, tails, saddles; `colours` are the card's */
  more?: (colours: string[]) => Piece[];
}

/** The skin next to a place, a hair's breadth above it. */
function onSkin({ pos, nor }: Surface, [x, y, z]: P3): P3 {
  let [best, at] = [9, 0];
  for (let i = 0; i < pos.length; i += 3) {
    const d = (pos[i] - x) ** 2 + (pos[i + 1] - y) ** 2 + (pos[i + 2] - z) ** 2;
    if (d < best) [best, at] = [d, i];
  }
  return [0, 1, 2].map((k) => pos[at + k] + 0.004 * nor[at + k]) as unknown as P3;
}

/** The animal where a card puts it: coat and marks, whatever it wears, and the lines of its face. */
export function alive(beast: Beast, place: Stand & { colours: string[] }): { pieces: Piece[]; strokes: Stroke[] } {
  const { limbs, step, eye, lines = [], marks, more } = beast;
  const { back, to } = stand(place);
  const { colours } = place;
  const mesh = grown(limbs, step);
  const paint =
    eye &&
    ((p: P3): number => {
      const [x, y, z] = back(p);
      return Math.hypot(x - eye[0], y - eye[1], Math.abs(z) - eye[2]) < step * 1.6 ? 1 : 0;
    });
  const becomes = (p: P3): number => Math.min(colours.length - 1, marks(back(p)));
  const coat = colours.map(
    (colour, i): Piece => ({
      mesh: i ? NOTHING : mesh,
      colour,
      grain: [1, 0.2, 0],
      paint,
      becomes: i ? undefined : becomes,
    }),
  );
  const strokes = lines.flatMap(([line, wide]) =>
    [1, -1].map(
      (s): Stroke => ({
        points: rows(line).map(([x, y, z]) => to(onSkin(mesh, [x, y, z * s]))),
        wide: wide * (place.size ?? 1),
      }),
    ),
  );
  return { pieces: [...coat, ...(more?.(colours) ?? [])], strokes };
}
