// All roles by name. Each deck has a file for those that only it needs.
import type { Role } from "../cast.ts";
import { ENGRAVING_ROLES } from "../decks/engraving/roles.ts";
import { WOODCUT_ROLES } from "../decks/woodcut/roles.ts";
import { CHILDREN } from "./children.ts";
import { COMPANY } from "./company.ts";
import { MOVING } from "./moving.ts";
import { SEATED } from "./seated.ts";
import { STANDING } from "./standing.ts";

export const ROLES: Record<string, Role> = {
  ...COMPANY,
  ...SEATED,
  ...STANDING,
  ...MOVING,
  ...CHILDREN,
  ...WOODCUT_ROLES,
  ...ENGRAVING_ROLES,
};
