/** The photographs of an entry. They are made small while the person still writes, so that saving has no wait for them. */
import type { PracticePhoto } from "../../../contract/journal.ts";
import { MAX_PHOTOS, refuse } from "../../../core/journal/entry.ts";
import { fitPhoto } from "../../../platform/photos.ts";
import { fill, html } from "../../../ui/html.ts";
import { byId, on } from "../frame/elements.ts";

const LARGEST_FILE = { bytes: 12 * 1024 * 1024, text: "12MB" };

/** What an entry may carry to another device holds photographs of at most this size. */
const FRAME = { longestSide: 1600, mostBytes: 180_000 };

/** Some systems don't know the kind of picture that a phone takes. */
const UNNAMED_KINDS = /\.(hei[cf]|avif)$/i;

const prepared = new WeakMap<File, Promise<PracticePhoto>>();
let addresses: string[] = [];

export function chosenPhotos(): File[] {
  return [...(byId<HTMLInputElement>("journalPhotos").files ?? [])].slice(0, MAX_PHOTOS);
}

/** One after the other: a phone can't hold several large pictures at once. The first that is refused ends it. */
export async function readPhotos(files: readonly File[]): Promise<PracticePhoto[]> {
  const photos = [];
  for (const file of files) photos.push(await photoOf(file));
  return photos;
}

function photoOf(file: File): Promise<PracticePhoto> {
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

/** Shows what was chosen, as it will be kept. */
export function bindPhotos(): void {
  const place = byId("journalPrints");
  on("journalPhotos", "change", async () => {
    clearPrints();
    const files = chosenPhotos();
    for (const file of files) {
      const photo = await photoOf(file).catch(() => null); // whoever saves is told
      if (files[0] !== chosenPhotos()[0]) return; // others were chosen since
      if (!photo) continue;
      const address = URL.createObjectURL(photo.blob);
      addresses.push(address);
      place.insertAdjacentHTML("beforeend", html`<img src="${address}" alt="${photo.name}">`.text);
    }
  });
}

/** A picture that this browser can't show: it is kept all the same. */
const UNSEEN = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 48" fill="none" stroke="#c8ab62" stroke-width=".6"><path d="M20 14H44V34H20ZM20 31L28 23L34 29L38 26L44 31"/><circle cx="38" cy="19" r="2"/></svg>',
)}`;

export function standInForUnseen(place: Element): void {
  const stand = ({ target }: Event) => {
    if (target instanceof HTMLImageElement && target.src !== UNSEEN) target.src = UNSEEN;
  };
  place.addEventListener("error", stand, true); // it doesn't rise from the picture
}

export function clearPrints(): void {
  addresses.forEach(URL.revokeObjectURL);
  addresses = [];
  fill(byId("journalPrints"), html``);
}
