// The four ways a model is seen: gold in the shell, gold on the engine page's stage and in its portals, plain stone.
import * as THREE from "three";

interface Light {
  /** colours of sky and ground, power */
  around: [number, number, number];
  /** colour, power, position */
  lamps: [number, number, number, number, number][];
  exposure: number;
  room: boolean;
  /**
   * Gets the material a mesh came with and returns the one to draw it with, either the same one
   * altered or a new one.
   */
  surface: (own: THREE.MeshStandardMaterial) => THREE.Material;
}

const GOLD = new THREE.Color(0xffc35c).lerp(new THREE.Color(0xd2ab5f), 0.28);

/**
 * The keys are the names that `--light` accepts.
 */
export const LIGHTS: Record<string, Light> = {
  shell: {
    around: [0xffe0a0, 0xffe0a0, 0.42],
    lamps: [
      [0xffd27a, 3, 4, 5, 6],
      [0xfff1d6, 1.1, -5, 2, 4],
      [0xffd9a0, 0.55, -4, -2, -5],
      [0xffb45e, 0.7, 0, -6, 2],
    ],
    exposure: 1.06,
    room: true,
    // Alters the material in place and keeps half of its own colour. Roughness drops by 0.32 but
    // stays within 0.2 to 0.3: 0.6 becomes 0.28, 0.9 becomes 0.3 and 0.4 becomes 0.2.
    surface: (own) => {
      own.color.lerp(GOLD, 0.5);
      own.roughness = Math.min(0.3, Math.max(0.2, own.roughness - 0.32));
      own.envMapIntensity = 2.7;
      return own;
    },
  },
  stage: {
    around: [0xf5e7c2, 0x110a04, 1.55],
    lamps: [
      [0xffd778, 4.2, 5, 7, 6],
      [0xc17a22, 3.2, -5, 1, -2],
      [0xffefc8, 1.4, 0, 1.4, 6],
    ],
    exposure: 1,
    room: false,
    // Puts one gold in place of whatever the model brought, so its own colours and textures don't
    // show. Back faces are drawn too, which keeps open or thin parts from vanishing when seen from
    // behind.
    surface: () =>
      new THREE.MeshPhysicalMaterial({
        color: 0xe0b95e,
        metalness: 0.72,
        roughness: 0.32,
        clearcoat: 0.5,
        clearcoatRoughness: 0.3,
        emissive: 0x6e4311,
        emissiveIntensity: 0.13,
        side: THREE.DoubleSide,
      }),
  },
  portal: {
    around: [0xf4dfad, 0x120d08, 2],
    lamps: [
      [0xffd983, 2, 4, 6, 5],
      [0xffefcf, 1.4, -3, 1.5, 6],
      [0x9b5a18, 1, -5, 2, -3],
    ],
    exposure: 1,
    room: false,
    // Far less metallic than the stage's gold: with no room to reflect, more of its look comes
    // from plain scattered light. Only front faces are drawn.
    surface: () =>
      new THREE.MeshPhysicalMaterial({
        color: 0xd8aa52,
        metalness: 0.22,
        roughness: 0.56,
        clearcoat: 0.08,
        clearcoatRoughness: 0.68,
        emissive: 0x281504,
        emissiveIntensity: 0.035,
      }),
  },
  stone: {
    around: [0xffffff, 0x554433, 0.9],
    lamps: [[0xfff0dd, 2.6, -4, 5, 4]],
    exposure: 1,
    room: false,
    // The vertex colours multiply the stone colour, so tones stored in them still show.
    surface: () => new THREE.MeshStandardMaterial({ color: 0xded8cc, roughness: 0.7, vertexColors: true }),
  },
};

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

/**
 * Draws the panels into a surrounding picture, blurred in steps for rough and smooth surfaces. The
 * texture belongs to the renderer that made it, so each renderer needs its own.
 */
function room(renderer: THREE.WebGLRenderer): THREE.Texture {
  const scene = new THREE.Scene();
  scene.background = new THREE.Color(0x050409);
  // The basic material ignores lamps, so each panel shines in exactly its own colour, and the
  // near-black one leaves a dark patch in the reflections.
  for (const [color, at, size, turn] of PANELS) {
    const panel = new THREE.Mesh(
      new THREE.PlaneGeometry(),
      new THREE.MeshBasicMaterial({ color, side: THREE.DoubleSide }),
    );
    panel.position.set(at[0], at[1], at[2]);
    // The plane measures 1 by 1, so the scale is its size.
    panel.scale.set(size[0], size[1], 1);
    panel.rotation.set(turn[0], turn[1], 0);
    scene.add(panel);
  }
  return new THREE.PMREMGenerator(renderer).fromScene(scene, 0.03).texture;
}

/**
 * Call it once for each new scene, before rendering: it adds lights without removing earlier ones.
 */
export function lit(scene: THREE.Scene, renderer: THREE.WebGLRenderer, light: Light): void {
  renderer.toneMapping = THREE.ACESFilmicToneMapping;
  renderer.toneMappingExposure = light.exposure;
  if (light.room) scene.environment = room(renderer);
  scene.add(new THREE.HemisphereLight(...light.around));
  for (const [color, power, x, y, z] of light.lamps) {
    const lamp = new THREE.DirectionalLight(color, power);
    // A directional lamp shines from here towards the origin, and only the direction counts: 4, 5,
    // 6 lights like 8, 10, 12. The lamps hang in the scene itself, so they stay put while the
    // model turns.
    lamp.position.set(x, y, z);
    scene.add(lamp);
  }
}
