// Where the joints are. A pose names what matters (where the hands go, how the head is held); the rest follows.
import { cross, type Frame, length, minus, type P3, plus, turned, unit } from "./field.ts";

export interface Arm {
  wrist: P3;
  /** roughly where the elbow points, seen from the line between shoulder and wrist */
  elbow: P3;
  /** the way the fingers point, and the way the back of the hand faces */
  fingers: P3;
  back: P3;
  /** a name in GRIPS */
  grip: string;
}

export interface Pose {
  head: { bow: number; turn: number; tilt: number };
  /** the figure's left (+x) and right (-x) */
  left: Arm;
  right: Arm;
  /** the relaxed leg: +1 left, -1 right */
  relaxed: 1 | -1;
}

export interface Skeleton {
  head: Frame;
  /** by side: index 0 is +x, index 1 is -x */
  shoulder: P3[];
  elbow: P3[];
  wrist: P3[];
  hip: P3[];
  knee: P3[];
  ankle: P3[];
}

const UPPER_ARM = 0.285;
const FOREARM = 0.262;

/** The elbow of an arm of fixed length; a wrist out of reach is drawn in. */
function bendArm(shoulder: P3, { wrist, elbow }: Arm): { elbow: P3; wrist: P3 } {
  const way = minus(wrist, shoulder);
  const reach = Math.min(length(way), (UPPER_ARM + FOREARM) * 0.995);
  const along = unit(way);
  const a = (UPPER_ARM ** 2 - FOREARM ** 2 + reach ** 2) / (2 * reach);
  const side = unit(cross(cross(along, unit(elbow)), along));
  return {
    elbow: plus(plus(shoulder, along, a), side, Math.sqrt(Math.max(0, UPPER_ARM ** 2 - a ** 2))),
    wrist: plus(shoulder, along, reach),
  };
}

export function skeleton(pose: Pose): Skeleton {
  const sides = [1, -1];
  const arms = [pose.left, pose.right];
  // a raised hand takes the shoulder with it
  const shoulder = sides.map((s, i): P3 => [s * 0.172, 1.42 + 0.05 * Math.max(0, arms[i].wrist[1] - 1.4), -0.012]);
  const bent = arms.map((arm, i) => bendArm(shoulder[i], arm));
  const free = (s: number): boolean => s === pose.relaxed;
  return {
    head: turned([-0.004, 1.656, 0.036], pose.head.bow, pose.head.turn, pose.head.tilt),
    shoulder,
    elbow: bent.map((b) => b.elbow),
    wrist: bent.map((b) => b.wrist),
    hip: sides.map((s): P3 => [s * 0.088, 0.955, 0]),
    knee: sides.map((s): P3 => (free(s) ? [s * 0.112, 0.53, 0.15] : [s * 0.092, 0.51, 0.02])),
    ankle: sides.map((s): P3 => (free(s) ? [s * 0.15, 0.095, 0.06] : [s * 0.095, 0.085, -0.02])),
  };
}
