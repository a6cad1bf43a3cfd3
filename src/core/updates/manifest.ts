import type { UpdateManifest } from "./records.ts";
import { plainVersion } from "./versions.ts";

/** Reads the answer to a request for the manifest file; its failures are what the person reads. */
export async function readManifest(response: Pick<Response, "ok" | "status" | "json">): Promise<UpdateManifest> {
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const record: unknown = await response.json();
  if (typeof record !== "object" || record === null) throw new Error("清单格式错误");
  if (!namesVersion(record)) throw new Error("清单缺少 latestVersion");
  return record;
}

export function namesVersion(record: unknown): record is UpdateManifest {
  return typeof record === "object" && record !== null && plainVersion((record as UpdateManifest).latestVersion) !== "";
}

/** Where the release can be fetched; only web addresses count. */
export function downloadAddress(manifest: Partial<UpdateManifest> | null): string {
  const address = String(manifest?.downloadUrl ?? "").trim();
  return /^https?:\/\//i.test(address) ? address : "";
}
