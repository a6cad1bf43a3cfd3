/*
 * Asks the published core for the guardian resonance of a chart and shapes the answer into texts
 * keyed by element id. Strength and coverage are kept beside the texts as raw values, because the
 * section also needs them for its data attributes and meter. The same shape serves a section built
 * complete and one filled later.
 */
import { GUARDIAN_PLANET_LABELS } from "../../../../content/chart/planets.ts";
import type { ChartPoint, ChartRecord } from "../../../contract/chart.ts";
import { formatPoint } from "../../../core/chart/points.ts";
import type { GuardianAnchor } from "../../../core/guardian/anchors.ts";
import type { calculateGuardianResonance } from "../../../core/guardian/resonance.ts";
import { published } from "../../../platform/publish.ts";
import { html, type Markup } from "../../../ui/html.ts";

/**
 * Stands in for the list of limitations when the calculation reports none.
 */
const NO_LIMITATIONS = "本次路线所需的行星与特殊点均有可复算位置。";
const NOTHING: Markup = html``;

/** What the section says before there is a chart, by element. */
export const NO_RESONANCE = {
  guardianResonanceCoverage: "等待计算",
  guardianFriendlyAdvice: "完成计算后显示。",
  guardianResonanceStrength: "—",
  guardianResonanceStrengthLabel: "",
  guardianResonanceFrequency: "—",
  guardianResonanceFrequencyNote: "",
  guardianResonanceThread: "—",
  guardianResonanceTraits: NOTHING,
  guardianResonanceEvidence: NOTHING,
  guardianSyncActions: NOTHING,
  guardianStrengthActions: NOTHING,
  guardianResonanceSource: "—",
  guardianResonanceLimitation: "—",
};

export interface FoundResonance {
  /**
   * Shown against a scale of 100, both in the text and as the meter's value.
   */
  strength: number;
  /**
   * Kept as a code here; the contents hold its Chinese wording.
   */
  coverage: "complete" | "limited";
  /**
   * Typed by the placeholders, so each element that has a waiting text also gets a real one.
   */
  contents: typeof NO_RESONANCE;
}

/** Nothing while the page has no rules for it. */
export function resonanceOf({ ascendant, midheaven, planets, guardianPoints }: ChartRecord): FoundResonance | null {
  const core = published<{ calculateGuardianResonance: typeof calculateGuardianResonance }>("MysticCore");
  // Null means that the rules are not there yet, which callers treat as nothing to show. A fault
  // in the calculation itself is thrown instead.
  if (!core) return null;
  const resonance = core.calculateGuardianResonance({ ascendant, midheaven, planets, guardianPoints });
  const { strength, coverage } = resonance;
  // Lists become one element per entry. Limitations are joined into one sentence, and an empty
  // list joins to an empty string, which lets the fallback text through.
  return {
    strength,
    coverage,
    contents: {
      guardianResonanceCoverage: coverage === "complete" ? "完整计算" : "有限计算",
      guardianFriendlyAdvice: resonance.advice,
      guardianResonanceStrength: String(strength),
      guardianResonanceStrengthLabel: resonance.strengthLabel,
      guardianResonanceFrequency: resonance.frequency,
      guardianResonanceFrequencyNote: resonance.frequencyNote,
      guardianResonanceThread: `${resonance.ascendantSign} · ${resonance.threadLabel}`,
      guardianResonanceTraits: html`${resonance.traits.map((text) => html`<p>${text}</p>`)}`,
      guardianResonanceEvidence: html`${resonance.anchors.map(evidence)}`,
      guardianSyncActions: html`${resonance.syncActions.map((text) => html`<li>${text}</li>`)}`,
      guardianStrengthActions: html`${resonance.strengthenActions.map((text) => html`<li>${text}</li>`)}`,
      guardianResonanceSource: resonance.source,
      guardianResonanceLimitation: resonance.limitations.join("；") || NO_LIMITATIONS,
    },
  };
}

/** Where an anchor comes from, where it stands, and what its points are made of. */
function evidence({ key, origin, point, house, score, reasons }: GuardianAnchor): Markup {
  // The house, the score and the reasons share one line, so a reader can follow what each anchor
  // adds.
  return html`<div class="filum__anchor"><small>${origin}</small><strong>${GUARDIAN_PLANET_LABELS[key]} · ${formatPoint(point as ChartPoint)}</strong><span>第${house}宫 · ${score}分 · ${reasons.join("、")}</span></div>`;
}
