// An embroidered band that falls from the girdle over the lap of somebody who sits.
import { CatmullRomCurve3, Vector3 } from "three";
import { between, cross, dot, minus, type P3, plus, unit } from "../figures/field.ts";
import type { Surface } from "../figures/figure.ts";
import { meshNormals } from "../figures/nets.ts";
import type { Player } from "./cast.ts";

const [STEPS, ACROSS, HALF] = [40, 6, 0.075];

export function stole({ joints, cloth }: Player): Surface {
  const [hip, neck] = [joints.spine05, joints.neck01];
  const up = unit(minus(neck, hip));
  const across = minus(joints["upperleg01.L"], joints["upperleg01.R"]);
  const left = unit(plus(across, up, -dot(across, up)));
  const ahead = cross(left, up);
  const knee = between(joints["lowerleg01.L"], joints["lowerleg01.R"], 0.5);
  // it lies on whatever the gown does below it
  const over = (p: P3): P3 => {
    let high = p[1];
    for (const { pos } of cloth.slice(0, 2))
      for (let i = 0; i < pos.length; i += 3)
        if (Math.abs(pos[i] - p[0]) < HALF && Math.abs(pos[i + 2] - p[2]) < 0.025 && pos[i + 1] < p[1] + 0.12)
          high = Math.max(high, pos[i + 1] + 0.012);
    return [p[0], high, p[2]];
  };
  const girdle = plus(plus(hip, up, 0.11), ahead, 0.17);
  const line = [
    girdle,
    ...[0.35, 0.65, 0.95].map((t) => over(plus(between(girdle, knee, t), [0, 1, 0], 0.03))),
    plus(plus(knee, ahead, 0.115), [0, -0.06, 0]),
    plus(plus(knee, ahead, 0.12), [0, -0.3, 0]),
  ];
  const path = new CatmullRomCurve3(line.map((p) => new Vector3(...p)));
  const pos = new Float32Array((STEPS + 1) * (ACROSS + 1) * 3);
  const idx: number[] = [];
  for (let j = 0; j <= STEPS; j++)
    for (let i = 0; i <= ACROSS; i++) {
      const o = j * (ACROSS + 1) + i;
      pos.set(plus(path.getPointAt(j / STEPS).toArray(), left, ((2 * i) / ACROSS - 1) * HALF), 3 * o);
      if (i && j) idx.push(o - ACROSS - 2, o - 1, o, o - ACROSS - 2, o, o - ACROSS - 1);
    }
  return { pos, nor: meshNormals(pos, idx), idx: new Uint32Array(idx) };
}
