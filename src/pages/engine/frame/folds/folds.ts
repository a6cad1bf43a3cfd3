/** Folds around the panels' sections. Nothing is copied: each section stays the one of its id. */
import { createTextElement } from "../page.ts";

/** Sections with a 3D stage of their own are always open. */
const STAGES = [
  ".practice-portal-stage",
  ".instrument-stage",
  ".angel-kingdom-stage",
  ".gateways-lion-stage",
  ".demon-archive-stage",
  ".reference-model-stage",
  "canvas[data-scene-ready]",
].join(",");

export function initializeFeatureFolds(): void {
  const sections = ".category-panel section.panel, .category-panel form.panel";
  for (const section of document.querySelectorAll<HTMLElement>(sections)) {
    const title = section.querySelector("h2, h3")?.textContent?.trim();
    if (!title || section.closest(".feature-fold") || section.querySelector(STAGES)) continue;
    const fold = createFold(title);
    fold.hidden = section.hidden;
    fold.open = section.hasAttribute("data-fold-open");
    section.replaceWith(fold);
    fold.append(section);
    followSection(fold, section);
  }
}

export function createFold(title: string): HTMLDetailsElement {
  const fold = document.createElement("details");
  fold.className = "feature-fold";
  const summary = document.createElement("summary");
  summary.append(
    createTextElement("span", "feature-fold-title", title),
    createTextElement("small", "feature-fold-hint", "展开 / 收起"),
  );
  fold.append(summary);
  return fold;
}

/** The fold comes and goes with its section, and starts anew each time the section is shown. */
function followSection(fold: HTMLDetailsElement, section: HTMLElement): void {
  const watcher = new MutationObserver(() => {
    const appeared = fold.hidden && !section.hidden;
    fold.hidden = section.hidden;
    if (appeared) fold.open = section.hasAttribute("data-fold-open");
  });
  watcher.observe(section, { attributes: true, attributeFilter: ["hidden"] });
}
