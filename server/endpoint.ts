import type { Db } from "./database.ts";
import type { Settings } from "./settings.ts";

/** One address under /api/: a handler for each method it takes. */
export type Endpoint = {
  path: string;
  /** the largest body accepted, in bytes */
  bodyLimit?: number;
  get?: (call: Call) => Answer | Promise<Answer>;
  post?: (call: Call) => Answer | Promise<Answer>;
};

export type Call = {
  db: Db;
  settings: Settings;
  now: Date;
  query: URLSearchParams;
  body: unknown;
  /** the network address that the request comes from: to count by, never to keep */
  address: string;
};

/** The JSON to answer with; `status` is 200 when left out. */
export type Answer = { status?: number; json: Record<string, unknown> };

/** A request that cannot be accepted, with the sentence that the person reads. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly status = 400,
  ) {
    super(message);
  }
}

/** The body as a record, or a refusal. */
export function record(body: unknown): Record<string, unknown> {
  if (typeof body !== "object" || body === null || Array.isArray(body))
    throw new Refusal("请求内容应是一条 JSON 记录。");
  return body as Record<string, unknown>;
}

/** A text field within its length (UTF-16 units, as the forms count them), or a refusal. */
export function text(value: unknown, refusal: string, { least = 0, most }: { least?: number; most: number }): string {
  if (typeof value !== "string" || value.length < least || value.length > most) throw new Refusal(refusal);
  return value;
}
