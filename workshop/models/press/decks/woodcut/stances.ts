// How the woodcut's people stand, sit and hold things, and how their clothes are cut.
import { PEOPLE } from "../../../figures/people.ts";
import { type Arm, contrapposto, POSES, type Pose } from "../../../figures/pose.ts";
import type { Role } from "../../cast.ts";

export const SHORT = { short: 7, skirt: 1.9, sleeves: 2.2 };
export const ROBE = { skirt: 2.4, folds: 21, long: 1.08, sleeves: 2.5 };
export const beard = (length: number): Role["hair"] => [["beard", { length }], ["moustache"]];

export const raised = (side: 1 | -1, x: number, y: number, z: number, grip = "rod"): Arm => ({
  wrist: [side * x, y, z],
  elbow: [side, -0.8, -0.1],
  fingers: [-side * 0.2, 0.75, 0.6],
  back: [side * 0.5, -0.3, -0.6],
  grip,
});
/** On the thigh of somebody seated. */
export const resting = (side: 1 | -1): Arm => POSES.seated.arms[side > 0 ? "left" : "right"];
export const akimbo = (side: 1 | -1): Arm => ({
  wrist: [side * 0.2, 1.03, 0.08],
  elbow: [side, 0.1, -0.5],
  fingers: [-side, -0.4, 0.4],
  back: [0.2 * side, 0.5, 1],
  grip: "open",
});
export const seated = (left: Arm, right: Arm, turn = 0, bow = 2): Pose => ({
  ...POSES.seated,
  chest: { bow: 0 },
  head: { bow, turn },
  arms: { left, right },
});
export const standing = (left: Arm, right: Arm, head: Pose["head"], free: 1 | -1 = 1): Pose => ({
  ...contrapposto(free),
  head,
  arms: { left, right },
});
const joined: Pose["arms"] = POSES.kneeling.arms;
export const praying = (turn: number): Pose => ({
  ...contrapposto(1),
  head: { bow: -14, turn },
  arms: {
    left: { ...joined.left, wrist: [0.03, 1.26, 0.27] },
    right: { ...joined.right, wrist: [-0.03, 1.26, 0.27] },
  },
});

export const man = (age: number): Role["person"] => ({ ...PEOPLE.warrior, age, muscle: 0.6, weight: 0.5 });
