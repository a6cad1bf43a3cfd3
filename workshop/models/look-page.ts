// Runs in the browser: one canvas per angle.
import * as THREE from "three";
import { MeshoptDecoder } from "three/addons/libs/meshopt_decoder.module.js";
import { GLTFLoader } from "three/addons/loaders/GLTFLoader.js";
import { LIGHTS, lit } from "./look-lights.ts";

export interface Job {
  /** the GLB, base64 */
  file: string;
  light: string;
  /** turns of the model in degrees, one picture for each */
  angles: number[];
  /** pixels */
  size: number;
  /** 1 shows the whole model */
  close: number;
  /** height of the camera, as a share of its distance */
  high: number;
  /** sideways and upwards, in model units */
  shift: number[];
  /** resting rotation in radians */
  pose: number[];
}

async function show({ file, light, angles, size, close, high, shift, pose }: Job): Promise<void> {
  document.body.replaceChildren();
  const bytes = Uint8Array.from(atob(file), (c) => c.charCodeAt(0));
  const { scene: model } = await new GLTFLoader().setMeshoptDecoder(MeshoptDecoder).parseAsync(bytes.buffer, "");
  const bounds = new THREE.Box3().setFromObject(model);
  const extent = Math.max(...bounds.getSize(new THREE.Vector3()).toArray());
  model.position.sub(bounds.getCenter(new THREE.Vector3()));
  model.traverse((part) => {
    if (part instanceof THREE.Mesh) part.material = LIGHTS[light].surface(part.material);
  });
  for (const angle of angles) {
    const renderer = new THREE.WebGLRenderer({ antialias: true, alpha: true, preserveDrawingBuffer: true });
    renderer.setSize(size, size);
    const scene = new THREE.Scene();
    lit(scene, renderer, LIGHTS[light]);
    const stand = new THREE.Group();
    stand.rotation.set(pose[0], pose[1], pose[2]);
    stand.add(model);
    const root = new THREE.Group();
    root.rotation.y = (angle * Math.PI) / 180;
    scene.add(root.add(stand));
    const away = ((extent / 2 / Math.tan(Math.PI / 12)) * 1.25) / close;
    const camera = new THREE.PerspectiveCamera(30, 1, 0.05, 300);
    camera.position.set(shift[0], shift[1] + away * high, away);
    camera.lookAt(shift[0], shift[1], 0);
    renderer.render(scene, camera);
    document.body.append(renderer.domElement);
  }
}

Object.assign(window, { show });
