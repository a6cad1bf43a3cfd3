// Makes models: `npm run make -- ritual-bell sword`, or all of them without a name.
import { mkdirSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import { glb, simplified, welded } from "./kit/glb.ts";
import { type Mesh, merge, move, scale } from "./kit/mesh.ts";
import { MODELS } from "./models.ts";

const site = fileURLToPath(new URL("../../site/assets/", import.meta.url));

/**
 * Centred on the origin, one unit in its largest direction: the shell's viewer doesn't scale a model and never comes
 * nearer than 2.4 units, from where one unit fills three quarters of the view; a larger model is cut off.
 */
function framed(mesh: Mesh): Mesh {
  const low = [0, 1, 2].map((k) => mesh.pos.reduce((m, v, i) => (i % 3 === k ? Math.min(m, v) : m), 1e9));
  const high = [0, 1, 2].map((k) => mesh.pos.reduce((m, v, i) => (i % 3 === k ? Math.max(m, v) : m), -1e9));
  const size = Math.max(...[0, 1, 2].map((k) => high[k] - low[k]));
  const [x, y, z] = [0, 1, 2].map((k) => -(low[k] + high[k]) / 2);
  return scale(move(mesh, x, y, z), 1 / size);
}

function write(path: string, bytes: Uint8Array): void {
  mkdirSync(dirname(site + path), { recursive: true });
  writeFileSync(site + path, bytes);
}

const wanted = process.argv.slice(2);
for (const name of wanted.length ? wanted : Object.keys(MODELS)) {
  const model = MODELS[name];
  if (!model) throw new Error(`unknown model: ${name}`);
  const started = performance.now();
  const whole = welded(framed(merge(await model.make())));
  const seen: string[] = [];
  for (const [folder, limit] of [
    ["", model.limit],
    ["mobile/", model.mobileLimit],
  ] as const) {
    // the finest version that fits its limit
    let share = folder ? 0.5 : 1;
    let mesh = whole;
    let bytes: Uint8Array;
    for (;;) {
      mesh = share < 1 ? simplified(whole, share, share < 0.1 ? 0.05 : 0.02) : whole;
      bytes = await glb(name, mesh);
      if (bytes.length < limit) break;
      share *= Math.min(0.92, (limit / bytes.length) * 0.97);
      if (share < 0.01) throw new Error(`${name} does not fit ${limit} bytes`);
    }
    write(`${model.folder}/${folder}${name}.glb`, bytes);
    seen.push(
      `${folder || "full "}${Math.round(bytes.length / 1000)} kB, ${Math.round(mesh.idx.length / 3000)}k triangles`,
    );
  }
  console.log(`${name}: ${seen.join("; ")} (${((performance.now() - started) / 1000).toFixed(1)} s)`);
}
