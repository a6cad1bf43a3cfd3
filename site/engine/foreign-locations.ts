/*
 * Exposes the places abroad: the source deeply frozen, the divisions as they were imported.
 */
import foreign from "../../content/places/foreign-locations.json";
import { freezeDeep } from "../../src/core/freeze.ts";
import { expose } from "../../src/platform/publish.ts";

expose({ FOREIGN_LOCATION_SOURCE: freezeDeep(foreign.source), FOREIGN_DIVISIONS: foreign.divisions });
