// Patterns printed on cloth. They lie flat in the picture, whatever the folds do, as on old cards.

/** How much ink lies at a place, in metres across and up: 1 is black. */
export type Pattern = (x: number, y: number) => number;

/** The same motif again and again, every other row moved by half; `u` and `v` run from -0.5 to 0.5. */
const strewn =
  (wide: number, high: number, motif: (u: number, v: number) => boolean): Pattern =>
  (x, y) => {
    const row = Math.floor(y / high);
    const across = x / wide + (row % 2 ? 0.5 : 0);
    return motif(across - Math.floor(across) - 0.5, y / high - row - 0.5) ? 1 : 0;
  };

export const PATTERNS: Record<string, Pattern> = {
  dotted: strewn(0.06, 0.045, (u, v) => Math.hypot(u, v * 0.75) < 0.13),
  /** five petals round a heart */
  flowered: strewn(0.1, 0.08, (u, v) => {
    const [far, angle] = [Math.hypot(u, v * 0.8), Math.atan2(v * 0.8, u)];
    const petal = 0.16 + 0.1 * Math.cos(5 * angle - Math.PI / 2);
    return far < 0.04 || Math.abs(far - petal) < 0.03;
  }),
  starred: strewn(0.11, 0.09, (u, v) => {
    const angle = Math.atan2(v * 0.82, u);
    return Math.hypot(u, v * 0.82) < 0.1 + 0.11 * Math.cos(6 * angle) ** 2;
  }),
  striped: (x) => (Math.abs(((x / 0.045) % 1) + (x < 0 ? 1 : 0) - 0.5) < 0.08 ? 1 : 0),
  /** tails of white fur */
  ermine: strewn(0.075, 0.075, (u, v) => v < 0.22 && v > -0.3 && Math.abs(u) < 0.05 + 0.16 * (0.22 - v) ** 2 * 2),
  scaled: strewn(0.055, 0.032, (u, v) => Math.abs(Math.hypot(u, (v - 0.5) * 0.6) - 0.5) < 0.07),
  /** a lattice with a point in each field */
  latticed: strewn(0.075, 0.075, (u, v) => Math.abs(Math.abs(u) + Math.abs(v) - 0.5) < 0.05 || Math.hypot(u, v) < 0.09),
};
