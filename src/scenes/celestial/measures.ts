import { MathUtils, type PerspectiveCamera } from "three";

/** The layer's sizes in scene units, taken from the view that it has to fill. */
export type Measures = {
  /** of the base plane behind the origin */
  zDepth: number;
  /** half the view at the base plane */
  halfW: number;
  halfH: number;
  unit: number;
  /** the unit of rings, arcs and orbs, which can be enlarged */
  ringUnit: number;
};

export function measure(camera: PerspectiveCamera, bgBoost?: number): Measures {
  const distance = Math.max(2, camera.position.length());
  const zDepth = Math.max(1.1, 0.6 * distance);
  const halfH = Math.tan(MathUtils.degToRad(camera.fov) / 2) * (distance + zDepth);
  const halfW = halfH * camera.aspect;
  const unit = Math.max(halfH, halfW);
  return { zDepth, halfW, halfH, unit, ringUnit: unit * Math.max(0.5, bgBoost || 1) };
}
