// Persons in their poses, for this deck alone.
import type { Role } from "../../cast.ts";

export const ENGRAVING_ROLES: Record<string, Role> = {};
