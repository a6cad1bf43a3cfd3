/*
 * Gathers tables and calculations for angels, guardian, tree and calendar into the frozen
 * MysticCore. Nearly everything passes through unchanged; ZODIAC goes out as SIGN_LABELS, and
 * three calendar functions receive defaults here.
 */
import { SHEM_NAMES, SHEM_TRIPLETS } from "../../content/angels/shem.ts";
import { PLANET_LABELS } from "../../content/chart/planets.ts";
import { ZODIAC } from "../../content/chart/zodiac.ts";
import { GUARDIAN_THREAD_ROUTES } from "../../content/guardian/routes.ts";
import { SEPHIROTH } from "../../content/tree/sephiroth.ts";
import { normalizeLongitude } from "../../src/core/angels/circle.ts";
import { decanRulerForLongitude, moonPhase, tabooForRuler, themesForRuler } from "../../src/core/angels/guidance.ts";
import { angelForLongitude, angelForMinuteOfDay, angelTimeRange } from "../../src/core/angels/shem.ts";
import { meanLunarNodeLongitude } from "../../src/core/chart/epoch.ts";
import { freezeDeep } from "../../src/core/freeze.ts";
import { calculateGuardianResonance } from "../../src/core/guardian/resonance.ts";
import { millisecondsUntilNextDay, zonedDateKey, zonedParts } from "../../src/core/time/calendar.ts";
import { calculateSephirothResonance } from "../../src/core/tree/sephiroth.ts";
import { publish } from "../../src/platform/publish.ts";

publish(
  "MysticCore",
  freezeDeep({
    PLANET_LABELS,
    SEPHIROTH,
    SHEM_NAMES,
    SHEM_TRIPLETS,
    SIGN_LABELS: ZODIAC,
    GUARDIAN_THREAD_ROUTES,
    calculateSephirothResonance,
    calculateGuardianResonance,
    meanLunarNodeLongitude,
    angelForLongitude,
    angelForMinuteOfDay,
    angelTimeRange,
    moonPhase,
    decanRulerForLongitude,
    themesForRuler,
    tabooForRuler,
    // The default date is created at each call, so a page left open still gets the present moment.
    // Defaults replace undefined alone: zonedParts(undefined, 480) means now with an offset of 480
    // minutes, while a null date reaches the core as null.
    zonedParts: (date = new Date(), offsetMinutes = 0) => zonedParts(date, offsetMinutes),
    zonedDateKey: (date = new Date(), offsetMinutes = 0) => zonedDateKey(date, offsetMinutes),
    // Shares the defaults of the two above, so all three describe the same day when called with
    // the same arguments.
    millisecondsUntilNextDay: (date = new Date(), offsetMinutes = 0) => millisecondsUntilNextDay(date, offsetMinutes),
    normalizeLongitude,
  }),
);
