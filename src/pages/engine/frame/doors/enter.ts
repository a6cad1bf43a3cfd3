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

interface Entered {
  portal: HTMLElement;
  leave: () => void;
}

/** The doors that were entered and can be left again, in that order. */
let entered: Entered[] = [];

const isIn =
  (...panels: string[]) =>
  ({ portal }: Entered) =>
    panels.includes(portal.closest(".category-panel")?.id ?? "");

/** How many of these panels' doors were entered. */
export const enteredDoors = (panels: string[]): number => entered.filter(isIn(...panels)).length;

/** Leaves the door of a panel that was entered last. False where none was. */
export function leaveDoor(panel: string): boolean {
  const last = entered.findLast(isIn(panel));
  last?.leave();
  return Boolean(last);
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

export function bindDoors(onEnter: () => void): void {
  for (const { door, portal, content, first } of doorways()) {
    const leave = () => {
      entered = entered.filter((one) => one.portal !== portal);
      content.hidden = true;
      portal.hidden = false;
      portal.dataset.entered = "false";
      revealElement(portal);
    };
    portal.querySelector(".practice-portal-enter")?.addEventListener("click", () => {
      portal.dataset.entered = "true";
      portal.hidden = true;
      content.hidden = false;
      if (door.announces) dispatchEvent(new CustomEvent(door.announces));
      revealElement(first);
      if (door.once) return;
      entered.push({ portal, leave });
      onEnter();
    });
    if (!door.once) content.prepend(returnButton(leave));
  }
}

function returnButton(leave: () => void): HTMLButtonElement {
  const button = createTextElement("button", "text-button practice-collapse-button", "收起并返回入口");
  button.type = "button";
  button.addEventListener("click", leave);
  return button;
}
