// Those who walk, run, ride, fight, dance, kneel or fall.
import { PEOPLE } from "../../figures/people.ts";
import { POSES, type Pose } from "../../figures/pose.ts";
import type { Role } from "../cast.ts";
import { BEARDED, BOBBED, HOARY, LONG, SHORT } from "./hair.ts";
import { astride, bearing, firm, gripping, hanging, holding, lifted, striding } from "./poses.ts";

const tunic = { short: 7, skirt: 1.8, cuff: 0.9 };
const { maiden, youth, warrior, angel, elder, scholar } = PEOPLE;
const lad = { ...angel, female: 0.1, age: 20, muscle: 0.55 };
const knight = { ...warrior, age: 27 };
const mounted = { short: 9, skirt: 1.9, sleeves: 2, cuff: 0.9 };
const reins = holding(1, 0.1, 0.86, 0.36);

const running: Pose["legs"] = {
  left: { ankle: [0.07, 0.2, 0.5], knee: [0.1, 0.3, 1], toes: [0, 0.25, 1] },
  right: { ankle: [-0.08, 0.3, -0.55], knee: [-0.1, -0.4, 1], toes: [0, -1, 0.3] },
};

const kneeling = POSES.kneeling;

export const MOVING: Record<string, Role> = {
  wayfarer: {
    person: { ...elder, age: 60 },
    pose: {
      hips: { turn: -6 },
      chest: { bow: 8, turn: 4 },
      head: { bow: 14, turn: 4 },
      arms: { left: hanging(1, 0.24, 0.2), right: holding(-1, 0.26, 1.14, 0.42) },
      legs: striding,
    },
    hair: HOARY,
  },
  /** bent under what he hugs before him */
  laden: {
    person: { ...youth, muscle: 0.9 },
    pose: {
      hips: { bow: 14 },
      chest: { bow: 36 },
      head: { bow: 40, turn: -10 },
      arms: {
        left: {
          wrist: [0.13, 1.12, 0.62],
          elbow: [0.8, -1, 0],
          fingers: [-0.8, 0.4, 0.4],
          back: [0.3, 0, 1],
          grip: "cradle",
        },
        right: {
          wrist: [-0.13, 1.02, 0.6],
          elbow: [-0.8, -1, 0],
          fingers: [0.8, 0.4, 0.4],
          back: [-0.3, 0, 1],
          grip: "cradle",
        },
      },
      legs: striding,
    },
    hair: SHORT,
    gown: tunic,
  },
  runner: {
    person: lad,
    pose: {
      hips: { bow: 8 },
      chest: { bow: 14, turn: -10 },
      head: { bow: 0, turn: 0 },
      arms: {
        left: gripping(1, [0.24, 1.0, -0.3], [0, 0.4, 1], [0.6, 0, -1]),
        right: gripping(-1, [-0.2, 1.5, 0.5], [0, 1, 0.3], [-0.8, -1, 0]),
      },
      legs: running,
    },
    hair: SHORT,
    gown: tunic,
  },
  /** on tiptoe, arms full, looking back */
  thief: {
    person: { ...youth, age: 30, features: { caucasian: 1 } },
    pose: {
      hips: { turn: 0 },
      chest: { bow: 6, turn: 24 },
      head: { bow: 0, turn: 62 },
      arms: {
        left: gripping(1, [0.2, 1.0, 0.34], [0.25, 1, -0.3]),
        right: gripping(-1, [-0.16, 1.12, 0.36], [0.25, 1, -0.3]),
      },
      legs: {
        left: { ankle: [0.06, 0.2, 0.36], knee: [0.1, 0.4, 1], toes: [0.1, -0.5, 1] },
        right: { ankle: [-0.05, 0.09, -0.2], knee: [-0.1, 0, 1], toes: [-0.1, -0.8, 1] },
      },
    },
    hair: BEARDED,
    gown: tunic,
  },
  /** a staff held across against others */
  defender: {
    person: { ...lad, age: 28, muscle: 0.8 },
    pose: {
      hips: {},
      chest: { bow: 8, turn: -10 },
      head: { bow: 18, turn: -8 },
      arms: {
        left: gripping(1, [0.3, 1.12, 0.4], [-0.6, 0.42, 0]),
        right: gripping(-1, [-0.26, 1.51, 0.4], [-0.6, 0.42, 0], undefined, [0.1, -0.2, 1]),
      },
      legs: firm,
    },
    hair: SHORT,
    gown: tunic,
  },
  /** strikes from above */
  striker: {
    person: { ...youth, age: 21 },
    pose: {
      hips: {},
      chest: { bow: 4, turn: -16 },
      head: { bow: 0, turn: -6 },
      arms: {
        left: gripping(1, [0.12, 1.62, 0.34], [-0.75, 0.55, -0.1], [1, -0.2, 0]),
        right: gripping(-1, [-0.22, 1.85, 0.28], [-0.75, 0.55, -0.1], [-1, -0.2, 0]),
      },
      legs: firm,
    },
    hair: SHORT,
    gown: tunic,
  },
  /** one arm high, the other ready */
  brawler: {
    person: { ...scholar, age: 22, muscle: 0.6, height: 1.72 },
    pose: {
      hips: {},
      chest: { bow: -2, turn: 12 },
      head: { bow: -6, turn: 12 },
      arms: {
        left: lifted(1, [0.38, 1.3, 0.28], "open"),
        right: gripping(-1, [-0.34, 1.72, 0.2], [0.55, 1, 0.1], [-1, -0.4, 0]),
      },
      legs: firm,
    },
    hair: BOBBED,
    gown: tunic,
  },
  /** plays with two things on one leg */
  tumbler: {
    person: { ...lad, age: 23 },
    pose: {
      hips: { tilt: 5 },
      chest: { tilt: -5, turn: 6 },
      head: { bow: 8, turn: -12, tilt: -5 },
      arms: {
        left: bearing(1, [0.36, 1.32, 0.26], [0.3, 0.3, 1]),
        right: bearing(-1, [-0.36, 1.06, 0.3], [-0.3, 0.1, 1]),
      },
      legs: {
        left: { ankle: [0.2, 0.16, 0.2], knee: [0.5, 0.2, 1], toes: [0.5, -0.5, 1] },
        right: { ankle: [-0.03, 0, 0], knee: [-0.2, 0, 1], toes: [-0.3, 0, 1] },
      },
    },
    hair: SHORT,
    gown: tunic,
  },
  /** floats, one leg crossed behind the other */
  whole: {
    person: { ...maiden, age: 26, height: 1.72 },
    pose: {
      hips: { tilt: -5, turn: 10 },
      chest: { tilt: 4 },
      head: { bow: 6, turn: -16, tilt: 4 },
      arms: {
        left: gripping(1, [0.42, 1.2, 0.18], [0.1, 1, 0.1]),
        right: gripping(-1, [-0.42, 1.26, 0.18], [-0.1, 1, 0.1]),
      },
      legs: {
        left: { ankle: [0.0, 0, 0.06], knee: [0.1, 0, 1], toes: [0.1, -0.9, 0.8] },
        right: { ankle: [0.12, 0.28, -0.2], knee: [-0.8, 0, 1], toes: [0.3, -1, 0] },
      },
    },
    hair: [["long", { length: 0.4, wave: 0.015 }]],
    gown: { skirt: 2 },
  },
  /** sword high, leaning into the ride */
  charging: {
    person: knight,
    pose: {
      ...astride,
      chest: { bow: 16, turn: 10 },
      head: { bow: 2, turn: 4 },
      arms: { left: reins, right: gripping(-1, [-0.32, 1.56, 0.16], [0.1, 1, -0.25], [-1, -0.3, 0]) },
    },
    hair: [["long", { length: 0.16 }]],
    gown: mounted,
  },
  /** something borne ahead with care */
  wooer: {
    person: { ...lad, age: 24 },
    pose: {
      ...astride,
      chest: { bow: 0 },
      head: { bow: 6 },
      arms: { left: reins, right: holding(-1, 0.16, 1.1, 0.46) },
    },
    hair: BOBBED,
    gown: mounted,
  },
  /** looks over what lies on his palm */
  offering: {
    person: { ...knight, age: 40 },
    pose: {
      ...astride,
      chest: { bow: 0 },
      head: { bow: 4 },
      arms: { left: reins, right: bearing(-1, [-0.18, 1.02, 0.42]) },
    },
    hair: BEARDED,
    gown: mounted,
  },
  /** rides without reins, arms wide */
  laughing: {
    person: { ...PEOPLE.child, age: 6, height: 1.12 },
    pose: {
      ...astride,
      chest: { bow: -4 },
      head: { bow: -4, turn: 6, tilt: 5 },
      arms: { left: gripping(1, [0.46, 1.24, 0.14], [0, 1, 0]), right: lifted(-1, [-0.5, 1.3, 0.1], "open") },
    },
    hair: [["short"]],
    gown: { short: 6, skirt: 1.7, sleeves: 2, cuff: 0.6 },
  },
  /** prays on one knee */
  kneeler: {
    person: { ...scholar, age: 30, features: { caucasian: 1 } },
    pose: kneeling,
    hair: SHORT,
    gown: { skirt: 1.9 },
  },
  /** hands held up for a gift */
  beggar: {
    person: { ...elder, age: 64, weight: 0.3 },
    pose: {
      ...kneeling,
      chest: { bow: 2 },
      head: { bow: -16, turn: 6 },
      arms: {
        left: bearing(1, [0.1, 1.02, 0.38], [-0.2, 0.35, 1]),
        right: bearing(-1, [-0.1, 1.02, 0.38], [0.2, 0.35, 1]),
      },
    },
    hair: BEARDED,
    gown: { short: 3 },
  },
  /** kneels and pours to either side */
  kindly: {
    person: { ...maiden, age: 24 },
    pose: {
      ...kneeling,
      chest: { bow: 14 },
      head: { bow: 26, turn: -14 },
      arms: {
        left: gripping(1, [0.44, 0.72, 0.3], [0.95, 0.35, 0.1], [0.6, 0.5, -0.6], [0, -0.4, 1]),
        right: gripping(-1, [-0.42, 0.78, 0.36], [-0.95, 0.35, 0.1], [-0.6, 0.5, -0.6], [0, -0.4, 1]),
      },
    },
    hair: LONG,
    gown: { cuff: 0.5, sleeves: 1.8 },
  },
  /** head first through the air */
  plunging: {
    person: { ...warrior, muscle: 0.6 },
    pose: {
      hips: {},
      chest: { bow: 8 },
      head: { bow: -18, turn: 10 },
      arms: { left: lifted(1, [0.42, 1.8, 0.24], "open"), right: lifted(-1, [-0.3, 1.86, 0.3], "open") },
      legs: {
        left: { ankle: [0.18, 0.24, -0.22], knee: [0.4, 0, 1], toes: [0, -1, 0.4] },
        right: { ankle: [-0.2, 0.05, 0.14], knee: [-0.4, 0, 1], toes: [0, -1, 0.5] },
      },
    },
    hair: SHORT,
    gown: tunic,
  },
  /** laid out in prayer */
  effigy: {
    person: { ...warrior, age: 40 },
    pose: {
      hips: {},
      chest: {},
      head: {},
      arms: {
        left: {
          wrist: [0.03, 1.2, 0.2],
          elbow: [1, -0.6, 0.2],
          fingers: [-0.06, 0.9, 0.5],
          back: [1, 0.1, 0.1],
          grip: "flat",
        },
        right: {
          wrist: [-0.03, 1.2, 0.2],
          elbow: [-1, -0.6, 0.2],
          fingers: [0.06, 0.9, 0.5],
          back: [-1, 0.1, 0.1],
          grip: "flat",
        },
      },
      legs: {
        left: { ankle: [0.08, 0, 0], knee: [0.1, 0, 1], toes: [0.2, -0.6, 1] },
        right: { ankle: [-0.08, 0, 0], knee: [-0.1, 0, 1], toes: [-0.2, -0.6, 1] },
      },
    },
    hair: BEARDED,
    gown: { skirt: 1.3, folds: 13 },
  },
};
