/*
 * Answers a comparison asked for by two ids: both records come from the session state, the matrix
 * is built from the whole records, and the users pass through publicUser before they are returned.
 */
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { RelationshipView } from "../../../contract/compare.ts";
import { buildRelationshipMatrix } from "../../../core/compare/matrix.ts";
import { publicUser } from "../../../core/profiles/record.ts";
import { restoreSavedRecords } from "../frame/profiles/restore.ts";
import { state } from "../frame/state.ts";

/** Two saved people by id; the same id twice compares a chart with itself. */
export function relationship(firstId: string, secondId: string): RelationshipView {
  // Restores only while the list is empty; an id missing from a loaded list throws without another
  // attempt.
  if (!state.sessionRecords.length) restoreSavedRecords();
  const [first, second] = [firstId, secondId].map((wanted): ProfileRecord => {
    const record = state.sessionRecords.find(({ id }) => id === wanted);
    if (!record) throw new Error("请选择两份已保存档案");
    return record;
  }) as [ProfileRecord, ProfileRecord];
  return {
    first: publicUser(first.user),
    second: publicUser(second.user),
    pairs: buildRelationshipMatrix(first, second),
  };
}
