/** Numerical search on the orb of one aspect. Moments are milliseconds since 1970, orbs are degrees. */

type Orb = (instant: number) => number;

const GOLDEN = (Math.sqrt(5) - 1) / 2;
const GOLDEN_STEPS = 42;
const STEP_MS = 21_600_000;
const FARTHEST_STEPS = 480;
const BISECTIONS = 36;

/** The moment of the smallest orb between two moments, by golden sections. */
export function goldenMinimum(startMs: number, endMs: number, orbAt: Orb): { time: Date; orb: number } {
  let [left, right] = [startMs, endMs];
  let x1 = right - GOLDEN * (right - left);
  let x2 = left + GOLDEN * (right - left);
  let orb1 = orbAt(x1);
  let orb2 = orbAt(x2);
  for (let step = 0; step < GOLDEN_STEPS; step += 1) {
    if (orb1 < orb2) {
      right = x2;
      [x2, orb2] = [x1, orb1];
      x1 = right - GOLDEN * (right - left);
      orb1 = orbAt(x1);
    } else {
      left = x1;
      [x1, orb1] = [x2, orb2];
      x2 = left + GOLDEN * (right - left);
      orb2 = orbAt(x2);
    }
  }
  return orb1 < orb2 ? { time: new Date(x1), orb: orb1 } : { time: new Date(x2), orb: orb2 };
}

/** The last moment before (−1) or after (+1) the perfection at which the orb keeps within a threshold. */
export function findBoundary(event: { exact: Date; orbAt: Orb }, direction: 1 | -1, threshold: number): Date {
  let inside = Number(event.exact);
  let outside = inside;
  for (let step = 1; step <= FARTHEST_STEPS; step += 1) {
    outside = Number(event.exact) + direction * step * STEP_MS;
    if (event.orbAt(outside) > threshold) break;
    inside = outside;
  }
  if (inside === outside) return new Date(inside);
  for (let step = 0; step < BISECTIONS; step += 1) {
    const middle = (inside + outside) / 2;
    if (event.orbAt(middle) <= threshold) inside = middle;
    else outside = middle;
  }
  return new Date(inside);
}
