/*
 * Writes one sephirah's details into the treeFocus elements, then marks the matching hotspot as
 * chosen. The texts come from the item itself, except the role sentence, which is looked up by
 * role. No state is kept here: the choice lives in the hotspots' class and aria-pressed, so the
 * buttons must be in the page before the call if one is to be marked.
 */
import type { SephirahResonance } from "../../../contract/tree.ts";
import { pad2 } from "../../../ui/parts.ts";
import { byId, setText } from "../frame/elements.ts";

const ROLE_TEXTS: Readonly<Record<SephirahResonance["role"], string>> = {
  strong: "这是本命盘中的优势源质，可作为稳定发挥的能量入口。",
  weak: "这是当前相对薄弱的源质，适合用规律、温和的练习逐步补足。",
  balanced: "这个源质处于中段平衡，可在需要时有意识地调用和维持。",
};

/** Tells of one sephirah beside the figure and marks its number there. */
export function showSephirahFocus(item: SephirahResonance): void {
  setText("treeFocusIndex", `SEPHIRAH ${pad2(item.number)}`);
  setText("treeFocusSymbol", item.symbol);
  setText("treeFocusName", `${item.name} · ${item.chinese}`);
  setText("treeFocusHebrew", item.hebrew);
  setText("treeFocusScore", `${item.percent}%`);
  setText("treeFocusRole", ROLE_TEXTS[item.role]);
  setText("treeFocusSphere", item.sphere);
  setText("treeFocusDivine", `${item.divineName} · ${item.divineHebrew}`);
  setText("treeFocusArchangel", item.archangel);
  setText("treeFocusBasis", `计算依据：${item.basis}`);
  setText("treeFocusIntention", `意图：${item.intention}`);
  setText("treeFocusMeditation", `冥想：${item.meditation}`);
  // The pass goes over the whole set, not just the new choice, so the earlier button loses its
  // mark in the same loop.
  for (const hotspot of byId("sephirothHotspots").querySelectorAll<HTMLElement>("[data-sephirah-id]")) {
    const chosen = hotspot.dataset.sephirahId === item.id;
    hotspot.classList.toggle("is-active", chosen);
    hotspot.setAttribute("aria-pressed", String(chosen));
  }
}
