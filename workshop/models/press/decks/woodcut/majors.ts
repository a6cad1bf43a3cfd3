// The twenty-two.

import { disc, type Vec } from "../../../kit/region.ts";
import { block, placed, rows } from "../../forms.ts";
import type { Card } from "../../scene.ts";
import { long, piece, rod, slab, stream, turned } from "../../things/shapes.ts";
import { from, SUN } from "../views.ts";
import { drops, moon, shining, star } from "./heaven.ts";
import { mirrored } from "./numbered.ts";
import { cloudlet } from "./ornament.ts";

type Major = Omit<Card, "id" | "sun" | "place"> & Partial<Pick<Card, "place">>;

const MAJORS_BY_NUMBER: Major[] = [
  {
    title: "STVLTVS",
    camera: from(1.2, 1.08, 0.04),
    people: [
      {
        role: "fool",
        at: [0.07, 0, 0],
        turn: -40,
        mirror: true,
        wears: "red gown, dotted blue skirt, gold trim, green/red hose, gold shoes, brown hair, green motley",
        left: "bundle",
        right: "staff",
      },
    ],
    beasts: [{ kind: "hound", at: [-0.17, 0, 0.16], turn: 10, size: 0.56, colours: ["white"], lean: 42 }],
  },
  {
    numeral: "I",
    title: "MAGVS",
    camera: from(1.14, 0.95),
    people: [
      {
        role: "juggler",
        at: [0.02, 0, -0.1],
        turn: -6,
        wears: "red gown, striped gold skirt, blue trim, blue/red hose, gold shoes, gold hair, red hat, green cloak",
        cloak: { open: 80, hem: 0.56 },
        right: "rod",
        left: "denier",
      },
    ],
    things: [
      { kind: "table", at: [0, 0, 0.34], size: 0.95 },
      { kind: "cup", at: [-0.34, 0.89, 0.34], size: 0.9 },
      { kind: "cup", at: [-0.18, 0.89, 0.4], size: 0.7 },
      { kind: "red purse", at: [0.4, 0.9, 0.4], size: 0.9 },
      { kind: "die", at: [0, 0.82, 0.44] },
      { kind: "die", at: [0.08, 0.82, 0.46], turn: 40 },
    ],
  },
  {
    numeral: "II",
    title: "SACERDOS",
    camera: from(1.13, 0.935),
    people: [
      {
        role: "abbess",
        at: [0, 0, 0],
        turn: 10,
        wears: "red gown, blue skirt, gold trim, white cloak, red tiara",
        cloak: { hood: true, open: 44, hem: 0.34, folds: 8 },
        left: "blue book",
        seat: "red gable",
      },
    ],
  },
  {
    numeral: "III",
    title: "IMPERATRIX",
    camera: from(1.08, 0.89),
    people: [
      {
        role: "empress",
        at: [0, 0, 0],
        wears: "red gown, flowered blue skirt, gold trim, gold hair, gold crown",
        left: "sceptre",
        right: "red arms",
        seat: "red wings",
      },
    ],
  },
  {
    numeral: "IIII",
    title: "IMPERATOR",
    camera: from(1.18, 0.97, 0.02),
    people: [
      {
        role: "emperor",
        at: [0.02, 0, 0],
        turn: 40,
        wears: "blue gown, red skirt, gold trim, white hair, gold crown, red lining",
        right: "sceptre",
        seat: "blue throne",
      },
    ],
    things: [{ kind: "red arms", at: [-0.3, 0.25, 0.66], size: 1, lean: 8 }],
  },
  {
    numeral: "V",
    title: "PONTIFEX",
    camera: from(1.18, 0.97),
    people: [
      {
        role: "pontiff",
        at: [0, 0.12, -0.2],
        wears: "blue gown, gold skirt, gold trim, white hair, red tiara, red cope",
        left: "cross",
        seat: "red throne",
      },
      ...([1, -1] as const).map((s) => ({
        role: "acolyte",
        at: [s * 0.42, -0.04, 0.7] as const,
        turn: s * 150,
        size: 0.6,
        wears: s > 0 ? "gold gown, red trim, brown hair" : "red gown, gold trim, gold hair",
      })),
    ],
    more: [
      piece("red", block([-0.5, -0.02, -0.6], [0.5, 0.1, 0.32])),
      piece("gold", block([-0.52, 0.1, -0.62], [0.52, 0.13, 0.34])),
    ],
  },
  {
    numeral: "VI",
    title: "AMANTES",
    camera: from(1.52, 1.28),
    people: [
      {
        role: "suitor",
        at: [0, 0, 0],
        wears: "striped red gown, gold skirt, blue trim, red/blue hose, gold shoes, gold hair",
      },
      {
        role: "matron",
        at: [-0.47, 0, -0.08],
        turn: 16,
        wears: "red gown, blue skirt, gold trim, brown hair, green garland",
      },
      { role: "bride", at: [0.42, 0, 0.08], turn: -16, wears: "blue gown, gold trim, gold hair, red garland" },
      {
        role: "cupid",
        at: [0.02, 1.96, 0.1],
        turn: -20,
        size: 0.56,
        wears: "red gown, gold trim, gold hair, blue wings",
      },
    ],
    things: [{ kind: "bow", at: [-0.1, 2.22, 0.36], lean: -76, size: 0.66 }],
    more: [...shining([0, 2.28, -0.6], 0.26), ...cloudlet([0, 1.98, 0.3], 0.28, 0.4)],
  },
  {
    numeral: "VII",
    title: "CVRRVS",
    camera: from(1.46, 1.2),
    people: [
      {
        role: "victor",
        at: [0, 0.1, -0.06],
        size: 0.9,
        turn: -6,
        wears: "red gown, blue cuirass, gold trim, gold hair, gold crown",
        right: "sceptre",
      },
    ],
    things: [{ kind: "chariot", at: [0, 0.1, -0.1] }],
    more: [
      ...[-0.42, -0.21, 0, 0.21, 0.42].flatMap((x) => star([x, 2.16], 0.062, "gold", 0.36)),
      // the car reaches down to its axle
      piece("gold", block([-0.46, 0.08, 0.2], [0.46, 0.36, 0.26])),
    ],
    beasts: [
      { kind: "drawing", at: [-0.12, 0, 0.8], turn: -130, size: 0.6, colours: ["red", "gold", "gold", "blue"] },
      { kind: "drawing", at: [0.12, 0, 0.8], turn: -50, size: 0.6, colours: ["blue", "gold", "gold", "red"] },
    ],
  },
  {
    numeral: "VIII",
    title: "IVSTITIA",
    camera: from(1.1, 0.91),
    people: [
      {
        role: "judge",
        at: [-0.03, 0, 0],
        wears: "red gown, latticed gold skirt, blue trim, gold hair, gold crown, blue mantle",
        left: "scales",
        right: "sword",
        seat: "red gable",
      },
    ],
  },
  {
    numeral: "VIIII",
    title: "EREMITA",
    camera: from(1.12, 0.93),
    people: [
      {
        role: "hermit",
        at: [0.06, 0, 0],
        turn: -34,
        wears: "red gown, gold trim, white hair, blue cloak",
        cloak: { hood: true, open: 48, hem: 0.04 },
        left: "staff",
        right: "lamp",
      },
    ],
  },
  {
    numeral: "X",
    title: "ROTA FORTVNAE",
    camera: from(1.62, 1.36),
    things: [
      { kind: "fortune", at: [0, 0, 0], size: 0.96 },
      { kind: "sword", at: [-0.2, 2.06, 0.3], size: 0.76 },
    ],
    beasts: [
      { kind: "ape", at: [0.6, 1.02, 0.1], turn: 180, lean: 84, size: 0.78, colours: ["gold", "blue"] },
      { kind: "ape", at: [-0.6, 1.12, 0.1], turn: 180, lean: -96, size: 0.78, colours: ["gold", "red"] },
    ],
    people: [
      {
        role: "prince",
        at: [0, 1.56, 0.02],
        size: 0.58,
        turn: -14,
        wears: "blue gown, red skirt, gold trim, gold hair, gold crown, red wings",
      },
    ],
  },
  {
    numeral: "XI",
    title: "FORTITVDO",
    camera: from(1.32, 1.1, 0.12),
    people: [
      {
        role: "tamer",
        at: [0.02, 0, -0.1],
        turn: -14,
        wears: "blue gown, flowered red skirt, gold trim, gold hair, gold hat, red cloak",
        cloak: { open: 90, hem: 0.3 },
      },
    ],
    beasts: [{ kind: "lion", at: [0.62, 0, 0.36], turn: -166, size: 0.92, colours: ["gold", "red"] }],
  },
  {
    numeral: "XII",
    title: "SVSPENSVS",
    camera: from(1.26, 1.04),
    people: [
      {
        role: "hanged",
        at: [0.04, 1.86, 0],
        lean: 180,
        wears: "striped red gown, no skirt, gold trim, blue/red hose, gold shoes, gold hair",
      },
    ],
    things: [{ kind: "gallows", at: [0, 0, 0], size: 0.97 }],
    more: [piece("gold", rod("0 1.99 0, 0 1.9 0.02, 0.01 1.8 0", 0.012))],
  },
  {
    numeral: "XIII",
    camera: from(1.26, 1.02),
    place: ["soil"],
    people: [
      { role: "poling", at: [0.05, 0, 0], turn: -40, wears: "bare bones", both: "scythe" },
      { role: "emperor", at: [-0.4, -1.08, 0.42], turn: 20, wears: "white hair, gold crown", mood: "asleep" },
      { role: "bride", at: [0.42, -1.42, 0.5], turn: -20, wears: "gold hair", mood: "asleep" },
      { role: "granter", at: [0.56, -1.14, 0.42], hand: true, wears: "red gown, gold trim" },
    ],
  },
  {
    numeral: "XIIII",
    title: "TEMPERANTIA",
    camera: from(1.38, 1.15),
    people: [
      {
        role: "pouring",
        at: [0, 0, 0],
        turn: -6,
        wears: "red gown, blue skirt, gold trim, gold hair, blue wings, red garland",
        left: "cup",
        right: "cup",
      },
    ],
    more: [stream([-0.19, 1.445, 0.36], [0.16, 1.18, 0.36])],
  },
  {
    numeral: "XV",
    title: "DIABOLVS",
    camera: from(1.36, 1.14),
    people: [
      {
        role: "devil",
        at: [0, 0.54, -0.1],
        size: 0.88,
        wears: "gold gown, red skirt, gold trim, blue skin, blue hose, red hair, gold antlers",
        left: "torch",
      },
      ...([1, -1] as const).map((s) => ({
        role: "imp",
        at: [s * 0.42, 0, 0.2] as const,
        turn: s * -24,
        size: 0.64,
        mirror: s < 0,
        wears: "green gown, gold trim, red hair, red ears, red hose",
        mood: "sly" as const,
      })),
    ],
    things: [{ kind: "batwings", at: [0, 1.74, -0.24], size: 0.74 }],
    more: [
      piece("gold", slab(disc(0.045), 0.02, [-0.046, 1.545, 0.1])),
      piece(
        "red",
        placed(turned("0.22 0, 0.24 0.04, 0.16 0.1, 0.14 0.4, 0.24 0.5, 0.25 0.56, 0.001 0.56"), [0, 0, -0.1]),
      ),
      ...mirrored((s) => [
        piece(
          "gold",
          rod(
            [
              [0, 0.3, 0.1],
              [s * 0.2, 0.38, 0.4],
              [s * 0.37, 0.62, 0.34],
            ],
            0.011,
          ),
        ),
      ]),
      piece("gold", placed(turned("0.04 -0.02, 0.055 0, 0.04 0.02"), [0, 0.3, 0.1])),
    ],
  },
  {
    numeral: "XVI",
    title: "TVRRIS",
    camera: from(1.5, 1.26),
    people: [
      {
        role: "falling",
        at: [-0.5, 1.5, 0.3],
        lean: 184,
        size: 0.62,
        wears: "blue gown, red skirt, gold trim, red hose, gold hair",
        mood: "shouting",
      },
      {
        role: "falling",
        at: [0.43, 1.2, 0.4],
        lean: 176,
        turn: 0,
        size: 0.62,
        mirror: true,
        wears: "red gown, blue skirt, gold trim, blue hose, brown hair",
        mood: "aghast",
      },
    ],
    things: [{ kind: "struck", at: [0, 0, 0] }],
    more: drops(
      "-0.56 2.3, -0.4 1.95, -0.62 1.7, 0.56 2.2, 0.44 1.8, 0.62 1.5, -0.5 0.5, 0.6 0.6, -0.3 2.44, 0.36 2.42",
    ),
  },
  {
    numeral: "XVII",
    title: "STELLA",
    camera: from(1.3, 1.09),
    place: ["soil", "brook"],
    people: [
      {
        role: "bearer",
        at: [0.02, 0, 0],
        turn: -6,
        wears: "blue gown, gold trim, gold hair",
        left: "jug",
        right: "jug",
        tilted: true,
      },
    ],
    more: [
      ...star([0, 1.82], 0.27),
      piece("water", rod("-0.53 0.65 0.42, -0.585 0.6 0.44, -0.6 0.4 0.46, -0.6 0.03 0.5", 0.013, 0.02), long),
      piece("water", rod("0.44 0.6 0.5, 0.495 0.55 0.52, 0.51 0.35 0.54, 0.51 0.02 0.58", 0.013, 0.02), long),
      ...rows<Vec>("-0.46 2.04, 0.46 2.04, -0.5 1.72, 0.5 1.72, -0.46 1.4, 0.48 1.4, 0 1.42").flatMap(([x, y], i) =>
        star([x, y], 0.13, i % 2 ? "red" : "blue"),
      ),
    ],
  },
  {
    numeral: "XVIII",
    title: "LVNA",
    camera: from(1.44, 1.2),
    place: ["soil", "brook"],
    beasts: [
      { kind: "hound", at: [-0.38, 0, 0.1], turn: 8, lean: 34, size: 0.78, colours: ["blue"] },
      { kind: "hound", at: [0.38, 0, 0.1], turn: 172, lean: 34, size: 0.78, colours: ["gold"] },
      { kind: "crayfish", at: [0, 0.08, 0.66], turn: 90, lean: 40, size: 1.1, colours: ["red"] },
    ],
    things: [
      { kind: "keep", at: [-0.5, 0, -0.5] },
      { kind: "keep", at: [0.5, 0, -0.5] },
    ],
    more: [
      ...moon([0, 1.96, -0.3], 0.24),
      ...drops("0 1.3, -0.16 1.4, 0.16 1.4, -0.3 1.54, 0.3 1.54, -0.08 1.14, 0.08 1.14, -0.42 1.72, 0.42 1.72", true),
    ],
  },
  {
    numeral: "XVIIII",
    title: "SOL",
    camera: from(1.3, 1.09),
    people: [
      { role: "twin", at: [-0.24, 0, 0.1], turn: 10, wears: "blue gown, gold trim, gold hair", mood: "laughing" },
      { role: "sister", at: [0.24, 0, 0.1], turn: -10, wears: "red gown, gold trim, gold hair", mood: "smiling" },
    ],
    more: [
      ...shining([0, 1.86, -0.3], 0.2),
      ...drops("-0.5 1.5, -0.36 1.42, -0.2 1.5, 0.2 1.5, 0.36 1.42, 0.5 1.5, -0.56 1.72, 0.56 1.72"),
      piece("red", block([-0.8, 0, -0.35], [0.8, 0.62, -0.25])),
      piece("gold", block([-0.82, 0.62, -0.38], [0.82, 0.7, -0.22])),
    ],
  },
  {
    numeral: "XX",
    title: "IVDICIVM",
    camera: from(1.46, 1.23),
    people: [
      {
        role: "trumpeter",
        at: [0, 1.4, -0.3],
        size: 0.64,
        turn: -20,
        wears: "red gown, gold trim, gold hair, gold wings",
      },
      { role: "risen", at: [-0.42, -0.1, 0.1], turn: 30, size: 0.8, wears: "white gown, blue trim, white hair" },
      { role: "wakened", at: [0.42, -0.1, 0.1], turn: -30, size: 0.8, wears: "white gown, red trim, gold hair" },
      { role: "acolyte", at: [0, 0.1, 0.2], turn: 180, size: 0.8, wears: "white gown, gold trim, brown hair" },
    ],
    things: [
      { kind: "tomb", at: [0, 0, 0.5], size: 0.66 },
      { kind: "trumpet", at: [-0.17, 2.25, 0.2], lean: 120, size: 0.74 },
    ],
    more: cloudlet([0, 1.58, 0], 0.56, 0.4),
  },
  {
    numeral: "XXI",
    title: "MVNDVS",
    camera: from(1.5, 1.27),
    place: [],
    people: [
      {
        role: "world",
        at: [0, 0.42, 0],
        size: 0.94,
        wears: "red gown, blue skirt, gold trim, gold hair, green garland",
        left: "rod",
        right: "rod",
      },
      {
        role: "herald",
        at: [-0.5, 1.5, -0.2],
        size: 0.56,
        turn: 16,
        wears: "blue gown, gold trim, gold hair, red wings",
      },
    ],
    beasts: [
      { kind: "eagle", at: [0.46, 2.0, 0], turn: -90, size: 0.42, colours: ["gold", "red"] },
      { kind: "ox", at: [-0.5, 0.12, 0], turn: -30, size: 0.33, colours: ["red", "gold"] },
      { kind: "lion", at: [0.54, 0.12, 0], turn: -140, size: 0.44, colours: ["gold", "red"] },
    ],
    things: [{ kind: "wreath", at: [0, 1.28, -0.1], size: 1.02 }],
    more: [
      ...cloudlet([-0.5, 1.67, 0], 0.27, 0.66),
      ...cloudlet([0.53, 1.9, 0.1], 0.16, 0.5),
      ...mirrored((s) => cloudlet([s * 0.52, 0.08, 0.2], 0.24, 0.42)),
    ],
  },
];

export const MAJORS: Card[] = MAJORS_BY_NUMBER.map((card, i) => ({
  id: `major-${String(i).padStart(2, "0")}`,
  sun: SUN,
  place: ["mound"],
  ...card,
}));
