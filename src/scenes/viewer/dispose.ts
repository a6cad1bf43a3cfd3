import { type BufferGeometry, type Material, type Object3D, Texture } from "three";

/** Frees the geometries, materials and textures of everything under `root`. */
export function disposeTree(root: Object3D): void {
  root.traverse((part) => {
    const { geometry, material } = part as { geometry?: BufferGeometry; material?: Material | Material[] };
    geometry?.dispose();
    for (const one of material ? [material].flat() : []) {
      // A texture that others share as well is drawn anew for them from its picture.
      for (const value of Object.values(one)) if (value instanceof Texture) value.dispose();
      one.dispose();
    }
  });
}
