// What a face says. The strengths are a carver's: an actor would show half as much again.
import type { Person } from "./person.ts";

const MOODS = {
  /** lids half lowered, a mouth at rest */
  serene: { "eye-closure": 0.42, "mouth-corner-puller": 0.12 },
  smiling: { "eye-closure": 0.2, "mouth-corner-puller": 0.55, "mouth-upward-retraction": 0.1, "eye-slit": 0.2 },
  laughing: { "mouth-open": 0.4, "mouth-corner-puller": 0.9, "eye-slit": 0.6, "eyebrows-up": 0.4 },
  sorrowful: { "eyebrows-inner-up": 0.8, "eye-closure": 0.4, "mouth-depression": 0.45 },
  weeping: { "eyebrows-inner-up": 1, "eye-slit": 0.8, "eye-closure": 0.6, "mouth-depression": 0.8, "mouth-open": 0.25 },
  stern: { "eyebrows-down": 0.7, "eye-slit": 0.25, "mouth-compression": 0.3 },
  angry: {
    "eyebrows-down": 1.1,
    "mouth-elevation": 0.4,
    "nose-elevation": 0.6,
    "eye-opened-up": 0.3,
    "mouth-open": 0.2,
  },
  awed: { "eyebrows-up": 0.9, "eye-opened-up": 0.5, "mouth-part-later": 0.5 },
  /** sings or speaks */
  singing: { "mouth-open": 0.5, "eyebrows-inner-up": 0.4, "eye-closure": 0.2 },
  asleep: { "eye-closure": 1, "mouth-corner-puller": 0.1 },
} satisfies Record<string, Record<string, number>>;

export type Mood = keyof typeof MOODS;

/** The same person in another mood. */
export function feeling(person: Person, mood: Mood, strength = 1): Person {
  const shape = Object.fromEntries(
    Object.entries(person.shape ?? {}).filter(([name]) => !name.startsWith("expression/")),
  );
  for (const [unit, share] of Object.entries(MOODS[mood]))
    shape[`expression/units/caucasian/${unit}`] = share * strength;
  return { ...person, shape };
}
