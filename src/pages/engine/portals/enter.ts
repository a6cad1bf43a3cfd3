/** The doors in front of a section. Their models are an ornament: a door opens with or without one. */
import { find } from "../elements.ts";
import { createTextElement, revealElement } from "../page.ts";

interface Door {
  portal: string;
  content: string;
  /** what is read first behind the door; its fold stands open */
  first: string;
  /** the section gets a button that leads back to the door */
  collapsible: boolean;
}

const DOORS: readonly Door[] = [
  { portal: "angelCyclePortal", content: "angelCycleSection", first: "angelCycleSection", collapsible: true },
  { portal: "hourAngelsPortal", content: "hourAngelsSection", first: "hourAngelsSection", collapsible: true },
  { portal: "guardianPortal", content: "guardianPortalContent", first: "guardianSection", collapsible: false },
];

export function bindPortals(): void {
  for (const door of DOORS) {
    const portal = find(door.portal);
    const content = find(door.content);
    if (!portal || !content) continue;
    portal.querySelector(".practice-portal-enter")?.addEventListener("click", () => {
      portal.dataset.entered = "true";
      portal.hidden = true;
      content.hidden = false;
      if (door.portal === "guardianPortal") dispatchEvent(new CustomEvent("guardian-portal-entered"));
      revealElement(find(door.first) ?? content);
    });
    if (door.collapsible) content.prepend(returnButton(portal, content));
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
