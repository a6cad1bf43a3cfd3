// A card as data, and how it becomes things in a room.
import type { P3 } from "../figures/field.ts";
import { alive } from "./beasts/beast.ts";
import { BEASTS } from "./beasts/table.ts";
import type { Stroke } from "./face.ts";
import { type Stand, stand } from "./forms.ts";
import { PLACES } from "./places/table.ts";
import type { Piece } from "./things/shapes.ts";
import { thing } from "./things/table.ts";
import type { Camera, Part } from "./view.ts";
import { type Add, type Person, worn } from "./wear.ts";

export interface Card {
  id: string;
  /** above and below the picture */
  numeral?: string;
  title?: string;
  camera: Camera;
  /** the way to the light */
  sun: P3;
  /** a name among the deck's skies; left out, it is day */
  sky?: string;
  /** names in places/: ground, hills, water, sky … */
  place: string[];
  people?: Person[];
  /** `colours` are coat, then mane or blanket */
  beasts?: (Stand & { kind: string; colours: string[] })[];
  things?: (Stand & { kind: string })[];
  more?: Piece[];
}

export function staged(card: Card, look = { head: 1, open: 1 }): { parts: Part[]; strokes: Stroke[] } {
  const parts: Part[] = [];
  let group = 0;
  const add: Add = (pieces, place, apart = false) => {
    group++;
    for (const p of pieces)
      parts.push({ ...p, mesh: place ? stand(place).set(p.mesh) : p.mesh, group: apart ? ++group : group });
  };
  const seed = [...card.id].reduce((sum, letter, i) => (sum * 7 + letter.charCodeAt(0) * (i + 1)) % 89, 5);
  for (const name of card.place) add(PLACES[name](seed), undefined, true);
  const strokes = (card.people ?? []).flatMap((person) => worn(person, look, add));
  for (const beast of card.beasts ?? []) {
    const { pieces, strokes: lines } = alive(BEASTS[beast.kind], beast);
    add(pieces, beast);
    strokes.push(...lines);
  }
  for (const { kind, ...place } of card.things ?? []) add(thing(kind), place);
  add(card.more ?? [], undefined, true);
  return { parts, strokes };
}
