import { pad2 } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";

/** A birth moment as the dialog opens with it; a new person starts from the given middle. */
type BirthMoment = { birthDate: string; birthTime: string };

/** Fills the five date and clock selects, keeps the days in step with the month, and returns what they say. */
export function bindBirthMoment(root: HTMLElement, mirrored: string, now: Date): () => BirthMoment {
  const [date = "", time = ""] = mirrored.split(" ");
  const [year, month, day] = date.split("-");
  const [hour, minute] = time.split(":");
  const control = (name: string) => $<HTMLSelectElement>(`#pf${name}`, root)!;
  const value = (name: string) => control(name).value;

  const fill = (name: string, from: number, to: number, selected: string) => {
    const options = Array.from({ length: to - from + 1 }, (_, index) => {
      const text = pad2(from + index);
      return new Option(text, text, false, text === selected);
    });
    control(name).replaceChildren(...options);
  };
  const fillDays = () => {
    const days = new Date(Date.UTC(Number(value("Year")), Number(value("Month")), 0)).getUTCDate();
    fill("Day", 1, days, value("Day") || day || "01");
  };

  fill("Year", 1900, now.getFullYear(), year || "1996");
  fill("Month", 1, 12, month || "01");
  fillDays();
  fill("Hour", 0, 23, hour || "12");
  fill("Minute", 0, 59, minute || "00");
  for (const name of ["Year", "Month"]) control(name).addEventListener("change", fillDays);

  return () => ({
    birthDate: [value("Year"), value("Month"), value("Day")].join("-"),
    birthTime: `${value("Hour")}:${value("Minute")}`,
  });
}

/** The birth line under a person's name; the place may be unknown. */
export function birthLine(person: { birthDate: string; birthTime: string; cityLabel?: string }): string {
  return `${person.birthDate} ${person.birthTime} · ${person.cityLabel || ""}`;
}
