import { find } from "../elements.ts";

// filled by panels' own issue: until then only the switch itself
export function showPanel(panelId: string): void {
  const target = find(panelId === "cyclePanel" ? "guidancePanel" : panelId);
  if (!target?.classList.contains("category-panel")) return;
  for (const panel of document.querySelectorAll<HTMLElement>(".category-panel")) {
    panel.hidden = panel !== target;
    panel.classList.toggle("is-active", panel === target);
  }
}
