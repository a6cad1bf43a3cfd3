import { availableParallelism, loadavg } from "node:os";
import { defineConfig } from "@playwright/test";
import { provideChromium } from "./tools/chromium.ts";

// The workers read this file too: they must arrive at the port that the first reading chose. From 32768 on, the
// system hands out ports itself.
process.env.SITE_PORT ??= String(20000 + Math.floor(Math.random() * 12000));
const port = process.env.SITE_PORT;

export default defineConfig({
  testDir: "test/site",
  testMatch: "**/*.test.ts",
  workers: Math.max(2, availableParallelism() - Math.round(loadavg()[0]!)), // what others leave free
  fullyParallel: true,
  // Long enough for a machine that is busy with other things: what passes never waits for it.
  timeout: 180_000,
  expect: { timeout: 40_000 },
  reporter: process.env.SITE_REPORT ? [["list"], ["json", { outputFile: process.env.SITE_REPORT }]] : "list",
  use: {
    baseURL: `http://127.0.0.1:${port}`,
    locale: "zh-CN",
    timezoneId: "Asia/Shanghai",
    viewport: { width: 1280, height: 800 },
    contextOptions: { reducedMotion: "reduce" },
    serviceWorkers: "block",
    launchOptions: { executablePath: provideChromium() },
  },
  webServer: {
    command: "node --import tsx test/site/serve.ts",
    url: `http://127.0.0.1:${port}/`,
    env: { PORT: port },
    stdout: "ignore",
    stderr: "pipe",
  },
});
