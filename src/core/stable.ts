/** Chance without dice: the same text always leads to the same choice. */

/** 32-bit FNV-1a over the text's code points. */
export function stableHash(value: unknown): number {
  let hash = 2_166_136_261;
  for (const character of String(value)) hash = Math.imul(hash ^ character.codePointAt(0)!, 16_777_619);
  return hash >>> 0;
}

export function stablePick<T>(list: readonly T[], seed: string, salt: string): T {
  return list[stableHash(`${seed}|${salt}`) % list.length];
}
