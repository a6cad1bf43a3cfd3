// Things made on a lathe, from wire and from beads.
import * as THREE from "three";
import { addVertex, emptyMesh, type Mesh, merge, type Point } from "./mesh.ts";

/** A profile point: radius, height and, where the corner is rounded, by how much. */
export type Turn = readonly [radius: number, height: number, round?: number];

export interface Sample {
  r: number;
  y: number;
}

/** The drawn profile with its corners rounded. */
export function profile(points: Turn[], parts = 4): Sample[] {
  const out: Sample[] = [];
  points.forEach(([r, y, round = 0], i) => {
    const [a, b] = [points[i - 1], points[i + 1]];
    if (!round || !a || !b) {
      out.push({ r, y });
      return;
    }
    // Where the curve starts on the edge to a neighbour. The cap at 0.49 of the edge keeps two
    // rounded corners from overlapping: on an edge 2 long, a round of 1.5 becomes 0.98.
    const toward = (p: Turn): Sample => {
      const l = Math.hypot(p[0] - r, p[1] - y);
      const k = Math.min(round, l * 0.49) / l;
      return { r: r + (p[0] - r) * k, y: y + (p[1] - y) * k };
    };
    const [p, q] = [toward(a), toward(b)];
    // A quadratic Bézier curve with the corner as its control point, so it leaves and meets the
    // edges in their own direction. 4 parts give 5 samples.
    for (let s = 0; s <= parts; s++) {
      const [t, u] = [s / parts, 1 - s / parts];
      out.push({ r: u * u * p.r + 2 * u * t * r + t * t * q.r, y: u * u * p.y + 2 * u * t * y + t * t * q.y });
    }
  });
  return out;
}

export interface Lathe {
  sides?: number;
  /** corners sharper than this keep their edge, in degrees */
  crease?: number;
  /** widens or narrows by direction: fluting, lobes */
  shape?: (angle: number, y: number, r: number) => number;
  /** darkened fields, by height */
  tone?: (y: number) => number;
}

/** Turns a profile round the vertical axis; it runs from bottom to top on the outside. */
export function lathe(samples: Sample[], { sides = 96, crease = 32, shape, tone }: Lathe = {}): Mesh {
  const mesh = emptyMesh();
  // Repeated points go first: a segment without length would make normalOf divide by zero.
  const points = samples.filter((p, i) => !i || Math.hypot(p.r - samples[i - 1].r, p.y - samples[i - 1].y) > 1e-6);
  // The segment's direction turned a quarter: straight up, (0, 1), gives (1, 0), away from the
  // axis. A profile listed downwards would face inwards.
  const normalOf = (i: number): [number, number] => {
    const [a, b] = [points[i], points[i + 1]];
    const l = Math.hypot(b.r - a.r, b.y - a.y);
    return [(b.y - a.y) / l, (a.r - b.r) / l];
  };
  const limit = Math.cos((crease * Math.PI) / 180);
  // The normal at the end of segment i that meets segment `other`. Both segments find the same
  // mean there, so light runs smoothly across; past the crease angle, or at either end of the
  // profile, a segment keeps its own.
  const shared = (i: number, other: number): [number, number] => {
    const own = normalOf(i);
    if (other < 0 || other >= points.length - 1) return own;
    const near = normalOf(other);
    if (own[0] * near[0] + own[1] * near[1] < limit) return own;
    const l = Math.hypot(own[0] + near[0], own[1] + near[1]);
    return [(own[0] + near[0]) / l, (own[1] + near[1]) / l];
  };
  const radius = (p: Sample, angle: number): number => p.r * (shape?.(angle, p.y, p.r) ?? 1);
  for (let i = 0; i < points.length - 1; i++) {
    // Each segment has two rows of its own, because a vertex holds one normal and a crease needs
    // two in the same place.
    const rows = [
      { p: points[i], n: shared(i, i - 1) },
      { p: points[i + 1], n: shared(i, i + 1) },
    ].map(({ p, n }) =>
      Array.from({ length: sides + 1 }, (_, s) => {
        // The remainder puts the last vertex at exactly angle 0 again, so rounding can't open the
        // seam.
        const angle = ((s % sides) * 2 * Math.PI) / sides;
        const r = radius(p, angle);
        // lobes lean the normal sideways
        const lean = shape && p.r > 1e-6 ? (radius(p, angle + 1e-3) - radius(p, angle - 1e-3)) / 2e-3 / r : 0;
        const [c, q] = [Math.cos(angle), Math.sin(angle)];
        // Where the radius grows with the angle, the normal tips back against the turn; without a
        // shape it points straight out.
        const raw: Point = [n[0] * (q - lean * c), n[1], n[0] * (c + lean * q)];
        const l = Math.hypot(...raw) || 1;
        return addVertex(mesh, [r * q, p.y, r * c], [raw[0] / l, raw[1] / l, raw[2] / l], tone?.(p.y));
      }),
    );
    for (let s = 0; s < sides; s++) {
      const [a, b, c, d] = [rows[0][s], rows[0][s + 1], rows[1][s + 1], rows[1][s]];
      // On the axis a whole row falls into one point, so one triangle of each pair would have no
      // area and is left out.
      if (points[i].r > 1e-6) mesh.idx.push(a, b, c);
      if (points[i + 1].r > 1e-6) mesh.idx.push(a, c, d);
    }
  }
  return mesh;
}

/**
 * Needs normals on the geometry. Each vertex starts with the full tone of 1, and without an index
 * every three vertices in turn make a triangle.
 */
export function fromThree(geometry: THREE.BufferGeometry): Mesh {
  const mesh = emptyMesh();
  const { position, normal } = geometry.attributes;
  mesh.pos.push(...position.array);
  mesh.nor.push(...normal.array);
  mesh.tone.push(...new Array(position.count).fill(1));
  const index = geometry.index?.array ?? Array.from({ length: position.count }, (_, i) => i);
  for (const i of index) mesh.idx.push(i);
  return mesh;
}

const vectors = (points: Point[]): THREE.Vector3[] => points.map((p) => new THREE.Vector3(...p));

/** Round wire along a smooth line. */
export function wire(points: Point[], radius: number, { closed = false, steps = 0, sides = 8 } = {}): Mesh {
  const line = new THREE.CatmullRomCurve3(vectors(points), closed, "centripetal");
  return fromThree(new THREE.TubeGeometry(line, steps || points.length * 6, radius, sides, closed));
}

/** Wire whose thickness changes along the way; its ends are open. */
export function taper(points: Point[], radius: (t: number) => number, { steps = 40, sides = 10 } = {}): Mesh {
  const line = new THREE.CatmullRomCurve3(vectors(points), false, "centripetal");
  // The frames are spaced evenly by length, so the points below must come from getPointAt, not
  // getPoint, to match them.
  const frames = line.computeFrenetFrames(steps, false);
  const mesh = emptyMesh();
  for (let i = 0; i <= steps; i++) {
    const [p, n, b] = [line.getPointAt(i / steps), frames.normals[i], frames.binormals[i]];
    const t = i / steps;
    // How much the wire narrows per unit of length; it tips the normals towards the thin end. A
    // radius falling evenly from 0.2 to 0.1 over a length of 2 gives 0.05 along the way.
    const slope = -(radius(Math.min(1, t + 1e-3)) - radius(Math.max(0, t - 1e-3))) / 2e-3 / line.getLength();
    for (let s = 0; s <= sides; s++) {
      const angle = (s / sides) * 2 * Math.PI;
      const d = n.clone().multiplyScalar(Math.cos(angle)).addScaledVector(b, Math.sin(angle));
      const q = p.clone().addScaledVector(d, radius(t));
      const m = d.clone().addScaledVector(frames.tangents[i], slope).normalize();
      addVertex(mesh, [q.x, q.y, q.z], [m.x, m.y, m.z]);
    }
  }
  const row = sides + 1;
  for (let i = 0; i < steps; i++)
    for (let s = 0; s < sides; s++) {
      const a = i * row + s;
      mesh.idx.push(a, a + 1, a + row, a + 1, a + row + 1, a + row);
    }
  return mesh;
}

export function bead(radius: number, at: Point = [0, 0, 0], squash = 1, detail = 16): Mesh {
  const ball = new THREE.SphereGeometry(radius, detail, Math.ceil(detail * 0.6));
  // Squashed before it is moved, or the height of its place would shrink too.
  ball.scale(1, squash, 1);
  ball.translate(...at);
  return fromThree(ball);
}

/** A twisted cord laid along a closed circle. */
export function ropeRing(radius: number, thickness: number, twists: number, height = 0): Mesh {
  // Winds round the ring's centre line `twists` times in one round. The number must be whole for
  // the strand to meet its own start; half a turn of phase sets the second strand opposite the
  // first.
  const strand = (phase: number): Mesh => {
    const count = twists * 6;
    const points = Array.from({ length: count }, (_, i): Point => {
      const a = (i / count) * 2 * Math.PI;
      const b = a * twists + phase;
      const r = radius + Math.cos(b) * thickness * 0.5;
      return [Math.sin(a) * r, height + Math.sin(b) * thickness * 0.5, Math.cos(a) * r];
    });
    // The strands' centres lie one thickness apart and their radii add up to 1.04, so they sink
    // slightly into each other.
    return wire(points, thickness * 0.52, { closed: true, steps: count, sides: 6 });
  };
  return merge(strand(0), strand(Math.PI));
}

/** A chain of oval links between two points, each turned a quarter against the last. */
export function chain(from: Point, to: Point, link: number, thickness: number): Mesh {
  const [a, b] = vectors([from, to]);
  const way = b.clone().sub(a);
  // the wires of two links touch inside each other
  const pitch = link * 0.907 - thickness * 2;
  // Rounding up only moves links closer, never apart: link 1 and thickness 0.05 give a pitch of
  // 0.807, so a way of 4 takes 5 links, 0.8 apart. The pitch must stay above 0, which asks for a
  // link longer than about 2.2 thicknesses.
  const count = Math.max(1, Math.ceil(way.length() / pitch));
  const align = new THREE.Quaternion().setFromUnitVectors(new THREE.Vector3(0, 1, 0), way.clone().normalize());
  const parts: Mesh[] = [];
  for (let i = 0; i < count; i++) {
    const oval = new THREE.TorusGeometry(link * 0.36, thickness, 8, 20);
    oval.scale(0.78, 1.26, 1);
    // Turned while the link still stands along y; after the alignment this would no longer be its
    // long axis.
    if (i % 2) oval.rotateY(Math.PI / 2);
    oval.applyQuaternion(align);
    const at = a.clone().addScaledVector(way, (i + 0.5) / count);
    oval.translate(at.x, at.y, at.z);
    parts.push(fromThree(oval));
  }
  return merge(parts);
}
