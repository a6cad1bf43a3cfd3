// The signs of the numbered cards, in their old order.
import type { P3 } from "../../../figures/field.ts";
import { move } from "../../../kit/mesh.ts";
import { region, type Vec } from "../../../kit/region.ts";
import { plate } from "../../../kit/relief.ts";
import { taper } from "../../../kit/turned.ts";
import { rows, solid } from "../../forms.ts";
import { ball, type Piece, piece, rod } from "../../things/shapes.ts";

/** The swords of a numbered card, as old cards lay them out: curved blades in pairs, an odd one upright. */
export function swords(count: number): Piece[] {
  const out: Piece[] = [];
  for (let i = 0; i < Math.floor(count / 2); i++)
    for (const s of [1, -1]) {
      const curve = Array.from({ length: 13 }, (_, k): P3 => {
        const t = -1.16 + (k / 12) * 2.32;
        const x = Math.cos(t * 1.32) * (0.62 + 0.075 * i) - 0.42 + 0.075 * i;
        return [s * x, 1 + (0.828 + 0.055 * i) * Math.sin(t * 1.18), s * 0.03 * Math.cos(t * 2.6) + i * 0.002];
      });
      out.push(
        piece(
          i % 2 ? "red" : "blue",
          solid(taper(curve, (t) => 0.024 - 0.008 * Math.abs(t - 0.5), { steps: 90, sides: 12 })),
        ),
      );
      out.push(piece("gold", ball(0.03, curve[0])), piece("gold", ball(0.024, curve[12])));
    }
  if (count % 2 === 0) return out;
  const blade = plate(region(rows<Vec>("-0.036 0.42, 0.036 0.42, 0.026 1.5, 0 1.68, -0.026 1.5")), {
    thickness: 0.02,
    slope: 0.012,
  });
  return [
    ...out,
    piece("white", solid(move(blade, 0, 0, 0.09))),
    piece("gold", rod("-0.15 0.42 0.09, 0 0.4 0.09, 0.15 0.42 0.09", 0.02)),
    piece("red", rod("0 0.2 0.09, 0 0.3 0.09, 0 0.4 0.09", 0.02)),
    piece("gold", ball(0.038, [0, 0.18, 0.09])),
  ];
}
