// Who plays in the pictures: a figure from the workshop, dressed, with its parts kept apart. Slow, so it is kept in a cache.
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { deserialize, serialize } from "node:v8";
import { Vector3 } from "three";
import { CLOAK, COPE, cloak } from "../figures/cloak.ts";
import type { P3 } from "../figures/field.ts";
import { type Figure, figure, type Surface } from "../figures/figure.ts";
import { GOWN, type Gown, gown } from "../figures/gown.ts";
import { hair, type Style, type StyleName } from "../figures/hair.ts";
import type { Skeleton } from "../figures/joints.ts";
import { mantle } from "../figures/mantle.ts";
import type { Person } from "../figures/person.ts";
import type { Pose } from "../figures/pose.ts";
import { veil } from "../figures/veil.ts";

export interface Role {
  person: Person;
  pose: Pose;
  hair: [StyleName, Partial<Omit<Style, "grows" | "flow">>?][];
  gown?: Partial<Gown>;
}

export interface Player {
  skin: Surface;
  eyes: Surface;
  hair: Surface[];
  /** bodice with sleeves, skirt, then cords and girdle */
  cloth: Surface[];
  /** by name; "finger3-1.L" is the knuckle of the left middle finger */
  joints: Record<string, P3>;
  /** the head's own axes: to its left, up, ahead */
  head: [P3, P3, P3];
}

const JOINTS = [
  "head",
  "neck01",
  "eye.L",
  "eye.R",
  "spine01",
  "spine05",
  "upperarm01",
  "lowerarm01",
  "wrist",
  "upperleg01",
  "lowerleg01",
  "foot",
  "finger3-1",
  "finger3-3",
  "levator05",
];

function made(role: Role): Player {
  const body: Figure = figure(role.person, role.pose, 1);
  const { skeleton } = body;
  const cloth = gown(body.rest, skeleton, body.skin, { ...GOWN, ...role.gown }, [260, 70]);
  const joints: Record<string, P3> = {};
  for (const name of JOINTS)
    for (const id of skeleton.place(name) ? [name] : [`${name}.L`, `${name}.R`])
      joints[id] = skeleton.place(id).toArray();
  const turn = skeleton.turnOf("head");
  const axis = (x: number, y: number, z: number): P3 => new Vector3(x, y, z).applyQuaternion(turn).toArray();
  return {
    skin: body.skin,
    eyes: body.eyes,
    hair: role.hair.map(([name, change]) => hair(body, name, change)),
    cloth,
    joints,
    head: [axis(1, 0, 0), axis(0, 1, 0), axis(0, 0, 1)],
  };
}

/** What is slow to make is made once; `key` says what it is made from. */
function kept<T>(key: string, make: () => T): T {
  const folder = new URL("./out/cast/", import.meta.url).pathname;
  mkdirSync(folder, { recursive: true });
  const file = `${folder}${createHash("sha1").update(key).digest("hex").slice(0, 12)}.bin`;
  if (existsSync(file)) return deserialize(readFileSync(file));
  const start = performance.now();
  const result = make();
  writeFileSync(file, serialize(result));
  console.log(`dressed a figure in ${Math.round((performance.now() - start) / 1000)} s`);
  return result;
}

export const player = (role: Role): Player => kept(JSON.stringify(role), () => made(role));

const WRAPS = {
  cape: (skeleton: Skeleton, under: Surface[]) => cloak(skeleton, under, CLOAK),
  cope: (skeleton: Skeleton, under: Surface[]) => cloak(skeleton, under, COPE),
  mantle: (skeleton: Skeleton, under: Surface[]) => mantle(skeleton, under),
  veil: (skeleton: Skeleton, under: Surface[]) => veil(skeleton, under),
};

export type Wrap = keyof typeof WRAPS;
export const isWrap = (noun: string): noun is Wrap => noun in WRAPS;

/** Cloth that falls over all that a figure already wears. */
export const wrapped = (role: Role, wrap: Wrap): Surface[] =>
  kept(`${wrap} ${JSON.stringify(role)}`, () => {
    const { skin, hair, cloth } = player(role);
    return WRAPS[wrap](figure(role.person, role.pose, 0).skeleton, [skin, ...hair, ...cloth.slice(0, 2)]);
  });
