import {
  Color,
  DoubleSide,
  Mesh,
  MeshBasicMaterial,
  PlaneGeometry,
  PMREMGenerator,
  Scene,
  type WebGLRenderer,
  type WebGLRenderTarget,
} from "three";

type Panel = {
  colour: number;
  at: [x: number, y: number, z: number];
  size: [width: number, height: number];
  /** radians about x, then y */
  turn: [x: number, y: number];
  /** brightness; the candle stands at the left, and what faces the reader stays calm enough to show its engraving */
  power?: number;
};

/** The room that polished gold reflects: warm soft boxes in the dark, as a photographer would set them up. */
const ROOM: Panel[] = [
  { colour: 0xfff4d2, at: [0, 7.4, -2], size: [9.5, 5.2], turn: [Math.PI / 2.35, 0], power: 1.3 }, // the main reflection
  { colour: 0xffe3a6, at: [2.6, 6.2, -6], size: [3.4, 3.2], turn: [Math.PI / 2.1, 0.25] },
  { colour: 0xffdf9c, at: [-7.2, 1.4, 2.6], size: [5.2, 7.4], turn: [0, Math.PI / 2.35], power: 1.5 },
  { colour: 0xffc070, at: [7.4, -0.8, 2.2], size: [4.6, 6.2], turn: [0, -Math.PI / 2.35], power: 0.35 }, // copper
  { colour: 0xffd8a2, at: [0, 1.8, 8.4], size: [6.4, 4.6], turn: [0, 0], power: 0.5 }, // from the reader's side
  { colour: 0xffe2a8, at: [0, 1.8, -9.2], size: [1.15, 12.5], turn: [0, 0] }, // three strips for the edges
  { colour: 0xffdc9c, at: [3.4, 2.6, -9], size: [2.1, 8.4], turn: [0, -0.22] },
  { colour: 0xffd27e, at: [-3.1, 2, -9], size: [1.7, 7.6], turn: [0, 0.2] },
  { colour: 0xffcf8a, at: [0, -4.8, 7.4], size: [5.4, 3], turn: [-0.57, 0], power: 0.3 }, // the open book on the table, for bowed faces
  { colour: 0x121019, at: [-6.4, -3.2, -3.2], size: [2.2, 1.8], turn: [0, Math.PI / 3] }, // keeps the gold from turning purple
  { colour: 0xffce7d, at: [0, -7.2, 0.6], size: [10.5, 3.2], turn: [-Math.PI / 2.6, 0] },
];

/**
 * Belongs to the renderer's own context: every viewer builds one and disposes it with itself.
 * `blur` is in radians; a face needs softer reflections than a bell.
 */
export function goldEnvironment(renderer: WebGLRenderer, blur = 0.03): WebGLRenderTarget {
  const room = new Scene();
  room.background = new Color(0x050409);
  const plane = new PlaneGeometry();
  const materials = ROOM.map(({ colour, at, size, turn, power = 1 }) => {
    const material = new MeshBasicMaterial({ color: new Color(colour).multiplyScalar(power), side: DoubleSide });
    const panel = new Mesh(plane, material);
    panel.position.set(...at);
    panel.scale.set(...size, 1);
    panel.rotation.set(...turn, 0);
    room.add(panel);
    return material;
  });
  const generator = new PMREMGenerator(renderer);
  try {
    return generator.fromScene(room, blur);
  } finally {
    generator.dispose();
    plane.dispose();
    for (const material of materials) material.dispose();
  }
}
