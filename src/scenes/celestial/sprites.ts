/*
 * Paints round dots of light with a radial gradient on a small canvas and hands them out as
 * textures. Each of the two is made on first request and then kept in a module variable, so later
 * callers share it.
 */
import { CanvasTexture, SRGBColorSpace, type Texture } from "three";

type Stop = [at: number, red: number, green: number, blue: number, alpha: number];

const STAR: Stop[] = [
  [0, 255, 253, 245, 1],
  [0.16, 255, 242, 206, 0.96],
  [0.42, 255, 206, 124, 0.42],
  [1, 255, 180, 80, 0],
];
const GLOW: Stop[] = [
  [0, 255, 250, 232, 1],
  [0.1, 255, 238, 190, 0.9],
  [0.32, 255, 208, 128, 0.38],
  [0.66, 255, 180, 88, 0.09],
  [1, 255, 160, 70, 0],
];

let star: Texture | undefined;
let glow: Texture | undefined;

/** Both are drawn once and serve every layer of the page. */
export const starSprite = (): Texture => (star ??= softDot(64, STAR));
export const glowSprite = (): Texture => (glow ??= softDot(128, GLOW));

function softDot(size: number, stops: Stop[]): Texture {
  const canvas = document.createElement("canvas");
  canvas.width = canvas.height = size;
  const pen = canvas.getContext("2d")!;
  const half = size / 2;
  const light = pen.createRadialGradient(half, half, 0, half, half, half);
  // The first number is the place along the radius, the other four form the colour: the second
  // stop of `STAR` becomes `rgba(255,242,206,0.96)` at 0.16.
  for (const [at, ...colour] of stops) light.addColorStop(at, `rgba(${colour.join(",")})`);
  pen.fillStyle = light;
  // The corners lie beyond the radius and take the last stop, whose alpha of 0 leaves no square
  // edge.
  pen.fillRect(0, 0, size, size);
  const texture = new CanvasTexture(canvas);
  texture.colorSpace = SRGBColorSpace;
  return texture;
}
