/*
 * Runs the update checker against a prepared manifest file and a replaceable desktop bridge. Each
 * test gives `checkerWith` a queue of answers, calls the checker and compares the returned state
 * with the log of requests. The state lives in the checker across calls, so the order of answers
 * and checks matters. The last tests follow downloading, installing and relaunching with and
 * without a bridge.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { createUpdateChecker } from "../../src/core/updates/checker.ts";
import type { DesktopUpdateBridge, UpdateSurroundings } from "../../src/core/updates/records.ts";
import { compareVersions } from "../../src/core/updates/versions.ts";

/** A checker for version 3.0.0 whose manifest file gives one answer after the other. */
function checkerWith(answers: (object | string | number)[], around: Partial<UpdateSurroundings> = {}) {
  // One log for requests and warnings: comparing it with `"file"` entries alone also shows that
  // nothing was warned about.
  const asked: string[] = [];
  const checker = createUpdateChecker({
    runningVersion: () => "3.0.0",
    bridge: () => undefined,
    async requestManifest() {
      asked.push("file");
      // Each request uses up one answer. A number becomes an HTTP status, a string is sent as the
      // raw body, and an object is sent as JSON.
      const answer = answers.shift();
      return typeof answer === "number"
        ? new Response("", { status: answer })
        : new Response(typeof answer === "string" ? answer : JSON.stringify(answer));
    },
    now: () => 1000,
    open: () => false,
    warn: (message) => asked.push(`warned: ${message}`),
    ...around,
  });
  return { checker, asked };
}

test("versions are ordered by their numbers", () => {
  // Parts compare as numbers, so 10 is above 9, and absent parts count as 0. A word after the
  // hyphen is ignored, but a number there ranks above the bare version, unlike in semantic
  // versioning. A missing version is below 0.0.1.
  for (const [a, b, order] of [
    ["3.10.0", "3.9.0", 1],
    ["3.0", "v3.0.0", 0],
    ["3.0.0-beta", "3.0.0", 0],
    ["3.0.0-2", "3.0.0", 1],
    [" V2.9.9", "3.0.0", -1],
    [undefined, "0.0.1", -1],
  ] as const) {
    assert.equal(compareVersions(a, b), order, `${a} and ${b}`);
  }
});

test("what a check found outlives later failures, each of which says why", async () => {
  const { checker, asked } = checkerWith([
    { latestVersion: "V3.1.0", mandatory: true },
    503,
    "null",
    { latestVersion: {} },
  ]);
  const found = await checker.check();
  assert.deepEqual(
    [found.available, found.latestVersion, found.mandatory, found.checkedAt],
    [true, "3.1.0", true, 1000],
  );
  // In order, these answer the status 503, the JSON value `null`, and a version that is an object
  // instead of text. Version 3.1.0 from the first check stays in the state beside each error.
  for (const error of ["HTTP 503", "清单格式错误", "清单缺少 latestVersion"]) {
    const state = await checker.check({ silent: true });
    assert.deepEqual([state.error, state.available, state.latestVersion], [error, true, "3.1.0"]);
  }
  assert.deepEqual(asked, ["file", "file", "file", "file"]);
});

test("checks that overlap are one, also when a listener asks for another", async () => {
  const { checker, asked } = checkerWith([{ latestVersion: "3.0.0" }]);
  const heard: boolean[] = [];
  // Registered first, so the second listener hears anything only if this exception is caught for
  // each listener separately.
  checker.on(() => {
    throw new Error("a listener's own fault");
  });
  checker.on(({ checking }) => {
    heard.push(checking);
    // Asked only while a check is running, so the call has to join that check. On the closing
    // notice it could start another round.
    if (checking) checker.check();
  });
  const [first, second] = await Promise.all([checker.startupCheck(), checker.check(), checker.startupCheck()]);
  // Both calls receive the same state object, not merely equal ones.
  assert.equal(first, second);
  assert.equal(first.available, false);
  assert.deepEqual(heard, [true, false]);
  assert.deepEqual(asked, ["file"]);
});

test("a desktop bridge is asked first, and the file when it has no answer", async () => {
  // A bridge may answer directly or through a promise. A rejection, or a version without digits,
  // leads on to the file; a usable answer leaves the file unread.
  for (const [check, found, requests] of [
    [() => ({ latestVersion: "4.0" }), "4.0", 0],
    [() => Promise.reject(new Error("offline")), "3.2", 1],
    [() => ({ latestVersion: "v" }), "3.2", 1],
  ] as const) {
    const { checker, asked } = checkerWith([{ latestVersion: "3.2" }], { bridge: () => ({ check }) });
    assert.equal((await checker.check()).latestVersion, found);
    assert.equal(asked.length, requests);
  }
});

test("only web addresses are opened, and a bridge does what it can", async () => {
  const opened: string[] = [];
  // The checker gets a function that reads `now` at the time of the call, so the bridge can be
  // exchanged while the checker lives.
  const bridge: { now?: DesktopUpdateBridge } = {};
  const around = { open: (url: string) => opened.push(url) > 0, bridge: () => bridge.now };
  const web = "HTTPS://example.org/a";
  const { checker } = checkerWith(
    ["ftp://example.org/a", "setup.exe", ` ${web} `].map((downloadUrl) => ({ latestVersion: "4", downloadUrl })),
    around,
  );
  // The first two answers hold an FTP address and a bare file name; neither counts as a download
  // address.
  for (const _ of [1, 2]) {
    await checker.check();
    assert.deepEqual(checker.download(), { ok: false, mode: "web", reason: "no-download-url" });
  }
  await checker.check();
  // The address is trimmed but keeps its capital scheme. It is handed back here, not opened:
  // `opened` later holds just the one entry from `download`.
  assert.deepEqual(await checker.install(), { ok: false, mode: "web", reason: "no-desktop-bridge", downloadUrl: web });
  assert.deepEqual(await checker.relaunch(), { ok: false, reason: "no-desktop-bridge" });

  // This bridge cannot download, so `download` opens the web address instead. The same undefined
  // result is no success for `install`, but is one for `relaunch`.
  bridge.now = { install: () => undefined, relaunch: async () => undefined };
  assert.deepEqual(checker.download(), { ok: true, mode: "web", url: web, opened: true });
  assert.equal((await checker.install()).ok, false);
  assert.deepEqual(await checker.relaunch(), { ok: true });
  assert.deepEqual(opened, [web]);

  // A rejected promise and a direct throw both have to come back as results with a reason, so
  // callers need no catch.
  bridge.now = {
    install: () => Promise.reject(new Error("磁盘已满")),
    download() {
      throw new Error("忙");
    },
  };
  assert.deepEqual(checker.download(), { ok: false, mode: "desktop", reason: "bridge-error", message: "忙" });
  const failed = await checker.install();
  assert.deepEqual([failed.ok, failed.reason, failed.message], [false, "install-failed", "磁盘已满"]);

  // Without a line the browser speaks of itself, which is for nobody to read.
  const requestManifest = () => Promise.reject(new TypeError("Failed to fetch"));
  assert.equal((await checkerWith([], { requestManifest }).checker.check()).error, "检查失败");
});
