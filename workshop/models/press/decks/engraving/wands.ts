// Wands, ace to king: what people begin, carry and fight for.
import type { Card } from "../../scene.ts";
import { from, many } from "../views.ts";

export const WANDS: Card[] = [
  // held out of a cloud, and already in bud
  {
    id: "wands-01",
    numeral: "I",
    camera: from(1.6, 1.06, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["road", "eyrie", "hills", "clouds"],
    people: [
      { role: "granter", at: [0.98, -0.3, 0], size: 1.25, hand: true, wears: "white gown, gold trim", right: "baton" },
    ],
    things: many("puff", "0.64 1.3 0 0 0 1.1, 0.84 1.4 -0.2 0 40 1.2, 0.84 1.18 0.1 0 80 1.1"),
  },
  // the world in his hand, he looks further
  {
    id: "wands-02",
    numeral: "II",
    camera: from(1.7, 1.08, 0, 8),
    sun: [0.7, 0.7, 0.65],
    place: ["flags", "parapet", "sea", "ships", "clouds"],
    people: [
      {
        role: "merchant",
        at: [0, 0, 0],
        turn: 18,
        wears: "latticed red gown, gold trim, brown hair, brown mantle, red hat",
        left: "wand",
        right: "globe",
      },
    ],
    things: many("wand", "-0.64 0 -0.38 0 0 1.1"),
  },
  // his ships are out
  {
    id: "wands-03",
    numeral: "III",
    camera: from(1.7, 1.1, 0, 8),
    sun: [0.6, 0.6, 0.7],
    place: ["shore", "sea", "ships", "clouds"],
    people: [
      {
        role: "watcher",
        at: [0.3, 0, 0],
        turn: 160,
        wears: "red gown, gold trim, brown hair, green cape",
        right: "wand",
      },
    ],
    things: many("wand", "-0.66 0 -0.2 2 0 1.05, -0.12 0 0.3 -2 0 1.05"),
  },
  // a garland, posies and an open gate
  {
    id: "wands-04",
    numeral: "IV",
    camera: from(2, 1.3, 0, 8),
    sun: [-0.6, 0.8, 0.7],
    place: ["meadow", "walls", "hills"],
    people: [
      {
        role: "whole",
        at: [-0.34, 0.02, -0.5],
        turn: 16,
        wears: "white gown, red skirt, gold trim, gold hair, a garland",
        left: "posy",
        right: "posy",
        mood: "laughing",
      },
      {
        role: "whole",
        at: [0.36, 0.02, -0.54],
        turn: -14,
        mirror: true,
        wears: "flowered blue gown, gold trim, brown hair, a garland",
        left: "posy",
        right: "posy",
        mood: "smiling",
      },
    ],
    things: [
      ...many("wand", "-0.76 0 0.2 0 0 1.4, 0.76 0 0.2 0 0 1.4, -0.72 0 -1.1 0 0 1.4, 0.72 0 -1.1 0 0 1.4"),
      { kind: "swag", at: [0, 2.36, 0.22] },
    ],
  },
  // everybody at once, and no harm done
  {
    id: "wands-05",
    numeral: "V",
    camera: from(2.5, 1.3, 0, 10),
    sun: [-0.7, 0.7, 0.7],
    place: ["meadow", "hills", "clouds"],
    people: [
      {
        role: "striker",
        at: [-0.78, 0, 0.1],
        turn: 40,
        wears: "red gown, white hose, brown shoes, black hair",
        both: "baton",
        mood: "shouting",
      },
      {
        role: "brawler",
        at: [0.84, 0, 0.1],
        turn: -40,
        mirror: true,
        wears: "blue gown, red hose, brown shoes, gold hair",
        right: "baton",
        tilted: true,
        mood: "laughing",
      },
      {
        role: "defender",
        at: [0.06, 0, 0.46],
        turn: 8,
        wears: "green gown, gold hose, brown shoes, brown hair",
        both: "baton",
        mood: "stern",
      },
      {
        role: "striker",
        at: [0.42, 0, -0.6],
        turn: -24,
        mirror: true,
        wears: "gold gown, green hose, brown shoes, brown hair",
        both: "baton",
        mood: "laughing",
      },
      {
        role: "brawler",
        at: [-0.28, 0, -0.66],
        turn: 14,
        wears: "white gown, blue hose, brown shoes, gold hair",
        right: "baton",
        tilted: true,
        mood: "shouting",
      },
    ],
  },
  // comes home with a wreath on his staff
  {
    id: "wands-06",
    numeral: "VI",
    camera: from(2.5, 1.46, 0.04, 11),
    sun: [-0.7, 0.75, 0.7],
    place: ["road", "walls", "clouds"],
    people: [
      {
        role: "charging",
        at: [0.02, 0.8, 0],
        turn: 30,
        wears: "red gown, no skirt, white hose, brown shoes, brown hair, a garland, gold cloak",
        cloak: { open: 80, hem: 0.5 },
        right: "laurelled",
        mood: "smiling",
      },
      {
        role: "page",
        at: [-1, 0, -0.5],
        turn: 30,
        wears: "blue gown, green hose, brown shoes, brown hair",
        right: "wand",
        mood: "smiling",
      },
      {
        role: "page",
        at: [0.95, 0, -0.5],
        turn: -20,
        mirror: true,
        wears: "green gown, red hose, brown shoes, gold hair",
        right: "wand",
        mood: "laughing",
      },
    ],
    beasts: [{ kind: "horse", at: [0, 0, 0], turn: -36, size: 0.94, colours: ["white", "green", "white", "green"] }],
    things: many("wand", "-0.66 0 -1.2 2 0 1.5, 0.36 0 -1.3 -2 0 1.6, 0.74 0 -1.3 2 0 1.6"),
  },
  // one against six, from higher ground
  {
    id: "wands-07",
    numeral: "VII",
    camera: from(1.9, 1.04, 0, 9),
    sun: [-0.6, 0.75, 0.7],
    place: ["hill", "hills", "clouds"],
    people: [
      {
        role: "defender",
        at: [0, 0.12, -0.1],
        wears: "green gown, gold hose, brown shoes, brown hair",
        both: "baton",
        mood: "stern",
      },
    ],
    things: many(
      "baton",
      "-0.72 0.1 0.7 -18, -0.46 0.02 0.8 -8, -0.2 -0.08 0.85 6, 0.16 -0.06 0.85 -6, 0.44 0.02 0.8 10, 0.72 0.1 0.7 20",
    ),
  },
  // eight on their way at once, and a messenger
  {
    id: "wands-08",
    numeral: "VIII",
    camera: from(1.9, 1.16, 0, 9),
    sun: [-0.7, 0.75, 0.7],
    place: ["road", "village", "hills", "clouds"],
    people: [
      {
        role: "runner",
        at: [0.1, 0, -0.9],
        turn: 74,
        size: 0.62,
        wears: "red gown, white hose, brown shoes, brown hair",
        right: "scroll",
      },
    ],
    things: many(
      "baton",
      "-0.4 2.32 0 -62 0 0.84, 0.34 2.36 -0.1 -62 0 0.84, -0.62 2.02 0.1 -62 0 0.84, 0.12 2.06 0 -62 0 0.84, -0.36 1.74 0.1 -62 0 0.84, 0.4 1.74 0 -62 0 0.84, -0.58 1.42 0.1 -62 0 0.84, 0.2 1.42 0 -62 0 0.84",
    ),
  },
  // hurt once, and still on watch
  {
    id: "wands-09",
    numeral: "IX",
    camera: from(1.7, 1.08, 0, 8),
    sun: [-0.7, 0.65, 0.7],
    place: ["shore", "hills", "clouds"],
    people: [
      {
        role: "leaning",
        at: [0, 0, 0.15],
        turn: 6,
        wears: "ochre gown, green hose, brown shoes, brown hair, white bandage",
        right: "wand",
        mood: "stern",
      },
    ],
    things: many(
      "wand",
      "-0.76 0 -0.5 1 0 1.08, -0.56 0 -0.55 -1 0 1.12, -0.36 0 -0.5 1 0 1.06, -0.17 0 -0.55 0 0 1.12, 0.2 0 -0.5 -1 0 1.1, 0.4 0 -0.55 1 0 1.06, 0.59 0 -0.5 0 0 1.12, 0.78 0 -0.55 -1 0 1.08",
    ),
  },
  // the village is near, the load nearer
  {
    id: "wands-10",
    numeral: "X",
    camera: from(1.8, 1.08, 0, 9),
    sun: [0.6, 0.7, 0.7],
    place: ["road", "village", "hills", "clouds"],
    people: [
      {
        role: "laden",
        at: [-0.14, 0, 0.1],
        turn: 62,
        wears: "ochre gown, red hose, brown shoes, gold hair",
        both: "sheaf",
        mood: "sad",
      },
    ],
  },
  // sees nothing but the bud
  {
    id: "wands-page",
    title: "PVER BACVLORVM",
    camera: from(1.5, 1.06, 0, 8),
    sun: [-0.6, 0.75, 0.7],
    place: ["sand", "pyramids"],
    people: [
      {
        role: "gazing",
        at: [0, 0, 0],
        turn: 28,
        wears: "flowered gold gown, red trim, ochre hose, brown shoes, gold hair, red cap, red cloak",
        cloak: { open: 82, hem: 0.4 },
        right: "wand",
        mood: "smiling",
      },
    ],
  },
  // off before the others have saddled
  {
    id: "wands-knight",
    title: "EQVES BACVLORVM",
    camera: from(2.4, 1.42, 0.06, 11),
    sun: [-0.7, 0.75, 0.7],
    place: ["sand", "pyramids", "clouds"],
    people: [
      {
        role: "charging",
        at: [-0.1, 0.98, 0],
        turn: 62,
        lean: 12,
        wears: "gold gown, stone cuirass, no skirt, stone hose, brown shoes, brown hair, red helmet, red cloak",
        cloak: { open: 80, hem: 0.5 },
        right: "baton",
        mood: "shouting",
      },
    ],
    beasts: [{ kind: "rearing", at: [0, 0.1, 0], turn: -30, lean: 24, colours: ["red", "gold", "black", "gold"] }],
  },
  // warm as her garden, with a cat that minds the door
  {
    id: "wands-queen",
    title: "REGINA BACVLORVM",
    camera: from(1.5, 1.04, 0, 8),
    sun: [-0.6, 0.75, 0.75],
    place: ["sand", "pyramids"],
    people: [
      {
        role: "sovereign",
        at: [0, 0, 0],
        wears: "gold gown, red trim, brown hair, gold crown, ermine white cape, flowered red stole",
        right: "wand",
        left: "sunflower",
        seat: "throne",
        mood: "smiling",
      },
    ],
    beasts: [{ kind: "cat", at: [-0.06, 0, 0.72], turn: -70, size: 0.82, colours: ["black"] }],
  },
  // ready to get up
  {
    id: "wands-king",
    title: "REX BACVLORVM",
    camera: from(1.5, 1.04, 0, 8),
    sun: [0.6, 0.7, 0.75],
    place: ["sand", "crags"],
    people: [
      {
        role: "lord",
        at: [0, 0, 0],
        turn: -18,
        wears: "red gown, gold trim, ochre hair, gold crown, scaled gold cope",
        right: "wand",
        seat: "gable",
        mood: "stern",
      },
    ],
    beasts: [{ kind: "salamander", at: [0.3, 0, 0.74], turn: -24, size: 0.9, colours: ["black"] }],
  },
];
