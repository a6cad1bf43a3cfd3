// Swords, ace to king.
import type { Card } from "../../scene.ts";
import { sprig } from "../../things/shapes.ts";
import { SUN } from "../views.ts";
import { swords } from "./signs.ts";

export const SWORDS: Card[] = [
  {
    id: "swords-05",
    numeral: "V",
    title: "GLADII",
    camera: { at: [0, 1, 12], to: [0, 1, 0], wide: 1.16 },
    sun: SUN,
    place: [],
    more: [
      ...swords(5),
      ...[-1, 1].flatMap((s) => [
        ...[0.94, -0.94].flatMap((a) => sprig([s * 0.12, 1, 0], s > 0 ? a : Math.PI - a, 0.22)),
        ...[0.08, 1.92].flatMap((y) => sprig([s * 0.47, y, 0], Math.atan2(1 - y, -s), 0.3)),
      ]),
    ],
  },
];
