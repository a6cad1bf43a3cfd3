// Hair and beard grow over the real head: each lock starts on the skin, follows its style and falls on the shoulders.
import { Vector3 } from "three";
import { between, cross, dot, type Field, minus, mix, type P3, plus, smooth, unit } from "./field.ts";
import type { Figure, Surface } from "./figure.ts";
import { type Lock, massOf } from "./locks.ts";
import { distanceTo } from "./near.ts";
import { border, CARVED, HAIRLINE, STYLES, type Style, type StyleName } from "./styles.ts";

export type { Style, StyleName };

const STEP = 0.007;

/** The knot in which hair drawn back ends: rings of strands, laid like a skein. */
function knot(head: Head): Lock[] {
  const { world, size } = head;
  const rings = 22;
  const middle = onSkin(head, unit([0, -0.1, -1]), -0.02);
  const along = world([0, 1, 0]);
  // a core, so that a veil can lie on it
  const core = [-2, -1, 0, 1, 2].map((i): P3 => plus(middle, along, 0.008 * i * size));
  const filled: Lock = { line: core, out: core.map(() => world([0, 0, -1])), wide: 0.031 * size, thick: 1 };
  const skein = Array.from({ length: rings }, (_, i) => {
    // from the rim to the middle of the ball, each a little askew
    const up = mix(-0.3, 1.35, i / (rings - 1));
    const points = Array.from({ length: 26 }, (_, k): [P3, P3] => {
      const a = (k / 25) * 2 * Math.PI + i * 1.7;
      const h = up + 0.16 * Math.sin(a + i * 2.6);
      const out = world([Math.cos(a) * Math.cos(h), Math.sin(a) * Math.cos(h), -Math.sin(h)]);
      return [plus(middle, out, 0.034 * size), out];
    });
    return { line: points.map(([p]) => p), out: points.map(([, o]) => o), wide: 0.01 * size };
  });
  return [filled, ...skein];
}

/**
 * Grows a style on a posed head. `change` alters its numbers, for example { length: 0.2 }; `over` are the clothes on
 * which long hair lies.
 */
export function hair(
  { skin, skeleton }: Figure,
  name: StyleName,
  change: Partial<Style> = {},
  over: Surface[] = [],
): Surface {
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
  const head0 = distanceTo(skin, 0.007, (p) => style.overEars === true && ear(own(p)));
  // cloth is a thin sheet: what lies deep under it is free again
  const clothes = over
    .map((cloth) => distanceTo(cloth, 0.01))
    .map(
      (far): Field =>
        (x, y, z) => {
          const d = far(x, y, z);
          return d < -0.014 ? 1 : d;
        },
    );
  const body: Field = (x, y, z) => clothes.reduce((d, cloth) => Math.min(d, cloth(x, y, z)), head0(x, y, z));
  const locks: Lock[] = [];
  const grows = (total: number): P3[] => spread(total).filter((way) => style.grows(...degrees(way)) > 0);
  const head: Head = { body, middle: middle.toArray(), own, world, size };
  const share = grows(4000).length / 4000;
  const roots = grows(style.count / share);
  // along a parting every lock has its partner
  if (style.parted)
    for (let up = border(HAIRLINE, 0) + 2; up < 110; up += 4.5) {
      const a = (up * Math.PI) / 180;
      for (const side of [-1, 1]) roots.push(unit([side * 0.035, Math.sin(a), Math.cos(a)]));
    }
  roots.forEach((way, i) => {
    const lock = grown(style, way, i, head);
    // fine along the border, so that it runs out into the skin
    const wide = mix(0.55, 1, smooth(0, 14, style.grows(...degrees(way)))) * (0.85 + 0.3 * ((i * 0.618) % 1));
    if (lock.line.length > 4) locks.push({ ...lock, wide: style.wide * size * wide });
  });
  if (name === "back") locks.push(...knot(head));
  // the hair between the locks
  const cap: Field = (x, y, z) => {
    const far = Math.hypot(x - head.middle[0], y - head.middle[1], z - head.middle[2]) / size;
    if (far > 0.16 || far < 0.05) return 1;
    const p = own([x, y, z]);
    const inside = style.grows(...degrees([p[0] / far, p[1] / far, p[2] / far]));
    return inside < 0 ? 1 : head0(x, y, z) - (1.3 * style.volume * smooth(1, 19, inside) - 0.0015) * size;
  };
  return massOf(locks, { ...CARVED, ...style.mass }, cap);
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
  // locks lie over each other like shingles
  const height = 0.002 + style.volume * (0.35 + 0.65 * smooth(-1, 1, way[1]) + 0.3 * ((seed * 0.73) % 1));
  const long = Math.max(0.032, style.length * (style.share?.(degrees(way)[0]) ?? 1)) * size;
  const steps = Math.round((long * (0.9 + 0.2 * ((seed * 0.37) % 1))) / STEP);
  const [line, out]: [P3[], P3[]] = [[], []];
  let run = unit(world(style.flow(root, 0, side)));
  let p = plus(first, run, -(style.before ?? 0) * size);
  for (let i = 0; i <= steps; i++) {
    const t = i / steps;
    // turns slowly, and holds where the skin is too far to be felt
    const normal = unit(plus(out[i - 1] ?? ray, slope(body, p), 0.4));
    line.push(p);
    out.push(normal);
    if (style.ends && dot(unit(own(p)), unit(style.ends)) > 0.965) break;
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
    const gap = mix(-0.003, height, Math.min(1, (i * STEP) / 0.02)) - body(...p);
    p = plus(p, slope(body, p), gap > 0 ? gap : loose ? 0 : Math.max(gap, -0.001));
  }
  const last = line.length - 1;
  for (let pass = 0; pass < 4; pass++)
    for (let i = 1; i < last; i++) line[i] = between(line[i], between(line[i - 1], line[i + 1], 0.5), 0.6);
  // neighbouring locks swing together
  const phase = root[0] * 30 + root[2] * 25 + 0.35 * Math.sin(seed);
  const swung = line.map((q, i) => {
    const along = unit(minus(line[Math.min(last, i + 1)], line[Math.max(0, i - 1)]));
    const swing = Math.sin(((i * STEP) / style.waves) * 2 * Math.PI + phase) * style.wave * Math.min(1, i * STEP * 25);
    return plus(q, cross(along, out[i]), swing * size);
  });
  return { line: swung, out };
}
