import type { Feature } from "../frame/room.ts";
import { openBreath } from "./exercise.ts";

/** A breathing exercise over everything else. */
export const breath: Feature = { actions: { breathe: openBreath } };
