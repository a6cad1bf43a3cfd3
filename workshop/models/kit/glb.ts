// Makes a model's mesh lighter, and packs it as a compressed GLB.
import { Document, Logger, NodeIO } from "@gltf-transform/core";
import { ALL_EXTENSIONS } from "@gltf-transform/extensions";
import { meshopt, weld } from "@gltf-transform/functions";
import { MeshoptEncoder, MeshoptSimplifier } from "meshoptimizer";
import { type Mesh, vertexCount } from "./mesh.ts";

// Top-level await holds back importing modules until both WebAssembly modules are ready, so the
// synchronous simplifier call below can run at once.
await Promise.all([MeshoptEncoder.ready, MeshoptSimplifier.ready]);

/** Old gold: bright where hands polish it, brown in the recesses. */
const patina = (tone: number): [number, number, number] => [tone, tone ** 1.08, tone ** 1.3];

/** Equal vertices become one, so that the simplifier sees a connected surface. */
export function welded(mesh: Mesh): Mesh {
  const known = new Map<string, number>();
  const out: Mesh = { pos: [], nor: [], tone: [], idx: [] };
  const map = new Uint32Array(vertexCount(mesh));
  for (let i = 0; i < map.length; i++) {
    const p = mesh.pos.slice(3 * i, 3 * i + 3);
    const n = mesh.nor.slice(3 * i, 3 * i + 3);
    // Rounding makes near-equal vertices share a key: tones 0.80 and 0.81 both give 24. The normal
    // is part of the key, so a hard edge keeps separate vertices for its sides. The first vertex
    // found supplies the stored values.
    const key = `${p.map((v) => Math.round(v * 1e5))}|${n.map((v) => Math.round(v * 60))}|${Math.round(mesh.tone[i] * 30)}`;
    let at = known.get(key);
    if (at === undefined) {
      at = out.tone.length;
      known.set(key, at);
      out.pos.push(...p);
      out.nor.push(...n);
      out.tone.push(mesh.tone[i]);
    }
    map[i] = at;
  }
  for (let i = 0; i < mesh.idx.length; i += 3) {
    const [a, b, c] = [map[mesh.idx[i]], map[mesh.idx[i + 1]], map[mesh.idx[i + 2]]];
    // Corners that fell together leave a triangle without area, so it is dropped.
    if (a !== b && b !== c && a !== c) out.idx.push(a, b, c);
  }
  return out;
}

/** Fewer triangles with the shading of the fine surface. `error` is relative to the model's size. */
export function simplified(mesh: Mesh, share: number, error: number): Mesh {
  const count = vertexCount(mesh);
  const attributes = new Float32Array(count * 4);
  for (let i = 0; i < count; i++) attributes.set([...mesh.nor.slice(3 * i, 3 * i + 3), mesh.tone[i]], 4 * i);
  // Rounded down to whole triangles: 9 indices at a share of 0.5 give 4.5, then 3.
  const target = Math.floor((mesh.idx.length * share) / 3) * 3;
  // Normals and tone weigh in beside position, four floats per vertex in the order packed above.
  // The error limit can stop the work before the target is reached, so the result may hold more
  // triangles than asked.
  const [idx] = MeshoptSimplifier.simplifyWithAttributes(
    new Uint32Array(mesh.idx),
    new Float32Array(mesh.pos),
    3,
    attributes,
    4,
    [0.25, 0.25, 0.25, 0.1],
    null,
    target,
    error,
    ["Prune", "Permissive"],
  );
  // Only the indices are new; the vertex arrays are shared with the input and may hold unused
  // vertices until `packed` drops them.
  return { ...mesh, idx: [...idx] };
}

/** Leaves out vertices that no triangle uses. */
function packed(mesh: Mesh): Mesh {
  const map = new Map<number, number>();
  const out: Mesh = { pos: [], nor: [], tone: [], idx: [] };
  for (const i of mesh.idx) {
    if (!map.has(i)) {
      // The size is read before the insertion, so new numbers run from 0 in order of first use: 7,
      // 2, 7 becomes 0, 1, 0.
      map.set(i, map.size);
      out.pos.push(...mesh.pos.slice(3 * i, 3 * i + 3));
      out.nor.push(...mesh.nor.slice(3 * i, 3 * i + 3));
      out.tone.push(mesh.tone[i]);
    }
    out.idx.push(map.get(i)!);
  }
  return out;
}

export async function glb(name: string, mesh: Mesh): Promise<Uint8Array> {
  const { pos, nor, tone, idx } = packed(mesh);
  const document = new Document().setLogger(new Logger(Logger.Verbosity.ERROR));
  const buffer = document.createBuffer();
  const accessor = (type: "VEC3" | "SCALAR", values: Float32Array | Uint32Array | Uint8Array, normalized = false) =>
    document.createAccessor().setType(type).setArray(values).setNormalized(normalized).setBuffer(buffer);
  const material = document
    .createMaterial("Gold")
    .setBaseColorFactor([0.83, 0.58, 0.22, 1])
    .setRoughnessFactor(0.58)
    .setMetallicFactor(1);
  // Clamped before scaling, since a byte array would wrap values beyond 255. Tone 0.5 becomes 128,
  // 121, 104.
  const colors = new Uint8Array(
    tone.flatMap((t) => patina(t).map((v) => Math.round(Math.min(1, Math.max(0, v)) * 255))),
  );
  const primitive = document
    .createPrimitive()
    .setIndices(accessor("SCALAR", new Uint32Array(idx)))
    .setAttribute("POSITION", accessor("VEC3", new Float32Array(pos)))
    .setAttribute("NORMAL", accessor("VEC3", new Float32Array(nor)))
    .setAttribute("COLOR_0", accessor("VEC3", colors, true))
    .setMaterial(material);
  document.createScene().addChild(document.createNode(name).setMesh(document.createMesh(name).addPrimitive(primitive)));
  await document.transform(
    weld(),
    meshopt({ encoder: MeshoptEncoder, level: "high", quantizePosition: 14, quantizeNormal: 10 }),
  );
  // Compression happens during writing, so the writer needs both the extensions and the encoder.
  return new NodeIO()
    .registerExtensions(ALL_EXTENSIONS)
    .registerDependencies({ "meshopt.encoder": MeshoptEncoder })
    .writeBinary(document);
}
