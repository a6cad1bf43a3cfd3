/** What is told of stored entries. */
import { PHASE_NAMES } from "../../../content/sky/moon-phases.ts";
import type { PracticeEntry, PracticeEntrySummary } from "../../contract/journal.ts";
import type { SkySnapshot } from "../../contract/sky.ts";
import { formatLocalDate } from "../time/calendar.ts";

/** Entries of one moment keep their order. */
export function newestFirst<T extends Pick<PracticeEntry, "createdAt">>(entries: readonly T[]): T[] {
  // Sorts a copy, leaving the caller's list untouched. Text comparison is enough because
  // createEntry writes createdAt with toISOString, whose order as text is the order in time. Equal
  // moments compare as 0, and the sort is stable.
  return [...entries].sort(
    (one, { createdAt }) => Number(one.createdAt < createdAt) - Number(one.createdAt > createdAt),
  );
}

export function isDue({ reviewAt, reviewedAt }: PracticeEntry, now: number): boolean {
  // An entry is due from the very instant of reviewAt. One without a review date, or already
  // reviewed, isn't due; an unreadable date becomes NaN, which fails the comparison.
  return Boolean(reviewAt) && !reviewedAt && new Date(reviewAt!).getTime() <= now;
}

export function summaryOf(entry: PracticeEntry): PracticeEntrySummary {
  const { id, template, title, interpretation, outcome, tags, reviewAt, reviewedAt, createdAt } = entry;
  // Photos shrink to a flag, and the custom fields and sky snapshot are left out. Absent tags
  // become an empty list.
  return {
    id,
    template,
    title,
    interpretation,
    outcome,
    tags: tags ?? [],
    reviewAt,
    reviewedAt,
    createdAt,
    profileName: entry.profileName || "",
    hasPhotos: Boolean(entry.photos?.length),
  };
}

/** The evening's sky in one line. */
export function snapshotSummary(sky: SkySnapshot | null): string {
  if (!sky) return "保存时没有可用的天象快照。";
  // The cast allows for snapshots that lack parts. A missing moon or hour is said in words, while
  // a missing place or sign is simply filtered out.
  const { location, moon, planetaryHour: hour } = sky as Partial<SkySnapshot>;
  return [
    location?.label,
    moon ? `${moon.phase}（亮面 ${moon.illuminationPercent}%）` : "月相未知",
    moon?.sign,
    hour ? `${hour.ruler}时` : "行星时未知",
  ]
    .filter(Boolean)
    .join(" · ");
}

/** The lit part of that evening's Moon and the side it is on; null where none was recorded. */
export function moonOf(sky: SkySnapshot | null): { phase: string; lit: number; waxing: boolean } | null {
  const { phase = "", illuminationPercent } = (sky?.moon ?? {}) as Partial<SkySnapshot["moon"]>;
  // A missing moon has become an empty object above, so this one test covers it as well as a
  // missing percentage.
  if (!Number.isFinite(illuminationPercent)) return null;
  const place = PHASE_NAMES.indexOf(phase as (typeof PHASE_NAMES)[number]);
  return { phase, lit: Math.min(1, Math.max(0, illuminationPercent! / 100)), waxing: place <= PHASE_NAMES.length / 2 };
}

export function momentText(instant: string | null | undefined): string {
  // Null, empty and unparsable text all give the same wording, so formatLocalDate only receives a
  // valid date.
  return instant && !Number.isNaN(Date.parse(instant)) ? formatLocalDate(new Date(instant)) : "未设置";
}
