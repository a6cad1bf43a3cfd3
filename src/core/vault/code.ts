/** The recovery code: `VPR1-` and five groups of four, the only key to a person's backups. */

/** Without I and O, 0 and 1: a code is copied out by hand. */
const ALPHABET = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
const SYMBOLS = 20;
/** `VPR1` before a whole code. Its 1 is no symbol and has gone by then; copied out by hand it may have become a letter. */
const PREFIX = /^VPR[IL]?(?=.{20}$)/;

export const CODE_PATTERN = /^VPR1-(?:[A-Z2-9]{4}-){4}[A-Z2-9]{4}$/;

/**
 * The code that somebody means: any case and width, any separators, with or without its prefix. Empty when nothing is
 * left of the text; anything else comes back as typed and fails `CODE_PATTERN`.
 */
export function normalizeCode(value: unknown): string {
  const typed = String(value ?? "");
  const wide = typed.normalize("NFKC").toUpperCase();
  const symbols = wide.replace(/[^A-Z2-9]/g, "");
  if (!symbols) return "";
  const code = symbols.replace(PREFIX, "");
  return code.length === SYMBOLS ? canonical(code) : typed.trim().toUpperCase();
}

export function createRecoveryCode(chance: Pick<Crypto, "getRandomValues">): string {
  const bytes = chance.getRandomValues(new Uint8Array(SYMBOLS));
  // 32 letters divide 256 evenly, so each is as likely as the others.
  return canonical(Array.from(bytes, (byte) => ALPHABET[byte % ALPHABET.length]).join(""));
}

function canonical(symbols: string): string {
  return `VPR1-${symbols.match(/.{4}/g)!.join("-")}`;
}
