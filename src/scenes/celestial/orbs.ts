import { AdditiveBlending, Sprite, SpriteMaterial } from "three";
import type { Measures } from "./measures.ts";
import { glowSprite } from "./sprites.ts";

/** Places are parts of half the view and of the base plane's depth, sizes of the ring unit. */
const ORBS = [
  { at: [-0.6, 0.56, -1.75], size: 0.5, colour: 0xffdca0, opacity: 0.68 },
  { at: [0.68, 0.02, -2.3], size: 0.32, colour: 0xffc278, opacity: 0.56 },
  { at: [0.2, -0.62, -2.6], size: 0.56, colour: 0xb9a6ff, opacity: 0.16 },
  { at: [0, 0.08, -3.2], size: 3.2, colour: 0xffcf88, opacity: 0.12 },
] as const;

/** Three soft lights and the haze behind them. */
export function glowOrbs({ halfW, halfH, zDepth, ringUnit }: Measures): Sprite[] {
  return ORBS.map(({ at: [x, y, z], size, colour, opacity }) => {
    const orb = new Sprite(
      new SpriteMaterial({
        map: glowSprite(),
        color: colour,
        opacity,
        transparent: true,
        blending: AdditiveBlending,
        depthWrite: false,
        toneMapped: false, // film tones would turn these golds grey
      }),
    );
    orb.position.set(x * halfW, y * halfH, z * zDepth);
    orb.scale.setScalar(size * ringUnit);
    return orb;
  });
}
