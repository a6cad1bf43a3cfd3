import { TEMPLATE_LABELS } from "../../../content/journal/templates.ts";
import type { ProfileRecord } from "../../contract/chart.ts";
import type { CustomField, PracticeEntry, PracticeEntryInput, PracticePhoto, Refusal } from "../../contract/journal.ts";
import type { SkySnapshot } from "../../contract/sky.ts";

export const MAX_ENTRIES = 200;
export const MAX_PHOTOS = 4;

const LONGEST = { title: 80, text: 4000 };
const MOST_TAGS = 12;

/** What a person has written. */
export type Written = Partial<PracticeEntryInput> & { customFields?: CustomField[]; photos?: PracticePhoto[] };

/** When, by whom and under which sky. */
interface Circumstances {
  id: string;
  now: Date;
  profile: Pick<ProfileRecord, "id" | "user"> | null;
  sky: SkySnapshot | null;
}

/** Refuses what can't become an entry, before anybody waits for anything. */
export function checkWritten(written: Written, textMissing = "请填写观察、解释或过程"): void {
  if (!plain(written.title)) refuse("title", "请填写日志标题");
  if (!plain(written.interpretation)) refuse("interpretation", textMissing);
  reviewInstant(written.reviewAt);
}

export function createEntry(written: Written, { id, now, profile, sky }: Circumstances): PracticeEntry {
  const template = String(written.template);
  return {
    id,
    schemaVersion: 1,
    template: Object.hasOwn(TEMPLATE_LABELS, template) ? template : "astrology",
    title: plain(written.title, LONGEST.title),
    interpretation: plain(written.interpretation),
    outcome: plain(written.outcome),
    tags: plain(written.tags, Number.POSITIVE_INFINITY)
      .split(/[,，]/)
      .map((tag) => tag.trim())
      .filter(Boolean)
      .slice(0, MOST_TAGS),
    customFields: written.customFields ?? [],
    photos: written.photos ?? [],
    reviewAt: reviewInstant(written.reviewAt),
    reviewedAt: null,
    createdAt: now.toISOString(),
    profileId: profile?.id ?? null,
    profileName: profile?.user.name ?? null,
    skySnapshot: sky,
  };
}

/** The entry once somebody has looked back at it. */
export function reviewed(entry: PracticeEntry, outcome: string, now: Date): PracticeEntry {
  return { ...entry, outcome: plain(outcome), reviewedAt: now.toISOString() };
}

/** Trimmed, and cut to its length without leaving half a character. */
export function plain(text: unknown, longest = LONGEST.text): string {
  return String(text ?? "")
    .trim()
    .slice(0, longest)
    .replace(/[\uD800-\uDBFF]$/, "");
}

/** A date alone means midnight in UTC, a date with a time the device's own clock. */
function reviewInstant(text?: string): string | null {
  if (!text) return null;
  const instant = new Date(text);
  if (Number.isNaN(instant.getTime())) refuse("reviewAt", "复盘日期读不出来，请重新选择");
  return instant.toISOString();
}

export function refuse(field: NonNullable<Refusal["field"]>, sentence: string): never {
  throw Object.assign(new Error(sentence), { field });
}
