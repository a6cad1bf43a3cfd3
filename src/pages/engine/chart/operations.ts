/*
 * Gathers the chart, guardian, time and angle functions into one table under the names by which
 * outside callers reach them. Functions that need nothing from the page go in as they are. The
 * others are wrapped, so that the place lookup, the naming, the random source or a published
 * component is supplied here and the caller passes plain data. The keys are the public names:
 * renaming an import here renames the entry as well.
 */
import type { ChartRecord, ProfileRecord } from "../../../contract/chart.ts";
import { mod, normalize180, normalize360 } from "../../../core/angles.ts";
import { calculateChart } from "../../../core/chart/cast.ts";
import { meanObliquity } from "../../../core/chart/epoch.ts";
import { calculateAngles, calculateSolarAltitude } from "../../../core/chart/horizon.ts";
import { chartIntegrityIssue, repairRecordChart } from "../../../core/chart/integrity.ts";
import { findPrenatalLunation } from "../../../core/chart/lunation.ts";
import { formatPoint, planetLongitude, planetPoint, pointFromLongitude } from "../../../core/chart/points.ts";
import { lookupGuardianPoint } from "../../../core/guardian/lookup.ts";
import { verifySigilIndex } from "../../../core/guardian/name.ts";
import { englishTableToHebrew, vocalizeName } from "../../../core/guardian/vocalize.ts";
import {
  normalizeBirthDate,
  normalizeBirthTime,
  normalizeInputCharacters,
  parseBirthInstant,
} from "../../../core/time/birth.ts";
import { formatLocalDate } from "../../../core/time/calendar.ts";
import { published } from "../../../platform/publish.ts";
import { resolveLocation } from "../frame/places/locations.ts";
import { nameGuardian, randomIndex } from "../frame/profiles/context.ts";

/** From a birth moment to a name: the functions that other scripts and frames may call on the window. */
export const chartOperations = {
  calculateAngles,
  calculateChart,
  // Without a kept name an empty string is passed on, so nameGuardian gets a string either way.
  calculateGuardianAngel: (chart: ChartRecord, keptVocalizedName = "") => nameGuardian(chart, keptVocalizedName),
  calculateSolarAltitude,
  chartIntegrityIssue,
  englishTableToHebrew,
  findPrenatalLunation,
  formatLocalDate,
  formatPoint,
  lookupGuardianPoint,
  meanObliquity,
  mod,
  normalize180,
  normalize360,
  normalizeBirthDate,
  normalizeBirthTime,
  normalizeInputCharacters,
  parseBirthInstant,
  planetLongitude,
  planetPoint,
  pointFromLongitude,
  randomIndex,
  // The core function takes the place lookup and the naming as arguments, which leaves it free of
  // the page's modules; callers give the profile alone.
  repairRecordChart: (profile: ProfileRecord) => repairRecordChart(profile, resolveLocation, nameGuardian),
  // The component is looked up at each call and not when this module loads, so one published later
  // is still found.
  verifySigilIndex: () => verifySigilIndex(published("SigilCore")),
  // Callers can't pass their own random source; the page's randomIndex is used here as well.
  vocalizeName: (codes: string) => vocalizeName(codes, randomIndex),
};
