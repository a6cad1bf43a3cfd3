// A girdled gown. Its pieces are the package's own hulls round trunk, arms and legs, so it fits every body. It is put
// on at rest and goes with the body into the pose, growing to the width of the cloth on the way; then it falls.
import { type Mesh, merge } from "../kit/mesh.ts";
import { wire } from "../kit/turned.ts";
import { type Cloth, fall } from "./cloth.ts";
import { between, dot, length, limb, minus, mix, type P3, plus, smooth, unit } from "./field.ts";
import { follow, type Surface, surface } from "./figure.ts";
import { quads, skin as skinOf } from "./human.ts";
import type { Bones, Skeleton } from "./joints.ts";
import { type Room, room, withBox } from "./near.ts";
import { neighbours, relax } from "./nets.ts";
import { compact, type Quads, subdivided } from "./smooth.ts";
import { packed, piping } from "./trim.ts";
import { at, type Cut, edges, shortened, threads } from "./weave.ts";

export interface Gown {
  /** how wide the cloth is against the body: at the cuffs and at the hem */
  sleeves: number;
  skirt: number;
  /** where the sleeves end: 1 at the wrist */
  cuff: number;
  /** how many folds the skirt falls into */
  folds: number;
  /** rows of the weave cut away at the neck */
  neck: number;
  /** rows cut away at the hem: 0 reaches the ankles, 8 the knees */
  short: number;
  /** more than 1 lets the hem fall lower */
  long: number;
  /** how full the upper part is: 0 lies close, as under armour */
  loose: number;
  /** the leg on which the cloth lies close, as over a bent knee */
  close?: "L" | "R";
}

export const GOWN: Gown = { sleeves: 2.2, skirt: 1.65, folds: 17, cuff: 0.97, neck: 5, short: 0, long: 1, loose: 1 };

type Place<T> = (x: number, y: number, z: number) => T;

interface Piece {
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

interface Fallen extends Quads {
  /** where the points lay at rest */
  flat: Float32Array;
}

/** A body on its way into its pose, and the space round it. */
interface Stage {
  bones: Bones;
  room: Room;
}

const STAGES = 16;

function stages(rest: Float32Array, skeleton: Skeleton): Stage[] {
  return Array.from({ length: STAGES + 1 }, (_, i) => {
    const bones = i < STAGES ? skeleton.halfway(i / STAGES) : skeleton;
    const body = surface({ pos: follow(rest, bones, skinOf.from), quads: skinOf.quads });
    return { bones, room: room(body, 0.012, 0.012) };
  });
}

/**
 * Few threads go with the body into its pose, twice as many fall, and where the weave is wide, twice as many again.
 * `patience` counts the steps of the last two.
 */
function fallen(piece: Piece, rest: Float32Array, way: Stage[], body: Room, patience: number[]): Fallen {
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

/** The pieces of the gown on the body at rest, and where its places are. */
function tailored(rest: Float32Array, skeleton: Skeleton, cut: Gown) {
  const joint = (name: string): P3 => skeleton.restOf(name).toArray();
  const heights = quads("helper-skirt")
    .flat()
    .map((i) => rest[3 * i + 1]);
  const [hem, waist] = [Math.min(...heights), Math.max(...heights)];
  const skirt = shortened(quads("helper-skirt"), (i) => rest[3 * i + 1] < hem + 0.006, cut.short);

  /** How far down an arm a point lies: 0 at the shoulder, 1 at the wrist; and how much it belongs to the arm. */
  const arm = (x: number, y: number, z: number): { t: number; share: number; along: P3 } => {
    const side = x > 0 ? "L" : "R";
    const [s, e, w] = [joint(`upperarm01.${side}`), joint(`lowerarm01.${side}`), joint(`wrist.${side}`)];
    const [upper, fore] = [minus(e, s), minus(w, e)];
    const [a, b] = [length(upper), length(fore)];
    const near = smooth(0.13, 0.1, Math.min(limb(x, y, z, s, e, 0), limb(x, y, z, e, w, 0)));
    const t = dot(minus([x, y, z], s), upper) / a;
    const u = dot(minus([x, y, z], e), fore) / b;
    const down = u > 0 && t > a * 0.8 ? (a + u) / (a + b) : t / (a + b);
    return { t: down, share: near * smooth(-0.12, 0.16, down), along: unit(u > 0 ? fore : upper) };
  };
  const tights = quads("helper-tights");
  const rim = edges(rest.length / 3, tights);
  const shoulder = joint("upperarm01.L");
  const sleeve = (i: number): number => {
    const { t, share } = arm(...at(rest, i));
    return share > 0.5 ? t : -1;
  };
  const trunk = tights.filter((q) => q.every((i) => rest[3 * i + 1] > waist - 0.045 || sleeve(i) > 0.2));
  const bodice = (neck: number, cuff: number): number[][] =>
    shortened(trunk, (i) => rim[i] > 0 && rest[3 * i + 1] > shoulder[1], neck).filter((q) =>
      q.every((i) => sleeve(i) < cuff),
    );
  return { joint, hem, waist, skirt, arm, tights, sleeve, shoulder, bodice };
}

/** `rest` is the shaped body, `skin` the posed one. */
export function gown(rest: Float32Array, skeleton: Skeleton, skin: Surface, cut: Gown, patience: number[]): Surface[] {
  const { joint, hem, waist, skirt, arm, shoulder, bodice } = tailored(rest, skeleton, cut);
  const close = (x: number, y: number, z: number): number => {
    if (!cut.close) return 0;
    const [hip, knee, ankle] = ["upperleg01", "lowerleg01", "foot"].map((n) => joint(`${n}.${cut.close}`));
    const leg =
      y > knee[1]
        ? between(knee, hip, (y - knee[1]) / (hip[1] - knee[1]))
        : between(knee, ankle, (knee[1] - y) / (knee[1] - ankle[1]));
    const front = smooth(0.09, 0.045, Math.abs(x - leg[0])) * smooth(0, 0.03, z - leg[2]);
    return front * smooth(ankle[1] + 0.1, knee[1] + 0.06, y) * smooth(hip[1] + 0.02, hip[1] - 0.1, y);
  };
  const way = stages(rest, skeleton);
  // what someone sits on
  const seat = seatOf(skeleton);
  const body = seat ? withBox(room(skin), ...seat) : room(skin);
  const piece = (faces: number[][], sewn: Omit<Piece, "quads" | "from">): Fallen =>
    fallen({ ...sewn, ...compact(faces) }, rest, way, body, patience);
  const cloth = [
    piece(bodice(cut.neck, cut.cuff), {
      free: (x, y, z) => arm(x, y, z).t > 0.5,
      tucked: (x, y, z) => y < waist + 0.004 && arm(x, y, z).share < 0.5,
      cut: (x, y, z) => {
        const { t, share, along } = arm(x, y, z);
        // it hangs over the girdle
        const blouse = mix(0.98 + 0.38 * cut.loose, 1.02, smooth(waist + 0.03, waist + 0.15, y));
        // over the shoulders the cloth spans from the neck to the arm without sinking into the groove between
        const yoke = smooth(0.35, 0.6, Math.abs(x) / shoulder[0]) * smooth(shoulder[1] - 0.13, shoulder[1] - 0.05, y);
        return {
          along: unit(between([0, -1, 0], along, share)),
          wide: mix(
            mix(0.96 + 0.34 * cut.loose, 0.98, yoke),
            mix(mix(1.12, 0.98, yoke), cut.sleeves, smooth(0.1, 0.9, t)),
            share,
          ),
          tall: mix(blouse, 1.02, share),
        };
      },
      seed: (x, _y, z) => Math.sin(90 * x + 40 * z) * 0.5,
    }),
    piece(skirt, {
      free: (_x, y) => y < (hem + waist) / 2,
      cut: (x, y, z) => {
        // spread knees take up a good part of the width, and between them the cloth sinks into the lap
        const lap = seat && z > 0 ? 1 + 0.6 * smooth(waist, waist - 0.2, y) : 1;
        const wide = mix(1.02 + 0.33 * cut.loose, cut.skirt, smooth(waist, hem, y)) * lap;
        return { along: [0, 1, 0], wide: mix(wide, 1.14, close(x, y, z)), tall: cut.long };
      },
      seed: (x, y, z) => {
        const round = Math.atan2(x, z - 0.02);
        const uneven = round + 0.12 * Math.sin(3 * round + 1) + 0.07 * Math.sin(7 * round + 2);
        const sunk = seat && z > 0 ? 6 * smooth(0.09, 0.01, Math.abs(x)) : 0;
        return (Math.sin(cut.folds * uneven) * (1 - close(x, y, z)) - sunk) * smooth(waist, waist - 0.15, y);
      },
      close,
      wide: true,
    }),
  ];
  const pieces = cloth.map(surface);
  return [
    ...pieces,
    ...pieces.map((c, n) => packed(piping(c, (i) => Math.abs(cloth[n].flat[3 * i + 1] - waist) < 0.08))),
    ...(cut.loose ? [girdle(cloth[1])] : []),
  ];
}

/**
 * The skin without what a gown hides: lighter, and nothing shows through where cloth lies deep in a crease.
 * Along neck, cuffs and hem some of it is left.
 */
export function bared(rest: Float32Array, skeleton: Skeleton, { pos, nor, idx }: Surface, cut: Gown): Surface {
  const { skirt, waist, tights, sleeve, bodice } = tailored(rest, skeleton, cut);
  const hem = Math.min(...skirt.flat().map((i) => rest[3 * i + 1])) + 0.13;
  const under = new Set(bodice(cut.neck + 2, cut.cuff - (cut.sleeves > 1.7 ? 0.5 : 0.16)).flat());
  const hull = [...new Set(tights.flat())].map((i) => {
    const high = rest[3 * i + 1];
    return {
      p: at(rest, i),
      hidden: (under.has(i) && high > waist + 0.05) || (sleeve(i) < 0 && high < waist - 0.05 && high > hem),
    };
  });
  // hands and feet have no hull: they count as bare
  const hidden = skinOf.from.map((i) => {
    const p = at(rest, i);
    let [least, found] = [0.0025, false];
    for (const h of hull) {
      const d = (p[0] - h.p[0]) ** 2 + (p[1] - h.p[1]) ** 2 + (p[2] - h.p[2]) ** 2;
      if (d < least) [least, found] = [d, h.hidden];
    }
    return found;
  });
  let share: Quads = { pos: Float32Array.from(hidden.flatMap((h) => [h ? 1 : 0, 0, 0])), quads: skinOf.quads };
  while (share.pos.length < pos.length) share = subdivided(share);
  const gone = (i: number): boolean => share.pos[3 * i] > 0.5;
  return { pos, nor, idx: idx.filter((_, i) => ![0, 1, 2].every((k) => gone(idx[i - (i % 3) + k]))) };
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

/** A doubled cord where the skirt hangs from the waist. */
function girdle({ pos, quads }: Quads): Surface {
  const edge = edges(pos.length / 3, quads);
  const middle = pos.reduce((sum, v, i) => sum + (i % 3 === 1 ? v : 0), 0) / (pos.length / 3);
  const ring = Array.from(edge.keys())
    .filter((i) => edge[i] && pos[3 * i + 1] > middle)
    .map((i) => at(pos, i));
  const heart = ring.reduce<P3>((sum, p) => plus(sum, p, 1 / ring.length), [0, 0, 0]);
  const around = (p: P3): number => Math.atan2(p[0] - heart[0], p[2] - heart[2]);
  ring.sort((a, b) => around(a) - around(b));
  const cord = (up: number): Mesh => {
    const points = ring.filter((_, i) => i % 6 === 0).map((p): P3 => plus(plus(p, minus(p, heart), 0.05), [0, up, 0]));
    return wire(points, 0.0075, { closed: true, steps: 160, sides: 8 });
  };
  return packed(merge(cord(-0.007), cord(0.007)));
}
