import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

const NAMES = ["chromium-headless-shell", "chrome-headless-shell", "chromium", "chromium-browser", "google-chrome"];

/** The browser for the site tests: CHROMIUM, or the first one found on PATH. */
export function findChromium(env = process.env): string | undefined {
  if (env.CHROMIUM) return existsSync(env.CHROMIUM) ? env.CHROMIUM : undefined;
  const folders = (env.PATH ?? "").split(delimiter);
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find((path) => existsSync(path));
}

/** Finds the browser, or installs it where that is safe: as root on Debian. Otherwise says what to install. */
export function provideChromium(): string {
  const found = findChromium();
  if (found) return found;
  if (process.env.CHROMIUM) throw new Error(`CHROMIUM 指向的“${process.env.CHROMIUM}”不存在。`);
  if (process.getuid?.() === 0 && existsSync("/etc/debian_version")) {
    console.log("正在安装 Chromium 与中文字体…");
    const apt = (...words: string[]) =>
      spawnSync("apt-get", words, {
        stdio: ["ignore", "ignore", "inherit"],
        env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
      }).status === 0;
    apt("update", "-qq");
    if (apt("install", "-y", "-qq", "--no-install-recommends", "chromium-headless-shell", "fonts-noto-cjk")) {
      const installed = findChromium();
      if (installed) return installed;
    }
  }
  throw new Error("网站测试需要 Chromium：请安装它，或用环境变量 CHROMIUM 写明它的完整路径，然后再运行 npm test。");
}
