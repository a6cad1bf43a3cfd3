// Wands, ace to king.
import type { Card } from "../../scene.ts";
import { from, SUN } from "../views.ts";

export const WANDS: Card[] = [
  {
    id: "wands-knight",
    title: "EQVES BACVLORVM",
    camera: from(1.84, 1.4, 0.1, 13),
    sun: SUN,
    place: ["mound"],
    people: [
      {
        role: "rider",
        at: [0, 0.86, 0.02],
        turn: 58,
        wears: "blue gown, no skirt, green hose, red shoes, gold hair, red cloak",
        cloak: { open: 80, hem: 0.52 },
        right: "club",
      },
    ],
    beasts: [{ kind: "horse", at: [0, 0, 0], turn: -50, colours: ["white", "red", "gold"] }],
  },
];
