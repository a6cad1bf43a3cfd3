// Quick look at people: `npx tsx figures/preview.ts prophet warrior` writes /tmp/models/prophet.png, with coarse cloth,
// and the face in prophet-face.png. `bare` before the names leaves out the clothes: seconds instead of a minute.
import { mkdirSync, writeFileSync } from "node:fs";
import { glb } from "../kit/glb.ts";
import { merge } from "../kit/mesh.ts";
import { studio } from "../studio.ts";
import { CHARACTERS } from "./characters.ts";
import { figure } from "./figure.ts";
import { hair } from "./hair.ts";
import { headOf, plain, statue } from "./statue.ts";

const names = process.argv.slice(2);
const bare = names[0] === "bare" && names.shift();
const folder = "/tmp/models";
mkdirSync(folder, { recursive: true });
const size = 620;
const camera = await studio(3 * size, size, "#2a2826");
for (const name of names.length ? names : Object.keys(CHARACTERS)) {
  const character = CHARACTERS[name];
  const made = figure(character.person, character.pose, 1);
  const mesh = bare
    ? merge([made.skin, made.eyes, ...character.hair.map(([style, change]) => hair(made, style, change))].map(plain))
    : merge(statue(character, [160], 12).map((part) => part.mesh));
  const file = `${folder}/${name}.glb`;
  writeFileSync(file, await glb(name, mesh));
  const heights = mesh.pos.filter((_, i) => i % 3 === 1).sort((a, b) => a - b);
  const up = headOf(made).at[1] - (heights[0] + heights[heights.length - 1]) / 2;
  const job = { light: "stone", size, pose: [0, 0, 0], high: 0.05 };
  const whole = { ...job, angles: [0, 50, 180], close: 1.2, shift: [0, 0] };
  const face = { ...job, angles: [-35, 0, 35], close: 5, shift: [0, up] };
  writeFileSync(`${folder}/${name}.png`, await camera.photograph(file, whole));
  writeFileSync(`${folder}/${name}-face.png`, await camera.photograph(file, face));
}
await camera.close();
