// Everything that must hold before a change lands: types, lint, import rules, core tests, site tests. A word after it
// chooses a subject: `npm test -- tarot` runs the tests that have the word in their file's name.
import { spawnSync } from "node:child_process";
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { provideChromium } from "./chromium.ts";
import { forbiddenImports } from "./imports.ts";

const word = process.argv[2] ?? "";
const testsIn = (room: string) =>
  readdirSync(room)
    .filter((name) => name.endsWith(".test.ts") && name.includes(word))
    .map((name) => `${room}/${name}`);

const folder = mkdtempSync(join(tmpdir(), "vesperlantium-test-"));
const sum = { passed: 0, failed: 0, skipped: 0 };

function step(name: string, passes: boolean) {
  console.log(`${passes ? "✓" : "✗"} ${name}`);
  sum[passes ? "passed" : "failed"]++;
}

const run = (command: string, words: string[], env: Record<string, string> = {}) =>
  spawnSync(process.execPath, [join("node_modules", command), ...words], {
    stdio: "inherit",
    env: { ...process.env, ...env },
  }).status === 0;

step("类型", run("typescript/bin/tsc", ["--noEmit"]));
step("写法", run("@biomejs/biome/bin/biome", ["ci", "--colors=off", "--diagnostic-level=error", "."]));
const forbidden = forbiddenImports();
for (const line of forbidden) console.log(`  ${line}`);
step("引用规则", forbidden.length === 0);

const coreTests = ["test/core", "test/house"].flatMap(testsIn);
const siteTests = testsIn("test/site");
if (coreTests.length + siteTests.length === 0) step(`没有以「${word}」命名的测试`, false);

if (coreTests.length) testCore();
if (siteTests.length) testSite();

function testCore() {
  const report = join(folder, "core.txt");
  const reporters = ["--test-reporter=spec", "--test-reporter-destination=stdout", "--test-reporter=tap"];
  const { status } = spawnSync(
    process.execPath,
    ["--import", "tsx", "--test", ...reporters, `--test-reporter-destination=${report}`, ...coreTests],
    { stdio: "inherit" },
  );
  const lines = existsSync(report) ? readFileSync(report, "utf8") : "";
  const count = (kind: string) => Number(new RegExp(`^# ${kind} (\\d+)$`, "m").exec(lines)?.[1] ?? 0);
  sum.passed += count("pass");
  sum.failed += count("fail") || (status === 0 ? 0 : 1);
  sum.skipped += count("skipped");
}

function testSite() {
  try {
    const report = join(folder, "site.json");
    const browser = provideChromium();
    const passes = run("@playwright/test/cli.js", ["test", ...siteTests], { CHROMIUM: browser, SITE_REPORT: report });
    const stats = existsSync(report) ? JSON.parse(readFileSync(report, "utf8")).stats : undefined;
    sum.passed += (stats?.expected ?? 0) + (stats?.flaky ?? 0);
    sum.failed += stats?.unexpected || (passes ? 0 : 1);
    sum.skipped += stats?.skipped ?? 0;
  } catch (failure) {
    console.error(failure instanceof Error ? failure.message : failure);
    sum.failed++;
  }
}

rmSync(folder, { recursive: true, force: true });
console.log(`\n${sum.passed} passed, ${sum.failed} failed${sum.skipped ? `, ${sum.skipped} skipped` : ""}`);
process.exit(sum.failed ? 1 : 0);
