// Still pictures of the instruments, for phones that cannot load the models: `npm run stills`.
import { mkdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import sharp from "sharp";
import { MODELS } from "./models.ts";
import { modelFile, studio } from "./studio.ts";

/** How each one stands when it is not simply seen from the front. */
const POSES: Record<string, number[]> = { "magic-circle": [-0.9, 0, -0.08], sword: [0, 0, -0.06] };

const folder = fileURLToPath(new URL("../../site/assets/instruments/mobile-renders/", import.meta.url));
mkdirSync(folder, { recursive: true });
const size = 900;
const camera = await studio(size, size);
for (const name of Object.keys(MODELS).filter((n) => MODELS[n].folder === "instruments")) {
  const picture = await camera.photograph(modelFile(name), {
    light: "shell",
    angles: [-18],
    size,
    close: 0.94,
    high: 0.1,
    shift: [0, 0],
    pose: POSES[name] ?? [0, 0, 0],
  });
  const { size: bytes } = await sharp(picture).webp({ quality: 82 }).toFile(`${folder}${name}.webp`);
  console.log(`${name}: ${Math.round(bytes / 1000)} kB`);
}
await camera.close();
