import { html, type Markup } from "./html.ts";

interface CardPicture {
  name: string;
  /** missing while the picture is not wanted yet */
  image?: string;
  alt: string;
}

/** A card face up. Its name lies beneath the picture: it is read while the picture is on its way, or never comes. */
export function cardPicture({ name, image, alt }: CardPicture): Markup {
  const source = image && html` src="${image}"`;
  return html`<picture class="card" data-name="${name}"><img${source} alt="${alt}" loading="lazy" decoding="async"></picture>`;
}

/** A card face down; decoration, named by what holds it. */
export const cardBack = (label = ""): Markup =>
  html`<span class="card-back" aria-hidden="true">${label && html`<small>${label}</small>`}</span>`;

/** Takes away the torn picture of a card whose file is not there. Neither event bubbles. */
export function watchCardPictures(root: Document | HTMLElement): void {
  const tell = ({ type, target }: Event) => {
    if (target instanceof HTMLImageElement) target.closest(".card")?.classList.toggle("is-bare", type === "error");
  };
  for (const type of ["error", "load"]) root.addEventListener(type, tell, true);
}
