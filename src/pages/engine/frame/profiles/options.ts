export function fillOptions(
  selector: HTMLSelectElement,
  empty: string,
  options: [value: string, text: string][],
): void {
  selector.replaceChildren(new Option(empty, ""), ...options.map(([value, text]) => new Option(text, value)));
}
