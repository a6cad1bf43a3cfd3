/** The comparison of two saved people. */
import type { ProfileRecord } from "../../../contract/chart.ts";
import { compareRecords, type SynastryCategory, type SynastryResult } from "../../../core/compare/synastry.ts";
import { byId, setText } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";
import { state } from "../frame/state.ts";

/** The action of the compare button. */
export function compareChosenRecords(): void {
  // Looks each picker's value up among the saved records; a value that matches none gives
  // undefined and is refused below.
  const [first, second] = ["firstRecord", "secondRecord"].map((picker) => {
    const { value } = byId<HTMLSelectElement>(picker);
    return state.sessionRecords.find(({ id }) => id === value);
  });
  const status = byId("compatibilityStatus");
  // Both lookups search the same list, so one id found twice yields the same object and comparing
  // identity is enough. A refusal changes only the status line; a result drawn earlier stays.
  if (!first || !second || first === second) {
    status.textContent = "请选择两份不同的本机档案。";
    status.dataset.state = "error";
    return;
  }
  delete status.dataset.state;
  renderCompatibility(compareRecords(first, second), first, second);
  status.textContent = "比对完成。";
}

/**
 * Writes each text anew and replaces the rows and chips instead of appending, so nothing of the
 * former pair remains after a second comparison.
 */
export function renderCompatibility(result: SynastryResult, first: ProfileRecord, second: ProfileRecord): void {
  byId("compatibilityResult").hidden = false;
  setText("compatibilityPercent", `${result.percent}%`);
  setText("compatibilityPair", `${first.user.name} × ${second.user.name}`);
  setText("compatibilityHarmony", result.harmonyText);
  setText("compatibilityGrowth", result.growthText);
  setText("compatibilityPlainTalk", result.plainTalk);
  setText("compatibilityPractical", result.practical);
  setText("guardianRelationType", result.guardianType);
  setText("guardianRelationText", result.relation);
  byId("compatibilityBreakdown").replaceChildren(...result.categories.map(categoryRow));
  // One chip per aspect, with the tone as a class for styling and the orb to one decimal: 3.27 is
  // shown as 3.3°.
  byId("compatibilityAspects").replaceChildren(
    ...result.details.map(({ label, aspect, orb, tone }) =>
      createTextElement("span", `aspect-chip is-${tone}`, `${label} · ${aspect} ${orb.toFixed(1)}°`),
    ),
  );
}

function categoryRow({ label, percent }: SynastryCategory): HTMLElement {
  const row = createTextElement("div", "compatibility__category", "");
  const meter = document.createElement("meter");
  // A meter runs from 0 to 1 by default, so without this maximum any percentage from 1 up would
  // fill it.
  Object.assign(meter, { min: 0, max: 100, value: percent, ariaLabel: label });
  row.append(createTextElement("span", "", label), createTextElement("strong", "", `${percent}%`), meter);
  return row;
}
