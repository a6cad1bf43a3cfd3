// Pages, knights, queens and kings in their poses.
import { PEOPLE } from "../../../figures/people.ts";
import type { Role } from "../../cast.ts";
import { astride, gripping, holding } from "../../roles/poses.ts";
import { akimbo, beard, ROBE, raised, resting, SHORT, seated, standing } from "./stances.ts";

const { angel, warrior, scholar } = PEOPLE;

export const COURTIERS: Record<string, Role> = {
  /** pages: one leans on what he holds, one carries it on the shoulder, one lifts it before his eyes */
  squire: {
    person: { ...PEOPLE.shepherd, age: 21 },
    pose: standing(holding(1, 0.1, 1.1, 0.34), holding(-1, 0.1, 1.0, 0.34), { bow: 6, turn: 22 }),
    hair: [["short"]],
    gown: { ...SHORT, short: 8 },
  },
  armiger: {
    person: { ...angel, female: 0.2 },
    pose: standing(akimbo(1), holding(-1, 0.26, 1.24, 0.24), { bow: 2, turn: 20 }, -1),
    hair: [["long", { length: 0.15 }]],
    gown: { ...SHORT, short: 6 },
  },
  finder: {
    person: { ...angel, female: 0.3, age: 19 },
    pose: standing(akimbo(1), { ...raised(-1, 0.26, 1.5, 0.3, "rod") }, { bow: -6, turn: -20, tilt: -3 }),
    hair: [["long", { length: 0.13, wave: 0.016 }]],
    gown: { ...SHORT, short: 7 },
  },
  /** a knight with his arm raised */
  lancer: {
    person: { ...warrior, age: 30 },
    pose: {
      hips: { height: 0.62, shift: [0, -0.05] },
      chest: { bow: 4, turn: 4 },
      head: { bow: 2, turn: 12 },
      arms: {
        left: holding(1, 0.1, 0.86, 0.36),
        right: gripping(-1, [-0.42, 1.46, -0.04], [-0.3, 0.6, 0.75], [-1, -0.3, -0.4]),
      },
      legs: {
        left: { ankle: [0.3, 0.02, 0.12], knee: [0.65, 0.1, 1], toes: [0.3, -0.1, 1] },
        right: { ankle: [-0.3, 0.02, 0.12], knee: [-0.65, 0.1, 1], toes: [-0.3, -0.1, 1] },
      },
    },
    hair: [["short"], ["beard", { length: 0.05 }]],
    gown: { short: 9, skirt: 1.9, sleeves: 2, cuff: 0.9 },
  },
  /** shows what he carries before his breast */
  bringer: {
    person: { ...angel, female: 0.1, age: 30 },
    pose: {
      ...astride,
      chest: { bow: 2, turn: -6 },
      head: { bow: 6, turn: -18 },
      arms: { left: holding(1, 0.1, 0.86, 0.36), right: holding(-1, 0.4, 0.98, 0.26) },
    },
    hair: [["long", { length: 0.13 }]],
    gown: { short: 9, skirt: 1.9, sleeves: 2, cuff: 0.9 },
  },
  queen: {
    person: PEOPLE.queen,
    pose: seated(resting(1), holding(-1, 0.3, 0.94, 0.32), -18),
    hair: [["long", { length: 0.34 }]],
    gown: ROBE,
  },
  dowager: {
    person: { ...PEOPLE.weaver, features: { caucasian: 1 } },
    pose: seated({ ...resting(1), wrist: [0.06, 0.72, 0.26] }, holding(-1, 0.36, 1.06, 0.24), 14),
    hair: [["back"]],
    gown: ROBE,
  },
  king: {
    person: PEOPLE.king,
    pose: seated({ ...resting(1), wrist: [0.24, 0.66, 0.2] }, holding(-1, 0.36, 0.98, 0.28), 18),
    hair: [["long", { length: 0.16 }], ...beard(0.1)],
    gown: { ...ROBE, short: 2 },
  },
  prince: {
    person: { ...PEOPLE.cellarer, age: 44 },
    pose: seated(resting(1), holding(-1, 0.33, 0.86, 0.34), -14),
    hair: [["long", { length: 0.18, wave: 0.014 }]],
    gown: { ...ROBE, short: 2 },
  },
  burgher: {
    person: { ...scholar, features: { caucasian: 1 }, age: 60, weight: 0.7 },
    pose: seated(resting(1), holding(-1, 0.33, 0.86, 0.34), -14),
    hair: [["long", { length: 0.14 }], ...beard(0.12)],
    gown: { ...ROBE, short: 2 },
  },
};
