import type { AstrologyContext } from "../../../../contract/engine.ts";
import { chartIntegrityIssue } from "../../../../core/chart/integrity.ts";
import { currentDailyKey } from "../day/key.ts";
import { resolveLocation } from "../places/locations.ts";
import { state } from "../state.ts";

/** The current profile as the reading of the natal chart needs it, made anew at each call. */
function astrologyContext(): AstrologyContext {
  const record = state.currentRecord;
  return {
    record,
    dateKey: currentDailyKey(new Date()),
    issue: record ? chartIntegrityIssue(record.chart, resolveLocation(record.user.cityId)) : "尚未建立出生星盘",
  };
}

/** A fixed function of the window: assigning to its name changes nothing. */
export function defineAstrologyContext(): void {
  Object.defineProperty(globalThis, "__vesperlantiumAstrologyContext", {
    value: astrologyContext,
    configurable: true,
    enumerable: false,
    writable: false,
  });
}
