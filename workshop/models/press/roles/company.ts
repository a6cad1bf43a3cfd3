// Persons in their poses, for every deck.
import { PEOPLE } from "../../figures/people.ts";
import { contrapposto, POSES } from "../../figures/pose.ts";
import type { Role } from "../cast.ts";
import { hanging, holding, toast, walking } from "./poses.ts";

const shorn = { length: 0.05 };

export const COMPANY: Record<string, Role> = {
  wanderer: {
    person: { ...PEOPLE.angel, female: 0.15 },
    pose: walking,
    hair: [["short"]],
    gown: { short: 7, skirt: 1.9, sleeves: 2.4, cuff: 0.9 },
  },
  page: {
    person: PEOPLE.angel,
    pose: {
      ...contrapposto(1),
      head: { bow: 8, turn: -14, tilt: -3 },
      arms: { left: hanging(1), right: holding(-1, 0.17, 1.2, 0.32) },
    },
    hair: [["long", { length: 0.16 }]],
    gown: { short: 6, skirt: 1.8 },
  },
  hermit: {
    person: PEOPLE.elder,
    pose: {
      ...contrapposto(1),
      chest: { bow: 8 },
      head: { bow: 22, turn: -6 },
      arms: { left: holding(1, 0.28, 1.12, 0.3), right: holding(-1, 0.24, 1.5, 0.36) },
    },
    hair: [["long", { length: 0.2 }], ["beard", { length: 0.2 }], ["moustache"]],
  },
  dancer: { person: PEOPLE.maiden, pose: toast(-1, -10, 1.62), hair: [["long", { length: 0.34 }]] },
  singer: {
    person: { ...PEOPLE.maiden, height: 1.7 },
    pose: toast(1, 12, 1.64),
    hair: [["long", { length: 0.42, wave: 0.014 }]],
  },
  guest: { person: { ...PEOPLE.maiden, height: 1.72, weight: 0.55 }, pose: toast(-1, 14, 1.7), hair: [["back"]] },
  /** pours from one hand into the other */
  pouring: {
    person: PEOPLE.angel,
    pose: {
      ...contrapposto(-1),
      head: { bow: 12, turn: 10, tilt: 3 },
      arms: { left: holding(1, 0.25, 0.98, 0.3), right: holding(-1, 0.25, 1.24, 0.3) },
    },
    hair: [["long", { length: 0.3 }]],
  },
  /** astride, reins in the left hand */
  rider: {
    person: { ...PEOPLE.warrior, age: 26 },
    pose: {
      hips: { height: 0.62, shift: [0, -0.05] },
      chest: { bow: 2, turn: -6 },
      head: { bow: 2, turn: -16 },
      arms: { left: holding(1, 0.1, 0.86, 0.36), right: holding(-1, 0.3, 1.16, 0.3) },
      legs: {
        left: { ankle: [0.3, 0.02, 0.12], knee: [0.65, 0.1, 1], toes: [0.3, -0.1, 1] },
        right: { ankle: [-0.3, 0.02, 0.12], knee: [-0.65, 0.1, 1], toes: [-0.3, -0.1, 1] },
      },
    },
    hair: [["long", { length: 0.16 }]],
    gown: { short: 9, skirt: 1.9, sleeves: 2, cuff: 0.9 },
  },
  mourner: {
    person: { ...PEOPLE.warrior, muscle: 0.6 },
    pose: {
      ...POSES.standing,
      chest: { bow: 10 },
      head: { bow: 24, turn: 0 },
      arms: { left: hanging(1, 0.2, 0.16), right: hanging(-1, 0.2, 0.16) },
    },
    hair: [
      ["long", { length: 0.2 }],
      ["beard", shorn],
    ],
  },
};
