import type { ChartRecord } from "../../../contract/chart.ts";

// filled by guardian's own issue
export function renderGuardianResonance(_chart: ChartRecord): void {}
