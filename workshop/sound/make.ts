/*
 * Sings the melody and the drone into two shared ear tracks, lets them ring in a stone room,
 * brings the result to a set loudness and has ffmpeg encode it. Each voice is added to what the
 * ears already hold, so all of them must be placed before the room is computed. The tracks stay
 * one loop long throughout, and the echo past the end returns at the beginning.
 */
import { execFileSync } from "node:child_process";
import { mkdtempSync, rmSync, statSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { convolveLoop } from "./fourier.ts";
import { stoneRoom } from "./room.ts";
import { DRONE, MELODY } from "./score.ts";
import { sing } from "./voice.ts";

const RATE = 44100;
/** The encoder works in blocks of 1024 samples; a loop of whole blocks needs no silence to fill the last. */
const LENGTH = 1024 * 5686;
/** Mean loudness of the finished loop. The page plays it at about an eighth of its strength. */
const LEVEL = 10 ** (-21 / 20);
const target = fileURLToPath(new URL("../../site/engine/assets/ambient-2.0.m4a", import.meta.url));

/** Singers stand in a half circle; each ear hears the near ones a little more. */
const [left, right] = [new Float32Array(LENGTH), new Float32Array(LENGTH)];
function place(singer: (track: Float32Array) => void, side: number): void {
  const track = new Float32Array(LENGTH);
  singer(track);
  // Side -1 is fully left and 1 fully right. The squares of both shares add up to 1, so a voice is
  // equally strong everywhere: side 0 gives 0.707 to each ear.
  const angle = ((side + 1) * Math.PI) / 4;
  const [l, r] = [Math.cos(angle), Math.sin(angle)];
  for (let i = 0; i < LENGTH; i += 1) {
    left[i] = left[i]! + track[i]! * l;
    right[i] = right[i]! + track[i]! * r;
  }
}

const CHOIR = 9;
for (let singer = 0; singer < CHOIR; singer += 1) {
  // Spreads the choir evenly: singer 0 stands at -0.6, singer 4 at 0 and singer 8 at 0.6.
  const side = -0.6 + (1.2 * singer) / (CHOIR - 1);
  place((track) => {
    // The fourth argument differs for each singer and breath while a melody has at most ten
    // breaths; the drone starts at 900 to stay apart.
    for (const [i, breath] of MELODY.entries()) sing(track, RATE, breath, 100 + singer * 10 + i, 1);
  }, side);
}
for (const [singer, { pitch, breaths }] of DRONE.entries()) {
  place(
    (track) => {
      for (const [i, [from, to]] of breaths.entries()) {
        const tone = { start: from, length: to - from, pitch, vowel: 0.2, strength: 1 };
        sing(track, RATE, [tone], 900 + singer * 10 + i, 0.95);
      }
    },
    -0.45 + 0.225 * singer,
  );
}

const far = [left, right].map((ear, i) => {
  // Each ear gets a room from its own seed, 7 or 8, so the two echoes differ.
  const room = convolveLoop(ear, stoneRoom(RATE, 7 + i));
  return room.map((value, k) => value + ear[k]! * 0.16);
});
/**
 * One mean over both ears gives one gain, which keeps the balance between left and right.
 */
const power = far.reduce((sum, ear) => sum + ear.reduce((s, v) => s + v * v, 0), 0) / (2 * LENGTH);
const gain = LEVEL / Math.sqrt(power);

const folder = mkdtempSync(join(tmpdir(), "chant-"));
const samples = new Float32Array(LENGTH * 2);
// Left and right alternate, as the encoder expects of two channels.
for (let i = 0; i < LENGTH; i += 1) {
  samples[i * 2] = far[0]![i]! * gain;
  samples[i * 2 + 1] = far[1]![i]! * gain;
}
const raw = join(folder, "chant.f32");
writeFileSync(raw, Buffer.from(samples.buffer));
// The raw samples carry no header, so format, rate and channels have to be told before the input.
execFileSync("ffmpeg", [
  ...["-hide_banner", "-loglevel", "error", "-y"],
  ...["-f", "f32le", "-ar", String(RATE), "-ac", "2", "-i", raw],
  ...["-c:a", "aac", "-b:a", "96k", "-movflags", "+faststart", "-map_metadata", "-1", "-fflags", "+bitexact", target],
]);
rmSync(folder, { recursive: true });
console.log(
  `${target.slice(target.indexOf("/site"))} ${(LENGTH / RATE).toFixed(1)} s, ${Math.round(statSync(target).size / 1024)} kB`,
);
