// Persons in their poses, for this deck alone.
import { PEOPLE } from "../../../figures/people.ts";
import { contrapposto, POSES } from "../../../figures/pose.ts";
import type { Role } from "../../cast.ts";
import { gripping, hanging, holding, walking } from "../../roles/poses.ts";
import { COURTIERS } from "./courtiers.ts";
import { akimbo, beard, man, praying, ROBE, raised, resting, SHORT, seated, standing } from "./stances.ts";

const { angel, maiden, warrior, youth, sibyl, child } = PEOPLE;

export const WOODCUT_ROLES: Record<string, Role> = {
  ...COURTIERS,
  fool: {
    person: { ...PEOPLE.shepherd, age: 40 },
    pose: walking,
    hair: [["short"], ...beard(0.07)],
    gown: { ...SHORT, short: 8 },
  },
  juggler: {
    person: { ...angel, female: 0.1 },
    pose: standing(holding(1, 0.3, 1.02, 0.34), raised(-1, 0.34, 1.42, 0.22), { bow: 8, turn: 24, tilt: 4 }),
    hair: [["long", { length: 0.14, wave: 0.016 }]],
    gown: { ...SHORT, short: 5 },
  },
  abbess: {
    person: { ...sibyl, age: 58, features: { caucasian: 1 } },
    pose: { ...POSES.studying, head: { bow: 6, turn: 22, tilt: 2 } },
    hair: [["back"]],
    gown: ROBE,
  },
  empress: {
    person: { ...PEOPLE.queen, age: 30 },
    pose: seated(holding(1, 0.32, 0.92, 0.3), holding(-1, 0.32, 0.86, 0.28), 10),
    hair: [["long", { length: 0.36, wave: 0.014 }]],
    gown: ROBE,
  },
  emperor: {
    person: { ...PEOPLE.king, age: 64 },
    pose: seated(resting(1), holding(-1, 0.22, 1.02, 0.36), -16),
    hair: [["long", { length: 0.2 }], ...beard(0.16)],
    gown: ROBE,
  },
  pontiff: {
    person: PEOPLE.sage,
    pose: seated(holding(1, 0.36, 1.0, 0.26), { ...POSES.blessing.arms.right, wrist: [-0.25, 1.16, 0.28] }, -8),
    hair: [["long", { length: 0.14 }], ...beard(0.2)],
    gown: ROBE,
  },
  /** seen from behind */
  acolyte: {
    person: man(30),
    pose: { ...POSES.kneeling, head: { bow: -16, turn: 16 } },
    hair: [["short"]],
    gown: ROBE,
  },
  suitor: {
    person: { ...angel, female: 0.1 },
    pose: standing(akimbo(1), hanging(-1, 0.24, 0.14), { bow: 4, turn: -26, tilt: -4 }),
    hair: [["long", { length: 0.14 }]],
    gown: SHORT,
  },
  matron: {
    person: PEOPLE.mother,
    pose: standing(
      { ...raised(1, 0.36, 1.38, 0.22, "open"), fingers: [0.9, 0.1, 0.4], back: [0, 1, 0.2] },
      hanging(-1),
      {
        bow: 2,
        turn: 26,
      },
    ),
    hair: [["back"]],
    gown: ROBE,
  },
  bride: {
    person: { ...maiden, age: 24 },
    pose: standing(
      hanging(1),
      { ...raised(-1, 0.32, 1.2, 0.26, "open"), fingers: [-0.9, 0.1, 0.5], back: [0, 1, 0.2] },
      {
        bow: 4,
        turn: -24,
      },
    ),
    hair: [["long", { length: 0.42 }]],
    gown: ROBE,
  },
  cupid: {
    person: { ...child, age: 8, height: 1.2 },
    pose: {
      ...walking,
      head: { bow: 20, turn: 0 },
      arms: { left: holding(1, 0.16, 1.18, 0.56), right: holding(-1, 0.24, 1.36, 0.14) },
    },
    hair: [["short"]],
    gown: SHORT,
  },
  victor: {
    person: { ...warrior, age: 27 },
    pose: standing(akimbo(1), holding(-1, 0.36, 1.16, 0.28), { bow: 2, turn: -10 }),
    hair: [["long", { length: 0.2, wave: 0.014 }]],
    gown: SHORT,
  },
  judge: {
    person: { ...maiden, age: 36 },
    pose: seated(holding(1, 0.34, 1.08, 0.3), holding(-1, 0.34, 0.96, 0.3), 0),
    hair: [["long", { length: 0.3 }]],
    gown: ROBE,
  },
  tamer: {
    person: { ...maiden, age: 27, muscle: 0.6 },
    pose: standing(
      {
        wrist: [0.22, 1.08, 0.4],
        elbow: [1, -0.6, -0.3],
        fingers: [0.15, -0.5, 0.8],
        back: [0.9, 0.5, 0],
        grip: "open",
      },
      {
        wrist: [0.02, 1.02, 0.42],
        elbow: [-1, -0.4, -0.2],
        fingers: [0.5, -0.4, 0.7],
        back: [-0.4, 0.9, 0],
        grip: "open",
      },
      { bow: 10, turn: -14, tilt: -4 },
    ),
    hair: [["long", { length: 0.3, wave: 0.014 }]],
    gown: ROBE,
  },
  /** turned over by the card */
  hanged: {
    person: { ...angel, female: 0.1 },
    pose: {
      hips: {},
      chest: {},
      head: { bow: -4, turn: 0 },
      arms: {
        left: {
          wrist: [0.05, 0.98, -0.2],
          elbow: [1, 0, -0.3],
          fingers: [-1, -0.2, 0],
          back: [0, 0, -1],
          grip: "open",
        },
        right: {
          wrist: [-0.05, 0.98, -0.2],
          elbow: [-1, 0, -0.3],
          fingers: [1, -0.2, 0],
          back: [0, 0, -1],
          grip: "open",
        },
      },
      legs: {
        left: { ankle: [-0.12, 0.4, -0.1], knee: [1, 0.2, 0.25], toes: [-0.7, -0.5, 0.3] },
        right: { ankle: [-0.04, 0, 0], knee: [-0.1, 0, 1], toes: [-0.1, -0.8, 0.8] },
      },
    },
    hair: [["short"]],
    gown: { ...SHORT, short: 9, sleeves: 1.8 },
  },
  devil: {
    person: { ...warrior, age: 40, muscle: 0.8 },
    pose: standing(holding(1, 0.38, 1.2, 0.2), raised(-1, 0.4, 1.52, 0.1, "open"), { bow: 4, turn: 0 }),
    hair: [["short"], ["beard", { length: 0.1 }]],
    gown: { ...SHORT, short: 9 },
  },
  imp: {
    person: { ...youth, muscle: 0.5, features: { caucasian: 1 } },
    pose: {
      ...contrapposto(1),
      head: { bow: -10, turn: -20 },
      arms: {
        left: { wrist: [0.06, 1, -0.18], elbow: [1, 0, -0.3], fingers: [-1, -0.3, 0], back: [0, 0, -1], grip: "open" },
        right: {
          wrist: [-0.06, 1, -0.18],
          elbow: [-1, 0, -0.3],
          fingers: [1, -0.3, 0],
          back: [0, 0, -1],
          grip: "open",
        },
      },
    },
    hair: [["short"]],
    gown: { ...SHORT, short: 9, sleeves: 1.7, cuff: 0.5 },
  },
  /** turned over by the card, arms stretched towards the ground */
  falling: {
    person: man(28),
    pose: {
      hips: { height: 0.8, bow: 10 },
      chest: { bow: 8 },
      head: { bow: -24, turn: 8 },
      arms: {
        left: {
          wrist: [0.3, 1.84, 0.22],
          elbow: [1, 0.1, 0.3],
          fingers: [0.2, 1, 0.2],
          back: [0, 0, -1],
          grip: "open",
        },
        right: {
          wrist: [-0.34, 1.78, 0.3],
          elbow: [-1, 0.1, 0.3],
          fingers: [-0.2, 1, 0.2],
          back: [0, 0, -1],
          grip: "open",
        },
      },
      legs: {
        left: { ankle: [0.24, 0.2, -0.2], knee: [0.5, 0, 1], toes: [0.2, -0.7, 0.6] },
        right: { ankle: [-0.12, 0.05, 0.3], knee: [-0.3, 0, 1], toes: [-0.1, -0.7, 0.6] },
      },
    },
    hair: [["short"]],
    gown: SHORT,
  },
  /** on one knee at the water, a jug in each hand */
  bearer: {
    person: { ...maiden, age: 22 },
    pose: {
      ...POSES.kneeling,
      chest: { bow: 12 },
      head: { bow: 14, turn: 10 },
      arms: {
        left: gripping(1, [0.28, 0.74, 0.42], [0.8, -0.56, 0.12], [0.7, 0.3, -0.6], [0.2, 0.4, 1]),
        right: gripping(-1, [-0.3, 0.8, 0.34], [-0.8, -0.56, 0.12], [-0.7, 0.3, -0.6], [-0.2, 0.4, 1]),
      },
    },
    hair: [["long", { length: 0.4, wave: 0.014 }]],
    gown: { ...ROBE, long: 1 },
  },
  twin: {
    person: { ...child, age: 10, height: 1.38 },
    pose: standing(
      { ...raised(1, 0.4, 1.22, 0.16, "open"), fingers: [0.9, 0.1, 0.3], back: [0, 1, 0.1] },
      hanging(-1),
      {
        bow: 0,
        turn: 24,
      },
    ),
    hair: [["short"]],
    gown: { ...SHORT, short: 8 },
  },
  sister: {
    person: { ...child, age: 10, height: 1.36, female: 1 },
    pose: standing(
      hanging(1),
      { ...raised(-1, 0.34, 1.0, 0.22, "open"), fingers: [-0.9, 0.2, 0.4], back: [0, 1, 0.1] },
      {
        bow: 0,
        turn: -24,
      },
    ),
    hair: [["long", { length: 0.2 }]],
    gown: { ...SHORT, short: 6 },
  },
  herald: {
    person: angel,
    pose: {
      ...contrapposto(1),
      chest: { bow: 12 },
      head: { bow: 12, turn: -18 },
      arms: { left: holding(1, 0.02, 1.36, 0.3), right: holding(-1, 0.26, 1.28, 0.42) },
    },
    hair: [["long", { length: 0.24, wave: 0.016 }]],
  },
  risen: { person: PEOPLE.ascetic, pose: praying(14), hair: [["long", { length: 0.14 }], ...beard(0.14)], gown: ROBE },
  wakened: { person: { ...maiden, age: 28 }, pose: praying(-14), hair: [["long", { length: 0.4 }]], gown: ROBE },
  /** on one foot, the other leg crossed behind */
  world: {
    person: { ...maiden, age: 25 },
    pose: {
      hips: { shift: [0.02, 0], tilt: 6 },
      chest: { tilt: -6, turn: 6 },
      head: { bow: 4, turn: 20, tilt: 4 },
      arms: { left: holding(1, 0.34, 1.16, 0.22), right: holding(-1, 0.34, 1.22, 0.2) },
      legs: {
        left: { ankle: [0.02, 0, 0.02], knee: [0.1, 0, 1], toes: [0.15, -0.1, 1] },
        right: { ankle: [0.14, 0.24, -0.24], knee: [-0.7, 0, 1], toes: [0.3, -1, 0.1] },
      },
    },
    hair: [["long", { length: 0.4, wave: 0.014 }]],
    gown: { ...ROBE, short: 4, skirt: 1.9, long: 1 },
  },
};
