/** A mansion of the Moon in words: the card is written from this record, and the engine hands it to other pages. */
import type { LunarMansionField, LunarMansionReading } from "../../contract/mansions.ts";

/**
 * Stands in for a single part of the rite that is empty, and for all eight parts when the mansion
 * has no rite.
 */
const LOST = "底本缺文；没有可核验内容，不推测、不补造。";

/**
 * Flattens a reading into one string per card field. The field called ritual carries the reading's
 * practice; the parts of the ritual record fill the eight fields from materials to disposal.
 */
export function mansionTexts(reading: LunarMansionReading): Record<LunarMansionField, string> {
  const { name, variant, ritual, risk } = reading;
  // The || matters: with ?? an empty string would reach the card as a blank instead of LOST.
  const kept = (part: keyof NonNullable<typeof ritual>) => ritual?.[part] || LOST;
  return {
    number: `第 ${reading.number} 宿`,
    name,
    score: String(reading.score),
    grade: reading.grade,
    ritual: reading.practice,
    effect: reading.effect,
    reasons: reading.reasons.join("；"),
    risk: `史料安全等级：${risk.level}。涉及：${risk.categories.join("、")}。危险内容仅作历史文献保存，不作为今日实践指引。`,
    materials: kept("materials"),
    figure: kept("figure"),
    inscription: kept("inscription"),
    election: kept("election"),
    incense: kept("incense"),
    prayer: kept("prayer"),
    placement: kept("placement"),
    disposal: kept("disposal"),
    uses: reading.uses.join("；"),
    variant: variant === name ? name : `${name}；第四卷异名 ${variant}`,
  };
}

/** The card before its first reading. */
export const UNREAD_MANSION: Readonly<Record<LunarMansionField, string>> = {
  number: "第 — 宿",
  name: "—",
  score: "—",
  grade: "—",
  ritual: "—",
  effect: "—",
  reasons: "—",
  risk: "该史料含伤害、控制、动物材料、有毒金属、烟熏或医疗风险，只用于历史阅读，禁止照做。",
  materials: "—",
  figure: "—",
  inscription: "—",
  election: "—",
  incense: "—",
  prayer: "—",
  placement: "—",
  disposal: "—",
  uses: "—",
  variant: "—",
};
