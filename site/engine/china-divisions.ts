/*
 * Corrects the list of divisions first and counts afterwards, so the exposed totals describe the
 * same list that callers receive.
 */
import provinces from "../../content/places/china-divisions.json";
import { countChina, withFixedDivisions } from "../../src/core/places/china.ts";
import { expose } from "../../src/platform/publish.ts";

const CHINA_DIVISIONS = withFixedDivisions(provinces);

expose({ CHINA_DIVISIONS, CHINA_LOCATION_TOTALS: countChina(CHINA_DIVISIONS) });
