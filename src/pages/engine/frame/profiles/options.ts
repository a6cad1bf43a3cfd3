import type { ProfileRecord } from "../../../../contract/chart.ts";

type Option = [value: string, text: string];

export function fillOptions(selector: HTMLSelectElement, empty: string, options: Option[]): void {
  selector.replaceChildren(new Option(empty, ""), ...options.map(([value, text]) => new Option(text, value)));
}

/** People by name and one word more; where two would read alike, their birth tells them apart. */
export function peopleOptions(people: readonly ProfileRecord[], word: (person: ProfileRecord) => string): Option[] {
  const labels = people.map((person) => `${person.user.name} · ${word(person)}`);
  return people.map(({ id, user }, index) => {
    const label = labels[index]!;
    const alike = labels.indexOf(label) !== labels.lastIndexOf(label);
    return [id, alike ? `${label} · ${user.birthDate} ${user.birthTime}` : label];
  });
}
