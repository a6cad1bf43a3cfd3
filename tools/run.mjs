// The one door to every command: installs what is missing, then hands over to the TypeScript behind it.
import { spawn, spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const root = dirname(dirname(fileURLToPath(import.meta.url)));
process.chdir(root);

const [command = "start", ...rest] = process.argv.slice(2);
const [major, minor] = process.versions.node.split(".").map(Number);
if (major < 20 || (major === 20 && minor < 11)) {
  console.error(`需要 Node.js 20.11 或更新的版本，当前是 ${process.versions.node}。`);
  process.exit(1);
}

if (installIsStale()) {
  console.log("正在安装依赖，第一次需要一两分钟…");
  const npm = spawnSync("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"], {
    stdio: "inherit",
    shell: process.platform === "win32",
  });
  if (npm.status !== 0) {
    console.error("依赖没有装好：请检查网络与 npm 的设置，然后再运行一次。");
    process.exit(npm.status ?? 1);
  }
}

const run = spawn(process.execPath, ["--import", "tsx", join("tools", `${command}.ts`), ...rest], { stdio: "inherit" });
run.on("exit", (status) => process.exit(status ?? 1));
for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, () => run.kill(signal));
// A signal to npm ends npm's shell, which passes nothing on: what it started would keep its port.
const shell = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid !== shell && run.kill(), 500).unref();

/** npm keeps a copy of what it installed; it is stale when a package of our lock file is missing or older there. */
function installIsStale() {
  const installed = join("node_modules", ".package-lock.json");
  if (!existsSync(installed)) return true;
  const have = JSON.parse(readFileSync(installed, "utf8")).packages;
  const want = JSON.parse(readFileSync("package-lock.json", "utf8")).packages;
  return Object.entries(want).some(
    ([path, { version, optional }]) => path && !optional && have[path]?.version !== version,
  );
}
