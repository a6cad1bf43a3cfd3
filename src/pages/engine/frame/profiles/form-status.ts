import { byId } from "../elements.ts";

/** The form's sentence in one of three styles. */
export function setFormStatus(text: string, style?: "ok" | "error" | "loading"): void {
  const line = byId("formStatus");
  line.textContent = text;
  if (style) line.dataset.state = style;
  else delete line.dataset.state;
}

export function formFields(form: HTMLFormElement): Record<"name" | "birthDate" | "birthTime", HTMLInputElement> {
  const field = (name: string) => form.elements.namedItem(name) as HTMLInputElement;
  return { name: field("name"), birthDate: field("birthDate"), birthTime: field("birthTime") };
}
