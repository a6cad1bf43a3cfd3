// A person of a card: skin, face, hair and clothes as parts, and what hands and head carry.

import { between, cross, dot, limb, minus, type P3, plus, unit } from "../figures/field.ts";
import type { Surface } from "../figures/figure.ts";
import type { Arm } from "../figures/pose.ts";
import { wings } from "../figures/wings.ts";
import { cuirass } from "./armour.ts";
import { isWrap, type Player, player, wrapped } from "./cast.ts";
import { type Cloak, cloak } from "./cloak.ts";
import { faceLines, type Stroke, withHead } from "./face.ts";
import { along, framed, hemOf, type Stand, solid, stand } from "./forms.ts";
import type { MoodName } from "./moods.ts";
import { PATTERNS } from "./patterns.ts";
import { ROLES } from "./roles/table.ts";
import { ropes } from "./ropes.ts";
import { shod } from "./shoes.ts";
import { skeleton } from "./skeleton.ts";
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

export const NOTHING: Surface = { pos: new Float32Array(), nor: new Float32Array(), idx: new Uint32Array() };

/** 1 and 2 for the left and the right leg: what lies nearer to its bones than to those of the arms. */
function legOf(joints: Player["joints"], waist: number): (p: P3) => number {
  const near = (p: P3, chain: string[], s: string): number =>
    Math.min(...chain.slice(1).map((b, i) => limb(...p, joints[`${chain[i]}.${s}`], joints[`${b}.${s}`], 0)));
  return (p) => {
    if (p[1] > waist) return 0;
    const [left, right] = ["L", "R"].map((s) => near(p, ["upperleg01", "lowerleg01", "foot"], s));
    const arm = Math.min(...["L", "R"].map((s) => near(p, ["lowerarm01", "wrist", "finger3-1"], s)));
    return Math.min(left, right) > arm ? 0 : left < right ? 1 : 2;
  };
}

/** Locks that meet at the parting: so many lines would make a blot. */
const partingOf = ({ joints, head: [left, up, ahead] }: Player): ((p: P3) => number) => {
  const size = Math.hypot(...minus(joints["eye.L"], joints["eye.R"])) / 0.062;
  return (p) => {
    const d = minus(p, joints.head);
    const [u, v, w] = [left, up, ahead].map((axis) => dot(d, axis) / size);
    return Math.abs(u) < 0.034 && v > 0.1 && w > -0.04 ? 1 : 0;
  };
};

/** Skin that a gown hides: left in, it shows through thin cloth. */
function uncovered(skin: Surface, joints: Player["joints"], low: number): Surface {
  const [hip, neck] = [joints.spine05, joints.neck01];
  const up = minus(neck, hip);
  const arms = ["L", "R"].map((s) => [joints[`upperarm01.${s}`], joints[`lowerarm01.${s}`], joints[`finger3-1.${s}`]]);
  const hidden = (p: P3): boolean => {
    const t = dot(minus(p, hip), up) / dot(up, up);
    if (t < low || t > 0.62 || Math.hypot(...minus(minus(p, hip), up.map((v) => v * t) as unknown as P3)) > 0.2)
      return false;
    return arms.every(([a, b, c]) => Math.min(limb(...p, between(a, b, 0.5), b, 0.07), limb(...p, b, c, 0.08)) > 0);
  };
  const { pos, nor, idx } = skin;
  const at = (i: number): P3 => [pos[3 * i], pos[3 * i + 1], pos[3 * i + 2]];
  return { pos, nor, idx: idx.filter((_, i) => !hidden(at(idx[i - (i % 3)]))) };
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

/** The right hand with a part of its sleeve. */
function handOf(who: Player): Player {
  const [elbow, wrist] = [who.joints["lowerarm01.R"], who.joints["wrist.R"]];
  const way = minus(wrist, elbow);
  const beyond = (p: P3): boolean =>
    dot(minus(p, elbow), way) > 0.15 * dot(way, way) && limb(...p, elbow, plus(elbow, way, 2), 0.22) < 0;
  const cut = ({ pos, nor, idx }: Surface): Surface => ({
    pos,
    nor,
    idx: idx.filter((_, i) => beyond([0, 1, 2].map((k) => pos[3 * idx[i - (i % 3)] + k]) as unknown as P3)),
  });
  const [sleeves, skirt] = who.cloth.map(cut);
  return { ...who, skin: cut(who.skin), eyes: NOTHING, hair: [], cloth: [sleeves, skirt] };
}

/** The shaft in a closed hand, thumb first. */
const shaftOf = ({ fingers, back }: Arm, side: 1 | -1): P3 =>
  unit(side > 0 ? cross(fingers, back) : cross(back, fingers));

/** `head` enlarges heads, `open` the eyes. */
export function worn(person: Person, { head, open }: { head: number; open: number }, add: Add): Stroke[] {
  const role = ROLES[person.role];
  const whole = withHead(player(role), head);
  const who = person.hand ? handOf(whole) : whole;
  const { joints } = who;
  const { to, aim, back } = stand(person);
  const wears = items(person.wears);
  // things are tested where the figure was made, before it took its place on the card
  const own =
    <T>(test: (p: P3) => T) =>
    (p: P3): T =>
      test(back(p));
  const wear = (pieces: Piece[]): void => add(pieces, person);
  const printed = (item?: Item): Pick<Piece, "paint"> => {
    const pattern = item?.pattern && PATTERNS[item.pattern];
    return pattern ? { paint: (p) => pattern(p[0] - person.at[0], p[1]) } : {};
  };

  if (wears.bones) wear(skeleton(who, wears.bones.colour));
  const feet = wears.shoes && shod(who.skin, [joints["foot.L"], joints["foot.R"]]);
  const bare = wears.skirt?.colour === "no";
  const leg = legOf(joints, joints.spine05[1] + (bare ? 0.22 : 0));
  const hose = wears.hose?.colour.split("/") ?? [];
  const locks =
    wears.bones || wears.hair?.colour === "no"
      ? []
      : who.hair.map(
          (mesh): Piece => ({
            mesh,
            colour: wears.hair?.colour ?? "brown",
            along: true,
            dark: 0.06,
            fine: 0.5,
            calm: own(partingOf(who)),
          }),
        );
  const flesh = wears.bones ? NOTHING : feet ? feet.skin : who.skin;
  wear([
    {
      mesh: wears.gown && !wears.bones && !person.hand ? uncovered(flesh, joints, bare ? 0.3 : -0.12) : flesh,
      colour: wears.skin?.colour ?? "flesh",
      calm: own(faceOf(who)),
      becomes: hose.length ? own(leg) : undefined,
    },
    { mesh: NOTHING, colour: hose[0] },
    { mesh: NOTHING, colour: hose[1] ?? hose[0] },
    { mesh: wears.bones ? NOTHING : who.eyes, colour: "white", calm: () => 1 },
    ...locks,
  ]);
  if (feet) wear([{ mesh: feet.shoes, colour: wears.shoes!.colour }]);
  const [bodice, skirt, ...cords] = who.cloth;
  const trimmed = (mesh: Surface, item: Item | undefined, edge: number, look: Partial<Piece> = {}): void => {
    const hem = hemOf(mesh, joints.spine05, edge);
    const becomes = wears.trim ? own((p) => (hem(p) < 0.04 ? 1 : 0)) : undefined;
    wear([
      { mesh, colour: item?.colour ?? "white", becomes, ...printed(item), ...look },
      { mesh: NOTHING, colour: wears.trim?.colour ?? "gold", ...look },
    ]);
  };
  const gown = wears.gown?.colour === "no" ? undefined : wears.gown;
  if (gown) trimmed(bodice, gown, 0.24, { grain: aim(unit(minus(joints["lowerarm01.R"], joints["upperarm01.R"]))) });
  if ((wears.skirt ?? gown) && !bare) {
    trimmed(skirt, wears.skirt ?? gown, 0.36);
    wear(cords.map((mesh) => ({ mesh, colour: "gold" })));
  }
  if (wears.ropes) wear(ropes(who, wears.ropes.colour));
  if (wears.cuirass) wear(cuirass(who, wears.cuirass.colour, back));
  if (wears.wings) {
    const shoulders = minus(between(joints["upperarm01.L"], joints["upperarm01.R"], 0.5), [0, 1.42, -0.012]);
    // a child has the wings of a child
    const size = Math.min(1, (Math.hypot(...minus(joints.neck01, joints.spine05)) / 0.46) ** 2);
    const mesh = solid(wings({ raised: 1, spread: 0.62, size: 1 }));
    const root: P3 = [0, 1.42, -0.012];
    const grown = stand({ at: plus(plus(shoulders, root), root, -size), size }).set(mesh);
    wear([{ mesh: grown, colour: wears.wings.colour, grain: [1, 0, 0], plain: true }]);
  }
  if (wears.cloak) {
    const mesh = cloak(who, person.cloak ?? { open: 60, hem: 0.1 });
    wear([{ mesh, colour: wears.cloak.colour, ...printed(wears.cloak) }]);
  }

  for (const noun of Object.keys(wears).filter(isWrap))
    wrapped(role, noun).forEach((mesh, i) => {
      // cloth first, then its border and the clasp
      wear([{ mesh, colour: i ? "gold" : wears[noun]!.colour, ...(i ? {} : printed(wears[noun])) }]);
    });

  const brow = plus(plus(joints.head, who.head[1], 0.115 * head), who.head[2], 0.012);
  for (const name of Object.keys(wears).filter((noun) => noun in HATS))
    wear(
      thing(`${wears[name]!.colour} ${name}`).map((p) => ({
        ...p,
        mesh: framed(p.mesh, brow, who.head, head),
      })),
    );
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
  if (person.hand || wears.bones) return [];

  const turned = stand({ ...person, mirror: false }).aim(who.head[2])[0] > 0 ? 1 : -1;
  return faceLines(who, turned, open, person.mood).map((s) => ({
    ...s,
    points: s.points.map(to),
    wide: s.wide * (person.size ?? 1),
  }));
}
