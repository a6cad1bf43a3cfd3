import type { ProfileRecord } from "../../../contract/chart.ts";
import type { PublicUser } from "../../../contract/engine.ts";
import { buildRelationshipMatrix, type RelationshipPair } from "../../../core/compare/matrix.ts";
import { publicUser } from "../../../core/profiles/record.ts";
import { restoreSavedRecords } from "../frame/profiles/restore.ts";
import { state } from "../frame/state.ts";

interface RelationshipView {
  first: PublicUser;
  second: PublicUser;
  pairs: RelationshipPair[];
}

/** Two saved people by id; the same id twice compares a chart with itself. */
export function relationship(firstId: string, secondId: string): RelationshipView {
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
