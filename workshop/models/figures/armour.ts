// A cuirass in the shape of the body under it, with leather straps at shoulders and hips, worn over a tight tunic.
import { cutOut, hung, plated, ring, strap } from "./bands.ts";
import { dot, length, minus, type P3, plus, unit } from "./field.ts";
import type { Figure, Surface } from "./figure.ts";
import { hullOf } from "./hull.ts";
import { skin as skinOf } from "./human.ts";
import { inRoom, room } from "./near.ts";
import { neighbours, relax } from "./nets.ts";
import { type Quads, subdivided } from "./smooth.ts";
import { merged, packed, piping, rims } from "./trim.ts";
import { at } from "./weave.ts";

/** `worn` is a gown cut for it: loose 0, short 8, cuff 0.3. Returns plate, rims and straps. */
export function cuirass({ skin, rest, skeleton }: Figure, worn: Surface[]): Surface[] {
  const { size } = skeleton;
  let flat: Quads = { pos: Float32Array.from(skinOf.from.flatMap((i) => at(rest, i))), quads: skinOf.quads };
  while (flat.pos.length < skin.pos.length) flat = subdivided(flat);
  const joint = (name: string): P3 => skeleton.restOf(name).toArray();
  const [neck, waist] = [joint("neck01"), joint("spine04")];
  const arms = ["L", "R"].map((side) => [joint(`upperarm01.${side}`), joint(`lowerarm01.${side}`)]);
  const keep = (i: number): number => {
    const p = at(flat.pos, i);
    const throat = Math.hypot(p[0] / 1.1, (p[1] - neck[1]) * 0.9, p[2] - neck[2] - 0.035 * size) - 0.098 * size;
    const hem = p[1] - waist[1] + (0.045 + (p[2] > waist[2] ? 0.05 * Math.exp(-((p[0] / 0.09) ** 2)) : 0)) * size;
    const holes = arms.map(([a, b]) => {
      const way = unit(minus(b, a));
      const d = minus(p, plus(a, way, 0.03 * size));
      const along = dot(d, way);
      return Math.max(Math.hypot(length(d), Math.max(0, along)) - 0.098 * size, -along - 0.02 * size);
    });
    const chin = neck[1] + (p[2] > neck[2] + 0.05 * size ? -0.02 : 0.03) * size - p[1];
    return Math.min(throat, hem, ...holes, chin, 0.26 * size - Math.abs(p[0]));
  };
  // metal doesn't show every hollow
  const pos = skin.pos.slice();
  relax(pos, neighbours(pos.length / 3, flat.quads), 60);
  const shell = cutOut({ ...skin, pos }, keep);
  const plate = plated(shell, 0.006, 0.0215 * size);
  const lifted = { ...shell, pos: shell.pos.map((v, i) => v + shell.nor[i] * 0.0205 * size) };
  const body = inRoom(room(merged([skin, ...worn]), 0.012, 0.01));
  const place = (name: string): P3 => skeleton.place(name).toArray();
  const hip = place("spine05");
  const hull = hullOf([worn[1], lifted], hip, (p) => p[1] < place("spine04")[1]);
  const straps: Surface[] = [];
  for (const rim of rims(lifted)) {
    const middle = rim.reduce<P3>((sum, p) => plus(sum, p, 1 / rim.length), [0, 0, 0]);
    const around = rim.reduce((sum, p, i) => sum + length(minus(p, rim[(i + 1) % rim.length])), 0);
    const side = ["L", "R"].find((s) => length(minus(place(`upperarm01.${s}`), middle)) < 0.09 * size);
    const wide = (side ? 0.031 : 0.042) * size;
    const count = Math.round(around / wide);
    for (let i = 0; i < count; i++) {
      const p = rim[Math.floor((i / count) * rim.length)];
      if (side) {
        const way = unit(minus(place(`lowerarm01.${side}`), place(`upperarm01.${side}`)));
        // none under the arm
        if (unit(minus(p, middle))[1] < -0.15) continue;
        straps.push(hung(body, p, way, { long: 0.12 * size, wide: wide * 0.94, thick: 0.005 * size, gap: 0.006 }));
      } else if (middle[1] < place("spine03")[1]) {
        // over the folds of the skirt
        const angle = (Math.atan2(p[0] - hip[0], p[2] - hip[2]) * 180) / Math.PI;
        const line = Array.from({ length: 14 }, (_, k) =>
          hull.down(angle, p[1], (k / 13) * 0.2 * size, k ? 0.004 : -0.004),
        );
        straps.push(
          strap(
            line,
            line.map((q) => unit([q[0] - hip[0], 0.1, q[2] - hip[2]])),
            wide * 0.94,
            0.005 * size,
          ),
        );
      }
    }
  }
  const belt = ring(lifted, plus(place("spine03"), [0, 1, 0], -0.02 * size), [0, 1, 0], 0.3 * size);
  straps.push(strap(belt.line, belt.out, 0.034 * size, 0.006 * size, true));
  return [plate, packed(piping(lifted)), merged(straps)];
}
