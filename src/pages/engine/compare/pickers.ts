/*
 * Refills the comparison's two person selects from the saved records, then sets the button and
 * status line to match. A choice is read before its options are replaced and put back if still
 * saved; gaps are filled in list order.
 */
import { byId } from "../frame/elements.ts";
import { fillOptions, peopleOptions } from "../frame/profiles/options.ts";
import { state } from "../frame/state.ts";

/** An earlier choice stays as long as that person is saved; otherwise the two newest people are proposed. */
export function offerPeople(): void {
  const records = state.sessionRecords;
  const pickers = [byId<HTMLSelectElement>("firstRecord"), byId<HTMLSelectElement>("secondRecord")] as const;
  for (const picker of pickers) {
    const chosen = picker.value;
    fillOptions(
      picker,
      "选择档案",
      peopleOptions(records, ({ guardianAngel }) => guardianAngel.english),
    );
    picker.value = records.some(({ id }) => id === chosen) ? chosen : "";
  }
  const [first, second] = pickers;
  if (!first.value) first.value = records[0]?.id ?? "";
  // With records a, b, c and the first on b, an empty or equal second becomes a.
  if (!second.value || second.value === first.value) {
    second.value = records.find(({ id }) => id !== first.value)?.id ?? "";
  }

  byId<HTMLButtonElement>("compareRecords").disabled = records.length < 2;
  const status = byId("compatibilityStatus");
  status.textContent = records.length < 2 ? "至少需要两份本机档案。" : "已可开始比对。";
  delete status.dataset.state;
}
