// Puts a statue together: body, hair, gown, wings and what it carries, and the shadows in its folds.
import { Vector3 } from "three";
import { simplified, welded } from "../kit/glb.ts";
import { type Mesh, merge } from "../kit/mesh.ts";
import { shaded } from "../kit/shade.ts";
import type { Frame, P3 } from "./field.ts";
import { type Figure, figure, type Surface } from "./figure.ts";
import { GOWN, type Gown, gown } from "./gown.ts";
import { hair, type Style, type StyleName } from "./hair.ts";
import type { Person } from "./person.ts";
import type { Pose } from "./pose.ts";
import { type Wings, wings } from "./wings.ts";

export interface Character {
  person: Person;
  pose: Pose;
  hair: [StyleName, Partial<Style>?][];
  gown?: Partial<Gown>;
  wings?: Wings;
  /** what it carries, made in place: `held` is the middle of the left and of the right palm */
  carries?: (held: P3[], figure: Figure) => Mesh[];
}

const plain = ({ pos, nor, idx }: Surface): Mesh => ({
  pos: [...pos],
  nor: [...nor],
  tone: new Array(pos.length / 3).fill(1),
  idx: [...idx],
});

const reduced = (mesh: Mesh, triangles: number): Mesh =>
  simplified(mesh, Math.min(1, (triangles * 3) / mesh.idx.length), 0.01);

/** Today's wings are made for shoulders at rest; here they follow the shoulder blades. */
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

/** Where a closed hand holds something. */
function held({ skeleton }: Figure, side: "L" | "R"): P3 {
  const names = ["finger3-1", "finger3-2", "finger3-3", "finger2-2", "finger4-2"];
  const sum = names.reduce((s, n) => s.add(skeleton.place(`${n}.${side}`)), new Vector3());
  return sum.divideScalar(names.length).toArray();
}

/** `patience` is how many steps the cloth falls, coarse and fine. */
export function statue(character: Character, patience = [400, 120], rays = 24): Mesh {
  const made = figure(character.person, character.pose, 2);
  const coarse = figure(character.person, character.pose, 1);
  const cloth = gown(made.rest, made.skeleton, coarse.skin, { ...GOWN, ...character.gown }, patience);
  const whole = merge(
    reduced(plain(made.skin), 60000),
    plain(made.eyes),
    character.hair.map(([name, change]) => reduced(plain(hair(coarse, name, change)), 60000)),
    cloth.map((c) => reduced(plain(c), 60000)),
    character.wings ? worn(wings(character.wings), made) : [],
    character.carries?.([held(made, "L"), held(made, "R")], made) ?? [],
  );
  return shaded(welded(whole), { rays, reach: 0.6, strength: 0.8 });
}
