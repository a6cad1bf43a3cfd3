/** Hands a text to the browser's downloads, as UTF-8 without a byte-order mark. */
export function saveText(name: string, text: string, type = "text/plain;charset=utf-8"): void {
  const address = URL.createObjectURL(new Blob([text], { type }));
  const link = document.createElement("a");
  link.href = address;
  link.download = name;
  link.click();
  // Some browsers take the file up only a little later.
  setTimeout(() => URL.revokeObjectURL(address), 1000);
}
