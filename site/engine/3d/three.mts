// The 3D library with the add-ons that our scenes use, once for every page. An add-on missing here fails only in
// the browser: add it when a scene imports it.
export * from "three";
export { RoomEnvironment } from "three/addons/environments/RoomEnvironment.js";
export { MeshoptDecoder } from "three/addons/libs/meshopt_decoder.module.js";
export { GLTFLoader } from "three/addons/loaders/GLTFLoader.js";
