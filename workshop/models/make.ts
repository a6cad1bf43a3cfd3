// Makes models: `npm run make -- ritual-bell sword`, or all of them without a name.
import { mkdirSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import { glb, simplified, welded } from "./kit/glb.ts";
import { type Mesh, merge, move, type Part, scale, vertexCount } from "./kit/mesh.ts";
import { shaded } from "./kit/shade.ts";
import { MODELS } from "./models.ts";

const site = fileURLToPath(new URL("../../site/assets/", import.meta.url));

/**
 * Centred on the origin, one unit in its largest direction: the shell's viewer doesn't scale a model and never comes
 * nearer than 2.4 units, from where one unit fills three quarters of the view; a larger model is cut off.
 */
function framed(parts: Part[]): Part[] {
  const ends = (pick: (...v: number[]) => number, from: number): number[] =>
    [0, 1, 2].map((k) =>
      parts.reduce((m, { mesh }) => mesh.pos.reduce((n, v, i) => (i % 3 === k ? pick(n, v) : n), m), from),
    );
  const [low, high] = [ends(Math.min, 1e9), ends(Math.max, -1e9)];
  const size = Math.max(...[0, 1, 2].map((k) => high[k] - low[k]));
  const [x, y, z] = [0, 1, 2].map((k) => -(low[k] + high[k]) / 2);
  const place = (mesh: Mesh): Mesh => scale(move(mesh, x, y, z), 1 / size);
  return parts.map(({ mesh, keep, light }) => ({ mesh: place(mesh), keep, light: light && place(light) }));
}

/** Old metal keeps its dark where no cloth reaches. In steps, which the compressed file stores for less. */
function aged(parts: Part[]): Part[] {
  const { tone } = shaded(merge(parts.map((p) => p.mesh)), { reach: 0.1, strength: 0.6, rays: 32 });
  let from = 0;
  return parts.map(({ mesh, keep }) => {
    const own = tone.slice(from, from + vertexCount(mesh));
    from += own.length;
    return { mesh: { ...mesh, tone: own.map((t) => Math.round(t * 32) / 32) }, keep };
  });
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
  const made = await model.make();
  const whole = framed(Array.isArray(made) ? made : [{ mesh: made, keep: 1 }]);
  const finished = (parts: Part[]): Part[] =>
    (model.aged ? aged(parts) : parts).map((p) => ({ ...p, mesh: welded(p.mesh) }));
  const full = finished(whole);
  const phone = whole.some((p) => p.light) ? finished(whole.map((p) => ({ ...p, mesh: p.light ?? p.mesh }))) : full;
  const seen: string[] = [];
  for (const [folder, limit] of [
    ["", model.limit],
    ["mobile/", model.mobileLimit],
  ] as const) {
    // the finest version that fits its limit
    const parts = folder ? phone : full;
    let share = folder ? 0.5 : 1;
    let mesh: Mesh;
    let bytes: Uint8Array;
    for (;;) {
      mesh = merge(
        parts.map((p) => (share * p.keep < 1 ? simplified(p.mesh, share * p.keep, share < 0.1 ? 0.05 : 0.02) : p.mesh)),
      );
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
