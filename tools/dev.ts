import { type FSWatcher, readdirSync, watch } from "node:fs";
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

// Each folder is watched by itself: a watched file that an editor replaces would be lost from sight. All are watched
// anew after every change, because a folder that was replaced has the old name and nobody at its door.
let watched: FSWatcher[] = [];
function watchFolders() {
  const before = watched;
  watched = ["site", "src", "content"].flatMap((top) => {
    const below = readdirSync(top, { recursive: true, withFileTypes: true });
    const folders = below.filter((entry) => entry.isDirectory()).map((entry) => join(entry.parentPath, entry.name));
    return [top, ...folders].map((folder) => watch(folder, onChange).on("error", onChange));
  });
  for (const one of before) one.close();
}

let pause: NodeJS.Timeout | undefined;
function onChange() {
  clearTimeout(pause);
  pause = setTimeout(() => {
    try {
      watchFolders();
      rebuild();
    } catch (failure) {
      if ((failure as NodeJS.ErrnoException).code !== "ENOENT") throw failure;
      onChange(); // a folder went while it was being read: there is more to come
    }
  }, 30);
}
watchFolders();
