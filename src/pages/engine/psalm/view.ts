// filled by psalm's own issue: the actions of the form and of its guardian-name button
export function submitPsalmName(_event: Event): void {}
export function useGuardianPsalmName(): void {}
