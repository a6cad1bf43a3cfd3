/** Gold dust over the map, and now and then a meteor. It says nothing and takes no pointer. */

import { clamp } from "../../../core/clamp.ts";
import { between } from "../../../platform/chance.ts";
import { drift, type Grain, grainPicture } from "../../../ui/grains.ts";

/**
 * Position and speed are in the layer's own pixels, speed per step; life counts the steps left.
 */
interface Meteor {
  x: number;
  y: number;
  vx: number;
  vy: number;
  life: number;
}

const METEOR_LIFE = 46;
/**
 * Caps the canvas resolution: on a screen of ratio 3, a layer of 680 × 340 gets 1190 × 595 pixels.
 */
const MOST_PIXELS = 1.75;
/** How far beyond the map a grain turns back. */
const MARGIN = 8;

export class MapDust {
  readonly #canvas: HTMLCanvasElement;
  readonly #context: CanvasRenderingContext2D | null;
  readonly #sprite = grainPicture();
  #width = 0;
  #height = 0;
  #grains: Grain[] = [];
  #meteor: Meteor | null = null;

  constructor(canvas: HTMLCanvasElement) {
    this.#canvas = canvas;
    this.#context = canvas.getContext("2d");
  }

  /** Scatters the grains anew where the layer's size has changed. */
  resize(width: number, height: number): void {
    // A layer without a size yet is treated as 680 × 340.
    const [w, h] = width && height ? [width, height] : [680, 340];
    // This is called before each still picture, so changes under two pixels must not scatter the
    // dust again.
    if (Math.abs(w - this.#width) < 2 && Math.abs(h - this.#height) < 2) return;
    [this.#width, this.#height] = [w, h];
    const ratio = Math.min(devicePixelRatio || 1, MOST_PIXELS);
    this.#canvas.width = Math.round(w * ratio);
    this.#canvas.height = Math.round(h * ratio);
    // Setting a canvas's width or height resets its transform, so the scale has to be set after
    // both.
    this.#context?.setTransform(ratio, 0, 0, ratio, 0, 0);
    // One grain for 12,000 square pixels, within limits: 1200 × 600 gives 60, while 680 × 340
    // would give 19 and is raised to 26.
    const count = clamp(Math.round((w * h) / 12_000), 26, 84);
    this.#grains = Array.from({ length: count }, () => ({
      x: between(0, w),
      y: between(0, h),
      radius: between(0.5, 1.85),
      opacity: between(0.18, 0.73),
      twinkle: between(0, 2 * Math.PI),
      twinkleStep: between(0.006, 0.024),
      vx: between(-0.025, 0.025),
      vy: between(-0.12, -0.03),
      depth: between(0.35, 2.05),
    }));
    this.#meteor = null;
  }

  /**
   * Moves everything by one frame without painting; the loop calls draw less often than this.
   */
  step(): void {
    const [w, h] = [this.#width, this.#height];
    for (const grain of this.#grains) drift(grain, w, h, MARGIN);
    // With none in flight, a meteor comes about once in 286 steps, roughly five seconds at 60
    // frames a second.
    if (!this.#meteor && Math.random() < 0.0035) {
      const [x, y] = [between(0.15, 0.95) * w, between(0, 0.4) * h];
      this.#meteor = { x, y, vx: between(5, 9), vy: between(1.6, 3.4), life: METEOR_LIFE };
    }
    if (!this.#meteor) return;
    this.#meteor.x += this.#meteor.vx;
    this.#meteor.y += this.#meteor.vy;
    this.#meteor.life -= 1;
    if (!this.#meteor.life) this.#meteor = null;
  }

  draw(parallaxX = 0, parallaxY = 0): void {
    const context = this.#context;
    if (!context) return;
    context.clearRect(0, 0, this.#width, this.#height);
    for (const { x, y, radius, opacity, twinkle, depth } of this.#grains) {
      // The sine is brought into 0 to 1, so a grain twinkles between dark and its own opacity.
      context.globalAlpha = opacity * (0.5 + 0.5 * Math.sin(twinkle));
      const size = radius * 9;
      // Deeper grains shift further: at full lean a depth of 2 moves a grain 24 pixels sideways, a
      // depth of 0.5 only 6.
      const [cx, cy] = [x + parallaxX * 12 * depth, y + parallaxY * 9 * depth];
      context.drawImage(this.#sprite, cx - size / 2, cy - size / 2, size, size);
    }
    // Otherwise the meteor would be drawn with the last grain's opacity.
    context.globalAlpha = 1;
    if (this.#meteor) drawMeteor(context, this.#meteor);
  }
}

function drawMeteor(context: CanvasRenderingContext2D, { x, y, vx, vy, life }: Meteor): void {
  // The tail ends where the meteor was 12 steps ago: with a speed of 6 and 2, that is 72 pixels
  // left and 24 up.
  const [tailX, tailY] = [x - 12 * vx, y - 12 * vy];
  const light = context.createLinearGradient(x, y, tailX, tailY);
  light.addColorStop(0, `rgba(255,246,220,${(life / METEOR_LIFE).toFixed(2)})`);
  light.addColorStop(1, "rgba(227,197,131,0)");
  context.strokeStyle = light;
  context.lineWidth = 1.4;
  context.beginPath();
  context.moveTo(x, y);
  context.lineTo(tailX, tailY);
  context.stroke();
}
