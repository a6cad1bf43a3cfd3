// A card as data, and how it becomes things in a room.

import { between, dot, limb, minus, type P3, plus, unit } from "../figures/field.ts";
import type { Surface } from "../figures/figure.ts";
import { wings } from "../figures/wings.ts";
import { BEASTS } from "./beasts/table.ts";
import { type Player, player } from "./cast.ts";
import { type Cloak, cloak } from "./cloak.ts";
import { faceLines, type Stroke, withHead } from "./face.ts";
import { bone, grown, hemOf, joined, type Stand, solid, stand } from "./forms.ts";
import { PLACES } from "./places/table.ts";
import { ROLES } from "./roles/table.ts";
import type { Piece } from "./things/shapes.ts";
import { THINGS } from "./things/table.ts";
import type { Camera, Part } from "./view.ts";

export interface Card {
  id: string;
  /** above and below the picture */
  numeral?: string;
  title?: string;
  camera: Camera;
  /** the way to the light */
  sun: P3;
  /** names of places.ts: ground, hills, water, sky … */
  place: string[];
  people?: (Stand & {
    role: string;
    /** "blue gown, red skirt, gold trim, white hair": also hose, shoes, cloak, wings, crown and garland */
    wears: string;
    cloak?: Cloak;
    /** what the hands hold, and where it sits: names of things.ts */
    left?: string;
    right?: string;
    seat?: string;
  })[];
  /** `colours` are coat, then mane or blanket */
  beasts?: (Stand & { kind: string; colours: string[] })[];
  things?: (Stand & { kind: string })[];
  more?: Piece[];
}

const NOTHING: Surface = { pos: new Float32Array(), nor: new Float32Array(), idx: new Uint32Array() };

/** A pointed shoe in place of each foot, and the skin that is left. */
function shod({ pos, nor, idx }: Surface, feet: P3[]): { skin: Surface; shoes: Surface } {
  const of = (i: number): number => {
    const p: P3 = [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];
    const [a, b] = feet.map((foot) => Math.hypot(...minus(p, foot)));
    const k = a < b ? 0 : 1;
    return p[1] < feet[k][1] && Math.min(a, b) < 0.25 ? k : -1;
  };
  const shoes = feet.map((ankle, k) => {
    let [tip, far] = [ankle, 0];
    for (let i = 0; i < pos.length / 3; i++) {
      const p: P3 = [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];
      if (of(i) === k && Math.hypot(...minus(p, ankle)) > far) [tip, far] = [p, Math.hypot(...minus(p, ankle))];
    }
    const at = (t: number, up: number, r: number): string => [...plus(between(ankle, tip, t), [0, up, 0]), r].join(" ");
    const heel = [at(0, 0.04, 0.04), at(0.02, -0.02, 0.042), at(-0.18, -0.035, 0.033)];
    const toe = [at(0.05, -0.012, 0.042), at(0.62, 0.004, 0.041), at(0.95, 0.004, 0.022), at(1.28, 0.012, 0.005)];
    return grown([bone(heel.join(), 0.02), bone(toe.join(), 0.02)], 0.007);
  });
  return { skin: { pos, nor, idx: idx.filter((_, t) => of(idx[t - (t % 3)]) < 0) }, shoes: joined(shoes) };
}

/** Legs are what lies nearer to their own bones than to those of the arms. */
function isLeg(joints: Player["joints"], waist: number): (p: P3) => boolean {
  const near = (p: P3, chain: string[]): number =>
    Math.min(
      ...["L", "R"].flatMap((s) =>
        chain.slice(1).map((b, i) => limb(...p, joints[`${chain[i]}.${s}`], joints[`${b}.${s}`], 0)),
      ),
    );
  return (p) =>
    p[1] < waist && near(p, ["upperleg01", "lowerleg01", "foot"]) < near(p, ["lowerarm01", "wrist", "finger3-1"]);
}

/** Where a face is drawn by hand, 0 to 1: the mouth wholly, the rest almost. */
const faceOf = ({ joints, head: [left, up, ahead] }: Player): ((p: P3) => number) => {
  const eyes = between(joints["eye.L"], joints["eye.R"], 0.5);
  const size = Math.hypot(...minus(joints["eye.L"], joints["eye.R"])) / 0.062;
  return (p) => {
    const d = minus(p, eyes);
    const [u, v, w] = [left, up, ahead].map((axis) => dot(d, axis) / size);
    if (Math.abs(v + 0.072) < 0.014 && Math.abs(u) < 0.032 && w > 0.005) return 1;
    return w > -0.04 && v > -0.1 && Math.hypot(u, v, w) < 0.13 ? 0.75 : 0;
  };
};

/** `head` enlarges heads, `open` the eyes. */
export function staged(card: Card, { head = 1, open = 1 } = {}): { parts: Part[]; strokes: Stroke[] } {
  const parts: Part[] = [];
  const strokes: Stroke[] = [];
  let group = 0;
  const add = (pieces: Piece[], place: Stand | undefined, apart = false): void => {
    group++;
    for (const p of pieces)
      parts.push({ ...p, mesh: place ? stand(place).set(p.mesh) : p.mesh, group: apart ? ++group : group });
  };
  for (const name of card.place) add(PLACES[name](), undefined, true);

  for (const person of card.people ?? []) {
    const who = withHead(player(ROLES[person.role]), head);
    const { joints } = who;
    const { to, aim, back } = stand(person);
    const wears = Object.fromEntries(person.wears.split(", ").map((item) => item.split(" ").reverse()));
    // things are tested where the figure was made, before it took its place on the card
    const own =
      <T>(test: (p: P3) => T) =>
      (p: P3): T =>
        test(back(p));
    const wear = (pieces: Piece[]): void => add(pieces, person);
    const lines = faceLines(who, stand({ ...person, mirror: false }).aim(who.head[2])[0] > 0 ? 1 : -1, open);
    strokes.push(...lines.map((s) => ({ ...s, points: s.points.map(to), wide: s.wide * (person.size ?? 1) })));

    const { skin, shoes } = wears.shoes
      ? shod(who.skin, [joints["foot.L"], joints["foot.R"]])
      : { skin: who.skin, shoes: NOTHING };
    const leg = isLeg(joints, joints.spine05[1] + (wears.skirt === "no" ? 0.22 : 0));
    wear([
      {
        mesh: skin,
        colour: "flesh",
        calm: own(faceOf(who)),
        becomes: wears.hose ? own((p) => (leg(p) ? 1 : 0)) : undefined,
      },
      { mesh: NOTHING, colour: wears.hose },
      { mesh: who.eyes, colour: "white", calm: () => 1 },
    ]);
    wear([{ mesh: shoes, colour: wears.shoes }]);
    wear(who.hair.map((mesh) => ({ mesh, colour: wears.hair, along: true, dark: 0.06, fine: 0.5 })));
    const [bodice, skirt, ...cords] = who.cloth;
    wear([
      { mesh: bodice, colour: wears.gown, grain: aim(unit(minus(joints["lowerarm01.R"], joints["upperarm01.R"]))) },
    ]);
    if (wears.skirt !== "no") {
      const hem = hemOf(skirt, joints.spine05, 0.36);
      wear([
        {
          mesh: skirt,
          colour: wears.skirt ?? wears.gown,
          becomes: wears.trim ? own((p) => (hem(p) < 0.042 ? 1 : 0)) : undefined,
        },
        { mesh: NOTHING, colour: wears.trim },
      ]);
      wear(cords.map((mesh) => ({ mesh, colour: "gold" })));
    }
    if (wears.wings) {
      const shoulders = minus(between(joints["upperarm01.L"], joints["upperarm01.R"], 0.5), [0, 1.42, -0.012]);
      const mesh = stand({ at: shoulders }).set(solid(wings({ raised: 1, spread: 0.62, size: 1 })));
      wear([{ mesh, colour: wears.wings, grain: [1, 0, 0], plain: true }]);
    }
    if (wears.cloak) wear([{ mesh: cloak(who, person.cloak ?? { open: 60, hem: 0.1 }), colour: wears.cloak }]);
    // a thing is made round the place where it is held
    const hold = (name: string | undefined, at: P3, high = at[1], apart = false): void => {
      if (name)
        add(
          THINGS[name](high).map((p) => ({ ...p, mesh: stand({ at }).set(p.mesh) })),
          person,
          apart,
        );
    };
    const brow = plus(plus(joints.head, who.head[1], 0.115 * head), who.head[2], 0.012);
    for (const name of ["crown", "garland"]) hold(wears[name] && name, brow);
    // a closed hand holds between its knuckles and the last joints of its fingers
    hold(person.left, between(joints["finger3-1.L"], joints["finger3-3.L"], 0.5));
    hold(person.right, between(joints["finger3-1.R"], joints["finger3-3.R"], 0.5));
    hold(person.seat, [joints.spine05[0], 0, joints.spine05[2]], joints.spine05[1] - 0.13, true);
  }

  for (const beast of card.beasts ?? []) {
    const { limbs, step, eye, marks } = BEASTS[beast.kind];
    const { back } = stand(beast);
    const paint = (p: P3): number => {
      const [x, y, z] = back(p);
      return Math.hypot(x - eye[0], y - eye[1], Math.abs(z) - eye[2]) < step * 1.6 ? 1 : 0;
    };
    const becomes = (p: P3): number => Math.min(beast.colours.length - 1, marks(back(p)));
    const coat = beast.colours.map((colour): Piece => ({ mesh: NOTHING, colour, grain: [1, 0.2, 0], paint }));
    add([{ ...coat[0], mesh: grown(limbs, step), becomes }, ...coat.slice(1)], beast);
  }
  for (const thing of card.things ?? []) add(THINGS[thing.kind](0), thing);
  add(card.more ?? [], undefined, true);
  return { parts, strokes };
}
