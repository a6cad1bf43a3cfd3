// The twenty-two.
import type { Card } from "../../scene.ts";
import { stream } from "../../things/shapes.ts";
import { from, many } from "../views.ts";

export const MAJORS: Card[] = [
  // a youth strides towards the edge, looking up, and his hound warns him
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
        wears: "flowered green gown, flowered gold skirt, red trim, white hose, brown shoes, gold hair, red cap",
        left: "bundle",
        right: "rose",
        mood: "smiling",
      },
    ],
    beasts: [{ kind: "hound", at: [0.45, 0, 0.2], turn: 172, size: 0.46, colours: ["white"], lean: 30 }],
  },
  // one hand to the sky, one to the ground; before him lies what he works with
  {
    id: "major-01",
    numeral: "I",
    title: "MAGVS",
    camera: from(1.6, 1.1, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["meadow", "hedge", "hills", "pergola"],
    people: [
      {
        role: "magician",
        at: [0, 0, -0.12],
        wears: "white gown, gold trim, brown hair, red cape, gold eight",
        right: "rod",
      },
    ],
    things: [
      { kind: "table", at: [0, 0, 0.42] },
      { kind: "cup", at: [-0.4, 0.95, 0.4], size: 1.1 },
      { kind: "coin", at: [0.4, 0.85, 0.42], size: 0.95 },
      { kind: "sword", at: [0.3, 0.87, 0.53], lean: 86, size: 0.8 },
      { kind: "baton", at: [0.08, 0.87, 0.44], lean: 96, size: 0.55 },
      ...many("lily", "-0.66 0.2 0.7, 0.68 0.2 0.66"),
      ...many("posy", "-0.5 0.06 0.85, 0.5 0.06 0.85"),
    ],
  },
  // sits still between a dark and a light pillar, and keeps a scroll
  {
    id: "major-02",
    numeral: "II",
    title: "SACERDOS",
    camera: from(1.6, 1.06, 0, 8),
    sun: [0.2, 0.7, 1],
    place: ["flags", "pillars", "veil", "sea"],
    people: [
      {
        role: "priestess",
        at: [0, 0, 0],
        wears: "white gown, gold trim, brown hair, blue cape, blue veil, gold coronet",
        seat: "bench",
      },
    ],
    things: [
      { kind: "scroll", at: [0, 0.74, 0.27], lean: 90 },
      { kind: "crescent", at: [-0.22, 0, 0.56] },
    ],
  },
  // at ease in ripe corn
  {
    id: "major-03",
    numeral: "III",
    title: "IMPERATRIX",
    camera: from(1.6, 1.04, 0, 8),
    sun: [-0.7, 0.7, 0.7],
    place: ["meadow", "wheat", "trees", "hills", "clouds"],
    people: [
      {
        role: "sovereign",
        at: [0, 0, 0.1],
        turn: -14,
        wears: "flowered white gown, gold trim, gold hair, gold crown, red mantle",
        right: "sceptre",
        left: "rose",
        seat: "couch",
        mood: "smiling",
      },
    ],
    things: [{ kind: "shield", at: [0.56, 0, 0.42], lean: -8 }],
  },
  // sits square before bare mountains
  {
    id: "major-04",
    numeral: "IV",
    title: "IMPERATOR",
    camera: from(1.5, 1.02, 0, 8),
    sun: [-0.7, 0.6, 0.7],
    place: ["shore", "crags"],
    people: [
      {
        role: "emperor",
        at: [0, 0, 0],
        turn: -4,
        wears: "red gown, gold trim, white hair, gold crown, red cape, stone cuirass",
        left: "orb",
        right: "sceptre",
        seat: "rams",
        mood: "stern",
      },
    ],
  },
  // blesses two who kneel before him
  {
    id: "major-05",
    numeral: "V",
    title: "PONTIFEX",
    camera: from(1.7, 1.14, 0, 8),
    sun: [-0.5, 0.8, 0.8],
    place: ["flags", "columns", "curtain", "wall"],
    people: [
      {
        role: "prelate",
        at: [0, 0.14, -0.35],
        wears: "white gown, gold trim, white hair, latticed red cope, gold tiara",
        left: "cross",
        seat: "bench",
      },
      { role: "kneeler", at: [-0.42, 0, 0.72], turn: 158, wears: "flowered blue gown, brown hair", size: 0.9 },
      { role: "kneeler", at: [0.42, 0, 0.72], turn: 202, mirror: true, wears: "red gown, black hair", size: 0.9 },
    ],
    things: [{ kind: "dais", at: [0, 0.12, -0.35] }, ...many("key", "-0.09 0.03 0.66 -32, 0.09 0.03 0.68 32")],
  },
  // hand in hand under the wings of a third
  {
    id: "major-06",
    numeral: "VI",
    title: "AMANTES",
    camera: from(2.05, 1.44, 0, 9),
    sun: [0.1, 0.9, 0.75],
    place: ["meadow", "orchard", "hills", "sunburst"],
    people: [
      {
        role: "lover",
        at: [-0.52, 0, 0],
        turn: 6,
        wears: "blue gown, gold trim, white hose, brown shoes, brown hair",
        mood: "smiling",
      },
      {
        role: "beloved",
        at: [0.54, 0, 0],
        turn: -6,
        wears: "white gown, gold trim, gold hair, a garland",
        mood: "smiling",
      },
      { role: "guardian", at: [0, 1.42, -1.3], size: 0.92, wears: "red gown, gold hair, red wings" },
    ],
    things: many("puff", "-0.45 1.66 -0.9 0 0 1.2, 0.45 1.66 -0.9 0 40 1.2, 0 1.6 -0.8 0 80 1.3"),
  },
  // holds two horses that pull apart
  {
    id: "major-07",
    numeral: "VII",
    title: "CVRRVS",
    camera: from(2.15, 1.22, 0, 9),
    sun: [-0.5, 0.3, 0.95],
    place: ["road", "walls", "hills"],
    people: [
      {
        role: "driver",
        at: [0, 0.32, -0.3],
        wears: "blue gown, stone cuirass, gold hair, gold crown, starred blue cape",
        right: "sceptre",
        mood: "stern",
      },
    ],
    beasts: [
      { kind: "horse", at: [-0.5, 0, 0.75], turn: -118, size: 0.6, colours: ["black", "gold", "black"] },
      { kind: "horse", at: [0.5, 0, 0.75], turn: -62, size: 0.6, colours: ["white", "gold", "white"] },
    ],
    things: [{ kind: "chariot", at: [0, 0.05, -0.35], size: 1.12 }],
  },
  // sword upright, scales level
  {
    id: "major-08",
    numeral: "VIII",
    title: "IVSTITIA",
    camera: from(1.56, 1.04, 0, 8),
    sun: [0.2, 0.75, 1],
    place: ["flags", "columns", "curtain", "wall"],
    people: [
      {
        role: "justice",
        at: [0, 0, 0],
        wears: "red gown, gold trim, brown hair, gold crown, green mantle",
        right: "sword",
        left: "scales",
        seat: "bench",
        mood: "stern",
      },
    ],
    things: [{ kind: "dais", at: [0, 0, -0.1] }],
  },
  // carries his light over the snow, alone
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
  // blindfolded, she turns the wheel on which others rise and fall
  {
    id: "major-10",
    numeral: "X",
    title: "FORTVNA",
    camera: from(2.1, 1.22, 0.08, 9),
    sun: [-0.6, 0.8, 0.7],
    place: ["meadow", "hills", "clouds"],
    people: [
      {
        role: "fortune",
        at: [-0.62, 0, 0.22],
        turn: 62,
        wears: "white gown, blue skirt, gold trim, gold hair, white blindfold",
        mood: "blind",
      },
      {
        role: "lord",
        at: [0.22, 1.84, 0],
        size: 0.4,
        wears: "red gown, gold trim, brown hair, gold crown",
        right: "sceptre",
        seat: "block",
      },
      {
        role: "hailing",
        at: [-0.36, 1.44, 0.1],
        size: 0.36,
        turn: 30,
        lean: -24,
        wears: "green gown, red hose, gold hair",
        mood: "smiling",
      },
      {
        role: "plunging",
        at: [0.86, 1.6, 0.1],
        size: 0.4,
        lean: 172,
        wears: "gold gown, blue hose, brown hair",
        mood: "aghast",
      },
      {
        role: "effigy",
        at: [0.62, 0.06, 0.3],
        size: 0.44,
        lean: 90,
        spin: 90,
        wears: "brown gown, brown hair",
        mood: "asleep",
      },
    ],
    things: [
      { kind: "wheel", at: [0.22, 1.16, 0], size: 1.12 },
      { kind: "post", at: [0.22, 0, -0.12], size: 0.55 },
    ],
  },
  // closes a lion's jaws as one would a book
  {
    id: "major-11",
    numeral: "XI",
    title: "FORTITVDO",
    camera: from(1.95, 1.14, -0.14, 8),
    sun: [-0.7, 0.75, 0.7],
    place: ["meadow", "trees", "hills", "clouds"],
    people: [
      {
        role: "gentle",
        at: [0.44, 0, -0.1],
        turn: -76,
        wears: "white gown, gold trim, gold hair, a garland",
      },
    ],
    things: [{ kind: "eight", at: [0.16, 1.5, 0.1] }],
    beasts: [{ kind: "lion", at: [-0.56, 0, 0.08], turn: -14, size: 0.94, colours: ["ochre", "red"] }],
  },
  // hangs by one foot and is at peace
  {
    id: "major-12",
    numeral: "XII",
    title: "SVSPENSVS",
    camera: from(1.6, 1.1, 0, 8),
    sun: [-0.4, 0.6, 0.9],
    place: ["meadow", "hills"],
    people: [
      {
        role: "suspended",
        at: [0.02, 1.96, 0.02],
        lean: 180,
        size: 0.94,
        wears: "blue gown, no skirt, red hose, gold hair, glow halo",
      },
    ],
    things: [{ kind: "gallows", at: [0, 0, 0], size: 1.02 }],
  },
  // mows crowns and flowers alike; only a child is not afraid
  {
    id: "major-13",
    numeral: "XIII",
    title: "MORS",
    camera: from(1.9, 1.06, 0, 9),
    sun: [0.5, 0.5, 0.8],
    place: ["meadow", "watchtowers", "sunrise", "hills"],
    people: [
      {
        role: "poling",
        at: [0.24, 0, 0],
        turn: -42,
        wears: "bare bones, black cloak",
        cloak: { hood: true, open: 70, hem: 0.12 },
        both: "scythe",
      },
      {
        role: "boy",
        at: [-0.66, 0, 0.35],
        turn: 58,
        size: 0.86,
        wears: "white gown, red hose, gold hair",
        right: "posy",
      },
    ],
    things: [
      { kind: "crown", at: [0.42, 0, 0.7], lean: 24 },
      ...many("posy", "-0.2 0.04 0.8 70, 0.1 0.03 0.95 -64, 0.62 0.03 0.5 80"),
    ],
  },
  // pours from cup to cup and spills nothing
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
        wears: "white gown, gold trim, gold hair, white wings, glow halo",
        left: "cup",
        right: "cup",
      },
    ],
    more: [stream([-0.19, 1.445, 0.36], [0.16, 1.18, 0.36])],
  },
  // the chains hang loose round their necks
  {
    id: "major-15",
    numeral: "XV",
    title: "DIABOLVS",
    camera: from(1.9, 1.16, 0, 9),
    sun: [0.3, 0.4, 0.9],
    sky: "night",
    place: ["ashes"],
    people: [
      {
        role: "tempter",
        at: [0, 0.52, -0.4],
        wears: "no gown, red skin, brown skirt, black hair, stone horns",
        left: "torch",
        tilted: true,
        mood: "sly",
      },
      {
        role: "mourner",
        at: [-0.56, 0, 0.3],
        turn: 24,
        size: 0.72,
        wears: "green gown, brown hair",
        mood: "sad",
      },
      { role: "captive", at: [0.56, 0, 0.3], turn: -24, size: 0.72, wears: "ochre gown, gold hair", mood: "sad" },
    ],
    things: [
      { kind: "block", at: [0, 0, -0.36], size: 1.4 },
      { kind: "batwings", at: [0, 1.62, -0.66] },
      ...many("chains", "-0.5 1.06 0.42 44 0 0.9, 0.5 1.06 0.42 -44 0 0.9"),
    ],
  },
  // lightning takes off its crown
  {
    id: "major-16",
    numeral: "XVI",
    title: "TVRRIS",
    camera: from(1.9, 1.2, 0, 9),
    sun: [0.7, 0.6, 0.6],
    sky: "night",
    place: ["crag", "doom", "gloom", "alps"],
    people: [
      {
        role: "plunging",
        at: [-0.66, 1.95, 0.3],
        size: 0.56,
        lean: 194,
        wears: "red gown, blue hose, brown shoes, gold hair",
        mood: "aghast",
      },
      {
        role: "plunging",
        at: [0.62, 1.28, 0.2],
        size: 0.56,
        lean: -146,
        mirror: true,
        wears: "blue gown, white hose, brown hair, gold crown",
        mood: "shouting",
      },
    ],
  },
  // gives water back to land and pool, under one great star
  {
    id: "major-17",
    numeral: "XVII",
    title: "STELLA",
    camera: from(1.7, 1.08, 0, 8),
    sun: [0.2, 0.9, 0.7],
    sky: "night",
    place: ["pool", "stars", "hills", "trees"],
    people: [
      {
        role: "kindly",
        at: [0.08, 0, 0.06],
        turn: -16,
        wears: "white gown, gold hair",
        left: "jug",
        right: "jug",
        tilted: true,
        mood: "smiling",
      },
    ],
    things: [{ kind: "falcon", at: [0.72, 1.62, -2.6], size: 1.1 }],
    more: [stream([-0.58, 0.84, 0.4], [-0.68, 0.02, 0.44]), stream([0.66, 0.76, 0.24], [0.76, 0.02, 0.28])],
  },
  // a path between towers, and something stirs in the pool
  {
    id: "major-18",
    numeral: "XVIII",
    title: "LVNA",
    camera: from(1.8, 1.14, 0, 8),
    sun: [0.1, 0.9, 0.7],
    sky: "night",
    place: ["pool", "watchtowers", "moon", "hills"],
    beasts: [
      { kind: "hound", at: [-0.5, 0, -0.2], turn: -10, lean: 26, size: 1, colours: ["ochre"] },
      { kind: "hound", at: [0.52, 0, -0.2], turn: 190, lean: 26, size: 1.06, colours: ["grey"] },
      { kind: "crayfish", at: [-0.06, 0.02, 0.72], turn: 84, lean: 32, size: 1, colours: ["red"] },
    ],
  },
  // rides without reins, and laughs
  {
    id: "major-19",
    numeral: "XIX",
    title: "SOL",
    camera: from(1.9, 1.16, 0.04, 9),
    sun: [0.3, 0.9, 0.7],
    place: ["meadow", "garden", "noon"],
    people: [
      {
        role: "laughing",
        at: [0.02, 0.66, 0],
        turn: 24,
        size: 1.02,
        wears: "white gown, gold hair, a garland",
        left: "banner",
        mood: "laughing",
      },
    ],
    beasts: [{ kind: "horse", at: [0, 0, 0], turn: -34, size: 0.74, colours: ["white", "white", "white"] }],
  },
  // the trumpet calls, the dead stand up
  {
    id: "major-20",
    numeral: "XX",
    title: "IVDICIVM",
    camera: from(2.2, 1.5, 0, 9),
    sun: [0.1, 0.9, 0.75],
    place: ["shore", "sea", "bergs"],
    people: [
      {
        role: "trumpeter",
        at: [0, 1.62, -0.9],
        size: 0.95,
        turn: -52,
        wears: "blue gown, gold hair, red wings, glow halo",
        both: "trumpet",
      },
      { role: "hailing", at: [-0.6, -0.05, 0.1], turn: 150, size: 0.84, wears: "white gown, brown hair" },
      { role: "mother", at: [0.6, -0.05, 0.1], turn: -146, size: 0.84, wears: "white gown, gold hair" },
      { role: "skipping", at: [0, 0, 0.5], turn: 176, size: 0.9, wears: "white gown, gold hair" },
    ],
    things: [
      ...many("coffin", "-0.6 0 0.1 0 24, 0.6 0 0.1 0 -24, 0 0 0.5 0 0 0.9"),
      ...many("puff", "-0.5 1.76 -0.6 0 0 1.3, 0.5 1.76 -0.6 0 40 1.3, 0 1.68 -0.5 0 80 1.4"),
    ],
  },
  // dances in the middle of everything
  {
    id: "major-21",
    numeral: "XXI",
    title: "MVNDVS",
    camera: from(1.8, 1.16, 0, 9),
    sun: [-0.5, 0.8, 0.8],
    place: ["clouds"],
    people: [
      {
        role: "whole",
        at: [0, 0.36, 0],
        size: 0.92,
        wears: "blue gown, gold trim, gold hair, a garland",
        left: "rod",
        right: "rod",
        mood: "smiling",
      },
      { role: "guardian", at: [-0.64, 1.36, -0.3], size: 0.62, turn: 16, wears: "white gown, gold hair, white wings" },
    ],
    beasts: [
      { kind: "eagle", at: [0.62, 1.84, -0.3], turn: -104, size: 0.44, colours: ["brown", "gold"] },
      { kind: "ox", at: [-1.02, -0.28, -0.4], turn: -24, size: 0.46, colours: ["brown", "white"] },
      { kind: "lion", at: [1.0, -0.26, -0.4], turn: 204, size: 0.58, colours: ["ochre", "red"] },
    ],
    things: [
      { kind: "wreath", at: [0, 1.2, 0], size: 1.04 },
      ...many("puff", "-0.62 1.84 0 0 0 0.9, 0.62 1.84 0 0 50 0.8, -0.72 -0.12 0.1 0 20, 0.7 -0.12 0.1 0 70"),
    ],
  },
];
