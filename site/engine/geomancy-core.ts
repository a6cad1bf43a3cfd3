/*
 * Publishes the geomancy tables, chart builders and readings as one frozen module checked against
 * GeomancyModule. The core builds a chart from whatever source of bits it is handed; this entry
 * supplies the platform's one.
 */
import { ROW_ELEMENTS } from "../../content/fortune/figures.ts";
import { FIGURES, HOUSE_LABELS } from "../../content/geomancy/figures.ts";
import type { GeomancyModule } from "../../src/contract/geomancy.ts";
import { freezeDeep } from "../../src/core/freeze.ts";
import { addFigures, figureFromLines } from "../../src/core/geomancy/figures.ts";
import { classifyQuestion } from "../../src/core/geomancy/question.ts";
import { interpretChart, scoreReadingPlan } from "../../src/core/geomancy/reading.ts";
import {
  createSeededShieldChart,
  createShieldChart,
  seededBitSource,
  validateShieldChart,
} from "../../src/core/geomancy/shield.ts";
import { secureRandomBit } from "../../src/platform/chance.ts";
import { publish } from "../../src/platform/publish.ts";

publish<GeomancyModule>(
  "GeomancyCore",
  freezeDeep({
    ROWS: ROW_ELEMENTS,
    FIGURES,
    HOUSE_LABELS,
    figureFromLines,
    addFigures,
    // A caller may pass its own source of bits; the default steps in for undefined alone, so null
    // would go through to the core.
    createShieldChart: (randomBit = secureRandomBit) => createShieldChart(randomBit),
    createSeededShieldChart,
    seededBitSource,
    validateShieldChart,
    classifyQuestion,
    scoreReadingPlan,
    interpretChart,
  }),
);
