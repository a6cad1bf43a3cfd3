import type { Measures } from "./measures.ts";
import { glowSprite } from "./sprites.ts";
import { either, lights } from "./stars.ts";

const GRAINS = 110;

/** Dust in the candlelight, which rises through the whole view and begins again below. */
export function risingDust({ halfW, halfH, zDepth, unit }: Measures) {
  const ceiling = 1.15 * halfH;
  const positions = new Float32Array(GRAINS * 3);
  const speeds = new Float32Array(GRAINS);
  for (let i = 0; i < GRAINS; i++) {
    positions.set([either() * 1.08 * halfW, either() * ceiling, -zDepth * (0.15 + Math.random() * 1.15)], i * 3);
    speeds[i] = unit * (0.012 + Math.random() * 0.03);
  }
  const points = lights(positions, glowSprite(), { size: 0.016 * unit, color: 0xffe4b0, opacity: 0.5 });
  points.frustumCulled = false; // its bounds are those of the first frame
  return {
    points,
    rise(dt: number) {
      for (let i = 0; i < GRAINS; i++) {
        const height = positions[i * 3 + 1]! + speeds[i]! * dt;
        positions[i * 3 + 1] = height > ceiling ? -ceiling : height;
      }
      points.geometry.attributes.position!.needsUpdate = true;
    },
  };
}
