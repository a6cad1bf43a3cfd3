import type { DailyDigest } from "../../../contract/fortune.ts";
import type { PracticeEntrySummary } from "../../../contract/journal.ts";
import type { TabId } from "./navigation.ts";
import { readJSON, STORE } from "./storage.ts";

export type ShellPrefs = { threeD: boolean; cursor: boolean; remind: boolean; motion?: boolean };
export type ShellProfileMirror = { name: string; birth: string; place: string };
export type ShellRecord = {
  id: string;
  type: "lesson" | "log";
  title: string;
  body: string;
  tags: string[];
  date: string;
};

/** All that the shell remembers while its page is open. Views read it when they render. */
export type ShellState = {
  tab: TabId;
  seg: Record<string, string>;
  volume: number;
  unlocked: boolean;
  prefs: ShellPrefs;
  profile: ShellProfileMirror;
  records: ShellRecord[];
  guideOpen: Record<string, boolean>;
  cycleTheme: string;
  /** the open module of the functions tab; none while its contents are shown */
  hubModule?: string | undefined;
  /** the chosen sub-tab of a module, by its label */
  moduleTab?: string;
  instrumentIndex?: number;
  divTab?: string;
  divEntered?: boolean;
  cycleTab?: string;
  /** the last practice list and the last daily digest, as the engine gave them */
  practice?: PracticeEntrySummary[];
  daily?: DailyDigest | undefined;
  libPortal?: number;
};

/** The system's wish for reduced motion, taken once; a later change counts from the next load. */
export const prefersReduced = globalThis.matchMedia?.("(prefers-reduced-motion: reduce)").matches ?? false;

export const state: ShellState = {
  tab: "home",
  seg: { reading: "shelf", records: "all", hub: "0", profile: "overview" },
  volume: 0,
  unlocked: false,
  prefs: storedPrefs(),
  profile: storedProfile(),
  records: storedRecords(),
  guideOpen: { 今日仪表盘: true },
  cycleTheme: "glory",
};

/** Whether anything may move by itself: neither the system nor the person asked for stillness. */
export function motionAllowed(): boolean {
  return !prefersReduced && state.prefs.motion !== false;
}

function storedPrefs(): ShellPrefs {
  const prefs: ShellPrefs = { threeD: true, cursor: true, remind: false };
  const stored = storedRecord(STORE.prefs);
  for (const name of ["threeD", "cursor", "remind", "motion"] as const) {
    const value = stored[name];
    if (typeof value === "boolean") prefs[name] = value;
  }
  return prefs;
}

function storedProfile(): ShellProfileMirror {
  const { name, birth, place } = storedRecord(STORE.profile);
  return { name: String(name || ""), birth: String(birth || ""), place: String(place || "") };
}

function storedRecords(): ShellRecord[] {
  const stored = readJSON<unknown>(STORE.records, []);
  return Array.isArray(stored) ? stored : [];
}

/** Readable text that holds no record counts as an empty one. */
function storedRecord(key: string): Record<string, unknown> {
  const stored = readJSON<unknown>(key, {});
  return stored !== null && typeof stored === "object" ? (stored as Record<string, unknown>) : {};
}
