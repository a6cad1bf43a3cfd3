/** Which message belongs to a day, and which are still unheard. */
const DAY_MS = 86_400_000;

/** Steps through the whole pool before any message returns. Takes the device's own calendar date. */
export function dailyMessageIndex(date: Date, poolSize: number): number {
  const days = Math.floor(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS);
  return (((days * 919 + 137) % poolSize) + poolSize) % poolSize;
}

/** The heard messages as they were stored. What is no place in the pool is left out. */
export function readHeardMessages(text: string | null, poolSize: number): number[] {
  try {
    const stored: unknown = JSON.parse(text ?? "");
    return Array.isArray(stored)
      ? stored.filter((index) => Number.isInteger(index) && index >= 0 && index < poolSize)
      : [];
  } catch {
    return [];
  }
}

/** What can still be drawn: neither heard before nor today's own message. */
export function unheardMessages(heard: readonly number[], today: number, poolSize: number): number[] {
  const excluded = new Set([...heard, today]);
  return Array.from({ length: poolSize }, (_, index) => index).filter((index) => !excluded.has(index));
}
