/*
 * Draws the saved people from `state.sessionRecords` in their stored order, which puts the latest
 * calculation first. Each drawing replaces the whole list, so nothing needs to be matched with
 * older entries, and the counter and the clear button follow the same array.
 */
import type { ProfileRecord } from "../../../../contract/chart.ts";
import { formatPoint } from "../../../../core/chart/points.ts";
import { byId, setText } from "../elements.ts";
import { createTextElement } from "../page.ts";
import { state } from "../state.ts";

/** The list of saved people with what each chart is known by. */
export function listPeople(): void {
  // Without a current record the id compared below is undefined, and no entry is marked.
  const { sessionRecords: records, currentRecord } = state;
  setText("archiveCount", `${records.length} 份`);
  byId("archiveList").replaceChildren(
    ...(records.length
      ? records.map((record) => entry(record, record.id === currentRecord?.id))
      : [createTextElement("p", "archive__empty", "尚无计算结果。")]),
  );
  byId<HTMLButtonElement>("clearArchive").disabled = !records.length;
}

function entry({ user, guardianAngel, chart }: ProfileRecord, current: boolean): HTMLElement {
  const element = createTextElement("article", `archive__entry${current ? " is-current" : ""}`, "");
  element.append(
    createTextElement("small", "", `${user.cityLabel} · ${user.birthDate} ${user.birthTime}`),
    createTextElement("strong", "", user.name),
    createTextElement("span", "", `${guardianAngel.english} · ${formatPoint(chart.sun)} / ${formatPoint(chart.moon)}`),
  );
  return element;
}
