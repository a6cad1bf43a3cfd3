/*
 * Runs the server against a small local HTTP server in the language model's place, and checks what
 * is sent on, answered, stored and logged. A test puts the model's next behaviour into `respond`,
 * calls `ask`, and then looks into `heard`. The server, its data folder and the silenced log are
 * shared and carry over from test to test, so the questions are worded differently wherever a
 * fresh answer is needed. `start` may be called again only after `server.stop()`, and it keeps the
 * same folder, which is how answers outlive a restart.
 */
import assert from "node:assert/strict";
import { mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { text } from "node:stream/consumers";
import { after, before, beforeEach, mock, test } from "node:test";
import { DAY_PARAGRAPHS } from "../../content/fortune/paragraphs.ts";
import { startServer } from "../../server/server.ts";
import { readSettings } from "../../server/settings.ts";

const KEY = "sk-secret";
const PASSAGE = "今天先把话说清楚。";
const QUESTION = "怎样开口谈房租？";
const ANSWER = '先说事实，<img src=x onerror="alert(1)">再说请求。';
const question = {
  kind: "question",
  siteReading: {
    fields: { s0: PASSAGE },
    titles: { s0: "每日运势 · 关系沟通" },
    modules: ["每日运势"],
    partial: false,
  },
  question: QUESTION,
};

/** Stands in for the language model's service: it notes what it is told and answers as the test wants. */
const heard: { headers: IncomingMessage["headers"]; body: string }[] = [];
/**
 * Looked up anew for each request, so a test may exchange it between two calls of `ask`.
 */
let respond: (response: ServerResponse) => unknown;
const model = createServer(async (request, response) => {
  // The body is read to its end before `respond` runs: whoever is told of a request through
  // `respond` finds it in `heard` already.
  heard.push({ headers: request.headers, body: await text(request) });
  respond(response);
});
/**
 * `content` is mostly JSON written as a string, so it is encoded twice on its way. `null` stays a
 * JSON null, which the case "a refusal" needs.
 */
const writes = (content: unknown) => (response: ServerResponse) =>
  response.end(JSON.stringify({ choices: [{ message: { role: "assistant", content } }] }));

const folder = mkdtempSync(join(tmpdir(), "vesperlantium-assistant-"));
/**
 * Keeps the calls as well as silencing them. It is not reset between tests, so the log check below
 * also covers lines from the test before it.
 */
const log = mock.method(console, "error", () => {});
let server: Awaited<ReturnType<typeof startServer>>;

/**
 * Needs the model to be listening, since its port is known only then. `env` is spread last and can
 * override the service's settings, as `{ AI_URL: "" }` does. With port 0 the server's address may
 * differ after each start.
 */
const start = async (env: Record<string, string> = {}) => {
  const { port } = model.address() as AddressInfo;
  const service = { AI_URL: `http://127.0.0.1:${port}/v1/chat/completions`, AI_MODEL: "reader", AI_KEY: KEY };
  server = await startServer(readSettings({ PORT: "0", DATA_DIR: folder, ...service, ...env }));
};
before(async () => {
  await new Promise<void>((ready) => model.listen(0, "127.0.0.1", ready));
  await start();
});
beforeEach(() => {
  // Emptied in place, so counts and positions in `heard` belong to the running test alone.
  heard.length = 0;
});
after(async () => {
  await server.stop();
  // `close` by itself waits for connections still in use; cutting them first lets the run end. The
  // folder goes last, after the server that writes to it has stopped.
  model.closeAllConnections();
  model.close();
  rmSync(folder, { recursive: true });
});

/**
 * Everything beside `signal` becomes a request header. The answer's members are laid over
 * `status`, so a member of that name would hide the HTTP status. Rejects when `signal` aborts.
 */
const ask = async (body: object, { signal, ...headers }: { signal?: AbortSignal } & Record<string, unknown> = {}) => {
  const answer = await fetch(new URL("/api/ai-reading", server.address), {
    method: "POST",
    body: JSON.stringify(body),
    headers: { "Content-Type": "application/json", ...headers } as Record<string, string>,
    signal,
  });
  return { status: answer.status, ...(await answer.json()) };
};

test("the model gets the page's words and learns nothing of the visitor; the answer is kept and can't be read", async () => {
  // The answer comes inside a code fence and with a member nobody asked for; the exact comparison
  // below passes only if both are gone.
  respond = writes(`\`\`\`json\n${JSON.stringify({ answer: ANSWER, mood: "x" })}\n\`\`\``);
  const visitor = {
    Cookie: "id=7",
    "User-Agent": "Phone 9",
    Referer: "http://home/",
    "X-Forwarded-For": "203.0.113.9",
  };
  // The extra name and birth date must neither reach the model nor count as a different question:
  // the plain `question` that follows is answered with `cached: true`.
  const stowaway = { ...question, name: "林听澜", siteReading: { ...question.siteReading, birth: "2000-01-24" } };
  assert.deepEqual(await ask(stowaway, visitor), { status: 200, ok: true, cached: false, answer: ANSWER });
  assert.deepEqual(await ask(question), { status: 200, ok: true, cached: true, answer: ANSWER });

  assert.equal(heard.length, 1);
  const [{ headers, body }] = heard as [(typeof heard)[0]];
  assert.equal(headers.authorization, `Bearer ${KEY}`);
  assert.doesNotMatch(JSON.stringify([headers, body]), /id=7|Phone 9|home|203\.0|林听澜|2000-01-24/);
  // Parsed twice, because the message's content is itself JSON. Comparing it whole means that one
  // more member, such as `birth`, would fail the test.
  assert.deepEqual(JSON.parse(JSON.parse(body).messages[1].content), {
    passages: [{ id: "s0", where: "每日运势 · 关系沟通", text: PASSAGE }],
    question: QUESTION,
  });

  // Joins the raw bytes of each file in the folder, so words are found wherever they lie, not just
  // in one table or file. "先说事实" is how `ANSWER` begins.
  const stored = Buffer.concat(readdirSync(folder).map((name) => readFileSync(join(folder, name))));
  for (const secret of [PASSAGE, QUESTION, "先说事实", KEY, "203.0.113.9"]) assert.ok(!stored.includes(secret), secret);
});

test("whatever isn't the answer that was asked for is neither shown nor kept, and nobody's words reach the log", async () => {
  const site = { siteReading: question.siteReading };
  const paragraphs = Object.fromEntries(Object.keys(DAY_PARAGRAPHS).map((name) => [name, PASSAGE]));
  const day = { context: { dateKey: "2026-12-25" }, originalReading: paragraphs };
  // Leaves out one paragraph, so the reading has a valid form but is not complete.
  const { scent: _, ...eleven } = paragraphs;
  // Each row holds a name for the case, the request, and what the model does with it. The first
  // four fail at the HTTP level or before any JSON can be read; the others are well-formed replies
  // whose content does not fit the request.
  const answers: [string, object, (response: ServerResponse) => unknown][] = [
    ["an error that quotes", question, (response) => response.writeHead(400).end(`bad key ${KEY}: ${QUESTION}`)],
    ["no JSON", question, (response) => response.end(`<html>${QUESTION}`)],
    ["a connection that breaks", question, (response) => response.destroy()],
    ["another address", question, (response) => response.writeHead(307, { Location: "/elsewhere" }).end()],
    ["broken JSON", question, writes(`{"answer": "${QUESTION}`)],
    ["a refusal", question, writes(null)],
    ["talk", question, writes(`好的：${QUESTION}`)],
    ["an empty answer", question, writes('{"answer":" "}')],
    ["another member", { kind: "polish", ...site }, writes(JSON.stringify({ reading: paragraphs }))],
    ["a made-up source", { kind: "digest", ...site }, writes('{"items":[{"text":"一","source":"s7"}]}')],
    ["eleven paragraphs", { kind: "polish", ...day }, writes(JSON.stringify({ reading: eleven }))],
  ];
  for (const [what, request, answer] of answers) {
    respond = answer;
    // The case's name is added to the question so that no two questions are alike and none can be
    // answered by an earlier one. Requests of other kinds have no question and go out unchanged.
    const body = { ...request, ...("question" in request && { question: `${QUESTION}${what}` }) };
    const { status, ok, message } = await ask(body);
    assert.deepEqual([status, ok, message], [502, false, "文字服务这次没有给出可用的回答，请稍后再试。"], what);
  }
  // The model's server notes requests to any path, so following the redirect to `/elsewhere` would
  // raise the count, as would a second try after the broken connection.
  assert.equal(heard.length, answers.length, "no request is repeated or led astray");
  const lines = log.mock.calls.map(({ arguments: [line] }) => String(line)).join("\n");
  assert.match(lines, /HTTP 400/);
  // Looks for the key, a piece of the question, a piece of the passage and the model's own
  // address.
  assert.doesNotMatch(lines, new RegExp(`${KEY}|房租|清楚|127\\.0`));

  const good = { items: [{ text: "先把话说清楚", source: "s0" }] };
  // The same digest request failed above with a made-up source. `cached: false` shows that it is
  // asked again and that the failure was not stored.
  respond = writes(JSON.stringify(good));
  assert.deepEqual(await ask({ kind: "digest", ...site }), { status: 200, ok: true, cached: false, ...good });
  respond = writes(JSON.stringify({ reading: paragraphs }));
  assert.deepEqual((await ask({ kind: "polish", ...day })).reading, paragraphs);
});

test("a slow answer outlives the page that asked, and is there even after the service was switched off", async () => {
  let deliver = () => {};
  // The promise's body runs at once, so `respond` is in place before `ask` is called. `asked`
  // resolves when the model has the request, while `deliver` holds the answer back.
  const asked = new Promise<void>((now) => {
    respond = (response) => {
      deliver = () => writes('{"answer":"慢慢说"}')(response);
      now();
    };
  });
  const slow = { ...question, question: "慢的问题" };
  const leaving = new AbortController();
  const left = ask(slow, { signal: leaving.signal });
  // Without this wait the page could leave before the model was asked, and nothing slow would be
  // under way.
  await asked;
  leaving.abort();
  await assert.rejects(left);
  const again = ask(slow);
  // Nothing tells when the second request has arrived, so it gets 200 ms to join the first while
  // that is still open. One entry in `heard` then means that both were served by a single call to
  // the model.
  await new Promise((later) => setTimeout(later, 200));
  deliver();
  assert.equal((await again).answer, "慢慢说");
  assert.equal(heard.length, 1);

  const status = async () => (await fetch(new URL("/api/ai-reading", server.address))).json();
  assert.deepEqual(await status(), { ok: true, enabled: true, configured: true });
  // Two ways of being without a model: switched off, or on but without an address. In both, a
  // stored answer still comes with `cached: true` and a new question gets 503.
  for (const [env, known] of [
    [{ AI_ENABLED: "0" }, { enabled: false, configured: true }],
    [{ AI_URL: "" }, { enabled: true, configured: false }],
  ] as const) {
    await server.stop();
    await start(env);
    assert.deepEqual(await status(), { ok: true, ...known });
    assert.equal((await ask(slow)).cached, true);
    const refused = await ask({ ...question, question: "新的问题" });
    assert.deepEqual([refused.status, refused.ok], [503, false]);
    assert.match(refused.message, /保存过的内容/);
  }
  // The next test needs a model again, so the usual settings return.
  await server.stop();
  await start();
});

test("one address gets thirty new answers in ten minutes", async () => {
  respond = writes('{"answer":"好"}');
  // The first entry of the header stays the same and only the last changes. That the second
  // address still gets 200 shows that the last one is counted.
  const from = (address: string, number: number) =>
    ask({ ...question, question: `第 ${number} 问` }, { "X-Forwarded-For": `10.0.0.1, ${address}` });
  // Numbers 0 to 30 make 31 different questions, sent together. Which one is turned away is open,
  // so the check is that exactly one status is not 200, and that it is 429.
  const statuses = await Promise.all(Array.from({ length: 31 }, (_, number) => from("198.51.100.1", number)));
  assert.deepEqual(
    statuses.map(({ status }) => status).filter((status) => status !== 200),
    [429],
  );
  assert.equal((await from("198.51.100.2", 99)).status, 200);
});
