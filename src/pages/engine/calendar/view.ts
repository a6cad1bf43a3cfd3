import type { ProfileRecord } from "../../../contract/chart.ts";

// filled by calendar's own issue
export function renderAngelCalendar(_record: ProfileRecord | null, _now = new Date()): void {}
