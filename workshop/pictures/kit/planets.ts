import type { PlanetKey } from "../../../src/contract/chart.ts";
import type { Point } from "./shapes.ts";

/** The planets' signs as lines in a box of 24, centred on the origin. Fonts and phones would each draw their own. */
const SIGNS: Record<PlanetKey, string> = {
  saturn: "M-5 -6.5H3M-1.5 -10V4.5M-1.5 0C0 -3.4 6 -3.6 6 .6C6 4 2.5 5 2.5 8C2.5 9.8 4.6 10.4 6 9",
  jupiter: "M-7 -6C-6 -10 1 -10.5 1 -5.5C1 -1 -3.5 2.5 -7.5 4H8M4.5 -9V10",
  mars: "M-2.5 -3.4A6.4 6.4 0 1 1 -2.6 -3.4M2 -1.5L8.5 -8.5M3 -8.5H8.5V-3",
  sun: "M0 -8.5A8.5 8.5 0 1 1 -.01 -8.5M0 -.9A.9 .9 0 1 1 -.01 -.9",
  venus: "M0 -9.5A5.6 5.6 0 1 1 -.01 -9.5M0 1.7V10M-4.4 6H4.4",
  mercury:
    "M0 -5.8A4.7 4.7 0 1 1 -.01 -5.8M0 3.6V10.4M-3.8 7H3.8M-4.6 -10.4C-4.2 -7 -2.2 -5.8 0 -5.8C2.2 -5.8 4.2 -7 4.6 -10.4",
  moon: "M3.6 -8.8A9 9 0 1 0 3.6 8.8A11.4 11.4 0 0 1 3.6 -8.8Z",
};

/** A planet's sign in the line weight of the drawing it stands in, however large it is. */
export const planetSign = (planet: PlanetKey, [x, y]: Point, size: number) =>
  `<path d="${SIGNS[planet]}" vector-effect="non-scaling-stroke" transform="translate(${x.toFixed(2)} ${y.toFixed(2)}) scale(${size / 24})"/>`;
