// A person of a card: skin, face, hair and clothes as parts, and what hands and head carry.

import { between, cross, minus, type P3, plus, unit } from "../figures/field.ts";
import type { Surface } from "../figures/figure.ts";
import type { Arm } from "../figures/pose.ts";
import { wings } from "../figures/wings.ts";
import { cuirass } from "./armour.ts";
import { faceOf, handOf, legOf, partingOf, uncovered } from "./body.ts";
import { isWrap, type Player, player, type Role, wrapped } from "./cast.ts";
import { type Cloak, cloak } from "./cloak.ts";
import { faceLines, type Stroke, withHead } from "./face.ts";
import { along, framed, hemOf, NOTHING, type Stand, solid, stand } from "./forms.ts";
import type { MoodName } from "./moods.ts";
import { PATTERNS } from "./patterns.ts";
import { ROLES } from "./roles/table.ts";
import { ropes } from "./ropes.ts";
import { shod } from "./shoes.ts";
import { skeleton } from "./skeleton.ts";
import { stole } from "./stole.ts";
import { HATS } from "./things/hats.ts";
import type { Piece } from "./things/shapes.ts";
import { showsFace, thing } from "./things/table.ts";

export interface Person extends Stand {
  role: string;
  /** "flowered blue gown, red skirt, gold trim, white hair": pattern, colour, thing. Also hose, shoes, cloak, wings,
   * cuirass, skin, and whatever hats.ts lists for heads */
  wears: string;
  cloak?: Cloak;
  /** what the hands hold, and where it sits: names of things */
  left?: string;
  right?: string;
  seat?: string;
  /** what both hands hold: it runs from the left one to the right */
  both?: string;
  /** things lie as the closed hands hold them, instead of upright */
  tilted?: boolean;
  /** nothing is seen but the right hand and its sleeve */
  hand?: boolean;
  mood?: MoodName;
}

/** Adds pieces that belong together; `apart` gives each an outline of its own. */
export type Add = (pieces: Piece[], place?: Stand, apart?: boolean) => void;

interface Item {
  colour: string;
  pattern?: string;
}

/** "flowered blue gown, gold crown" by noun. */
const items = (wears: string): Record<string, Item | undefined> =>
  Object.fromEntries(
    wears.split(", ").map((item) => {
      const [noun, colour, pattern] = item.split(" ").reverse();
      return [noun, { colour, pattern }];
    }),
  );

/** The shaft in a closed hand, thumb first. */
const shaftOf = ({ fingers, back }: Arm, side: 1 | -1): P3 =>
  unit(side > 0 ? cross(fingers, back) : cross(back, fingers));

/** Everything that the parts of an outfit need to know. */
interface Fitting {
  person: Person;
  role: Role;
  who: Player;
  head: number;
  wears: Record<string, Item | undefined>;
  add: Add;
  /** carries a place on the card back to where the figure was made */
  back: (p: P3) => P3;
  /** a test of that place */
  own: <T>(test: (p: P3) => T) => (p: P3) => T;
}

const printed = ({ person }: Fitting, item?: Item): Pick<Piece, "paint"> => {
  const pattern = item?.pattern && PATTERNS[item.pattern];
  return pattern ? { paint: (p) => pattern(p[0] - person.at[0], p[1]) } : {};
};

/** Riders and hanged men show their legs to the hips. */
const isBare = ({ wears }: Fitting): boolean => wears.skirt?.colour === "no";

function body(fitting: Fitting): void {
  const { person, who, wears, add, own } = fitting;
  const { joints } = who;
  if (wears.bones) {
    add(skeleton(who, wears.bones.colour), person);
    return;
  }
  const feet = wears.shoes && shod(who.skin, [joints["foot.L"], joints["foot.R"]]);
  const flesh = feet ? feet.skin : who.skin;
  const bare = isBare(fitting);
  const hose = wears.hose?.colour.split("/") ?? [];
  const locks = (wears.hair?.colour === "no" ? [] : who.hair).map(
    (mesh): Piece => ({
      mesh,
      colour: wears.hair?.colour ?? "brown",
      along: true,
      dark: 0.06,
      fine: 0.5,
      calm: own(partingOf(who)),
    }),
  );
  const skin = [
    {
      mesh: wears.gown && !person.hand ? uncovered(flesh, joints, bare ? 0.3 : -0.12) : flesh,
      colour: wears.skin?.colour ?? "flesh",
      calm: own(faceOf(who)),
      becomes: hose.length ? own(legOf(joints, joints.spine05[1] + (bare ? 0.22 : 0))) : undefined,
    },
    { mesh: NOTHING, colour: hose[0] },
    { mesh: NOTHING, colour: hose[1] ?? hose[0] },
    { mesh: who.eyes, colour: "white", calm: () => 1 },
    ...locks,
  ];
  add(skin, person);
  if (feet) add([{ mesh: feet.shoes, colour: wears.shoes!.colour }], person);
}

function clothes(fitting: Fitting): void {
  const { person, role, who, wears, add, back, own } = fitting;
  const { joints } = who;
  const wear = (pieces: Piece[]): void => add(pieces, person);
  const trimmed = (mesh: Surface, item: Item | undefined, edge: number, look: Partial<Piece> = {}): void => {
    const hem = hemOf(mesh, joints.spine05, edge);
    const becomes = wears.trim ? own((p) => (hem(p) < 0.04 ? 1 : 0)) : undefined;
    wear([
      { mesh, colour: item?.colour ?? "white", becomes, ...printed(fitting, item), ...look },
      { mesh: NOTHING, colour: wears.trim?.colour ?? "gold", ...look },
    ]);
  };
  const [bodice, skirt, ...cords] = who.cloth;
  const gown = wears.gown?.colour === "no" ? undefined : wears.gown;
  const sleeve = unit(minus(joints["lowerarm01.R"], joints["upperarm01.R"]));
  if (gown) trimmed(bodice, gown, 0.24, { grain: stand(person).aim(sleeve) });
  if ((wears.skirt ?? gown) && !isBare(fitting)) {
    trimmed(skirt, wears.skirt ?? gown, 0.36);
    wear(cords.map((mesh) => ({ mesh, colour: "gold" })));
  }
  if (wears.stole) wear([{ mesh: stole(who), colour: wears.stole.colour, ...printed(fitting, wears.stole) }]);
  if (wears.ropes) wear(ropes(who, wears.ropes.colour));
  if (wears.cuirass) wear(cuirass(who, wears.cuirass.colour, back));
  if (wears.wings) wear([{ mesh: winged(who), colour: wears.wings.colour, grain: [1, 0, 0], plain: true }]);
  if (wears.cloak) {
    const mesh = cloak(who, person.cloak ?? { open: 60, hem: 0.1 });
    wear([{ mesh, colour: wears.cloak.colour, ...printed(fitting, wears.cloak) }]);
  }
  for (const noun of Object.keys(wears).filter(isWrap))
    wrapped(role, noun).forEach((mesh, i) => {
      // cloth first, then its border and the clasp
      wear([{ mesh, colour: i ? "gold" : wears[noun]!.colour, ...(i ? {} : printed(fitting, wears[noun])) }]);
    });
}

/** A pair of wings at the shoulders; a child has the wings of a child. */
function winged({ joints }: Player): Surface {
  const root: P3 = [0, 1.42, -0.012];
  const shoulders = between(joints["upperarm01.L"], joints["upperarm01.R"], 0.5);
  const size = Math.min(1, (Math.hypot(...minus(joints.neck01, joints.spine05)) / 0.46) ** 2);
  const mesh = solid(wings({ raised: 1, spread: 0.62, size: 1 }));
  return stand({ at: plus(shoulders, root, -size), size }).set(mesh);
}

/** What head and hands carry, and the seat. */
function carried({ person, role, who, head, wears, add }: Fitting): void {
  const { joints } = who;
  const brow = plus(plus(joints.head, who.head[1], 0.115 * head), who.head[2], 0.012);
  for (const name of Object.keys(wears).filter((noun) => noun in HATS)) {
    const hat = thing(`${wears[name]!.colour} ${name}`);
    add(
      hat.map((p) => ({ ...p, mesh: framed(p.mesh, brow, who.head, head) })),
      person,
    );
  }
  // a thing is made round the place where it is held
  const hold = (name: string | undefined, at: P3, shaft?: P3, high = at[1], apart = false): void => {
    if (!name) return;
    const flat = showsFace(name);
    const turn = flat ? -(person.turn ?? 0) : 0;
    const us = stand({ at: [0, 0, 0], turn }).to([0, 0, 1]);
    const set = (mesh: Surface): Surface => {
      if (!shaft) return stand({ at, turn }).set(mesh);
      if (!flat) return along(mesh, at, shaft);
      const side = unit(cross(shaft, us));
      return framed(mesh, at, [side, unit(shaft), unit(cross(side, shaft))]);
    };
    add(
      thing(name, high).map((p) => ({ ...p, mesh: set(p.mesh) })),
      person,
      apart,
    );
  };
  // a closed hand holds between its knuckles and the last joints of its fingers
  const [left, right] = ["L", "R"].map((s) => between(joints[`finger3-1.${s}`], joints[`finger3-3.${s}`], 0.5));
  const { arms } = role.pose;
  hold(person.left, left, person.tilted && arms.left.grip === "rod" ? shaftOf(arms.left, 1) : undefined);
  hold(person.right, right, person.tilted && arms.right.grip === "rod" ? shaftOf(arms.right, -1) : undefined);
  hold(person.both, between(left, right, 0.5), minus(right, left));
  hold(person.seat, [joints.spine05[0], 0, joints.spine05[2]], undefined, joints.spine05[1] - 0.13, true);
}

/** Adds a person with everything worn and held; the lines of the face come back. `head` enlarges heads, `open` the eyes. */
export function worn(person: Person, { head, open }: { head: number; open: number }, add: Add): Stroke[] {
  const role = ROLES[person.role];
  const whole = withHead(player(role), head);
  const who = person.hand ? handOf(whole) : whole;
  const { to, back } = stand(person);
  const wears = items(person.wears);
  const fitting: Fitting = { person, role, who, head, wears, add, back, own: (test) => (p) => test(back(p)) };
  body(fitting);
  clothes(fitting);
  carried(fitting);
  if (person.hand || wears.bones) return [];
  const turned = stand({ ...person, mirror: false }).aim(who.head[2])[0] > 0 ? 1 : -1;
  return faceLines(who, turned, open, person.mood).map((s) => ({
    ...s,
    points: s.points.map(to),
    wide: s.wide * (person.size ?? 1),
  }));
}
