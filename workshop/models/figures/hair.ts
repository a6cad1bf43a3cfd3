// Hair and beard grow over the real head: each lock starts on the skin, follows its style and falls on the shoulders.
import { Vector3 } from "three";
import { between, cross, dot, type Field, minus, mix, type P3, plus, smooth, unit } from "./field.ts";
import type { Figure, Surface } from "./figure.ts";
import { addLock, type Heap } from "./locks.ts";
import { distanceTo } from "./near.ts";
import { meshNormals } from "./nets.ts";

export interface Style {
  /** where it grows, seen from the middle of the skull: degrees round (0 is the face) and up */
  grows: (round: number, up: number) => boolean;
  count: number;
  /** the way a lock runs at a place of the head's own space: x to its side, y up, z ahead */
  flow: (p: P3, t: number, side: number) => P3;
  /** metres */
  length: number;
  wide: number;
  /** sideways swing, and its length */
  wave: number;
  waves: number;
  /** how high the last locks lie over the skin */
  volume: number;
  /** how soon the lock falls by its own weight: 0 never, 1 at once */
  heavy: number;
  /** stands off the skin where it wants to */
  loose?: boolean;
  /** begins a little before its root, so that no skin shows along a parting */
  before?: number;
  /** lies over the ears instead of going round them */
  overEars?: boolean;
}

/** Where hair begins or ends: degrees round from the face, degrees up, and so on. */
function border(line: number[], round: number): number {
  let i = 0;
  while (i < line.length - 4 && line[i + 2] < round) i += 2;
  return mix(line[i + 1], line[i + 3], Math.min(1, (round - line[i]) / (line[i + 2] - line[i])));
}

const HAIRLINE = [0, 27, 35, 27, 55, 20, 68, -2, 78, -14, 84, 0, 108, 4, 122, -22, 140, -36, 180, -38];
const scalp = (round: number, up: number): boolean => up > border(HAIRLINE, round);

const BEARD = [0, -47, 16, -47, 26, -37, 50, -33, 70, -22, 80, -10, 88, -12];

const JAW = [0, -78, 60, -66, 88, -40];

const STYLES = {
  /** parted in the middle, over the ears and down to the shoulders */
  long: {
    grows: scalp,
    count: 210,
    flow: ([x, y, z], t, side) =>
      z > -0.03
        ? [side * (1 - 0.6 * t), -0.3 - (Math.abs(x) > 0.05 ? 1 : 0), y > 0 ? -0.6 : -0.3]
        : [side * 0.25, -1, -0.3],
    length: 0.4,
    wide: 0.0145,
    wave: 0.009,
    waves: 0.09,
    volume: 0.017,
    heavy: 0.5,
    overEars: true,
    before: 0.012,
  },
  /** short curls, brushed from the crown to the brow */
  short: {
    grows: scalp,
    count: 330,
    // each tip hooks to one side
    flow: ([x, , z], t, side) => [x * 9 + side * 1.2 * t * t, -0.3, (z + 0.035) * 10 * (1 - 0.5 * t)],
    length: 0.062,
    wide: 0.0085,
    wave: 0.006,
    waves: 0.07,
    volume: 0.011,
    heavy: 0,
  },
  /** drawn back from the face to a knot */
  back: {
    grows: scalp,
    count: 230,
    flow: ([x, y, z]) => unit(minus([0, -0.012, -0.105], [x, y, z])),
    length: 0.16,
    wide: 0.011,
    wave: 0.004,
    waves: 0.07,
    volume: 0.009,
    heavy: 0,
  },
  beard: {
    grows: (round, up) => up < border(BEARD, round) && up > border(JAW, round) && round < 88,
    count: 120,
    flow: ([x, , z], t) => [-x * 5, -1, mix(0.55, -0.1, t) + (z < 0.06 ? 0.5 : 0)],
    length: 0.13,
    wide: 0.0095,
    wave: 0.006,
    waves: 0.06,
    volume: 0.006,
    heavy: 0.2,
    loose: true,
  },
  moustache: {
    grows: (round, up) => round < 16 && up < -33.5 && up > -37.5,
    count: 14,
    flow: (_p, t, side) => [side * (1 - 0.5 * t), -0.3 - 1.1 * t, 0.05 - 0.3 * t],
    length: 0.06,
    wide: 0.006,
    wave: 0.002,
    waves: 0.05,
    volume: 0.003,
    heavy: 0,
  },
} satisfies Record<string, Style>;

export type StyleName = keyof typeof STYLES;

const STEP = 0.007;

/** The knot in which hair drawn back ends: rings of strands, laid like a skein. */
function addKnot(heap: Heap, head: Head): void {
  const { world, size } = head;
  const rings = 22;
  const middle = onSkin(head, unit([0, -0.1, -1]), -0.02);
  for (let i = 0; i < rings; i++) {
    // from the rim to the middle of the ball, each a little askew
    const up = mix(-0.3, 1.35, i / (rings - 1));
    const points = Array.from({ length: 26 }, (_, k): [P3, P3] => {
      const a = (k / 25) * 2 * Math.PI + i * 1.7;
      const h = up + 0.16 * Math.sin(a + i * 2.6);
      const out = world([Math.cos(a) * Math.cos(h), Math.sin(a) * Math.cos(h), -Math.sin(h)]);
      return [plus(middle, out, 0.034 * size), out];
    });
    addLock(heap, { line: points.map(([p]) => p), out: points.map(([, o]) => o), wide: 0.01 * size }, i);
  }
}

/** Grows a style on a posed head. `change` alters its numbers, for example { length: 0.2 }. */
export function hair({ skin, skeleton }: Figure, name: StyleName, change: Partial<Style> = {}): Surface {
  const style: Style = { ...STYLES[name], ...change };
  const turn = skeleton.turnOf("head");
  const size = skeleton.restOf("head").distanceTo(skeleton.restOf("eye.L")) / 0.117;
  const middle = skeleton
    .place("head")
    .clone()
    .add(new Vector3(0, 0.068, 0.009).multiplyScalar(size).applyQuaternion(turn));
  const back = turn.clone().invert();
  const world = (p: P3): P3 => new Vector3(...p).applyQuaternion(turn).toArray();
  const own = (p: P3): P3 => new Vector3(...p).sub(middle).applyQuaternion(back).divideScalar(size).toArray();
  const ear = ([x, y, z]: P3): boolean => Math.abs(x) > 0.071 && y > -0.1 && y < 0.012 && z > -0.06 && z < 0.03;
  const body = distanceTo(skin, 0.007, (p) => style.overEars === true && ear(own(p)));
  const heap: Heap = { pos: [], idx: [] };
  const grows = (total: number): P3[] => spread(total).filter((way) => style.grows(...degrees(way)));
  const head: Head = { body, middle: middle.toArray(), own, world, size };
  const share = grows(4000).length / 4000;
  grows(style.count / share).forEach((way, i) => {
    const lock = grown(style, way, i, head);
    if (lock.line.length > 4) addLock(heap, { ...lock, wide: style.wide * size * (0.85 + 0.3 * ((i * 0.618) % 1)) }, i);
  });
  if (name === "back") addKnot(heap, head);
  const pos = new Float32Array(heap.pos);
  return { pos, nor: meshNormals(pos, heap.idx), idx: new Uint32Array(heap.idx) };
}

/** Directions spread evenly over a sphere, lowest first, so that upper locks lie over lower ones. */
const spread = (total: number): P3[] =>
  Array.from({ length: Math.round(total) }, (_, i) => {
    const [y, angle] = [-1 + (2 * i + 1) / total, i * 2.399963];
    const r = Math.sqrt(Math.max(0, 1 - y * y));
    return [r * Math.sin(angle), y, r * Math.cos(angle)];
  });

const degrees = ([x, y, z]: P3): [number, number] => [
  (Math.abs(Math.atan2(x, z)) * 180) / Math.PI,
  (Math.asin(y) * 180) / Math.PI,
];

const slope = (body: Field, [x, y, z]: P3): P3 => {
  const e = 0.003;
  return unit([
    body(x + e, y, z) - body(x - e, y, z),
    body(x, y + e, z) - body(x, y - e, z),
    body(x, y, z + e) - body(x, y, z - e),
  ]);
};

interface Head {
  body: Field;
  middle: P3;
  /** into the head's own space, and directions out of it */
  own: (p: P3) => P3;
  world: (p: P3) => P3;
  size: number;
}

/** Where a ray from the middle of the skull leaves the skin; `depth` goes back below it. */
function onSkin({ body, middle, world, size }: Head, way: P3, depth: number): P3 {
  let far = 0.2 * size;
  while (far > 0.03 && body(...plus(middle, world(way), far)) > 0.001) far -= 0.001;
  return plus(middle, world(way), far - depth * size);
}

function grown(style: Style, way: P3, seed: number, head: Head): { line: P3[]; out: P3[] } {
  const { body, own, world, size } = head;
  const ray = world(way);
  const first = onSkin(head, way, 0);
  const root = own(first);
  const side = root[0] + 0.004 * Math.sin(seed * 7) > 0 ? 1 : -1;
  const height = 0.002 + style.volume * (0.35 + 0.65 * smooth(-1, 1, way[1]));
  const steps = Math.round((style.length * size * (0.85 + 0.3 * ((seed * 0.37) % 1))) / STEP);
  const [line, out]: [P3[], P3[]] = [[], []];
  let run = unit(world(style.flow(root, 0, side)));
  let p = plus(first, run, -(style.before ?? 0) * size);
  for (let i = 0; i <= steps; i++) {
    const t = i / steps;
    // turns slowly, and holds where the skin is too far to be felt
    const normal = unit(plus(out[i - 1] ?? ray, slope(body, p), 0.4));
    line.push(p);
    out.push(normal);
    const fall = Math.min(1, smooth(0.2, 0.6, t) * style.heavy * 2);
    const goal = world(style.flow(own(p), t, side)).map(
      (v, k) => v * (1 - fall) - (k === 1 ? fall : 0),
    ) as unknown as P3;
    run = unit(plus(run, unit(goal), 0.3));
    // along the skin while it is near
    const loose = style.loose || fall > 0.3;
    if (body(...p) < 0.02) run = unit(plus(run, normal, -Math.min(dot(run, normal), loose ? 0 : 1)));
    p = plus(p, run, STEP);
    // at its own height: pushed out at once, drawn back gently
    const gap = height * Math.min(1, 0.2 + 4 * t) - body(...p);
    p = plus(p, slope(body, p), gap > 0 ? gap : loose ? 0 : Math.max(gap, -0.001));
  }
  for (let pass = 0; pass < 4; pass++)
    for (let i = 1; i < steps; i++) line[i] = between(line[i], between(line[i - 1], line[i + 1], 0.5), 0.6);
  // neighbouring locks swing together
  const phase = root[0] * 30 + root[2] * 25 + 0.35 * Math.sin(seed);
  const swung = line.map((q, i) => {
    const along = unit(minus(line[Math.min(steps, i + 1)], line[Math.max(0, i - 1)]));
    const swing = Math.sin(((i * STEP) / style.waves) * 2 * Math.PI + phase) * style.wave * Math.min(1, i * STEP * 25);
    return plus(q, cross(along, out[i]), swing * size);
  });
  return { line: swung, out };
}
