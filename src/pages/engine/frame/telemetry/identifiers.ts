/** Names that say nothing of a person: 32 strong random bytes, told apart by their prefix. */
import { readText, writeText } from "../../../../platform/storage.ts";

const CLIENT_KEY = "vesperlantium-telemetry-client-v1";

export function createIdentifier(prefix: "vpc1" | "vps1"): string {
  if (!globalThis.crypto?.getRandomValues) throw new Error("当前浏览器不支持安全设备标识，请更新浏览器");
  const bytes = crypto.getRandomValues(new Uint8Array(32));
  const base64 = btoa(String.fromCharCode(...bytes));
  return `${prefix}_${base64.replaceAll("+", "-").replaceAll("/", "_").replaceAll("=", "")}`;
}

/** The visitor's, kept as long as the browser keeps it. */
export function getTelemetryClientId(): string {
  const stored = readText(CLIENT_KEY) ?? "";
  if (/^vpc1_[A-Za-z0-9_-]{43}$/.test(stored)) return stored;
  const created = createIdentifier("vpc1");
  writeText(CLIENT_KEY, created);
  return created;
}
