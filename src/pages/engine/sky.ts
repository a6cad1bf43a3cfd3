/** The sky modules of the page are scripts of their own; each is asked only when it is there. */
import type { ProfileRecord } from "../../contract/chart.ts";
import type { LocationRecord } from "../../contract/places.ts";
import { published } from "../../platform/publish.ts";

type Render = (record: ProfileRecord | null, location: LocationRecord | null, now: Date) => unknown;

/** The sky dashboard finishes later, on its own. */
export const renderDashboard: Render = (record, location, now) =>
  published<{ render: Render }>("VesperDashboard")?.render(record, location, now);

export const renderHourAngels: Render = (record, location, now) =>
  published<{ render: Render }>("HourAngels")?.render(record, location, now);
