// Puts a statue together: body, clothes, hair, wings and what it carries, and the shadows in its folds.
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { deserialize, serialize } from "node:v8";
import { Vector3 } from "three";
import { simplified, welded } from "../kit/glb.ts";
import { type Mesh, merge, type Part, tinted, vertexCount } from "../kit/mesh.ts";
import { shaded } from "../kit/shade.ts";
import { cuirass } from "./armour.ts";
import { bared } from "./bared.ts";
import type { Frame, P3 } from "./field.ts";
import { type Figure, figure, type Surface } from "./figure.ts";
import { GOWN, type Gown, gown } from "./gown.ts";
import { hair, type Style, type StyleName } from "./hair.ts";
import { CLOAK, type Cloak, cloak, MANTLE, type Mantle, mantle, VEIL, type Veil, veil } from "./mantles.ts";
import type { Person } from "./person.ts";
import type { Pose } from "./pose.ts";
import { sandals } from "./sandals.ts";
import { lining } from "./trim.ts";
import { type Wings, wings } from "./wings.ts";

export interface Character {
  person: Person;
  pose: Pose;
  hair: [StyleName, Partial<Style>?][];
  gown?: Partial<Gown>;
  /** a cuirass over a short, close tunic */
  armour?: boolean;
  mantle?: Partial<Mantle>;
  cloak?: Partial<Cloak>;
  veil?: Partial<Veil>;
  sandals?: boolean;
  wings?: Wings;
  /** what it carries, made in place: `held` is the middle of the left and of the right palm */
  carries?: (held: P3[], figure: Figure) => Mesh[];
}

const TUNIC: Partial<Gown> = { loose: 0, short: 8, cuff: 0.3, sleeves: 1.4 };

/** A piece of a figure in the kit's form, polished all over. */
export const plain = ({ pos, nor, idx }: Surface): Mesh => ({
  pos: [...pos],
  nor: [...nor],
  tone: new Array(pos.length / 3).fill(1),
  idx: [...idx],
});

const lighter = (mesh: Mesh, triangles: number): Mesh =>
  simplified(mesh, Math.min(1, (triangles * 3) / mesh.idx.length), 0.01);

const reduced = (surface: Surface, triangles: number): Mesh => lighter(plain(surface), triangles);

/** Wings are made for shoulders at rest; here they follow the shoulder blades. */
function worn(mesh: Mesh, { skeleton }: Figure): Mesh {
  const middle = skeleton.place("upperarm01.L").clone().add(skeleton.place("upperarm01.R")).multiplyScalar(0.5);
  const turn = skeleton.turnOf("spine01");
  const v = new Vector3();
  const turned = (list: number[], move: (p: Vector3) => Vector3): number[] => {
    const out = list.slice();
    for (let i = 0; i < list.length; i += 3) move(v.fromArray(list, i)).toArray(out, i);
    return out;
  };
  return {
    ...mesh,
    pos: turned(mesh.pos, (p) =>
      p
        .sub(new Vector3(0, 1.42, -0.012))
        .multiplyScalar(skeleton.size)
        .applyQuaternion(turn)
        .add(middle),
    ),
    nor: turned(mesh.nor, (n) => n.applyQuaternion(turn)),
  };
}

/** The head as a place of its own, for what floats round it. */
export function headOf({ skeleton }: Figure): Frame {
  const turn = skeleton.turnOf("head");
  const axis = (x: number, y: number, z: number): Vector3 => new Vector3(x, y, z).applyQuaternion(turn);
  const middle = skeleton
    .place("head")
    .clone()
    .addScaledVector(axis(0, 1, 0), 0.08 * skeleton.size);
  return { at: middle.toArray(), x: axis(1, 0, 0).toArray(), y: axis(0, 1, 0).toArray(), z: axis(0, 0, 1).toArray() };
}

/** Where a closed hand holds something: between the knuckle and the last joint of the middle finger. */
const held = ({ skeleton }: Figure, side: "L" | "R"): P3 =>
  skeleton
    .place(`finger3-1.${side}`)
    .clone()
    .lerp(skeleton.place(`finger3-3.${side}`), 0.55)
    .toArray();

interface Clothes {
  gown: Surface[];
  over: Surface[];
  hair: Surface[];
  veil: Surface[];
}

/** Everything that falls or grows. */
function dressed(character: Character, made: Figure, patience: number[]): Clothes {
  const { skeleton, skin, rest } = made;
  const tunic = gown(rest, skeleton, skin, cutOf(character), patience);
  const armour = character.armour ? cuirass(made, tunic) : [];
  const over = [...armour];
  const under = (): Surface[] => [skin, ...tunic, ...over];
  if (character.mantle) over.push(...mantle(skeleton, under(), { ...MANTLE, ...character.mantle }));
  if (character.cloak) over.push(...cloak(skeleton, under(), { ...CLOAK, ...character.cloak }));
  // long hair lies on a cloak, beards only on the gown
  const locks = character.hair.map(([name, change]) => {
    const hangs = name === "long" || name === "waved";
    return hair(made, name, change, [tunic[0], ...(hangs ? over : armour)]);
  });
  const covered = [...under(), ...locks];
  return {
    gown: tunic,
    over,
    hair: locks,
    veil: character.veil ? veil(skeleton, covered, { ...VEIL, ...character.veil }) : [],
  };
}

const cutOf = (character: Character): Gown => ({ ...GOWN, ...(character.armour ? TUNIC : {}), ...character.gown });

/** What clothes and hair don't depend on, apart from the character itself. */
const APART = "attributes characters feathers moods names nimbus people plinth pose preview statue things wings".split(
  " ",
);

/** Clothes take a minute: they are kept in `out/` until the character or the programs change. */
function kept(character: Character, made: Figure, patience: number[]): Clothes {
  const here = fileURLToPath(new URL(".", import.meta.url));
  const programs = readdirSync(here)
    .filter((file) => file.endsWith(".ts") && !APART.includes(file.slice(0, -3)))
    .map((file) => readFileSync(here + file, "utf8"));
  const { carries, wings, sandals, ...row } = character;
  const key = createHash("sha256")
    .update(JSON.stringify([row, patience, programs]))
    .digest("hex")
    .slice(0, 16);
  const file = `${here}out/${key}.clothes`;
  if (existsSync(file)) return deserialize(readFileSync(file));
  const clothes = dressed(character, made, patience);
  mkdirSync(`${here}out`, { recursive: true });
  writeFileSync(file, serialize(clothes));
  return clothes;
}

/** The triangles whose first corner lies where `inside` says. */
const where = (surface: Surface, inside: (y: number) => boolean): Surface => ({
  ...surface,
  idx: surface.idx.filter((_, i, idx) => inside(surface.pos[3 * idx[i - (i % 3)] + 1])),
});

/** `patience` is how many steps the cloth falls, coarse and fine. The face comes first: it keeps the most triangles. */
export function statue(character: Character, patience = [400, 120], rays = 32): Part[] {
  const made = figure(character.person, character.pose, 1);
  const { skeleton, rest } = made;
  const clothes = kept(character, made, patience);
  const bare = bared(rest, skeleton, made.skin, cutOf(character));
  const fine = figure(character.person, character.pose, 2).skin;
  // head and body overlap a little at the throat
  const throat = skeleton.place("neck01").y - 0.01;
  const face = merge(
    reduced(
      where(fine, (y) => y > throat),
      44000,
    ),
    plain(made.eyes),
  );
  const cloth = [...clothes.gown, ...clothes.over, ...clothes.veil];
  const open = [...clothes.gown.slice(0, 2), ...clothes.over, ...clothes.veil].filter((c) => c.idx.length > 30000);
  const body = merge(
    reduced(
      where(bare, (y) => y < throat + 0.012),
      40000,
    ),
    cloth.map((c) => reduced(c, 50000)),
    open.map((c) => tinted(lighter(lining(c), 10000), 0.8)),
    character.sandals ? sandals(made).map(plain) : [],
    character.wings ? worn(wings(character.wings), made) : [],
    character.carries?.([held(made, "L"), held(made, "R")], made) ?? [],
  );
  const locks = merge(clothes.hair.map((h) => reduced(h, 60000)));
  return inOneLight(
    [
      { mesh: face, keep: 3.5 },
      { mesh: locks, keep: 1.4 },
      { mesh: body, keep: 1 },
    ],
    rays,
  );
}

/** Parts shade each other, and what none lets see is left out. */
function inOneLight(parts: Part[], rays: number): Part[] {
  const whole = parts.map(({ mesh, keep }) => ({ mesh: welded(mesh), keep }));
  const { tone, idx } = shaded(merge(whole.map(({ mesh }) => mesh)), { rays, reach: 0.6, strength: 0.8, drop: true });
  let first = 0;
  return whole.map(({ mesh, keep }) => {
    const [from, to] = [first, first + vertexCount(mesh)];
    first = to;
    const own = idx.filter((i) => i >= from && i < to).map((i) => i - from);
    return { mesh: { ...mesh, tone: tone.slice(from, to), idx: own }, keep };
  });
}
