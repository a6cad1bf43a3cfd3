// Who the figures are.
import type { Mesh } from "../kit/mesh.ts";
import { hourglass, scroll } from "./attributes.ts";
import type { Build } from "./body.ts";
import { between, type P3 } from "./field.ts";
import type { Hair } from "./hair.ts";
import { dial, rays72 } from "./nimbus.ts";
import { plinth } from "./plinth.ts";
import type { Pose, Skeleton } from "./pose.ts";
import type { Wings } from "./wings.ts";

export interface Character {
  pose: Pose;
  build: Build;
  /** a name in FACES */
  face: string;
  hair: Hair;
  wings?: Wings;
  /** `held` are the places in the left and the right hand */
  carries: (bones: Skeleton, held: P3[]) => Mesh[];
}

const YOUTH: Build = { shoulders: 1, breast: 0.8, hips: 1 };

export const CHARACTERS: Record<string, Character> = {
  /** reads out the seventy-two names from an open scroll */
  "72-angels": {
    pose: {
      head: { bow: 13, turn: -8, tilt: 3 },
      left: {
        wrist: [0.225, 1.12, 0.24],
        elbow: [0.4, -1, -0.6],
        fingers: [-0.12, 0, 1],
        back: [1, 0, 0.12],
        grip: "rod",
      },
      right: {
        wrist: [-0.225, 1.12, 0.24],
        elbow: [-0.4, -1, -0.6],
        fingers: [0.12, 0, 1],
        back: [-1, 0, 0.12],
        grip: "rod",
      },
      relaxed: 1,
    },
    build: YOUTH,
    face: "serene",
    hair: { length: 0.2, wave: 0.007, waves: 7, twist: 1.5, curl: 0, volume: 0.009 },
    wings: { raised: 1, spread: 1, size: 1.08 },
    carries: ({ head }, [left, right]) => [
      scroll(between(left, right, 0.5), left[0] - right[0], 0.36),
      rays72(head),
      plinth("LXXII · ANGELI"),
    ],
  },
  /** carries the hourglass in one hand and blesses the hour with the other */
  "hour-angels": {
    pose: {
      head: { bow: 16, turn: 10, tilt: -4 },
      left: {
        wrist: [0.13, 1.09, 0.25],
        elbow: [1, -1, -0.3],
        fingers: [-0.9, 0.06, 0.42],
        back: [0.05, -1, 0.1],
        grip: "cradle",
      },
      right: {
        wrist: [-0.25, 1.46, 0.17],
        elbow: [-0.6, -1, 0.1],
        fingers: [0.16, 1, 0.1],
        back: [-0.25, 0.1, -1],
        grip: "blessing",
      },
      relaxed: -1,
    },
    build: YOUTH,
    face: "youth",
    hair: { length: -0.02, wave: 0.008, waves: 6, twist: 2, curl: 0.35, volume: 0.013 },
    wings: { raised: 0.35, spread: 0.8, size: 1.12 },
    carries: ({ head }, [left]) => [hourglass(left, 0.25), dial(head), plinth("HORAE")],
  },
};
