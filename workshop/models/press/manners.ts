// The two manners of printing, with their palettes: the look of a whole deck is changed here.
import type { Manner } from "./burin.ts";

export type Rgb = [number, number, number];

export interface Deck {
  width: number;
  height: number;
  /** the picture within the card: left, top, right, bottom */
  frame: [number, number, number, number];
  /** further lines round the picture: left, top, right, bottom and width */
  rules: [number, number, number, number, number][];
  /** the same for cards without a number: the picture takes its band */
  unnumbered?: Pick<Deck, "frame" | "rules">;
  /** no letters are set */
  mute?: boolean;
  ink: Rgb;
  colours: Record<string, Rgb>;
  /** how much darker some colours are cut, and how dark a shadow may be */
  shades: Record<string, number>;
  deepest: number;
  /** pixels by which a colour lies beside its place, and by which lines waver */
  slip: number;
  waver: number;
  /** larger heads and wider eyes */
  people: { head: number; open: number };
  /** how dark an empty sky is cut, from the top (0) to the foot (1), and its colour */
  sky: (t: number) => number;
  air?: string;
  /** other hours and weathers */
  skies?: Record<string, Pick<Deck, "sky" | "air">>;
  /** how much the light shows within a colour */
  model: number;
  manner: Manner;
  /** how often the ink creeps */
  press: number;
}

export const PAPER: Rgb = [240, 229, 204];
const [MADDER, BLUE, OCHRE, GREEN, FLESH]: Rgb[] = [
  [186, 62, 44],
  [92, 132, 158],
  [226, 176, 76],
  [112, 136, 84],
  [238, 200, 166],
];

export const DECKS: Record<"woodcut" | "engraving", Deck> = {
  woodcut: {
    width: 650,
    height: 1281,
    frame: [32, 104, 618, 1176],
    rules: [
      [27, 99, 623, 1181, 5],
      [27, 21, 623, 1259, 5],
    ],
    unnumbered: {
      frame: [32, 26, 618, 1176],
      rules: [
        [27, 21, 623, 1181, 5],
        [27, 21, 623, 1259, 5],
      ],
    },
    ink: [34, 28, 26],
    colours: {
      red: MADDER,
      blue: BLUE,
      gold: OCHRE,
      ochre: OCHRE,
      green: GREEN,
      flesh: FLESH,
      brown: [170, 120, 70],
      water: BLUE,
      glow: OCHRE,
      // five stencils have to do for everything
      stone: FLESH,
      bare: FLESH,
      black: BLUE,
      grey: BLUE,
    },
    shades: {},
    deepest: 1,
    slip: 3,
    waver: 3,
    people: { head: 1.16, open: 1.25 },
    sky: () => 0,
    model: 0,
    manner: {
      outline: 9.5,
      inner: 6.5,
      crease: 4.5,
      pitch: 12,
      full: 0.5,
      layers: [{ from: 0.56, turn: 0 }],
      short: 26,
      hand: 0.15,
      dots: false,
    },
    press: 3,
  },
  engraving: {
    width: 854,
    height: 1500,
    frame: [46, 46, 808, 1392],
    rules: [
      [43, 43, 811, 1395, 3],
      [36, 36, 818, 1402, 1.8],
    ],
    ink: [38, 32, 34],
    colours: {
      red: [190, 118, 92],
      blue: [150, 168, 172],
      gold: [222, 190, 122],
      ochre: [212, 186, 140],
      green: [164, 172, 132],
      flesh: [234, 208, 178],
      brown: [176, 146, 112],
      stone: [206, 196, 176],
      water: [160, 178, 180],
      black: [128, 124, 132],
      grey: [178, 176, 176],
      air: [214, 214, 200],
      glow: [244, 214, 130],
      violet: [176, 156, 176],
      night: [150, 164, 180],
      dawn: [236, 206, 140],
      warm: [236, 208, 148],
      clear: [182, 206, 208],
      windy: [200, 200, 206],
      mild: [231, 219, 178],
    },
    shades: { black: 0.42, gold: 0.04, white: -0.06, snow: -0.1, glow: -1 },
    deepest: 0.86,
    slip: 1,
    waver: 0,
    people: { head: 1.06, open: 1.1 },
    sky: (t) => 0.46 * (1 - t * 1.2),
    air: "air",
    skies: {
      night: { sky: (t) => 0.78 - 0.5 * t, air: "night" },
      warm: { sky: (t) => 0.44 * (1 - t * 1.2), air: "warm" },
      clear: { sky: (t) => 0.46 * (1 - t * 1.2), air: "clear" },
      windy: { sky: (t) => 0.52 * (1 - t * 1.1), air: "windy" },
      mild: { sky: (t) => 0.42 * (1 - t * 1.2), air: "mild" },
      dawn: { sky: (t) => 0.92 - 1.5 * t, air: "dawn" },
    },
    model: 0.35,
    manner: {
      outline: 5,
      inner: 3,
      crease: 2.2,
      pitch: 6.2,
      full: 0.62,
      layers: [
        { from: 0.2, turn: 0 },
        { from: 0.6, turn: 58 },
        { from: 0.84, turn: 118 },
      ],
      short: 14,
      hand: 0.08,
      dots: true,
    },
    press: 1,
  },
};

/** Half as wide and without letters: shows in a few seconds whether a composition holds. */
export const small = (deck: Deck): Deck => {
  const half = <T extends number[]>(list: T): T => list.map((v) => Math.round(v / 2)) as T;
  const { outline, inner, crease, pitch } = deck.manner;
  return {
    ...deck,
    width: deck.width >> 1,
    height: deck.height >> 1,
    frame: half(deck.frame),
    rules: [],
    unnumbered: deck.unnumbered && { frame: half(deck.unnumbered.frame), rules: [] },
    mute: true,
    manner: { ...deck.manner, outline: outline * 0.6, inner: inner * 0.6, crease: crease * 0.6, pitch: pitch * 0.7 },
  };
};
