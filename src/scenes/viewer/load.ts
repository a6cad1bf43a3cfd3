import type { Object3D } from "three";
import { MeshoptDecoder } from "three/addons/libs/meshopt_decoder.module.js";
import { GLTFLoader } from "three/addons/loaders/GLTFLoader.js";

const loader = new GLTFLoader().setMeshoptDecoder(MeshoptDecoder);

/** The model at an address, or nothing when it is no longer wanted once it could be asked for. */
export async function loadModel(url: string, wanted: () => boolean): Promise<Object3D | undefined> {
  await MeshoptDecoder.ready;
  return wanted() ? (await loader.loadAsync(url)).scene : undefined;
}
