type Rgb = readonly [red: number, green: number, blue: number];

export const clamp = (value: number): number => Math.min(1, Math.max(0, value));
export const easeOut = (x: number): number => 1 - (1 - x) ** 3;
export const easeInOut = (x: number): number => (x < 0.5 ? 4 * x ** 3 : 1 - (2 - 2 * x) ** 3 / 2);

/** Phones get fewer lights and coarser pixels. */
export const isNarrow = (): boolean => innerWidth < 640;

const LAST_SECOND = 6.4;

/** A canvas sized once for its place on the screen, to be drawn on in display units. */
export function sizedContext(canvas: HTMLCanvasElement | null) {
  const pen = canvas?.getContext("2d");
  if (!canvas || !pen) return undefined;
  const ratio = Math.min(devicePixelRatio || 1, isNarrow() ? 1.5 : 2);
  const width = canvas.clientWidth || innerWidth;
  const height = canvas.clientHeight || innerHeight;
  canvas.width = Math.max(1, Math.round(width * ratio));
  canvas.height = Math.max(1, Math.round(height * ratio));
  pen.setTransform(canvas.width / width, 0, 0, canvas.height / height, 0, 0);
  return { pen, width, height };
}

/** One soft dot of light, drawn once and copied for every point. */
export function glowSprite(heart: Rgb, glow: Rgb, glowAlpha: number, glowAt: number, rim: Rgb): HTMLCanvasElement {
  const sprite = document.createElement("canvas");
  sprite.width = 32;
  sprite.height = 32;
  const pen = sprite.getContext("2d");
  if (!pen) return sprite;
  const light = pen.createRadialGradient(16, 16, 0, 16, 16, 16);
  light.addColorStop(0, `rgb(${heart.join(" ")})`);
  light.addColorStop(glowAt, `rgb(${glow.join(" ")} / ${glowAlpha})`);
  light.addColorStop(1, `rgb(${rim.join(" ")} / 0)`);
  pen.fillStyle = light;
  pen.fillRect(0, 0, 32, 32);
  return sprite;
}

/** Draws frame by frame, with the seconds since now, until the overlay has gone or the intro is over. */
export function animate(overlay: HTMLElement, draw: (seconds: number) => void, keep: (frame: number) => void): void {
  const start = performance.now();
  const step = (now: number) => {
    if (!overlay.isConnected) return;
    const seconds = Math.max(0, now - start) / 1000;
    draw(seconds);
    if (seconds < LAST_SECOND) keep(requestAnimationFrame(step));
  };
  keep(requestAnimationFrame(step));
}
