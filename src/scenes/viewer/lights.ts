import { AmbientLight, DirectionalLight, type Light } from "three";

/** colour and intensity for objects, the same for figures, and where the light stands; all aim at the origin */
const LIGHTS: [object: [number, number], figure: [number, number], at: [number, number, number]][] = [
  [
    [0xffd27a, 3],
    [0xffd27a, 2.1],
    [4, 5, 6],
  ], // key
  [
    [0xfff1d6, 1.1],
    [0xfff1d6, 0.55],
    [-5, 2, 4],
  ], // fill
  [
    [0xffd9a0, 0.55],
    [0x6b5fa8, 0.16],
    [-4, -2, -5],
  ], // rim
  [
    [0xffb45e, 0.7],
    [0xffb45e, 0.5],
    [0, -6, 2],
  ], // from the table below
];

export function viewerLights(angel: boolean): Light[] {
  const directed = LIGHTS.map(([object, figure, at]) => {
    const light = new DirectionalLight(...(angel ? figure : object));
    light.position.set(...at);
    return light;
  });
  return [new AmbientLight(0xffe0a0, angel ? 0.22 : 0.42), ...directed];
}
