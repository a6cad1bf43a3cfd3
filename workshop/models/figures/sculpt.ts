// Puts a figure together: body, cloth, wings and what it carries, each as fine as it needs to be, then its shadows.
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { deserialize, serialize } from "node:v8";
import { simplified, welded } from "../kit/glb.ts";
import { type Mesh, merge, tinted } from "../kit/mesh.ts";
import { shaded } from "../kit/shade.ts";
import { bust } from "./bust.ts";
import { CHARACTERS } from "./characters.ts";
import { type Drape, drape, type Weave } from "./drape.ts";
import { hand, held } from "./hands.ts";
import { FACES } from "./head.ts";
import { meshNormals } from "./nets.ts";
import { skeleton } from "./pose.ts";
import { girdle, lining, piping } from "./trim.ts";
import { wings } from "./wings.ts";

export type Sheet = Record<"pos" | "nor" | "idx", Iterable<number> & ArrayLike<number>>;

/** A net or a cloth in the kit's form, polished all over. */
export const plain = ({ pos, nor, idx }: Sheet): Mesh => ({
  pos: [...pos],
  nor: [...nor],
  tone: new Array(pos.length / 3).fill(1),
  idx: [...idx],
});

const reduced = (mesh: Mesh, triangles: number): Mesh =>
  simplified(mesh, Math.min(1, (triangles * 3) / mesh.idx.length), 0.01);

/** Cloth takes minutes to fall: it is kept in `out/` until pose, build, weave or the programs change. */
function fallen(id: string, weave: Weave): Drape {
  const { pose, build } = CHARACTERS[id];
  const here = (file: string): string => fileURLToPath(new URL(file, import.meta.url));
  const programs = ["body", "cloth", "drape", "nets", "pose", "robe"].map((f) =>
    readFileSync(here(`./${f}.ts`), "utf8"),
  );
  const key = createHash("sha256")
    .update(JSON.stringify([{ ...pose, head: 0 }, build, { ...weave, rays: 0 }, programs]))
    .digest("hex")
    .slice(0, 12);
  const file = here(`./out/${id}-${key}.cloth`);
  if (existsSync(file)) return deserialize(readFileSync(file)) as Drape;
  const cloth = drape(skeleton(pose), build, weave);
  mkdirSync(here("./out"), { recursive: true });
  writeFileSync(file, serialize(cloth));
  return cloth;
}

export function sculpt(id: string, weave: Weave): Mesh {
  const character = CHARACTERS[id];
  const { pose, build, face, hair } = character;
  const bones = skeleton(pose);
  const cloth = fallen(id, weave);
  const head = bust(bones, build, FACES[face], hair);
  const hands = [hand(bones, 0, pose.left), hand(bones, 1, pose.right)];
  const gown = plain({ ...cloth, nor: meshNormals(cloth.pos, cloth.idx) });
  const whole = merge(
    reduced(plain(head), 26000),
    hands.map((h) => reduced(plain(h), 4200)),
    reduced(gown, 34000),
    tinted(reduced(lining(cloth), 9000), 0.8),
    piping(cloth),
    girdle(cloth),
    character.wings ? wings(character.wings) : [],
    character.carries(bones, [held(bones, 0, pose.left), held(bones, 1, pose.right)]),
  );
  return shaded(welded(whole), { rays: weave.rays, reach: 0.6, strength: 0.85 });
}
