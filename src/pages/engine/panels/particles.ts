// filled by panels' own issue
export function startParticles(): void {}
export function startSiteParticles(): void {}
