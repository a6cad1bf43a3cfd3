// The signs of the numbered cards and how they cross: swords bend round a middle, wands are woven.
import { type P3, smooth } from "../../../figures/field.ts";
import { type Region, region, type Vec } from "../../../kit/region.ts";
import { taper } from "../../../kit/turned.ts";
import { placed, rows, solid } from "../../forms.ts";
import { ball, long, type Piece, piece, rod, slab, turned } from "../../things/shapes.ts";

/** A straight sword, its point up, `long` from pommel to point. */
export function blade([x, y, z]: P3, size: number, angle = 90, colour = "white"): Piece[] {
  const [c, s] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
  // u runs along the blade, v across it
  const at = (u: number, v: number): Vec => [x + size * (u * c - v * s), y + size * (u * s + v * c)];
  const cut = (corners: string): Region => region(rows<Vec>(corners).map(([u, v]) => at(u, v)));
  const bar = (a: Vec, b: Vec, r: number): ReturnType<typeof rod> =>
    rod(
      [a, [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2], b].map(([p, q]): P3 => [p, q, z + 0.02]),
      r * size,
    );
  return [
    piece(colour, slab(cut("-0.42 -0.034, 0.68 -0.026, 0.84 0, 0.68 0.026, -0.42 0.034"), 0.02, [0, 0, z])),
    piece(colour, bar(at(-0.4, 0), at(0.62, 0), 0.004), { fine: 0.4 }),
    piece("gold", bar(at(-0.43, -0.15), at(-0.43, 0.15), 0.022)),
    piece("red", bar(at(-0.44, 0), at(-0.62, 0), 0.021)),
    ...[at(-0.43, -0.16), at(-0.43, 0.16)].map(([p, q]) => piece("gold", ball(0.03 * size, [p, q, z + 0.02]))),
    piece("gold", ball(0.04 * size, [...at(-0.65, 0), z + 0.02])),
  ];
}

/** Pairs of bent blades that cross above and below. */
export function swords(pairs: number): Piece[] {
  const gap = Math.min(0.15, 0.31 / Math.max(1, pairs - 1));
  return Array.from({ length: pairs }, (_, i) =>
    [1, -1].flatMap((s) => {
      const curve = Array.from({ length: 17 }, (_, k): P3 => {
        const t = -1.16 + (k / 16) * 2.32;
        const bend = 0.62 + 0.5 * gap * i;
        const x = Math.cos(t * 1.32) * bend - 0.42 + 0.5 * gap * i;
        return [s * x * 1.04, 1 + (0.89 + 0.042 * i) * Math.sin(t * 1.18), s * 0.03 * Math.cos(t * 2.6) + i * 0.002];
      });
      const thick = (t: number): number => 0.0235 - 0.007 * Math.abs(t - 0.5);
      return [
        piece((i + (s > 0 ? 1 : 0)) % 2 ? "blue" : "red", solid(taper(curve, thick, { steps: 90, sides: 12 })), long),
        ...[0, 16].map((k) => piece("gold", ball(0.032 - 0.0004 * k, curve[k]))),
        ...[2, 14].map((k) => piece("gold", ball(0.028, curve[k]))),
      ];
    }),
  ).flat();
}

/** One staff: painted in the middle, with bound ends. */
function staff(line: P3[], colour: string, r: number): Piece[] {
  const [from, to] = [line[0], line[line.length - 1]];
  const bound = (a: P3, b: P3): P3 => [a[0] + (b[0] - a[0]) * 0.075, a[1] + (b[1] - a[1]) * 0.075, a[2]];
  const end = (a: P3, b: P3): Piece[] => [
    piece("gold", rod([a, [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2, (a[2] + b[2]) / 2], b], r * 1.25, r * 1.12), long),
    piece("gold", ball(r * 1.22, a)),
  ];
  return [
    piece(colour, solid(taper(line, () => r, { steps: 80, sides: 12 })), long),
    ...end(from, bound(from, to)),
    ...end(to, bound(to, from)),
  ];
}

/** `count` staves each way, woven over and under. */
export function lattice(count: number): Piece[] {
  const a = ((64.5 + count) * Math.PI) / 180;
  const gap = [0, 0.15, 0.15, 0.135, 0.112, 0.096][count];
  const r = [0, 0.036, 0.034, 0.031, 0.027, 0.025][count];
  const reach = 1.06 - 0.02 * count;
  return [1, -1].flatMap((s) => {
    const way: Vec = [s * Math.cos(a), Math.sin(a)];
    const side: Vec = [Math.sin(a), -s * Math.cos(a)];
    const other: Vec = [Math.sin(a), s * Math.cos(a)];
    return Array.from({ length: count }, (_, i) => {
      const off = (i - (count - 1) / 2) * gap;
      const line = Array.from({ length: 33 }, (_, k): P3 => {
        const t = (k / 16 - 1) * reach;
        const [x, y] = [way[0] * t + side[0] * off, way[1] * t + side[1] * off];
        const crossed = (x * other[0] + y * other[1]) / gap + (count - 1) / 2;
        const edge = Math.abs(crossed - (count - 1) / 2) - (count - 1) / 2;
        const over = Math.cos(Math.PI * (crossed + i)) * smooth(1, 0.5, edge);
        return [x, 1 + y, s * 0.036 * over];
      });
      return staff(line, (i + (s > 0 ? 0 : 1)) % 2 ? "red" : "blue", r);
    }).flat();
  });
}

/** One staff upright before the others. */
export const upright = (colour = "green"): Piece[] =>
  staff(
    Array.from({ length: 9 }, (_, k): P3 => [0, 0.02 + 0.245 * k, 0.1]),
    colour,
    0.033,
  );

/** A footed cup with a band, a good hand high. */
export const cup = ([x, y, z]: P3, size: number, colour = "red"): Piece[] => {
  const at = (mesh: ReturnType<typeof turned>): ReturnType<typeof turned> => placed(mesh, [x, y, z]);
  const k = (profile: string): string =>
    rows<Vec>(profile)
      .map((row) => row.map((v) => v * size).join(" "))
      .join();
  return [
    piece(
      "gold",
      at(
        turned(
          k(
            "0.001 0, 0.085 0, 0.09 0.016, 0.05 0.035, 0.02 0.06, 0.02 0.08, 0.036 0.1, 0.02 0.12, 0.03 0.145, 0.085 0.18, 0.105 0.235, 0.108 0.32, 0.112 0.325, 0.1 0.325, 0.096 0.24, 0.001 0.2",
          ),
        ),
      ),
    ),
    piece(colour, at(turned(k("0.105 0.235, 0.113 0.24, 0.114 0.272, 0.107 0.278")))),
    piece(colour, at(turned(k("0.034 0.09, 0.041 0.095, 0.041 0.105, 0.034 0.11")))),
  ];
};
