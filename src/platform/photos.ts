/** Photographs made small enough to keep. */

interface Frame {
  /** in pixels; nothing is enlarged */
  longestSide: number;
  mostBytes: number;
}

/** From the wished quality down to the worst that can pass: only pictures full of detail come to it, and those hide it. */
const QUALITIES = [0.82, 0.7, 0.58, 0.46, 0.34, 0.24, 0.16];
const SMALLER = 0.75;

/**
 * The picture as a JPEG that fits: first with less quality, then with fewer pixels. Null where this browser can't read
 * or write it.
 */
export async function fitPhoto(file: Blob, { longestSide, mostBytes }: Frame): Promise<Blob | null> {
  const picture = await decode(file);
  const canvas = document.createElement("canvas");
  const context = canvas.getContext("2d", { alpha: false });
  try {
    if (!picture || !context) return null;
    for (let side = longestSide; ; side *= SMALLER) {
      draw(picture, context, side);
      for (const quality of QUALITIES) {
        const jpeg = await encode(canvas, quality);
        if (!jpeg || jpeg.size <= mostBytes) return jpeg;
      }
    }
  } finally {
    picture?.close();
    canvas.width = 0; // some phones count the memory of canvases that nobody sees any more
  }
}

/** Many browsers can't read what some phones take. */
async function decode(file: Blob): Promise<ImageBitmap | null> {
  try {
    return await createImageBitmap(file);
  } catch {
    return null;
  }
}

/** On white, or ink on a transparent ground would be ink on black. */
function draw(picture: ImageBitmap, context: CanvasRenderingContext2D, longestSide: number): void {
  const scale = Math.min(1, longestSide / Math.max(picture.width, picture.height));
  const [width, height] = [picture.width, picture.height].map((side) => Math.max(1, Math.round(side * scale)));
  Object.assign(context.canvas, { width, height });
  context.fillStyle = "#fff";
  context.fillRect(0, 0, width!, height!);
  context.imageSmoothingQuality = "high";
  context.drawImage(picture, 0, 0, width!, height!);
}

/** Null when nothing came out: a browser may give any other kind of picture, or none. */
function encode(canvas: HTMLCanvasElement, quality: number): Promise<Blob | null> {
  return new Promise((resolve) => {
    canvas.toBlob((blob) => resolve(blob?.type === "image/jpeg" ? blob : null), "image/jpeg", quality);
  });
}
