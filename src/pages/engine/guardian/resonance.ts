import { GUARDIAN_PLANET_LABELS } from "../../../../content/chart/planets.ts";
import type { ChartPoint, ChartRecord } from "../../../contract/chart.ts";
import { formatPoint } from "../../../core/chart/points.ts";
import type { GuardianAnchor } from "../../../core/guardian/anchors.ts";
import type { calculateGuardianResonance } from "../../../core/guardian/resonance.ts";
import { published } from "../../../platform/publish.ts";
import { byId, find, setText } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";

const NO_LIMITATIONS = "本次路线所需的行星与特殊点均有可复算位置。";

export function renderGuardianResonance(chart: ChartRecord): void {
  const section = find("guardianResonanceSection");
  const core = published<{ calculateGuardianResonance: typeof calculateGuardianResonance }>("MysticCore");
  if (!section || !core) return;
  const { ascendant, midheaven, planets, guardianPoints } = chart;
  const resonance = core.calculateGuardianResonance({ ascendant, midheaven, planets, guardianPoints });

  section.dataset.strength = String(resonance.strength);
  section.dataset.coverage = resonance.coverage;
  setText("guardianResonanceCoverage", resonance.coverage === "complete" ? "完整计算" : "有限计算");
  setText("guardianResonanceStrength", resonance.strength);
  byId<HTMLProgressElement>("guardianResonanceMeter").value = resonance.strength;
  setText("guardianResonanceStrengthLabel", resonance.strengthLabel);
  setText("guardianResonanceThread", `${resonance.ascendantSign} · ${resonance.threadLabel}`);
  setText("guardianResonanceFrequency", resonance.frequency);
  setText("guardianResonanceFrequencyNote", resonance.frequencyNote);
  fill("guardianResonanceTraits", "p", resonance.traits);
  byId("guardianResonanceEvidence").replaceChildren(...resonance.anchors.map(evidence));
  fill("guardianSyncActions", "li", resonance.syncActions);
  fill("guardianStrengthActions", "li", resonance.strengthenActions);
  setText("guardianFriendlyAdvice", resonance.advice);
  setText("guardianResonanceSource", resonance.source);
  setText("guardianResonanceLimitation", resonance.limitations.join("；") || NO_LIMITATIONS);
  section.hidden = false;
}

function fill(id: string, tagName: "p" | "li", texts: readonly string[]): void {
  byId(id).replaceChildren(...texts.map((text) => createTextElement(tagName, "", text)));
}

/** Where an anchor comes from, where it stands, and what its points are made of. */
function evidence({ key, origin, point, house, score, reasons }: GuardianAnchor): HTMLElement {
  const entry = createTextElement("div", "filum__anchor", "");
  entry.append(
    createTextElement("small", "", origin),
    createTextElement("strong", "", `${GUARDIAN_PLANET_LABELS[key]} · ${formatPoint(point as ChartPoint)}`),
    createTextElement("span", "", `第${house}宫 · ${score}分 · ${reasons.join("、")}`),
  );
  return entry;
}
