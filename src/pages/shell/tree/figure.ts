import type { SephirahResonance } from "../../../contract/tree.ts";
import { holdFocus } from "../../../ui/focus.ts";
import { fill, html } from "../../../ui/html.ts";
import { sephirahRow } from "../../../ui/tree/row.ts";
import { $, $$, nearest } from "../frame/dom.ts";
import { motionAllowed } from "../frame/state.ts";
import { focusHTML, nodeHTML, summaryHTML } from "./view.ts";

const HOVER_MS = 90;

export interface TreeFigure {
  /** Shows ten new values; the strongest sephirah is told of first. */
  paint(values: readonly SephirahResonance[], note: string): void;
  release(): void;
}

/** The figure with its badges, the sephirah that is told of beside it, and the list of all ten. */
export function bindFigure(host: HTMLElement): TreeFigure {
  const nodes = $("#treeNodes", host)!;
  const list = $("#treeList", host)!;
  const focus = $("#treeFocus", host)!;
  let shown: readonly SephirahResonance[] = [];
  let activeId = "";
  let hover: ReturnType<typeof setTimeout> | undefined;

  function showFocus(id = "") {
    clearTimeout(hover);
    const entry = shown.find((one) => one.id === id);
    if (!entry || id === activeId) return;
    activeId = id;
    fill(focus, focusHTML(entry));
    if (motionAllowed()) {
      focus.classList.remove("is-entering");
      void focus.offsetWidth; // the animation begins anew from here
      focus.classList.add("is-entering");
    }
    for (const node of $$("[data-sephirah]", nodes)) {
      const isActive = node.dataset.sephirah === id;
      node.classList.toggle("is-active", isActive);
      node.setAttribute("aria-pressed", String(isActive));
    }
  }

  const badge = ({ target }: Event) => nearest(target, "[data-sephirah]")?.dataset.sephirah;
  nodes.addEventListener("focusin", (event) => showFocus(badge(event)));
  nodes.addEventListener("click", (event) => showFocus(badge(event)));
  nodes.addEventListener("pointerout", () => clearTimeout(hover));
  nodes.addEventListener("pointerover", (event) => {
    // A finger that only scrolls the page touches badges, too.
    if (event.pointerType !== "touch" && motionAllowed()) hover = setTimeout(() => showFocus(badge(event)), HOVER_MS);
  });
  list.addEventListener("click", ({ target }) => {
    const row = nearest(target, "[data-sephirah-row]");
    if (!row || String(getSelection())) return; // somebody marks words to copy them
    showFocus(row.dataset.sephirahRow);
    // The list lies below: what is told begins at its first line, also where it is longer than the window.
    focus.firstElementChild!.scrollIntoView({ block: "nearest", behavior: motionAllowed() ? "smooth" : "instant" });
  });

  return {
    paint(values, note) {
      shown = values;
      activeId = "";
      const strong = values.filter(({ role }) => role === "strong").sort((a, b) => b.percent - a.percent);
      const weak = values.filter(({ role }) => role === "weak").sort((a, b) => a.percent - b.percent);
      fill($("#treeSummary", host)!, summaryHTML(strong, weak, note));
      fill(list, html`${values.map(sephirahRow)}`);
      const giveBack = nodes.contains(document.activeElement) ? holdFocus() : undefined;
      fill(nodes, html`${values.map(nodeHTML)}`);
      showFocus(strong[0]?.id);
      giveBack?.();
    },
    release: () => clearTimeout(hover),
  };
}
