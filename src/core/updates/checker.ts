/*
 * Looks for a newer release, first through the desktop bridge and then in the manifest file, and
 * keeps the outcome in one closed-over `state`. `check` starts `lookUp`, which gives a usable
 * manifest to `accept` or notes the failure; listeners hear of the start and the end, each time
 * with a fresh copy of the state. The actions from `handOver` read the manifest that was kept
 * last.
 */
import { type HandOver, handOver, messageOf } from "./hand-over.ts";
import { namesVersion, readManifest } from "./manifest.ts";
import type { DesktopUpdateBridge, UpdateManifest, UpdateState, UpdateSurroundings } from "./records.ts";
import { compareVersions, plainVersion } from "./versions.ts";

type Listener = (state: UpdateState) => void;

export type UpdateChecker = HandOver & {
  readonly version: string;
  readonly bridge: boolean;
  readonly manifestUrl: string;
  getState(): UpdateState;
  check(options?: { silent?: boolean }): Promise<UpdateState>;
  startupCheck(): Promise<UpdateState>;
  compareVersions: typeof compareVersions;
  bridgeVersion(): string;
  on(listener: Listener): void;
  off(listener: Listener): void;
};

export const MANIFEST_URL = "assets/update.json";

/** Finds out whether a newer version is published, and hands what follows to whoever can do it. */
export function createUpdateChecker(around: UpdateSurroundings): UpdateChecker {
  const state = {
    currentVersion: around.runningVersion(),
    latestVersion: "",
    available: false,
    checking: false,
    manifest: null as UpdateManifest | null,
    checkedAt: null as number | null,
    error: "",
  };
  const listeners: Listener[] = [];
  let running: Promise<UpdateState> | undefined;
  let started = false;

  const getState = (): UpdateState => ({ ...state, mandatory: Boolean(state.manifest?.mandatory) });

  function notify() {
    // Runs over a copy: a listener may call `off` while it is being told, and splicing the live
    // list would skip the next one.
    for (const listener of [...listeners]) {
      try {
        listener(getState());
      } catch {
        // the others still hear of it
      }
    }
  }

  function check(options?: { silent?: boolean }): Promise<UpdateState> {
    // Whoever asks during a check shares its promise, so the first caller's `silent` holds for
    // them too.
    if (running) return running;
    state.checking = true;
    // `lookUp` starts a microtask later, once `running` is set. Called directly, a throw from
    // `around.bridge()` would clear `running` before this assignment, and later checks would get
    // the finished promise forever.
    running = Promise.resolve().then(() => lookUp(Boolean(options?.silent)));
    notify();
    return running;
  }

  async function lookUp(silent: boolean): Promise<UpdateState> {
    try {
      const offered = await askBridge(around.bridge());
      accept(namesVersion(offered) ? offered : await readManifest(await around.requestManifest()));
    } catch (failure) {
      // The manifest, versions and `checkedAt` of an earlier success stay as they were.
      state.error = messageOf(failure) || "检查失败";
      if (!silent) around.warn((failure as Error | undefined)?.message || state.error);
    }
    state.checking = false;
    running = undefined;
    notify();
    return getState();
  }

  function accept(manifest: UpdateManifest) {
    state.currentVersion = around.runningVersion();
    state.latestVersion = plainVersion(manifest.latestVersion);
    state.manifest = manifest;
    // Offered "v3.10" while "3.9" runs: the parts differ by 10 - 9, the comparison gives 1, and
    // the update is available. Equal versions give 0 and are not.
    state.available = compareVersions(state.latestVersion, state.currentVersion) > 0;
    state.checkedAt = around.now();
    state.error = "";
  }

  return {
    get version() {
      return around.runningVersion();
    },
    get bridge() {
      return Boolean(around.bridge());
    },
    manifestUrl: MANIFEST_URL,
    getState,
    check,
    startupCheck() {
      if (started) return Promise.resolve(getState());
      started = true;
      return check({ silent: true });
    },
    ...handOver(around, () => state.manifest),
    compareVersions,
    bridgeVersion: () => plainVersion(around.bridge()?.version),
    on(listener) {
      if (typeof listener === "function") listeners.push(listener);
    },
    off(listener) {
      const place = listeners.indexOf(listener);
      // Takes out one entry, so a listener added twice needs two calls. Without the guard, -1
      // would remove the last listener.
      if (place >= 0) listeners.splice(place, 1);
    },
  };
}

/** A bridge that fails has no answer; the manifest file is asked instead. */
async function askBridge(bridge: DesktopUpdateBridge | undefined): Promise<unknown> {
  try {
    return await bridge?.check?.();
  } catch {
    return undefined;
  }
}
