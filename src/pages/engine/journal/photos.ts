/** The photographs of an entry. They are made small while the person still writes, so that saving has no wait for them. */
import type { PracticePhoto } from "../../../contract/journal.ts";
import { refuse } from "../../../core/journal/entry.ts";
import { fitPhoto } from "../../../platform/photos.ts";

const LARGEST_FILE = { bytes: 12 * 1024 * 1024, text: "12MB" };

/** What an entry may carry to another device holds photographs of at most this size. */
const FRAME = { longestSide: 1600, mostBytes: 180_000 };

/** Some systems don't know the kind of picture that a phone takes. */
const UNNAMED_KINDS = /\.(hei[cf]|avif)$/i;

const prepared = new WeakMap<File, Promise<PracticePhoto>>();

/** One after the other: a phone can't hold several large pictures at once. The first that is refused ends it. */
export async function readPhotos(files: readonly File[]): Promise<PracticePhoto[]> {
  const photos = [];
  for (const file of files) photos.push(await photoOf(file));
  return photos;
}

export function photoOf(file: File): Promise<PracticePhoto> {
  const known = prepared.get(file) ?? compressPhoto(file);
  prepared.set(file, known);
  return known;
}

async function compressPhoto(file: File): Promise<PracticePhoto> {
  const { name, size } = file;
  const type = file.type || (UNNAMED_KINDS.exec(name) ? `image/${UNNAMED_KINDS.exec(name)![1]!.toLowerCase()}` : "");
  if (!type.startsWith("image/")) refuse("photos", `${name} 不是图片文件`);
  if (size > LARGEST_FILE.bytes) refuse("photos", `${name} 超过 ${LARGEST_FILE.text}`);
  const jpeg = await fitPhoto(file, FRAME).catch(() => null);
  if (jpeg) return { name: `${name.replace(/\.[^.]*$/, "")}.jpg`, type: jpeg.type, blob: jpeg };
  // The bytes are taken now: a phone may clear away what it lent to the page.
  const bytes = await file.arrayBuffer().catch(() => refuse("photos", `${name} 读不出来，请重新选择`));
  return { name, type, blob: new Blob([bytes], { type }) };
}
