/*
 * Connects the daily fortune to the page and publishes its calculations as VesperDailyFortune. The
 * assistant is wired first, then the fortune begins to follow the page, and the interface comes
 * last, so an error in either step leaves the name unpublished.
 */
import type { DailyFortune } from "../../src/contract/fortune.ts";
import { buildAiContext } from "../../src/core/fortune/ai-context.ts";
import { astronomicalFigure, localDay, stableSky } from "../../src/core/fortune/figure.ts";
import { formatJupiterHourRange, jupiterHorizontal } from "../../src/core/fortune/jupiter.ts";
import { chartLongitude, chartSign, locationFingerprint, profileFingerprint } from "../../src/core/fortune/natal.ts";
import { calculateScores } from "../../src/core/fortune/scores.ts";
import { stableLuckyNumber, stableSuggestions } from "../../src/core/fortune/suggestions.ts";
import { wireAssistant } from "../../src/pages/engine/assistant/wire.ts";
import { followPage } from "../../src/pages/engine/fortune/follow.ts";
import { render } from "../../src/pages/engine/fortune/render.ts";
import { dailyJupiterHour, dailyJupiterHours } from "../../src/pages/engine/fortune/sky.ts";
import { publish } from "../../src/platform/publish.ts";

wireAssistant();
followPage();

publish<DailyFortune>("VesperDailyFortune", {
  render,
  dailyJupiterHour,
  dailyJupiterHours,
  jupiterHorizontal,
  calculateScores,
  // The third argument has no default, so leaving it out throws. Inside, the name means the
  // imported function and not this method, so nothing recurses.
  astronomicalFigure(snapshot, hour, { record, parts, offsetMinutes = 0, sky }) {
    // A sky from the caller wins, and parts and offsetMinutes then have no effect.
    const noon = sky ?? stableSky(parts ?? localDay(Date.now(), 0), offsetMinutes);
    return astronomicalFigure(snapshot, hour, { record, sky: noon });
  },
  profileFingerprint,
  locationFingerprint,
  stableLuckyNumber,
  stableSuggestions,
  formatJupiterHourRange,
  chartLongitude,
  chartSign,
  buildAiContext,
});
