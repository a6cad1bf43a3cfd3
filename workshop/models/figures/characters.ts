// Who the statues are.
import { hourglass, scroll } from "./attributes.ts";
import { between } from "./field.ts";
import { COPE } from "./mantles.ts";
import { feeling } from "./moods.ts";
import { dial, rays72 } from "./nimbus.ts";
import { PEOPLE } from "./people.ts";
import { plinth } from "./plinth.ts";
import { contrapposto, POSES } from "./pose.ts";
import { type Character, headOf } from "./statue.ts";
import { book, spear } from "./things.ts";

export const CHARACTERS: Record<string, Character> = {
  /** reads out the seventy-two names from an open scroll */
  "72-angels": {
    person: feeling(PEOPLE.angel, "serene"),
    pose: {
      ...POSES.reading,
      hips: { shift: [-0.012, 0], tilt: -4, turn: 3 },
      chest: { bow: 1 },
      head: { bow: 12, turn: -6, tilt: 3 },
      gaze: { bow: 14 },
      // the names need room
      arms: {
        left: { ...POSES.reading.arms.left, wrist: [0.245, 1.09, 0.24] },
        right: { ...POSES.reading.arms.right, wrist: [-0.245, 1.09, 0.24] },
      },
    },
    hair: [["waved"]],
    wings: { raised: 1, spread: 1, size: 1.08 },
    gown: { close: "L", skirt: 2, folds: 13, long: 1.03 },
    carries: ([left, right], figure) => [
      scroll(between(left, right, 0.5), left[0] - right[0], 0.36),
      rays72(headOf(figure)),
      plinth("LXXII · ANGELI"),
    ],
  },
  /** carries the hourglass in one hand and blesses the hour with the other */
  "hour-angels": {
    person: feeling(PEOPLE.youth, "serene"),
    pose: {
      ...POSES.blessing,
      chest: { tilt: -1, turn: 2 },
      head: { bow: 8, turn: 12, tilt: -3 },
      gaze: { bow: 8, turn: 6 },
      arms: {
        left: {
          wrist: [0.2, 1.06, 0.27],
          elbow: [1, -1, -0.3],
          fingers: [-0.6, 0.06, 0.75],
          back: [0.05, -1, 0.1],
          grip: "cradle",
        },
        right: POSES.blessing.arms.right,
      },
    },
    hair: [["short", { length: 0.05, wide: 0.0062, count: 620, waves: 0.035 }]],
    wings: { raised: 0.35, spread: 0.8, size: 1.12 },
    gown: { close: "R", cuff: 0.5, sleeves: 1.7 },
    mantle: {},
    carries: ([left], figure) => [
      hourglass([left[0], left[1] + 0.012, left[2]], 0.23),
      dial(headOf(figure)),
      plinth("HORAE"),
    ],
  },
  /** blesses, under high wings */
  angel: {
    person: PEOPLE.angel,
    pose: POSES.blessing,
    hair: [["long", { length: 0.3 }]],
    wings: { raised: 1, spread: 0.9, size: 1.05 },
    gown: { close: "R" },
  },
  /** a guardian with a spear, his wings at rest */
  guardian: {
    person: PEOPLE.youth,
    pose: POSES.guarding,
    // close, tight curls
    hair: [["short", { length: 0.04, wide: 0.0052, count: 800, wave: 0.006, waves: 0.028 }]],
    wings: { raised: 0.3, spread: 0.7, size: 1.1 },
    gown: { close: "L", cuff: 0.45, sleeves: 1.6 },
    carries: ([, right]) => [spear(right, 2.2)],
  },
  /** an old man in a mantle */
  prophet: {
    person: PEOPLE.elder,
    pose: POSES.standing,
    hair: [["long", { length: 0.2 }], ["beard", { length: 0.16 }], ["moustache"]],
    mantle: {},
    sandals: true,
  },
  /** enthroned, in a heavy bordered cope */
  king: {
    person: feeling(PEOPLE.king, "stern"),
    pose: POSES.seated,
    hair: [["long", { length: 0.14 }], ["beard", { length: 0.09 }], ["moustache"]],
    cloak: COPE,
  },
  warrior: {
    person: PEOPLE.warrior,
    pose: POSES.guarding,
    hair: [["short"], ["beard", { length: 0.05 }], ["moustache", { length: 0.045 }]],
    armour: true,
    cloak: { long: 1.05 },
    sandals: true,
    carries: ([, right]) => [spear(right, 2.15)],
  },
  /** kneels in prayer under a veil */
  maiden: { person: PEOPLE.maiden, pose: POSES.kneeling, hair: [["back"]], veil: {} },
  sibyl: {
    person: PEOPLE.sibyl,
    pose: POSES.reading,
    hair: [["back"]],
    gown: { close: "L" },
    mantle: {},
    veil: { long: 0.75 },
    carries: ([left, right]) => [scroll(between(left, right, 0.5), left[0] - right[0], 0.34)],
  },
  scholar: {
    person: PEOPLE.scholar,
    pose: POSES.studying,
    hair: [["back"], ["beard", { length: 0.09, count: 60 }], ["moustache"]],
    carries: ([left, right]) => [book([0, (left[1] + right[1]) / 2 + 0.035, left[2] + 0.01], left[0] - right[0])],
  },
  /** a small winged messenger, always clothed */
  putto: {
    person: PEOPLE.child,
    pose: { ...POSES.blessing, ...contrapposto(1) },
    hair: [["short"]],
    wings: { raised: 0.4, spread: 0.8, size: 0.8 },
  },
};
