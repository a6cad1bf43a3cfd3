// Quick look at a part while it is being shaped: `tsx figures/preview.ts 72-angels bust` writes /tmp/part.glb.
import { writeFileSync } from "node:fs";
import { glb } from "../kit/glb.ts";
import { merge } from "../kit/mesh.ts";
import { body } from "./body.ts";
import { bust } from "./bust.ts";
import { CHARACTERS } from "./characters.ts";
import { DRAFT, drape, FINE } from "./drape.ts";
import { hand } from "./hands.ts";
import { FACES } from "./head.ts";
import { meshNormals, net } from "./nets.ts";
import { skeleton } from "./pose.ts";
import { plain, type Sheet } from "./sculpt.ts";

const { pose, build, face, hair } = CHARACTERS[process.argv[2]];
const bones = skeleton(pose);
const parts: Record<string, () => Sheet[]> = {
  bust: () => [bust(bones, build, FACES[face], hair)],
  hands: () => [hand(bones, 0, pose.left), hand(bones, 1, pose.right)],
  body: () => [net(body(bones, build), [-0.6, -0.02, -0.3], [0.6, 1.6, 0.6], 0.01), ...parts.hands()],
  robe: () => {
    const { pos, idx } = drape(bones, build, process.argv[4] === "fine" ? FINE : DRAFT);
    return [{ pos, idx, nor: meshNormals(pos, idx) }];
  },
};
writeFileSync(
  "/tmp/part.glb",
  await glb("part", merge((process.argv[3] ?? "bust").split("+").flatMap((p) => parts[p]().map(plain)))),
);
