import { watch } from "node:fs";
import { startServer } from "../server/server.ts";
import { readSettings } from "../server/settings.ts";
import { openBuild } from "./site/build.ts";

const settings = readSettings(process.env);
const site = await openBuild(settings.publicDir, { keepGoing: true });

let building = false;
let changed = false;
async function rebuild() {
  changed = true;
  if (building) return;
  building = true;
  while (changed) {
    changed = false;
    const started = performance.now();
    await site.build().catch((failure) => console.error(failure.message));
    console.log(`已构建 · ${Math.round(performance.now() - started)} 毫秒`);
  }
  building = false;
}

await rebuild();
const { address } = await startServer(settings);
console.log(`已就绪：${address}　改动文件后自动重建，刷新页面即可看到。`);

let pause: NodeJS.Timeout | undefined;
for (const folder of ["site", "src", "content"]) {
  watch(folder, { recursive: true }, () => {
    clearTimeout(pause);
    pause = setTimeout(rebuild, 30);
  });
}
