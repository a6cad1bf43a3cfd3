// Runs in the browser: one canvas per angle, with the same gold and the same light as the product's viewer.
import * as THREE from "three";
import { MeshoptDecoder } from "three/addons/libs/meshopt_decoder.module.js";
import { GLTFLoader } from "three/addons/loaders/GLTFLoader.js";

interface Job {
  file: string;
  angles: number[];
  size: number;
  close: number;
  high: number;
  shift: number[];
  engine: boolean;
  stone: boolean;
  pose: number[];
}

/** Soft boxes: colour, centre, size, turn about x and y. */
const PANELS: [number, number[], number[], number[]][] = [
  [0xfff4d2, [0, 7.4, -2], [9.5, 5.2], [Math.PI / 2.35, 0]],
  [0xffe3a6, [2.6, 6.2, -6], [3.4, 3.2], [Math.PI / 2.1, 0.25]],
  [0xffdf9c, [-7.2, 1.4, 2.6], [5.2, 7.4], [0, Math.PI / 2.35]],
  [0xffb45e, [7.4, -0.8, 2.2], [4.6, 6.2], [0, -Math.PI / 2.35]],
  [0xfff0cc, [0, 1.8, 8.4], [6.4, 4.6], [0, 0]],
  [0xffffff, [0, 1.8, -9.2], [1.15, 12.5], [0, 0]],
  [0xfff1c8, [3.4, 2.6, -9], [2.1, 8.4], [0, -0.22]],
  [0xffd27e, [-3.1, 2, -9], [1.7, 7.6], [0, 0.2]],
  [0x121019, [-6.4, -3.2, -3.2], [2.2, 1.8], [0, Math.PI / 3]],
  [0xffce7d, [0, -7.2, 0.6], [10.5, 3.2], [-Math.PI / 2.6, 0]],
];

function environment(renderer: THREE.WebGLRenderer): THREE.Texture {
  const room = new THREE.Scene();
  room.background = new THREE.Color(0x050409);
  for (const [color, at, size, turn] of PANELS) {
    const panel = new THREE.Mesh(
      new THREE.PlaneGeometry(),
      new THREE.MeshBasicMaterial({ color, side: THREE.DoubleSide }),
    );
    panel.position.set(at[0], at[1], at[2]);
    panel.scale.set(size[0], size[1], 1);
    panel.rotation.set(turn[0], turn[1], 0);
    room.add(panel);
  }
  return new THREE.PMREMGenerator(renderer).fromScene(room, 0.03).texture;
}

function lights(scene: THREE.Scene, engine: boolean): void {
  const add = (color: number, power: number, x: number, y: number, z: number): void => {
    const light = new THREE.DirectionalLight(color, power);
    light.position.set(x, y, z);
    scene.add(light);
  };
  if (engine) {
    scene.add(new THREE.HemisphereLight(0xf4dfad, 0x120d08, 2));
    add(0xffd983, 2, 4, 6, 5);
    add(0xffefcf, 1.4, -3, 1.5, 6);
    add(0x9b5a18, 1, -5, 2, -3);
    return;
  }
  scene.add(new THREE.AmbientLight(0xffe0a0, 0.42));
  add(0xffd27a, 3, 4, 5, 6);
  add(0xfff1d6, 1.1, -5, 2, 4);
  add(0xffd9a0, 0.55, -4, -2, -5);
  add(0xffb45e, 0.7, 0, -6, 2);
}

function gild(model: THREE.Object3D, engine: boolean): void {
  const target = new THREE.Color(0xffc35c).lerp(new THREE.Color(0xd2ab5f), 0.28);
  model.traverse((part) => {
    if (!(part instanceof THREE.Mesh)) return;
    if (engine) {
      part.material = new THREE.MeshPhysicalMaterial({
        color: 0xd8aa52,
        metalness: 0.22,
        roughness: 0.56,
        clearcoat: 0.08,
        clearcoatRoughness: 0.68,
        emissive: 0x281504,
        emissiveIntensity: 0.035,
      });
      return;
    }
    part.material.color.lerp(target, 0.5);
    part.material.roughness = Math.min(0.3, Math.max(0.2, part.material.roughness - 0.32));
    part.material.envMapIntensity = 2.7;
  });
}

function petrify(model: THREE.Object3D): void {
  model.traverse((part) => {
    if (part instanceof THREE.Mesh)
      part.material = new THREE.MeshStandardMaterial({ color: 0xded8cc, roughness: 0.7, vertexColors: true });
  });
}

async function show(job: Job): Promise<void> {
  document.body.replaceChildren();
  const bytes = Uint8Array.from(atob(job.file), (c) => c.charCodeAt(0));
  const { scene: model } = await new GLTFLoader().setMeshoptDecoder(MeshoptDecoder).parseAsync(bytes.buffer, "");
  const bounds = new THREE.Box3().setFromObject(model);
  const size = bounds.getSize(new THREE.Vector3());
  model.position.sub(bounds.getCenter(new THREE.Vector3()));
  if (job.stone) petrify(model);
  else gild(model, job.engine);
  for (const angle of job.angles) {
    const renderer = new THREE.WebGLRenderer({ antialias: true, alpha: true, preserveDrawingBuffer: true });
    renderer.setSize(job.size, job.size);
    renderer.toneMapping = THREE.ACESFilmicToneMapping;
    renderer.toneMappingExposure = job.engine ? 1 : 1.06;
    const scene = new THREE.Scene();
    if (job.stone) {
      scene.add(new THREE.HemisphereLight(0xffffff, 0x554433, 0.9));
      const key = new THREE.DirectionalLight(0xfff0dd, 2.6);
      key.position.set(-4, 5, 4);
      scene.add(key);
    } else {
      if (!job.engine) scene.environment = environment(renderer);
      lights(scene, job.engine);
    }
    const root = new THREE.Group();
    const stand = new THREE.Group();
    stand.rotation.set(job.pose[0], job.pose[1], job.pose[2]);
    stand.add(model);
    root.add(stand);
    root.rotation.y = (angle * Math.PI) / 180;
    scene.add(root);
    const away = ((Math.max(size.x, size.y, size.z) / 2 / Math.tan(Math.PI / 12)) * 1.25) / job.close;
    const camera = new THREE.PerspectiveCamera(30, 1, 0.05, 300);
    camera.position.set(job.shift[0], job.shift[1] + away * job.high, away);
    camera.lookAt(job.shift[0], job.shift[1], 0);
    renderer.render(scene, camera);
    document.body.append(renderer.domElement);
  }
}

Object.assign(window, { show });
