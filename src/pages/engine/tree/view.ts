/** How strongly the ten sephiroth resonate with a chart: the two ends, the figure, and all ten with their practice. */
import type { PlanetKey, ProfileRecord } from "../../../contract/chart.ts";
import { scoreArchangels } from "../../../core/archangels/score.ts";
import type { calculateSephirothResonance } from "../../../core/tree/sephiroth.ts";
import { published } from "../../../platform/publish.ts";
import { fill, html } from "../../../ui/html.ts";
import { sephirahRow, withPercent } from "../../../ui/tree/row.ts";
import { byId, setText } from "../frame/elements.ts";
import { entriesToObject } from "../frame/page.ts";
import { showSephirahFocus } from "./focus.ts";
import { showHotspots } from "./hotspots.ts";

/**
 * Either hides the content and says why, or recalculates the resonance from the record and redraws
 * every part. Nothing is carried over from an earlier drawing, so it can be called again whenever
 * the record changes.
 */
export function renderTreeResonance(record: ProfileRecord | null): void {
  const core = published<{ calculateSephirothResonance: typeof calculateSephirothResonance }>("MysticCore");
  // Both are needed; when both are missing, the message asks for a calculation first, since the
  // record is what the reader can supply.
  if (!record || !core) {
    byId("treeContent").hidden = true;
    setText("treeStatus", record ? "生命之树计算组件未能载入，请刷新页面。" : "请先在“档案录入与nga”中完成一次计算。");
    return;
  }

  const entries = core.calculateSephirothResonance(resonanceInput(record));
  // The filter makes a new array, so sorting it leaves the order of entries alone. Strong ones run
  // downwards, 70 and 85 becoming 85 and 70.
  const strong = entries.filter(({ role }) => role === "strong").sort((a, b) => b.percent - a.percent);
  // Weak ones run upwards, so the one most in need of practice is named first.
  const weak = entries.filter(({ role }) => role === "weak").sort((a, b) => a.percent - b.percent);
  setText("treeStrong", withPercent(strong));
  setText("treeWeak", withPercent(weak));
  const practice = weak.map(({ name, chinese }) => `${name}（${chinese}）`).join("与");
  setText(
    "treeGuardianContext",
    `${record.user.name} 的守护名 ${record.guardianAngel.english} 仅作为冥想称名背景，不被强行换算成源质分数。当前可优先练习 ${practice}；先补短板，再放大优势。`,
  );
  // The buttons have to exist before the next call, which marks the chosen one among them.
  showHotspots(byId("sephirothHotspots"), entries, showSephirahFocus);
  // Opens on the strongest sephirah, or on the first entry where none has the strong role; the
  // list must not be empty.
  showSephirahFocus(strong[0] ?? entries[0]!);
  fill(byId("sephirothList"), html`${entries.map(sephirahRow)}`);
  setText("treeStatus", `${record.user.name} · 已依据本命星盘重新计算十源质象征指标`);
  // Unhidden last, so a first drawing that fails on the way leaves no half-filled block in view.
  byId("treeContent").hidden = false;
}

/**
 * Gathers what the calculation asks for: the score of each planet by its key, and the sign indices
 * of five chart points, the prenatal lunation being one level deeper than the others.
 */
function resonanceInput({ chart }: ProfileRecord): Parameters<typeof calculateSephirothResonance>[0] {
  return {
    planetScores: entriesToObject(scoreArchangels(chart).map(({ key, score }) => [key, score])) as Record<
      PlanetKey,
      number
    >,
    keySignIndices: {
      sun: chart.sun.signIndex,
      moon: chart.moon.signIndex,
      ascendant: chart.ascendant.signIndex,
      fortune: chart.fortune.signIndex,
      prenatal: chart.prenatalLunation.position.signIndex,
    },
  };
}
