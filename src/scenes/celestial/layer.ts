/*
 * Assembles the sky from stars, rings, arcs, orbs and dust in one group, and moves it through
 * update, once per frame. The sizes are measured from the camera once, at creation, so later
 * camera changes don't reach them. Swaying and pulsing are computed afresh from t, while rings,
 * arcs and dust add up dt.
 */
import { Group, type PerspectiveCamera } from "three";
import { risingDust } from "./dust.ts";
import { measure } from "./measures.ts";
import { glowOrbs } from "./orbs.ts";
import { goldArcs, starRings } from "./rings.ts";
import { starFields } from "./stars.ts";

export type Celestial = {
  group: Group;
  /** `t`: seconds since the drawing last started, `dt`: seconds since the last frame */
  update(t: number, dt: number): void;
};

/** radians per second, each within the ring's own plane */
const RING_TURNS = [0.055, -0.037, 0.026];
const ARC_TURNS = [0.035, -0.024];

/** The sky behind a model, sized to fill what the camera sees. */
export function celestial(camera: PerspectiveCamera, { bgBoost }: { bgBoost?: number } = {}): Celestial {
  const sizes = measure(camera, bgBoost);
  const { far, mid, near } = starFields(sizes);
  const rings = starRings(sizes);
  const arcs = goldArcs(sizes);
  const orbs = glowOrbs(sizes);
  // Taken by place, so the order of ORBS in orbs.ts decides which material is the haze.
  const [orbA, orbB, orbC, haze] = orbs.map(({ material }) => material);
  const dust = risingDust(sizes);
  const group = new Group();
  group.name = "celestial-background";
  group.add(far, mid, near, ...rings, ...arcs, ...orbs, dust.points);

  function update(t: number, dt: number) {
    // Halves the pace of the sways: far turns by 0.06 t, one swing in about 105 seconds.
    const s = 0.5 * t;
    far.rotation.z = Math.sin(0.12 * s) * 0.02;
    mid.rotation.z = Math.sin(0.18 * s + 0.8) * 0.014;
    near.rotation.z = Math.sin(0.24 * s + 1.7) * 0.01;
    mid.material.opacity = 0.62 + 0.2 * Math.sin(0.8 * t);
    near.material.opacity = 0.78 + 0.17 * Math.sin(1.15 * t + 0.6);
    rings.forEach((ring, i) => {
      // Three applies z before the x and y tilt, which keeps the turn in the ring's plane.
      // RING_TURNS needs an entry for each ring, or the angle becomes NaN.
      ring.rotation.z += RING_TURNS[i]! * dt;
    });
    arcs.forEach((arc, i) => {
      arc.rotation.z += ARC_TURNS[i]! * dt;
    });
    orbA!.opacity = 0.7 + 0.18 * Math.sin(1.25 * t);
    // Overwrites the scale set by glowOrbs; 0.5 repeats that orb's size in ORBS.
    orbs[0]!.scale.setScalar(sizes.ringUnit * (0.5 + 0.016 * Math.sin(0.9 * t)));
    orbB!.opacity = 0.55 + 0.16 * Math.sin(0.95 * t + 1.4);
    orbC!.opacity = 0.16 + 0.06 * Math.sin(0.7 * t + 2.1);
    haze!.opacity = 0.12 + 0.04 * Math.sin(0.4 * t);
    dust.rise(dt);
    dust.points.material.opacity = 0.4 + 0.12 * Math.sin(0.6 * t);
    group.rotation.y = Math.sin(0.12 * t) * 0.03;
  }

  return { group, update };
}
