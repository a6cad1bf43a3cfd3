import type { RankedCountry } from "./countries.ts";

const MIDDLE = 300_000;
const LARGE = 500_000;

/**
 * The order of the cities and the size classes of the ranking are fixed; the numbers of inhabitants come from
 * a later count. As many as possible stay as counted, the others take the nearest number that fits between
 * their neighbours. `null` stands for a city that no source counts.
 */
export function fitPopulations(counted: (number | null)[], country: RankedCountry, exact: Set<number>): number[] {
  const last = counted.length - 1;
  const bounds = counted.map((_, rank): [number, number] => {
    if (rank === 0) return [country.largest, country.largest];
    if (rank === last) return [country.smallest, country.smallest];
    if (rank < country.over500000) return [LARGE, country.largest];
    if (rank < country.over300000) return [MIDDLE, LARGE - 1];
    return [country.smallest, Math.min(MIDDLE - 1, country.largest)];
  });
  const values = counted.map((value, rank) => (rank === 0 || rank === last ? bounds[rank]![0] : value));
  const kept = longestDescent(values, bounds, exact);

  const fitted: number[] = [];
  for (const [rank, value] of values.entries()) {
    if (kept.has(rank)) {
      fitted.push(value!);
      continue;
    }
    const next = values.findIndex((_, later) => later > rank && kept.has(later));
    const highest = Math.min(fitted[rank - 1]!, bounds[rank]![1]);
    const lowest = Math.max(values[next]!, bounds[rank]![0]);
    fitted.push(value === null ? Math.round((highest + lowest) / 2) : Math.min(Math.max(value, lowest), highest));
  }
  return fitted;
}

/** The ranks of the longest series that already descends within its bounds; `exact` ranks must be in it. */
function longestDescent(values: (number | null)[], bounds: [number, number][], exact: Set<number>): Set<number> {
  const must = new Set([0, values.length - 1, ...exact]);
  const best: { length: number; before: number }[] = [];
  for (const [rank, value] of values.entries()) {
    best[rank] = { length: Number.NEGATIVE_INFINITY, before: -1 };
    if (value === null || value < bounds[rank]![0] || value > bounds[rank]![1]) continue;
    if (rank === 0) best[rank] = { length: 1, before: -1 };
    for (let before = rank - 1; before >= 0; before--) {
      const { length } = best[before]!;
      if (values[before] !== null && values[before]! >= value && length + 1 > best[rank]!.length) {
        best[rank] = { length: length + 1, before };
      }
      if (must.has(before)) break;
    }
  }
  const kept = new Set<number>();
  for (let rank = values.length - 1; rank >= 0; rank = best[rank]!.before) kept.add(rank);
  return kept;
}
