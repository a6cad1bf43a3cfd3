import type { ChartRecord } from "../../../contract/chart.ts";

// filled by archangels' own issue
export function renderArchangel(_chart: ChartRecord): void {}
