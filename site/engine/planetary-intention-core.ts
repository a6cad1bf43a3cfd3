/*
 * Publishes the planetary squares as the frozen PlanetaryIntentionCore: tables, course texts, and
 * the functions that build squares, seals and sigils or classify an intention. Four version
 * constants travel with them, so a caller can note which schema and algorithms made a result.
 */
import { PLANET_LABELS } from "../../content/chart/planets.ts";
import { PROFILES } from "../../content/squares/intentions.ts";
import { PLANET_ORDER, SQUARES } from "../../content/squares/kameas.ts";
import { COURSE_CATALOG, COURSE_SOURCES } from "../../content/squares/methods.ts";
import { OPERATIONS } from "../../content/squares/operations.ts";
import type { SquaresModule } from "../../src/contract/squares.ts";
import { freezeDeep } from "../../src/core/freeze.ts";
import { STANDARD_VALUES } from "../../src/core/gematria/name.ts";
import { constructionData } from "../../src/core/squares/construction.ts";
import { classify, consentNormalize } from "../../src/core/squares/intention.ts";
import { letterTalismanData, satorData } from "../../src/core/squares/letters.ts";
import { nameSigilData } from "../../src/core/squares/name-path.ts";
import { COURSE_ALGORITHM_VERSION, SCHEMA_VERSION, squareData } from "../../src/core/squares/numeric.ts";
import { sealData } from "../../src/core/squares/seals.ts";
import { ALGORITHM_VERSION, encodeText, generate, PROJECTION_VERSION } from "../../src/core/squares/sigil.ts";
import { transformSquare, verifySquare } from "../../src/core/squares/square.ts";
import { publish } from "../../src/platform/publish.ts";

// Two tables change their names on the way out: PLANET_LABELS becomes PLANET_ZH and
// STANDARD_VALUES becomes HEBREW_VALUES. The other keys are shorthand, so renaming an import
// renames a public key; the SquaresModule type makes the compiler object when a required one goes
// missing.
publish<SquaresModule>(
  "PlanetaryIntentionCore",
  freezeDeep({
    SCHEMA_VERSION,
    ALGORITHM_VERSION,
    PROJECTION_VERSION,
    COURSE_ALGORITHM_VERSION,
    PLANET_ORDER,
    PLANET_ZH: PLANET_LABELS,
    PROFILES,
    SQUARES,
    OPERATIONS,
    COURSE_SOURCES,
    COURSE_CATALOG,
    HEBREW_VALUES: STANDARD_VALUES,
    verifySquare,
    transformSquare,
    squareData,
    constructionData,
    nameSigilData,
    sealData,
    satorData,
    letterTalismanData,
    consentNormalize,
    classify,
    encodeText,
    generate,
  }),
);
