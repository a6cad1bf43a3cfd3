/*
 * Gathers the hour schedule, its renderer and the tables of names into one deeply frozen object,
 * HourAngels. The HourAngelsModule type ties its keys to the contract, so renaming an import used
 * in shorthand here would break the build instead of the callers.
 */
import { DAY_ANGELS, DAY_SPIRITS, NIGHT_ANGELS, NIGHT_SPIRITS, PLANETARY_SPIRITS } from "../../content/hours/names.ts";
import type { HourAngelsModule } from "../../src/contract/hours.ts";
import { freezeDeep } from "../../src/core/freeze.ts";
import { buildSchedule } from "../../src/core/hours/schedule.ts";
import { renderHourAngels } from "../../src/pages/engine/hours/render.ts";
import { publish } from "../../src/platform/publish.ts";

publish<HourAngelsModule>(
  "HourAngels",
  freezeDeep({
    render: renderHourAngels,
    buildSchedule,
    DAY_ANGELS,
    NIGHT_ANGELS,
    DAY_SPIRITS,
    NIGHT_SPIRITS,
    PLANETARY_SPIRITS,
  }),
);
