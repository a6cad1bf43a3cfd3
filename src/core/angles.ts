/** Angles on the circle, in degrees. */

/** Remainder that stays non-negative for a positive divisor. */
export function mod(value: number, divisor: number): number {
  const rest = value % divisor;
  // Adding the divisor would blur the last digits of a value that is in range already.
  return rest < 0 ? (rest + divisor) % divisor : Math.abs(rest);
}

/** Brings any angle to 0 ≤ value < 360. */
export function normalize360(value: number): number {
  return mod(value, 360);
}

/** Brings any angle to −180 < value ≤ 180. */
export function normalize180(value: number): number {
  const turned = normalize360(value);
  return turned > 180 ? turned - 360 : turned;
}

/** How far `a` lies ahead of `b` on the circle, −180 ≤ value < 180. */
export function signedDifference(a: number, b: number): number {
  return mod(a - b + 540, 360) - 180;
}

/** The shorter way between two longitudes, 0–180. */
export function circularDistance(a: number, b: number): number {
  return Math.abs(signedDifference(a, b));
}

export function toRadians(degrees: number): number {
  return (degrees * Math.PI) / 180;
}

export function toDegrees(radians: number): number {
  return (radians * 180) / Math.PI;
}
