// All things by name. Each kind has a file of its own.
import { BUILDINGS } from "./buildings.ts";
import { CUPS } from "./cups.ts";
import { EMBLEMS } from "./emblems.ts";
import { FURNITURE } from "./furniture.ts";
import { HATS } from "./hats.ts";
import { HELD } from "./held.ts";
import { HERALDRY } from "./heraldry.ts";
import { LAID } from "./laid.ts";
import { SEATS } from "./seats.ts";
import type { Piece, Things } from "./shapes.ts";
import { SUITS } from "./suits.ts";
import { THRONES } from "./thrones.ts";
import { TOOLS } from "./tools.ts";

export const THINGS: Things = {
  ...HELD,
  ...HERALDRY,
  ...BUILDINGS,
  ...SUITS,
  ...CUPS,
  ...EMBLEMS,
  ...TOOLS,
  ...FURNITURE,
  ...HATS,
  ...SEATS,
  ...THRONES,
  ...LAID,
};

/** "blue orb", or simply "staff": the colour is for those parts that have none of their own. */
export function thing(name: string, high = 0): Piece[] {
  const [noun, colour = "gold"] = name.split(" ").reverse();
  return THINGS[noun](high).map((p) => (p.colour === "own" ? { ...p, colour } : p));
}

const FLAT = [
  "sword",
  "coin",
  "denier",
  "arms",
  "book",
  "scales",
  "talent",
  "posy",
  "bouquet",
  "rose",
  "sunflower",
  "wand",
  "baton",
  "laurelled",
];

/** Flat things are held so that we see them broadside, however their bearer is turned. */
export const showsFace = (name: string): boolean => FLAT.includes(name.split(" ").pop()!);
