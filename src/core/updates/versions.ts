/** A version without white space around it and without one leading "v"; what is no text has none. */
export function plainVersion(version: unknown): string {
  return (typeof version === "string" || typeof version === "number" ? String(version) : "").trim().replace(/^v/i, "");
}

/**
 * 1 when `a` is newer, -1 when it is older. Parts count as numbers, so 3.10 is newer than 3.9; a part that begins with
 * no digit counts 0, so a test version equals its release.
 */
export function compareVersions(a: unknown, b: unknown): 1 | 0 | -1 {
  const [left, right] = [parts(a), parts(b)];
  for (let index = 0; index < Math.max(left.length, right.length); index++) {
    const difference = (left[index] ?? 0) - (right[index] ?? 0);
    if (difference) return difference > 0 ? 1 : -1;
  }
  return 0;
}

function parts(version: unknown): number[] {
  return plainVersion(version)
    .split(/[.+-]/)
    .map((part) => Number.parseInt(part, 10) || 0);
}
