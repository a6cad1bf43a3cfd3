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

type Field = HTMLInputElement | HTMLSelectElement;

/**
 * Reads a field's value. One that is refused is marked and gets the keyboard, and the refusal goes on. A browser hands
 * out nothing for a date that doesn't exist, such as 30 February: `impossible` says that it isn't merely missing.
 */
export function readField<T>(field: Field, read: (value: string) => T, impossible = ""): T {
  try {
    if (impossible && field.validity.badInput) throw new Error(impossible);
    return read(field.value);
  } catch (fault) {
    field.setAttribute("aria-invalid", "true");
    field.focus();
    throw fault;
  }
}

/** The form is filled anew: what was wrong with it before is over. */
export function forgetErrors(): void {
  for (const field of refused()) field.removeAttribute("aria-invalid");
  if (byId("formStatus").dataset.state === "error") setFormStatus("");
}

/** Somebody mends a field; an error that is none of the form's stays. */
export function mendForm(): void {
  if (refused().length) forgetErrors();
}

const refused = () => byId("profileForm").querySelectorAll("[aria-invalid]");
