// The way in: a person in a pose becomes a smooth mesh of skin, two eyes and a skeleton to hang things on.
import { Vector3 } from "three";
import { bones, carriers, movedBy, quads, shaped, shares, skin } from "./human.ts";
import { type Bones, Skeleton, turned } from "./joints.ts";
import { meshNormals, neighbours, relax } from "./nets.ts";
import { type Person, weightsOf } from "./person.ts";
import type { Pose, Turn } from "./pose.ts";
import { compact, type Quads, subdivided } from "./smooth.ts";

export interface Surface {
  pos: Float32Array;
  nor: Float32Array;
  idx: Uint32Array;
}

export interface Figure {
  skin: Surface;
  eyes: Surface;
  /** the shaped body before it took its pose, helpers included */
  rest: Float32Array;
  /** `skeleton.place("wrist.L")` and `.turnOf("head")` tell where a bone is and how it has turned */
  skeleton: Skeleton;
}

/** What a sculptor's mannequin leaves out is smoothed away. */
const plain = new Set([...movedBy("breast/nipple-point-out"), ...movedBy("pelvis/bulge-incr")]);
const fixed = skin.from.map((i) => (plain.has(i) ? 0 : 1));
const near = neighbours(skin.from.length, skin.quads);
const balls = ["helper-l-eye", "helper-r-eye"].map((group) => compact(quads(group)).from);

export function surface({ pos, quads: faces }: Quads): Surface {
  const idx = Uint32Array.from(faces.flatMap(([a, b, c, d]) => [a, b, c, a, c, d]));
  return { pos, nor: meshNormals(pos, idx), idx };
}

/** Moves vertices of the shaped body with the bones that carry them. */
export function follow(rest: Float32Array, skeleton: Bones, vertices: number[]): Float32Array {
  const out = new Float32Array(vertices.length * 3);
  const [from, to, sum] = [new Vector3(), new Vector3(), new Vector3()];
  vertices.forEach((i, n) => {
    from.fromArray(rest, 3 * i);
    sum.set(0, 0, 0);
    for (let k = 4 * i; k < 4 * i + 4; k++) {
      const b = carriers[k];
      to.copy(from).sub(skeleton.rest[b]).applyQuaternion(skeleton.turns[b]).add(skeleton.places[b]);
      sum.addScaledVector(to, shares[k]);
    }
    sum.toArray(out, 3 * n);
  });
  return out;
}

/** Rings of the eyeball, from the middle of the pupil: degrees, and how deep the carver went, in millimetres. */
const CARVED = [
  [0, 1.5],
  [6, 1.5],
  [9.5, 1.3],
  [11.5, 0.5],
  [13, 0],
  [20, 0.04],
  [25, 0.1],
  [27, 0.34],
  [29, 0.34],
  [31, 0],
  [38, 0],
];

/** A ball in place of each eye, iris and pupil cut in: the package's eye is too coarse for a close look. */
function eye(rest: Float32Array, skeleton: Skeleton, vertices: number[], side: string, gaze: Turn): Quads {
  const points = vertices.map((i) => new Vector3().fromArray(rest, 3 * i));
  const middle = points.reduce((sum, p) => sum.add(p), new Vector3()).divideScalar(points.length);
  const radius = points.reduce((sum, p) => sum + p.distanceTo(middle), 0) / points.length;
  const bone = bones.findIndex((b) => b.name === `eye.${side}`);
  const at = middle.sub(skeleton.rest[bone]).applyQuaternion(skeleton.turns[bone]).add(skeleton.places[bone]);
  const look = skeleton.turnOf("head").clone().multiply(turned(gaze));
  const rings = [...CARVED, ...Array.from({ length: 12 }, (_, i) => [50 + (130 * i) / 11, 0])];
  const round = 36;
  const pos: number[] = [];
  const faces: number[][] = [];
  rings.forEach(([degrees, deep], i) => {
    const a = (degrees * Math.PI) / 180;
    for (let j = 0; j < round; j++) {
      const b = (2 * Math.PI * j) / round;
      const r = radius * (1 - deep / 12);
      const p = new Vector3(Math.sin(a) * Math.sin(b), Math.sin(a) * Math.cos(b), Math.cos(a));
      pos.push(...p.multiplyScalar(r).applyQuaternion(look).add(at));
      const [o, n] = [i * round + j, i * round + ((j + 1) % round)];
      if (i) faces.push([o - round, n - round, n, o]);
    }
  });
  return { pos: new Float32Array(pos), quads: faces };
}

/** The shaped body at rest, as tall as the person. */
function grown(person: Person): Float32Array {
  const rest = shaped(weightsOf(person));
  let [low, high] = [9, -9];
  for (const i of skin.from) [low, high] = [Math.min(low, rest[3 * i + 1]), Math.max(high, rest[3 * i + 1])];
  const size = (person.height ?? high - low) / (high - low);
  return rest.map((v) => v * size);
}

/** `fine` 0 is the package's own mesh of 27,000 triangles; each step more has four times as many. */
export function figure(person: Person, pose: Pose, fine = 1): Figure {
  const rest = grown(person);
  const skeleton = new Skeleton(rest, pose);
  let body: Quads = { pos: follow(rest, skeleton, skin.from), quads: skin.quads };
  relax(body.pos, near, 60, fixed);
  for (let i = 0; i < fine; i++) body = subdivided(body);
  const [left, right] = ["L", "R"].map((side, i) => eye(rest, skeleton, balls[i], side, pose.gaze ?? {}));
  const count = left.pos.length / 3;
  const both = {
    pos: new Float32Array([...left.pos, ...right.pos]),
    quads: [...left.quads, ...right.quads.map((q) => q.map((i) => i + count))],
  };
  return { skin: surface(body), eyes: surface(both), rest, skeleton };
}
