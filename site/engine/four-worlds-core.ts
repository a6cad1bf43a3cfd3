/*
 * Publishes the letter values, levels and calculations for names as the frozen FourWorldsCore.
 * STANDARD_VALUES also goes out as HEBREW_VALUES in PlanetaryIntentionCore, so a change to that
 * table reaches both modules. No contract type checks the keys here.
 */
import { RISK_LEVELS, SCORE_LEVELS } from "../../content/gematria/levels.ts";
import { freezeDeep } from "../../src/core/freeze.ts";
import { calculateFourWorlds, scoreLevelFor } from "../../src/core/gematria/four-worlds.ts";
import {
  ATBASH,
  digitalRoot,
  GADOL_FINAL_VALUES,
  normalizeHebrew,
  SIDURI_VALUES,
  STANDARD_VALUES,
} from "../../src/core/gematria/name.ts";
import { transliterateWadeGiles } from "../../src/core/gematria/wade-giles.ts";
import { publish } from "../../src/platform/publish.ts";

publish(
  "FourWorldsCore",
  freezeDeep({
    STANDARD_VALUES,
    GADOL_FINAL_VALUES,
    SIDURI_VALUES,
    ATBASH,
    RISK_LEVELS,
    SCORE_LEVELS,
    normalizeHebrew,
    digitalRoot,
    scoreLevelFor,
    transliterateWadeGiles,
    calculateFourWorlds,
  }),
);
