/** The doors in front of sections. Their models are an ornament: a door opens with or without one. */
import { find } from "../elements.ts";
import { createTextElement, revealElement } from "../page.ts";
import { sections } from "../redraw.ts";
import type { Door } from "./door.ts";

interface Doorway {
  door: Door;
  portal: HTMLElement;
  /** what the door opens */
  content: HTMLElement;
  /** what is read first behind it; its fold stands open */
  first: HTMLElement;
}

/** Each door of this page once, with what stands behind it. */
function doorways(): Doorway[] {
  const known = new Set<Door>();
  return sections.flatMap(({ id, door }) => {
    if (!door || known.has(door)) return [];
    known.add(door);
    const portal = find(door.id);
    const content = find(door.room ?? id);
    return portal && content ? [{ door, portal, content, first: find(id) ?? content }] : [];
  });
}

/** Brings what a door opens right behind it, wherever the page's markup has it. */
export function placeBehindDoors(): void {
  for (const { door, portal, content } of doorways()) {
    if (!door.placed && portal.nextElementSibling !== content) portal.after(content);
  }
}

export function bindDoors(): void {
  for (const { door, portal, content, first } of doorways()) {
    portal.querySelector(".practice-portal-enter")?.addEventListener("click", () => {
      portal.dataset.entered = "true";
      portal.hidden = true;
      content.hidden = false;
      if (door.announces) dispatchEvent(new CustomEvent(door.announces));
      revealElement(first);
    });
    if (!door.once) content.prepend(returnButton(portal, content));
  }
}

function returnButton(portal: HTMLElement, content: HTMLElement): HTMLButtonElement {
  const button = createTextElement("button", "text-button practice-collapse-button", "收起并返回入口");
  button.type = "button";
  button.addEventListener("click", () => {
    content.hidden = true;
    portal.hidden = false;
    portal.dataset.entered = "false";
    revealElement(portal);
  });
  return button;
}
