/** A reading of the cycles as a plain text to keep. */
import { formatDateTime } from "./format.ts";
import type { CyclesAsked } from "./reading/asked.ts";
import type { CycleReading } from "./reading.ts";

/** Each block's name with its headline, then what follows below it. */
const BLOCKS: readonly [name: string, headline: string, ...more: string[]][] = [
  ["当前周期", "cycleCurrentResult", "cycleCurrentAdvice"],
  ["年度推运", "cycleProfectionResult", "cycleProfectionSummary", "cycleProfectionImpact", "cycleProfectionAction"],
  ["太阳返照", "cycleSolarReturnResult", "cycleSolarReturnSummary"],
  ["月返", "cycleLunarReturnResult", "cycleLunarReturnSummary", "cycleLunarReturnImpact"],
  ["法达", "cycleFirdariaResult", "cycleFirdariaSummary", "cycleFirdariaImpact"],
  ["次限推进", "cycleProgressionResult", "cycleProgressionSummary", "cycleProgressionImpact"],
  ["目标地点", "cyclePlaceName", "cyclePlaceResult", "cyclePlaceSummary"],
];

/**
 * Looks up the finished texts by the ids in `BLOCKS`, which must match the keys that the readings
 * return: a renamed key raises no error here, it only prints the placeholder.
 */
export function cycleSummary({ record, target, window }: CyclesAsked, { texts }: CycleReading): string {
  // An absent text and one of nothing but blanks are treated alike.
  const text = (id: string) => texts[id]?.trim() || "待计算";
  const [start, end] = [window.start, window.end].map((date) => formatDateTime(date, target.timeZone));
  // Every block ends with an empty string, which the join turns into a blank line before the next
  // block or the closing note.
  return [
    "VESPERLANTIUM 周期与地点摘要",
    `档案：${record.user.name}`,
    `观察范围：${start} 至 ${end}`,
    "",
    ...BLOCKS.flatMap(([name, headline, ...more]) => [`${name}：${text(headline)}`, ...more.map(text), ""]),
    "边界：以上天文位置可复算，解释属于占星传统或现代模型，不构成现实结果保证。",
  ].join("\r\n");
}
