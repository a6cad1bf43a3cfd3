/** Choosing a few entries of a ranking so that they don't all name the same spot or the same kind of place. */
import type { RankedCity, RankingTier } from "../../contract/astro-map.ts";
import { areNearDuplicates, rankingRegionKey } from "./candidates.ts";

/** The best entries, without near duplicates of better ones. */
export function selectDistinct(ranked: readonly RankedCity[], limit: number, spacingKm: number): RankedCity[] {
  return fillUp([], ranked, limit, spacingKm);
}

/** First the best of each tier in the given order, capitals and regions from different provinces; then the best others. */
export function selectDiverse(
  ranked: readonly RankedCity[],
  tiers: readonly RankingTier[],
  limit: number,
  spacingKm: number,
): RankedCity[] {
  const kept: RankedCity[] = [];
  for (const tier of tiers) {
    if (kept.length >= atMost(limit)) break;
    const fitting = ranked.filter((entry) => entry.rankingTier === tier && isNew(entry, kept, spacingKm));
    const elsewhere = ({ location }: RankedCity) => {
      const region = rankingRegionKey(location);
      return !region || kept.every((other) => rankingRegionKey(other.location) !== region);
    };
    const spread = tier === "capital" || tier === "regional" ? fitting.find(elsewhere) : undefined;
    const chosen = spread ?? fitting[0];
    if (chosen) kept.push(chosen);
  }
  return fillUp(kept, ranked, limit, spacingKm);
}

function fillUp(kept: RankedCity[], ranked: readonly RankedCity[], limit: number, spacingKm: number): RankedCity[] {
  for (const entry of ranked) {
    if (kept.length >= atMost(limit)) break;
    if (isNew(entry, kept, spacingKm)) kept.push(entry);
  }
  return kept;
}

function isNew(entry: RankedCity, kept: readonly RankedCity[], spacingKm: number): boolean {
  const spacing = Math.max(0, Number(spacingKm) || 0);
  return !kept.some((other) => areNearDuplicates(entry, other, spacing));
}

function atMost(limit: number): number {
  return Math.max(1, Number(limit) || 5);
}
