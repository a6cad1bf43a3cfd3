// The twenty-two.
import type { Card } from "../../scene.ts";
import { from, SUN } from "../views.ts";

export const MAJORS: Card[] = [
  {
    id: "major-00",
    title: "STVLTVS",
    camera: from(1.24, 0.96, 0.04),
    sun: SUN,
    place: ["mound"],
    people: [
      {
        role: "wanderer",
        at: [0.07, 0, 0],
        turn: -40,
        mirror: true,
        wears: "red gown, blue skirt, gold trim, green hose, red shoes, gold hair",
        left: "bundle",
        right: "staff",
      },
    ],
    beasts: [{ kind: "hound", at: [-0.2, 0, 0.1], turn: 14, size: 0.64, colours: ["white"], lean: 42 }],
  },
  {
    id: "major-04",
    numeral: "IIII",
    title: "IMPERATOR",
    camera: from(1.16, 0.86),
    sun: SUN,
    place: ["mound"],
    people: [
      {
        role: "emperor",
        at: [-0.02, 0, 0],
        turn: -22,
        wears: "blue gown, red skirt, gold trim, white hair, gold crown",
        left: "orb",
        right: "sceptre",
        seat: "throne",
      },
    ],
  },
];
