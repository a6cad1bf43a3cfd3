import { Box3, MathUtils, type Object3D, type PerspectiveCamera, Vector3 } from "three";
import type { BookViewerOptions } from "./options.ts";

/** The container's size when the viewer was mounted. */
export type Frame = { width: number; height: number };

const PHONE_WIDTH = 640;
const NEAREST = 2.4;

/** Centres the model and brings it and the camera to where the whole of it is seen as the options ask. */
export function place(model: Object3D, camera: PerspectiveCamera, frame: Frame, options: BookViewerOptions): void {
  const box = new Box3().setFromObject(model);
  const size = box.getSize(new Vector3());
  const centre = box.getCenter(new Vector3());
  if (options.angelMode) {
    settle(model, centre, (options.angelScale || 5.6) / Math.max(size.y, 0.001), 0);
    standBefore(camera, frame);
  } else if (options.fit) {
    settle(model, centre, 1, options.rotationY ?? 0);
    camera.position.set(0, 0, fitDistance(size, frame, options.fitScale));
    camera.lookAt(0, 0, 0);
  } else {
    const longest = Math.max(size.x, size.y, size.z, 0.001);
    settle(model, centre, (options.scale || 4.6) / longest, options.rotationY ?? -0.22);
  }
}

/** Scales and turns the model about its own middle, which comes to the origin. */
function settle(model: Object3D, centre: Vector3, scale: number, turn: number) {
  model.scale.multiplyScalar(scale);
  model.rotation.y += turn;
  model.position
    .sub(centre)
    .multiplyScalar(scale)
    .applyAxisAngle(new Vector3(0, 1, 0), turn);
}

function standBefore(camera: PerspectiveCamera, { width }: Frame) {
  const phone = width < PHONE_WIDTH;
  camera.fov = phone ? 38 : 33;
  camera.position.set(0, 0.2, phone ? 10.3 : 11.1);
  camera.lookAt(0, 0.12, 0);
  camera.updateProjectionMatrix();
}

/** How far away the larger of height and width fills the frame, times `fitScale`; below 1 it comes nearer than that. */
function fitDistance(size: { x: number; y: number }, frame: Frame, fitScale?: number): number {
  const fitted = Math.max(size.y, (size.x * frame.height) / frame.width);
  return Math.max(NEAREST, (fitted / 2 / Math.tan(MathUtils.degToRad(15))) * (fitScale || 0.82));
}
