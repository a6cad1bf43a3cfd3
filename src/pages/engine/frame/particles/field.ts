/** Dust in the candle's light: what both fields of the page have in common. */

export interface Mote {
  x: number;
  y: number;
  radius: number;
  /** Pixels per frame, upward. */
  speed: number;
  alpha: number;
}

interface Field<M extends Mote> {
  canvas: HTMLCanvasElement;
  /** The finest pixel scale that is worth drawing. */
  maxScale: number;
  /** How far beyond the edges a mote still lives, in pixels. */
  margin: number;
  count(width: number, height: number): number;
  mote(x: number, y: number): M;
  draw(context: CanvasRenderingContext2D, mote: M): void;
  drift?(mote: M): void;
}

/** Fits a field to the window, now and after each change of size; returns what draws the next frame. */
export function openField<M extends Mote>(field: Field<M>, still: boolean): (() => void) | null {
  const { canvas, maxScale, margin } = field;
  const context = canvas.getContext("2d");
  if (!context) return null;
  let motes: M[] = [];

  const fit = () => {
    const scale = Math.min(devicePixelRatio || 1, maxScale);
    canvas.width = Math.round(innerWidth * scale);
    canvas.height = Math.round(innerHeight * scale);
    context.setTransform(scale, 0, 0, scale, 0, 0);
    motes = Array.from({ length: field.count(innerWidth, innerHeight) }, () =>
      field.mote(Math.random() * innerWidth, Math.random() * innerHeight),
    );
    // A still field has no next frame that would draw it again.
    if (still) paint();
  };
  const paint = () => {
    context.clearRect(0, 0, innerWidth, innerHeight);
    for (const mote of motes) field.draw(context, mote);
  };
  const rise = (mote: M) => {
    mote.y -= mote.speed;
    field.drift?.(mote);
    if (mote.y >= -margin) return;
    mote.y = innerHeight + margin;
    mote.x = Math.random() * innerWidth;
  };

  fit();
  addEventListener("resize", fit, { passive: true });
  return () => {
    paint();
    if (!still) motes.forEach(rise);
  };
}

export function dot(context: CanvasRenderingContext2D, { x, y, radius }: Mote, color: string): void {
  context.fillStyle = color;
  context.beginPath();
  context.arc(x, y, radius, 0, 2 * Math.PI);
  context.fill();
}
