// Cups, ace to king.
import type { Card } from "../../scene.ts";
import { from } from "../views.ts";

export const CUPS: Card[] = [
  {
    id: "cups-03",
    numeral: "III",
    camera: from(1.66, 1.08, 0, 8),
    sun: [-0.35, 0.8, 0.85],
    place: ["meadow", "harvest", "trees", "hills", "clouds"],
    people: [
      { role: "guest", at: [-0.02, 0.02, -0.5], turn: 6, wears: "gold gown, brown hair, a garland", right: "cup" },
      { role: "dancer", at: [0.47, 0, 0], turn: -20, wears: "red gown, gold trim, gold hair, a garland", right: "cup" },
      {
        role: "singer",
        at: [-0.47, 0, 0.04],
        turn: 18,
        wears: "white gown, blue skirt, white trim, brown hair, a garland",
        left: "cup",
      },
    ],
  },
  {
    id: "cups-05",
    numeral: "V",
    camera: from(1.6, 0.98, 0, 8),
    sun: [0.7, 0.6, 0.6],
    place: ["shore", "river", "bridge", "castle", "hills", "clouds"],
    people: [
      {
        role: "mourner",
        at: [0.08, 0, -0.1],
        turn: -58,
        wears: "stone gown, brown hair, black cloak",
        cloak: { open: 16, hem: 0.03, folds: 9 },
      },
    ],
    things: [
      { kind: "cup", at: [-0.42, 0.07, 0.15], lean: 82, size: 1.2, turn: 12 },
      { kind: "cup", at: [-0.36, 0.07, 0.62], lean: -82, size: 1.2, turn: 24 },
      { kind: "cup", at: [-0.14, 0.07, 0.95], lean: 84, size: 1.2, turn: -14 },
      { kind: "spill", at: [-0.6, 0, 0.28] },
      { kind: "spill", at: [-0.42, 0, 0.92], size: 0.8 },
      { kind: "cup", at: [0.46, 0.09, 0.12], size: 1.25 },
      { kind: "cup", at: [0.62, 0.09, 0.28], size: 1.25 },
    ],
  },
];
