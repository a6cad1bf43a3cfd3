/*
 * Supplies the update checker with what it needs from the browser: version, desktop bridge,
 * manifest, clock, a way to open pages and a place for warnings.
 */
import { MANIFEST_URL } from "../../../core/updates/checker.ts";
import type { DesktopUpdateBridge, UpdateSurroundings } from "../../../core/updates/records.ts";
import { published } from "../../../platform/publish.ts";
import { $ } from "../frame/dom.ts";

const PATIENCE_MS = 9000;

/** The browser as the update checker sees it. */
export const surroundings: UpdateSurroundings = {
  runningVersion() {
    const version = published<{ version?: string }>("KESH")?.version;
    // An empty published version counts as missing, and so does an empty meta tag.
    return version || $<HTMLMetaElement>('meta[name="app-version"]')?.content || "0.0.0";
  },
  bridge() {
    try {
      const offered =
        published<unknown>("VPL_DESKTOP_UPDATE") || published<{ update?: unknown }>("electronAPI")?.update;
      // The second test is needed because typeof null is "object" as well.
      return typeof offered === "object" && offered ? (offered as DesktopUpdateBridge) : undefined;
    } catch {
      return undefined;
    }
  },
  async requestManifest() {
    const patience = new AbortController();
    const timer = setTimeout(() => patience.abort(), PATIENCE_MS);
    try {
      // The changing query and no-store keep an old cached manifest from answering. When patience
      // runs out, the abort makes fetch reject, and the caller receives that error.
      return await fetch(`${MANIFEST_URL}?t=${Date.now()}`, {
        cache: "no-store",
        credentials: "same-origin",
        signal: patience.signal,
      });
    } finally {
      clearTimeout(timer);
    }
  },
  now: () => Date.now(),
  open: (url) => Boolean(open(url, "_blank", "noopener,noreferrer")),
  warn: (message) => console.warn("[VPL_UPDATE]", message),
};
