/*
 * Turns the Moon's phase angle into a lit fraction, a named eighth and a waxing flag.
 */
import { PHASE_NAMES } from "../../../content/sky/moon-phases.ts";
import type { MoonPhaseReading } from "../../contract/sky.ts";
import { toRadians } from "../angles.ts";
import { moonPhaseAngle } from "../astronomy.ts";

export function moonPhase(instant: Date | number): MoonPhaseReading {
  const angle = moonPhaseAngle(instant);
  return {
    angle,
    fraction: (1 - Math.cos(toRadians(angle))) / 2,
    name: phaseName(angle),
    waxing: angle > 0 && angle < 180,
  };
}

/** An eighth begins 22.5° before its phase. */
export function phaseName(angle: number): string {
  // The remainder wraps the last half eighth round to the first name: 350° gives 12.5, index 0.
  return PHASE_NAMES[Math.floor(((angle + 22.5) % 360) / 45)];
}
