// A girdled gown. Its pieces are the package's own hulls round trunk, arms and legs, so it fits every body. It is put
// on at rest and goes with the body into the pose, growing to the width of the cloth on the way; then it falls.
import { type Mesh, merge } from "../kit/mesh.ts";
import { wire } from "../kit/turned.ts";
import { type Fallen, fallen, type Piece, seatOf, stages } from "./dressing.ts";
import { between, dot, length, limb, minus, mix, type P3, plus, smooth, unit } from "./field.ts";
import { type Surface, surface } from "./figure.ts";
import { quads } from "./human.ts";
import type { Skeleton } from "./joints.ts";
import { room, withBox } from "./near.ts";
import { compact, type Quads } from "./smooth.ts";
import { packed, piping } from "./trim.ts";
import { at, edges, shortened } from "./weave.ts";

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

/** The pieces of the gown on the body at rest, and where its places are. */
export function tailored(rest: Float32Array, skeleton: Skeleton, cut: Gown) {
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
