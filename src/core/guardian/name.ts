/** The guardian angel name that a birth chart spells. */
import type { ChartPoint, ChartRecord, GuardianAngelRecord, GuardianPointKey } from "../../contract/chart.ts";
import { createDrawingTrace, type DebugLog } from "../sigil/trace.ts";
import { lookupGuardianPoint } from "./lookup.ts";
import { englishTableToHebrew, type RandomIndex, vocalizeName } from "./vocalize.ts";

const DAY_ORDER: readonly GuardianPointKey[] = ["prenatal", "fortune", "ascendant", "moon", "sun"];
const NIGHT_ORDER: readonly GuardianPointKey[] = ["prenatal", "fortune", "ascendant", "sun", "moon"];

/**
 * Letters, values and sigil follow from the chart alone. The spoken form is drawn once for a person;
 * hand the earlier one back and it stays.
 */
export function calculateGuardianAngel(
  chart: ChartRecord,
  keptVocalizedName: string,
  randomIndex: RandomIndex,
  log?: DebugLog,
): GuardianAngelRecord {
  const byDay = chart.dayNight === "day";
  const positions: Record<GuardianPointKey, ChartPoint | undefined> = {
    prenatal: chart.prenatalLunation?.position,
    fortune: chart.fortune,
    ascendant: chart.ascendant,
    moon: chart.moon,
    sun: chart.sun,
  };
  const points = (byDay ? DAY_ORDER : NIGHT_ORDER).map((key) => ({
    key,
    lookup: lookupGuardianPoint(positions[key], key),
  }));
  const letters = points.map(({ lookup }) => lookup.genius);
  const k11 = letters.map(({ code }) => code).join("");
  const tableHebrewLetters = englishTableToHebrew(k11.toUpperCase());
  const trace = createDrawingTrace(`${tableHebrewLetters}אל`, log);
  return {
    source: "守护天使名计算器.xls / K11",
    sheet: byDay ? "DayTime" : "NightTime",
    points,
    k11,
    k12: letters.reduce((sum, { value }) => sum + value, 0),
    english: `${k11.toUpperCase()}EL`,
    vocalizedName: keptVocalizedName || vocalizeName(k11, randomIndex),
    tableHebrewLetters,
    traditionalHebrewLetters: letters.map(({ glyph }) => glyph).join(""),
    sigil: {
      sourceText: trace.sourceText,
      traceText: trace.traceText,
      traceGlyphs: trace.glyphs,
      roseNumbers: trace.numbers,
      traceIds: trace.ids,
      coordinates: trace.coordinates,
    },
  };
}

/** Raises what is wrong with the page's sigil core, if anything is. */
export function verifySigilIndex(sigilCore: { verify(): true } | null | undefined): void {
  if (!sigilCore) throw new Error("符印 Unicode 核心未能载入");
  sigilCore.verify();
}
