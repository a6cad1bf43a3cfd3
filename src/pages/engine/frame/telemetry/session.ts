/** Anonymous use of the page, from entering it until it is first hidden. Nothing here may ever disturb anyone. */
import { ASSET_VERSION } from "../../../../contract/builds.ts";
import { createIdentifier, getTelemetryClientId } from "./identifiers.ts";
import { post } from "./post.ts";

type EventName = "session_start" | "session_heartbeat" | "session_end" | "panel_open" | "chart_success" | "chart_error";

const HEARTBEAT_MS = 900_000;

const page = globalThis as { __telemetryStartedPerf?: number };
let sessionId = "";
let startedAt = "";
let heartbeat: ReturnType<typeof setInterval> | undefined;

export function startTelemetry(): void {
  clearInterval(heartbeat);
  try {
    sessionId = createIdentifier("vps1");
  } catch {
    sessionId = "";
  }
  startedAt = new Date().toISOString();
  page.__telemetryStartedPerf = performance.now();
  sendTelemetry("session_start");
  heartbeat = setInterval(() => sendTelemetry("session_heartbeat"), HEARTBEAT_MS);
}

/** `detail` is a panel's id or empty: no name, birth or place passes through here. */
export function sendTelemetry(eventName: EventName, detail = "", outcome: "success" | "error" = "success"): void {
  if (!sessionId) return;
  try {
    const event = {
      eventName,
      detail,
      outcome,
      sessionId,
      visitorId: getTelemetryClientId(),
      startedAt,
      durationMs: telemetryDurationMs(),
      appVersion: ASSET_VERSION,
    };
    post("/api/telemetry", event, eventName === "session_end").catch(() => {});
  } catch {
    // Not counted, then.
  }
}

export function stopTelemetry(): void {
  sendTelemetry("session_end");
  clearInterval(heartbeat);
  sessionId = "";
}

export function telemetryDurationMs(): number {
  const started = page.__telemetryStartedPerf;
  return started === undefined ? 0 : Math.max(0, Math.round(performance.now() - started));
}
