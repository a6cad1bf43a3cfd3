// Clouds and leaves swell: a round form whose skin heaps itself up in lobes over lobes.
import type { P3 } from "../../figures/field.ts";
import type { Surface } from "../../figures/figure.ts";
import { meshNormals } from "../../figures/nets.ts";
import { waver } from "../burin.ts";

/** Slow noise in space. */
function drift(x: number, y: number, z: number): number {
  const k = Math.floor(z);
  const t = (z - k) ** 2 * (3 - 2 * (z - k));
  return waver(x + 57 * k, y + 113 * k) * (1 - t) + waver(x + 57 * k + 57, y + 113 * k + 113) * t;
}

export interface Billow {
  /** lobes across the form, and how far they stand out, as a share of its size */
  lobes: number;
  deep: number;
  seed?: number;
  /** how much of its lower half is left: clouds lie flat on the air */
  foot?: number;
  fine?: number;
}

export function billow([x, y, z]: P3, [a, b, c]: P3, { lobes, deep, seed = 1, foot = 1, fine = 90 }: Billow): Surface {
  const [rows, round] = [fine, Math.round(fine * 1.6)];
  const pos = new Float32Array((rows + 1) * (round + 1) * 3);
  const idx: number[] = [];
  for (let j = 0; j <= rows; j++)
    for (let i = 0; i <= round; i++) {
      const [up, way] = [(Math.PI * j) / rows, (2 * Math.PI * (i % round)) / round];
      const [u, v, w] = [-Math.sin(up) * Math.sin(way), Math.cos(up), -Math.sin(up) * Math.cos(way)];
      let r = 1;
      for (const k of [1, 2, 4]) {
        const f = (lobes * k) / 2;
        // round outside, sharp where two lobes meet
        const lobe = Math.abs(2 * drift(u * f + seed * 7, v * f + seed * 3, w * f + 40 * k) - 1);
        r += (deep * (Math.min(1, lobe * 1.8) ** 0.6 - 0.5)) / k ** 0.8;
      }
      const o = j * (round + 1) + i;
      pos.set([x + a * u * r, y + b * v * r * (v < 0 ? foot : 1), z + c * w * r], 3 * o);
      if (i && j) idx.push(o - round - 2, o - 1, o, o - round - 2, o, o - round - 1);
    }
  return { pos, nor: meshNormals(pos, idx), idx: new Uint32Array(idx) };
}
