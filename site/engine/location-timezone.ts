/*
 * Publishes the three time zone conversions together as VesperTimeZones.
 */
import { offsetAt, parseLocal, partsAt } from "../../src/core/time/zones.ts";
import { publish } from "../../src/platform/publish.ts";

publish("VesperTimeZones", { partsAt, offsetAt, parseLocal });
