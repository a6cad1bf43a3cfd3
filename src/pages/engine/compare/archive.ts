/** The page's lists of saved people, brought in step after every change. */
import type { ProfileRecord } from "../../../contract/chart.ts";
import { formatPoint } from "../../../core/chart/points.ts";
import { byId, setText } from "../elements.ts";
import { createTextElement } from "../page.ts";
import { observationLocationForRecord } from "../places/locations.ts";
import { populateObservationLocations, setObservationLocationSelection } from "../places/pickers.ts";
import { state } from "../state.ts";

/**
 * Reads the state once and hands the same records to the list, the context selector and both
 * pickers, so they agree on who is saved. With no records the list shows one placeholder paragraph
 * and both buttons are off; with one record clearing is possible but comparing is not.
 */
export function renderArchive(): void {
  const { sessionRecords: records, currentRecord } = state;
  setText("archiveCount", `${records.length} 份`);
  byId("archiveList").replaceChildren(
    ...(records.length
      ? records.map((record) => archiveEntry(record, record.id === currentRecord?.id))
      : [createTextElement("p", "archive__empty", "尚无计算结果。")]),
  );
  renderCurrentContext(records, currentRecord);
  renderPickers(records);
  byId<HTMLButtonElement>("compareRecords").disabled = records.length < 2;
  byId<HTMLButtonElement>("clearArchive").disabled = !records.length;
  const status = byId("compatibilityStatus");
  status.textContent = records.length < 2 ? "至少需要两份本机档案。" : "已可开始比对。";
  // Removes the error mark a refused comparison leaves on this same element, since the text now
  // speaks of the list again.
  delete status.dataset.state;
}

function archiveEntry({ user, guardianAngel, chart }: ProfileRecord, current: boolean): HTMLElement {
  const entry = createTextElement("article", `archive__entry${current ? " is-current" : ""}`, "");
  entry.append(
    createTextElement("small", "", `${user.cityLabel} · ${user.birthDate} ${user.birthTime}`),
    createTextElement("strong", "", user.name),
    createTextElement("span", "", `${guardianAngel.english} · ${formatPoint(chart.sun)} / ${formatPoint(chart.moon)}`),
  );
  return entry;
}

/** Whose chart the page works with, and for which place it reads today's sky. */
function renderCurrentContext(records: readonly ProfileRecord[], current: ProfileRecord | null): void {
  const selector = byId<HTMLSelectElement>("currentProfile");
  // Gives undefined when no observation place is found, and each use supplies its own fallback:
  // the city label in the options, a general word in the status line.
  const observedFrom = (record: ProfileRecord) => observationLocationForRecord(record)?.label;
  fillOptions(
    selector,
    records.length ? "选择当前档案" : "尚无档案",
    records.map((record) => [record.id, `${record.user.name} · ${observedFrom(record) || record.user.cityLabel}`]),
  );
  selector.disabled = !records.length;
  // Set after the options exist, because a select can only take a value it offers. Without a
  // current record the id is undefined and matches nobody, so the assertion is reached only for a
  // listed record.
  selector.value = holds(records, current?.id) ? current!.id : "";

  if (!current) {
    populateObservationLocations();
    setText("currentContextStatus", "可先选择今日观测地点；完成星盘计算后自动应用。本命盘仍使用出生地点。");
    return;
  }
  setObservationLocationSelection(current.user.observationCityId || current.user.cityId);
  const place = observedFrom(current) || "档案地点";
  setText("currentContextStatus", `当前使用“${current.user.name}”；本命盘保持出生坐标，今日天象使用${place}。`);
}

/** An earlier choice stays as long as that person is saved; otherwise the two newest people are proposed. */
function renderPickers(records: readonly ProfileRecord[]): void {
  const pickers = [byId<HTMLSelectElement>("firstRecord"), byId<HTMLSelectElement>("secondRecord")] as const;
  for (const picker of pickers) {
    // Read before the options are replaced, which would lose the selection.
    const chosen = picker.value;
    fillOptions(
      picker,
      "选择档案",
      records.map(({ id, user, guardianAngel }) => [id, `${user.name} · ${guardianAngel.english}`]),
    );
    picker.value = holds(records, chosen) ? chosen : "";
  }
  const [first, second] = pickers;
  if (!first.value) first.value = records[0]?.id ?? "";
  // Keeps the two pickers apart. With records a, b, c and nothing chosen the pair becomes a and b;
  // if the first stays on b and the second is empty or also b, the second becomes a. A single
  // record leaves the second empty.
  if (!second.value || second.value === first.value) {
    second.value = records.find(({ id }) => id !== first.value)?.id ?? "";
  }
}

function holds(records: readonly ProfileRecord[], id: string | undefined): boolean {
  return records.some((record) => record.id === id);
}

/**
 * Puts the empty-valued option first, so that setting a selector to "" shows the hint instead of a
 * person.
 */
function fillOptions(selector: HTMLSelectElement, empty: string, options: [value: string, text: string][]): void {
  selector.replaceChildren(new Option(empty, ""), ...options.map(([value, text]) => new Option(text, value)));
}
