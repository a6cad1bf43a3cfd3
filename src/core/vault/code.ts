/** The recovery code: `VPR1-` and five groups of four, the only key to a person's backups. */

/** Without I and O, 0 and 1: a code is copied out by hand. */
const ALPHABET = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
const SYMBOLS = 20;
/** `VPR1`, of which normalising leaves three letters: no code holds the digit 1. */
const PREFIX = "VPR";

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
  const prefixed = symbols.length === SYMBOLS + PREFIX.length && symbols.startsWith(PREFIX);
  const code = prefixed ? symbols.slice(PREFIX.length) : symbols;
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
