/*
 * Lists the pictures that can be printed, each with its size in pixels, its drawing function and
 * the addresses it is written to. Seals and instruments are built from tables as pairs of name and
 * picture, then merged with the single entries into one record. Nothing is drawn here: draw runs
 * only when the press prints that picture.
 */
import { ARCHANGELS } from "../../content/archangels/archangels.ts";
import type { PlanetKey } from "../../src/contract/chart.ts";
import { belt } from "./instruments/belt.ts";
import { magicCircle } from "./instruments/circle.ts";
import { hexagram, lamen, sealOfVesper, triangle } from "./instruments/medals.ts";
import { sword, wand } from "./instruments/staffs.ts";
import { crown, fingerRing, spiritVessel } from "./instruments/vessels.ts";
import type { Picture } from "./kit/press.ts";
import { applicationIcon, coverSeal, lunarFigure } from "./marks.ts";
import { roseCross } from "./rose-cross.ts";
import { archangelSeal } from "./seals/seal.ts";
import { treeOfLife } from "./tree/tree.ts";

/**
 * One seal for each entry, named after the angel in lower case. Object.entries gives its keys as
 * plain strings, hence the cast back to PlanetKey. The image name goes into the address, so its
 * ending also decides the format.
 */
const seals = Object.entries(ARCHANGELS).map(([planet, angel]): [string, Picture] => [
  `seal-${angel.name.toLowerCase()}`,
  {
    width: 640,
    height: 640,
    draw: () => archangelSeal(planet as PlanetKey, angel),
    addresses: [`/assets/guardian/${angel.image}`],
  },
]);

/** The shell asks for every drawing as .png, the engine page for four of them as .webp. */
const instrument = (id: string, width: number, height: number, draw: () => string, webp = false): [string, Picture] => [
  `instrument-${id}`,
  {
    width,
    height,
    draw,
    hides: true,
    addresses: [
      `/assets/instruments/correct-${id}.png`,
      ...(webp ? [`/engine/assets/instruments/correct-${id}.webp`] : []),
    ],
  },
];

/**
 * The drawing functions are handed over uncalled. Width and height become the browser's viewport,
 * which the SVG is made to fill, so their ratio should follow that of the drawing.
 */
const instruments = [
  instrument("wand", 1200, 440, wand),
  instrument("sword", 1200, 1060, sword),
  instrument("lamen", 1000, 1010, lamen),
  instrument("hexagram", 1000, 1000, hexagram),
  instrument("crown", 1000, 900, crown),
  instrument("ring", 1000, 1010, fingerRing),
  instrument("spirit-vessel", 1000, 1280, spiritVessel, true),
  instrument("seal-of-vesper", 1000, 1000, sealOfVesper, true),
  instrument("belt", 1200, 560, belt),
  instrument("magic-circle", 1200, 1200, magicCircle, true),
  instrument("vesperic-triangle", 1080, 980, triangle, true),
];

/**
 * The keys are what the command line matches by their beginnings: "lunar" takes both lunar
 * figures, and "tree" also takes "tree-open". A key that occurs twice would silently replace the
 * earlier picture. The icons leave out hides, since turning black to clear would make their dark
 * ground nearly transparent.
 */
export const pictures: Record<string, Picture> = {
  rose: { width: 1200, height: 1200, draw: roseCross, addresses: ["/assets/guardian/rose-cross-numbered-gold.png"] },
  ...Object.fromEntries(seals),
  ...Object.fromEntries(instruments),
  "cover-seal": {
    width: 720,
    height: 720,
    draw: coverSeal,
    hides: true,
    addresses: ["/engine/assets/images/cover-seal-gold.webp"],
  },
  "icon-192": { width: 192, height: 192, draw: applicationIcon, shaded: true, addresses: ["/assets/pwa/icon-192.png"] },
  "icon-512": { width: 512, height: 512, draw: applicationIcon, shaded: true, addresses: ["/assets/pwa/icon-512.png"] },
  "lunar-ink": {
    width: 464,
    height: 57,
    draw: () => lunarFigure("ink"),
    addresses: ["/engine/assets/lunar-mansions/moon-planetary-figure-original.png"],
  },
  "lunar-gold": {
    width: 464,
    height: 57,
    draw: () => lunarFigure("gold"),
    addresses: ["/engine/assets/lunar-mansions/moon-planetary-figure-gold.png"],
  },
  tree: { width: 736, height: 1472, draw: treeOfLife, addresses: ["/assets/images/tree-of-life-anatomy-gold.webp"] },
  "tree-open": {
    width: 736,
    height: 1472,
    // The press calls draw without arguments, so a variant with options needs a function around
    // it.
    draw: () => treeOfLife({ open: true }),
    addresses: ["/engine/assets/images/tree-of-life-anatomy-gold.webp"],
  },
};
