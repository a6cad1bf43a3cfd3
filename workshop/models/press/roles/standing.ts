// Those who stand: quietly, at work, or with something to say.
import { PEOPLE } from "../../figures/people.ts";
import { type Arm, contrapposto, POSES, type Pose } from "../../figures/pose.ts";
import type { Role } from "../cast.ts";
import { BEARDED, BOBBED, KNOT, LONG, SHORT } from "./hair.ts";
import { bearing, bound, folded, gripping, hanging, holding, lifted } from "./poses.ts";

const tunic = { short: 6, skirt: 1.8, cuff: 0.92 };
const { maiden, youth, warrior, angel, scholar } = PEOPLE;
const man = { ...angel, female: 0.1, age: 27, muscle: 0.6, height: 1.78 };

const standing = (free: 1 | -1, head: Pose["head"], left: Arm, right: Arm, chest: Pose["chest"] = {}): Pose => {
  const stance = contrapposto(free);
  return { ...stance, chest: { ...stance.chest, ...chest }, head, arms: { left, right } };
};

/** Both arms thrown up. */
const hailing: Pose = standing(
  1,
  { bow: -16, turn: -4 },
  lifted(1, [0.4, 1.86, 0.14]),
  lifted(-1, [-0.38, 1.88, 0.14]),
);

/** A hand held out to somebody beside. */
const reaching = (side: 1 | -1): Arm => ({
  wrist: [side * 0.5, 1.05, 0.16],
  elbow: [side * 0.3, -1, -0.3],
  fingers: [side, -0.15, 0.2],
  back: [0, 1, 0.25],
  grip: "open",
});

export const STANDING: Record<string, Role> = {
  /** one hand to the sky, a finger to the ground */
  magician: {
    person: { ...man, age: 31 },
    pose: standing(
      1,
      { bow: 0, turn: 4 },
      {
        wrist: [0.36, 0.9, 0.24],
        elbow: [1, -0.2, -0.4],
        fingers: [0.25, -1, 0.25],
        back: [0.9, 0.2, 0.3],
        grip: "pointing",
      },
      gripping(-1, [-0.4, 1.9, 0.1], [0.06, 1, 0.05], [-1, 0, 0.2]),
    ),
    hair: SHORT,
    gown: { sleeves: 2.5 },
  },
  lover: { person: man, pose: standing(-1, { bow: 2, turn: 34 }, reaching(1), hanging(-1)), hair: SHORT, gown: tunic },
  beloved: { person: maiden, pose: standing(1, { bow: 4, turn: -34 }, hanging(1), reaching(-1)), hair: LONG },
  /** arms spread over those below */
  guardian: {
    person: angel,
    pose: standing(
      1,
      { bow: 24 },
      {
        wrist: [0.52, 1.3, 0.26],
        elbow: [0.5, -0.6, -0.6],
        fingers: [0.7, -0.2, 0.6],
        back: [0.1, 1, -0.1],
        grip: "open",
      },
      {
        wrist: [-0.52, 1.3, 0.26],
        elbow: [-0.5, -0.6, -0.6],
        fingers: [-0.7, -0.2, 0.6],
        back: [-0.1, 1, -0.1],
        grip: "open",
      },
    ),
    hair: [["long", { length: 0.24, wave: 0.014 }]],
  },
  trumpeter: {
    person: angel,
    pose: standing(
      1,
      { bow: -4 },
      gripping(1, [0.05, 1.47, 0.33], [0, 0.25, 1], undefined, [-1, 0, 0]),
      gripping(-1, [-0.05, 1.53, 0.5], [0, 0.25, 1], undefined, [1, 0, 0]),
    ),
    hair: [["long", { length: 0.24, wave: 0.014 }]],
  },
  /** bends down with both hands to a beast's jaws */
  gentle: {
    person: { ...maiden, height: 1.7 },
    pose: standing(
      1,
      { bow: 34, turn: 4 },
      { wrist: [0.12, 0.98, 0.5], elbow: [1, -0.3, -0.3], fingers: [-0.1, -0.5, 1], back: [0.3, 1, 0.4], grip: "open" },
      {
        wrist: [-0.12, 1.06, 0.5],
        elbow: [-1, -0.3, -0.3],
        fingers: [0.1, -0.4, 1],
        back: [-0.3, 1, 0.4],
        grip: "open",
      },
      { bow: 22 },
    ),
    hair: KNOT,
  },
  suspended: {
    person: { ...man, age: 24 },
    pose: {
      hips: {},
      chest: {},
      head: { bow: 2, turn: 6 },
      arms: bound,
      legs: {
        left: { ankle: [0.03, 0, 0], knee: [0, 0, 1], toes: [0, -0.7, 1] },
        right: { ankle: [0.1, 0.44, -0.08], knee: [-1, 0, 0.5], toes: [0.9, -0.5, 0] },
      },
    },
    hair: SHORT,
    gown: { sleeves: 1.8, short: 9 },
  },
  captive: {
    person: { ...maiden, age: 25 },
    pose: { ...contrapposto(1), head: { bow: 16, turn: -8 }, arms: bound },
    hair: BOBBED,
  },
  /** turns a crank with both hands */
  fortune: {
    person: { ...maiden, height: 1.72, age: 30 },
    pose: standing(
      -1,
      { bow: 4, turn: 0 },
      gripping(1, [0.16, 1.06, 0.42], [1, 0.1, 0], undefined, [0, -0.2, 1]),
      gripping(-1, [-0.14, 1.16, 0.42], [1, 0.1, 0], undefined, [0, -0.2, 1]),
    ),
    hair: KNOT,
  },
  /** both hands on a pole: to push a boat, to mow */
  poling: {
    person: { ...warrior, age: 52, muscle: 0.7 },
    pose: standing(
      -1,
      { bow: 14, turn: 14 },
      gripping(1, [0.12, 1.0, 0.4], [-0.66, 0.75, 0]),
      gripping(-1, [-0.2, 1.36, 0.4], [-0.66, 0.75, 0]),
      { bow: 10, turn: 8 },
    ),
    hair: BEARDED,
    gown: tunic,
  },
  /** rests on a staff with both hands */
  leaning: {
    person: { ...youth, age: 34 },
    pose: standing(1, { bow: 8, turn: -32 }, holding(1, 0.03, 1.14, 0.36), holding(-1, 0.03, 1.24, 0.36), { bow: 9 }),
    hair: BEARDED,
    gown: tunic,
  },
  /** both hands on something tall, eyes on its tip */
  gazing: {
    person: { ...angel, age: 18, height: 1.7, female: 0.3 },
    pose: standing(1, { bow: -18, turn: 2 }, holding(1, 0.02, 1.04, 0.36), holding(-1, 0.02, 1.26, 0.36), { bow: -3 }),
    hair: BOBBED,
    gown: tunic,
  },
  /** holds a small thing up to the light */
  showing: {
    person: { ...angel, age: 17, height: 1.68, features: { asian: 1, caucasian: 0.3 } },
    pose: standing(
      -1,
      { bow: -6, turn: -8 },
      bearing(1, [0.1, 1.22, 0.34], [-0.6, 0.2, 0.7]),
      bearing(-1, [-0.15, 1.42, 0.38], [0.2, 0.6, 0.8]),
    ),
    hair: SHORT,
    gown: tunic,
  },
  merchant: {
    person: { ...scholar, age: 42, features: { african: 0.5, caucasian: 0.6 } },
    pose: standing(1, { bow: 2, turn: 24 }, holding(1, 0.34, 1.24, 0.22), bearing(-1, [-0.2, 1.08, 0.34])),
    hair: BEARDED,
    gown: { sleeves: 2.5 },
  },
  /** chisel and mallet */
  mason: {
    person: { ...youth, age: 40 },
    pose: standing(
      -1,
      { bow: -8, turn: 6 },
      gripping(1, [0.16, 1.38, 0.46], [0, 1, -0.3]),
      gripping(-1, [-0.46, 1.46, 0.22], [0.3, 1, 0.2], [-1, -0.6, 0]),
    ),
    hair: SHORT,
    gown: { ...tunic, cuff: 0.55, sleeves: 1.7 },
  },
  /** a staff at his side, for those who look away from us */
  watcher: { person: { ...warrior, age: 50 }, pose: POSES.guarding, hair: BOBBED },
  driver: {
    person: { ...warrior, age: 30 },
    pose: standing(1, { bow: 0 }, { ...hanging(1), wrist: [0.3, 1.0, 0.3] }, holding(-1, 0.3, 1.16, 0.34)),
    hair: BOBBED,
  },
  pledging: {
    person: { ...maiden, age: 22 },
    pose: standing(-1, { bow: 2, turn: -4 }, holding(1, 0.16, 1.2, 0.4), hanging(-1)),
    hair: LONG,
  },
  /** both hands on a hilt, looks over the shoulder */
  alert: {
    person: { ...angel, age: 19, height: 1.72, female: 0.25 },
    pose: standing(
      1,
      { bow: -2, turn: -52 },
      gripping(1, [0.1, 1.2, 0.36], [0.12, 1, 0]),
      gripping(-1, [0.06, 1.31, 0.37], [0.12, 1, 0]),
      {
        turn: 14,
      },
    ),
    hair: SHORT,
    gown: tunic,
  },
  reader: { person: { ...scholar, age: 58 }, pose: POSES.reading, hair: BEARDED },
  /** scales in one hand; the other lets something fall */
  almoner: {
    person: { ...scholar, age: 52, height: 1.78, features: { caucasian: 1 } },
    pose: standing(1, { bow: 18, turn: -18 }, holding(1, 0.32, 1.36, 0.26), {
      wrist: [-0.34, 1.1, 0.36],
      elbow: [-0.8, -1, -0.2],
      fingers: [-0.2, -0.35, 1],
      back: [-0.1, 1, 0.3],
      grip: "open",
    }),
    hair: BEARDED,
    gown: { sleeves: 2.5 },
  },
  /** a bird on her fist */
  falconer: {
    person: { ...maiden, age: 36, height: 1.73 },
    pose: standing(1, { bow: 2, turn: 28 }, gripping(1, [0.3, 1.22, 0.3], [-0.2, 0, 1], undefined, [-1, 0, 0]), {
      ...hanging(-1),
      wrist: [-0.3, 0.98, 0.14],
    }),
    hair: KNOT,
    gown: { sleeves: 2.5, skirt: 2, folds: 21 },
  },
  hailing: { person: man, pose: hailing, hair: SHORT, gown: tunic },
  mother: { person: { ...maiden, age: 29 }, pose: hailing, hair: LONG },
  /** a shawl drawn close */
  freezing: {
    person: { ...maiden, age: 44, weight: 0.35 },
    pose: { ...standing(1, { bow: 22, turn: 8 }, hanging(1), hanging(-1), { bow: 10 }), arms: folded(1.18, 0.22) },
    hair: BOBBED,
  },
};
