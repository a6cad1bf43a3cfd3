/*
 * Builds the dotted star rings and the gold arcs from two tables, scaled to the measured view.
 * Each shape is drawn flat around the origin of a carrier group, and the carrier holds its place
 * and tilt. The carriers are returned in table order, which celestial relies on when it pairs them
 * with their turning speeds by index.
 */
import { AdditiveBlending, DoubleSide, Group, Mesh, MeshBasicMaterial, RingGeometry } from "three";
import type { Measures } from "./measures.ts";
import { starSprite } from "./sprites.ts";
import { lights } from "./stars.ts";

type Turn = [x: number, y: number, z: number];

/** Sizes are parts of the ring unit, heights of half the view, depths of the base plane's. */
const RINGS = [
  { radius: 0.58, points: 150, size: 0.034, colour: 0xffd9a0, opacity: 1, tilt: [1.14, 0.16, 0.1], depth: 0.88 },
  { radius: 0.79, points: 190, size: 0.024, colour: 0xffbf6c, opacity: 0.72, tilt: [1.31, -0.28, -0.26], depth: 1.02 },
  { radius: 0.4, points: 96, size: 0.018, colour: 0xffe9c4, opacity: 0.5, tilt: [1.02, 0.5, 0.4], depth: 0.72 },
];

/** Gold stretches along the two larger rings. */
const ARCS = [
  {
    height: 0.05,
    depth: 0.86,
    tilt: [1.16, 0.14, 0.08],
    radius: 0.58,
    half: 0.0022,
    parts: [
      { from: 0.4, length: 1.5, colour: 0xffe2b0, opacity: 0.5 },
      { from: Math.PI + 0.2, length: 1.1, colour: 0xfff4d8, opacity: 0.34 },
    ],
  },
  {
    height: -0.02,
    depth: 1,
    tilt: [1.34, -0.24, -0.2],
    radius: 0.79,
    half: 0.0016,
    parts: [
      { from: 1.2, length: 2.1, colour: 0xffc87e, opacity: 0.36 },
      { from: 4.4, length: 0.9, colour: 0xffe7c2, opacity: 0.24 },
    ],
  },
];

export function starRings({ halfH, zDepth, ringUnit }: Measures): Group[] {
  return RINGS.map(({ radius, points, size, colour, opacity, tilt, depth }) => {
    const positions = new Float32Array(points * 3);
    for (let i = 0; i < points; i++) {
      // Dividing by the number of points keeps the last one off the first: 150 points stand 2.4
      // degrees apart.
      const angle = (2 * Math.PI * i) / points;
      positions.set([Math.cos(angle) * radius * ringUnit, Math.sin(angle) * radius * ringUnit, 0], i * 3);
    }
    // The minus puts the carrier behind the origin; a depth above 1, such as 1.02, lies beyond the
    // base plane.
    const carrier = carried(0.04 * halfH, -zDepth * depth, tilt as Turn);
    return carrier.add(lights(positions, starSprite(), { size: size * ringUnit, color: colour, opacity }));
  });
}

export function goldArcs({ halfH, zDepth, ringUnit }: Measures): Group[] {
  return ARCS.map(({ height, depth, tilt, radius, half, parts }) => {
    const carrier = carried(height * halfH, -zDepth * depth, tilt as Turn);
    // The band reaches half to either side of the radius: with a ring unit of 10, from 5.778 to
    // 5.822. The floor keeps the inner edge above zero in very small views.
    const inner = Math.max(0.01, (radius - half) * ringUnit);
    for (const { from, length, colour, opacity } of parts) {
      // Both sides are drawn, so no tilt can hide a band, and without depth writing it doesn't
      // block what is drawn behind it later.
      const material = new MeshBasicMaterial({
        color: colour,
        opacity,
        transparent: true,
        side: DoubleSide,
        blending: AdditiveBlending,
        depthWrite: false,
        toneMapped: false, // film tones would turn these golds grey
      });
      // The last two arguments are a start and a length in radians, not an end: 0.4 and 1.5 give
      // an arc from 0.4 to 1.9.
      carrier.add(new Mesh(new RingGeometry(inner, (radius + half) * ringUnit, 96, 1, from, length), material));
    }
    return carrier;
  });
}

function carried(y: number, z: number, tilt: Turn): Group {
  const carrier = new Group();
  carrier.position.set(0, y, z);
  // The z part of the tilt is only a starting angle, since update in layer.ts keeps adding to it.
  carrier.rotation.set(...tilt);
  return carrier;
}
