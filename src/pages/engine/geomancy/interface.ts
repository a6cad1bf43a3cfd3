/*
 * Casts a chart from a seed, interprets it for a question, and joins parts of both into one plain
 * view. The seed and question actually used are returned too, so a caller can repeat the cast.
 */
import type { GeomancyModule, GeomancyReadingView } from "../../../contract/geomancy.ts";
import { moduleOf } from "../frame/interface/module.ts";

/** Casts and reads a chart for another page; without a seed every call casts a new one. */
export function geomancy(input?: { seed?: string; question?: string }): GeomancyReadingView {
  const core = moduleOf("GeomancyCore", "地占") as GeomancyModule;
  // An empty seed counts as none and is replaced by time plus a random number.
  const seed = String(input?.seed || `${Date.now()}-${Math.random()}`);
  // Trimmed first, so a question of blanks also falls back to the general one.
  const question = String(input?.question ?? "").trim() || "综合近况";
  const chart = core.createSeededShieldChart(seed);
  const { domain, text, toneLabel, quality, houses } = core.interpretChart(chart, question);
  const { mothers, daughters, nieces, witnesses, judge, reconciler } = chart;
  return {
    seed,
    question,
    domain,
    text,
    toneLabel,
    quality,
    houses,
    mothers,
    daughters,
    nieces,
    witnesses,
    judge,
    reconciler,
  };
}
