/** A photo becomes pixels in the page's own canvas. It is neither sent nor kept anywhere. */
import { PALM_STATUS } from "../../../../content/palm/status.ts";
import type { Pixels } from "../../../core/palm/pixels.ts";

const LARGEST_BYTES = 15 * 1024 * 1024;

/** Refuses with a sentence for people, also a photo in a format that this browser can't read. */
export async function openPhoto(file: File): Promise<ImageBitmap> {
  if (!file.type.startsWith("image/")) throw new Error(PALM_STATUS.refused);
  if (file.size > LARGEST_BYTES) throw new Error(PALM_STATUS.tooLarge);
  try {
    return await createImageBitmap(file);
  } catch {
    throw new Error(PALM_STATUS.refused);
  }
}

/** Draws the whole photo into the middle of the canvas, and releases it. */
export function drawPhoto(photo: ImageBitmap, canvas: HTMLCanvasElement): Pixels {
  const context = canvas.getContext("2d", { willReadFrequently: true })!;
  const scale = Math.min(canvas.width / photo.width, canvas.height / photo.height);
  const [width, height] = [photo.width * scale, photo.height * scale];
  context.fillStyle = "#090909";
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(photo, (canvas.width - width) / 2, (canvas.height - height) / 2, width, height);
  photo.close();
  return context.getImageData(0, 0, canvas.width, canvas.height);
}
