/** Chance that repeats itself: the same seed always sings the same. */
export function chance(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** A value that wanders gently around nought, about `pace` turns a second, seldom beyond 1. */
export function wander(random: () => number, pace: number, rate: number): () => number {
  const span = rate / pace;
  let [from, to, at] = [random() * 2 - 1, random() * 2 - 1, random() * span];
  return () => {
    at += 1;
    if (at >= span) {
      at -= span;
      from = to;
      to = random() * 2 - 1;
    }
    const t = at / span;
    return from + (to - from) * t * t * (3 - 2 * t);
  };
}
