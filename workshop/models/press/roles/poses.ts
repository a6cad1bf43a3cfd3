// How the company holds its arms and legs: pieces from which roles are put together.
import { cross, dot, type P3, plus, unit } from "../../figures/field.ts";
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

/** A fist round a shaft that points along `shaft`, thumb first; the fingers reach towards `ahead`. */
export const gripping = (
  side: 1 | -1,
  wrist: P3,
  shaft: P3,
  elbow: P3 = [side * 0.8, -1, -0.3],
  ahead: P3 = [-side * 0.25, 0, 1],
): Arm => {
  const along = unit(shaft);
  const fingers = unit(plus(ahead, along, -dot(ahead, along)));
  return {
    wrist,
    elbow,
    fingers,
    back: side > 0 ? cross(along, fingers) : cross(fingers, along),
    grip: "rod",
  };
};

/** A hand that bears something on its palm. */
export const bearing = (side: 1 | -1, wrist: P3, fingers: P3 = [-side * 0.3, 0.1, 1]): Arm => ({
  wrist,
  elbow: [side * 0.7, -1, -0.4],
  fingers,
  back: [0, -1, 0.1],
  grip: "cradle",
});

/** An open hand lifted, its palm turned to whoever stands before. */
export const lifted = (side: 1 | -1, wrist: P3, grip = "flat"): Arm => ({
  wrist,
  elbow: [side, -0.6, -0.2],
  fingers: [side * 0.25, 1, 0.1],
  back: [0, 0.1, -1],
  grip,
});

/** Folded before the breast, `high` over the floor. */
export const folded = (high: number, ahead = 0.25): Pose["arms"] => ({
  left: {
    wrist: [-0.07, high, ahead],
    elbow: [1, -0.7, 0.1],
    fingers: [-1, 0.15, -0.2],
    back: [0, 0.3, 1],
    grip: "open",
  },
  right: {
    wrist: [0.07, high - 0.055, ahead + 0.05],
    elbow: [-1, -0.7, 0.1],
    fingers: [1, 0.15, -0.25],
    back: [0, 0.3, 1],
    grip: "open",
  },
});

/** Crossed behind the back. */
export const bound: Pose["arms"] = {
  left: { wrist: [0.03, 0.97, -0.2], elbow: [1, 0, -0.5], fingers: [-0.8, -0.6, 0], back: [0, 0, -1], grip: "open" },
  right: { wrist: [-0.03, 1.0, -0.23], elbow: [-1, 0, -0.5], fingers: [0.8, -0.6, 0], back: [0, 0, -1], grip: "open" },
};

export const astride: Pick<Pose, "hips" | "legs"> = {
  hips: { height: 0.62, shift: [0, -0.05] },
  legs: {
    left: { ankle: [0.3, 0.02, 0.12], knee: [0.65, 0.1, 1], toes: [0.3, -0.1, 1] },
    right: { ankle: [-0.3, 0.02, 0.12], knee: [-0.65, 0.1, 1], toes: [-0.3, -0.1, 1] },
  },
};

/** Legs apart, ready to ward off or to strike. */
export const firm: Pose["legs"] = {
  left: { ankle: [0.26, 0, 0.14], knee: [0.5, 0, 1], toes: [0.5, 0, 1] },
  right: { ankle: [-0.26, 0, -0.12], knee: [-0.6, 0, 1], toes: [-0.7, 0, 1] },
};
