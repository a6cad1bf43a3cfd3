// Turns the bones of a shaped body into a pose: every bone gets a rotation from rest and a new place for its joint.
import { Matrix4, Quaternion, Vector3 } from "three";
import type { P3 } from "./field.ts";
import { GRIPS } from "./grips.ts";
import { bones, skin } from "./human.ts";
import type { Arm, Leg, Pose, Turn } from "./pose.ts";

const index = new Map(bones.map((bone, i) => [bone.name, i]));
const UP = new Vector3(0, 1, 0);
const vector = (p: P3): Vector3 => new Vector3(...p);
const radians = (degrees: number): number => (degrees * Math.PI) / 180;
const about = (axis: Vector3, degrees: number): Quaternion => new Quaternion().setFromAxisAngle(axis, radians(degrees));

export const turned = ({ bow = 0, turn = 0, tilt = 0 }: Turn): Quaternion =>
  about(UP, turn)
    .multiply(about(new Vector3(1, 0, 0), bow))
    .multiply(about(new Vector3(0, 0, 1), -tilt));

/** A rotation as a frame: x runs along `along`, y as near to `side` as possible. */
function frame(along: Vector3, side: Vector3): Quaternion {
  const x = along.clone().normalize();
  const z = x.clone().cross(side).normalize();
  return new Quaternion().setFromRotationMatrix(new Matrix4().makeBasis(x, z.clone().cross(x), z));
}

/** The rotation that takes one frame to another. */
const fromTo = (a: Quaternion, b: Quaternion): Quaternion => b.clone().multiply(a.clone().invert());

/** The part of a rotation that turns about an axis, by a share. */
function twist(q: Quaternion, axis: Vector3, share: number): Quaternion {
  const sign = q.w < 0 ? -1 : 1;
  const half = Math.atan2(sign * new Vector3(q.x, q.y, q.z).dot(axis), sign * q.w);
  return new Quaternion().setFromAxisAngle(axis, 2 * half * share);
}

/** How far each bone has turned from rest, and where its joint is now. */
export interface Bones {
  readonly rest: Vector3[];
  readonly turns: Quaternion[];
  readonly places: Vector3[];
}

export class Skeleton implements Bones {
  /** where joints lie in the shaped body at rest */
  readonly rest: Vector3[];
  private readonly ends: Vector3[];
  readonly turns: Quaternion[];
  readonly places: Vector3[];
  /** this person's size against the 1.75 m for which poses are written */
  readonly size: number;
  private readonly floor: number;

  constructor(pos: Float32Array, pose: Pose) {
    const middle = (list: number[]): Vector3 =>
      list
        .reduce((sum, i) => sum.add(new Vector3(pos[3 * i], pos[3 * i + 1], pos[3 * i + 2])), new Vector3())
        .divideScalar(list.length);
    this.rest = bones.map((bone) => middle(bone.head));
    this.ends = bones.map((bone) => middle(bone.tail));
    this.turns = bones.map(() => new Quaternion());
    this.places = this.rest.map((p) => p.clone());
    let [low, high] = [9, -9];
    for (const i of skin.from) [low, high] = [Math.min(low, pos[3 * i + 1]), Math.max(high, pos[3 * i + 1])];
    this.size = (high - low) / 1.75;
    this.floor = low;
    this.stand(pose);
    this.trunk(pose);
    this.leg("L", pose.legs.left);
    this.leg("R", pose.legs.right);
    this.arm("L", pose.arms.left);
    this.arm("R", pose.arms.right);
  }

  place(name: string): Vector3 {
    return this.places[index.get(name)!];
  }

  turnOf(name: string): Quaternion {
    return this.turns[index.get(name)!];
  }

  restOf(name: string): Vector3 {
    return this.rest[index.get(name)!];
  }

  /** The same bones on their way from rest (0), standing on the floor, into the pose (1). */
  halfway(t: number): Bones {
    const turns = this.turns.map((turn) => new Quaternion().slerp(turn, t));
    const places = this.rest.map((p) => p.clone());
    places[0].y -= this.floor;
    places[0].lerp(this.places[0], t);
    for (let i = 1; i < bones.length; i++) {
      const { parent } = bones[i];
      places[i].sub(this.rest[parent]).applyQuaternion(turns[parent]).add(places[parent]);
    }
    return { rest: this.rest, turns, places };
  }

  /** Sets how a bone is turned and carries everything that hangs on it. */
  private set(name: string, turn: Quaternion): void {
    const first = index.get(name)!;
    const change = turn.clone().multiply(this.turns[first].clone().invert());
    const moved = new Set([first]);
    this.turns[first] = turn.clone();
    for (let i = first + 1; i < bones.length; i++) {
      const parent = bones[i].parent;
      if (!moved.has(parent)) continue;
      moved.add(i);
      this.turns[i].premultiply(change);
      this.places[i]
        .copy(this.rest[i])
        .sub(this.rest[parent])
        .applyQuaternion(this.turns[parent])
        .add(this.places[parent]);
    }
  }

  private ankle(side: string, leg: Leg): Vector3 {
    const sole = this.restOf(`foot.${side}`).y - this.floor;
    return vector(leg.ankle)
      .multiplyScalar(this.size)
      .add(new Vector3(0, sole, 0));
  }

  /** Puts the hips where the pose wants them, or as high as both legs allow. */
  private stand({ hips, legs }: Pose): void {
    this.set("root", turned(hips));
    const [left, right] = [this.place("upperleg01.L"), this.place("upperleg01.R")];
    const middle = left.clone().add(right).multiplyScalar(0.5);
    const [x, z] = (hips.shift ?? [0, 0]).map((v) => v * this.size);
    const move = new Vector3(x - middle.x, 0, z - middle.z);
    if (hips.height !== undefined) move.y = hips.height * this.size - middle.y;
    else {
      const room = (["L", "R"] as const).map((side) => {
        const hip = this.place(`upperleg01.${side}`).clone().add(move);
        const ankle = this.ankle(side, side === "L" ? legs.left : legs.right);
        const long = this.reach(side, ["upperleg01", "lowerleg01", "foot"]) * 0.998;
        return ankle.y + Math.sqrt(Math.max(0, long ** 2 - (hip.x - ankle.x) ** 2 - (hip.z - ankle.z) ** 2)) - hip.y;
      });
      move.y = Math.min(...room);
    }
    for (const p of this.places) p.add(move);
  }

  private reach(side: string, [a, b, c]: string[]): number {
    const [p, q, r] = [a, b, c].map((n) => this.restOf(`${n}.${side}`));
    return p.distanceTo(q) + q.distanceTo(r);
  }

  /** The spine runs evenly from the hips to the chest, the neck from the chest to the head. */
  private trunk({ hips, chest, head }: Pose): void {
    const spread = (names: string[], from: Quaternion, to: Quaternion): void => {
      names.forEach((name, i) => {
        this.set(name, from.clone().slerp(to, (i + 1) / names.length));
      });
    };
    spread(["spine05", "spine04", "spine03", "spine02", "spine01"], turned(hips), turned(chest));
    spread(["neck01", "neck02", "neck03", "head"], turned(chest), turned(head));
  }

  /** The bend in a limb of two bones: the way up to the middle, the way from there on, and where the bend points. */
  private bent(from: Vector3, to: Vector3, hint: Vector3, upper: number, lower: number): [Vector3, Vector3, Vector3] {
    const way = to.clone().sub(from);
    const reach = Math.min(way.length(), (upper + lower) * 0.999);
    way.normalize();
    const along = (upper ** 2 - lower ** 2 + reach ** 2) / (2 * reach);
    const side = hint.clone().addScaledVector(way, -hint.dot(way)).normalize();
    const middle = way
      .clone()
      .multiplyScalar(along)
      .addScaledVector(side, Math.sqrt(Math.max(0, upper ** 2 - along ** 2)));
    return [middle, way.multiplyScalar(reach).sub(middle), side];
  }

  /** Turns a bone in two halves, so that the flesh between them follows a twist evenly. */
  private halves(first: string, second: string, turn: Quaternion, base: Quaternion, axis: Vector3): void {
    const relative = base.clone().invert().multiply(turn);
    this.set(first, turn.clone().multiply(twist(relative, axis, -0.5)));
    this.set(second, turn);
  }

  private leg(side: "L" | "R", leg: Leg): void {
    const [hip, knee, ankle] = ["upperleg01", "lowerleg01", "foot"].map((n) => this.restOf(`${n}.${side}`));
    const [thigh, shin] = [knee.clone().sub(hip), ankle.clone().sub(knee)];
    const from = this.place(`upperleg01.${side}`);
    const [upper, lower, front] = this.bent(
      from,
      this.ankle(side, leg),
      vector(leg.knee),
      thigh.length(),
      shin.length(),
    );
    // the knee cap of the body at rest looks where its foot points
    const ahead = this.ends[index.get(`foot.${side}`)!].clone().sub(ankle).setY(0);
    const turnThigh = fromTo(frame(thigh, ahead), frame(upper, front));
    const turnShin = fromTo(frame(shin, ahead), frame(lower, front));
    this.halves(`upperleg01.${side}`, `upperleg02.${side}`, turnThigh, this.turnOf("root"), thigh.clone().normalize());
    this.set(`lowerleg01.${side}`, turnShin);
    const toes = vector(leg.toes).normalize();
    const top = toes.y < -0.9 ? vector(leg.knee) : UP;
    this.set(`foot.${side}`, fromTo(frame(ahead, UP), frame(toes, top)));
    // on a raised heel the toes stay on the floor
    const lift = Math.min(55, Math.max(0, (-Math.asin(toes.y) * 180) / Math.PI));
    const across = toes.clone().cross(top).normalize();
    for (const toe of [1, 2, 3, 4, 5])
      this.set(`toe${toe}-1.${side}`, about(across, lift).multiply(this.turnOf(`foot.${side}`)));
  }

  private arm(side: "L" | "R", arm: Arm): void {
    const [shoulder, elbow, wrist] = ["upperarm01", "lowerarm01", "wrist"].map((n) => this.restOf(`${n}.${side}`));
    const [upper, fore] = [elbow.clone().sub(shoulder), wrist.clone().sub(elbow)];
    const hinge = upper.clone().cross(fore);
    const goal = vector(arm.wrist).multiplyScalar(this.size);
    const chest = this.turnOf("spine01").clone();
    const solve = () =>
      this.bent(this.place(`upperarm01.${side}`), goal, vector(arm.elbow), upper.length(), fore.length());
    // a raised arm takes collar bone and shoulder blade with it
    const raised = new Quaternion().setFromUnitVectors(
      upper.clone().applyQuaternion(chest).normalize(),
      solve()[0].normalize(),
    );
    const lift = solve()[0].normalize().y > upper.y / upper.length() ? 1 : 0.55;
    this.set(`clavicle.${side}`, new Quaternion().slerp(raised, 0.16 * lift).multiply(chest));
    this.set(`shoulder01.${side}`, new Quaternion().slerp(raised, 0.3 * lift).multiply(chest));
    const [a, b] = solve();
    const bend = a.clone().cross(b);
    const turnUpper = fromTo(frame(upper, hinge), frame(a, bend));
    const turnFore = fromTo(frame(fore, hinge), frame(b, bend));
    this.halves(
      `upperarm01.${side}`,
      `upperarm02.${side}`,
      turnUpper,
      this.turnOf(`shoulder01.${side}`).clone(),
      upper.clone().normalize(),
    );
    // the forearm follows the hand's turn
    const hand = fromTo(this.handAtRest(side), frame(vector(arm.fingers), vector(arm.back)));
    const axis = fore.clone().normalize();
    const roll = turnFore.clone().invert().multiply(hand);
    this.set(`lowerarm01.${side}`, turnFore.clone().multiply(twist(roll, axis, 0.3)));
    this.set(`lowerarm02.${side}`, turnFore.clone().multiply(twist(roll, axis, 0.75)));
    this.set(`wrist.${side}`, hand);
    this.grip(side, arm.grip);
  }

  /** Along the middle finger, and out of the back of the hand. */
  private handAtRest(side: "L" | "R"): Quaternion {
    const [wrist, index, middle, little] = ["wrist", "finger2-1", "finger3-1", "finger5-1"].map((n) =>
      this.restOf(`${n}.${side}`),
    );
    const along = middle.clone().sub(wrist);
    const back = along.clone().cross(index.clone().sub(little));
    return frame(along, side === "R" ? back : back.negate());
  }

  private grip(side: "L" | "R", name: string): void {
    const { fingers, spread, thumb } = GRIPS[name];
    const [roll, ...ways] = thumb;
    const hand = this.turnOf(`wrist.${side}`).clone();
    const rest = this.handAtRest(side);
    const sign = side === "L" ? 1 : -1;
    /** From the hand's own axes (along the fingers, out of its back, towards the thumb) to the body at rest. */
    const own = (x: number, y: number, z: number): Vector3 => new Vector3(x, y, sign * z).applyQuaternion(rest);
    const way = (bone: string): Vector3 => this.ends[index.get(bone)!].clone().sub(this.rest[index.get(bone)!]);
    const across = own(0, 0, 1);
    fingers.forEach((bends, f) => {
      // a fist brings the fingers together, an open hand fans them out
      const fan = radians((1.2 - f) * spread);
      let bent = 0;
      bends.forEach((degrees, j) => {
        bent += radians(degrees);
        const bone = `finger${f + 2}-${j + 1}.${side}`;
        const goal = own(Math.cos(bent) * Math.cos(fan), -Math.sin(bent), Math.cos(bent) * Math.sin(fan));
        const hinge = own(-Math.sin(fan), 0, Math.cos(fan));
        this.set(bone, hand.clone().multiply(fromTo(frame(way(bone), across), frame(goal, hinge))));
      });
    });
    let turn = about(own(1, 0, 0), sign * roll);
    ways.forEach((goal, j) => {
      const bone = `finger1-${j + 1}.${side}`;
      const now = way(bone).applyQuaternion(turn).normalize();
      turn = new Quaternion().setFromUnitVectors(now, own(...goal).normalize()).multiply(turn);
      this.set(bone, hand.clone().multiply(turn));
    });
  }
}
