// All animals by name. Each has a file of its own.
import { ape } from "./ape.ts";
import type { Beast } from "./beast.ts";
import { eagle } from "./eagle.ts";
import { drawing, galloping, halting, rearing, walking } from "./horse.ts";
import { hound } from "./hound.ts";
import { lion } from "./lion.ts";
import { ox } from "./ox.ts";
import { cat, crayfish, dove, fish, hare, salamander, snake } from "./small.ts";

export const BEASTS: Record<string, Beast> = {
  ape,
  eagle,
  horse: walking,
  halting,
  rearing,
  galloping,
  drawing,
  hound,
  lion,
  ox,
  cat,
  crayfish,
  dove,
  fish,
  hare,
  salamander,
  snake,
};
