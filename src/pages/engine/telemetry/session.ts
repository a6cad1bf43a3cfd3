// filled by telemetry's own issue
export function sendTelemetry(_eventName: string, _detail = "", _outcome: "success" | "error" = "success"): void {}
export function startTelemetry(): void {}
export function stopTelemetry(): void {}
