// All places by name. Each kind has a file of its own.
import { DISTANCE } from "./distance.ts";
import { FIELDS } from "./fields.ts";
import { GROUNDS } from "./grounds.ts";
import { NIGHT } from "./night.ts";
import { PLANTS } from "./plants.ts";
import type { Places } from "./relief.ts";
import { ROOMS } from "./rooms.ts";
import { SKY } from "./sky.ts";
import { TOWN } from "./town.ts";
import { WATER } from "./water.ts";

export const PLACES: Places = {
  ...GROUNDS,
  ...PLANTS,
  ...FIELDS,
  ...DISTANCE,
  ...TOWN,
  ...WATER,
  ...ROOMS,
  ...SKY,
  ...NIGHT,
};
