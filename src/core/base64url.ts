/** Bytes as text that is safe in addresses and files: base64 with `-` and `_`, without padding. */

/** A call takes only so many arguments; a backup has more bytes. */
const SLICE = 8192;

export function base64url(bytes: Uint8Array): string {
  let binary = "";
  for (let start = 0; start < bytes.length; start += SLICE) {
    binary += String.fromCharCode(...bytes.subarray(start, start + SLICE));
  }
  return btoa(binary).replaceAll("+", "-").replaceAll("/", "_").replaceAll("=", "");
}

/** Every content has one spelling: the last sign has bits to spare, and nobody may change even those unnoticed. */
export function decodeBase64url(text: string): Uint8Array<ArrayBuffer> {
  const binary = atob(text.replaceAll("-", "+").replaceAll("_", "/"));
  const bytes = Uint8Array.from(binary, (character) => character.charCodeAt(0));
  if (base64url(bytes) !== text) throw new SyntaxError("not the spelling that base64url gives");
  return bytes;
}
