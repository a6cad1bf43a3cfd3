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
  /** leaves out triangles that nobody can see from outside */
  drop?: boolean;
}

export function shaded(mesh: Mesh, { rays = 40, reach, strength = 0.7, drop }: Shade): Mesh {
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
  const seen = new Uint8Array(tone.length);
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
      const hit = tree.raycastFirst(ray, THREE.DoubleSide, 0, drop ? Number.POSITIVE_INFINITY : reach);
      if (!hit) seen[i] = 1;
      open += hit ? Math.min(1, hit.distance / reach) ** 1.3 : 1;
    }
    tone[i] *= 1 - strength * (1 - open / rays);
  }
  return { ...mesh, tone, idx: drop ? visible(mesh, seen, reach / 15) : mesh.idx };
}

/** Leaves out small triangles none of whose neighbours is seen: few rays miss a narrow view, and large ones are walls. */
function visible({ pos, idx }: Mesh, seen: Uint8Array, small: number): number[] {
  let known = seen;
  for (let round = 0; round < 2; round++) {
    const wider = known.slice();
    for (let i = 0; i < idx.length; i += 3) {
      const [a, b, c] = [idx[i], idx[i + 1], idx[i + 2]];
      const long = Math.max(Math.abs(pos[3 * a] - pos[3 * b]), Math.abs(pos[3 * a + 1] - pos[3 * b + 1]));
      const large =
        Math.max(long, Math.abs(pos[3 * a] - pos[3 * c]), Math.abs(pos[3 * a + 1] - pos[3 * c + 1])) > small;
      if (large || known[a] || known[b] || known[c]) wider[a] = wider[b] = wider[c] = 1;
    }
    known = wider;
  }
  return idx.filter((_, i) => known[idx[i - (i % 3)]]);
}
