/** One fair bit from the browser's strong randomness. */
export function secureRandomBit(): number {
  if (!globalThis.crypto?.getRandomValues) throw new Error("当前浏览器不支持安全随机数");
  return crypto.getRandomValues(new Uint8Array(1))[0] & 1;
}

/** Some number between two, for ornaments that nobody reads anything from. */
export function between(low: number, high: number): number {
  return low + Math.random() * (high - low);
}
