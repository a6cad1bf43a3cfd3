/*
 * Starts the server on a folder of small made-up pages and checks how it serves files, refuses
 * paths, sends parts, lets go of files and stores reports. All tests share one server and one
 * `settings` object; the report test stops the server and starts it again with the same settings,
 * so later code must read `server` afresh. Everything lies in one temporary folder, which is
 * removed once the server has stopped.
 */
import assert from "node:assert/strict";
import { existsSync, mkdirSync, mkdtempSync, readdirSync, readlinkSync, rmSync, writeFileSync } from "node:fs";
import { request } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { after, before, test } from "node:test";
import { openDatabase } from "../../server/database.ts";
import { startServer } from "../../server/server.ts";

const folder = mkdtempSync(join(tmpdir(), "vesperlantium-server-"));
const settings = { host: "127.0.0.1", port: 0, dataDir: join(folder, "data"), publicDir: join(folder, "public") };
let server: Awaited<ReturnType<typeof startServer>>;

before(async () => {
  mkdirSync(join(settings.publicDir, "engine"), { recursive: true });
  // Lies beside `public`, exactly where `/../secret.txt` would lead if the path were followed.
  writeFileSync(join(folder, "secret.txt"), "not for the web");
  writeFileSync(join(settings.publicDir, "index.html"), "<title>home</title>");
  writeFileSync(join(settings.publicDir, "engine/index.html"), "<title>engine</title>");
  // Ten bytes, each naming its own position, so a part shows at once where it was cut.
  writeFileSync(join(settings.publicDir, "tone.m4a"), "0123456789");
  server = await startServer(settings);
});
after(async () => {
  await server.stop();
  rmSync(folder, { recursive: true });
});

const post = (path: string, body: string, type = "application/json") =>
  fetch(new URL(path, server.address), { method: "POST", body, headers: { "Content-Type": type } });

/** `fetch` tidies addresses before it sends them; this sends them as they are. */
const rawStatus = (path: string) =>
  new Promise<number>((resolve, reject) => {
    request({ host: "127.0.0.1", port: new URL(server.address).port, path }, (answer) => {
      // An answer that nobody reads would hold its connection open; this lets the body drain away,
      // as only the status matters.
      answer.resume();
      resolve(answer.statusCode!);
    })
      .on("error", reject)
      .end();
  });

test("pages answer at their own address, and nothing outside the site does", async () => {
  // `%2e`, `%2f` and `%5c` are an encoded dot, slash and backslash, and `%zz` cannot be decoded at
  // all. `//index.html` must be taken as a path; read as an address it would name a host called
  // `index.html`.
  for (const [path, status] of [
    ["/", 200],
    ["/index.html", 200],
    ["/engine/index.html", 200],
    ["/engine/", 200],
    ["/engine", 308],
    ["/missing", 404],
    ["/../secret.txt", 404],
    ["/%2e%2e/secret.txt", 404],
    ["/..%2fsecret.txt", 404],
    ["/..%5csecret.txt", 404],
    ["/%00", 404],
    ["/%zz", 404],
    ["//index.html", 200],
  ] as const) {
    assert.equal(await rawStatus(path), status, path);
  }
});

test("a folder's address is completed on this site, whatever stands before it", async () => {
  // `manual` keeps `fetch` from following the redirect, so its header can be read. The expected
  // value names no host.
  const answer = await fetch(`${server.address}/engine`, { redirect: "manual" });
  assert.equal(answer.headers.get("location"), "/engine/");
});

test("sound can be fetched in parts", async () => {
  // The body is read for a 206 only. Of ten bytes, `-3` means the last three, 7 to 9; `8-99` is
  // cut at the end to 8 to 9; `10-` begins where the file has already ended, so it gets 416 and
  // just the size.
  const part = async (range: string) => {
    const answer = await fetch(new URL("/tone.m4a", server.address), { headers: { Range: range } });
    return [answer.status, answer.headers.get("content-range"), answer.status === 206 ? await answer.text() : ""];
  };
  assert.deepEqual(await part("bytes=2-4"), [206, "bytes 2-4/10", "234"]);
  assert.deepEqual(await part("bytes=-3"), [206, "bytes 7-9/10", "789"]);
  assert.deepEqual(await part("bytes=8-99"), [206, "bytes 8-9/10", "89"]);
  assert.deepEqual(await part("bytes=10-"), [416, "bytes */10", ""]);
});

test("a download that is broken off leaves no file open", {
  skip: !existsSync("/proc/self/fd"),
  timeout: 20_000,
}, async () => {
  const film = join(settings.publicDir, "film.mp4");
  // Large enough that the server should still be reading when the first piece arrives and the
  // download breaks off.
  writeFileSync(film, Buffer.alloc(20_000_000));
  // The server runs in this same process, so its open files appear among the process's own
  // handles. They are listed under `/proc`, and the test is skipped where that does not exist.
  const isOpen = () =>
    readdirSync("/proc/self/fd").some((handle) => {
      try {
        return readlinkSync(`/proc/self/fd/${handle}`) === film;
      } catch {
        return false; // closed while we looked
      }
    });
  await new Promise<void>((resolve, reject) => {
    const { port } = new URL(server.address);
    const download = request({ host: "127.0.0.1", port, path: "/film.mp4" }, (answer) => {
      answer.once("data", () => {
        assert.ok(isOpen());
        // Once the promise is resolved, an error caused by breaking off can no longer reject it.
        download.destroy();
        resolve();
      });
    });
    download.on("error", reject).end();
  });
  // There is no assertion here: a file that stays open keeps the loop going until the test's limit
  // of 20 seconds fails it.
  while (isOpen()) await new Promise((later) => setTimeout(later, 10));
});

test("a report gets a number and survives a restart; a bad one changes nothing", async () => {
  const report = { issue: "星盘页打开后一直是空白的", contact: "", appVersion: "1" };
  const { ok, id } = await (await post("/api/feedback", JSON.stringify(report))).json();
  assert.ok(ok);
  await server.stop();
  // Started on the same data folder, so the row read at the end must have been on disk before the
  // restart.
  server = await startServer(settings);
  // In turn: broken JSON, JSON that is no object, an issue of two characters, a contact that is
  // not text, the wrong content type, and a body too large. 60,000 of these characters are 180,000
  // bytes in UTF-8.
  for (const [body, type, status] of [
    ["{", "application/json", 400],
    ["[]", "application/json", 400],
    [JSON.stringify({ ...report, issue: "太短" }), "application/json", 400],
    [JSON.stringify({ ...report, contact: { a: 1 } }), "application/json", 400],
    [JSON.stringify(report), "text/plain", 415],
    [JSON.stringify({ ...report, issue: "长".repeat(60_000) }), "application/json", 413],
  ] as const) {
    const answer = await post("/api/feedback", body, type);
    assert.equal(answer.status, status);
    const { ok, message } = await answer.json();
    assert.equal(ok, false);
    // Asks for at least one Chinese character, so the refusal is worded for the reader whatever
    // its exact text.
    assert.match(message, /[\u4e00-\u9fff]/);
  }
  const db = openDatabase(settings.dataDir);
  // The whole table is compared, so one row left behind by a bad report would fail the test.
  assert.deepEqual(db.prepare("SELECT id, issue FROM feedback").all(), [{ id, issue: report.issue }]);
  db.close();
});
