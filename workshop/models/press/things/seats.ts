// What people sit on; `high` is the height of the seat.
import { block, placed } from "../forms.ts";
import { arch, piece, type Things, turned } from "./shapes.ts";

const POST =
  "0.045 0, 0.05 0.1, 0.03 0.13, 0.036 0.7, 0.05 0.74, 0.03 0.76, 0.032 1.2, 0.05 1.24, 0.03 1.27, 0.058 1.34, 0.045 1.41, 0.001 1.44";
const ARM = "0.045 0, 0.03 0.05, 0.045 0.3, 0.03 0.55, 0.04 0.6, 0.058 0.68, 0.045 0.75, 0.001 0.78";

export const SEATS: Things = {
  /** `high` is its seat */
  throne: (y) => [
    piece("gold", block([-0.29, 0.06, -0.3], [0.29, y, 0.17])),
    piece("red", block([-0.27, y, -0.26], [0.27, y + 0.05, 0.15])),
    piece("gold", placed(arch(0.29, 0, 0.08), [0, 0.06, -0.4])),
    piece("blue", placed(arch(0.21, 0.1, 0.03), [0, 0.06, -0.34])),
    ...[-0.33, 0.33].flatMap((x) => [
      piece("gold", placed(turned(POST), [x, 0.06, -0.34])),
      piece("gold", placed(turned(ARM), [x, 0.06, 0.2])),
      piece("gold", block([x - 0.032, 0.64, -0.3], [x + 0.032, 0.69, 0.2])),
    ]),
  ],
};
