import type { GuardianAngelRecord } from "../../../contract/chart.ts";

// filled by guardian's own issue
export function animateSigil(_sigil: GuardianAngelRecord["sigil"]): void {}
