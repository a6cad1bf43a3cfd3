// filled by daily's own issue: the action of the listen button
export function drawMessage(): void {}
