import { readdirSync, watch } from "node:fs";
import { join } from "node:path";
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

// Each folder is watched by itself: a watched file that an editor replaces would be lost from sight.
const watched = new Set<string>();
function watchFolders() {
  for (const top of ["site", "src", "content"]) {
    const below = readdirSync(top, { recursive: true, withFileTypes: true });
    const folders = below.filter((entry) => entry.isDirectory()).map((entry) => join(entry.parentPath, entry.name));
    for (const folder of [top, ...folders].filter((one) => !watched.has(one))) {
      watched.add(folder);
      watch(folder, onChange).on("error", () => watched.delete(folder));
    }
  }
}

let pause: NodeJS.Timeout | undefined;
function onChange() {
  clearTimeout(pause);
  pause = setTimeout(() => {
    watchFolders();
    rebuild();
  }, 30);
}
watchFolders();
