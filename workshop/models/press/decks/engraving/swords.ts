// Swords, ace to king: what people think, fear and decide.
import type { Card } from "../../scene.ts";
import { from, many } from "../views.ts";

export const SWORDS: Card[] = [
  // through a crown, over bare peaks
  {
    id: "swords-01",
    numeral: "I",
    camera: from(1.6, 1.06, 0, 8),
    sun: [0.6, 0.75, 0.75],
    place: ["peak", "alps", "gloom"],
    people: [
      { role: "granter", at: [0.84, -0.74, 0], size: 1.25, hand: true, wears: "white gown, gold trim", right: "sword" },
    ],
    things: [
      { kind: "victory", at: [-0.125, 1.86, 0], size: 1.2 },
      ...many("puff", "0.62 0.86 0 0 0 1.1, 0.82 0.96 -0.2 0 40 1.2, 0.82 0.74 0.1 0 80 1.1"),
    ],
  },
  // cannot see, and will not choose
  {
    id: "swords-02",
    numeral: "II",
    camera: from(1.6, 1.04, 0, 8),
    sun: [-0.4, 0.8, 0.8],
    sky: "night",
    place: ["flags", "sea", "rocks", "crescent"],
    people: [
      {
        role: "undecided",
        at: [0, 0, 0.1],
        wears: "white gown, black hair, white blindfold",
        left: "sword",
        right: "sword",
        seat: "bench",
        tilted: true,
        mood: "blind",
      },
    ],
  },
  // no need to say more
  {
    id: "swords-03",
    numeral: "III",
    camera: from(1.6, 1.1, 0, 8),
    sun: [-0.5, 0.8, 0.8],
    place: ["lake", "gloom", "rain"],
    things: [
      { kind: "heart", at: [0, 1.12, 0], size: 1.15 },
      { kind: "sword", at: [0, 1.98, -0.02], lean: 180, size: 1.4 },
      { kind: "sword", at: [-0.54, 1.72, -0.04], lean: 220, size: 1.4 },
      { kind: "sword", at: [0.54, 1.72, -0.06], lean: 140, size: 1.4 },
    ],
  },
  // laid down for a while
  {
    id: "swords-04",
    numeral: "IV",
    camera: from(2.1, 1.3, 0, 9),
    sun: [-0.5, 0.8, 0.8],
    place: ["flags", "wall", "window"],
    people: [
      {
        role: "effigy",
        at: [0.92, 0.76, 0.1],
        lean: 90,
        spin: 90,
        wears: "gold gown, stone cuirass, stone hose, brown shoes, brown hair",
        mood: "asleep",
      },
    ],
    things: [
      { kind: "tomb", at: [0, 0, 0.1] },
      { kind: "sword", at: [0.62, 0.34, 0.48], lean: 90, size: 1.2 },
      ...many("sword", "0.12 2.5 -1.6 180 0 1.2, 0.42 2.5 -1.6 180 0 1.2, 0.72 2.5 -1.6 180 0 1.2"),
    ],
  },
  // he has won, and nobody is left to tell
  {
    id: "swords-05",
    numeral: "V",
    camera: from(1.8, 1.1, 0, 9),
    sun: [0.6, 0.6, 0.7],
    place: ["shore", "sea", "gloom"],
    people: [
      {
        role: "thief",
        at: [0.3, 0, 0.2],
        turn: -36,
        wears: "green gown, red hose, brown shoes, ochre hair",
        left: "sword",
        right: "sword",
        tilted: true,
        mood: "sly",
      },
      {
        role: "mourner",
        at: [-0.36, 0, -0.5],
        turn: 150,
        size: 0.78,
        wears: "stone gown, brown hair, brown cloak",
        cloak: { open: 20, hem: 0.06 },
      },
      { role: "freezing", at: [-0.74, 0, -0.6], turn: 190, size: 0.7, wears: "blue gown, gold hair" },
    ],
    things: [
      { kind: "sword", at: [0.68, 0.02, 0.78], lean: 94, turn: 14 },
      { kind: "sword", at: [0.1, 0.02, 0.98], lean: 88, turn: -16 },
      { kind: "sword", at: [0.56, 0.98, 0.42], lean: 176, size: 1.05 },
    ],
  },
  // over to the quiet side
  {
    id: "swords-06",
    numeral: "VI",
    camera: from(2.6, 1.3, 0, 10),
    sun: [-0.6, 0.75, 0.7],
    place: ["lake", "bergs", "clouds"],
    people: [
      { role: "poling", at: [0.56, 0.06, 0.5], turn: -150, wears: "blue gown, white hose, brown hair", both: "pole" },
      {
        role: "priestess",
        at: [-0.04, -0.06, 0.5],
        turn: -124,
        size: 0.86,
        wears: "brown gown, brown hair, ochre cloak",
        cloak: { hood: true, open: 30, hem: 0.05 },
      },
      { role: "girl", at: [-0.2, 0.02, 0.6], turn: -130, size: 0.74, wears: "red gown, gold hair" },
    ],
    things: [
      { kind: "boat", at: [-0.1, -0.2, 0.5], size: 1.34 },
      ...many(
        "sword",
        "-0.82 0.82 0.42 180, -0.72 0.8 0.58 180, -0.62 0.82 0.42 180, -0.54 0.8 0.6 180, -0.44 0.82 0.42 180, -0.9 0.8 0.56 180",
      ),
    ],
  },
  // five of seven, on tiptoe
  {
    id: "swords-07",
    numeral: "VII",
    camera: from(1.9, 1.1, 0, 9),
    sun: [-0.6, 0.75, 0.7],
    place: ["meadow", "tents", "hills"],
    people: [
      {
        role: "thief",
        at: [0.04, 0, 0.3],
        turn: -58,
        wears: "gold gown, blue hose, brown shoes, brown hair, green cap",
        left: "blades",
        right: "blades-more",
        mood: "sly",
      },
    ],
    things: many("sword", "0.62 0.82 0.1 180, 0.82 0.82 0 180"),
  },
  // the ropes are looser than they seem
  {
    id: "swords-08",
    numeral: "VIII",
    camera: from(1.8, 1.12, 0, 9),
    sun: [0.5, 0.7, 0.8],
    place: ["shore", "river", "eyrie", "gloom"],
    people: [
      {
        role: "captive",
        at: [0.04, 0, 0.1],
        turn: -10,
        wears: "red gown, brown hair, white blindfold, white ropes",
        mood: "blind",
      },
    ],
    things: [
      ...many(
        "sword",
        "-0.78 0.96 -0.1 181 0 1.2, -0.6 0.96 0.16 179 0 1.2, -0.42 0.96 -0.2 180 0 1.2, -0.26 0.96 -0.4 181 0 1.2, 0.36 0.96 -0.3 179 0 1.2, 0.5 0.96 0.2 180 0 1.2, 0.66 0.96 -0.1 181 0 1.2, 0.82 0.96 0.1 179 0 1.2",
      ),
    ],
  },
  // three in the morning
  {
    id: "swords-09",
    numeral: "IX",
    camera: from(2.1, 1.2, 0.08, 9),
    sun: [-0.3, 0.7, 0.9],
    sky: "night",
    place: ["flags", "chamber"],
    people: [{ role: "sleepless", at: [-0.34, 0.02, 0.1], turn: 78, wears: "white gown, gold hair", mood: "weeping" }],
    things: [
      { kind: "bed", at: [0.1, 0, 0.1] },
      { kind: "quilt", at: [0.02, 0.06, 0.1] },
      ...many(
        "sword",
        "0.74 1.3 -0.6 90 0 1.5, 0.78 1.46 -0.6 90 0 1.5, 0.74 1.62 -0.6 90 0 1.5, 0.78 1.78 -0.6 90 0 1.5, 0.74 1.94 -0.6 90 0 1.5, 0.78 2.1 -0.6 90 0 1.5, 0.74 2.26 -0.6 90 0 1.5, 0.78 2.42 -0.6 90 0 1.5, 0.74 2.58 -0.6 90 0 1.5",
      ),
    ],
  },
  // as bad as it gets, and the sky already turns gold
  {
    id: "swords-10",
    numeral: "X",
    camera: from(2.1, 1.16, 0, 9),
    sun: [0.4, 0.6, 0.8],
    sky: "dawn",
    place: ["shore", "sea", "bergs", "gloom"],
    people: [
      {
        role: "effigy",
        at: [0.92, 0.2, 0.4],
        lean: 90,
        spin: -90,
        wears: "white gown, brown hair, red cloak",
        cloak: { open: 4, hem: 0.1 },
      },
    ],
    things: many(
      "sword",
      "-0.62 1.04 0.4 182, -0.47 1.1 0.42 178, -0.32 1.1 0.38 181, -0.17 1.1 0.42 179, -0.02 1.1 0.38 180, 0.13 1.1 0.42 181, 0.28 1.1 0.38 179, 0.43 1.08 0.42 180, 0.58 1.06 0.38 182, 0.73 1.04 0.42 178",
    ),
  },
  // listens to the wind
  {
    id: "swords-page",
    title: "PVER GLADIORVM",
    camera: from(1.56, 1.1, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["hill", "alps", "gulls", "clouds"],
    people: [
      {
        role: "alert",
        at: [-0.14, 0.12, 0],
        turn: 24,
        wears: "blue gown, gold trim, gold hose, red shoes, brown hair",
        both: "sword",
      },
    ],
  },
  // nothing stops him, not even good advice
  {
    id: "swords-knight",
    title: "EQVES GLADIORVM",
    camera: from(2.4, 1.42, 0.06, 11),
    sun: [-0.7, 0.75, 0.7],
    place: ["meadow", "barren", "hills", "gloom"],
    people: [
      {
        role: "charging",
        at: [-0.02, 0.88, 0],
        turn: 54,
        lean: -8,
        wears: "blue gown, stone cuirass, no skirt, stone hose, brown shoes, brown hair, stone helmet, red cloak",
        cloak: { open: 80, hem: 0.5 },
        right: "sword",
        mood: "shouting",
      },
    ],
    beasts: [{ kind: "galloping", at: [0, 0.06, 0], turn: -40, colours: ["white", "blue", "grey", "blue"] }],
  },
  // has seen it all, and says it plainly
  {
    id: "swords-queen",
    title: "REGINA GLADIORVM",
    camera: from(1.5, 1.04, 0, 8),
    sun: [0.6, 0.7, 0.75],
    place: ["meadow", "hills", "clouds", "gulls"],
    people: [
      {
        role: "greeting",
        at: [0, 0, 0],
        turn: -36,
        wears: "white gown, gold trim, grey hair, gold crown, flowered red stole, flowered blue cape",
        right: "sword",
        seat: "wings",
        mood: "stern",
      },
    ],
  },
  // judges, and looks you in the eye
  {
    id: "swords-king",
    title: "REX GLADIORVM",
    camera: from(1.5, 1.04, 0, 8),
    sun: [-0.5, 0.7, 0.8],
    place: ["meadow", "cypresses", "hills", "clouds"],
    people: [
      {
        role: "lord",
        at: [0, 0, 0],
        turn: -4,
        wears: "blue gown, gold trim, grey hair, gold crown, ermine white cope",
        right: "sword",
        seat: "gable",
        mood: "stern",
      },
    ],
  },
];
