/** The smooth way from b to c, at t from 0 to 1; a and d are the points before and after. One coordinate at a time. */
export const spline = (a: number, b: number, c: number, d: number, t: number): number =>
  0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t ** 3);
