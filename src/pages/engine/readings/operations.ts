/*
 * Collects calculations and render functions from the core and the page's folders into one object
 * that can be called from outside. Most entries are the imported functions themselves, so a
 * changed signature reaches the callers directly, and a renamed import written in shorthand
 * renames the operation too. Four entries are small wrappers that narrow, fix or complete the
 * arguments.
 */
import { closestAspect } from "../../../core/archangels/aspects.ts";
import { scoreArchangels } from "../../../core/archangels/score.ts";
import { calculateDayEnergy, transitDignity } from "../../../core/calendar/day-energy.ts";
import {
  addZonedDays,
  calendarDayData,
  findSolarAngelBoundary,
  formatZodiacFiveDegrees,
  zonedInstant,
} from "../../../core/calendar/days.ts";
import { transitAspects } from "../../../core/calendar/transits.ts";
import { buildRelationshipMatrix } from "../../../core/compare/matrix.ts";
import { compareRecords } from "../../../core/compare/synastry.ts";
import {
  calculatePsalmTalisman,
  digitalRootWithinPsalm,
  latinNameToHebrewConsonants,
  PSALM_HEBREW_VALUES,
  psalmHebrewName,
} from "../../../core/psalms/talisman.ts";
import { formatZoned } from "../../../core/sky/civil-day.ts";
import { renderArchangel } from "../archangels/view.ts";
import { renderCalendarRows } from "../calendar/rows.ts";
import { renderAngelCalendar } from "../calendar/view.ts";
import { renderPoints } from "../chart/points.ts";
import { drawChart } from "../chart/wheel.ts";
import { renderArchive } from "../compare/archive.ts";
import { renderCompatibility } from "../compare/pair.ts";
import { dailyMessageIndex, renderDailyMessage } from "../daily/cover.ts";
import { currentDailyKey, recordTimezoneOffset } from "../daily/key.ts";
import { drawMessage, getUsedMessageIndices } from "../daily/messages.ts";
import { refreshDateSensitiveContent, scheduleDailyRefresh } from "../daily/refresh.ts";
import { renderGuardianResonance } from "../guardian/resonance.ts";
import { animateSigil } from "../guardian/sigil.ts";
import { renderGuardian } from "../guardian/view.ts";
import { renderMysticTools } from "../mystic-tools.ts";
import { loadPsalmLibrary } from "../psalm/library.ts";
import { renderPsalmTalisman } from "../psalm/view.ts";
import { showSephirahFocus } from "../tree/focus.ts";
import { renderTreeResonance } from "../tree/view.ts";

/** What is read from a chart and a day: the functions that other scripts and frames may call on the window. */
export const readingOperations = {
  addZonedDays,
  animateSigil,
  buildRelationshipMatrix,
  calculateDayEnergy,
  // Takes unknown because callers outside the type checker may pass anything. Only the name goes
  // through: in names.map(calculatePsalmTalisman) the index would otherwise arrive as the second
  // argument.
  calculatePsalmTalisman: (name: unknown) => calculatePsalmTalisman(name),
  calendarDayData,
  closestAspect,
  compareRecords,
  currentDailyKey,
  dailyMessageIndex,
  digitalRootWithinPsalm,
  drawChart,
  drawMessage,
  findSolarAngelBoundary,
  formatZodiacFiveDegrees,
  // Fixes the third argument of formatZoned to false, and a caller's own third argument is
  // dropped.
  formatZonedClock: (date: Date, offsetMinutes: number) => formatZoned(date, offsetMinutes, false),
  getUsedMessageIndices,
  latinNameToHebrewConsonants,
  loadPsalmLibrary,
  PSALM_HEBREW_VALUES,
  // Forwards one argument only, as calculatePsalmTalisman does above.
  psalmHebrewName: (name: unknown) => psalmHebrewName(name),
  recordTimezoneOffset,
  refreshDateSensitiveContent,
  renderAngelCalendar,
  renderArchangel,
  renderArchive,
  renderCalendarRows,
  renderCompatibility,
  renderDailyMessage,
  renderGuardian,
  renderGuardianResonance,
  renderMysticTools,
  renderPoints,
  renderPsalmTalisman,
  renderTreeResonance,
  scheduleDailyRefresh,
  scoreArchangels,
  showSephirahFocus,
  // The default is evaluated at each call, so leaving out the date means the present moment and
  // not the time the page loaded. Undefined also gets the default, but null is passed on as it is.
  // The chart's type is taken from the function itself and follows it when it changes.
  transitAspects: (chart: Parameters<typeof transitAspects>[0], date = new Date()) => transitAspects(chart, date),
  transitDignity,
  zonedInstant,
};
