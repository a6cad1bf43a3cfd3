// Cups, ace to king.
import type { Card } from "../../scene.ts";
import { from, SUN } from "../views.ts";

export const CUPS: Card[] = [
  {
    id: "cups-page",
    title: "PVER CALICVM",
    camera: from(1.1, 0.92),
    sun: SUN,
    place: ["mound"],
    people: [
      {
        role: "page",
        at: [0, 0, 0],
        turn: -26,
        wears: "blue gown, gold skirt, red trim, red hose, blue shoes, gold hair, red cloak",
        cloak: { open: 75, hem: 0.3 },
        right: "cup",
      },
    ],
  },
];
