// How the company holds its arms and legs: pieces from which roles are put together.
import { type Arm, contrapposto, POSES, type Pose } from "../../figures/pose.ts";

/** An arm that hangs at rest; `side` is 1 for the left. */
export const hanging = (side: 1 | -1, out = 0.265, forward = 0.08): Arm => ({
  ...POSES.standing.arms[side > 0 ? "left" : "right"],
  wrist: [side * out, 0.87, forward],
});

/** A hand closed round something upright. */
export const holding = (side: 1 | -1, x: number, y: number, z: number, out = 0.8): Arm => ({
  wrist: [side * x, y, z],
  elbow: [side * out, -1, -0.3],
  fingers: [-side * 0.25, 0, 1],
  back: [side, 0, 0.2],
  grip: "rod",
});

export const striding: Pose["legs"] = {
  left: { ankle: [0.08, 0, 0.3], knee: [0.12, 0, 1], toes: [0.2, 0.05, 1] },
  right: { ankle: [-0.08, 0.09, -0.3], knee: [-0.1, -0.1, 1], toes: [-0.15, -0.6, 1] },
};

export const walking: Pose = {
  hips: { turn: -6 },
  chest: { bow: 2, turn: 8 },
  head: { bow: -8, turn: 8, tilt: 3 },
  arms: {
    left: { wrist: [0.2, 1.4, 0.2], elbow: [1, -1, 0.1], fingers: [-0.4, 0.5, 0.5], back: [0.4, 0.1, 1], grip: "rod" },
    right: holding(-1, 0.24, 1.08, 0.42),
  },
  legs: striding,
};

export const toast = (side: 1 | -1, turn: number, high: number): Pose => {
  const [up, down] = [holding(side, 0.2, high, 0.3), hanging(-side as 1 | -1, 0.26, 0.1)];
  return {
    ...contrapposto(side),
    head: { bow: -6, turn, tilt: side * 3 },
    arms: side > 0 ? { left: up, right: down } : { left: down, right: up },
  };
};
