/*
 * Adds one singer's line to an existing track by reading wavetables. Before the sample loop, each
 * note gets two single-cycle tables at its own pitch, one per vowel shape; the loop then runs one
 * shared phase through them, blending between the vowels and from the previous note into the
 * current one. All variation comes from a single seeded random source, so the order of the draws
 * is part of the result.
 */
import { chance, wander } from "./chance.ts";
import type { Note } from "./score.ts";

const TABLE = 2048;

/** Resonances of a man's throat: frequency, loudness in decibels, breadth. A dark "u" and an open "o". */
const CLOSED = [
  [350, 0, 45],
  [640, -17, 80],
  [2400, -36, 110],
  [2700, -34, 120],
] as const;
const OPEN = [
  [430, 0, 50],
  [820, -9, 85],
  [2500, -27, 110],
  [2780, -27, 120],
] as const;

/** One wave of a sung vowel at a pitch; a throat of its own size and phases make each singer's colour. */
function wave(pitch: number, formants: typeof CLOSED | typeof OPEN, throat: number, phases: number[]): Float32Array {
  const table = new Float32Array(TABLE + 1);
  let power = 0;
  // The pitch must be above zero, or this loop never ends. At 220 it adds harmonics 1 to 23, since
  // the 24th would reach 5280.
  for (let h = 1; h * pitch < 5200; h += 1) {
    const frequency = h * pitch;
    let loudness = 0;
    for (const [centre, decibels, breadth] of formants) {
      const off = (frequency - centre * throat) / (breadth * 1.6);
      loudness += 10 ** (decibels / 20) / Math.sqrt(1 + off * off);
    }
    const amplitude = loudness * (1 + frequency / 500) ** -0.7;
    power += amplitude ** 2;
    for (let i = 0; i < TABLE; i += 1)
      table[i] = table[i]! + amplitude * Math.sin((2 * Math.PI * h * i) / TABLE + phases[h % phases.length]!);
  }
  // Dividing by the root of the summed squares gives each table the same average power, whatever
  // its pitch or vowel.
  for (let i = 0; i < TABLE; i += 1) table[i] = table[i]! / Math.sqrt(power);
  // The spare last slot repeats the first, so interpolating from index 2047 can read one further
  // without wrapping.
  table[TABLE] = table[0]!;
  return table;
}

const ease = (t: number) => {
  const x = Math.min(1, Math.max(0, t));
  return x * x * (3 - 2 * x);
};

/** One singer sings one breath of joined notes into the track. Nobody is quite together, nor quite in tune. */
export function sing(track: Float32Array, rate: number, notes: readonly Note[], seed: number, loudness: number): void {
  const random = chance(seed);
  const throat = 0.94 + random() * 0.12;
  const phases = Array.from({ length: 97 }, () => random() * 2 * Math.PI);
  const late = (random() - 0.4) * 0.16;
  const detune = (random() - 0.5) * 7;
  const drift = wander(random, 0.7, rate);
  const tremor = wander(random, 5, rate);
  const flutter = wander(random, 2.2, rate);
  const [pulse, depth] = [4.6 + random() * 0.9, 4 + random() * 7];
  const first = notes[0]!;
  const last = notes.at(-1)!;
  const [from, to] = [first.start + late, last.start + last.length + late + random() * 0.3];
  // Needs at least one note.
  const timing = notes.map((note) => note.start + late + (random() - 0.5) * 0.12);
  const glides = notes.map(() => 0.11 + random() * 0.12);
  const tables = notes.map((note) => [
    wave(note.pitch, CLOSED, throat, phases),
    wave(note.pitch, OPEN, throat, phases),
  ]);

  let phase = random();
  let current = 0;
  let breath = 0;
  for (let i = Math.round(from * rate); i < to * rate; i += 1) {
    const t = i / rate;
    while (current + 1 < notes.length && t >= timing[current + 1]!) current += 1;
    const note = notes[current]!;
    const before = notes[Math.max(0, current - 1)]!;
    const since = t - timing[current]!;
    const arrived = ease(since / glides[current]!);
    // Glides by ratio, not by difference: halfway from 200 to 300 is about 245. The first note is
    // its own predecessor, so its pitch holds still.
    const pitch = before.pitch * (note.pitch / before.pitch) ** arrived;
    const vibrato = depth * ease((since - 0.5) / 1.2) * Math.sin(2 * Math.PI * pulse * t);
    const cents = detune + 7 * drift() + 2.5 * tremor() + vibrato;
    phase += (pitch * 2 ** (cents / 1200)) / rate;
    // Keeps the phase from 0 up to 1, so the index stays inside the table.
    phase -= Math.floor(phase);

    const place = phase * TABLE;
    const index = Math.floor(place);
    const part = place - index;
    const read = (table: Float32Array) => table[index]! + (table[index + 1]! - table[index]!) * part;
    // All tables share the same harmonic phases, so blending them does not cancel partials.
    const sound = (n: number, vowel: number) => read(tables[n]![0]!) * (1 - vowel) + read(tables[n]![1]!) * vowel;
    const voice =
      sound(current, note.vowel) * arrived +
      (arrived < 1 ? sound(Math.max(0, current - 1), before.vowel) * (1 - arrived) : 0);

    // Smooths white noise by moving 12% of the way to each new random value.
    breath += (random() * 2 - 1 - breath) * 0.12;
    const strength = before.strength + (note.strength - before.strength) * ease(since / 0.9);
    const envelope = ease((t - from) / 0.9) * ease((to - t) / 1.3) * strength * (1 + 0.12 * flutter());
    track[i] = track[i]! + (voice + breath * 0.03) * envelope * loudness;
  }
}
