/** Hands a text to the browser's downloads, as UTF-8 without a byte-order mark. */
export function saveText(name: string, text: string): void {
  const address = URL.createObjectURL(new Blob([text], { type: "text/plain;charset=utf-8" }));
  const link = document.createElement("a");
  link.href = address;
  link.download = name;
  link.click();
  // The browser takes the file up only after this turn.
  setTimeout(() => URL.revokeObjectURL(address));
}
