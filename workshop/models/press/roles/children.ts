// Boys, girls, and hands that reach out of clouds.
import { PEOPLE } from "../../figures/people.ts";
import { contrapposto } from "../../figures/pose.ts";
import type { Role } from "../cast.ts";
import { LONG, SHORT } from "./hair.ts";
import { bearing, gripping, hanging, lifted, striding } from "./poses.ts";

const { child } = PEOPLE;
const short = { short: 6, skirt: 1.8, cuff: 0.8 };

export const CHILDREN: Record<string, Role> = {
  /** gives with both hands */
  boy: {
    person: { ...child, age: 10, height: 1.36, female: 0, weight: 0.5 },
    pose: {
      ...contrapposto(1),
      chest: { bow: 8 },
      head: { bow: 14 },
      arms: {
        left: bearing(1, [0.07, 1.16, 0.42], [-0.3, 0.1, 1]),
        right: bearing(-1, [-0.07, 1.16, 0.42], [0.3, 0.1, 1]),
      },
    },
    hair: SHORT,
    gown: short,
  },
  /** hands held out */
  girl: {
    person: { ...child, age: 7, height: 1.16, female: 1 },
    pose: {
      ...contrapposto(-1),
      head: { bow: -12 },
      arms: {
        left: bearing(1, [0.13, 1.2, 0.4], [-0.2, 0.3, 1]),
        right: bearing(-1, [-0.13, 1.2, 0.4], [0.2, 0.3, 1]),
      },
    },
    hair: [["long", { length: 0.2 }]],
    gown: { short: 2, cuff: 0.8 },
  },
  /** skips with lifted arms */
  skipping: {
    person: { ...child, age: 8, height: 1.22, female: 0.6 },
    pose: {
      hips: {},
      chest: { bow: -4 },
      head: { bow: -10, turn: 14, tilt: 5 },
      arms: { left: lifted(1, [0.42, 1.72, 0.1]), right: lifted(-1, [-0.4, 1.66, 0.16]) },
      legs: { ...striding, left: { ankle: [0.1, 0.24, 0.24], knee: [0.2, 0.2, 1], toes: [0.1, -0.4, 1] } },
    },
    hair: [["long", { length: 0.14 }]],
    gown: short,
  },
  /** the same, closed round something upright */
  granter: {
    person: { ...PEOPLE.angel, height: 1.8 },
    pose: {
      ...contrapposto(1),
      head: {},
      arms: { left: hanging(1), right: gripping(-1, [-0.66, 1.3, 0.16], [0, 1, 0], [0, -1, -0.2], [-1, 0, 0.3]) },
    },
    hair: LONG,
    gown: { sleeves: 2.6, cuff: 0.8 },
  },
  /** only this arm is seen: the palm bears what a cloud gives */
  giver: {
    person: { ...PEOPLE.angel, height: 1.8 },
    pose: {
      ...contrapposto(1),
      head: {},
      arms: { left: hanging(1), right: { ...bearing(-1, [-0.66, 1.3, 0.16], [-1, 0.05, 0.1]), elbow: [0, -1, -0.2] } },
    },
    hair: LONG,
    gown: { sleeves: 2.6, cuff: 0.8 },
  },
};
