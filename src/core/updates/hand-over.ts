/*
 * Carries out what follows a found update: each action asks for the bridge and the kept manifest
 * when it is called, so a later check or a late bridge counts. `download` prefers the bridge and
 * falls back to opening the address, while `install` and `relaunch` need the bridge. Failures in
 * calling it come back as results with a `reason`, which tells callers how far the attempt got.
 */
import { downloadAddress } from "./manifest.ts";
import type { UpdateActionResult, UpdateManifest, UpdateSurroundings } from "./records.ts";

/** The bridge's own answer to a restart; it may be none. */
export type RelaunchAnswer = { ok?: boolean; reason?: string; message?: string } | undefined;

export type HandOver = {
  download(): UpdateActionResult;
  install(): Promise<UpdateActionResult>;
  relaunch(): Promise<RelaunchAnswer>;
};

/** Why something failed, if that was said for people: the browser's own kinds of errors speak to nobody. */
export function messageOf(failure: unknown): string | undefined {
  // A `TypeError` from a failed request gives undefined, and callers put their own words in its
  // place; an `Error` saying "HTTP 404" keeps its message. The empty object lets a thrown null
  // through.
  const { name, message } = (failure ?? {}) as Partial<Error>;
  return name === "Error" ? message : undefined;
}

/** Download, installation and restart are the desktop application's; on the web only the release's page is opened. */
export function handOver(
  around: Pick<UpdateSurroundings, "bridge" | "open">,
  kept: () => UpdateManifest | null,
): HandOver {
  function download(): UpdateActionResult {
    const bridge = around.bridge();
    const url = downloadAddress(kept());
    try {
      if (typeof bridge?.download === "function") {
        // Needs no address, since the bridge gets the whole manifest. `result` is not awaited: if
        // it is a promise, it is the caller's to follow.
        return { ok: true, mode: "desktop", url, result: bridge.download(kept() ?? {}) };
      }
      if (typeof bridge?.openDownload === "function" && url) {
        bridge.openDownload(url);
        return { ok: true, mode: "desktop", url };
      }
    } catch (failure) {
      return { ok: false, mode: "desktop", reason: "bridge-error", message: messageOf(failure) };
    }
    // Also reached with a bridge that has `openDownload` but no address to give it.
    if (!url) return { ok: false, mode: "web", reason: "no-download-url" };
    try {
      return { ok: true, mode: "web", url, opened: around.open(url) };
    } catch (failure) {
      return { ok: false, mode: "web", reason: "open-failed", message: messageOf(failure) };
    }
  }

  async function install(): Promise<UpdateActionResult> {
    const bridge = around.bridge();
    if (typeof bridge?.install !== "function") {
      return { ok: false, mode: "web", reason: "no-desktop-bridge", downloadUrl: downloadAddress(kept()) };
    }
    let installing: unknown;
    // The call and its answer are tried apart: a throw from the call itself is "bridge-error", a
    // promise that rejects later is "install-failed".
    try {
      installing = bridge.install(kept() ?? {});
    } catch (failure) {
      return { ok: false, mode: "desktop", reason: "bridge-error", message: messageOf(failure) };
    }
    try {
      const answer = (await installing) as Partial<UpdateActionResult> | undefined;
      // No answer counts as failure, and an object without `ok` as success: `{}` gives true, `{
      // ok: false }` and undefined give false.
      return {
        ok: Boolean(answer) && answer?.ok !== false,
        mode: "desktop",
        needsRestart: Boolean(answer?.needsRestart),
        code: answer?.code,
        message: answer?.message,
      };
    } catch (failure) {
      return { ok: false, mode: "desktop", reason: "install-failed", message: messageOf(failure) };
    }
  }

  async function relaunch(): Promise<RelaunchAnswer> {
    const bridge = around.bridge();
    if (!bridge) return { ok: false, reason: "no-desktop-bridge" };
    if (!bridge.relaunch && !bridge.restart) return undefined;
    let restarting: unknown;
    try {
      restarting = bridge.relaunch ? bridge.relaunch() : bridge.restart!();
    } catch (failure) {
      return { ok: false, reason: "bridge-error", message: messageOf(failure) ?? "" };
    }
    // Unlike in `install`, no answer counts as success here.
    return ((await restarting) ?? { ok: true }) as RelaunchAnswer;
  }

  return { download, install, relaunch };
}
