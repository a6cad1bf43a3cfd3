/** What a release says about itself. Only `latestVersion` is ever checked; the rest is handed on as it came. */
export type UpdateManifest = {
  latestVersion: string;
  minVersion?: string;
  notes?: string | string[];
  downloadUrl?: string;
  sha256?: string;
  publishedAt?: string;
  mandatory?: boolean;
};

export type UpdateState = {
  currentVersion: string;
  latestVersion: string;
  available: boolean;
  checking: boolean;
  manifest: UpdateManifest | null;
  /** when a check last succeeded, in ms */
  checkedAt: number | null;
  /** why the last check failed; a success clears it */
  error: string;
  mandatory: boolean;
};

export type UpdateActionResult = {
  ok: boolean;
  mode: "web" | "desktop";
  reason?: "no-download-url" | "open-failed" | "bridge-error" | "no-desktop-bridge" | "install-failed";
  message?: string | undefined;
  url?: string;
  /** whether a window is known to have opened */
  opened?: boolean;
  result?: unknown;
  downloadUrl?: string;
  needsRestart?: boolean;
  code?: unknown;
};

/** What a desktop application around this page may offer. */
export type DesktopUpdateBridge = {
  version?: string;
  check?(): unknown;
  download?(manifest: Partial<UpdateManifest>): unknown;
  openDownload?(url: string): unknown;
  install?(manifest: Partial<UpdateManifest>): unknown;
  relaunch?(): unknown;
  restart?(): unknown;
};

/** All that the checker needs of the place where it runs. */
export type UpdateSurroundings = {
  runningVersion(): string;
  /** looked up at every use: a desktop application may bring it late */
  bridge(): DesktopUpdateBridge | undefined;
  requestManifest(): Promise<Pick<Response, "ok" | "status" | "json">>;
  now(): number;
  /** opens a web address and says whether a window is known to have opened */
  open(url: string): boolean;
  warn(message: string): void;
};
