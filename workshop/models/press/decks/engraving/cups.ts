// Cups, ace to king: what people feel for each other.
import type { Card } from "../../scene.ts";
import { from, many } from "../views.ts";

export const CUPS: Card[] = [
  // more than it can hold
  {
    id: "cups-01",
    numeral: "I",
    camera: from(1.6, 1.06, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["lake", "lilies", "bergs"],
    people: [
      { role: "giver", at: [0.86, -0.44, 0], size: 1.25, hand: true, wears: "white gown, gold trim", right: "chalice" },
    ],
    beasts: [{ kind: "dove", at: [-0.0, 2.06, 0.2], turn: 90, lean: -90, colours: ["white"] }],
    things: many("puff", "0.62 1.16 0 0 0 1.1, 0.84 1.26 -0.2 0 40 1.2, 0.84 1.04 0.1 0 80 1.1"),
  },
  // they pledge each other
  {
    id: "cups-02",
    numeral: "II",
    camera: from(1.7, 1.12, 0, 8),
    sun: [-0.5, 0.8, 0.8],
    place: ["meadow", "manor", "hills"],
    people: [
      {
        role: "page",
        at: [-0.46, 0, 0],
        turn: 66,
        wears: "flowered gold gown, black hose, brown shoes, brown hair, a garland",
        right: "cup",
        mood: "smiling",
      },
      {
        role: "pledging",
        at: [0.46, 0, 0],
        turn: -62,
        wears: "flowered white gown, blue skirt, gold hair, a garland",
        left: "cup",
        mood: "smiling",
      },
    ],
    things: [{ kind: "herald", at: [0, 1.2, -0.3] }],
  },
  // they dance because the harvest is in
  {
    id: "cups-03",
    numeral: "III",
    camera: from(1.66, 1.08, 0, 8),
    sun: [-0.35, 0.8, 0.85],
    place: ["meadow", "harvest", "trees", "hills", "clouds"],
    people: [
      {
        role: "guest",
        at: [-0.02, 0.02, -0.5],
        turn: 6,
        wears: "gold gown, brown hair, a garland",
        right: "cup",
        mood: "laughing",
      },
      {
        role: "dancer",
        at: [0.47, 0, 0],
        turn: -20,
        wears: "red gown, gold trim, gold hair, a garland",
        right: "cup",
        mood: "smiling",
      },
      {
        role: "singer",
        at: [-0.47, 0, 0.04],
        turn: 18,
        wears: "white gown, blue skirt, white trim, brown hair, a garland",
        left: "cup",
        mood: "laughing",
      },
    ],
  },
  // does not see what is held out to him
  {
    id: "cups-04",
    numeral: "IV",
    camera: from(1.6, 0.98, 0, 8),
    sun: [-0.5, 0.8, 0.7],
    place: ["meadow", "hills", "oak"],
    people: [
      {
        role: "sulking",
        at: [0.26, 0, 0],
        turn: -8,
        wears: "green gown, no skirt, red hose, brown shoes, brown hair",
        mood: "stern",
      },
      { role: "granter", at: [-0.86, 0.02, 0.2], mirror: true, hand: true, wears: "white gown", right: "cup" },
    ],
    things: [
      ...many("cup", "-0.5 0.1 0.62 0 0 1.1, -0.24 0.1 0.72 0 0 1.1, 0.04 0.1 0.8 0 0 1.1"),
      ...many("puff", "-0.62 1.32 0.1 0 0 0.8, -0.78 1.22 0.2 0 50 0.8"),
    ],
  },
  // turned to what is spilled, not to what stands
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
        mood: "weeping",
      },
    ],
    things: [
      ...many("cup", "-0.42 0.07 0.15 82 12 1.2, -0.36 0.07 0.62 -82 24 1.2, -0.14 0.07 0.95 84 -14 1.2"),
      ...many("cup", "0.46 0.09 0.12 0 0 1.25, 0.62 0.09 0.28 0 0 1.25"),
      ...many("spill", "-0.6 0 0.28, -0.42 0 0.92 0 0 0.8"),
    ],
  },
  // flowers for somebody smaller
  {
    id: "cups-06",
    numeral: "VI",
    camera: from(1.6, 0.86, 0, 8),
    sun: [-0.6, 0.8, 0.7],
    place: ["road", "manor", "clouds"],
    people: [
      {
        role: "boy",
        at: [-0.3, 0, 0],
        turn: 70,
        size: 1.06,
        wears: "blue gown, red hose, brown shoes, brown hair, red cap",
        right: "bouquet",
        mood: "smiling",
      },
      {
        role: "girl",
        at: [0.36, 0, 0.04],
        turn: -66,
        size: 1.04,
        wears: "gold gown, white trim, gold hair",
        mood: "smiling",
      },
    ],
    things: many(
      "bouquet",
      "-0.62 0.1 0.66 0 0 1.15, -0.22 0.1 0.8 0 0 1.15, 0.2 0.1 0.8 0 0 1.15, 0.6 0.1 0.66 0 0 1.15, -0.66 0.1 -0.5 0 0 1.15",
    ),
  },
  // everything at once, in a cloud
  {
    id: "cups-07",
    numeral: "VII",
    camera: from(1.9, 1.2, 0, 9),
    sun: [-0.3, 0.8, 0.8],
    place: ["shore", "hills"],
    people: [
      {
        role: "hailing",
        at: [0, -0.05, 0.5],
        turn: 184,
        size: 0.86,
        wears: "black gown, black hose, brown shoes, black hair",
      },
    ],
    things: [
      ...many(
        "puff",
        "-0.6 2 -0.6 0 0 1.4, 0 2.12 -0.7 0 40 1.5, 0.6 2 -0.6 0 80 1.4, -0.66 1.5 -0.6 0 20 1.4, -0.2 1.44 -0.7 0 60 1.3, 0.24 1.44 -0.7 0 10 1.3, 0.68 1.5 -0.6 0 50 1.4",
      ),
      ...many("dream-snake", "-0.6 2.12 -0.2"),
      ...many("dream-castle", "0 2.24 -0.2"),
      ...many("dream-jewels", "0.6 2.12 -0.2"),
      ...many("dream-wreath", "-0.72 1.6 -0.2"),
      ...many("dream-veil", "-0.24 1.52 -0.2"),
      ...many("dream-flame", "0.26 1.52 -0.2"),
      ...many("dream-mask", "0.72 1.6 -0.2"),
    ],
  },
  // leaves what is nearly complete
  {
    id: "cups-08",
    numeral: "VIII",
    camera: from(1.7, 1.06, 0, 8),
    sun: [0.5, 0.7, 0.6],
    sky: "night",
    place: ["shore", "river", "alps", "crescent"],
    people: [
      {
        role: "wayfarer",
        at: [0.16, 0, -0.6],
        turn: 150,
        size: 0.84,
        wears: "red gown, white hair, red cape",
        right: "staff",
      },
    ],
    things: many(
      "cup",
      "-0.66 0.1 0.6 0 0 1.15, -0.4 0.1 0.64 0 0 1.15, -0.14 0.1 0.66 0 0 1.15, 0.38 0.1 0.66 0 0 1.15, 0.64 0.1 0.6 0 0 1.15, -0.53 0.42 0.6 0 0 1.15, -0.27 0.42 0.62 0 0 1.15, 0.51 0.42 0.62 0 0 1.15",
    ),
  },
  // has what he wished for, and shows it
  {
    id: "cups-09",
    numeral: "IX",
    camera: from(1.7, 1.02, 0, 8),
    sun: [-0.4, 0.8, 0.8],
    place: ["flags", "wall"],
    people: [
      {
        role: "content",
        at: [0, 0, 0.3],
        wears: "white gown, red skirt, gold trim, brown hair, red turban",
        seat: "bench",
        mood: "smiling",
      },
    ],
    things: [
      { kind: "shelf", at: [0, 0, -0.6] },
      ...many(
        "cup",
        "-0.62 1.12 -0.56, -0.36 1.12 -0.56, 0.36 1.12 -0.56, 0.62 1.12 -0.56, -0.5 1.46 -0.9, -0.25 1.46 -0.9, 0 1.46 -0.9, 0.25 1.46 -0.9, 0.5 1.46 -0.9",
      ),
    ],
  },
  // ten in a rainbow over their own roof
  {
    id: "cups-10",
    numeral: "X",
    camera: from(2, 1.28, 0, 9),
    sun: [-0.5, 0.8, 0.75],
    place: ["road", "cottage", "hills", "rainbow"],
    people: [
      {
        role: "hailing",
        at: [-0.5, 0, 0.1],
        turn: 168,
        size: 0.92,
        wears: "red gown, blue hose, brown shoes, brown hair",
      },
      { role: "mother", at: [0.02, 0, 0.12], turn: 192, size: 0.92, wears: "blue gown, white trim, gold hair" },
      {
        role: "skipping",
        at: [0.5, 0, 0.2],
        turn: -20,
        wears: "gold gown, white hose, brown shoes, gold hair",
        mood: "laughing",
      },
      {
        role: "skipping",
        at: [0.8, 0, 0],
        turn: -60,
        mirror: true,
        size: 0.9,
        wears: "green gown, red hose, brown shoes, brown hair",
        mood: "laughing",
      },
    ],
    things: many(
      "cup",
      "-0.86 1.9 -0.6 38, -0.72 2.15 -0.6 30, -0.54 2.35 -0.6 22, -0.33 2.49 -0.6 14, -0.11 2.56 -0.6 5, 0.11 2.56 -0.6 -5, 0.33 2.49 -0.6 -14, 0.54 2.35 -0.6 -22, 0.72 2.15 -0.6 -30, 0.86 1.9 -0.6 -38",
    ),
  },
  // the fish has something to say
  {
    id: "cups-page",
    title: "PVER CALICVM",
    camera: from(1.5, 1.04, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["shore", "waves"],
    people: [
      {
        role: "page",
        at: [0, 0, 0],
        turn: -16,
        wears: "flowered blue gown, gold trim, red hose, blue shoes, gold hair, blue cap",
        right: "fishcup",
        mood: "smiling",
      },
    ],
  },
  // brings his cup like a message
  {
    id: "cups-knight",
    title: "EQVES CALICVM",
    camera: from(2.3, 1.4, 0.06, 11),
    sun: [-0.7, 0.75, 0.7],
    place: ["meadow", "river", "trees", "hills"],
    people: [
      {
        role: "wooer",
        at: [0.02, 0.86, 0],
        turn: 48,
        wears:
          "blue gown, stone cuirass, no skirt, stone hose, brown shoes, gold hair, stone helmet, flowered white cloak",
        cloak: { open: 80, hem: 0.5 },
        right: "cup",
      },
    ],
    beasts: [{ kind: "horse", at: [0, 0, 0], turn: -46, colours: ["white", "blue", "white", "blue"] }],
  },
  // looks into a closed cup
  {
    id: "cups-queen",
    title: "REGINA CALICVM",
    camera: from(1.56, 1.0, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["shore", "sea", "rocks"],
    people: [
      {
        role: "musing",
        at: [0, 0, 0],
        turn: -34,
        wears: "white gown, black hair, gold crown, scaled blue cape",
        right: "ciborium",
        seat: "shell",
      },
    ],
  },
  // the sea heaves, he does not
  {
    id: "cups-king",
    title: "REX CALICVM",
    camera: from(1.6, 1.04, 0, 8),
    sun: [0.6, 0.75, 0.7],
    place: ["surge", "ships", "skerry", "clouds"],
    people: [
      {
        role: "emperor",
        at: [0, 0, 0.1],
        turn: 8,
        wears: "blue gown, gold trim, brown hair, gold crown, flowered red stole, latticed gold cope",
        right: "sceptre",
        left: "goblet",
        seat: "bench",
      },
    ],
    beasts: [{ kind: "fish", at: [-0.64, 0.42, -1.4], turn: 10, lean: 40, size: 1.2, colours: ["red"] }],
  },
];
