// All places by name. Each kind has a file of its own.
import { DISTANCE } from "./distance.ts";
import { GROUNDS } from "./grounds.ts";
import { PLANTS } from "./plants.ts";
import type { Places } from "./relief.ts";
import { SKY } from "./sky.ts";

export const PLACES: Places = { ...GROUNDS, ...PLANTS, ...DISTANCE, ...SKY };
