// Shows finished models as gold pictures: `npm run look -- ritual-bell` writes /tmp/models/ritual-bell.png.
// Options: --light=shell|stage|portal|stone, --mobile the lighter file, --file=x.glb any other, --turn=0,35 the angles,
// --close=2 nearer, --shift=0,0.3 aside and up, --high=0.3 from above, --pose=x,y,z in radians, --size=760, --out=folder
import { mkdirSync, writeFileSync } from "node:fs";
import { MODELS } from "./models.ts";
import { modelFile, studio } from "./studio.ts";

const args = process.argv.slice(2);
const names = args.filter((a) => !a.startsWith("--"));
const option = (key: string, other: string): string =>
  args.find((a) => a.startsWith(`--${key}=`))?.slice(key.length + 3) ?? other;
const numbers = (key: string, other: string): number[] => option(key, other).split(",").map(Number);

const folder = option("out", "/tmp/models");
mkdirSync(folder, { recursive: true });
const angles = numbers("turn", "0,40");
const [size] = numbers("size", "760");
const camera = await studio(size * angles.length, size, "#0d0b0a");
for (const name of names.length ? names : Object.keys(MODELS)) {
  const picture = await camera.photograph(option("file", "") || modelFile(name, args.includes("--mobile")), {
    light: option("light", "shell"),
    angles,
    size,
    close: numbers("close", "1")[0],
    high: numbers("high", "0.12")[0],
    shift: numbers("shift", "0,0"),
    pose: numbers("pose", "0,0,0"),
  });
  writeFileSync(`${folder}/${name}.png`, picture);
}
await camera.close();
