import { html, type Markup } from "../../../../ui/html.ts";

/** What stands before a section until somebody enters: a stage for a model, a heading and a button. */
export interface Door {
  id: string;
  /** Latin capitals above the title */
  label: string;
  title: string;
  note: string;
  enter: string;
  /** Several sections behind one door stand in an element of their own; this is its id. */
  room?: string;
  /** The section's own markup places the door and what it opens. */
  placed?: true;
  /** It is opened once and leads nowhere before its section has something to show. */
  once?: true;
  /** sent on the window when somebody has entered */
  announces?: string;
}

export function doorMarkup({ id, label, title, note, enter, once }: Door): Markup {
  const button = `enter${id[0]!.toUpperCase()}${id.slice(1)}`;
  return html`<section class="practice-portal" id="${id}"${once && html` hidden`}>
<div class="practice-portal-stage" id="${id}Stage"><p class="practice-portal-loading" role="status"></p></div>
<div class="practice-portal-copy"><p class="caps">${label}</p><h3 class="section-title">${title}</h3><p>${note}</p>
<button class="btn btn--gold practice-portal-enter" id="${button}" type="button">${enter}</button></div>
</section>`;
}
