// A glory: the Name in its triangle, the ten names round it, and carved rays in three lengths.
import { text, textAround } from "../kit/letters.ts";
import { pearls, sunburst } from "../kit/medal.ts";
import { addVertex, emptyMesh, type Mesh, merge, move, turn } from "../kit/mesh.ts";
import { corners, disc, polar, region, ring, type Vec } from "../kit/region.ts";
import { plate, raise } from "../kit/relief.ts";
import { ropeRing } from "../kit/turned.ts";

/**
 * Ends with a dot, so that the last name and the first are also parted where the ring closes.
 */
const NAMES =
  "אהיה · יה · יהוה אלהים · אל · אלהים גבור · יהוה אלוה ודעת · יהוה צבאות · אלהים צבאות · שדי אל חי · אדני · ";

/** Ridged rays: each a long wedge with two facets in front and two behind. */
function rays(count: number, inner: number, reach: (i: number) => number, width: number, height: number): Mesh {
  const mesh = emptyMesh();
  // Each facet brings its own three vertices with one common normal, which keeps the edges sharp.
  // The corners must not lie in one line: the normal would have length 0 and the division would
  // give NaN.
  const facet = (a: number[], b: number[], c: number[]): void => {
    const u = [0, 1, 2].map((k) => b[k] - a[k]);
    const v = [0, 1, 2].map((k) => c[k] - a[k]);
    const n = [u[1] * v[2] - u[2] * v[1], u[2] * v[0] - u[0] * v[2], u[0] * v[1] - u[1] * v[0]];
    const l = Math.hypot(...n);
    const normal = [n[0] / l, n[1] / l, n[2] / l] as const;
    const put = (p: number[], tone: number): number => addVertex(mesh, [p[0], p[1], p[2]], normal, tone);
    mesh.idx.push(put(a, 0.8), put(b, 1), put(c, 1));
  };
  for (let i = 0; i < count; i++) {
    const angle = 90 + (i * 360) / count;
    const far = reach(i);
    // A reach of 0 leaves out the ray but keeps its place in the count, so the others do not
    // shift.
    if (!far) continue;
    const at = ([x, y]: Vec, z: number): number[] => [x, y, z];
    // The angles are in degrees and width is half the base: 6.4 makes a ray 12.8 degrees wide at
    // its foot. The ridge is highest there and falls to z = 0 at the tip.
    const [left, right, tip] = [polar(inner, angle + width), polar(inner, angle - width), polar(far, angle)];
    for (const side of [1, -1]) {
      const ridge = at(polar(inner, angle), side * height);
      const [a, b] = side > 0 ? [left, right] : [right, left];
      facet(ridge, at(a, 0), at(tip, 0));
      facet(at(b, 0), ridge, at(tip, 0));
    }
  }
  return mesh;
}

export function make(): Mesh {
  const long = rays(12, 1.2, () => 2.3, 6.4, 0.13);
  // Odd places only: 24 steps of 15 degrees give twelve rays midway between the long ones, and the
  // 48 steps of the short set fill the gaps that remain. Together a ray stands at every 7.5
  // degrees.
  const middle = rays(24, 1.2, (i) => (i % 2 ? 2.04 : 0), 5.2, 0.11);
  const short = rays(48, 1.2, (i) => (i % 2 ? 1.8 : 0), 3.6, 0.08);
  const field = merge(
    plate(disc(1.32), { thickness: 0.1, bevel: 0.02, tone: 0.42, cell: 0.5 }),
    raise(sunburst(96, 0.2, 1.0), 0.046, 0.016, { bevel: 0.004, tone: 0.66 }),
    raise(textAround(NAMES, { size: 0.185, smooth: 4 }, 1.175), 0.046, 0.04, { bevel: 0.009 }),
    raise(ring(1.055, 1.015), 0.046, 0.055, { bevel: 0.02, parts: 3 }),
    raise(ring(1.345, 1.295), 0.02, 0.08, { bevel: 0.02, parts: 3 }),
    pearls(72, 1.035, 0.018, 0.1),
  );
  const outer = corners(3, 0.99);
  const triangle = merge(
    plate(region(outer).subtract(region(corners(3, 0.74))), {
      thickness: 0.14,
      bevel: 0.035,
      front: region(corners(3, 0.885)).subtract(region(corners(3, 0.855))),
      depth: 0.02,
    }),
    plate(region(corners(3, 0.76)), { thickness: 0.05, bevel: 0.004, tone: 0.35 }),
    raise(text("יהוה", { size: 0.37, spacing: 0.05, smooth: 6 }, 0, -0.09), 0.02, 0.075, { bevel: 0.018 }),
  );
  // Built like a front and then turned about y: what lay at z = 0.046 comes to −0.046, just inside
  // the back of the plate, and the Name reads rightly from behind.
  const back = turn(
    merge(
      raise(ring(1.2, 1.12), 0.046, 0.03, { bevel: 0.012 }),
      raise(text("יהוה", { size: 0.6, smooth: 6 }), 0.046, 0.04, { bevel: 0.014 }),
    ),
    "y",
    180,
  );
  return merge(long, middle, short, field, move(triangle, 0, 0, 0.1), back, turn(ropeRing(1.37, 0.035, 90), "x", 90));
}
