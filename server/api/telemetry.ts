/*
 * Checks one usage event field by field and writes it as a single row. A failed check throws a
 * Refusal; the last checks run while the arguments of the insert are being built, still before the
 * statement executes, so a refused event leaves no row.
 */
import { type Endpoint, Refusal, record, text } from "../endpoint.ts";

const EVENTS = new Set([
  "session_start",
  "session_heartbeat",
  "session_end",
  "panel_open",
  "chart_success",
  "chart_error",
]);
/**
 * The keys double as the names of the body fields that the loop in post reads, so a form added
 * here is checked there too.
 */
const IDENTIFIER = { visitorId: /^vpc1_[\w-]{43}$/, sessionId: /^vps1_[\w-]{43}$/ };

/** Anonymous usage: which event, in which visit. Nothing here can name a person or a birth. */
export const telemetry: Endpoint = {
  path: "/api/telemetry",
  bodyLimit: 4096,
  post({ db, now, body }) {
    const event = record(body);
    if (typeof event.eventName !== "string" || !EVENTS.has(event.eventName)) throw new Refusal("未知的事件。");
    for (const [field, form] of Object.entries(IDENTIFIER)) {
      if (typeof event[field] !== "string" || !form.test(event[field])) throw new Refusal("标识格式不正确。");
    }
    // Fractions, NaN and numeric strings fail here: 0 and 1500 pass, 1.5 and "1500" don't.
    if (!Number.isSafeInteger(event.durationMs) || (event.durationMs as number) < 0)
      throw new Refusal("时长应为非负整数。");
    if (event.outcome !== "success" && event.outcome !== "error") throw new Refusal("未知的结果。");
    db.prepare(
      `INSERT INTO telemetry (received_at, event, detail, outcome, session, visitor, started_at, duration_ms, app_version)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    ).run(
      now.toISOString(),
      event.eventName,
      text(event.detail ?? "", "说明过长。", { most: 80 }),
      event.outcome,
      event.sessionId,
      event.visitorId,
      text(event.startedAt ?? "", "开始时间格式不正确。", { most: 40 }),
      event.durationMs,
      text(event.appVersion ?? "", "版本标记过长。", { most: 40 }),
    );
    return { json: { ok: true } };
  },
};
