// What is worn over a gown: cut flat, laid round the figure's hull, and left to fall.
export { CLOAK, type Cloak, COPE, cloak } from "./cloak.ts";
export { MANTLE, type Mantle, mantle } from "./mantle.ts";
export { VEIL, type Veil, veil } from "./veil.ts";
