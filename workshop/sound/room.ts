import { chance } from "./chance.ts";

/** How a stone chapel answers a clap, for one ear: a short way, a soft gathering, a long fall that loses its brightness first. */
export function stoneRoom(rate: number, seed: number): Float32Array {
  const random = chance(seed);
  const room = new Float32Array(Math.round(rate * 6.5));
  const way = 0.028;
  let [dark, darker, rumble] = [0, 0, 0];
  let power = 0;
  for (let i = Math.round(way * rate); i < room.length; i += 1) {
    const t = i / rate - way;
    const noise = random() * 2 - 1;
    const brightness = 300 + 3600 * Math.exp(-t * 1.5);
    const a = 1 - Math.exp((-2 * Math.PI * brightness) / rate);
    dark += a * (noise - dark);
    darker += a * (dark - darker);
    // The deepest tones would only thunder.
    rumble += 0.012 * (darker - rumble);
    const gathering = 1 - Math.exp(-t / 0.045);
    room[i] = (darker - rumble) * gathering * 10 ** ((-60 * t) / 4.6 / 20);
    power += room[i]! ** 2;
  }
  // Walls that send single answers back.
  for (let n = 0; n < 14; n += 1) {
    const at = Math.round((way + 0.006 + random() ** 1.5 * 0.09) * rate);
    room[at] = room[at]! + (random() < 0.5 ? -1 : 1) * 0.1 * Math.sqrt(power);
  }
  return room.map((value) => value / Math.sqrt(power));
}
