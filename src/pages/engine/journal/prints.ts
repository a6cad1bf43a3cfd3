/** The photographs chosen for the entry that is being written, as they will be kept. */
import { MAX_PHOTOS } from "../../../core/journal/entry.ts";
import { wish } from "../../../ui/arrive.ts";
import { html } from "../../../ui/html.ts";
import { byId, on } from "../frame/elements.ts";
import { photoOf } from "./photos.ts";

/** A picture that this browser can't show. */
const UNSEEN = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 48" fill="none" stroke="#c8ab62" stroke-width=".6"><path d="M20 14H44V34H20ZM20 31L28 23L34 29L38 26L44 31"/><circle cx="38" cy="19" r="2"/></svg>',
)}`;

const input = () => byId<HTMLInputElement>("journalPhotos");
const prints = () => byId("journalPrints");

let addresses: string[] = [];
/** what was chosen before the latest choice */
let earlier: File[] = [];
const refused = new WeakSet<File>();

export function chosenPhotos(): File[] {
  return [...(input().files ?? [])].slice(0, MAX_PHOTOS);
}

/** A new choice joins the earlier ones: a phone's camera hands over one picture at a time, and may keep none itself. */
export function bindPrints(): void {
  on(input(), "change", () => {
    const chosen = chosenPhotos();
    const isAgain = (file: File) => chosen.some(({ name, size }) => name === file.name && size === file.size);
    choose([...earlier.filter((file) => !refused.has(file) && !isAgain(file)), ...chosen]);
  });
  on(prints(), "click", ({ target }) => {
    const place = [...prints().children].findIndex((print) => print.contains(target as Node));
    if (place < 0) return;
    choose(chosenPhotos().filter((_, other) => other !== place));
    input().focus();
  });
}

function choose(files: readonly File[]): void {
  const list = new DataTransfer();
  for (const file of files.slice(0, MAX_PHOTOS)) list.items.add(file);
  input().files = list.files;
  void showPrints();
}

async function showPrints(): Promise<void> {
  clearPrints();
  const wanted = wish(prints());
  earlier = chosenPhotos();
  for (const file of earlier) {
    const photo = await photoOf(file).catch(() => null);
    if (!photo) refused.add(file); // whoever saves is told
    if (!wanted()) return;
    const address = photo ? URL.createObjectURL(photo.blob) : UNSEEN;
    addresses.push(address);
    const remove = `去掉 ${file.name}`;
    const print = html`<button type="button" title="${remove}" aria-label="${remove}"><img src="${address}" alt=""></button>`;
    prints().insertAdjacentHTML("beforeend", print.text);
  }
}

export function clearPrints(): void {
  wish(prints());
  addresses.forEach(URL.revokeObjectURL);
  addresses = [];
  earlier = [];
  prints().replaceChildren();
}

/** What can't be shown is kept all the same: a drawing stands in for it. */
export function standInForUnseen(place: Element): void {
  const stand = ({ target }: Event) => {
    if (target instanceof HTMLImageElement && target.src !== UNSEEN) target.src = UNSEEN;
  };
  place.addEventListener("error", stand, true); // it doesn't rise from the picture
}
