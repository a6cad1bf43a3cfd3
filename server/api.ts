/*
 * Answers the JSON API. A request is matched to an endpoint by its exact path, checked, and handed
 * to that endpoint's get or post with the database, settings, time and sender's address. Whatever
 * is thrown on the way is turned into an ordinary answer, so status and JSON are written in one
 * place.
 */
import type { IncomingMessage, ServerResponse } from "node:http";
import { aiReading } from "./api/ai-reading.ts";
import { feedback } from "./api/feedback.ts";
import { telemetry } from "./api/telemetry.ts";
import type { Db } from "./database.ts";
import { type Answer, type Endpoint, Refusal } from "./endpoint.ts";
import type { Settings } from "./settings.ts";

const ENDPOINTS: Endpoint[] = [aiReading, feedback, telemetry];
/**
 * In bytes; an endpoint can set its own bodyLimit instead.
 */
const BODY_LIMIT = 64 * 1024;

type Surroundings = { db: Db; settings: Settings };

export async function answerApi(request: IncomingMessage, response: ServerResponse, url: URL, around: Surroundings) {
  const { status = 200, json } = await handle(request, url, around).catch(failed);
  const text = JSON.stringify(json);
  response.writeHead(status, { "Content-Type": "application/json; charset=utf-8", "Cache-Control": "no-store" });
  response.end(text);
}

/**
 * The checks run from cheap to costly: path, method, content type, and only then the body. Being
 * async, it also turns an early throw into a rejection that failed receives.
 */
async function handle(request: IncomingMessage, url: URL, around: Surroundings): Promise<Answer> {
  const endpoint = ENDPOINTS.find(({ path }) => path === url.pathname);
  if (!endpoint) throw new Refusal("没有这个接口。", 404);
  const address = addressOf(request);
  const call = { ...around, now: new Date(), query: url.searchParams, body: undefined as unknown, address };
  if (request.method === "GET" && endpoint.get) return endpoint.get(call);
  if (request.method !== "POST" || !endpoint.post) throw new Refusal("这个接口不接受该请求方式。", 405);
  // Comparing only the start lets a charset parameter follow the type.
  if (!request.headers["content-type"]?.startsWith("application/json")) throw new Refusal("请求内容应为 JSON。", 415);
  call.body = parse(await readBody(request, endpoint.bodyLimit ?? BODY_LIMIT));
  return endpoint.post(call);
}

/** A proxy on this machine puts its visitor's address last into the list that it hands on. */
function addressOf({ socket, headers }: IncomingMessage): string {
  const { remoteAddress = "" } = socket;
  const handedOn = String(headers["x-forwarded-for"] ?? "").split(",");
  // Matches loopback in IPv6, IPv4 and IPv4-mapped form. From other peers the header is ignored,
  // since a sender can write anything into it.
  const isProxy = /^(::1$|(::ffff:)?127\.)/.test(remoteAddress);
  return (isProxy && handedOn.at(-1)?.trim()) || remoteAddress;
}

async function readBody(request: IncomingMessage, limit: number): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    // What follows is still read, so that the sender gets to see the answer; it is not kept.
    if (size <= limit) chunks.push(chunk);
    else if (size > limit + 8 * 1024 * 1024) request.destroy();
  }
  if (size > limit) throw new Refusal("请求内容过大。", 413);
  // Decoded only once joined, because a character of several bytes may be split between chunks.
  return Buffer.concat(chunks).toString("utf8");
}

function parse(body: string): unknown {
  try {
    // An empty body also throws here and is refused.
    return JSON.parse(body);
  } catch {
    throw new Refusal("请求内容不是有效的 JSON。");
  }
}

function failed(failure: unknown): Answer {
  // A Refusal's message is meant for the visitor; other failures are logged and answered with a
  // general sentence, so their details stay on the server.
  if (failure instanceof Refusal) return { status: failure.status, json: { ok: false, message: failure.message } };
  console.error(failure);
  return { status: 500, json: { ok: false, message: "服务器暂时无法处理，请稍后再试。" } };
}
