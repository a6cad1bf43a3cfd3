// Coins, ace to king: what people make, keep and pass on.
import type { Card } from "../../scene.ts";
import { from, many } from "../views.ts";

export const COINS: Card[] = [
  // over a garden with an open gate
  {
    id: "coins-01",
    numeral: "I",
    camera: from(1.6, 1.06, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["road", "hedge", "bower", "hills"],
    people: [
      { role: "giver", at: [0.98, -0.56, 0], size: 1.25, hand: true, wears: "white gown, gold trim", right: "talent" },
    ],
    things: many("puff", "0.64 1.04 0 0 0 1.1, 0.84 1.14 -0.2 0 40 1.2, 0.84 0.92 0.1 0 80 1.1"),
  },
  // both in the air, and the sea goes up and down
  {
    id: "coins-02",
    numeral: "II",
    camera: from(1.7, 1.08, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["shore", "waves", "ships"],
    people: [
      {
        role: "tumbler",
        at: [0, 0, 0],
        wears: "red gown, ochre hose, green shoes, brown hair, red motley",
        left: "coin",
        right: "coin",
        mood: "laughing",
      },
    ],
    things: [{ kind: "ribbon", at: [0, 1.3, 0.3] }],
  },
  // one carves, two read the plan
  {
    id: "coins-03",
    numeral: "III",
    camera: from(2, 1.24, 0, 9),
    sun: [-0.6, 0.8, 0.75],
    place: ["flags", "arch", "tympanum", "hills"],
    people: [
      {
        role: "mason",
        at: [-0.5, 0.44, -0.34],
        turn: 34,
        size: 0.92,
        wears: "blue gown, ochre hose, brown shoes, brown hair",
        left: "chisel",
        right: "hammer",
      },
      { role: "reader", at: [0.62, 0, 0.2], turn: -50, size: 0.94, wears: "brown gown, no hair" },
      {
        role: "freezing",
        at: [0.26, 0, -0.3],
        turn: -34,
        size: 0.92,
        wears: "flowered red gown, gold hair, gold coronet",
      },
    ],
    things: [
      { kind: "workbench", at: [-0.5, 0, -0.34], size: 0.96 },
      { kind: "plan", at: [0.4, 1.06, 0.36], turn: 30, size: 0.8 },
    ],
  },
  // has it, and cannot get up
  {
    id: "coins-04",
    numeral: "IV",
    camera: from(1.6, 1.0, 0, 8),
    sun: [-0.5, 0.75, 0.8],
    place: ["flags", "walls", "hills"],
    people: [
      {
        role: "miser",
        at: [0, 0, 0],
        wears: "striped red gown, gold trim, brown hair, gold crown, black cape",
        seat: "block",
        mood: "stern",
      },
    ],
    things: many("coin", "0 0.7 0.36 0 0 1.2, 0 1.46 0.02 0 0 1, -0.17 0 0.66 0 0 1.05, 0.2 0 0.7 0 0 1.05"),
  },
  // light within, snow without
  {
    id: "coins-05",
    numeral: "V",
    camera: from(2, 1.42, 0, 9),
    sun: [-0.3, 0.8, 0.8],
    sky: "night",
    place: ["snow", "wall", "lattice", "flakes"],
    people: [
      {
        role: "leaning",
        at: [0.66, 0, 0.3],
        turn: -50,
        wears: "blue gown, brown hose, brown hair, white bandage",
        right: "crutch",
        mood: "sad",
      },
      {
        role: "freezing",
        at: [-0.44, 0, 0.34],
        turn: -56,
        wears: "ochre gown, brown hair, red cloak",
        cloak: { hood: true, open: 30, hem: 0.2 },
        mood: "sad",
      },
    ],
  },
  // weighs, and gives
  {
    id: "coins-06",
    numeral: "VI",
    camera: from(1.96, 1.28, 0, 9),
    sun: [-0.6, 0.75, 0.75],
    place: ["flags", "walls", "clouds"],
    people: [
      {
        role: "almoner",
        at: [0.08, 0, 0],
        wears: "striped red gown, gold trim, brown hair, blue mantle, red hat",
        left: "scales",
        mood: "smiling",
      },
      { role: "beggar", at: [-0.56, 0, 0.5], turn: 66, size: 0.92, wears: "ochre gown, grey hair", mood: "smiling" },
      { role: "kneeler", at: [0.66, 0, 0.5], turn: -60, size: 0.92, wears: "stone gown, brown hair" },
    ],
    things: [
      { kind: "rack", at: [0, 0, -0.4] },
      ...many(
        "coin",
        "-0.62 1.95 -0.36 0 0 0.95, -0.37 1.85 -0.36 0 0 0.95, -0.12 1.95 -0.36 0 0 0.95, 0.13 1.85 -0.36 0 0 0.95, 0.38 1.95 -0.36 0 0 0.95, 0.63 1.85 -0.36 0 0 0.95",
      ),
      ...many("pence", "-0.28 0.96 0.4"),
    ],
  },
  // it grows while he waits
  {
    id: "coins-07",
    numeral: "VII",
    camera: from(1.7, 1.06, 0, 8),
    sun: [0.6, 0.75, 0.7],
    place: ["furrows", "village", "hills"],
    people: [
      {
        role: "leaning",
        at: [0.4, 0, 0],
        turn: -28,
        wears: "red gown, blue hose, brown shoes, brown hair, brown hat",
        right: "hoe",
      },
    ],
    things: [
      { kind: "bush", at: [-0.38, 0, 0.1] },
      ...many(
        "coin",
        "-0.62 0.72 0.42, -0.3 0.86 0.46, -0.5 0.42 0.48, -0.16 0.52 0.48, -0.7 0.16 0.46, -0.36 0.12 0.54, 0.06 0 0.62",
      ),
    ],
  },
  // the eighth is better than the seventh
  {
    id: "coins-08",
    numeral: "VIII",
    camera: from(1.8, 1.08, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["road", "village", "hills"],
    people: [
      {
        role: "smith",
        at: [-0.14, 0, 0],
        turn: 44,
        wears: "blue gown, red hose, brown shoes, brown hair",
        left: "chisel",
        right: "hammer",
      },
    ],
    things: [
      { kind: "workbench", at: [-0.14, 0, -0.02], turn: -46 },
      { kind: "anvil", at: [0.26, 0, 0.3] },
      { kind: "post", at: [0.68, 0, -0.1] },
      ...many(
        "coin",
        "0.26 0.6 0.36, 0.68 1.8 0, 0.68 1.5 0, 0.68 1.2 0, 0.68 0.9 0, 0.68 0.6 0, -0.6 0 0.6, -0.3 0 0.72",
      ),
    ],
  },
  // all this is hers
  {
    id: "coins-09",
    numeral: "IX",
    camera: from(1.8, 1.12, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["meadow", "vines", "manor"],
    people: [
      {
        role: "falconer",
        at: [0, 0, 0.1],
        turn: -8,
        wears: "flowered gold gown, red trim, brown hair, red hat",
        left: "falcon",
        mood: "smiling",
      },
    ],
    things: many(
      "coin",
      "-0.82 0.28 -0.62, -0.82 0.72 -0.62, -0.8 1.16 -0.62, -0.46 0.5 -1, -0.46 0.94 -1, 0.84 0.34 -0.54, 0.84 0.78 -0.54, 0.54 0.56 -0.94, 0.54 1.0 -0.94",
    ),
  },
  // three ages under one gate
  {
    id: "coins-10",
    numeral: "X",
    camera: from(2, 1.26, 0, 9),
    sun: [-0.4, 0.6, 0.9],
    place: ["flags", "arch", "lineage", "hills"],
    people: [
      {
        role: "patriarch",
        at: [-0.52, 0, 0.34],
        turn: 40,
        wears: "white gown, white hair, flowered gold mantle",
        seat: "bench",
        mood: "smiling",
      },
      {
        role: "lover",
        at: [0.16, 0, -0.4],
        turn: 10,
        size: 0.86,
        wears: "blue gown, red hose, brown shoes, brown hair",
        mood: "smiling",
      },
      {
        role: "beloved",
        at: [0.7, 0, -0.46],
        turn: -10,
        size: 0.86,
        wears: "red gown, gold trim, gold hair",
        mood: "smiling",
      },
      { role: "girl", at: [0.3, 0, 0.36], turn: -70, size: 0.86, wears: "white gown, gold hair", mood: "smiling" },
    ],
    beasts: [{ kind: "hound", at: [-0.02, 0, 0.66], turn: 170, size: 0.6, colours: ["white"] }],
  },
  // weighs nothing yet
  {
    id: "coins-page",
    title: "PVER NVMMORVM",
    camera: from(1.5, 1.04, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["furrows", "trees", "hills"],
    people: [
      {
        role: "showing",
        at: [0, 0, 0],
        turn: -20,
        wears: "green gown, red trim, brown hose, brown shoes, brown hair, red turban",
        right: "talent",
        mood: "smiling",
      },
    ],
  },
  // gets there
  {
    id: "coins-knight",
    title: "EQVES NVMMORVM",
    camera: from(2.3, 1.4, 0.06, 11),
    sun: [0.7, 0.75, 0.7],
    place: ["furrows", "village", "hills"],
    people: [
      {
        role: "offering",
        at: [0.02, 0.86, 0],
        turn: 48,
        wears: "red gown, stone cuirass, no skirt, stone hose, brown shoes, brown hair, stone helmet",
        right: "talent",
      },
    ],
    beasts: [{ kind: "halting", at: [0, 0, 0], turn: -44, colours: ["black", "red", "black", "gold"] }],
  },
  // bends over what is entrusted to her
  {
    id: "coins-queen",
    title: "REGINA NVMMORVM",
    camera: from(1.5, 1.02, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["meadow", "near-bower", "hills"],
    people: [
      {
        role: "musing",
        at: [0, 0, 0],
        turn: 16,
        wears: "red gown, gold trim, black hair, gold crown, green mantle",
        seat: "throne",
      },
    ],
    beasts: [{ kind: "hare", at: [0.44, 0, 0.72], turn: 200, size: 0.8, colours: ["brown"] }],
    things: [{ kind: "coin", at: [0.07, 0.72, 0.3], turn: 16, size: 1.05 }],
  },
  // built this
  {
    id: "coins-king",
    title: "REX NVMMORVM",
    camera: from(1.5, 1.02, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["meadow", "vines", "castle", "hills"],
    people: [
      {
        role: "emperor",
        at: [0, 0, 0],
        turn: 8,
        wears: "flowered black gown, gold trim, black hair, gold crown, green cope",
        right: "sceptre",
        left: "coin",
        seat: "bulls",
        mood: "smiling",
      },
    ],
  },
];
