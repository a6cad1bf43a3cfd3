import type { ProfileRecord } from "../../../contract/chart.ts";

// filled by tree's own issue
export function renderTreeResonance(_record: ProfileRecord | null): void {}
