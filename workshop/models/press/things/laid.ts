// What lies on the ground.
import { land } from "../forms.ts";
import { piece, type Things } from "./shapes.ts";

export const LAID: Things = {
  /** wine on the ground */
  spill: () => [
    piece(
      "red",
      land(
        (u, v) => 0.012 - 0.7 * Math.max(0, Math.hypot(u, v * 1.3) - 0.13 - 0.04 * Math.sin(3 * Math.atan2(v, u))),
        [-0.3, -0.25, 0.3, 0.25],
        140,
      ),
      { dark: 0.1 },
    ),
  ],
};
