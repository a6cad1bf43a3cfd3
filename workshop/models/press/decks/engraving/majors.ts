// The twenty-two.
import type { Card } from "../../scene.ts";
import { stream } from "../../things/shapes.ts";
import { from } from "../views.ts";

export const MAJORS: Card[] = [
  {
    id: "major-00",
    numeral: "0",
    title: "STVLTVS",
    camera: from(1.5, 1.06, 0, 8),
    sun: [0.6, 0.75, 0.6],
    place: ["cliff", "alps", "sun", "clouds"],
    people: [
      {
        role: "wanderer",
        at: [0.1, 0, 0],
        turn: -42,
        size: 0.92,
        wears: "green gown, gold skirt, red trim, white hose, brown shoes, gold hair",
        left: "bundle",
        right: "rose",
      },
    ],
    beasts: [{ kind: "hound", at: [0.45, 0, 0.2], turn: 172, size: 0.46, colours: ["white"], lean: 30 }],
  },
  {
    id: "major-09",
    numeral: "IX",
    title: "EREMITA",
    camera: from(1.34, 0.98, 0, 8),
    sun: [-0.7, 0.45, 0.75],
    place: ["peak", "alps", "clouds"],
    people: [
      {
        role: "hermit",
        at: [0.08, 0, 0],
        turn: -34,
        wears: "ochre gown, white hair, grey cloak",
        cloak: { hood: true, open: 48, hem: 0.04 },
        left: "staff",
        right: "lamp",
      },
    ],
  },
  {
    id: "major-14",
    numeral: "XIV",
    title: "TEMPERANTIA",
    camera: from(1.56, 1.14, 0, 8),
    sun: [-0.55, 0.8, 0.75],
    place: ["shore", "river", "hills", "clouds"],
    people: [
      {
        role: "pouring",
        at: [0, 0, 0],
        turn: -6,
        wears: "white gown, gold trim, gold hair, white wings",
        left: "cup",
        right: "cup",
      },
    ],
    more: [stream([-0.19, 1.445, 0.36], [0.16, 1.18, 0.36])],
  },
];
