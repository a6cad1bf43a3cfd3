import { byId, setText } from "../elements.ts";
import { state } from "../state.ts";

// filled by compare's own issue: until then the selector of the current profile alone
export function renderArchive(): void {
  const { sessionRecords, currentRecord } = state;
  setText("archiveCount", `${sessionRecords.length} 份`);
  const selector = byId<HTMLSelectElement>("currentProfile");
  selector.replaceChildren(
    new Option(sessionRecords.length ? "选择当前档案" : "尚无档案", ""),
    ...sessionRecords.map(({ id, user }) => new Option(`${user.name} · ${user.cityLabel}`, id)),
  );
  selector.disabled = !sessionRecords.length;
  selector.value = sessionRecords.some(({ id }) => id === currentRecord?.id) ? (currentRecord?.id ?? "") : "";
  byId<HTMLButtonElement>("clearArchive").disabled = !sessionRecords.length;
}
