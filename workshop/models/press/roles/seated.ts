// Those who sit: on thrones, benches, beds and on the ground.
import { PEOPLE } from "../../figures/people.ts";
import { POSES, type Pose } from "../../figures/pose.ts";
import type { Role } from "../cast.ts";
import { BEARDED, BOBBED, HOARY, KNOT, LONG, SHORT } from "./hair.ts";
import { bearing, folded, gripping, holding, lifted } from "./poses.ts";

const full = { skirt: 2.3, folds: 21, long: 1.1, sleeves: 2.5 };
const { seated, studying } = POSES;
const lady = { ...PEOPLE.maiden, age: 32, height: 1.71 };
const lord = { ...PEOPLE.warrior, age: 46, muscle: 0.6, weight: 0.62 };

const enthroned = (turn: number, left: Pose["arms"]["left"], right: Pose["arms"]["right"], bow = 3): Pose => ({
  ...seated,
  chest: { bow: 0 },
  head: { bow, turn },
  arms: { left, right },
});

export const SEATED: Record<string, Role> = {
  /** both hands keep a scroll in her lap */
  priestess: {
    person: { ...PEOPLE.maiden, age: 27, height: 1.7 },
    pose: { ...studying, chest: { bow: 0 }, head: { bow: 3 } },
    hair: LONG,
    gown: full,
  },
  /** something upright in each hand */
  sovereign: {
    person: lady,
    pose: enthroned(-12, holding(1, 0.33, 0.98, 0.28), holding(-1, 0.36, 1.0, 0.28)),
    hair: LONG,
    gown: full,
  },
  justice: {
    person: { ...lady, age: 40, shape: { ...PEOPLE.maiden.shape, "head/head-rectangular": 0.4 } },
    pose: enthroned(0, gripping(1, [0.36, 1.12, 0.3], [0, 1, 0]), holding(-1, 0.36, 1.0, 0.28), 0),
    hair: BOBBED,
    gown: full,
  },
  /** bends over what lies in her hands */
  musing: {
    person: { ...PEOPLE.maiden, age: 30, features: { african: 0.6, caucasian: 0.5 }, height: 1.7 },
    pose: {
      ...seated,
      chest: { bow: 7 },
      head: { bow: 25, turn: 4 },
      arms: {
        left: bearing(1, [0.15, 0.8, 0.26], [-0.7, 0.1, 0.7]),
        right: bearing(-1, [-0.15, 0.8, 0.26], [0.7, 0.1, 0.7]),
      },
    },
    hair: LONG,
    gown: full,
  },
  /** sword hand up, the other held out in greeting */
  greeting: {
    person: { ...lady, age: 48 },
    pose: enthroned(6, bearing(1, [0.26, 1.08, 0.42], [0, 0.35, 1]), holding(-1, 0.34, 0.98, 0.26), 2),
    hair: KNOT,
    gown: full,
  },
  lord: {
    person: lord,
    pose: {
      ...enthroned(10, { ...seated.arms.left, wrist: [0.24, 0.66, 0.25] }, holding(-1, 0.34, 1.04, 0.34), 4),
      chest: { bow: 9, turn: 6 },
    },
    hair: [["long", { length: 0.16 }], ["beard", { length: 0.08 }], ["moustache"]],
    gown: full,
  },
  /** two fingers raised, a staff in the left hand */
  prelate: {
    person: { ...PEOPLE.elder, age: 70, weight: 0.6 },
    pose: enthroned(
      0,
      holding(1, 0.36, 1.0, 0.28),
      { ...lifted(-1, [-0.27, 1.17, 0.3], "blessing"), elbow: [-0.7, -1, 0] },
      2,
    ),
    hair: [["short"], ["beard", { length: 0.14 }], ["moustache"]],
    gown: full,
  },
  /** squats on its block, one palm up, the other hand down */
  tempter: {
    person: { ...PEOPLE.warrior, muscle: 1, age: 44 },
    pose: {
      ...enthroned(0, gripping(1, [0.42, 0.72, 0.3], [0.15, -1, 0.1]), lifted(-1, [-0.42, 1.28, 0.18]), 8),
      legs: {
        left: { ankle: [0.24, 0, 0.2], knee: [0.9, 0, 1], toes: [0.7, 0, 1] },
        right: { ankle: [-0.24, 0, 0.2], knee: [-0.9, 0, 1], toes: [-0.7, 0, 1] },
      },
    },
    hair: BEARDED,
    gown: { short: 9, skirt: 1.7 },
  },
  /** holds what is his close to his breast */
  miser: {
    person: { ...lord, age: 56, weight: 0.75, muscle: 0.4 },
    pose: {
      ...seated,
      chest: { bow: 10 },
      head: { bow: 8, turn: -8 },
      arms: {
        left: { ...bearing(1, [0.16, 0.74, 0.28], [-0.85, 0.1, 0.3]), back: [0.2, -0.7, 0.7] },
        right: {
          wrist: [-0.15, 0.93, 0.3],
          elbow: [-1, -0.5, 0],
          fingers: [0.9, 0.1, 0.25],
          back: [-0.1, 0.7, 0.7],
          grip: "cradle",
        },
      },
    },
    hair: SHORT,
    gown: full,
  },
  content: {
    person: { ...PEOPLE.scholar, weight: 0.95, muscle: 0.35, age: 50, features: { caucasian: 1, asian: 0.3 } },
    pose: { ...seated, chest: { bow: -3 }, head: { bow: -2, turn: 8 }, arms: folded(0.86, 0.3) },
    hair: BEARDED,
    gown: full,
  },
  /** on the ground, arms folded over drawn-up knees */
  sulking: {
    person: { ...PEOPLE.youth, features: { caucasian: 1, african: 0.4 } },
    pose: {
      hips: { height: 0.13, shift: [0, -0.12] },
      chest: { bow: 8 },
      head: { bow: 20, turn: -12 },
      arms: folded(0.48, 0.2),
      legs: {
        left: { ankle: [0.14, 0, 0.36], knee: [0.25, 1, 0.2], toes: [0.3, 0, 1] },
        right: { ankle: [-0.1, 0, 0.5], knee: [-0.2, 1, 0.2], toes: [-0.2, 0, 1] },
      },
    },
    hair: SHORT,
    gown: { short: 5, skirt: 1.8 },
  },
  /** crosses two swords before her breast */
  undecided: {
    person: { ...PEOPLE.maiden, features: { asian: 1, caucasian: 0.2 } },
    pose: {
      ...seated,
      chest: { bow: 0 },
      head: { bow: 2 },
      arms: {
        left: gripping(1, [-0.1, 0.93, 0.26], [-0.75, 1, 0], [1, -0.7, 0.2], [-1, 0, 0.3]),
        right: gripping(-1, [0.1, 0.9, 0.31], [0.75, 1, 0], [-1, -0.7, 0.2], [1, 0, 0.3]),
      },
    },
    hair: BOBBED,
    gown: full,
  },
  /** upright in bed, her face in her hands */
  sleepless: {
    person: { ...PEOPLE.maiden, age: 38 },
    pose: {
      hips: { height: 0.5, shift: [0, -0.12] },
      chest: { bow: 16 },
      head: { bow: 30 },
      arms: {
        left: {
          wrist: [0.065, 1.0, 0.26],
          elbow: [0.8, -1, 0.4],
          fingers: [-0.15, 1, -0.1],
          back: [0.35, 0, 1],
          grip: "flat",
        },
        right: {
          wrist: [-0.065, 1.0, 0.26],
          elbow: [-0.8, -1, 0.4],
          fingers: [0.15, 1, -0.1],
          back: [-0.35, 0, 1],
          grip: "flat",
        },
      },
      legs: {
        left: { ankle: [0.09, 0.36, 0.72], knee: [0, 1, 0.2], toes: [0, 1, 0.3] },
        right: { ankle: [-0.09, 0.36, 0.72], knee: [0, 1, 0.2], toes: [0, 1, 0.3] },
      },
    },
    hair: [["long", { length: 0.2 }]],
  },
  /** astride his bench, a hammer over the work */
  smith: {
    person: { ...PEOPLE.youth, age: 33 },
    pose: {
      ...seated,
      chest: { bow: 16 },
      head: { bow: 30, turn: -4 },
      arms: {
        left: gripping(1, [0.1, 0.8, 0.42], [0.2, 1, -0.1]),
        right: gripping(-1, [-0.48, 0.98, 0.26], [0.5, 0.8, 0.5], [-1, -0.4, -0.3], [0.6, 0, 0.4]),
      },
    },
    hair: BEARDED,
    gown: { short: 6, skirt: 1.8, sleeves: 1.7, cuff: 0.55 },
  },
  patriarch: {
    person: PEOPLE.elder,
    pose: enthroned(-14, bearing(1, [0.27, 0.7, 0.34]), { ...seated.arms.right, wrist: [-0.3, 0.64, 0.3] }, 10),
    hair: HOARY,
    gown: full,
  },
};
