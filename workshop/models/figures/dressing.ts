// Puts a piece of clothing on at rest and takes it along into the pose: it grows to the width of the cloth on the way,
// then it falls.
import { type Cloth, fall } from "./cloth.ts";
import { between, type P3 } from "./field.ts";
import { follow, surface } from "./figure.ts";
import { skin } from "./human.ts";
import type { Bones, Skeleton } from "./joints.ts";
import { type Room, room } from "./near.ts";
import { neighbours, relax } from "./nets.ts";
import { type Quads, subdivided } from "./smooth.ts";
import { at, type Cut, edges, threads } from "./weave.ts";

type Place<T> = (x: number, y: number, z: number) => T;

export interface Piece {
  quads: number[][];
  /** which points of the package they use */
  from: number[];
  /** open edges that hang free; the others are sewn to the girdle or the neck */
  free: Place<boolean>;
  /** what is tucked in under the girdle */
  tucked?: Place<boolean>;
  cut: Cut;
  /** faint pleats: seeds from which the folds grow */
  seed: Place<number>;
  /** the package's hull has few points here */
  wide?: boolean;
  /** where the cloth clings to the body */
  close?: Place<number>;
}

export interface Fallen extends Quads {
  /** where the points lay at rest */
  flat: Float32Array;
}

/** A body on its way into its pose, and the space round it. */
export interface Stage {
  bones: Bones;
  room: Room;
}

const STAGES = 16;

export function stages(rest: Float32Array, skeleton: Skeleton): Stage[] {
  return Array.from({ length: STAGES + 1 }, (_, i) => {
    const bones = i < STAGES ? skeleton.halfway(i / STAGES) : skeleton;
    const body = surface({ pos: follow(rest, bones, skin.from), quads: skin.quads });
    return { bones, room: room(body, 0.012, 0.012) };
  });
}

/**
 * Few threads go with the body into its pose, twice as many fall, and where the weave is wide, twice as many again.
 * `patience` counts the steps of the last two.
 */
export function fallen(piece: Piece, rest: Float32Array, way: Stage[], body: Room, patience: number[]): Fallen {
  const hull = (bones: Bones): Quads => subdivided({ pos: follow(rest, bones, piece.from), quads: piece.quads });
  let flat = subdivided({ pos: Float32Array.from(piece.from.flatMap((i) => at(rest, i))), quads: piece.quads }).pos;
  const first = hull(way[0].bones);
  const out = surface(first).nor;
  let last = first.pos;
  let cloth: Quads = {
    pos: last.map((v, i) => v + out[i] * 0.008 * piece.seed(...at(flat, Math.floor(i / 3)))),
    quads: first.quads,
  };
  const rounds = piece.wide ? patience.length : 1;
  for (let round = 0; round <= rounds; round++) {
    if (round) {
      flat = subdivided({ pos: flat, quads: cloth.quads }).pos;
      cloth = subdivided(cloth);
    }
    const { pos, quads } = cloth;
    const count = pos.length / 3;
    const woven = threads(pos, flat, quads, piece.cut);
    const edge = edges(count, quads);
    const falling: Cloth = {
      pos,
      flat,
      threads: woven,
      held: edge.map((e, i) => ((e && !piece.free(...at(flat, i))) || piece.tucked?.(...at(flat, i)) ? 1 : 0)),
      bound: edge.map((_, i) => (piece.close && piece.close(...at(flat, i)) > 0.95 ? 1 : 0)),
      mesh: woven.end.reduce((a, b) => a + b, 0) / woven.end.length / 1.2,
    };
    const rule = { passes: 5, gravity: 1.8 / 2 ** round, floor: 0.004, gap: 0.006 };
    if (!round) {
      for (let i = 1; i <= STAGES; i++) {
        const next = hull(way[i].bones).pos;
        for (let k = 0; k < pos.length; k++) pos[k] += next[k] - last[k];
        last = next;
        const grown: [number, number] = [((i - 1) / STAGES) * 0.5, (i / STAGES) * 0.5];
        fall(falling, way[i].room, { ...rule, gap: 0.01, steps: 8, grown });
      }
      fall(falling, body, { ...rule, steps: 30, grown: [0.5, 0.5] });
    } else fall(falling, body, { ...rule, steps: patience[round - 1], grown: [round === 1 ? 0 : 1, 1] });
    if (round === rounds) relax(pos, neighbours(count, quads), 6, edge);
  }
  return { ...cloth, flat };
}

/** What a seated person sits on: a block under the thighs. */
export function seatOf(skeleton: Skeleton): [P3, P3] | undefined {
  const [hip, knee] = ["upperleg01", "lowerleg01"].map((n) =>
    between(skeleton.place(`${n}.L`).toArray(), skeleton.place(`${n}.R`).toArray(), 0.5),
  );
  const kneels = ["L", "R"].some((side) => skeleton.place(`foot.${side}`).z < hip[2]);
  if (knee[1] < hip[1] - 0.15 || kneels) return undefined;
  const { size } = skeleton;
  const top = Math.min(hip[1], knee[1]) - 0.1 * size;
  return [
    [hip[0] - 0.24 * size, -0.1, hip[2] - 0.2 * size],
    [hip[0] + 0.24 * size, top, knee[2] - 0.11 * size],
  ];
}
