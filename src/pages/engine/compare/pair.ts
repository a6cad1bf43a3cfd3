import type { ProfileRecord } from "../../../contract/chart.ts";

// filled by compare's own issue
export function buildRelationshipMatrix(_first: ProfileRecord, _second: ProfileRecord): unknown[] {
  return [];
}

// filled by compare's own issue: the action of the compare button
export function compareChosenRecords(): void {}
