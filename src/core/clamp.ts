/**
 * Limits a value to an inclusive range; if the bounds cross, `lowest` wins.
 */
export function clamp(value: number, lowest: number, highest: number): number {
  return Math.max(lowest, Math.min(highest, value));
}
