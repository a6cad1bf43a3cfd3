/*
 * Scatters three layers of coloured points at random and returns them by name. `starFields` fills
 * one position array and one colour array per layer, three floats to a star, and `lights` turns
 * such arrays into a `Points` object. The dot texture is shared, while geometry and material are
 * new for each layer.
 */
import {
  AdditiveBlending,
  BufferAttribute,
  BufferGeometry,
  Color,
  Points,
  PointsMaterial,
  type PointsMaterialParameters,
  type Texture,
} from "three";
import type { Measures } from "./measures.ts";
import { starSprite } from "./sprites.ts";

/** Points of light that add to what lies behind them. */
export function lights(
  positions: Float32Array,
  sprite: Texture,
  look: PointsMaterialParameters,
  colours?: Float32Array,
): Points<BufferGeometry, PointsMaterial> {
  const geometry = new BufferGeometry().setAttribute("position", new BufferAttribute(positions, 3));
  // `vertexColors` below follows the same condition, so the material reads this attribute only
  // where it exists.
  if (colours) geometry.setAttribute("color", new BufferAttribute(colours, 3));
  const material = new PointsMaterial({
    map: sprite,
    vertexColors: Boolean(colours),
    transparent: true,
    blending: AdditiveBlending,
    depthWrite: false,
    toneMapped: false, // film tones would turn these golds grey
    ...look,
  });
  return new Points(geometry, material);
}

const FIELDS = [
  { stars: 320, size: 0.018, colour: 0xc9d2ff, spread: 2.4, opacity: 0.7 },
  { stars: 190, size: 0.033, colour: 0xffe0a8, spread: 1.8, opacity: 0.85 },
  { stars: 74, size: 0.06, colour: 0xfff2cc, spread: 1.1, opacity: 0.95 },
];

/** The far, the middle and the near sky. */
export function starFields({ halfW, halfH, zDepth, unit }: Measures) {
  // The names are bound by position, so they depend on the order of `FIELDS`.
  const [far, mid, near] = FIELDS.map(({ stars, size, colour, spread, opacity }) => {
    const positions = new Float32Array(stars * 3);
    const colours = new Float32Array(stars * 3);
    const tone = new Color(colour);
    for (let i = 0; i < stars; i++) {
      const x = either() * 0.98 * halfW;
      const y = either() * 0.94 * halfH;
      // Depth starts at `-zDepth` and only goes back: with `halfH` 2 and spread 2.4 a star lies up
      // to 4.8 behind it.
      positions.set([x, y, -zDepth - Math.random() * spread * halfH], i * 3);
      // Scales all three channels by one factor, so stars differ in strength but keep their hue.
      const brightness = 0.4 + Math.random() * 0.6;
      colours.set([tone.r * brightness, tone.g * brightness, tone.b * brightness], i * 3);
    }
    return lights(positions, starSprite(), { size: size * unit, opacity }, colours);
  });
  return { far: far!, mid: mid!, near: near! };
}

/** from −1 to 1 */
export const either = () => Math.random() * 2 - 1;
