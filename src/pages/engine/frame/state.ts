import type { ProfileRecord } from "../../../contract/chart.ts";

/** What the engine page knows at this moment. One per page; everything in the application's script shares it. */
export const state = {
  /** the profile now shown; every reading and the interface work on it */
  currentRecord: null as ProfileRecord | null,
  /** the saved profiles in memory, newest first */
  sessionRecords: [] as ProfileRecord[],
  /** an observation place chosen before there was a profile */
  pendingObservationId: "",
  dailyRefreshTimer: undefined as ReturnType<typeof setTimeout> | undefined,
  lastDailyRenderKey: "",
  recordSequence: 0,
  disclaimerAccepted: false,
  /** timers that wait for a 3D scene, by panel id */
  sceneWatchdogs: new Map<string, ReturnType<typeof setTimeout>>(),
};
