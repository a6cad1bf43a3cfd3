// Gives flat shapes depth: bevelled plates, raised work, engraved grooves.
import { addVertex, emptyMesh, type Mesh, merge, type Point, turn } from "./mesh.ts";
import { dice, evenOdd, type Region, triangulate, type Vec } from "./region.ts";

/** One step of an edge profile: how far the outline has moved inwards, and its height. */
type Step = readonly [inset: number, height: number];

interface Corner {
  at: Vec;
  before: Vec;
  after: Vec;
  miter: Vec;
  sharp: boolean;
}

/** Outward directions at each point of a closed contour (outer contours run counter-clockwise). */
function cornersOf(contour: Vec[]): Corner[] {
  const n = contour.length;
  const out = (a: Vec, b: Vec): Vec => {
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    return [(b[1] - a[1]) / length, (a[0] - b[0]) / length];
  };
  return contour.map((at, i) => {
    const before = out(contour[(i + n - 1) % n], at);
    const after = out(at, contour[(i + 1) % n]);
    const cosine = before[0] * after[0] + before[1] * after[1];
    const k = 1 / Math.max(0.35, 1 + cosine);
    return { at, before, after, miter: [(before[0] + after[0]) * k, (before[1] + after[1]) * k], sharp: cosine < 0.8 };
  });
}

/** The side of a region, following the profile from bottom to top. */
function wall(contours: Vec[][], steps: Step[], tone: (step: number) => number): Mesh {
  const mesh = emptyMesh();
  for (const contour of contours) {
    const corner = cornersOf(contour);
    for (let i = 0; i < corner.length; i++) {
      const [a, b] = [corner[i], corner[(i + 1) % corner.length]];
      const na = a.sharp ? a.after : ([(a.before[0] + a.after[0]) / 2, (a.before[1] + a.after[1]) / 2] as Vec);
      const nb = b.sharp ? b.before : ([(b.before[0] + b.after[0]) / 2, (b.before[1] + b.after[1]) / 2] as Vec);
      for (let s = 1; s < steps.length; s++) {
        const [low, high] = [steps[s - 1], steps[s]];
        const put = (c: Corner, n: Vec, step: number): number => {
          const [inset, height] = steps[step];
          const [slopeIn, slopeUp] = slopeAt(steps, step, s);
          const l = Math.hypot(n[0], n[1]) || 1;
          const normal: Point = [(n[0] / l) * slopeUp, (n[1] / l) * slopeUp, slopeIn];
          return addVertex(
            mesh,
            [c.at[0] - c.miter[0] * inset, c.at[1] - c.miter[1] * inset, height],
            normal,
            tone(step),
          );
        };
        if (low[0] === high[0] && low[1] === high[1]) continue;
        const [p, q, r, t] = [put(a, na, s - 1), put(b, nb, s - 1), put(b, nb, s), put(a, na, s)];
        mesh.idx.push(p, q, r, p, r, t);
      }
    }
  }
  return mesh;
}

/** Direction of the profile at a step: shared with the neighbour where the profile runs smoothly. */
function slopeAt(steps: Step[], at: number, segment: number): Vec {
  const direction = (s: number): Vec => {
    const [dx, dy] = [steps[s][0] - steps[s - 1][0], steps[s][1] - steps[s - 1][1]];
    const l = Math.hypot(dx, dy) || 1;
    return [dx / l, dy / l];
  };
  const own = direction(segment);
  const other = at === segment ? segment + 1 : segment - 1;
  if (other < 1 || other >= steps.length) return own;
  const near = direction(other);
  if (own[0] * near[0] + own[1] * near[1] < 0.8) return own;
  const l = Math.hypot(own[0] + near[0], own[1] + near[1]);
  return [(own[0] + near[0]) / l, (own[1] + near[1]) / l];
}

const reversed = (contours: Vec[][]): Vec[][] => contours.map((c) => [...c].reverse());

const inset = (contours: Vec[][], by: number): Vec[][] =>
  contours.map((c) => cornersOf(c).map(({ at, miter }) => [at[0] - miter[0] * by, at[1] - miter[1] * by] as Vec));

/** A flat face at a height; `cell` splits it so that it can be bent afterwards. */
function face(contours: Vec[][], height: number, up: boolean, tone = 1, cell = 0): Mesh {
  const mesh = emptyMesh();
  const shape = evenOdd(...contours);
  const pieces = (cell ? dice(shape, cell) : [shape]).map((piece) => piece.toPolygons() as Vec[][]);
  for (const piece of pieces) {
    const base = mesh.pos.length / 3;
    for (const p of piece.flat()) addVertex(mesh, [p[0], p[1], height], [0, 0, up ? 1 : -1], tone);
    for (const [a, b, c] of triangulate(piece, 1e-7)) mesh.idx.push(base + a, base + (up ? b : c), base + (up ? c : b));
  }
  return mesh;
}

/** Splits long edges, so that a bent outline stays round. */
function fine(contours: Vec[][], cell: number): Vec[][] {
  if (!cell) return contours;
  return contours.map((contour) =>
    contour.flatMap((a, i) => {
      const b = contour[(i + 1) % contour.length];
      const count = Math.max(1, Math.ceil(Math.hypot(b[0] - a[0], b[1] - a[1]) / cell));
      return Array.from({ length: count }, (_, k): Vec => {
        const t = k / count;
        return [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];
      });
    }),
  );
}

/** A rounded edge from `bottom` up to `top`. */
function rounded(bottom: number, top: number, bevel: number, parts = 3): Step[] {
  const steps: Step[] = [[0, bottom]];
  for (let i = 0; i <= parts; i++) {
    const angle = (i / parts) * (Math.PI / 2);
    steps.push([bevel * (1 - Math.cos(angle)), top - bevel + bevel * Math.sin(angle)]);
  }
  return steps;
}

export interface Work {
  /** width of the broken edge */
  bevel?: number;
  /** segments of that edge: 1 chamfer, 3 round */
  parts?: number;
  /** largest piece of a face, for work that will be bent */
  cell?: number;
  tone?: number;
  /** tone at the foot and in the grooves */
  ground?: number;
}

/** Flat inlay: the cheapest lettering, for models too light for grooves. */
export const inlay = (shape: Region, height: number, tone: number): Mesh =>
  face(shape.toPolygons() as Vec[][], height, true, tone);

/** Raised work standing on a surface at height `from`; open underneath. */
export function raise(shape: Region, from: number, height: number, work: Work = {}): Mesh {
  const { bevel = height * 0.4, parts = 1, cell = 0, tone = 1, ground = 0.45 } = work;
  const contours = fine(shape.toPolygons() as Vec[][], cell);
  const steps = rounded(from, from + height, bevel, parts);
  return merge(
    wall(contours, steps, (step) => (step ? tone : ground)),
    face(inset(contours, bevel), from + height, true, tone, cell),
  );
}

export interface Plate extends Work {
  thickness: number;
  /** cut into the front and into the back */
  front?: Region;
  back?: Region;
  depth?: number;
  /** a blade: the faces slope down to an edge over this width */
  slope?: number;
}

/** A plate from -thickness/2 to +thickness/2 with broken edges and engraving on either side. */
export function plate(shape: Region, options: Plate): Mesh {
  const { thickness, slope, bevel = slope ?? thickness * 0.2, parts = 3, cell = 0, tone = 1, ground = 0.3 } = options;
  const depth = options.depth ?? thickness * 0.2;
  const half = thickness / 2;
  const contours = fine(shape.toPolygons() as Vec[][], cell);
  const upper: Step[] = slope
    ? [
        [0, 0],
        [slope, half],
      ]
    : rounded(0, half, bevel, parts);
  const lower = upper
    .slice(1)
    .reverse()
    .map(([i, h]): Step => [i, -h]);
  const side = (cut: Region | undefined, up: boolean): Mesh => {
    const rim = inset(contours, bevel);
    if (!cut || cut.isEmpty()) return face(rim, up ? half : -half, up, tone, cell);
    if (up) return engraved(rim, cut, half, depth, { cell, tone, ground });
    // the back is worked as it is seen from behind, then turned over
    const seen = reversed(rim).map((c) => c.map(([x, y]): Vec => [-x, y]));
    return turn(engraved(seen, cut, half, depth, { cell, tone, ground }), "y", 180);
  };
  return merge(
    wall(contours, slope ? [...lower, ...upper] : [...lower, ...upper.slice(1)], () => tone),
    side(options.front, true),
    side(options.back, false),
  );
}

/** A face with grooves: their upper edges are worn round, their floors dark. */
function engraved(rim: Vec[][], cut: Region, height: number, depth: number, work: Work = {}): Mesh {
  const { cell = 0, tone = 1, ground = 0.3 } = work;
  const wear = depth * 0.35;
  const grooves = fine(cut.toPolygons() as Vec[][], cell);
  const walls = reversed(grooves);
  const steps: Step[] = [
    [0, height - depth],
    [0, height - wear],
    [wear * 0.8, height],
  ];
  return merge(
    wall(walls, steps, (step) => [ground, (ground + tone) / 2, tone][step]),
    face(grooves, height - depth, true, ground, cell),
    face([...rim, ...inset(walls, wear * 0.8)], height, true, tone, cell),
  );
}
