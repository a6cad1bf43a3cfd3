/** The planets' seals, as far as their sources say how they are drawn. */
import { SEAL_NOTES } from "../../../content/squares/notes.ts";
import { JUPITER_PASS, SATURN_PASS, SUN_PASSES } from "../../../content/squares/passes.ts";
import type { PlanetKey } from "../../contract/chart.ts";
import type { SealResult } from "../../contract/squares.ts";
import { diamondConstruction } from "./construction.ts";
import { squareData } from "./numeric.ts";

type Seal = Pick<SealResult, "constructionAvailable" | "fidelity" | "details">;

/**
 * Even a single pass becomes a list, so `details.passes` has the same shape for one pass as for
 * several.
 */
const traced = (...passes: readonly unknown[]): Seal => ({
  constructionAvailable: true,
  fidelity: "explicit_article_trace",
  details: { passes },
});

/**
 * The order must be odd, or `diamondConstruction` throws. As the table below calls this while the
 * module loads, an even order would fail on import, not on a request for that planet.
 */
const reflected = (order: number): Seal => ({
  constructionAvailable: false,
  fidelity: "square_construction_only_not_seal_derivation",
  details: {
    reason: "菱形反射可以复现数字幻方，并说明十字或 X 结构的来源，但资料不足以唯一确定传统印记的完整线稿。",
    relatedSquareConstruction: diamondConstruction(order),
  },
});

/**
 * Built once and shared by all calls. The key type demands an entry for each planet, so a new
 * planet key will not compile without one.
 */
const SEALS: Readonly<Record<PlanetKey, Seal>> = {
  saturn: traced(SATURN_PASS),
  jupiter: traced(JUPITER_PASS),
  mars: reflected(5),
  sun: traced(...SUN_PASSES),
  venus: reflected(7),
  mercury: {
    constructionAvailable: true,
    fidelity: "explicit_article_mask",
    details: {
      quadrants: [
        [0, 0],
        [0, 4],
        [4, 0],
        [4, 4],
      ].map((origin) => ({ origin, size: 4, shape: "X" })),
      note: "每个 4×4 象限重复木星的双对角线遮罩。",
    },
  },
  moon: {
    constructionAvailable: false,
    fidelity: "source_image_without_stepwise_derivation",
    details: { reason: "资料展示月亮行星印记成图，但没有足以唯一复现完整线稿的逐步规则。" },
  },
};

export function sealData(planet: string): SealResult {
  // This comes first because it turns a Chinese name into the key that the table needs, and throws
  // for an unknown planet.
  const numeric = squareData(planet);
  const { constructionAvailable, fidelity, details } = SEALS[numeric.planet];
  // The spread has to stay at the top: the fields after it replace the method, source mode and
  // notes of the numeric record. The details are cloned so that a caller who changes the result
  // leaves the shared table as it was.
  return {
    ...numeric,
    method: "planetary-seal-construction",
    sourceMode: constructionAvailable ? "traditional" : "insufficient_specification",
    userNotes: { ...SEAL_NOTES[constructionAvailable ? "available" : "missing"] },
    constructionAvailable,
    facsimileAvailable: false,
    fidelity,
    details: structuredClone(details),
  };
}
