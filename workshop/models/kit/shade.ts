// Bakes how much of the sky each vertex sees into its tone: dirt and dark gather where no cloth reaches.
import * as THREE from "three";
import { MeshBVH, SAH } from "three-mesh-bvh";
import { type Mesh, vertexCount } from "./mesh.ts";

export interface Shade {
  rays?: number;
  /** how far a surface still shades another */
  reach: number;
  /** 0 leaves the tone, 1 takes the full shadow */
  strength?: number;
}

export function shaded(mesh: Mesh, { rays = 40, reach, strength = 0.7 }: Shade): Mesh {
  const geometry = new THREE.BufferGeometry();
  geometry.setAttribute("position", new THREE.BufferAttribute(new Float32Array(mesh.pos), 3));
  geometry.setIndex(new THREE.BufferAttribute(new Uint32Array(mesh.idx), 1));
  const tree = new MeshBVH(geometry, { strategy: SAH });
  const ray = new THREE.Ray();
  const [normal, side, up] = [new THREE.Vector3(), new THREE.Vector3(), new THREE.Vector3()];
  // cosine-weighted directions on a golden spiral
  const directions = Array.from({ length: rays }, (_, i) => {
    const u = (i + 0.5) / rays;
    const angle = i * 2.399963;
    return [Math.sqrt(u) * Math.cos(angle), Math.sqrt(u) * Math.sin(angle), Math.sqrt(1 - u)];
  });
  const tone = mesh.tone.slice();
  for (let i = 0; i < vertexCount(mesh); i++) {
    normal.fromArray(mesh.nor, 3 * i);
    side.set(0, 1, 0);
    if (Math.abs(normal.y) > 0.8) side.set(1, 0, 0);
    side.cross(normal).normalize();
    up.crossVectors(normal, side);
    ray.origin.fromArray(mesh.pos, 3 * i).addScaledVector(normal, reach * 0.004);
    let open = 0;
    for (const [x, y, z] of directions) {
      ray.direction.set(0, 0, 0).addScaledVector(side, x).addScaledVector(up, y).addScaledVector(normal, z);
      const hit = tree.raycastFirst(ray, THREE.DoubleSide, 0, reach);
      open += hit ? (hit.distance / reach) ** 1.3 : 1;
    }
    tone[i] *= 1 - strength * (1 - open / rays);
  }
  return { ...mesh, tone };
}
