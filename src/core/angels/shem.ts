/** The 72 angels of the Name: one for every five degrees of the Sun, one for every 20 minutes of the day. */
import { SHEM_NAMES, SHEM_TRIPLETS } from "../../../content/angels/shem.ts";
import { clamp } from "../clamp.ts";
import { normalizeLongitude } from "./circle.ts";

/**
 * `index` runs from 0 to 71 and `number` from 1 to 72. The last sector ends at 360, which isn't
 * turned back to 0.
 */
export interface ShemAngel {
  index: number;
  number: number;
  name: string;
  hebrew: string;
  startLongitude: number;
  endLongitude: number;
}

export interface AngelTimeRange {
  startMinutes: number;
  endMinutes: number;
  start: string;
  end: string;
  label: string;
}

const SECTOR_DEGREES = 5;
const SLOT_MINUTES = 20;
const DAY_MINUTES = 1440;

export function angelForLongitude(longitude: number): ShemAngel {
  // 359.9° gives 71, and 360° starts again at 0. A longitude that is no number falls to the first
  // angel.
  const index = Math.floor(normalizeLongitude(longitude) / SECTOR_DEGREES) || 0;
  return {
    index,
    number: index + 1,
    name: SHEM_NAMES[index],
    hebrew: SHEM_TRIPLETS[index],
    startLongitude: index * SECTOR_DEGREES,
    endLongitude: (index + 1) * SECTOR_DEGREES,
  };
}

export function angelForMinuteOfDay(minutes: number): ShemAngel & AngelTimeRange {
  // Held to 0–1439, so the slot stays within 0–71: minute 605 gives slot 30, the time 10:00–10:20.
  const slot = Math.floor(wholeWithin(minutes, DAY_MINUTES - 1) / SLOT_MINUTES);
  // Slot 30 becomes 150°, the start of sector 30, so both lookups meet at the same index.
  return { ...angelForLongitude(slot * SECTOR_DEGREES), ...angelTimeRange(slot) };
}

export function angelTimeRange(index: number): AngelTimeRange {
  const startMinutes = wholeWithin(index, SHEM_NAMES.length - 1) * SLOT_MINUTES;
  const endMinutes = startMinutes + SLOT_MINUTES;
  const start = clockText(startMinutes);
  const end = clockText(endMinutes);
  return { startMinutes, endMinutes, start, end, label: `${start}–${end}` };
}

/**
 * Fractions are dropped, and what is no number counts as 0.
 */
function wholeWithin(value: number, highest: number): number {
  return clamp(Math.floor(Number(value) || 0), 0, highest);
}

/** The day ends at 24:00, so that its last slot doesn't seem to run backwards. */
function clockText(minutes: number): string {
  return [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, "0")).join(":");
}
